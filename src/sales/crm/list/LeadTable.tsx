/*
 * Lists the leads with their row actions and ticks, or an invitation to create one when the list
 * is empty. Selection, drawer and confirmations belong to the lead actions passed in; the table
 * turns clicks into calls on them. It also tells those actions which leads are on show.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import useEventCallback from '@mui/utils/useEventCallback'
import { useEffect, useMemo } from 'react'
import { resolveTimezone } from '@/core/dates/zones'
import { EmptyState } from '@/core/ui/EmptyState'
import { DataTable } from '@/core/ui/table/DataTable'
import type { LeadActions } from '../actions/useLeadActions'
import { useCrmReps } from '../crmQueries'
import type { SalesLead } from '../records/salesLead'
import type { LeadRowAction } from './leadColumns'
import { leadColumns } from './leadColumns'

/**
 * Shared by the loading box and the table, which keeps the two equally high.
 */
const TABLE_HEIGHT = 620

/** As high as the table, so that the page does not jump under the filters while it loads. */
export const LeadsLoading = () => (
  <Box role="status" sx={{ minHeight: TABLE_HEIGHT }}>
    <EmptyState title="Loading leads…">Fetching assignments, callbacks, and current lead states.</EmptyState>
  </Box>
)

interface Props {
  leads: readonly SalesLead[]
  actions: LeadActions
  onCreateLead: () => void
}

export function LeadTable({ leads, actions, onCreateLead }: Props) {
  const { names } = useCrmReps()
  const { showLeads } = actions
  // Stands before the early return for an empty list, so an empty result is reported too.
  useEffect(() => showLeads(leads), [showLeads, leads])

  // Keeps one identity over all renders while calling the newest code; otherwise the columns below
  // would be rebuilt each time.
  const onRowAction = useEventCallback((action: LeadRowAction, id: number) => {
    if (action === 'view' || action === 'edit') return actions.openLead({ id, isEditing: action === 'edit' })
    if (action === 'assign') return actions.assignSelection([id])
    // These three open the drawer on its queue tab first. Suppress and restore then go on to the
    // question at once, as does any action not handled above.
    if (action === 'suppress' || action === 'restore' || action === 'duplicate') actions.openLead({ id, tab: 'queue' })
    // A duplicate is confirmed from the drawer, once the other lead's id is typed.
    if (action !== 'duplicate') actions.ask(action, id)
  })
  // Rebuilt when the rep names arrive or change, since the columns write them out.
  const columns = useMemo(() => leadColumns(names, resolveTimezone(), onRowAction), [names, onRowAction])

  if (!leads.length)
    return (
      <EmptyState
        title="No leads found"
        action={
          <Button variant="outlined" onClick={onCreateLead}>
            Create Lead
          </Button>
        }
      >
        No leads match the current filters. Create a new lead or widen the filter scope.
      </EmptyState>
    )

  return (
    <DataTable<SalesLead, number>
      label="Leads"
      columns={columns}
      rows={leads}
      emptyText={null}
      maxHeight={TABLE_HEIGHT}
      selection={{
        selected: actions.selected,
        onChange: actions.setSelected,
        // Leads of other pages drop out, so that no bulk action takes along what nobody sees.
        onSelectAll: (ids, isOn) => actions.setSelected(new Set(isOn ? ids : [])),
        label: (lead) => `Select ${lead.company_name}`,
      }}
      onRowClick={({ id }) => actions.openLead({ id })}
    />
  )
}
