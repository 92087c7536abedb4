import { sessionStore } from '@/core/storage'

const refused = new Map<string, string>()

/** Session storage; what the browser refuses to store is kept for as long as the page lives. */
export const visitStore = {
  get: (key: string): string | null => refused.get(key) ?? sessionStore.get(key),
  set(key: string, value: string): boolean {
    const stored = sessionStore.set(key, value)
    if (stored) refused.delete(key)
    else refused.set(key, value)
    return stored
  },
  remove(...keys: string[]) {
    for (const key of keys) refused.delete(key)
    sessionStore.remove(...keys)
  },
}
