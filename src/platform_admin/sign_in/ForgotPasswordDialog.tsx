/*
 * Asks for an e-mail address and requests a reset link for it. The success text does not reveal
 * whether the account exists, and a successful request closes the dialog through the same onClose
 * that cancelling uses.
 */
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { FormDialog } from '@/core/ui/dialogs/FormDialog'
import { adminAuthApi } from './adminAuthApi'

/** Stays mounted while closed, and so keeps the typed address. */
export function ForgotPasswordDialog({ open, onClose }: { open: boolean; onClose: () => void }) {
  const [email, setEmail] = useState('')
  const sending = useAction({
    mutationFn: adminAuthApi.sendResetLink,
    successText: 'If the account exists, an email has been sent.',
    onSuccess: onClose,
  })

  return (
    <FormDialog
      open={open}
      title="Reset platform admin password"
      maxWidth="xs"
      action={sending}
      failureText="Failed to send the reset link."
      submitLabel="Send reset link"
      onSubmit={() => sending.run(email)}
      onClose={() => {
        // The action outlives the closing because the component stays mounted, so without this an
        // old failure would greet the next opening.
        sending.reset()
        onClose()
      }}
    >
      <TextField autoFocus label="Email" type="email" value={email} onChange={({ target }) => setEmail(target.value)} />
    </FormDialog>
  )
}
