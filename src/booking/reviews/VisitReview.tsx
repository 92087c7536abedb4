/*
 * Lets a client review a recent visit. The eligibility query supplies the visits, and the picked
 * one, or else the first, goes to ReviewForm, which holds the rating and comment and submits them.
 * After a submission the parent's data and the eligibility are refreshed together. VisitReview
 * owns the choice of visit, and the key it gives the form decides when the form starts afresh.
 */
import EditCalendarOutlined from '@mui/icons-material/EditCalendarOutlined'
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import CircularProgress from '@mui/material/CircularProgress'
import IconButton from '@mui/material/IconButton'
import Rating from '@mui/material/Rating'
import TextField from '@mui/material/TextField'
import Tooltip from '@mui/material/Tooltip'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { Suspense, useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { clientToken } from '@/core/session/storedSession'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { lazyDialog } from '@/core/ui/lazyDialog'
import { type ReviewableVisit, reviewsApi } from './reviews'

/**
 * The dynamic import keeps the picker's code out of the static imports here; the Suspense boundary
 * below covers the wait for it.
 */
const VisitPicker = lazyDialog(async () => (await import('./VisitPicker')).VisitPicker)

interface Props {
  slug: string
  onReviewed: () => Promise<unknown>
}

/** Where a client reviews one of the recent visits. */
export function VisitReview({ slug, onReviewed }: Props) {
  // The token is part of the key, so another client signing in gets a separate cache entry and not
  // the visits of the previous one.
  const load = useQuery({
    queryKey: ['review-eligibility', slug, clientToken()],
    queryFn: () => reviewsApi.eligibility(slug),
  })
  // Null until something is picked or submitted. The visit is stored whole, not as an id, because
  // a refetch may drop it from the eligible ones. The turn counts picks and goes into the form's
  // key.
  const [picked, setPicked] = useState<{ visit: ReviewableVisit; turn: number } | null>(null)
  const [isPicking, setIsPicking] = useState(false)
  // These defaults cover the time before an answer; reviewsApi.eligibility fills the same gaps in
  // the answer itself.
  const { eligible = [], window_days: days = 14, message = '' } = load.data ?? {}
  // A pick wins over the list, even when the list no longer contains it.
  const visit = picked?.visit ?? eligible[0]

  return (
    <Box component="section" sx={{ display: 'grid', gap: 2 }}>
      <Typography component="h2" variant="h5">
        Share feedback from a recent visit
      </Typography>
      {load.isLoading && <CircularProgress size={24} aria-label="Loading your visits" />}
      <FailureAlert of={load} fallback="Could not load your visits." onRetry={load.refetch} />
      {load.data && !visit && (
        <Alert severity="info">{message || `No eligible visits in the last ${days} days.`}</Alert>
      )}
      {visit && (
        <ReviewForm
          key={`${visit.appointment_id} ${picked?.turn ?? 0}`}
          slug={slug}
          visit={visit}
          days={days}
          onPick={() => setIsPicking(true)}
          onSubmitted={() => {
            // Keeps the reviewed visit, and the thanks for it, although it is no longer offered.
            setPicked((current) => current ?? { visit, turn: 0 })
            // Both refreshes start at once, and the promise settles when both are done or one
            // fails. Turn 0 above equals the fallback in the form's key, so a key such as "12 0"
            // stays the same and the form keeps its success message.
            return Promise.all([onReviewed(), load.refetch()])
          }}
        />
      )}
      <Suspense>
        {isPicking && (
          <VisitPicker
            visits={eligible}
            onPick={(next) => {
              // A new turn gives the form a new key and so clears rating and comment, even for the
              // same visit: picking 12 twice leads from "12 0" to "12 1" and "12 2".
              setPicked((current) => ({ visit: next, turn: (current?.turn ?? 0) + 1 }))
              setIsPicking(false)
            }}
            onClose={() => setIsPicking(false)}
          />
        )}
      </Suspense>
    </Box>
  )
}

interface FormProps {
  slug: string
  visit: ReviewableVisit
  days: number
  onPick: () => void
  onSubmitted: () => Promise<unknown>
}

/**
 * Rating, comment and submission state belong to one mounted form; the parent resets them by
 * changing the key, so no code here clears them.
 */
function ReviewForm({ slug, visit, days, onPick, onSubmitted }: FormProps) {
  // Five stars are preset, so the form can be sent without touching the rating.
  const [rating, setRating] = useState(5)
  const [comment, setComment] = useState('')
  const { appointment_id } = visit
  const submission = useAction({
    // A comment of nothing but spaces is sent as an empty string.
    mutationFn: () => reviewsApi.submit(slug, { appointment_id, rating, comment: comment.trim() }),
    // Tells whether the review has arrived: the server stops offering a reviewed visit, so its
    // absence from the list counts as done. This asks the API directly, because the cached query
    // may still hold the list from before the submission.
    async findDone() {
      const { eligible } = await reviewsApi.eligibility(slug)
      return !eligible.some((one) => one.appointment_id === appointment_id)
    },
    onSuccess: onSubmitted,
  })
  // Either one locks the inputs and the submit button: while pending, the fields keep showing what
  // was sent, and after success the same review cannot be sent again. Choosing another appointment
  // stays possible and leads to a fresh form.
  const { isPending, isSuccess } = submission
  return (
    <Card sx={{ display: 'grid', justifyItems: 'start', gap: 2, p: { xs: 2.5, sm: 3 } }}>
      <Box sx={{ display: 'flex', alignItems: 'center', gap: 1 }}>
        <Typography sx={{ fontWeight: 600 }}>Reviewing appointment #{appointment_id}</Typography>
        <Tooltip title="Pick a different visit">
          <IconButton aria-label="Choose another appointment" onClick={onPick}>
            <EditCalendarOutlined />
          </IconButton>
        </Tooltip>
      </Box>
      <Typography variant="body2">{visitText(visit)}</Typography>
      <Rating
        name="visit-rating"
        size="large"
        value={rating}
        disabled={isPending || isSuccess}
        // A click on the chosen star would take it away.
        onChange={(_event, stars) => setRating(stars ?? rating)}
      />
      <TextField
        multiline
        minRows={3}
        fullWidth
        placeholder="Tell us about your experience (optional)"
        slotProps={{ htmlInput: { 'aria-label': 'Your comment' } }}
        value={comment}
        disabled={isPending || isSuccess}
        onChange={({ target }) => setComment(target.value)}
      />
      <FailureAlert of={submission} fallback="Submit failed." />
      {isSuccess && <Alert severity="success">Thanks! Your review was submitted.</Alert>}
      <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1.5 }}>
        <Button variant="contained" disabled={isPending || isSuccess} onClick={() => submission.run()}>
          {isPending ? 'Submitting…' : 'Submit review'}
        </Button>
        <Button onClick={onPick}>Choose another appointment</Button>
      </Box>
      <Typography variant="caption">Review window: last {days} days.</Typography>
    </Card>
  )
}

/**
 * Missing parts go together with their separator: without a provider, the text is the service, one
 * dot and the date.
 */
const visitText = ({ service, provider, date }: ReviewableVisit) =>
  [service, provider, date].filter(Boolean).join(' • ')
