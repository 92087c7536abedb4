/*
 * Gathers what the buttons of a posting's row can do behind one function, `run`. Publishing and
 * closing are requests that reload the list on success, the link actions need the company's slug,
 * and the rest open a panel. The panel is local state, whereas the open applications are kept in
 * the address. `run` clears the last outcome first, so an old message does not outlive the next
 * action.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useSearchParams } from 'react-router'
import { useAction } from '@/core/http/useAction'
import { useLinkCopy } from '../staff/useLinkCopy'
import { useOutcome } from '../staff/useOutcome'
import type { JobAction } from './jobColumns'
import { type JobOpening, publicJobLink } from './jobOpening'
import { companySlugQuery, jobOpeningsApi } from './jobOpeningsApi'

/**
 * Only 'edit' may come without a job; history and delete can rely on one.
 */
type Panel = { kind: 'edit'; job?: JobOpening } | { kind: 'history' | 'delete'; job: JobOpening }

const APPLICATIONS = 'applications'

/** What the buttons of a posting's row do, and the dialog or drawer that they have opened. */
export function useJobActions(reload: () => void) {
  const [panel, setPanel] = useState<Panel | null>(null)
  // In the address, so that Back from a candidate's profile leads to the list again.
  const [address, setAddress] = useSearchParams()
  const { outcome, clear, fail, reporting } = useOutcome()
  const companySlug = useQuery(companySlugQuery).data
  const linkCopy = useLinkCopy('Public link copied.')
  const publishing = useAction({
    mutationFn: jobOpeningsApi.publish,
    ...reporting({ failure: 'Publish failed.' }),
  })
  const closing = useAction({
    mutationFn: jobOpeningsApi.close,
    ...reporting({ failure: 'Close failed.' }),
  })

  function followLink(action: 'copyLink' | 'openLink', job: JobOpening) {
    // The slug is undefined until its query has succeeded, so a click before that ends in the
    // failure message.
    const link = publicJobLink(companySlug, job)
    if (!link) fail('The public link is not available.')
    else if (action === 'copyLink') void linkCopy.copy(link)
    else window.open(link, '_blank', 'noopener,noreferrer')
  }

  function openApplications(jobId?: number) {
    // Works on a copy so that the other parameters of the address survive. Without an id the
    // parameter is removed, which closes the list.
    const next = new URLSearchParams(address)
    if (jobId) next.set(APPLICATIONS, String(jobId))
    else next.delete(APPLICATIONS)
    setAddress(next, { replace: true })
  }

  function run(action: JobAction, job: JobOpening) {
    clear()
    if (action === 'publish') publishing.run(job.id, { onSuccess: reload })
    else if (action === 'close') closing.run(job.id, { onSuccess: reload })
    else if (action === 'copyLink' || action === 'openLink') followLink(action, job)
    else if (action === 'applications') openApplications(job.id)
    else setPanel({ kind: action, job })
  }

  return {
    run,
    panel,
    setPanel,
    openApplications,
    // Parameters are text, so the id is compared as text: job 7 matches '7'.
    hasApplicationsOpen: ({ id }: JobOpening) => address.get(APPLICATIONS) === String(id),
    outcome,
    uncopiedLink: linkCopy.fallback,
    isBusy: publishing.isPending || closing.isPending,
  }
}
