import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import { type ReactNode, useEffect, useRef } from 'react'
import { EmptyState } from '@/core/ui/EmptyState'

interface Props {
  selectedId: number | undefined
  details: ReactNode
  /** Stands in place of the details while nothing is selected. */
  prompt: string
  /** The toolbar and the list. */
  children: ReactNode
}

export function ListWithDetails({ selectedId, details, prompt, children }: Props) {
  const panel = useRef<HTMLDivElement>(null)
  // On a phone the details stand below the list, and beside a long list they may have scrolled away.
  useEffect(() => {
    const top = panel.current?.getBoundingClientRect().top ?? 0
    if (selectedId && (top < 0 || top > window.innerHeight * 0.8)) panel.current?.scrollIntoView({ block: 'start' })
  }, [selectedId])

  return (
    <Box sx={gridSx}>
      <Stack useFlexGap spacing={1.5}>
        {children}
      </Stack>
      <Box ref={panel} sx={{ scrollMarginTop: 96 }}>
        {details || <EmptyState>{prompt}</EmptyState>}
      </Box>
    </Box>
  )
}

const gridSx = {
  display: 'grid',
  gap: 2,
  alignItems: 'start',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', lg: '360px minmax(0, 1fr)' },
}
