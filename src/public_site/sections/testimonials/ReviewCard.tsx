/*
 * Turns a stored review into plain strings and a number, and draws such a review as a card with
 * stars, name, text and origin. readReview has to run first, because ReviewCard prints the strings
 * as they are. An empty name becomes 'Client', and source and time are joined by a dot that
 * disappears when one of them is missing.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { clampNumber } from '../../kit/clampNumber'
import { htmlToPlainText } from '../../shared/richText'

export interface Review {
  name: string
  source: string
  ago: string
  text: string
  rating: number
}

/**
 * A rating may be stored as text: '4.5' becomes 4.5. What is no number becomes 0, which ReviewCard
 * treats as no rating.
 */
export const readReview = ({ name, source, ago, text, rating }: Record<string, unknown>): Review => ({
  name: htmlToPlainText(name),
  source: htmlToPlainText(source),
  ago: htmlToPlainText(ago),
  text: htmlToPlainText(text),
  rating: Number(rating) || 0,
})

/** What a client wrote; a review without a rating counts as a good one. */
export function ReviewCard({ review: { name, source, ago, text, rating } }: { review: Review }) {
  // Rounded first, then limited, and 0 becomes 5: 3.6 gives 4 stars, 8 gives 5, and 0.4 rounds to
  // 0 and so gives 5 as well.
  const stars = clampNumber(Math.round(rating), 0, 5) || 5
  return (
    <Box
      className="testimonial-card"
      sx={{
        display: 'grid',
        gridTemplateRows: 'auto 1fr auto',
        gap: 1.5,
        height: '100%',
        minHeight: 220,
        p: { xs: 2.5, md: 3 },
        bgcolor: 'background.paper',
        color: 'text.primary',
        borderRadius: 2,
        border: '1px solid',
        borderColor: 'divider',
        boxShadow: '0 10px 24px rgba(15,23,42,0.08)',
        overflowWrap: 'anywhere',
      }}
    >
      <Box className="testimonial-card-top" sx={{ display: 'grid', gap: 0.5 }}>
        <Box
          className="stars"
          role="img"
          aria-label={`${stars} out of 5 stars`}
          sx={{ fontSize: 18, lineHeight: 1.3, letterSpacing: '2px', color: '#f59e0b' }}
        >
          {'★'.repeat(stars)}
        </Box>
        <Typography className="testimonial-name" variant="subtitle1" component="p" sx={{ fontWeight: 700 }}>
          {name || 'Client'}
        </Typography>
      </Box>
      <Typography className="testimonial-text" variant="body2" sx={{ lineHeight: 1.5 }}>
        {text}
      </Typography>
      <Typography className="testimonial-meta" variant="body2" sx={{ color: 'text.secondary' }}>
        {[source, ago].filter(Boolean).join(' • ')}
      </Typography>
    </Box>
  )
}
