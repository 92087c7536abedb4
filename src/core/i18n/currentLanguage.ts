import { useDeferredValue, useSyncExternalStore } from 'react'
import { localStore } from '../storage'
import { applyDocumentLanguage, LANGUAGE_KEY, rtlLanguages } from './languages'

let current = ''
const listeners = new Set<() => void>()

export const currentLanguage = () => current || localStore.get(LANGUAGE_KEY) || 'en'

/** Puts the page into a language: its attributes and its writing direction. */
export function setCurrentLanguage(code: string) {
  current = code
  applyDocumentLanguage(code)
  for (const listener of listeners) listener()
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Changes the language of the whole application, now and for later visits. */
export function changeLanguage(code: string) {
  localStore.set(LANGUAGE_KEY, code)
  setCurrentLanguage(code)
}

/** Deferred, so that a screen keeps its texts while those of the new language load. */
export const useLanguage = () => useDeferredValue(useSyncExternalStore(subscribe, currentLanguage, () => 'en'))

export const useIsRightToLeft = () => rtlLanguages.has(useLanguage())
