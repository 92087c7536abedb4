/*
 * Shows the reviews of one tenant beneath a form for sending a new one. The two halves work
 * separately: the list is a query by slug, and the form keeps its own draft and sends it as an
 * action. The form makes its own checks before it calls the server and shows their result as a
 * warning, apart from failures that the server reports.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Card from '@mui/material/Card'
import Rating from '@mui/material/Rating'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { formatInZone } from '@/core/dates/formatInZone'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import type { Column } from '@/core/ui/table/DataTable'
import { type PublicReview, ratingText, reviewsApi } from '../../reviews/reviews'
import { ClientPage } from '../ClientPage'
import { RecordList } from '../ui/RecordList'

/** Reviews of one tenant, and a plain form for a new one. */
export const ClientReviewsPage = ({ slugOverride }: { slugOverride?: string }) => (
  <ClientPage title="My Reviews" slugOverride={slugOverride}>
    {(slug) => (
      <>
        <ReviewForm slug={slug} />
        <PublishedReviews key={slug} slug={slug} />
      </>
    )}
  </ClientPage>
)

/**
 * The first two columns take 80% of the width, and the date gets what remains.
 */
const columns: Column<PublicReview>[] = [
  {
    label: 'Rating',
    width: '20%',
    // The rating arrives through ratingText as text, so it is turned into a number for the stars,
    // which are drawn to the nearest half: 4.3 shows as four and a half.
    cell: (review) => <Rating value={Number(ratingText(review))} precision={0.5} readOnly size="small" />,
  },
  { label: 'Comment', width: '60%', cell: ({ comment }) => comment },
  { label: 'Date', cell: ({ created_at }) => formatInZone(created_at, null, { dateStyle: 'medium' }) },
]

function PublishedReviews({ slug }: { slug: string }) {
  const load = useQuery({
    queryKey: ['reviews', slug],
    // Without a slug there is no tenant to ask about, so an empty list is returned without a
    // request and the table shows its empty text.
    queryFn: () => (slug ? reviewsApi.list(slug) : Promise.resolve([])),
  })
  return (
    <Box component="section" sx={{ display: 'grid', gap: 2 }}>
      <Typography component="h2" variant="h6">
        Previous Reviews
      </Typography>
      <RecordList
        slug={slug}
        load={load}
        loadingText="Loading the reviews"
        failureText="Could not load the reviews."
        label="Previous Reviews"
        columns={columns}
        emptyText="No reviews yet."
        hasGround
      />
    </Box>
  )
}

/**
 * Both the starting draft and the one restored after a successful submit. A rating of 0 means that
 * no stars are chosen.
 */
const emptyReview = { appointment_id: '', rating: 0, comment: '' }

function ReviewForm({ slug }: { slug: string }) {
  const [review, setReview] = useState(emptyReview)
  const [refusal, setRefusal] = useState('')
  // Merges the given fields into the latest draft, so each input can pass just its own field.
  const change = (changes: Partial<typeof emptyReview>) => setReview((current) => ({ ...current, ...changes }))
  const submission = useAction({
    // Sends the draft as it stood when the form was last rendered. It is cleared on success alone,
    // so a failed submit keeps the client's text for another try.
    mutationFn: () => reviewsApi.submit(slug, review),
    onSuccess: () => setReview(emptyReview),
  })

  // Resets the action as well, so that an earlier thank-you or failure does not stand beside the
  // new warning.
  function refuse(text: string) {
    submission.reset()
    setRefusal(text)
  }
  // The browser's own validation is switched off by noValidate, so these checks decide what is
  // sent. The slug comes first, since no input on this form can mend a missing one.
  function submit() {
    if (!slug) return refuse('Open the correct business site before submitting a review.')
    // A rating of 0 is falsy and is refused here. Rating reports null when the chosen star is
    // clicked again, and its handler stores that as 0.
    if (!review.appointment_id || !review.rating) return refuse('Appointment and rating required.')
    // Clears the warning of an earlier attempt before the request starts, or it would remain on
    // screen next to the result.
    setRefusal('')
    submission.run()
  }
  return (
    <Card
      component="form"
      noValidate
      onSubmit={(event) => {
        event.preventDefault()
        submit()
      }}
      sx={{ display: 'grid', justifyItems: 'start', gap: 2, maxWidth: 640, p: { xs: 2.5, sm: 3 } }}
    >
      <Typography component="h2" variant="h6">
        Leave a Review
      </Typography>
      <TextField
        label="Appointment ID"
        fullWidth
        value={review.appointment_id}
        onChange={({ target }) => change({ appointment_id: target.value })}
      />
      <Rating
        name="review-rating"
        size="large"
        value={review.rating || null}
        onChange={(_event, stars) => change({ rating: stars ?? 0 })}
      />
      <TextField
        label="Comment"
        multiline
        minRows={3}
        fullWidth
        value={review.comment}
        onChange={({ target }) => change({ comment: target.value })}
      />
      {refusal && <Alert severity="warning">{refusal}</Alert>}
      <FailureAlert site={slug} of={submission} fallback="Submit failed." />
      {submission.isSuccess && <Alert severity="success">Thank you for your review!</Alert>}
      <Button type="submit" variant="contained" loading={submission.isPending}>
        Submit Review
      </Button>
    </Card>
  )
}
