import { configure, getConfig, prettyDOM } from '@testing-library/react'
import { original } from './original'

/** The function that `waitFor` and `findBy…` put on a timer; Testing Library has no setting for its pace. */
const POLL_NAME = 'checkRealTimersCallback'
const REST_PER_WORK = 5

/**
 * A query by role can take longer than the pause between two polls. Polling then fills the thread, and a lazy import,
 * which needs a turn for each of its modules, never ends. So a poll rests several times as long as it worked; a change
 * of the page is still looked at at once.
 */
function resting(poll: () => void) {
  let restsUntil = 0
  return () => {
    const start = performance.now()
    if (start < restsUntil) return
    poll()
    const end = performance.now()
    restsUntil = end + (end - start) * REST_PER_WORK
  }
}

const isPolling = () => Boolean(Reflect.get(getConfig(), '_disableExpensiveErrorDiagnostics'))

export function installWaiting() {
  const setInterval = original(globalThis, 'setInterval')
  globalThis.setInterval = ((callback: () => void, ...rest: [number?]) =>
    setInterval(callback.name === POLL_NAME ? resting(callback) : callback, ...rest)) as typeof setInterval

  configure({
    // A busy machine may take seconds to load a screen's code.
    asyncUtilTimeout: 30_000,
    getElementError(message, container) {
      // Printing the page is for the failure that is reported, not for each poll before it.
      const page = isPolling() ? '' : prettyDOM(container)
      return Object.assign(new Error([message, page].filter(Boolean).join('\n\n')), {
        name: 'TestingLibraryElementError',
      })
    },
  })
}
