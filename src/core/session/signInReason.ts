import { sessionStore } from '../storage'

const KEY = 'sign_in_reason'

/** The way to the sign-in page, which says why. The words travel in the tab: in an address they could be anybody's. */
export function signInPathSaying(reason: string): string {
  sessionStore.set(KEY, reason)
  return '/login?reason=told'
}

export const signInReason = (query: URLSearchParams): string =>
  query.has('reason') ? sessionStore.get(KEY) || 'Please sign in to continue.' : ''
