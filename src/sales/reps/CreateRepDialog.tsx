import { useForm } from 'react-hook-form'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { FormSwitch } from '@/core/ui/form/FormFields'
import { RepContactFields } from './RepContactFields'
import { type EditableRep, editableRep, REP_PHONE_HINT } from './salesRep'
import { salesRepsApi, salesRepsQuery } from './salesRepsApi'

interface Props {
  open: boolean
  onAttempt: () => void
  onCreated: (email: string, isInvited: boolean) => void
  onClose: () => void
}

/** Resolves to whether the invitation went out: once the rep exists, the creation has not failed. */
async function createAndInvite({ full_name, email, phone, is_ai_agent }: EditableRep): Promise<boolean> {
  if (!full_name.trim() || !email.trim()) throw new UserError('Full name and email are required.')
  if (!email.includes('@')) throw new UserError('Please enter a valid email.')
  const created = await salesRepsApi.create({ full_name, email, phone, is_ai_agent })
  if (!created?.id) return false
  return salesRepsApi.sendPasswordLink(created.id).then(
    () => true,
    () => false,
  )
}

/** Stays mounted while closed, and so keeps what was typed. */
export function CreateRepDialog({ open, onAttempt, onCreated, onClose }: Props) {
  const form = useForm({ defaultValues: editableRep({}) })
  const creation = useAction({
    mutationFn: createAndInvite,
    invalidates: [salesRepsQuery],
    rechecks: [salesRepsQuery],
    onMutate: onAttempt,
    onSuccess(isInvited, { email }) {
      form.reset()
      onCreated(email, isInvited)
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
        creation.reset()
        onClose()
      }}
    >
      <RepContactFields control={form.control} phoneHint={`Optional. ${REP_PHONE_HINT}`} />
      <FormSwitch control={form.control} name="is_ai_agent" label="AI SDR rep" />
    </FormDialog>
  )
}
