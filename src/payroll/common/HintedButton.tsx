import Button, { type ButtonProps } from '@mui/material/Button'
import Tooltip from '@mui/material/Tooltip'

/** A button with a tooltip that also shows while the button is disabled. */
export const HintedButton = ({ hint, ...button }: ButtonProps & { hint: string }) => (
  <Tooltip title={hint} describeChild disableInteractive>
    <span style={{ display: 'inline-flex' }}>
      <Button {...button} />
    </span>
  </Tooltip>
)
