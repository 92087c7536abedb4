import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { withWords } from '@/core/format'
import { Muted } from '@/core/ui/Muted'

interface Props {
  title?: ReactNode
  details?: readonly ReactNode[]
}

const linesSx = {
  overflowWrap: 'anywhere',
  '& > b': { display: 'block', fontWeight: 600 },
  '& > span': { display: 'block', color: 'text.secondary', fontSize: '0.8125rem' },
}

/** The parts of a line that are there, with a bullet between them. */
export const bulleted = (...parts: unknown[]) => parts.filter(Boolean).join(' • ')

/** A cell or list entry of a main line with quieter ones under it. Empty lines are left out. */
export const Lines = ({ title, details = [] }: Props) => (
  <Box data-wide sx={linesSx}>
    {title && <b>{title}</b>}
    {details.map((line, index) => line && <span key={index}>{typeof line === 'string' ? withWords(line) : line}</span>)}
  </Box>
)

/** A short list of them. */
export function LineList({ entries, emptyText }: { entries: readonly Props[]; emptyText: string }) {
  if (!entries.length) return <Muted>{emptyText}</Muted>
  return (
    <Box component="ul" sx={{ display: 'grid', gap: 1.25, m: 0, p: 0, listStyle: 'none', typography: 'body2' }}>
      {entries.map((entry, index) => (
        <li key={index}>
          <Lines {...entry} />
        </li>
      ))}
    </Box>
  )
}
