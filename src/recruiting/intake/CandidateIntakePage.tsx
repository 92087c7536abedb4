/*
 * Loads the intake record for the token in the address and shows a loading page, the form or a
 * failure inside the candidate frame. A record that has been loaded stays on screen even when a
 * later fetch fails.
 */
import { useQuery } from '@tanstack/react-query'
import { useEffect } from 'react'
import { useParams, useSearchParams } from 'react-router'
import { siteSlugOrNull } from '@/core/hosts/paths'
import { visitedSite } from '@/core/session/storedSession'
import { localStore } from '@/core/storage'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingPage } from '@/core/ui/LoadingPage'
import { intakeQuery } from '../forms/candidateIntakeApi'
import { CandidateFrame } from '../portal/CandidateFrame'
import { isWorthRetrying } from '../portal/failureSources'
import { PageColumn, PageTitle, PrivatePageHead, Sheet } from '../portal/pageParts'
import { IntakeForm } from './IntakeForm'

/** The form behind an invitation or a job application; the token in the address is its only key. */
export function CandidateIntakePage() {
  const { token = '' } = useParams()
  const askedSite = useSearchParams()[0].get('site')
  const { data: record, error, isPending, refetch } = useQuery(intakeQuery(token))
  const ownSlug = siteSlugOrNull(record?.company.slug)
  // The record's company can only take part in choosing the site once it has loaded; until then
  // the visited site stands in for it.
  const slug = record ? visitedSite(ownSlug, askedSite) : visitedSite(visitedSite(), askedSite)

  // Stores the slug of the record's own company, not the site asked for in the address. Without a
  // usable slug the stored one stays.
  useEffect(() => {
    if (ownSlug) localStore.set('site', ownSlug)
  }, [ownSlug])

  // With the token as its key, the form is mounted anew when the address changes to another token,
  // so nothing typed carries over. A retry is offered only for errors that count as worth
  // retrying.
  return (
    <CandidateFrame slug={slug} activeKey="services-classic">
      <PrivatePageHead title={record?.template.name || 'Candidate intake'} />
      {isPending && <LoadingPage />}
      {record && <IntakeForm key={token} token={token} record={record} />}
      {error && !record && (
        <PageColumn maxWidth="sm">
          <Sheet>
            <PageTitle>Intake unavailable</PageTitle>
            <FailureAlert
              error={error}
              fallback="Failed to load intake"
              onRetry={isWorthRetrying(error) ? refetch : undefined}
            />
          </Sheet>
        </PageColumn>
      )}
    </CandidateFrame>
  )
}
