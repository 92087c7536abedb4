import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { countOf } from '@/core/format'
import { Row } from '@/core/ui/layout/Row'
import type { LeadActions } from '../actions/useLeadActions'

export function LeadBulkActionBar({ actions }: { actions: LeadActions }) {
  const count = actions.selected.size
  if (!count) return null
  const bulk = { size: 'small', variant: 'outlined', disabled: actions.isBusy } as const
  return (
    <Row justify="between" sx={{ p: 1.5, borderRadius: 1, bgcolor: 'action.hover' }}>
      <Typography variant="subtitle2" component="p" role="status">
        {countOf(count, 'lead')} selected.
      </Typography>
      <Row>
        <Button size="small" variant="outlined" onClick={actions.clearSelection}>
          Clear
        </Button>
        <Button {...bulk} onClick={() => actions.askForSelection('unassign')}>
          Bulk unassign
        </Button>
        <Button {...bulk} color="warning" onClick={() => actions.askForSelection('suppress')}>
          Bulk suppress
        </Button>
        <Button {...bulk} color="error" onClick={() => actions.askForSelection('delete')}>
          Bulk delete
        </Button>
        <Button {...bulk} variant="contained" onClick={() => actions.assignSelection()}>
          Bulk assign
        </Button>
      </Row>
    </Row>
  )
}
