import { readyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'
import { sessionStore } from '../storage'

const KEY = 'sign_in_reason'

/** The way to the sign-in page, which says why. The words travel in the tab: in an address they could be anybody's. */
export function signInPathSaying(reason: string): string {
  sessionStore.set(KEY, reason)
  return '/login?reason=told'
}

export const signInReason = (query: URLSearchParams): string =>
  query.has('reason') ? sessionStore.get(KEY) || readyTexts(kitTexts).session.needed : ''
