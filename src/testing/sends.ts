/*
 * Registers one test for each listed API call, which runs the call against recorded requests and
 * compares its line, body and three headers. `signInAtNow` has to run first, since the expected
 * `Bearer session` comes from the token that it stores.
 */
import { expect, test, vi } from 'vitest'
import { localStore } from '@/core/storage'
import { recordRequests } from './recordRequests'

type Call = [call: () => Promise<unknown>, line: string, body?: unknown]

export const NOW = 1_700_000_000_000

/** Before each test: a session of company 3, at `NOW`. */
export function signInAtNow() {
  localStorage.clear()
  localStore.set('token', 'session')
  localStore.set('company_id', '3')
  // Replaces `Date.now` alone; `new Date()` does not go through it.
  vi.spyOn(Date, 'now').mockReturnValue(NOW)
}

/** Each call sends exactly one request, with these headers. */
export function sends(headers: { company?: string; token: boolean; publicHost?: boolean }, calls: Call[]) {
  // Tuples become objects because `$line` in the title is filled from a field of that name.
  test.each(calls.map(([call, line, body]) => ({ call, line, body })))('$line', async ({ call, line, body }) => {
    const requests = recordRequests()
    await call()
    expect(requests).toHaveLength(1)
    const [request] = requests
    // A call listed without a body must send none: undefined is compared too.
    expect(request).toMatchObject({ line, body })
    // `get` gives null for a missing header; turned into undefined, it also lets an omitted option
    // assert absence.
    expect(request?.headers.get('Authorization') ?? undefined).toBe(headers.token ? 'Bearer session' : undefined)
    expect(request?.headers.get('X-Company-Id') ?? undefined).toBe(headers.company)
    expect(request?.headers.get('X-Public-Host') ?? undefined).toBe(headers.publicHost ? 'localhost' : undefined)
  })
}
