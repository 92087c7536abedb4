export type ResetMode =
  | { kind: 'token'; token: string; type: string }
  /** Replaces the temporary password that the user has just signed in with. */
  | { kind: 'temporary' }
  | { kind: 'change' }

/** How the page that sets a new password was reached. */
export function resetMode(pathname: string, query: URLSearchParams, pathToken = ''): ResetMode {
  const isTemporary = pathname.includes('/reset-password/temp')
  const token = query.get('token') || (isTemporary ? '' : pathToken)
  if (token) return { kind: 'token', token, type: query.get('type') || 'client' }
  return { kind: isTemporary ? 'temporary' : 'change' }
}
