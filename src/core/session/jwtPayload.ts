/** The payload of a JSON Web Token, unverified; an empty record when it cannot be read. */
export function decodeJwtPayload(token: unknown = ''): Record<string, unknown> {
  try {
    const part = String(token).split('.')[1]
    if (part === undefined) return {}
    const base64 = part.replace(/-/g, '+').replace(/_/g, '/')
    const payload = JSON.parse(atob(base64.padEnd(Math.ceil(base64.length / 4) * 4, '=')) || '{}')
    return payload && typeof payload === 'object' ? payload : {}
  } catch {
    return {}
  }
}
