/*
 * Renders one public review as a list item: stars with the figure beside them, the comment, the
 * client, what was reviewed, and small chips. Stars and figure both come from ratingText, so a
 * review without a rating shows 0.0 in both. The stars round to halves while the figure keeps one
 * decimal: 4.3 reads "4.3 / 5" next to four and a half stars.
 */
import Box from '@mui/material/Box'
import Card from '@mui/material/Card'
import Chip from '@mui/material/Chip'
import Divider from '@mui/material/Divider'
import Rating from '@mui/material/Rating'
import Typography from '@mui/material/Typography'
import { type PublicReview, ratingText } from './reviews'

export function ReviewCard({ review }: { review: PublicReview }) {
  const { comment, client_first, service, provider, source, ago } = review
  // Null and empty texts are dropped here, so the row of chips disappears when neither is given.
  // Each text is also the React key of its chip.
  const chips = [source, ago].filter((text): text is string => Boolean(text))
  return (
    <Card component="li" sx={{ display: 'grid', alignContent: 'start', gap: 1.5, p: 2.5 }}>
      <Box sx={{ display: 'flex', alignItems: 'center', gap: 1 }}>
        <Rating value={Number(ratingText(review))} precision={0.5} readOnly size="small" />
        <Typography variant="body2">{ratingText(review)} / 5</Typography>
      </Box>
      <Typography
        sx={{
          display: '-webkit-box',
          overflow: 'hidden',
          overflowWrap: 'anywhere',
          WebkitBoxOrient: 'vertical',
          WebkitLineClamp: 5,
        }}
      >
        {comment || 'Client left a rating without a written comment.'}
      </Typography>
      <Divider />
      <div>
        <Typography sx={{ fontWeight: 700 }}>{client_first || 'Client'}</Typography>
        <Typography variant="body2">{[service, provider].filter(Boolean).join(' • ')}</Typography>
      </div>
      {chips.length > 0 && (
        <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1 }}>
          {chips.map((text) => (
            <Chip key={text} size="small" variant="outlined" label={text} />
          ))}
        </Box>
      )}
    </Card>
  )
}
