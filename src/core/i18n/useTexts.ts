import { use } from 'react'
import { useLanguage } from './currentLanguage'
import { mergeLocalizedContent } from './mergeLocalizedContent'
import type { Section } from './section'

const translations = new Map<string, Promise<unknown>>()

async function loadTranslation<Texts>({ key, english }: Section<Texts>, language: string): Promise<Texts> {
  try {
    const { translationResources } = await import('./translationResources')
    return mergeLocalizedContent(english, await translationResources[`./resources/${language}/${key}.ts`]?.())
  } catch {
    // English is better than a screen that does not open.
    return english
  }
}

/** A section's texts in the user's language. A language other than English loads with the first screen that shows it. */
export function useTexts<Texts>(section: Section<Texts>): Texts {
  const language = useLanguage()
  if (language === 'en') return section.english
  const name = `${language}/${section.key}`
  if (!translations.has(name)) translations.set(name, loadTranslation(section, language))
  return use(translations.get(name) as Promise<Texts>)
}

/** Fills a text's `{{placeholders}}`; one without a value stays as written. */
export const fill = (text: string, values: Record<string, string | number | boolean | null | undefined>): string =>
  text.replace(/\{\{(\w+)\}\}/g, (placeholder, name: string) => String(values[name] ?? placeholder))
