/*
 * Shows a title above a block of stored HTML, both with the same alignment.
 */
import { HtmlBlock } from '../../kit/HtmlBlock'
import { SectionTitle } from '../../kit/headings'
import { SectionContainer } from '../../kit/SectionContainer'
import { textAlign } from '../../kit/textAlign'
import { lineSpacing } from '../../shared/richText'
import { bodyColor } from '../parts/pageLook'

interface Props {
  title?: unknown
  body?: unknown
  align?: unknown
  maxWidth?: unknown
}

/**
 * A missing body becomes an empty string, as String alone would print "undefined" or "null". The
 * spacing from lineSpacing is spread last, so it wins over the colour and alignment set before it
 * if they clash.
 */
export function RichTextSection({ title, body, align, maxWidth }: Props) {
  const alignment = textAlign(align)
  return (
    <SectionContainer maxWidth={maxWidth}>
      <SectionTitle variant="h4" sx={{ fontWeight: 800, textAlign: alignment, mb: 2 }}>
        {title}
      </SectionTitle>
      <HtmlBlock html={String(body ?? '')} sx={{ color: bodyColor, textAlign: alignment, ...lineSpacing(body) }} />
    </SectionContainer>
  )
}
