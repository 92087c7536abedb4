import { useQuery } from '@tanstack/react-query'
import { checkSession } from '@/core/session/currentUser'
import { decodeJwtPayload } from '@/core/session/jwtPayload'
import { roleAudience } from '@/core/session/roles'

/** The role that a session token names; it only chooses what is shown, the back end judges every request anew. */
export function roleFromToken(token: unknown): string | null {
  const { identity, role } = decodeJwtPayload(token ?? '')
  if (typeof identity === 'string' && identity.startsWith('client:')) return 'client'
  if (identity && typeof identity !== 'string') return null
  return role ? String(role) : null
}

async function askForRole(): Promise<string> {
  const session = await checkSession()
  if (!session.user && !session.refused) throw new Error('Nobody could say who is signed in.')
  return session.user?.role ?? ''
}

/** Whether a client is signed in, undefined while only the back end can tell; and whether a manager is. */
export function useIsClient(token: string | null) {
  const named = roleFromToken(token)
  const check = useQuery({ queryKey: ['client-role', token], queryFn: askForRole, enabled: Boolean(token) && !named })
  const role = token ? (named ?? check.data) : ''
  return {
    isClient: role === undefined ? undefined : roleAudience(role) === 'client',
    isManager: roleAudience(role) === 'manager',
    error: check.error,
    retry: () => void check.refetch(),
  }
}
