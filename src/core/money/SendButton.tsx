import Button, { type ButtonProps } from '@mui/material/Button'
import { firstClickOnly } from '../ui/firstClickOnly'
import type { MoneyProgress } from './useMoneyAction'

interface Props extends Omit<ButtonProps, 'action' | 'onClick'> {
  action: MoneyProgress
  onSend: () => void
  /** Its text while the request runs; without it the button shows a spinner. */
  busyLabel?: string
}

/** The button of a `useMoneyAction`. After a request without an answer it stays disabled until somebody has checked. */
export const SendButton = ({ action, onSend, busyLabel, disabled, children, ...button }: Props) => (
  <Button
    variant="contained"
    {...button}
    disabled={disabled || action.isPending || action.isUnknown}
    loading={action.isPending && !busyLabel}
    onClick={firstClickOnly(onSend)}
  >
    {(action.isPending && busyLabel) || children}
  </Button>
)
