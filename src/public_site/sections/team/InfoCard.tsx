/*
 * Draws a card of up to five lines: sign, figure, title, text and note. The first three are
 * reduced to plain text here and tested before they are drawn, while text and note are handed to
 * GivenText as stored.
 */
import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { use } from 'react'
import { GivenText } from '../../kit/GivenText'
import { HeadingTagsContext } from '../../kit/headings'
import { htmlToPlainText } from '../../shared/richText'
import { bodyColor, flatCard, headingColor } from '../parts/pageLook'

interface Props {
  icon?: unknown
  /** A figure, shown large. */
  value?: unknown
  title?: unknown
  text?: unknown
  /** A small remark at the end. */
  note?: unknown
}

/** A small card of a few lines, each of which shows only when it is set. */
export function InfoCard({ icon, value, title, text, note }: Props) {
  // This tag makes the title a heading of the page's outline. When there is a figure, the title is
  // a mere label under it and becomes a paragraph instead.
  const { card: cardTag } = use(HeadingTagsContext)
  // The order of the names must match that of the values.
  const [sign, figure, name] = [icon, value, title].map((stored) => htmlToPlainText(stored))
  return (
    <Box sx={{ ...flatCard, p: 3, overflowWrap: 'anywhere' }}>
      {sign && (
        <Typography aria-hidden variant="h5" component="p" sx={{ mb: 1, color: headingColor }}>
          {sign}
        </Typography>
      )}
      {figure && (
        <Typography variant="h4" component="p" sx={{ fontWeight: 800, lineHeight: 1.2, color: headingColor }}>
          {figure}
        </Typography>
      )}
      {name && (
        <Typography component={figure ? 'p' : cardTag} sx={{ fontWeight: 700, color: headingColor }}>
          {name}
        </Typography>
      )}
      <GivenText variant="body2" sx={{ mt: 0.5, color: bodyColor }}>
        {text}
      </GivenText>
      <GivenText variant="caption" component="p" sx={{ mt: 1, color: bodyColor }}>
        {note}
      </GivenText>
    </Box>
  )
}
