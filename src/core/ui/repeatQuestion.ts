type Answer = (isWanted: boolean) => void

let asking: Answer | null = null
const listeners = new Set<() => void>()

function ask(next: Answer | null) {
  asking = next
  for (const listener of listeners) listener()
}

/** Asks whether to do again what may have been done already, because no answer came the last time. */
export const askToRepeat = () =>
  new Promise<boolean>((resolve) => {
    asking?.(false)
    ask((isWanted) => {
      ask(null)
      resolve(isWanted)
    })
  })

/** What the page's one question reads: how to answer it, while it is open. */
export const repeatQuestion = {
  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
  get: () => asking,
}
