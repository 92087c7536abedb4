/*
 * Silences layout-loop messages on each way they can be reported: event listeners, the two global
 * handler properties and console.error. It patches window and console in place, so it affects only
 * what is registered or assigned before or after it as noted at each step.
 */
import { isResizeObserverNoise } from '../shell/resizeObserverNoise'

const OVERLAY_LISTENERS = ['handleError', 'handleUnhandledRejection']

/** Keeps browsers' harmless layout-loop messages away from the development overlay, global handlers and the console. */
export function resizeObserverErrorFilter() {
  // Keeps the native method, through which the wrapper and the two listeners below register.
  const listen = window.addEventListener.bind(window)
  window.addEventListener = ((type: string, listener: EventListenerOrEventListenerObject | null, options?: boolean) => {
    const name = typeof listener === 'function' ? listener.name : ''
    // Overlay listeners are known by function name alone and are dropped for these two events
    // entirely, not just for layout-loop messages.
    const isOverlay = (type === 'error' || type === 'unhandledrejection') && OVERLAY_LISTENERS.includes(name)
    if (!isOverlay && listener) listen(type, listener, options)
  }) as typeof window.addEventListener

  const swallow = (event: Event, message: unknown) => {
    if (!isResizeObserverNoise(message)) return
    event.preventDefault()
    event.stopImmediatePropagation()
  }
  // Stopping propagation reaches only listeners that run later, hence the capture phase and the
  // need to call this early.
  listen('error', (event) => swallow(event, event.message || event.error), true)
  listen('unhandledrejection', (event) => swallow(event, event.reason), true)

  const onerror = window.onerror
  // Returning true tells the browser that the error is handled, so it is not logged. Other errors
  // go to the handler that was there before, with its result passed on.
  window.onerror = (message, source, line, column, error) =>
    isResizeObserverNoise(message) || isResizeObserverNoise(error)
      ? true
      : onerror?.call(window, message, source, line, column, error)

  const onrejection = window.onunhandledrejection
  window.onunhandledrejection = (event) => {
    if (!isResizeObserverNoise(event.reason)) return onrejection?.call(window, event)
    event.preventDefault()
    return true
  }

  const print = console.error
  console.error = (...values: unknown[]) => {
    // One matching value is enough to drop the whole call, including its other arguments.
    if (!values.some(isResizeObserverNoise)) print(...values)
  }
}
