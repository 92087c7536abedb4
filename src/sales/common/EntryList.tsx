/*
 * Lists entries of any type, leaving the content of each to the caller's function, or shows a
 * muted text when there are none.
 */
import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { Muted } from '@/core/ui/Muted'

interface Props<Entry> {
  entries: readonly Entry[]
  emptyText?: string
  children: (entry: Entry) => ReactNode
}

const listSx = {
  m: 0,
  p: 0,
  listStyle: 'none',
  typography: 'body2',
  '& > li': { display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 0.75 },
  '& > li + li': { mt: 1.5, pt: 1.5, borderTop: 1, borderColor: 'divider' },
}

/** Short read-only entries under each other, with a line between them. */
export function EntryList<Entry>({ entries, emptyText, children }: Props<Entry>) {
  if (!entries.length) return <Muted>{emptyText}</Muted>
  // Entries need no id, as the key is their position. State inside a child would therefore stay
  // with the position when the order changes.
  return (
    <Box component="ul" sx={listSx}>
      {entries.map((entry, index) => (
        <li key={index}>{children(entry)}</li>
      ))}
    </Box>
  )
}
