import type { domainSettingsTexts } from '@/core/i18n/resources/en/management.domainSettings'
import { fill } from '@/core/i18n/useTexts'
import { ask } from '@/core/ui/ask'
import { isVerifiedState } from '../shared/domainDiagnosis'
import { normalizeDomainInput } from './domainFormats'

interface Connected {
  status: string | null | undefined
  /** The domain as the site has it, and as it was asked for. */
  domain: string | null | undefined
  requestedDomain?: string | null
}

/** A live address is not given up by a press. */
export async function mayReplaceDomain(
  { status, domain, requestedDomain }: Connected,
  wanted: string,
  { confirmations, buttons }: typeof domainSettingsTexts.english,
) {
  if (!isVerifiedState(status) || normalizeDomainInput(wanted) === normalizeDomainInput(requestedDomain || domain))
    return true
  return ask({
    title: confirmations.replace,
    text: fill(confirmations.replaceDetail, { host: domain ?? '' }),
    confirmLabel: buttons.replace,
  })
}
