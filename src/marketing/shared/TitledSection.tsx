import Stack from '@mui/material/Stack'
import type { SxProps, Theme } from '@mui/material/styles'
import type { ReactNode } from 'react'
import { mergeSx } from '@/core/ui/layout/mergeSx'
import { ANCHOR_MARGIN } from './blocks/looks'
import { BodyText, SectionHeader } from './blocks/SectionHeader'

interface Props {
  id?: string
  eyebrow?: ReactNode
  title?: string
  subtitle?: string
  sx?: SxProps<Theme>
  children: ReactNode
}

/** A heading with what belongs to it, for long pages whose parts follow each other inside one `MarketingSection`. */
export const TitledSection = ({ id, sx, children, ...header }: Props) => (
  <Stack component="section" id={id} sx={mergeSx({ gap: 2.5, pb: { md: 2 }, scrollMarginTop: ANCHOR_MARGIN }, sx)}>
    <SectionHeader {...header} align="start" small />
    {children}
  </Stack>
)

/** Running text, in lines short enough to read. */
export const Paragraphs = ({ texts = [] }: { texts?: readonly string[] }) => (
  <Stack sx={{ gap: 2, maxWidth: 840 }}>
    {texts.map((text) => (
      <BodyText key={text}>{text}</BodyText>
    ))}
  </Stack>
)
