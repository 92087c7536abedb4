/*
 * Creates a sales rep and then mails them a password link as their invitation. `createAndInvite`
 * does both as one action, and resolves to what became of the invitation, so only a failure before
 * or during the creation is shown as an error in the dialog. On success the form is emptied, the
 * page is told and the dialog closes.
 */
import { useForm } from 'react-hook-form'
import { createOrFind } from '@/core/http/createOrFind'
import { isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormSwitch } from '@/core/ui/form/FormFields'
import { RepContactFields } from './RepContactFields'
import { type EditableRep, editableRep, REP_PHONE_HINT } from './salesRep'
import { loadSalesReps, type NewRep, salesRepsApi, salesRepsQuery } from './salesRepsApi'

/** What became of the new rep's invitation. */
export type Invitation = 'sent' | 'missing' | 'unknown'

/**
 * `onAttempt` runs when an attempt starts and `onCreated` only once the rep exists.
 */
interface Props {
  open: boolean
  onAttempt: () => void
  onCreated: (email: string, invitation: Invitation) => void
  onClose: () => void
}

/** A creation whose answer was lost goes on to the invitation all the same. */
const createdRep = (rep: NewRep) =>
  createOrFind(
    () => salesRepsApi.create(rep),
    loadSalesReps,
    ({ email }) => email?.toLowerCase() === rep.email.trim().toLowerCase(),
  )

/** Once the rep exists, the creation has not failed, whatever became of the invitation. */
async function createAndInvite({ full_name, email, phone, is_ai_agent }: EditableRep): Promise<Invitation> {
  // Trimmed for the check only; the values go on as they were typed.
  if (!full_name.trim() || !email.trim()) throw new UserError('Full name and email are required.')
  if (!email.includes('@')) throw new UserError('Please enter a valid email.')
  const created = await createdRep({ full_name, email, phone, is_ai_agent })
  // Without an id there is nobody to address the link to.
  if (!created?.id) return 'missing'
  // A failed mailing becomes a value instead of an error. If it were thrown, the dialog would stay
  // open and invite the admin to create the same rep again.
  return salesRepsApi.sendPasswordLink(created.id).then(
    () => 'sent',
    (error) => (isOutcomeUnknown(error) ? 'unknown' : 'missing'),
  )
}

/** Stays mounted while closed, and so keeps what was typed. */
export function CreateRepDialog({ open, onAttempt, onCreated, onClose }: Props) {
  const form = useForm({ defaultValues: editableRep({}) })
  const creation = useAction({
    mutationFn: createAndInvite,
    invalidates: [salesRepsQuery],
    onMutate: onAttempt,
    // `email` comes from what was submitted, so it is still there after the form is emptied.
    onSuccess(invitation, { email }) {
      form.reset()
      onCreated(email, invitation)
      onClose()
    },
  })

  return (
    <FormDialog
      open={open}
      title="Create Sales Rep"
      action={creation}
      failureText="Failed to create rep."
      submitLabel="Create"
      onSubmit={form.handleSubmit((rep) => creation.run(rep))}
      onClose={() => {
        // Drops the old failure message, which would otherwise greet the admin on reopening; the
        // typed values stay.
        creation.reset()
        onClose()
      }}
    >
      <RepContactFields control={form.control} phoneHint={`Optional. ${REP_PHONE_HINT}`} />
      <FormSwitch control={form.control} name="is_ai_agent" label="AI SDR rep" />
    </FormDialog>
  )
}
