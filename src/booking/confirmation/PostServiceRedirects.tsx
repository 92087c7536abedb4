/*
 * Turns the short cancel and reschedule links from e-mails into the full page for that
 * appointment. The booking id and token are read from the address, a query asks the API which site
 * they belong to, and a good answer redirects there with the token and embed settings. Otherwise
 * the reader gets an error and a way out.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { visuallyHidden } from '@mui/utils'
import { useQuery } from '@tanstack/react-query'
import { Link, Navigate, useSearchParams } from 'react-router'
import { useEmbedParams, withEmbedQuery } from '@/core/hosts/embed'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { siteAddress } from '@/public_site/shared/siteAddress'
import { appointmentLinkApi } from './appointmentLinkApi'
import { Waiting } from './Waiting'

type Action = 'cancel' | 'reschedule'

const PAGES = { cancel: 'appointment-cancel', reschedule: 'appointment-reschedule' }

/** Finds out whose appointment an e-mail's short link is about, and leads there. */
function LinkCheck({ action }: { action: Action }) {
  const [query] = useSearchParams()
  const embed = useEmbedParams()
  // Gives the first name whose value is not blank after trimming, or an empty string. With appt
  // blank and appointment_id=42, read('appt', 'appointment_id') gives '42'.
  const read = (...names: string[]) => names.map((name) => query.get(name)?.trim()).find(Boolean) ?? ''
  const bookingId = read('appt', 'appointment_id')
  const token = read('token', 't')
  // Both parts are needed; without them the query is disabled and no request goes out by itself.
  const isComplete = Boolean(bookingId && token)
  const check = useQuery({
    queryKey: ['link-check', action, bookingId, token],
    queryFn: () => appointmentLinkApi.check(bookingId, token, action),
    enabled: isComplete,
  })

  if (check.isLoading) return <Waiting>Checking your booking link...</Waiting>
  // There is no data after a failed or disabled check, so the empty object leaves all three
  // undefined.
  const { ok, slug, error } = check.data ?? {}
  const { basePath, homeHref } = siteAddress(slug)
  if (ok && slug) {
    // URLSearchParams escapes the token, so a plus or ampersand in it survives the trip. The
    // redirect replaces the history entry; otherwise Back would land here and lead forward again.
    const secret = new URLSearchParams({ token }).toString()
    const page = `${basePath}/${PAGES[action]}/${encodeURIComponent(bookingId)}`
    return <Navigate replace to={`${page}?${withEmbedQuery(secret, embed)}`} />
  }

  // Only an explicit false counts as a refusal. An answer with ok but no slug gets the general
  // wording, since there is no site to lead to. The server's own error text goes before either.
  const refusal = ok === false ? 'This booking link is no longer valid.' : 'Unable to load booking details.'
  return (
    <Box component="main" sx={{ display: 'grid', gap: 2, maxWidth: 600, mx: 'auto', px: 2, py: { xs: 4, md: 8 } }}>
      <h1 style={visuallyHidden}>Your booking link</h1>
      <FailureAlert of={check} fallback="Unable to load booking details." onRetry={check.refetch} />
      {!check.error && (
        <Alert severity="error">{isComplete ? error || refusal : 'Missing appointment details in the link.'}</Alert>
      )}
      <Typography>
        Please double-check the link or contact the business so they can send a fresh {action} link.
      </Typography>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1.5 }}>
        <Button variant="contained" component={Link} to="/">
          Go to homepage
        </Button>
        {slug && (
          <Button variant="outlined" component={Link} to={homeHref}>
            Visit site
          </Button>
        )}
      </Box>
    </Box>
  )
}

/**
 * Binds the action once, at module level. Calling this during a render would make a new component
 * type each time and remount the check.
 */
const makePostServiceRedirect = (action: Action) => () => <LinkCheck action={action} />

export const PostServiceCancelRedirect = makePostServiceRedirect('cancel')
export const PostServiceRescheduleRedirect = makePostServiceRedirect('reschedule')
