/*
 * Holds what the visitor types and a small sum to solve, and sends both with the chosen time as
 * one booking. A submit first goes through the check for missing entries, and the request starts
 * when that check finds nothing. The parent owns the chosen time: once the server has booked it,
 * or answers that it is gone, `onTaken` tells the parent, which takes it off the offer and hands
 * down a new `chosen`. Other failures leave the form and the time as they were, so the same
 * booking can be tried again.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import TextField, { type TextFieldProps } from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { type FormEvent, type ReactNode, useState } from 'react'
import { formatLongDate, viewerTimezone } from '@/core/dates/zonedMoment'
import { publicSiteApi } from '@/core/http/endpoints/publicSiteApi'
import { errorStatus, isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { notify } from '@/core/ui/notify'
import { emptyMeetForm, type MeetField, meetingRequest, missingForMeeting, newSum, REQUIRED } from './meetingRequest'
import type { MeetTime } from './meetTimes'

interface Props {
  slug: string
  artistKey: string
  chosen: MeetTime | null
  /** The provider has no free time at all. */
  isClosed: boolean
  /** Called with a time that can be booked no more, by this visitor or another. */
  onTaken: (time: MeetTime) => void
}

const tell = (text: string) => notify(text, { autoHideDuration: 3500 })

/**
 * Used both as the action's failure text and as the fallback of the alert above the button, so the
 * two agree.
 */
const FAILED = 'Unable to book this time. Please try another slot.'
const PERHAPS_OWN =
  'This time is taken, perhaps by your own booking, about which no answer came. Look for its confirmation in your e-mail before you choose another.'

/** Who wants to meet, with two checks that keep programs out, and the button that books the chosen time. */
export function MeetForm({ slug, artistKey, chosen, isClosed, onTaken }: Props) {
  const [form, setForm] = useState(emptyMeetForm)
  // `newSum` is passed uncalled, so React runs it on the first render and the question stays the
  // same while the visitor types.
  const [sum, setSum] = useState(newSum)
  const [isTried, setIsTried] = useState(false)
  const booking = useAction({
    // Without the time as its input: after a lost answer another time would be a second meeting.
    async mutationFn(): Promise<MeetTime> {
      // The cast relies on `confirm`, which passes `chosen` to `missingForMeeting` before it
      // starts the action.
      const time = chosen as MeetTime
      try {
        await publicSiteApi.bookArtistMeeting(slug, artistKey, meetingRequest(form, sum, time))
      } catch (error) {
        // Only a 409 means that the time is gone. After another error the time stays chosen and on
        // offer.
        if (errorStatus(error) !== 409) throw error
        onTaken(time)
        // `booking.error` is still the failure of the attempt before this one. If the first press
        // lost its answer and the second gets a 409, the first may have made the booking, so the
        // visitor is sent to their e-mail instead of straight to another time.
        throw isOutcomeUnknown(booking.error) ? new UserError(PERHAPS_OWN, { cause: error }) : error
      }
      onTaken(time)
      return time
    },
    onSuccess() {
      // Works on the latest form, so what was typed while the request ran is kept. Name and
      // contact details stay for a further meeting.
      setForm((typed) => ({ ...typed, notes: '', answer: '' }))
      setSum(newSum())
      // Without this the answer just emptied would be marked as an error at once.
      setIsTried(false)
    },
    successText: 'Your meeting has been booked!',
    failureText: FAILED,
    notice: { autoHideDuration: 3500 },
  })
  // The alert reads the time from the result, because `chosen` may already be null after
  // `onTaken`.
  const booked = booking.data

  function confirm(event: FormEvent) {
    event.preventDefault()
    setIsTried(true)
    const missing = missingForMeeting(form, chosen)
    if (missing) tell(missing)
    else booking.run()
  }

  // Builds one input bound to `form[name]`. A required field turns red only after a first submit
  // and while it is blank, spaces included; `more` is spread last, so it can override the props
  // set here.
  const field = (name: MeetField, label: ReactNode, more: TextFieldProps = {}) => {
    const isRequired = REQUIRED.includes(name) || name === 'answer'
    return (
      <TextField
        label={label}
        required={isRequired}
        error={isTried && isRequired && !form[name].trim()}
        value={form[name]}
        onChange={({ target }) => setForm({ ...form, [name]: target.value })}
        fullWidth
        {...more}
      />
    )
  }
  // Spans from the first grid line to the last, which fits the one-column and the two-column
  // layout alike.
  const wide = { sx: { gridColumn: '1 / -1' } }

  return (
    <Box component="form" noValidate onSubmit={confirm} sx={{ display: 'grid', gap: 2 }}>
      <Typography variant="h6" component="h2">
        Your details
      </Typography>
      <Box
        sx={{ display: 'grid', gap: 2, gridTemplateColumns: { xs: 'minmax(0, 1fr)', sm: 'repeat(2, minmax(0, 1fr))' } }}
      >
        {field('firstName', 'First name', { autoComplete: 'given-name' })}
        {field('lastName', 'Last name', { autoComplete: 'family-name' })}
        {field('email', 'Email', { type: 'email', autoComplete: 'email' })}
        {field('phone', 'WhatsApp Phone Number (optional)', { type: 'tel', autoComplete: 'tel' })}
        {field('country', 'Country/Region', { autoComplete: 'country-name' })}
        {field('website', 'Website URL (optional)', { type: 'url', autoComplete: 'url' })}
        {field('notes', 'Notes (optional)', { multiline: true, minRows: 3, ...wide })}
        {field('answer', <bdi>{`Security check: ${sum.a} + ${sum.b} = ?`}</bdi>, {
          helperText: 'Helps us prevent bots from booking.',
          slotProps: { htmlInput: { inputMode: 'numeric' } },
          autoComplete: 'off',
          ...wide,
        })}
      </Box>
      <Box sx={{ display: 'none' }}>{field('trap', 'Leave blank', { autoComplete: 'off' })}</Box>
      {booked && (
        <Alert severity="success">
          You are booked for {formatLongDate(booked.date)}, {booked.clock} ({viewerTimezone()}).
        </Alert>
      )}
      <FailureAlert of={booking} fallback={FAILED} />
      <Button
        type="submit"
        variant="contained"
        size="large"
        disabled={isClosed}
        loading={booking.isPending}
        loadingPosition="start"
      >
        {booking.isPending ? 'Booking…' : 'Confirm meeting'}
      </Button>
    </Box>
  )
}
