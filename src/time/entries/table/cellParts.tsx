// What the cells of the approvals table and of the history have in common.
import Typography from '@mui/material/Typography'
import type { CSSProperties, ReactNode } from 'react'
import { LeaveWarningChip } from '@/leave/shared/LeaveWarningChip'
import type { LeaveReadiness } from '@/leave/shared/leaveReadiness'
import { scheduledWindowLabel } from '../../shared/punchTimes'
import type { TimeEntry } from '../../shared/timeEntry'

const linesStyle: CSSProperties = { display: 'grid', gap: 4 }

/** A cell of several lines; a wide one takes the whole width of a phone's card. */
export const Lines = ({ isWide, children }: { isWide?: boolean; children: ReactNode }) => (
  <div data-wide={isWide} style={linesStyle}>
    {children}
  </div>
)

/** Nothing when there is nothing to say. */
export const Caption = ({ tone, children }: { tone?: 'warning' | 'error'; children: ReactNode }) =>
  children ? (
    <Typography variant="caption" component="div" sx={{ color: tone ? `${tone}.text` : 'text.secondary' }}>
      {children}
    </Typography>
  ) : null

export const NotClockedIn = ({ entry }: { entry: TimeEntry }) => (
  <Lines isWide>
    {scheduledWindowLabel(entry)}
    <Caption tone="warning">No clock-in recorded</Caption>
  </Lines>
)

export const LeaveWarnings = ({ leave }: { leave: LeaveReadiness }) =>
  leave.warnings.map((warning, index) => (
    <LeaveWarningChip key={index} warning={warning} hasWorkedOverlap={leave.hasWorkedOverlap} />
  ))
