import IconButton, { type IconButtonProps } from '@mui/material/IconButton'
import Tooltip from '@mui/material/Tooltip'

interface Props extends IconButtonProps {
  /** The button's name; in a list, with the row's own name in it ("Delete Order towels"). */
  label: string
  /** The tooltip, where it differs from the name. */
  hint?: string
}

/** An icon button with its name and tooltip. */
export const IconAction = ({ label, hint = label, ...button }: Props) => (
  <Tooltip title={hint} describeChild disableInteractive>
    {/* A disabled button fires no events, so the tooltip listens around it. */}
    <span title={undefined} style={{ display: 'inline-flex' }}>
      <IconButton size="small" aria-label={label} {...button} />
    </span>
  </Tooltip>
)
