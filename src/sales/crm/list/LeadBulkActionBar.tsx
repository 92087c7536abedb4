/*
 * Offers the bulk actions for the ticked leads, and vanishes when none is ticked. The selection
 * lives in the shared lead actions; this bar only counts it and starts the action.
 */
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { countOf } from '@/core/format'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import type { LeadActions } from '../actions/useLeadActions'
import type { SalesLead } from '../records/salesLead'

export function LeadBulkActionBar({ actions, leads }: { actions: LeadActions; leads: readonly SalesLead[] }) {
  const count = actions.selected.size
  if (!count) return null
  // The selection can outlast the page or filter it was made in. With 5 ticked and 3 of them in
  // the list, 2 are hidden; that number is shown and also passed along with the request to
  // confirm.
  const hiddenCount = count - leads.filter(({ id }) => actions.selected.has(id)).length
  // Shared by the buttons that act on leads, so all of them lock while an action runs. Clear does
  // without it and stays usable.
  const bulk = { size: 'small', variant: 'outlined', disabled: actions.isBusy } as const
  return (
    <Row justify="between" sx={{ p: 1.5, borderRadius: 1, bgcolor: 'action.hover' }}>
      <div role="status">
        <Typography variant="subtitle2" component="p">
          {countOf(count, 'lead')} selected.
        </Typography>
        {hiddenCount > 0 && <Muted variant="caption">{hiddenCount} of them not in the list below.</Muted>}
      </div>
      <Row>
        <Button size="small" variant="outlined" onClick={actions.clearSelection}>
          Clear
        </Button>
        <Button {...bulk} onClick={() => actions.askForSelection('unassign', hiddenCount)}>
          Bulk unassign
        </Button>
        <Button {...bulk} color="warning" onClick={() => actions.askForSelection('suppress', hiddenCount)}>
          Bulk suppress
        </Button>
        <Button {...bulk} color="error" onClick={() => actions.askForSelection('delete', hiddenCount)}>
          Bulk delete
        </Button>
        <Button {...bulk} variant="contained" onClick={() => actions.assignSelection()}>
          Bulk assign
        </Button>
      </Row>
    </Row>
  )
}
