/*
 * Sets a title and a caption in colors that the calling section chooses to suit its ground. The
 * space of 5 below the pair belongs to the caption if it has words, and the title then takes only
 * 2; otherwise the title takes the 5.
 */
import { GivenText } from '../../kit/GivenText'
import { SectionTitle } from '../../kit/headings'
import type { TextAlign } from '../../kit/textAlign'
import { richHtmlToInlineHtml } from '../../shared/richText'
import { readingWidth } from '../parts/SectionHeader'

interface Props {
  title: unknown
  caption: unknown
  /**
   * Also goes to readingWidth, so that the caption's block and the lines in it are placed by the
   * same value.
   */
  align: TextAlign
  titleColor: string
  captionColor: string
  /** Keeps light text apart from a ground whose color is not known. */
  textShadow?: string
}

/** The large heading on a painted part of the page. */
export const PanelHeader = ({ title, caption, align, titleColor, captionColor, textShadow }: Props) => (
  <>
    <SectionTitle
      variant="h3"
      sx={{
        mb: richHtmlToInlineHtml(caption) ? 2 : 5,
        textAlign: align,
        color: titleColor,
        textShadow,
        fontWeight: 700,
        fontSize: { xs: '2rem', md: '2.7rem' },
        letterSpacing: '-0.015em',
      }}
    >
      {title}
    </SectionTitle>
    <GivenText
      sx={{
        ...readingWidth(align),
        mb: 5,
        textAlign: align,
        color: captionColor,
        textShadow,
        fontSize: { xs: '1rem', md: '1.1rem' },
      }}
    >
      {caption}
    </GivenText>
  </>
)
