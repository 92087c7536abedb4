/**
 * The browser's storage may be blocked, absent or full. Nothing in the application may break on that: a value that
 * cannot be read is absent, one that cannot be written is forgotten.
 */
function safely(area: 'localStorage' | 'sessionStorage') {
  return {
    get(key: string): string | null {
      try {
        return window[area].getItem(key)
      } catch {
        return null
      }
    },
    set(key: string, value: string): boolean {
      try {
        window[area].setItem(key, value)
        return true
      } catch {
        return false
      }
    },
    remove(...keys: string[]) {
      for (const key of keys)
        try {
          window[area].removeItem(key)
        } catch {
          // Nothing stored that could be reached.
        }
    },
    /** Removes everything whose key begins so. */
    removeAll(prefix: string) {
      try {
        this.remove(...Object.keys(window[area]).filter((key) => key.startsWith(prefix)))
      } catch {
        // Nothing stored that could be reached.
      }
    },
    /** The stored JSON value, or null when there is none or it cannot be read. */
    getJson<T>(key: string): T | null {
      try {
        return JSON.parse(this.get(key) ?? 'null') as T | null
      } catch {
        return null
      }
    },
  }
}

export const localStore = safely('localStorage')
export const sessionStore = safely('sessionStorage')
