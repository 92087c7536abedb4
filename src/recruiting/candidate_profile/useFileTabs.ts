/*
 * Turns a click on a resume or document into a stored file opened in a new tab, or a notice in the
 * queue if that fails. Both exported hooks hand one shared hook the function that finds the
 * address, the text for a missing file and a fallback for unknown failures. The caller gets back
 * `open` to start and `isPending` to block the control meanwhile; errors are handled here and not
 * returned.
 */
import { useEffect } from 'react'
import { useFetchedTab } from '@/core/files/useFetchedTab'
import { errorBody, UserError } from '@/core/http/errorMessage'
import { notify } from '@/core/ui/notify'
import type { ResumeVersion } from './candidate'
import { candidateApi } from './candidateApi'

const REFUSALS = new Map<string, { text: string; variant: 'warning' | 'error' }>([
  ['resume_scan_pending', { text: 'Resume is still being scanned. Please try again shortly.', variant: 'error' }],
  ['resume_blocked_by_scan', { text: 'Resume download blocked by antivirus scan.', variant: 'error' }],
  ['document_scan_pending', { text: 'Document is still being scanned. Please try again shortly.', variant: 'warning' }],
  ['document_blocked_by_scan', { text: 'Document download blocked by antivirus scan.', variant: 'error' }],
])

/** Opens a stored file in a new tab, and says in the notification queue why not. */
function useFileTab<Input>(
  fetchUrl: (input: Input) => Promise<unknown>,
  missingText: string,
  failureText: (code: string) => string,
) {
  const { open, isPending, error } = useFetchedTab(fetchUrl, missingText)
  useEffect(() => {
    if (!error) return
    // A UserError already carries wording for the reader, so it is shown as it is and skips the
    // table of codes.
    if (error instanceof UserError) return notify(error.message, { variant: 'warning' })
    const code = errorBody(error).error ?? ''
    // The code `document_scan_pending` gives its warning from the table. A code not listed there
    // goes to `failureText`: a resume then shows the code itself, or the general sentence if the
    // code is empty.
    const { text, variant } = REFUSALS.get(code) ?? { text: failureText(code), variant: 'error' as const }
    notify(text, { variant })
  }, [error, failureText])
  return { open, isPending }
}

/**
 * This and the next function stand outside the hooks because `failureText` is a dependency of the
 * effect: a new function on every render would repeat the notice as long as the error lasts.
 */
const resumeFailure = (code: string) => code || 'Failed to fetch resume URL.'
const documentFailure = () => 'Document download failed.'

/** `open` takes an earlier version, or none for the current resume. Links expire, so each click asks for a new one. */
export function useResumeTab(email: string) {
  async function urlOf(version: ResumeVersion | undefined) {
    if (!version) return candidateApi.resumeUrl(email)
    // A version without an `object_key` can't be asked for by key, so the address stored with it
    // is used and no request is made.
    return version.object_key ? candidateApi.resumeUrl(email, version.object_key) : version.url
  }
  return useFileTab(urlOf, 'Resume is not available.', resumeFailure)
}

export const useDocumentTab = () => useFileTab(candidateApi.documentUrl, 'Document is not available.', documentFailure)
