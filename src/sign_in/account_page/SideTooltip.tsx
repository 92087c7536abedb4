import Tooltip, { type TooltipProps } from '@mui/material/Tooltip'

const modifiers = [{ name: 'flip', options: { fallbackPlacements: ['left', 'bottom', 'top'] } }]

/** An explanation beside its subject, or below it where there is no room. */
export const SideTooltip = (props: Omit<TooltipProps, 'placement'>) => (
  <Tooltip arrow describeChild {...props} placement="right" slotProps={{ popper: { modifiers } }} />
)
