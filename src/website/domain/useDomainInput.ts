import { useState } from 'react'
import { isValidHostname } from '@/core/hosts/hosts'
import { domainSettingsTexts } from '@/core/i18n/resources/en/management.domainSettings'
import { fill, useTexts } from '@/core/i18n/useTexts'
import type { CustomDomainState } from './customDomainState'
import { EXAMPLE_HOST, normalizeDomainInput } from './domainFormats'

/** The text of the card's domain fields: the domain on record, or what was typed since the back end last named it. */
export function useDomainInput({ requestedDomain, domainDetails, domain }: CustomDomainState) {
  const { validation } = useTexts(domainSettingsTexts)
  const onRecord = requestedDomain || normalizeDomainInput(domain)
  const untouched = { text: onRecord, problem: '', over: { onRecord, domainDetails } }
  const [{ text, problem, over }, setTyped] = useState(untouched)
  if (over.onRecord !== onRecord || over.domainDetails !== domainDetails) setTyped(untouched)

  return {
    text,
    problem,
    type: (typed: string) => setTyped({ ...untouched, text: typed }),
    tidy: () => setTyped({ text: normalizeDomainInput(text), problem, over }),

    /** Whether the domain may be sent; if not, the fields say why. */
    accepts(candidate: string, whenEmpty: string): boolean {
      const malformed = isValidHostname(candidate) ? '' : fill(validation.invalid, { example: EXAMPLE_HOST })
      const refusal = candidate ? malformed : whenEmpty
      setTyped({ text, problem: refusal, over })
      return !refusal
    },
  }
}
