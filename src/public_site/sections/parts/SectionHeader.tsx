import Box from '@mui/material/Box'
import type { SxProps, Theme } from '@mui/material/styles'
import type { ReactNode } from 'react'
import { mergeSx } from '@/core/ui/layout/mergeSx'
import { GivenText } from '../../kit/GivenText'
import { SectionTitle } from '../../kit/headings'
import type { TextAlign } from '../../kit/textAlign'
import { bodyColor } from './pageLook'

interface Props {
  title?: unknown
  /** The smaller line under the title. */
  text?: unknown
  align?: TextAlign
  variant?: 'h4' | 'h5' | 'h6'
  textVariant?: 'body1' | 'body2'
  titleColor?: string | undefined
  textColor?: string | undefined
  sx?: SxProps<Theme>
  /** What else stands above the section's content. */
  children?: ReactNode
}

/** Keeps lines short enough to read, on the side where the text stands. */
export const readingWidth = (align: TextAlign) => ({
  maxWidth: 720,
  ml: align === 'center' || align === 'right' ? 'auto' : 0,
  mr: align === 'center' ? 'auto' : 0,
})

/** The name of a section and what is said under it; nothing when there is neither. */
export function SectionHeader(props: Props) {
  const { title, text, align = 'left', variant = 'h4', textVariant = 'body2', titleColor, textColor, sx } = props
  return (
    <Box
      sx={mergeSx(
        { mb: { xs: 3, md: 4 }, textAlign: align, overflowWrap: 'break-word', '&:empty': { display: 'none' } },
        sx,
      )}
    >
      <SectionTitle
        variant={variant}
        sx={{ fontWeight: 800, lineHeight: 1.2, textWrap: 'balance', textAlign: align, color: titleColor }}
      >
        {title}
      </SectionTitle>
      <GivenText
        variant={textVariant}
        sx={{ mt: 1, textAlign: align, color: textColor ?? bodyColor, ...readingWidth(align) }}
      >
        {text}
      </GivenText>
      {props.children}
    </Box>
  )
}
