import Button from '@mui/material/Button'
import { useForm, useWatch } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormNumber, FormSelect, FormSwitch } from '@/core/ui/form/FormFields'
import { optionsOf } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { type ClientExport, campaignsApi } from './campaignsApi'

const FORMATS = optionsOf({ csv: 'CSV (Excel-friendly)', xlsx: 'Excel (.xlsx)' })

export function ExportClientsCard() {
  const { control, handleSubmit } = useForm<ClientExport>({
    defaultValues: { format: 'csv', since_days: null, min_visits: 1, require_email: true },
  })
  const needsEmail = useWatch({ control, name: 'require_email' })
  const download = useAction({ mutationFn: campaignsApi.exportClients })
  return (
    <SectionCard title="Export Clients" description="Download your client list (this company only)">
      <FilterBar
        actions={
          <Button
            variant="contained"
            loading={download.isPending}
            onClick={handleSubmit((filters) => download.run(filters))}
          >
            Download
          </Button>
        }
      >
        <FormSelect control={control} name="format" label="Format" options={FORMATS} />
        <FormNumber
          control={control}
          name="since_days"
          integer
          min={0}
          label="Seen in last N days (optional)"
          helperText="Leave blank for all time"
        />
        <FormNumber control={control} name="min_visits" integer min={1} label="Min visits" />
        <FormSwitch control={control} name="require_email" label={`Require email (${needsEmail ? 'ON' : 'OFF'})`} />
      </FilterBar>
      <FailureAlert of={download} fallback="Download failed. Please try again." />
    </SectionCard>
  )
}
