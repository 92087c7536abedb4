/*
 * Opens a visit through the link in the address, asks for stars and a comment, and then thanks the
 * client. `PostVisitReviewPage` reads the link and sets the frame, `Review` loads the visit and
 * decides what to show, and `ReviewForm` sends the rating. The form appears once a visit has been
 * found, and its success flips a flag in `Review` that puts the thanks in its place. That flag
 * lives in memory, so a reload shows the form again.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Rating from '@mui/material/Rating'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { type FormEvent, useState } from 'react'
import { useLocation } from 'react-router'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SeoHead } from '@/core/ui/SeoHead'
import { PublicPageShell } from '@/public_site/shared/PublicPageShell'
import type { AppointmentLink } from '../confirmation/appointmentLinkApi'
import { useAppointmentLink } from '../confirmation/useAppointmentLink'
import { Waiting } from '../confirmation/Waiting'
import { LinkProblem } from './LinkProblem'
import { VisitThanks } from './VisitThanks'
import { visitLinkApi } from './visitLinkApi'

/** Rates a visit by its link, without a session. */
export function PostVisitReviewPage({ slugOverride }: { slugOverride?: string }) {
  // The slug, booking id and token of this link also form the key of `Review`. When one of them
  // changes, React mounts it afresh, so the sent flag, stars and comment of one visit do not carry
  // over to the next.
  const link = useAppointmentLink(slugOverride)
  const { pathname } = useLocation()
  return (
    <PublicPageShell activeKey="__reviews" slugOverride={link.slug} opensOffLine>
      {/* Its address holds a token. */}
      <SeoHead title="Leave a review" canonical={`${window.location.origin}${pathname}`} robots="noindex" />
      <Card sx={{ display: 'grid', gap: 3, maxWidth: 560, mx: 'auto', my: { xs: 2, md: 5 }, p: { xs: 2.5, sm: 4 } }}>
        <Review key={[link.slug, link.bookingId, link.token].join(' ')} link={link} />
      </Card>
    </PublicPageShell>
  )
}

/**
 * Loading, failure, a visit not found, the form and the thanks are told apart by the query and
 * `isSent`. A request that succeeds without a visit is no error, so it gets its own message beside
 * `LinkProblem`.
 */
function Review({ link }: { link: AppointmentLink }) {
  const [isSent, setIsSent] = useState(false)
  // The whole link is part of the query key. Keys are compared by content, so a new object with
  // the same values finds the same cached visit.
  const load = useQuery({ queryKey: ['reviewed-visit', link], queryFn: () => visitLinkApi.open(link, 'review') })
  const visit = load.data
  // Empty parts are dropped before joining: with a provider and no service the line is the
  // provider's name without a dot. If both are missing the result is '' and no line is drawn.
  const lead = visit && [visit.provider, visit.service].filter(Boolean).join(' • ')

  return (
    <>
      <div>
        <Typography variant="h4" component="h1">
          Leave a review
        </Typography>
        {lead && <Typography sx={{ mt: 0.5 }}>{lead}</Typography>}
      </div>
      {load.isLoading && <Waiting>Loading…</Waiting>}
      {!load.isLoading && <LinkProblem error={load.error} onRetry={load.refetch} />}
      {load.isSuccess && !visit && <Alert severity="info">Appointment not found.</Alert>}
      {visit && !isSent && <ReviewForm link={link} onSent={() => setIsSent(true)} />}
      {visit && isSent && (
        <VisitThanks
          link={link}
          text="Thanks! Your review was submitted."
          next={{ page: 'tip', label: 'Leave a Tip' }}
          reviewLink={visit.review_redirect_url}
        />
      )}
    </>
  )
}

function ReviewForm({ link, onSent }: { link: AppointmentLink; onSent: () => void }) {
  // Starts at five stars, and the change handler ignores null, so there is a number to send at any
  // moment.
  const [rating, setRating] = useState(5)
  const [comment, setComment] = useState('')
  // `onSent` runs after the server has accepted the review. On failure the form stays mounted,
  // with stars and comment intact for another try.
  const submission = useAction({
    mutationFn: () => visitLinkApi.review(link, rating, comment),
    onSuccess: onSent,
    once: true,
  })

  // Needs no check of its own, as the rating has a value and the comment may be empty. Without
  // `preventDefault` the browser would reload the page and drop the request.
  function submit(event: FormEvent) {
    event.preventDefault()
    submission.run()
  }

  return (
    <Box component="form" onSubmit={submit} sx={{ display: 'grid', gap: 2.5 }}>
      <Box component="fieldset" sx={{ border: 0, p: 0, m: 0 }}>
        <Typography component="legend">Rating</Typography>
        {/* A second click on the chosen star would clear it. */}
        <Rating
          name="rating"
          size="large"
          value={rating}
          onChange={(_, stars) => stars && setRating(stars)}
          sx={{ fontSize: '2.5rem' }}
        />
      </Box>
      <TextField
        label="Comment (optional)"
        multiline
        minRows={3}
        fullWidth
        value={comment}
        onChange={({ target }) => setComment(target.value)}
      />
      <FailureAlert of={submission} fallback="Submit failed." />
      <Button
        type="submit"
        variant="contained"
        size="large"
        fullWidth
        loading={submission.isPending}
        loadingPosition="start"
      >
        {submission.isPending ? 'Submitting…' : 'Submit review'}
      </Button>
    </Box>
  )
}
