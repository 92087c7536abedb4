import Container from '@mui/material/Container'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { Navigate, useLocation } from 'react-router'
import { sessionToken } from '@/core/session/storedSession'
import { SeoHead } from '@/core/ui/SeoHead'
import { AccountLinks } from './AccountLinks'
import { clientLoginLink, useClientSlug } from './clientSite'

interface Props {
  title: string
  /** The content brings the page's heading itself. */
  hasOwnHeading?: boolean
  slugOverride?: string
  /** Gets the tenant for whom the client acts; empty when nobody knows it. */
  children: (slug: string) => ReactNode
}

/** A page of the client's account outside the tenant's site. Who is not signed in comes back after signing in. */
export function ClientPage({ title, hasOwnHeading = false, slugOverride, children }: Props) {
  const slug = useClientSlug(slugOverride)
  const { pathname, search, hash } = useLocation()
  if (!sessionToken()) return <Navigate replace to={clientLoginLink(slug, pathname + search + hash)} />
  return (
    <Container component="main" maxWidth="lg" sx={{ display: 'grid', gap: 3, py: { xs: 3, md: 5 } }}>
      <SeoHead title={title} robots="noindex" />
      <AccountLinks slug={slug} />
      {!hasOwnHeading && (
        <Typography component="h1" variant="h4">
          {title}
        </Typography>
      )}
      {children(slug)}
    </Container>
  )
}
