import { localStore, sessionStore } from '@/core/storage'

/** What the browser refuses to store is kept for as long as the page lives. */
function withMemory(store: typeof sessionStore) {
  const refused = new Map<string, string>()
  return {
    get: (key: string): string | null => refused.get(key) ?? store.get(key),
    set(key: string, value: string): boolean {
      const stored = store.set(key, value)
      if (stored) refused.delete(key)
      else refused.set(key, value)
      return stored
    },
    remove(...keys: string[]) {
      for (const key of keys) refused.delete(key)
      store.remove(...keys)
    },
  }
}

/** Of this tab. */
export const visitStore = withMemory(sessionStore)
/** Of all tabs: a copied tab has copied the basket, and must hear what has been done with it. */
export const allTabsStore = withMemory(localStore)
