/*
 * Builds the shared markup of the zigzag sections: an optional header, then rows of text and
 * picture. The calling section supplies `look`, whose functions get the side of the text and
 * return the styles, so the markup order stays the same while the visible order changes. Header
 * and rows are independent, and nothing is rendered when both are missing.
 */
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import type { SxProps, Theme } from '@mui/material/styles'
import { use } from 'react'
import { GivenText } from '../../kit/GivenText'
import { HeadingTagsContext, SectionTitle } from '../../kit/headings'
import { LinkButton } from '../../kit/LinkButton'
import { parseRecords } from '../../kit/lists'
import { SectionContainer } from '../../kit/SectionContainer'
import { TiltImageCard } from '../../kit/TiltImageCard'
import { textAlign } from '../../kit/textAlign'
import { htmlToPlainText, richHtmlToInlineHtml } from '../../shared/richText'
import { bodyColor } from '../parts/pageLook'

/**
 * What the calling sections pass through unread. The three header texts stay together in `header`
 * after the others are taken out.
 */
export interface ZigzagSettings {
  eyebrow?: unknown
  title?: unknown
  supportingText?: unknown
  /**
   * Aligns the header only; the rows go by their own `align`.
   */
  titleAlign?: unknown
  maxWidth?: unknown
  /**
   * A list, or the JSON text of one.
   */
  items?: unknown
}

interface Props extends ZigzagSettings {
  look: {
    /** Of the heading and the titles; without one they are as their surroundings. */
    titleColor?: string
    /**
     * For the eyebrows of the rows; the one in the header has a fixed color.
     */
    eyebrowColor?: string
    row: (isTextRight: boolean) => SxProps<Theme>
    text: SxProps<Theme>
    /**
     * Must return a positioned box with a height of its own. The picture inside is absolute and
     * adds no height, so without an aspect ratio or minimum height the box would collapse.
     */
    picture: (isTextRight: boolean) => SxProps<Theme>
    /** Whether the parts carry the class names that a section's style overrides may address. */
    hasClassNames?: boolean
  }
}

const eyebrow = { textTransform: 'uppercase', fontWeight: 600 } as const

/** Rows of text beside a picture. Each row has its text on the side that it names. */
export function ZigzagRows({ look, items, titleAlign, maxWidth, ...header }: Props) {
  const rows = parseRecords(items)
  const alignment = textAlign(titleAlign)
  // The row titles take their tag from the context while `variant` sets their look, so the outline
  // of the page doesn't depend on the size of the letters.
  const { card: rowTag } = use(HeadingTagsContext)
  // Undefined leaves the class attribute out for looks that don't ask for the names.
  const named = (name: string) => (look.hasClassNames ? name : undefined)
  // Tests the converted text, not the stored one: '<p></p>' is a non-empty string but has no
  // words, and would otherwise leave an empty header with its spacing above the rows.
  const hasHeader = [header.eyebrow, header.title, header.supportingText].some(richHtmlToInlineHtml)
  if (!hasHeader && rows.length === 0) return null

  return (
    <SectionContainer maxWidth={maxWidth}>
      <Stack spacing={{ xs: 4, md: 5 }}>
        {hasHeader && (
          <Stack spacing={1} sx={{ textAlign: alignment }}>
            <GivenText
              variant="overline"
              component="p"
              sx={{
                ...eyebrow,
                letterSpacing: '.25em',
                textAlign: alignment,
                color: 'var(--page-body-color, currentColor)',
              }}
            >
              {header.eyebrow}
            </GivenText>
            <SectionTitle variant="h3" sx={{ fontWeight: 800, textAlign: alignment, color: look.titleColor }}>
              {header.title}
            </SectionTitle>
            <GivenText sx={{ textAlign: alignment, color: bodyColor }}>{header.supportingText}</GivenText>
          </Stack>
        )}
        {rows.map((item, index) => {
          // Any other value, even 'Right', puts the text on the left.
          const isTextRight = item.align === 'right'
          // `imageUrl` wins, and an empty one falls through to `image`. With neither, the
          // picture's box is still rendered and the text keeps its half.
          const picture = item.imageUrl || item.image
          return (
            <Box key={index} className={named(isTextRight ? 'zig-row right' : 'zig-row')} sx={look.row(isTextRight)}>
              <Box className={named('zig-text')} sx={look.text}>
                <GivenText
                  variant="overline"
                  component="p"
                  sx={{ ...eyebrow, letterSpacing: '.2em', mb: 1, color: look.eyebrowColor }}
                >
                  {item.eyebrow}
                </GivenText>
                <GivenText variant="h4" component={rowTag} sx={{ fontWeight: 800, mb: 1, color: look.titleColor }}>
                  {item.title}
                </GivenText>
                <GivenText sx={{ color: bodyColor }}>{item.body}</GivenText>
                <LinkButton
                  className={named('zig-cta')}
                  text={item.ctaText}
                  link={item.ctaLink}
                  variant="contained"
                  size="large"
                  sx={{ mt: 2 }}
                />
              </Box>
              <Box className={named('zig-img')} sx={look.picture(isTextRight)}>
                {Boolean(picture) && (
                  <TiltImageCard
                    src={picture}
                    alt={htmlToPlainText(item.imageAlt)}
                    sx={{
                      position: 'absolute',
                      inset: 0,
                      border: '1px solid rgba(255,255,255,0.24)',
                      boxShadow: '0 16px 32px rgba(17,24,39,0.16)',
                    }}
                  />
                )}
              </Box>
            </Box>
          )
        })}
      </Stack>
    </SectionContainer>
  )
}
