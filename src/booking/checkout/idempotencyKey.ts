import type { ApiError } from '@/core/http/apiClient'
import { visitStore } from '../basket/visitStore'

const SUBMIT = 'checkout_submit'

interface Submit {
  request: string
  key: string
}

/** A random UUID. The browser's own function for it is missing on sites without a certificate. */
function randomKey(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(16))
  const marked = bytes.with(6, ((bytes[6] ?? 0) & 0x0f) | 0x40).with(8, ((bytes[8] ?? 0) & 0x3f) | 0x80)
  const digits = Array.from(marked, (byte) => byte.toString(16).padStart(2, '0')).join('')
  return digits.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5')
}

function storedSubmit(): Partial<Submit> {
  try {
    return JSON.parse(visitStore.get(SUBMIT) ?? '{}')
  } catch {
    return {}
  }
}

/**
 * The key by which the back end knows a booking request again. The same request keeps its key until it has been answered,
 * so that sending it again after a lost answer, or after a reload, books nothing twice.
 */
function idempotencyKey(request: unknown): string {
  const text = JSON.stringify(request)
  const stored = storedSubmit()
  if (stored.key && stored.request === text) return stored.key
  const key = randomKey()
  visitStore.set(SUBMIT, JSON.stringify({ request: text, key } satisfies Submit))
  return key
}

/** Nothing, or nothing but a gateway, answered: nobody knows whether the request was carried out. */
export function isAnswerLost(error: unknown): boolean {
  const { response, request } = error as ApiError
  return response ? response.status >= 500 : Boolean(request)
}

/** Sends a request with its key, which is forgotten as soon as the request has been answered. */
export async function sendOnce<T>(request: unknown, send: (headers: Record<string, string>) => Promise<T>): Promise<T> {
  const headers = { 'Idempotency-Key': idempotencyKey(request) }
  try {
    const answer = await send(headers)
    visitStore.remove(SUBMIT)
    return answer
  } catch (error) {
    if (!isAnswerLost(error)) visitStore.remove(SUBMIT)
    throw error
  }
}
