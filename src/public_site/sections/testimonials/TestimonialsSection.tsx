/*
 * Shows quotes one at a time on a single card, changing every six seconds. Each parsed record
 * becomes a slide drawn by Quote, which leaves out the picture, the quote or the author when it is
 * missing. Unlike a plain text, the quote keeps its inline formatting.
 */
import Avatar from '@mui/material/Avatar'
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { safeMediaUrl } from '@/core/safety/links'
import { parseRecords } from '../../kit/lists'
import { RichTypography } from '../../kit/RichTypography'
import { SectionContainer } from '../../kit/SectionContainer'
import { htmlToPlainText, richHtmlToInlineHtml, richTextAlignment } from '../../shared/richText'
import { AutoSlides } from '../parts/AutoSlides'
import { bodyColor, headingColor, pageCard } from '../parts/pageLook'
import { SectionHeader } from '../parts/SectionHeader'

interface Props {
  title?: unknown
  items?: unknown
  maxWidth?: unknown
}

export function TestimonialsSection({ title, items, maxWidth }: Props) {
  const quotes = parseRecords(items)
  // Records are counted, not their texts: one without a quote still takes a slide, while an empty
  // list removes the title as well.
  if (!quotes.length) return null
  return (
    <SectionContainer maxWidth={maxWidth}>
      <SectionHeader title={title} align="center" sx={{ mb: 2 }} />
      <Box sx={{ ...pageCard, p: { xs: 2, md: 3 } }}>
        <AutoSlides
          slides={quotes.map((quote, position) => <Quote key={position} item={quote} />)}
          intervalMs={6000}
          dotLabel="Go to testimonial"
          pausesUnderPointer={false}
        />
      </Box>
    </SectionContainer>
  )
}

/**
 * The stored quote is turned into inline HTML because it stands between quotation marks inside one
 * paragraph, where blocks are not allowed. Its alignment is therefore read separately and set on
 * that paragraph. The values are of unknown type, so Boolean keeps a falsy one such as 0 from
 * being printed.
 */
function Quote({ item: { avatar, quote, author } }: { item: Record<string, unknown> }) {
  // Without a picture no avatar is drawn, and the text has the whole width.
  const picture = safeMediaUrl(avatar)
  return (
    <Stack direction="row" spacing={2} sx={{ alignItems: 'center' }}>
      {picture && <Avatar src={picture} alt="" sx={{ width: { xs: 56, md: 80 }, height: { xs: 56, md: 80 } }} />}
      <Box sx={{ minWidth: 0 }}>
        {Boolean(quote) && (
          <RichTypography
            variant="h6"
            component="p"
            sx={{ fontWeight: 700, lineHeight: 1.4, color: headingColor, textAlign: richTextAlignment(quote) }}
          >
            {`“${richHtmlToInlineHtml(quote)}”`}
          </RichTypography>
        )}
        {Boolean(author) && (
          <Typography sx={{ mt: 0.5, color: bodyColor }}>{`— ${htmlToPlainText(author)}`}</Typography>
        )}
      </Box>
    </Stack>
  )
}
