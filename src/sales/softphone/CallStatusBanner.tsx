/*
 * Turns a call state into a chip and a banner, both worded and colored by the shared message
 * table; a helper text, if there is one, replaces the table's body.
 */
import Alert from '@mui/material/Alert'
import { Row } from '@/core/ui/layout/Row'
import { StatusChip } from '@/core/ui/StatusChip'
import type { CallState, SoftphoneStatus } from './callStates'
import { CALL_STATE_MESSAGES } from './callStates'

export const CallStateChip = ({ status }: { status: CallState }) => <StatusChip {...CALL_STATE_MESSAGES[status].chip} />

export function CallStatusBanner({ status, helperText }: SoftphoneStatus) {
  const {
    chip: { color },
    title,
    body,
  } = CALL_STATE_MESSAGES[status]
  // An MUI alert has no "default" or "primary" severity, so both become "info"; the other colors
  // serve as severities unchanged.
  const severity = color === 'default' || color === 'primary' ? 'info' : color
  return (
    <Alert variant="outlined" severity={severity} role="status">
      <Row sx={{ mb: 0.5 }}>
        <CallStateChip status={status} />
        <b>{title}</b>
      </Row>
      {helperText || body}
    </Alert>
  )
}
