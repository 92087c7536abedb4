/*
 * Collects a guest's contact details and resume for a slot that is already chosen. The form holds
 * no typed values itself: each edit goes up through `onChange` and returns as `details`.
 * Submitting only calls `onConfirm`, so checking and sending are up to the parent. The text inputs
 * are drawn from `FIELDS`, while the resume has its own chooser.
 */
import Button from '@mui/material/Button'
import CircularProgress from '@mui/material/CircularProgress'
import TextField from '@mui/material/TextField'
import { type FormEvent, useEffect, useRef } from 'react'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Heading } from '@/core/ui/layout/Heading'
import { Sheet, SoftText } from '../portal/pageParts'
import { ResumeChooser } from '../portal/ResumeChooser'

/** Under the names, and in the order, in which a booking sends them. */
export const emptyGuestDetails = {
  candidate_name: '',
  candidate_email: '',
  candidate_phone: '',
  candidate_position: '',
  linkedin: '',
  other_link: '',
  resume: null as File | null,
}

/**
 * Derived from the empty values, so a field added there is part of the type at once. This is why
 * `resume` is cast: a bare null would leave no room for a File.
 */
type GuestDetails = typeof emptyGuestDetails

/**
 * `as const` keeps each name a literal type, so `details[field.name]` is known to be a string. A
 * name typed as plain string could not index the details.
 */
const FIELDS = [
  { name: 'candidate_name', label: 'Your Name', autoComplete: 'name' },
  { name: 'candidate_email', label: 'Your Email', autoComplete: 'email', type: 'email' },
  { name: 'candidate_phone', label: 'Your Phone Number', autoComplete: 'tel', type: 'tel' },
  { name: 'candidate_position', label: 'Position Applied For' },
  { name: 'linkedin', label: 'LinkedIn Profile (optional)' },
  { name: 'other_link', label: 'Other Link (e.g., portfolio)' },
] as const

interface Props {
  /** The chosen slot in words. */
  selection: string
  details: GuestDetails
  /**
   * Receives a complete copy with one field changed, never just that field, so the parent can
   * store it as it is.
   */
  onChange: (details: GuestDetails) => void
  isSending: boolean
  onConfirm: () => void
}

export function GuestBookingForm({ selection, details, onChange, isSending, onConfirm }: Props) {
  // The effect below needs the mounted element. Its empty dependency list makes it scroll once per
  // mount, so typing does not move the page again.
  const form = useRef<HTMLFormElement>(null)
  // It appears under all the days, where nobody who has just picked a time in the first would see it.
  useEffect(() => void form.current?.scrollIntoView({ block: 'end' }), [])

  function submit(event: FormEvent) {
    // Without this the browser would submit the form itself and load a new page, losing the typed
    // details.
    event.preventDefault()
    onConfirm()
  }

  return (
    <form ref={form} noValidate onSubmit={submit}>
      <Sheet>
        <div>
          <Heading>Confirm Your Booking</Heading>
          <SoftText>{selection}</SoftText>
        </div>
        <AutoGrid min={280}>
          {FIELDS.map((field) => (
            <TextField
              key={field.name}
              {...field}
              value={details[field.name]}
              onChange={(event) => onChange({ ...details, [field.name]: event.target.value })}
            />
          ))}
        </AutoGrid>
        <ResumeChooser
          label="Upload Resume (PDF or DOC):"
          accept=".pdf,.doc,.docx"
          file={details.resume}
          onChange={(resume) => onChange({ ...details, resume })}
        />
        <Button
          type="submit"
          variant="contained"
          size="large"
          disabled={isSending}
          startIcon={isSending && <CircularProgress size={16} color="inherit" aria-hidden />}
        >
          {isSending ? 'Working…' : 'Confirm Booking'}
        </Button>
      </Sheet>
    </form>
  )
}
