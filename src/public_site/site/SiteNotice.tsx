/*
 * The notices that stand in place of a site, in one shared narrow container. One is for a failed
 * request and offers a way on that fits the error; the other is for a site without pages and gives
 * those who may edit it a link to the page manager.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Container from '@mui/material/Container'
import type { ReactNode } from 'react'
import { Link } from 'react-router'
import { appOrigin } from '@/core/hosts/origins'
import type { ApiError } from '@/core/http/apiClient'
import { isOffLine } from '../shared/knownSite'
import type { SiteCompany } from '../shared/siteRecords'
import { canEditSite } from './siteEditor'

const Notice = ({ children }: { children: ReactNode }) => (
  <Container component="main" maxWidth="sm" sx={{ py: { xs: 6, md: 12 } }}>
    {children}
  </Container>
)

interface FailedProps {
  error: ApiError
  homeHref: string
  onRetry: () => void
}

/** In place of a site that cannot be shown: taken off line by its owner, unknown, or out of reach. */
export function FailedSite({ error, homeHref, onRetry }: FailedProps) {
  const isUnpublished = isOffLine(error)
  // Trying again would not bring back an unpublished site, so its visitors get a link to their
  // bookings instead. The retry is wrapped in a function to keep the click event out of its
  // arguments.
  const wayOn = isUnpublished ? (
    <Button color="inherit" size="small" component={Link} to={`${homeHref}?page=my-bookings`}>
      My bookings
    </Button>
  ) : (
    <Button color="inherit" size="small" onClick={() => onRetry()}>
      Try again
    </Button>
  )
  return (
    <Notice>
      <Alert severity={isUnpublished ? 'info' : 'error'} action={wayOn}>
        {isUnpublished
          ? 'This website is currently unpublished.'
          : 'Failed to load the public website for this company.'}
      </Alert>
    </Notice>
  )
}

/**
 * The manager's area is on the app's own origin, hence a plain `href` and not a router link.
 */
export const EmptySite = ({ company }: { company?: SiteCompany | null }) => (
  <Notice>
    <Alert severity="info">This site is not published yet.</Alert>
    {canEditSite(company) && (
      <Button variant="outlined" sx={{ mt: 2 }} href={`${appOrigin}/manager/website-pages`}>
        Open Website & Pages
      </Button>
    )}
  </Notice>
)
