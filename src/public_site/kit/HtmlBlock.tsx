/*
 * Passes the HTML and its profile through `useHtmlContent` and spreads the result on a `Box`.
 * Pictures, videos and frames cannot outgrow the box; frames are left out of `height: auto`, which
 * would lose their given height.
 */
import Box from '@mui/material/Box'
import type { SxProps, Theme } from '@mui/material/styles'
import { mergeSx } from '@/core/ui/layout/mergeSx'
import { useHtmlContent } from './htmlCleaner'

interface Props {
  html: string
  /** "rich" lets embedded frames through. */
  profile?: 'inline' | 'rich'
  sx?: SxProps<Theme>
}

/** Whole paragraphs of HTML from a record. */
export const HtmlBlock = ({ html, profile, sx }: Props) => (
  <Box
    {...useHtmlContent(html, profile)}
    sx={mergeSx(
      {
        overflowWrap: 'anywhere',
        '& img, & video, & iframe': { maxWidth: '100%' },
        '& img, & video': { height: 'auto' },
      },
      sx,
    )}
  />
)
