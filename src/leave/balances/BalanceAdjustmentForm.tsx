/*
 * Adds hours to one employee's leave balance or takes them away, with a leave type and a reason.
 * The entries stay as typed text in one form object; a click on save hands that object to the
 * action, which checks it, sends the checked body and names the balance and request queries for
 * invalidation. Success resets the form, while a failure leaves the entries in place for another
 * try.
 */
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { allLeaveRequestQueries } from '../requests/leaveRequestsApi'
import { allLeaveBalanceQueries } from '../shared/leaveBalancesApi'
import { leaveTypeOptions } from '../shared/leaveTypeOptions'
import { LEAVE_TYPES, leaveTypeLabel, readLeaveTypeCode } from '../shared/leaveTypes'
import {
  adjustLeaveBalance,
  defaultAdjustmentForm,
  type LeaveBalanceAdjustmentForm,
  validateLeaveBalanceAdjustment,
} from './balanceAdjustment'

interface Props {
  employeeId: number
  /** Chosen at first. */
  leaveType?: string | null
  isLoadingBalances: boolean
}

export function BalanceAdjustmentForm({ employeeId, leaveType, isLoadingBalances }: Props) {
  // A code that matches none of LEAVE_TYPES gives undefined, and the spread below then adds
  // nothing, so the default type stays.
  const tracked = LEAVE_TYPES.find((type) => type === readLeaveTypeCode(leaveType))
  const blank = { ...defaultAdjustmentForm, ...(tracked && { leave_type: tracked }) }
  // The initial value is read at the first render only, so a later leaveType does not overwrite
  // what is being typed.
  const [form, setForm] = useState(blank)
  const adjustment = useAction({
    // The check runs inside the mutation so that a wrong entry shows in the same alert as a failed
    // request; the throw comes before anything is sent.
    async mutationFn(entered: LeaveBalanceAdjustmentForm) {
      const checked = validateLeaveBalanceAdjustment(entered)
      if ('error' in checked) throw new UserError(checked.error)
      return adjustLeaveBalance(employeeId, checked.body)
    },
    invalidates: [allLeaveBalanceQueries, allLeaveRequestQueries],
    // Reads the entries that were sent and not the form, which is reset on success; " +8 " is
    // reported as "+8 hours".
    successText: (_, { leave_type, delta_hours }) =>
      `Leave balance adjusted: ${leaveTypeLabel(leave_type)}, ${delta_hours.trim()} hours.`,
    onSuccess: () => setForm(blank),
  })

  const change = (changes: Partial<LeaveBalanceAdjustmentForm>) => setForm({ ...form, ...changes })

  return (
    <Section title="Adjust balance">
      <AutoGrid min={260}>
        <SelectField<string>
          label="Leave type"
          options={leaveTypeOptions}
          value={form.leave_type}
          onChange={(leave_type) => change({ leave_type })}
        />
        {/* Not a number field: a phone's number pad has no minus, and "+40" is welcome. */}
        <TextField
          label="Hours adjustment"
          autoComplete="off"
          helperText="Use positive hours to add balance or negative hours to subtract."
          value={form.delta_hours}
          onChange={({ target }) => change({ delta_hours: target.value })}
        />
        <TextField
          data-wide
          label="Adjustment reason"
          multiline
          minRows={2}
          value={form.reason}
          onChange={({ target }) => change({ reason: target.value })}
        />
      </AutoGrid>
      <FailureAlert of={adjustment} fallback="Could not adjust leave balance." />
      <Row>
        <Button
          variant="outlined"
          disabled={adjustment.isPending || isLoadingBalances}
          onClick={() => adjustment.run(form)}
        >
          {adjustment.isPending ? 'Saving...' : 'Save adjustment'}
        </Button>
      </Row>
    </Section>
  )
}
