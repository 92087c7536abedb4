declare global {
  interface Window {
    /** Answers to the reads that the shell page has started. */
    earlyAnswers?: Map<string, Promise<Response>>
    /** What the application has asked for by itself: with its code in the browser's cache it may be the faster one. */
    askedAlready?: Set<string>
  }
}

/** Long enough for the slowest phone; a screen that opens much later must not be handed old news. */
const LIFETIME_MS = 15_000

/** The same address for another account, company or host is another request, so the headers are part of it. */
const keyOf = (address: string, headers?: HeadersInit) => JSON.stringify([address, ...new Headers(headers)])

/** Starts a read for whoever will ask for the very same. */
export function readEarly(address: string, init?: RequestInit) {
  const key = keyOf(address, init?.headers)
  if (window.askedAlready?.has(key)) return
  const answer = fetch(address, init)
  // Whoever takes the answer handles its failure; it may also be that nobody does.
  answer.catch(() => undefined)
  window.earlyAnswers ??= new Map()
  window.earlyAnswers.set(key, answer)
  setTimeout(() => window.earlyAnswers?.delete(key), LIFETIME_MS)
}

/** The answer to a read that is under way already. Each is handed out once. */
export function takeEarlyAnswer(address: string, { headers, signal }: RequestInit = {}): Promise<Response> | undefined {
  const key = keyOf(address, headers)
  const answer = globalThis.window?.earlyAnswers?.get(key)
  if (!answer) {
    if (globalThis.window && performance.now() < LIFETIME_MS) {
      window.askedAlready ??= new Set()
      window.askedAlready.add(key)
    }
    return undefined
  }
  window.earlyAnswers?.delete(key)
  if (!signal) return answer
  const givenUp = new Promise<never>((_, reject) => {
    signal.addEventListener('abort', () => reject(signal.reason))
  })
  return Promise.race([answer, givenUp])
}
