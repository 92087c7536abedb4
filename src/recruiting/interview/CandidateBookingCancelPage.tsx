/*
 * Lets a guest cancel a booked interview. The page takes the invitation token from the address and
 * passes it to the form, which keeps name, email and token in one state object. Submitting hands
 * that object to `cancel`, and its reply or error comes back through the action to be shown above
 * the fields. A success also starts a timer that takes the guest to the home page.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import { type ChangeEvent, type FormEvent, useEffect, useState } from 'react'
import { useNavigate, useParams, useSearchParams } from 'react-router'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { PageColumn, PageTitle, PrivatePageHead, Sheet } from '../portal/pageParts'
import { type BookingCancellation, interviewApi } from './interviewApi'

const LEAVE_AFTER_MS = 3000

/**
 * Throws before any request when one of the values is empty, so this message reaches the same
 * alert as a failed request.
 */
async function cancel(values: BookingCancellation) {
  if (!Object.values(values).every(Boolean))
    throw new UserError('Candidate name, email, and invitation token are required.')
  return interviewApi.cancel(values)
}

export function CandidateBookingCancelPage() {
  const [query] = useSearchParams()
  // A token in the path wins over `?token=`. With neither, the empty string leaves the field for
  // the guest to fill in.
  const token = useParams().token ?? query.get('token') ?? ''
  return (
    <PageColumn component="main" maxWidth="sm">
      <PrivatePageHead title="Cancel Booking" />
      <CancelForm key={token} token={token} />
    </PageColumn>
  )
}

function CancelForm({ token }: { token: string }) {
  const navigate = useNavigate()
  // The token only seeds this state, and a later change of the prop would not reach it. The page
  // therefore keys the form by token, which mounts a fresh one.
  const [values, setValues] = useState({ candidate_name: '', candidate_email: '', invitation_token: token })
  const { run, data, error, isPending, isSuccess } = useAction({ mutationFn: cancel, once: true, isRepeatable: true })

  useEffect(() => {
    if (!isSuccess) return
    // The cleanup stops the timer when the form unmounts, so a guest who has already moved on is
    // not pulled to the home page.
    const timer = setTimeout(() => navigate('/'), LEAVE_AFTER_MS)
    return () => clearTimeout(timer)
  }, [isSuccess, navigate])

  function submit(event: FormEvent) {
    event.preventDefault()
    run(values)
  }

  const field = (name: keyof BookingCancellation) => ({
    value: values[name],
    onChange: ({ target }: ChangeEvent<HTMLInputElement>) => setValues({ ...values, [name]: target.value }),
  })

  return (
    <form noValidate onSubmit={submit}>
      <Sheet>
        <PageTitle>Cancel Booking</PageTitle>
        <FailureAlert error={error} fallback="Cancellation failed." />
        {data?.message && <Alert severity="success">{data.message}</Alert>}
        <TextField label="Your Name" autoComplete="name" {...field('candidate_name')} />
        <TextField label="Your Email" type="email" autoComplete="email" {...field('candidate_email')} />
        <TextField
          label="Invitation Token"
          autoComplete="off"
          helperText="You can find this in your email."
          {...field('invitation_token')}
        />
        <Button type="submit" variant="contained" size="large" disabled={isPending || isSuccess}>
          Cancel Booking
        </Button>
      </Sheet>
    </form>
  )
}
