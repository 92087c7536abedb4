/**
 * Names the languages on offer and turns the document to one of them. This tuple gives both the
 * LanguageCode type and the list against which chosenLanguage checks a stored code, so an entry
 * added here is accepted at once. One written right to left must also stand in rtlLanguages, or
 * the page keeps running left to right.
 */
export const languageCodes = ['en', 'ru', 'fa', 'zh'] as const
export type LanguageCode = (typeof languageCodes)[number]

/** Languages written right to left, by their whole code. */
export const rtlLanguages: ReadonlySet<string> = new Set(['fa'])

/**
 * Stored choices are found under this key: with another one, chosenLanguage would find nothing and
 * fall back to English.
 */
export const LANGUAGE_KEY = 'korvanta_lang'

export function applyDocumentLanguage(code: string) {
  // Without a browser's document there is nothing to turn.
  if (typeof document === 'undefined') return
  const direction = rtlLanguages.has(code) ? 'rtl' : 'ltr'
  // Language and direction are written on every call, "ltr" included, so that going from "fa" back
  // to "en" undoes the turn.
  document.documentElement.lang = code
  document.documentElement.dir = direction
  document.body.dir = direction
}
