import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { optionsOf, SelectField } from '@/core/ui/form/SelectField'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { type ClientExport, campaignsApi } from './campaignsApi'

const FORMATS = optionsOf({ csv: 'CSV (Excel-friendly)', xlsx: 'Excel (.xlsx)' })

export function ExportClientsCard() {
  const [filters, setFilters] = useState<ClientExport>({
    format: 'csv',
    since_days: '',
    min_visits: '1',
    require_email: true,
  })
  const change = (changes: Partial<ClientExport>) => setFilters({ ...filters, ...changes })
  const download = useAction({ mutationFn: campaignsApi.exportClients })
  return (
    <SectionCard title="Export Clients" description="Download your client list (this company only)">
      <FilterBar
        actions={
          <Button variant="contained" loading={download.isPending} onClick={() => download.run(filters)}>
            Download
          </Button>
        }
      >
        <SelectField
          label="Format"
          options={FORMATS}
          value={filters.format}
          onChange={(format) => change({ format })}
        />
        <TextField
          type="number"
          label="Seen in last N days (optional)"
          helperText="Leave blank for all time"
          slotProps={{ htmlInput: { min: 0 }, inputLabel: { shrink: true } }}
          value={filters.since_days}
          onChange={({ target }) => change({ since_days: target.value })}
        />
        <TextField
          type="number"
          label="Min visits"
          slotProps={{ htmlInput: { min: 1 } }}
          value={filters.min_visits}
          onChange={({ target }) => change({ min_visits: target.value })}
        />
        <SwitchField
          label={`Require email (${filters.require_email ? 'ON' : 'OFF'})`}
          value={filters.require_email}
          onChange={(require_email) => change({ require_email })}
        />
      </FilterBar>
      <FailureAlert of={download} fallback="Download failed. Please try again." />
    </SectionCard>
  )
}
