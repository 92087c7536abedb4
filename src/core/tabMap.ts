import { sessionStore } from './storage'

const PREFIX = 'typed_'

/** For whoever signs out: the next person at this browser must not find it. */
export const forgetTyped = () => sessionStore.removeAll(PREFIX)

/** A map that the tab keeps, for what was typed and not sent: a phone drops a page while another application is open. */
export function tabMap<Key, Value>(name: string) {
  const place = PREFIX + name
  const read = () => new Map(sessionStore.getJson<[Key, Value][]>(place))
  return {
    get: (key: Key) => read().get(key),
    values: () => [...read().values()],
    set: (key: Key, value: Value) => void sessionStore.set(place, JSON.stringify([...read().set(key, value)])),
    clear: () => sessionStore.remove(place),
  }
}
