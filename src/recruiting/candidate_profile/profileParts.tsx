import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { isSafeLink } from '@/core/safety/links'
import { ExternalLink } from '@/core/ui/ExternalLink'
import { Fact } from '@/core/ui/Facts'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { NOT_AVAILABLE } from './profileFormats'

/** A line of `Facts` that stands also when there is nothing to say. */
export const Line = ({ label, children }: { label: string; children: ReactNode }) => (
  <Fact label={label}>{children || NOT_AVAILABLE}</Fact>
)

/** A link in a new tab; null without an address that may be opened. */
export const linkTo = (address: string | null | undefined, text: string) =>
  isSafeLink(address) ? <ExternalLink href={address}>{text}</ExternalLink> : null

export const MultiLine = ({ children }: { children: ReactNode }) => (
  <Box sx={{ whiteSpace: 'pre-line', overflowWrap: 'anywhere' }}>{children}</Box>
)

export const PlainList = ({ children }: { children: ReactNode }) => (
  <Box component="ul" sx={{ m: 0, p: 0, listStyle: 'none', '& > li': { py: 1, borderTop: 1, borderColor: 'divider' } }}>
    {children}
  </Box>
)

interface FileLineProps {
  name: string
  caption?: string
  /** Chips and buttons. */
  children: ReactNode
}

export const FileLine = ({ name, caption, children }: FileLineProps) => (
  <Row justify="between">
    <Box sx={{ flex: '1 1 180px', minWidth: 0, overflowWrap: 'anywhere' }}>
      <Box sx={{ fontWeight: 600 }}>{name}</Box>
      {caption && <Muted variant="caption">{caption}</Muted>}
    </Box>
    <Row>{children}</Row>
  </Row>
)
