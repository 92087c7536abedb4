import Container, { type ContainerProps } from '@mui/material/Container'
import Paper, { type PaperProps } from '@mui/material/Paper'
import type { TypographyProps } from '@mui/material/Typography'
import { use } from 'react'
import { useLocation } from 'react-router'
import { Heading, HeadingLevelContext } from '@/core/ui/layout/Heading'
import { mergeSx } from '@/core/ui/layout/mergeSx'
import { Muted } from '@/core/ui/Muted'
import { SeoHead } from '@/core/ui/SeoHead'

/** A column that no long word or wide control can stretch. */
export const column = (gap: number) =>
  ({ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', alignContent: 'start', gap }) as const

export const PageColumn = (container: Pick<ContainerProps, 'maxWidth' | 'component' | 'children'>) => (
  <Container
    {...container}
    sx={{
      ...column(2.5),
      px: { xs: 1.5, sm: 3 },
      py: { xs: 2, md: 5 },
      '& :is(h1, h2, h3, h4)': { fontWeight: 700, lineHeight: 1.3 },
    }}
  />
)

/** A card of a candidate's page. */
export const Sheet = ({ gap = 2, sx, ...paper }: PaperProps & { gap?: number }) => (
  <Paper {...paper} sx={mergeSx({ ...column(gap), p: { xs: 2, sm: 3.5 }, overflowWrap: 'anywhere' }, sx)} />
)

/** A framed part of a card. */
export const Panel = (paper: Omit<PaperProps, 'sx'>) => (
  <Paper variant="outlined" {...paper} sx={{ ...column(1.25), p: 2, boxShadow: 'none', bgcolor: 'transparent' }} />
)

type TextProps = Pick<TypographyProps, 'id' | 'variant' | 'children'>

export const PageTitle = (text: TextProps) => <Heading isPageTitle variant="h4" {...text} />

export const Subheading = (text: TextProps) => (
  <HeadingLevelContext value={Math.max(3, use(HeadingLevelContext))}>
    <Heading variant="subtitle1" {...text} />
  </HeadingLevelContext>
)

/** Text of the second rank. It keeps its line breaks, and the color that a tenant's page style has given its card. */
export const SoftText = (text: TextProps) => (
  <Muted component="p" {...text} sx={{ color: 'inherit', opacity: 0.8, whiteSpace: 'pre-line' }} />
)

/** The head of a page whose address holds a token: search engines stay away. */
export function PrivatePageHead({ title }: { title: string }) {
  const { pathname } = useLocation()
  return <SeoHead title={title} canonical={`${window.location.origin}${pathname}`} robots="noindex" />
}
