/*
 * Takes an e-mail address and requests a login link for one company. Submitting tidies the typed
 * text and hands it to the action, whose state drives the rest: locked buttons while it runs, then
 * a failure or one of two answers. Success does not close the dialog, so the answer stays
 * readable.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { DetailDialog } from '@/core/ui/dialogs/DetailDialog'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Muted } from '@/core/ui/Muted'
import { candidateLoginApi, convertedCandidateText } from './candidateLoginApi'

/** Asks for the e-mailed link by which a candidate enters the portal. */
export function CandidateLoginDialog({ companySlug, onClose }: { companySlug: string; onClose: () => void }) {
  const [email, setEmail] = useState('')
  // The address arrives trimmed and lowercased from `onSubmit`, so one of blanks only is empty
  // here and stops before any request. Throwing inside the action lets `FailureAlert` show it like
  // a failed request.
  const request = useAction({
    async mutationFn(address: string) {
      if (!address) throw new UserError('Email is required.')
      return candidateLoginApi.requestMagicLink(companySlug, address)
    },
    isRepeatable: true,
  })

  // The success text stays conditional because only `converted` is read from the answer: nothing
  // here tells whether the address is known.
  return (
    <DetailDialog
      title="Candidate login"
      maxWidth="xs"
      isBusy={request.isPending}
      onClose={onClose}
      onSubmit={() => request.run(email.trim().toLowerCase())}
      actions={
        <>
          <Button onClick={onClose} disabled={request.isPending}>
            Close
          </Button>
          <Button type="submit" variant="contained" disabled={request.isPending}>
            {request.isPending ? 'Sending...' : 'Send login link'}
          </Button>
        </>
      }
    >
      <Muted>Enter the email you used to apply. We’ll send a secure magic link to access your dashboard.</Muted>
      <FailureAlert of={request} fallback="Failed to send login link." />
      {request.isSuccess &&
        (request.data?.converted ? (
          <Alert severity="info">{convertedCandidateText}</Alert>
        ) : (
          <Alert severity="success">If this email is on file, a login link is on its way.</Alert>
        ))}
      <TextField
        autoFocus
        label="Email"
        type="email"
        autoComplete="email"
        value={email}
        onChange={(event) => setEmail(event.target.value)}
      />
    </DetailDialog>
  )
}
