import Alert from '@mui/material/Alert'
import { formatHold, type HoldCountdown } from './holds'

/** How long the chosen times are still held; nothing while none is. */
export function HoldBanner({ overall }: HoldCountdown) {
  if (overall === null) return null
  if (overall <= 0)
    return (
      <Alert severity="warning">
        The hold window has expired. If you continue, the selected times may no longer be available.
      </Alert>
    )
  return (
    // As a timer it is not read out every second.
    <Alert severity="info" role="timer" sx={{ boxShadow: 'none', fontVariantNumeric: 'tabular-nums' }}>
      We're holding your selected times for another {formatHold(overall)} minutes. Complete checkout before the timer
      runs out or the slots will be released.
    </Alert>
  )
}
