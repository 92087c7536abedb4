import { type DomainReportTexts, domainReportTexts } from '@/core/i18n/resources/en/management.website.domain'

type Words = Record<string, string>

/** A state in the user's language; one that nobody has foreseen stays as the back end names it. */
export const stateWord = (state: string, { states }: { states: Words }) =>
  Object.hasOwn(states, state) ? states[state] : state

/** The back end's advice in the user's language, where it is one of the sentences that are known. */
export function adviceWords(said: string | null | undefined, { steps }: DomainReportTexts) {
  const known = Object.entries(domainReportTexts.english.steps).find(([, english]) => english === said)
  return known ? steps[known[0] as keyof typeof steps] : said
}
