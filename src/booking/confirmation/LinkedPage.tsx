import Box from '@mui/material/Box'
import { visuallyHidden } from '@mui/utils'
import type { ReactNode } from 'react'
import { useLocation } from 'react-router'
import { SeoHead } from '@/core/ui/SeoHead'
import { SiteFrame } from '../common/SiteFrame'

interface Props {
  /** Empty when nobody knows whose page it is: it then stands alone. */
  slug: string
  title: string
  children: ReactNode
}

const pageSx = {
  maxWidth: 680,
  mx: 'auto',
  py: { xs: 2, md: 5 },
  '& > .stand-in': { display: 'none' },
  '& > .stand-in:has(+ .MuiAlert-root:last-child)': { display: 'block' },
}

/** A page that belongs to one client's booking. Its title names it where a notice stands in the place of its content. */
export function LinkedPage({ slug, title, children }: Props) {
  const { pathname } = useLocation()
  const page = (
    <Box sx={pageSx}>
      {/* Its address holds the token that opens the booking. */}
      <SeoHead title={title} canonical={`${window.location.origin}${pathname}`} robots="noindex" />
      <h1 className="stand-in" style={visuallyHidden}>
        {title}
      </h1>
      {children}
    </Box>
  )
  if (slug)
    return (
      <SiteFrame slug={slug} opensOffLine>
        {page}
      </SiteFrame>
    )
  return (
    <Box component="main" sx={{ px: 2 }}>
      {page}
    </Box>
  )
}
