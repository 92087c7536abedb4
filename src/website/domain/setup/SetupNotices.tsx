/*
 * Stacks the notices that follow from the card's state and from its verdict on the root redirect.
 * Each condition stands on its own, so several notices can show together, and none shows once
 * nothing is open.
 */
import { fill } from '@/core/i18n/useTexts'
import { redirectTargetLines } from '../diagnostics/redirectTargetLines'
import { Notice } from '../Notice'
import type { DomainCardProps } from '../useDomainCard'

/** What is still open about the CNAME, the root domain and the certificate. */
export function SetupNotices({ card }: DomainCardProps) {
  // While the certificate is pending, a requested proof of ownership adds a second notice to the
  // general one. An error needs both the status and its text, and the hint about the rate limit is
  // added only if that text contains "too many requests", in upper or lower case.
  const { cnameWarning, cnameTarget, sslStatus, sslError, ownershipVerification } = card.state
  const { manual, rootRedirect } = card.texts
  const redirect = card.verdicts.rootRedirect
  return (
    <>
      {cnameWarning && (
        <Notice severity="warning" lines={[cnameTarget ? `${cnameWarning} (${cnameTarget})` : cnameWarning]} />
      )}
      {redirect.state !== 'detected' && (
        <Notice
          severity={redirect.severity}
          title={rootRedirect.title}
          lines={[rootRedirect.manualHint, ...redirectTargetLines(card)]}
        />
      )}
      {sslStatus === 'pending' && <Notice severity="info" title={manual.sslPending} lines={[manual.sslPendingHint]} />}
      {sslStatus === 'pending' && ownershipVerification && (
        <Notice
          severity="warning"
          title={manual.ownershipTitle}
          lines={[fill(manual.ownershipHint, ownershipVerification)]}
        />
      )}
      {sslStatus === 'error' && sslError && (
        <Notice
          severity="error"
          title={fill(manual.sslError, { error: sslError })}
          lines={[/too many requests/i.test(sslError) && manual.sslRateLimitHint]}
        />
      )}
    </>
  )
}
