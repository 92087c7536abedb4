import Alert from '@mui/material/Alert'
import { keepPreviousData, useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { SwitchField } from '@/core/ui/form/SwitchField'
import { Loaded } from '@/core/ui/Loaded'
import type { LeaveBalance } from '@/leave/shared/leaveBalances'
import { myLeaveBalancesQuery } from '@/leave/shared/leaveBalancesApi'
import { buildLeaveRequestSubmission, defaultLeaveRequestForm } from '@/leave/shared/leaveRequestForm'
import type { Shift } from '@/scheduling/shared/shift'
import { saySuccess } from '../../frame/messages'
import { LeaveBalancePreview } from './LeaveBalancePreview'
import { LeaveFields } from './LeaveFields'
import { estimatedLeaveHours, isUpperEstimate } from './leaveFormRules'
import { afterLeaveChange, myLeaveQuery, submitLeaveRequest } from './myLeaveApi'

interface Props {
  /** The shift that the request is linked to. */
  shift?: Shift
  /** The page's balances, which tell the length of a workday. */
  balances?: readonly LeaveBalance[]
  onClose: () => void
}

export function LeaveDialog({ shift, balances = [], onClose }: Props) {
  const client = useQueryClient()
  const [form, setForm] = useState(() => defaultLeaveRequestForm(shift))
  const ofType = (list: readonly LeaveBalance[]) => list.find(({ leave_type }) => leave_type === form.leave_type)
  const hours = estimatedLeaveHours(form, shift, ofType(balances))
  const preview = useQuery({
    ...myLeaveBalancesQuery({
      leave_start_date: form.start_date || undefined,
      leave_type: form.leave_type,
      requested_hours: hours || undefined,
    }),
    placeholderData: keepPreviousData,
  })
  const submission = useAction({
    mutationFn: () => submitLeaveRequest(buildLeaveRequestSubmission(form, shift)),
    async findDone() {
      const before = client.getQueryData(myLeaveQuery.queryKey)?.requests ?? []
      const { requests = [] } = await client.fetchQuery(myLeaveQuery)
      return requests.some(
        ({ id, leave_type, start_date, end_date }) =>
          !before.some((known) => known.id === id) &&
          leave_type === form.leave_type &&
          start_date === form.start_date &&
          end_date === form.end_date,
      )
    },
    invalidates: afterLeaveChange,
    once: true,
    onSuccess: () => saySuccess('Leave request submitted.'),
  })

  return (
    <FormDialog
      title={shift ? 'Request leave for shift' : 'Request time off'}
      action={submission}
      failureText="Could not submit the leave request."
      submitLabel="Submit"
      onSubmit={() => submission.run(undefined, { onSuccess: onClose })}
      onClose={onClose}
    >
      {shift && (
        <Alert severity="info" role="note">
          This request is linked to the selected shift. Use “Request time off” for a date-range, hourly, or partial-day
          request that is not tied to one shift.
        </Alert>
      )}
      <LeaveFields form={form} onChange={setForm} />
      <SwitchField
        checkbox
        label="Paid Leave"
        value={form.is_paid_leave}
        onChange={(is_paid_leave) => setForm({ ...form, is_paid_leave })}
      />
      <Loaded query={preview} what="your leave balance" rows={2}>
        {(summary) => {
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
