import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { useLinkCopy } from '../staff/useLinkCopy'
import { useOutcome } from '../staff/useOutcome'
import type { JobAction } from './jobColumns'
import { type JobOpening, publicJobLink } from './jobOpening'
import { companySlugQuery, jobOpeningsApi } from './jobOpeningsApi'

type Panel = { kind: 'edit'; job?: JobOpening } | { kind: 'history' | 'applications' | 'delete'; job: JobOpening }

/** What the buttons of a posting's row do, and the dialog or drawer that they have opened. */
export function useJobActions(reload: () => void) {
  const [panel, setPanel] = useState<Panel | null>(null)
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
    const link = publicJobLink(companySlug, job)
    if (!link) fail('The public link is not available.')
    else if (action === 'copyLink') void linkCopy.copy(link)
    else window.open(link, '_blank', 'noopener,noreferrer')
  }

  function run(action: JobAction, job: JobOpening) {
    clear()
    if (action === 'publish') publishing.run(job.id, { onSuccess: reload })
    else if (action === 'close') closing.run(job.id, { onSuccess: reload })
    else if (action === 'copyLink' || action === 'openLink') followLink(action, job)
    else setPanel({ kind: action, job })
  }

  return {
    run,
    panel,
    setPanel,
    outcome,
    uncopiedLink: linkCopy.fallback,
    isBusy: publishing.isPending || closing.isPending,
  }
}
