// One warning of a leave row as a chip, with the back end's explanation as its tooltip.
import Box from '@mui/material/Box'
import Tooltip from '@mui/material/Tooltip'
import { StatusChip } from '@/core/ui/StatusChip'
import { type LeaveWarning, leaveWarningCode, leaveWarningLabel } from './leaveReadiness'

interface Props {
  warning: LeaveWarning | null
  /** From the row's readiness summary. */
  hasWorkedOverlap: boolean
}

export const LeaveWarningChip = ({ warning, hasWorkedOverlap }: Props) => (
  <Tooltip title={warning?.message ?? ''} describeChild>
    <Box component="span" tabIndex={warning?.message ? 0 : undefined} sx={{ display: 'inline-flex' }}>
      <StatusChip color={hasWorkedOverlap ? 'error' : 'warning'} label={leaveWarningLabel(leaveWarningCode(warning))} />
    </Box>
  </Tooltip>
)
