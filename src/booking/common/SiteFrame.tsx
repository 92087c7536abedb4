import Box from '@mui/material/Box'
import { type ReactNode, use } from 'react'
import { useLocation } from 'react-router'
import { isInsideFrame } from '@/core/hosts/embed'
import { PublicPageShell } from '@/public_site/shared/PublicPageShell'
import { PublicSiteContext } from '@/public_site/shared/PublicSiteContext'

interface Props {
  slug: string
  opensOffLine?: boolean
  /** The page reaches the edges of the frame in which it stands. */
  isFullWidth?: boolean
  children: ReactNode
}

/** A page about the tenant's services in the tenant's site. A page that another one hosts stands in the frame of that one. */
export function SiteFrame({ slug, opensOffLine, isFullWidth = false, children }: Props) {
  const hasGutter = isInsideFrame(useLocation().search) && !isFullWidth
  if (use(PublicSiteContext)) return children
  return (
    <PublicPageShell activeKey="__services" slugOverride={slug} opensOffLine={opensOffLine}>
      {hasGutter ? <Box sx={{ px: { xs: 1.5, sm: 3 }, pt: 1 }}>{children}</Box> : children}
    </PublicPageShell>
  )
}
