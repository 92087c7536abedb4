import { readyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'
import { browser } from '../platform/browser'
import { localStore } from '../storage'
import { decodeJwtPayload } from './jwtPayload'

/** What names the account; "{}" where a token names none. All else may change when a token is renewed. */
export function accountIn(token: string): string {
  const { sub, identity, company_id, companyId, company, cid, role } = decodeJwtPayload(token)
  return JSON.stringify({ sub, identity, company: company_id ?? companyId ?? company ?? cid, role })
}

const isSameAccount = (a: string, b: string) => a === b || (accountIn(a) !== '{}' && accountIn(a) === accountIn(b))

export const pageSessions = new Set<PageSession>()

/**
 * One kind of session, whose token the browser's storage holds for all tabs. A page belongs to the account that its first
 * request spoke for: what it shows is never saved under another, and it loads anew when another takes over.
 */
export class PageSession {
  #owner = ''
  /** The stored token for which this page is being left already. */
  #leftFor: string | undefined
  #refused: string | undefined

  constructor(
    readonly key: string,
    readonly signInPath: string,
  ) {
    pageSessions.add(this)
  }

  /** The stored token; empty when nobody is signed in. */
  readonly get = () => localStore.get(this.key) ?? ''

  /** For a page that signs somebody in, and holds nothing of whoever was signed in before. */
  set(token: string): boolean {
    this.restart()
    return localStore.set(this.key, token)
  }

  /** For a page that leaves all that the session had loaded. */
  remove() {
    this.restart()
    localStore.remove(this.key)
  }

  /** The token for a request. Throws when it is no longer the page's own. */
  tokenToSend(): string {
    if (!this.isOwn()) {
      const { notYours } = readyTexts(kitTexts).session
      throw Object.assign(new Error(notYours), { displayMessage: notYours })
    }
    const stored = this.get()
    if (stored) this.#owner = stored
    return stored
  }

  /** Whether the page may still speak for whoever is signed in. If not, it loads anew. */
  isOwn(): boolean {
    const stored = this.get()
    if (!this.#owner || isSameAccount(this.#owner, stored)) {
      this.#leftFor = undefined
      return true
    }
    if (this.#leftFor !== stored) {
      this.#leftFor = stored
      loadAnew()
    }
    return false
  }

  /** The back end no longer accepts the session: what tells of the failure offers to sign in again. */
  refuse(error: object) {
    this.#refused = this.get()
    Object.assign(error, { refusedSession: this })
  }

  isRefused = () => this.#refused === this.get()

  /** Signs out. The page must be left by a full load: it still holds what was loaded and typed for the account. */
  end() {
    localStore.remove(this.key)
    this.#leftFor = this.get()
  }

  /** The page itself has changed the session, and holds nothing that was loaded for the last one. */
  restart() {
    this.#owner = ''
    this.#leftFor = undefined
  }

  /** The browser shows the page again after it had been left. */
  comeBack() {
    this.#leftFor = undefined
  }
}

export const refusedSession = () => [...pageSessions].find((session) => session.isRefused())

/** The address may name the company of the account before; a support session's names its own. */
function loadAnew() {
  const address = new URL(window.location.href)
  if (!address.searchParams.has('support_session'))
    for (const name of ['company_id', 'cid']) address.searchParams.delete(name)
  window.history.replaceState(window.history.state, '', address)
  browser.reload()
}

/** Calls back whenever the page comes into view: from another tab or window, or out of the browser's memory. */
export function whenSeen(onSeen: () => void) {
  const look = () => document.visibilityState === 'visible' && onSeen()
  window.addEventListener('focus', look)
  window.addEventListener('pageshow', look)
  document.addEventListener('visibilitychange', look)
  return () => {
    window.removeEventListener('focus', look)
    window.removeEventListener('pageshow', look)
    document.removeEventListener('visibilitychange', look)
  }
}

/**
 * Calls back whenever another tab may have changed a session that is still this page's own. `onLost` gets one that no longer
 * is, and nothing once it is again.
 */
export function watchSessions(onChange: () => void, onLost?: (session?: PageSession) => void) {
  function check() {
    const lost = [...pageSessions].find((session) => !session.isOwn())
    // With unsaved work, or on a slow line, it would stand there with all that it showed.
    document.body.hidden = Boolean(lost)
    onLost?.(lost)
    if (!lost) onChange()
  }
  function comeBack({ persisted }: PageTransitionEvent) {
    if (persisted) for (const session of pageSessions) session.comeBack()
  }
  window.addEventListener('storage', check)
  window.addEventListener('pageshow', comeBack)
  const stop = whenSeen(check)
  return () => {
    window.removeEventListener('storage', check)
    window.removeEventListener('pageshow', comeBack)
    stop()
  }
}
