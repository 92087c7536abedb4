import { type CartLine, isServiceLine } from '../basket/cartLine'
import { lineName } from '../basket/cartStore'
import { allTabsStore } from '../basket/visitStore'

/** Neither a payment page nor an idempotency key lives longer. */
const LIFETIME_MS = 24 * 60 * 60_000

/** Who begins anew does so soon. Later they have the confirmation's e-mail, and may want the same once more. */
const ANEW_MS = 60 * 60_000

export interface BasketNote {
  id: string
  slug: string
  /** The lines that it is about. */
  lines: CartLine[]
  /** The client's e-mail address. */
  email?: string
}

/** The same service at any time, or the same goods. */
const isAlike = (one: CartLine) => (other: CartLine) =>
  isServiceLine(one) ? isServiceLine(other) && other.service_id === one.service_id : other.id === one.id

/** Notes about what has been begun with a basket, which every copy of that basket finds, in whichever tab. */
export function basketNotes<Note extends BasketNote>(key: string) {
  function all(): (Note & { at: number })[] {
    try {
      const stored: (Note & { at: number })[] = JSON.parse(allTabsStore.get(key) ?? '[]')
      return stored.filter(({ at, lines }) => Array.isArray(lines) && at > Date.now() - LIFETIME_MS)
    } catch {
      return []
    }
  }
  const keep = (notes: Note[]) =>
    notes.length ? allTabsStore.set(key, JSON.stringify(notes)) : allTabsStore.remove(key)

  return {
    add: (note: Note) => keep([...all().filter(({ id }) => id !== note.id), { ...note, at: Date.now() }]),
    remove: (isOver: (note: Note) => boolean) => keep(all().filter((note) => !isOver(note))),

    /** The tenant's notes that are about any of these lines, and the one with this tab's own id whatever it is about. */
    about(slug: string, lines: CartLine[], ownId?: string | null): Note[] {
      const names = lines.map(lineName)
      const isAbout = (note: Note) => note.id === ownId || note.lines.some((line) => names.includes(lineName(line)))
      return all().filter((note) => note.slug === slug && isAbout(note))
    },

    /** The notes of a client who has begun anew, in a tab that knows nothing of the first, and wants the same. */
    ofClient(slug: string, lines: CartLine[], email: string): Note[] {
      const isTheirs = (note: Note) => Boolean(email) && note.email?.toLowerCase() === email.trim().toLowerCase()
      return all().filter(
        (note) =>
          note.slug === slug &&
          note.at > Date.now() - ANEW_MS &&
          isTheirs(note) &&
          note.lines.some((line) => lines.some(isAlike(line))),
      )
    },
  }
}
