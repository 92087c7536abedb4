/*
 * Exchanges the token in the address for a portal session and moves on to the dashboard. A query
 * runs the exchange as soon as the page is mounted, and an effect waits for its result, stores the
 * session and navigates. Until then a spinner shows; a failure shows the message and other ways
 * into the portal.
 */
import Button from '@mui/material/Button'
import CircularProgress from '@mui/material/CircularProgress'
import { useQuery } from '@tanstack/react-query'
import { useEffect } from 'react'
import { Link, useNavigate, useParams } from 'react-router'
import { visitedSite } from '@/core/session/storedSession'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { CandidateLoginButton } from './CandidateLoginButton'
import { candidateLoginApi } from './candidateLoginApi'
import { isWorthRetrying } from './failureSources'
import { PageColumn, PageTitle, PrivatePageHead, Sheet, SoftText } from './pageParts'
import { portalSession } from './portalSession'

/** Where the e-mailed link lands: it trades its one-time token for a portal token. */
export function CandidateMagicLinkPage() {
  const { token = '' } = useParams()
  const navigate = useNavigate()
  // The endless `staleTime` keeps a cached, successful exchange from being repeated on focus or
  // remount, which matters for a token that works once.
  const {
    data: signIn,
    error,
    refetch,
  } = useQuery({
    queryKey: ['candidate-magic-link', token],
    // An empty answer becomes an object, because the effect takes a falsy result as not finished
    // and would never navigate.
    queryFn: async () => (await candidateLoginApi.exchangeToken(token)) || {},
    staleTime: Number.POSITIVE_INFINITY,
  })

  useEffect(() => {
    if (!signIn) return
    // Storing must come before navigating, since the dashboard reads the token only when it
    // mounts. If the answer has no token, the one from the link is kept.
    portalSession.store(signIn.token || token, signIn)
    void navigate('/candidate/dashboard', { replace: true })
  }, [signIn, token, navigate])

  return (
    <PageColumn component="main" maxWidth="sm">
      <PrivatePageHead title="Signing you in" />
      <Sheet>
        <PageTitle>Signing you in</PageTitle>
        <SoftText>Please wait while we verify your link.</SoftText>
        {error ? (
          <>
            <FailureAlert
              error={error}
              fallback="Login link is invalid or expired."
              onRetry={isWorthRetrying(error) ? refetch : undefined}
            />
            <Row>
              {portalSession.token() && (
                <Button variant="contained" component={Link} to="/candidate/dashboard">
                  Your applications
                </Button>
              )}
              <CandidateLoginButton companySlug={visitedSite()} />
            </Row>
          </>
        ) : (
          <Row role="status">
            <CircularProgress size={20} aria-hidden />
            Verifying magic link...
          </Row>
        )}
      </Sheet>
    </PageColumn>
  )
}
