/*
 * A small form whose values are the whole request for a client list. On a click, handleSubmit
 * passes them to download.run, and useAction calls campaignsApi.exportClients with them. The same
 * action object feeds the button's loading state and the alert for a failure.
 */
import Button from '@mui/material/Button'
import { useForm, useWatch } from 'react-hook-form'
import { useAction } from '@/core/http/useAction'
import { clientExportTexts } from '@/core/i18n/resources/en/campaigns.export'
import { useTexts } from '@/core/i18n/useTexts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormNumber, FormSelect, FormSwitch } from '@/core/ui/form/FormFields'
import { optionsOf } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { type ClientExport, campaignsApi } from './campaignsApi'

export function ExportClientsCard() {
  const texts = useTexts(clientExportTexts)
  // null leaves the field for days empty at the start, while min_visits begins at the lowest
  // number its input allows.
  const { control, handleSubmit } = useForm<ClientExport>({
    defaultValues: { format: 'csv', since_days: null, min_visits: 1, require_email: true },
  })
  // Subscribes to this one value, so the switch's label changes as soon as it is turned.
  const needsEmail = useWatch({ control, name: 'require_email' })
  const download = useAction({ mutationFn: campaignsApi.exportClients })
  // run is reached only when handleSubmit finds the fields valid.
  return (
    <SectionCard title={texts.title} description={texts.description}>
      <FilterBar
        actions={
          <Button
            variant="contained"
            loading={download.isPending}
            onClick={handleSubmit((filters) => download.run(filters))}
          >
            {texts.download}
          </Button>
        }
      >
        <FormSelect control={control} name="format" label={texts.format} options={optionsOf(texts.formats)} />
        <FormNumber
          control={control}
          name="since_days"
          integer
          min={0}
          label={texts.sinceDays}
          helperText={texts.sinceDaysHint}
        />
        <FormNumber control={control} name="min_visits" integer min={1} label={texts.minVisits} />
        <FormSwitch control={control} name="require_email" label={texts.requireEmail[needsEmail ? 'on' : 'off']} />
      </FilterBar>
      <FailureAlert of={download} fallback={texts.failed} />
    </SectionCard>
  )
}
