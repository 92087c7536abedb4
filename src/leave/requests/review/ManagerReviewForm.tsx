/*
 * Collects the manager's changes to a leave request and sends them with an approval or a
 * rejection. The fields start from the request, and PlannedHours may put the hours of the planned
 * shifts into them. Both buttons end in submitLeaveReview, and the state of the decision comes
 * back through the review, which locks the buttons while it is pending and fills the alert above
 * them.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useForm } from 'react-hook-form'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormNumber, FormSelect, FormSwitch, FormText } from '@/core/ui/form/FormFields'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { familySubtypeOptions, leaveTypeOptions } from '../../shared/leaveTypeOptions'
import { initialLeaveReviewForm } from './leaveReviewPayload'
import { PlannedHours } from './PlannedHours'
import type { LeaveReview } from './useLeaveReview'

/**
 * Exported because the dialog reports the same failure when this form is not shown.
 */
export const DECISION_FAILED = 'Failed to update leave request.'

/** In a low window the form scrolls behind its buttons and what they have to say, down to the edge of the dialog's padding. */
const footSx = { position: 'sticky', bottom: -20, zIndex: 1, pt: 1, pb: 2, mb: -2, bgcolor: 'background.paper' }

/**
 * The empty choice lets a manager take a subtype back. It is the same value that a change of leave
 * type sets.
 */
const FAMILY_SUBTYPES = [{ value: '', label: 'None' }, ...familySubtypeOptions]

export function ManagerReviewForm({ review }: { review: LeaveReview }) {
  const { request, decision, submitLeaveReview } = review
  // The defaults are read when the form is first rendered. A request that changes while the form
  // is open does not overwrite what has been entered.
  const { control, watch, setValue, getValues, handleSubmit } = useForm({
    defaultValues: initialLeaveReviewForm(request),
  })
  // Only these three fields steer what is rendered, so only they are watched; the rest is read
  // when a button is pressed.
  const [isPaid, leaveType, hours] = watch(['is_paid_leave', 'leave_type', 'approved_hours'])

  function takePlanned(planned: number) {
    setValue('approved_hours', planned)
    // A reason already typed is kept. The standard one is filled in only when the field is empty,
    // since changed hours call for an explanation.
    if (!getValues('manager_adjust_reason')) setValue('manager_adjust_reason', 'The hours of the planned shifts')
  }

  // The two buttons differ on purpose in how they read the form. Approve goes through
  // handleSubmit, which stops at missing hours, while Reject takes the values as they stand, so a
  // request can be turned down with that field empty. Changing the leave type clears the subtype,
  // as one chosen for the old type may not exist for the new one.
  return (
    <SectionCard title="Manager review">
      <FormNumber
        control={control}
        name="approved_hours"
        label="Approved hours"
        min={0}
        required="Enter the hours that you approve."
        helperText="Confirm exact ready-for-payroll hours before approval."
      />
      <PlannedHours review={review} hours={hours} onTake={takePlanned} />
      <FormSwitch control={control} name="is_paid_leave" label={isPaid ? 'Paid leave' : 'Unpaid leave'} />
      <Row sx={{ flexWrap: 'nowrap', gap: 1.5 }}>
        <FormSelect
          control={control}
          name="leave_type"
          label="Leave type"
          options={leaveTypeOptions}
          rules={{ onChange: () => setValue('leave_subtype', '') }}
        />
        {leaveType === 'family' ? (
          <FormSelect control={control} name="leave_subtype" label="Subtype" options={FAMILY_SUBTYPES} />
        ) : (
          <FormText control={control} name="leave_subtype" label="Subtype" placeholder="Optional" />
        )}
      </Row>
      <FormText
        control={control}
        name="manager_adjust_reason"
        label="Adjustment reason"
        multiline
        placeholder="Required when changing hours, pay, type, or subtype"
        helperText="Explain any manager change so payroll and HR review can understand it later."
      />
      <FormText control={control} name="comment" label="Manager comment" multiline minRows={2} />
      <Stack spacing={1.5} sx={footSx}>
        <FailureAlert of={decision} fallback={DECISION_FAILED} />
        <Row justify="end">
          <Button
            variant="outlined"
            color="error"
            disabled={decision.isPending}
            onClick={() => submitLeaveReview('reject', getValues())}
          >
            Reject request
          </Button>
          <Button
            variant="contained"
            disabled={decision.isPending}
            onClick={handleSubmit((form) => submitLeaveReview('approve', form))}
          >
            Approve
          </Button>
        </Row>
      </Stack>
    </SectionCard>
  )
}
