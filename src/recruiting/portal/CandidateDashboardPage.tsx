/*
 * Shows candidates their profile, applications and document requests, or asks them to log in when
 * there is no portal token. The token is read from `portalSession` into state, and that state
 * decides both which view is drawn and whether the dashboard is requested. Resending a link takes
 * the company and the e-mail from the loaded dashboard. The queries stand above `CandidateFrame`,
 * which may draw its content anew once the slug is known.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { errorMessage, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { visitedSite } from '@/core/session/storedSession'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { CandidateFrame } from './CandidateFrame'
import { CandidateLoginButton } from './CandidateLoginButton'
import { type CandidatePortalDashboard, candidateLoginApi, convertedCandidateText } from './candidateLoginApi'
import { ApplicationsCard, DocumentRequestsCard, ProfileCard, ReturnToJobs } from './DashboardCards'
import { PageColumn, PageTitle, PrivatePageHead, Sheet, SoftText } from './pageParts'
import { portalSession } from './portalSession'

/**
 * Resolves to the text to show, not to data. The default covers a dashboard that has not loaded,
 * so the candidate gets the `UserError` below and not a TypeError from destructuring undefined.
 */
async function resendLink({ company, candidate }: CandidatePortalDashboard = {}): Promise<string> {
  if (!company?.slug || !candidate?.email) throw new UserError('Unable to resend link yet.')
  const { converted } = await candidateLoginApi.requestMagicLink(company.slug, candidate.email)
  return converted ? convertedCandidateText : 'Login link sent. Check your email.'
}

export function CandidateDashboardPage() {
  // The function itself is passed, so React calls it once, for the first render. A token stored
  // later is not noticed until the page is mounted again.
  const [token, setToken] = useState(portalSession.token)
  // The token is in the key, so data loaded with one token is not shown for another. Without a
  // token nothing is requested; the query then stays pending, but the loading line is drawn only
  // in the branch that has a token.
  const dashboard = useQuery({
    queryKey: ['candidate-dashboard', token],
    queryFn: () => candidateLoginApi.getDashboard(token),
    enabled: Boolean(token),
  })
  const resend = useAction({ mutationFn: () => resendLink(dashboard.data), isRepeatable: true })
  // An error takes precedence over a text, and both appear in the same alert.
  const resendOutcome = resend.error ? errorMessage(resend.error, 'Failed to resend link.') : resend.data
  const slug = dashboard.data?.company?.slug
  // `slug` is undefined until the dashboard arrives. The frame and the login button therefore use
  // `site`, while the link back to the jobs waits for the slug itself.
  const site = visitedSite(slug)

  function logOut() {
    // Both steps are needed: clearing the store alone would not redraw the page, and resetting the
    // state alone would bring the token back on the next mount.
    portalSession.clear()
    setToken('')
  }

  return (
    <CandidateFrame slug={site}>
      <PrivatePageHead title="Candidate portal" />
      {token ? (
        <PageColumn maxWidth="md">
          <Row sx={{ justifyContent: 'space-between', gap: 2 }}>
            <div>
              <PageTitle>Your applications</PageTitle>
              <SoftText variant="body1">Track your status and manage document requests.</SoftText>
            </div>
            <Row>
              <ReturnToJobs slug={slug} />
              {dashboard.isError && <CandidateLoginButton companySlug={site} />}
              <Button variant="outlined" disabled={resend.isPending} onClick={() => resend.run()}>
                Resend link
              </Button>
              <Button onClick={logOut}>Log out</Button>
            </Row>
          </Row>
          {resendOutcome && <Alert severity="info">{resendOutcome}</Alert>}
          <FailureAlert of={dashboard} fallback="Failed to load dashboard." onRetry={dashboard.refetch} />
          {dashboard.isPending && <Sheet role="status">Loading dashboard...</Sheet>}
          {dashboard.data && (
            <>
              <ProfileCard candidate={dashboard.data.candidate ?? {}} />
              <ApplicationsCard applications={dashboard.data.applications ?? []} slug={slug} />
              <DocumentRequestsCard requests={dashboard.data.document_requests ?? []} />
            </>
          )}
        </PageColumn>
      ) : (
        <PageColumn maxWidth="sm">
          <Sheet>
            <PageTitle>Candidate portal</PageTitle>
            <SoftText variant="body1">Use the magic link we emailed you to access your dashboard.</SoftText>
            <Row>
              <CandidateLoginButton companySlug={site} />
            </Row>
          </Sheet>
        </PageColumn>
      )}
    </CandidateFrame>
  )
}
