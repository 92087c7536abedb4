import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { Link } from 'react-router'
import { isSafeLink } from '@/core/safety/links'
import { siteAddress } from '@/public_site/shared/siteAddress'
import type { AppointmentLink } from '../confirmation/appointmentLinkApi'
import { reviewsSettingsQuery } from '../shared/publicSettings'
import { reviewPlatformLabel } from './reviewPlatform'

interface Props {
  link: AppointmentLink
  /** What has been done. */
  text: string
  /** The other page that the same link opens. */
  next: { page: 'tip' | 'review'; label: string }
  /** The tenant's page on an outside review site, where the visit names one. */
  reviewLink?: string | null
}

/** Thanks the client after a visit's link has been used, and offers where to go from there. */
export function VisitThanks({ link: { slug, bookingId, token }, text, next, reviewLink }: Props) {
  const { basePath, homeHref } = siteAddress(slug)
  const settings = useQuery({ ...reviewsSettingsQuery(slug), enabled: !reviewLink })
  const outside = reviewLink || settings.data?.review_redirect_url
  const nextPage = `${basePath}/${next.page}/${encodeURIComponent(bookingId)}?${new URLSearchParams({ token })}`
  return (
    <>
      <Alert severity="success">{text}</Alert>
      <Box sx={{ display: 'grid', gap: 1.5 }}>
        {isSafeLink(outside) && (
          <Button variant="contained" size="large" href={outside} target="_blank" rel="noopener noreferrer">
            {reviewPlatformLabel(outside)}
          </Button>
        )}
        <Button variant="outlined" size="large" component={Link} to={nextPage}>
          {next.label}
        </Button>
        <Button size="large" component={Link} to={homeHref}>
          Back to {slug}
        </Button>
      </Box>
    </>
  )
}
