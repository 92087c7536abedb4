// A device on which a client pays holds no staff session. Only a short code opens the copy that was sealed with it.
import { latinDigits } from '../latinDigits'
import { localStore } from '../storage'
import { DEVICE_CODE_KEY, sessionToken, tenantSession } from './storedSession'

const TRIES = 5

interface SealedSession {
  salt: number[]
  session: number[]
  triesLeft: number
  /** Where the client pays. */
  page?: string
}

const read = () => localStore.getJson<SealedSession>(DEVICE_CODE_KEY)
const store = (sealed: SealedSession) => localStore.set(DEVICE_CODE_KEY, JSON.stringify(sealed))

async function cipher(code: string, salt: Uint8Array<ArrayBuffer>) {
  // Chosen on one keyboard, it may be given on another.
  const typed = new TextEncoder().encode(latinDigits(code))
  const secret = await crypto.subtle.importKey('raw', typed, 'PBKDF2', false, ['deriveKey'])
  const way = { name: 'PBKDF2', hash: 'SHA-256', salt, iterations: 600_000 }
  const kind = { name: 'AES-GCM', length: 256 }
  // Each salt gives a key of its own, which seals once.
  return [
    { ...kind, iv: salt },
    await crypto.subtle.deriveKey(way, secret, kind, false, ['encrypt', 'decrypt']),
  ] as const
}

export const hasDeviceCode = () => read() !== null

export async function chooseDeviceCode(code: string) {
  const salt = crypto.getRandomValues(new Uint8Array(16))
  const session = await crypto.subtle.encrypt(...(await cipher(code, salt)), new TextEncoder().encode(sessionToken()))
  store({ salt: [...salt], session: [...new Uint8Array(session)], triesLeft: TRIES })
}

/** Before the client's page opens, by a full load: this one still shows what is the staff's. */
export function putSessionAway(page: string) {
  const sealed = read()
  if (sealed) store({ ...sealed, page })
  tenantSession.end()
}

/** What is sealed, while a client has the device. */
export const sessionPutAway = () => (sessionToken() ? null : read())

/** False for a wrong code. After a few of them the session is gone. */
export async function takeSessionBack(code: string): Promise<boolean> {
  const sealed = read()
  if (!sealed) return false
  // Counted first, so that a reload gives no further try.
  const triesLeft = sealed.triesLeft - 1
  if (triesLeft) store({ ...sealed, triesLeft })
  else localStore.remove(DEVICE_CODE_KEY)
  const way = await cipher(code, new Uint8Array(sealed.salt))
  const session = await crypto.subtle.decrypt(...way, new Uint8Array(sealed.session)).catch(() => null)
  return (
    session !== null && store({ ...sealed, triesLeft: TRIES }) && tenantSession.set(new TextDecoder().decode(session))
  )
}
