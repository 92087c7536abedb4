import { createContext, useContext, useDeferredValue, useSyncExternalStore } from 'react'
import { localStore } from '../storage'
import { LANGUAGE_KEY, type LanguageCode, languageCodes, rtlLanguages } from './languages'

let chosen = ''
let isPageEnglish = false
const listeners = new Set<() => void>()

/** What the user has chosen, also where the page speaks English to everybody; English when the stored one is none of ours. */
export const chosenLanguage = () =>
  languageCodes.find((code) => code === (chosen || localStore.get(LANGUAGE_KEY))) ?? 'en'

/** The language that the page speaks. */
export const currentLanguage = () => (isPageEnglish ? 'en' : chosenLanguage())

function tell() {
  for (const listener of listeners) listener()
}

export function setCurrentLanguage(code: string) {
  chosen = code
  tell()
}

/** Whether the page speaks English and runs left to right, whatever its reader has chosen: until another page is shown. */
export function setPageEnglish(isEnglish: boolean) {
  if (isEnglish === isPageEnglish) return
  isPageEnglish = isEnglish
  tell()
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Whether a choice of language would change nothing here. */
export const useIsPageEnglish = () =>
  useSyncExternalStore(
    subscribe,
    () => isPageEnglish,
    () => false,
  )

/** True for a part of the page that speaks English in every language. */
export const EnglishContext = createContext(false)

/**
 * Deferred, so that a screen keeps its texts while those of the new language load. English is there already, and a page that
 * comes after an English one has none to keep.
 */
export function useLanguage() {
  const language = useSyncExternalStore<LanguageCode>(subscribe, chosenLanguage, () => 'en')
  const loaded = useDeferredValue(language)
  const isPageEnglish = useIsPageEnglish()
  return useContext(EnglishContext) || isPageEnglish || language === 'en' ? 'en' : loaded
}

export const useIsRightToLeft = () => rtlLanguages.has(useLanguage())
