import { localStore } from '@/core/storage'
import type { PortalSignIn } from './candidateLoginApi'

const TOKEN = 'candidate_portal_token'
const EXPIRY = 'candidate_portal_token_expires_at'
const CANDIDATE = 'candidate_portal_candidate'

/** A candidate's sign-in, apart from the staff's session. Only the back end judges whether it is still good. */
export const portalSession = {
  token: () => localStore.get(TOKEN) ?? '',
  store(token: string, { expires_at, candidate }: PortalSignIn) {
    localStore.set(TOKEN, token)
    if (expires_at) localStore.set(EXPIRY, expires_at)
    if (candidate) localStore.set(CANDIDATE, JSON.stringify(candidate))
  },
  clear: () => localStore.remove(TOKEN, EXPIRY, CANDIDATE),
}
