/*
 * Lets the manager choose how a shift is handled and explains the consequences beside the choice.
 * The parent owns the mode: a click only reports through onChange, and the new value comes back as
 * a prop. Nothing is saved or deleted here; EditShiftDialog acts on the mode when its form is
 * submitted.
 */
import Alert from '@mui/material/Alert'
import type { ReactNode } from 'react'
import { SegmentedControl } from '@/core/ui/form/SegmentedControl'
import { optionsOf } from '@/core/ui/form/SelectField'
import { Section } from '@/core/ui/layout/SectionCard'
import { type AttendanceHandlingMode, attendanceModeLabels } from './timeOffForm'

interface Props {
  /**
   * Also decides whether children is mounted, which happens only for time_off. Input that must
   * survive a switch of modes therefore has to live in the parent.
   */
  mode: AttendanceHandlingMode
  onChange: (mode: AttendanceHandlingMode) => void
  /** The time-off form, shown in its mode. */
  children: ReactNode
}

/** Chooses what the dialog's main button does, and says what follows from it. */
export const AttendanceSection = ({ mode, onChange, children }: Props) => (
  <Section
    title="Attendance / time-off handling"
    description="Choose whether this remains scheduled work, becomes manager-entered time off, or is deleted only from the schedule."
  >
    <SegmentedControl
      label="Attendance handling"
      options={optionsOf(attendanceModeLabels)}
      value={mode}
      onChange={onChange}
    />
    {mode === 'delete' && (
      <Alert severity="warning">
        Delete shift only is scheduling cleanup. It does not create leave, deduct balance, or create payroll-ready leave
        hours.
      </Alert>
    )}
    {mode === 'time_off' && (
      <>
        <Alert severity="info">
          Marking time off creates an approved leave record. Paid time off may affect leave balance if this leave type
          is balance-managed. Payroll formulas are unchanged.
        </Alert>
        <Alert severity="warning">
          Marking time off removes this shift from the active schedule. If needed later, shift restoration is handled
          separately.
        </Alert>
        {children}
      </>
    )}
  </Section>
)
