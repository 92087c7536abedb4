/*
 * Shows a small form that emails a reminder to one candidate. On submit the values go through
 * useAction to remind, which checks them and calls the API. A success empties the form and shows
 * the server's message if there is one, while a failure leaves the typed values in place.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useForm } from 'react-hook-form'
import { errorMessage, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { FormText } from '@/core/ui/form/FormFields'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { notify } from '@/core/ui/notify'
import { invitationsApi, type Reminder } from './invitationsApi'

const FAILED = 'Failed to send reminder.'

async function remind(reminder: Reminder) {
  // Checked here and not by rules on the fields, so a missing name or email takes the same way as
  // a failed request and ends up in the FailureAlert. The position may stay empty.
  if (!reminder.name || !reminder.email) throw new UserError('Candidate name and email are required for reminders.')
  return invitationsApi.remind(reminder)
}

export function ReminderCard() {
  // Empty strings keep the inputs controlled from the first render, and they are what reset
  // returns to after a success.
  const { control, handleSubmit, reset } = useForm<Reminder>({ defaultValues: { name: '', email: '', position: '' } })
  const sending = useAction({
    mutationFn: remind,
    successText: 'Reminder email sent',
    onError(error) {
      // A UserError, such as the one for a missing email, is left to the FailureAlert. Other
      // failures also raise a notification.
      if (!(error instanceof UserError)) notify(errorMessage(error, FAILED), { variant: 'error' })
    },
  })
  return (
    <SectionCard
      title="Send Reminder Email"
      description="Send a quick nudge about an upcoming meeting or a form that still needs attention."
    >
      {sending.data?.message && <Alert severity="success">{sending.data.message}</Alert>}
      <FailureAlert of={sending} fallback={FAILED} />
      <Stack
        component="form"
        aria-label="Reminder"
        noValidate
        useFlexGap
        spacing={2}
        onSubmit={handleSubmit((reminder) => sending.run(reminder, { onSuccess: () => reset() }))}
      >
        <AutoGrid>
          <FormText control={control} name="name" label="Candidate Name" autoComplete="off" />
          <FormText control={control} name="email" label="Candidate Email" type="email" autoComplete="off" />
          <FormText control={control} name="position" label="Context / Notes" helperText="The candidate reads this." />
        </AutoGrid>
        <Button type="submit" variant="contained" loading={sending.isPending} sx={{ alignSelf: 'end' }}>
          Send Reminder
        </Button>
      </Stack>
    </SectionCard>
  )
}
