/*
 * Lets an employee fill in and send a leave request, either for free dates or linked to one shift.
 * Each edit re-renders the form, which estimates the hours and asks for a balance preview with
 * them. Submitting first builds and checks the request, then sends it, and the dialog closes only
 * on success. If the answer is lost or reports a conflict, the stored requests are searched for
 * the new one before a failure is shown. Choosing a weekend shift turns the open form into a
 * linked request.
 */
import Alert from '@mui/material/Alert'
import { keepPreviousData, useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { errorStatus, isOutcomeUnknown } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { hasChanges } from '@/core/ui/form/changedFields'
import { FormSwitch } from '@/core/ui/form/FormFields'
import { Loaded } from '@/core/ui/Loaded'
import { useUnsavedGuard } from '@/core/ui/useLeaveGuard'
import type { LeaveBalance } from '@/leave/shared/leaveBalances'
import { myLeaveBalancesQuery } from '@/leave/shared/leaveBalancesApi'
import { formatLeaveHours } from '@/leave/shared/leaveNumbers'
import {
  buildLeaveRequestSubmission,
  defaultLeaveRequestForm,
  type LeaveRequestSubmission,
} from '@/leave/shared/leaveRequestForm'
import type { Shift } from '@/scheduling/shared/shift'
import { saySuccess } from '../../frame/messages'
import { formatShiftDay, shiftHoursLabel } from '../shifts/myShifts'
import { LeaveBalancePreview } from './LeaveBalancePreview'
import { LeaveFields } from './LeaveFields'
import { estimatedLeaveHours, isUpperEstimate } from './leaveFormRules'
import { afterLeaveChange, myLeaveQuery, submitLeaveRequest } from './myLeaveApi'
import { WeekendShifts } from './WeekendShifts'

/** What a stored request is known again by. */
const SAME = ['leave_type', 'start_date', 'end_date'] as const

interface Props {
  /** The shift that the request is linked to. */
  shift?: Shift
  /** The page's balances, which tell the length of a workday. */
  balances?: readonly LeaveBalance[]
  onClose: () => void
}

export function LeaveDialog({ shift: givenShift, balances = [], onClose }: Props) {
  const client = useQueryClient()
  // Copied into state because linkTo can replace it; a later change of the prop has no effect on
  // an open dialog.
  const [shift, setShift] = useState(givenShift)
  const editor = useForm({ defaultValues: defaultLeaveRequestForm(shift) })
  const form = editor.watch()
  useUnsavedGuard(() => hasChanges(defaultLeaveRequestForm(shift), form))
  const isLinked = form.duration_mode === 'shift_linked'
  // Gives undefined when the list has no balance of the chosen type.
  const ofType = (list: readonly LeaveBalance[]) => list.find(({ leave_type }) => leave_type === form.leave_type)
  // Uses the page's balances, not the preview's: the preview is asked for with these hours and so
  // can't supply what they are worked out from.
  const hours = estimatedLeaveHours(form, shift, ofType(balances))
  // An empty date and 0 hours are sent as undefined. The previous answer stays on screen while a
  // new one loads, and isPlaceholderData then marks it as stale.
  const preview = useQuery({
    ...myLeaveBalancesQuery({
      leave_start_date: form.start_date || undefined,
      leave_type: form.leave_type,
      requested_hours: hours || undefined,
    }),
    placeholderData: keepPreviousData,
  })
  const submission = useAction({
    async mutationFn(request: LeaveRequestSubmission) {
      // Must be read before sending, or the new request could already be among the known ones.
      // Without a cached list this is undefined, and an error is passed on as it is, since new
      // rows couldn't be told from old ones.
      const known = client.getQueryData(myLeaveQuery.queryKey)?.requests?.map(({ id }) => id)
      try {
        return await submitLeaveRequest(request)
      } catch (error) {
        // A browser may send it twice by itself: the second is then refused because of the first.
        if (!known || !(isOutcomeUnknown(error) || errorStatus(error) === 409)) throw error
        // A failure of this lookup is swallowed, so that the user sees the error of the submission
        // itself.
        const stored = await client.fetchQuery(myLeaveQuery).catch(() => undefined)
        // With known ids 4 and 7 and stored ids 4, 7 and 9, only 9 is considered, and it must also
        // match in type and both dates.
        const made = stored?.requests?.find(
          (row) => !known.includes(row.id) && SAME.every((field) => row[field] === form[field]),
        )
        if (!made) throw error
        // Counts as a normal answer, so the success message and the closing follow as usual.
        return made
      }
    },
    invalidates: afterLeaveChange,
    once: true,
    onSuccess(request) {
      // These are the hours in the returned request, not the form's estimate. Missing or 0 hours
      // leave the second sentence out.
      const counted = Number(request?.requested_hours)
      saySuccess(`Leave request submitted.${counted ? ` It takes ${formatLeaveHours(counted)}.` : ''}`)
    },
  })

  // The builder returns either a request or a field with its error. An error is put on that field,
  // which gets the focus, and nothing is sent.
  const submit = editor.handleSubmit((values) => {
    const request = buildLeaveRequestSubmission(values, shift)
    if ('error' in request) editor.setError(request.field, { message: request.error }, { shouldFocus: true })
    else submission.run(request, { onSuccess: onClose })
  })

  // Takes only the mode and dates from the shift and keeps everything else already entered. The
  // shift must change along with the form, because the estimate, the notice and the submission all
  // read it. Resetting the action clears a failure that belonged to the earlier input.
  function linkTo(chosen: Shift) {
    const { duration_mode, start_date, end_date } = defaultLeaveRequestForm(chosen)
    setShift(chosen)
    editor.reset({ ...form, duration_mode, start_date, end_date })
    submission.reset()
  }

  return (
    <FormDialog
      title={isLinked ? 'Request leave for shift' : 'Request time off'}
      action={submission}
      failureText="Could not submit the leave request."
      submitLabel="Submit"
      onSubmit={submit}
      onClose={onClose}
    >
      {isLinked && shift && (
        <Alert severity="info" role="note">
          This request is linked to the selected shift: {formatShiftDay(shift.date)}, {shiftHoursLabel(shift)}. Use
          “Request time off” for a date-range, hourly, or partial-day request that is not tied to one shift.
        </Alert>
      )}
      <LeaveFields form={editor} />
      <FormSwitch checkbox control={editor.control} name="is_paid_leave" label="Paid Leave" />
      {isUpperEstimate(form) && (
        <WeekendShifts range={{ from: form.start_date, to: form.end_date }} onChoose={linkTo} />
      )}
      <Loaded query={preview} what="your leave balance" rows={2}>
        {(summary) => {
          // If the summary has no balance of the chosen type, no preview is shown, and the request
          // can still be submitted.
          const balance = ofType(summary.balances)
          const isStale = preview.isPlaceholderData
          return (
            balance && (
              <LeaveBalancePreview
                {...{ balance, hours, isStale }}
                isPaid={form.is_paid_leave}
                isUpperEstimate={isUpperEstimate(form)}
              />
            )
          )
        }}
      </Loaded>
    </FormDialog>
  )
}
