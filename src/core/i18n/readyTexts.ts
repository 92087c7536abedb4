import { currentLanguage, useLanguage } from './currentLanguage'
import { rtlLanguages } from './languages'
// Nearly every screen of the back office needs these: they travel with the start, and are no file of their own.
import './resources/en/kit.fields'
import './resources/en/kit.lists'
import type { Section } from './section'

/** The kit's translated sections, by their file. */
const translations = new Map<string, unknown>()

/**
 * Loads the kit's own texts before they are needed: a dialog or a table's foot must not take the page away for them. What mirrors
 * the controls comes along, so that the page is never half turned.
 */
export async function loadKitTexts(language: string) {
  if (language === 'en') return
  try {
    const { translationResources } = await import('./translationResources')
    const files = Object.keys(translationResources).filter((path) => path.startsWith(`./resources/${language}/kit.`))
    const texts = files.map(async (path) => translations.set(path, await translationResources[path]?.()))
    await Promise.all([...texts, rtlLanguages.has(language) && import('./mirroredCache')])
  } catch {
    // English is better than a screen that does not open.
  }
}

const textsIn = <Texts>(language: string, { key, english }: Section<Texts>) =>
  (translations.get(`./resources/${language}/${key}.ts`) ?? english) as Texts

/** A section of the kit in the language shown. It never suspends: what has not come is English. */
export const useReadyTexts = <Texts>(section: Section<Texts>) => textsIn(useLanguage(), section)

/** The same outside of components: for notices, questions and failures. */
export const readyTexts = <Texts>(section: Section<Texts>) => textsIn(currentLanguage(), section)
