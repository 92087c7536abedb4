/**
 * Recognises ResizeObserver loop errors by a part of their text, taken from a string or from an
 * object's message; anything else reads as empty and never matches.
 */
const NOISE = ['ResizeObserver loop completed', 'ResizeObserver loop limit exceeded']

export const messageOf = (value: unknown): string => {
  if (typeof value === 'string') return value
  const message = (value as { message?: unknown } | null | undefined)?.message
  return typeof message === 'string' ? message : ''
}

export const isResizeObserverNoise = (value: unknown) => NOISE.some((text) => messageOf(value).includes(text))
