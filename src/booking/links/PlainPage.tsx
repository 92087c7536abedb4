import Box from '@mui/material/Box'
import Card from '@mui/material/Card'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { useLocation } from 'react-router'
import { SeoHead } from '@/core/ui/SeoHead'

interface Props {
  title: string
  /** Under the title. */
  lead?: ReactNode
  children: ReactNode
}

/** One sheet in the middle of an empty page: nothing leads away from what the client came for. */
export function PlainPage({ title, lead, children }: Props) {
  const { pathname } = useLocation()
  return (
    <Box
      component="main"
      sx={{ minHeight: '100dvh', px: 2, pt: { xs: 2, sm: 6 }, pb: 12, bgcolor: 'background.default' }}
    >
      {/* Its address holds a token. */}
      <SeoHead title={title} canonical={`${window.location.origin}${pathname}`} robots="noindex" />
      <Card sx={{ display: 'grid', gap: 3, maxWidth: 520, mx: 'auto', p: { xs: 2.5, sm: 4 } }}>
        <div>
          <Typography variant="h4" component="h1">
            {title}
          </Typography>
          {lead && <Typography sx={{ mt: 0.5, color: 'text.secondary', overflowWrap: 'anywhere' }}>{lead}</Typography>}
        </div>
        {children}
      </Card>
    </Box>
  )
}
