export interface Notice {
  text: string
  variant?: 'default' | 'success' | 'error' | 'warning' | 'info'
  /** Milliseconds until it goes by itself. */
  autoHideDuration?: number
  /** Sends the messages before it away, for a page that shows one at a time. */
  alone?: boolean
  /** Gives it a button that sends it away. */
  closable?: boolean
  /** Another place, for a page whose corner is taken. */
  anchorOrigin?: { vertical: 'top' | 'bottom'; horizontal: 'left' | 'center' | 'right' }
  /** Sends the last message on the same topic away, and leaves the others. */
  topic?: string
}

let waiting: Notice[] = []
const listeners = new Set<() => void>()

function set(notices: Notice[]) {
  waiting = notices
  for (const listener of listeners) listener()
}

/** Shows a short message in the corner of the page; what must not be missed belongs where it happened instead. */
export const notify = (text: string, options: Omit<Notice, 'text'> = {}) => set([...waiting, { text, ...options }])

/** What the page's notification queue reads. */
export const waitingNotices = {
  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
  get: () => waiting,
  take() {
    const taken = waiting
    if (taken.length > 0) set([])
    return taken
  },
}
