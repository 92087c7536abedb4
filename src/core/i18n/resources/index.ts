import type { LanguageCode } from '../languages'
import * as en from './en'
import * as fa from './fa'
import * as ru from './ru'
import * as zh from './zh'

/**
 * One tree of texts a language, of the same sections; a text that a language lacks shows in English. A section that only
 * one screen reads is added by that screen (`addTexts`), so that nobody else loads it.
 */
export const translationResources: Record<LanguageCode, { translation: Record<string, unknown> }> = {
  en: { translation: { ...en } },
  ru: { translation: { ...ru } },
  fa: { translation: { ...fa } },
  zh: { translation: { ...zh } },
}
