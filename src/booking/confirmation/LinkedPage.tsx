import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { useLocation } from 'react-router'
import { SeoHead } from '@/core/ui/SeoHead'
import { SiteFrame } from '../shared/SiteFrame'

interface Props {
  /** Empty when nobody knows whose page it is: it then stands alone. */
  slug: string
  title: string
  children: ReactNode
}

/** A page that belongs to one client's booking. */
export function LinkedPage({ slug, title, children }: Props) {
  const { pathname } = useLocation()
  const page = (
    <Box sx={{ maxWidth: 680, mx: 'auto', py: { xs: 2, md: 5 } }}>
      {/* Its address holds the token that opens the booking. */}
      <SeoHead title={title} canonical={`${window.location.origin}${pathname}`} robots="noindex" />
      {children}
    </Box>
  )
  if (slug) return <SiteFrame slug={slug}>{page}</SiteFrame>
  return (
    <Box component="main" sx={{ px: 2 }}>
      {page}
    </Box>
  )
}
