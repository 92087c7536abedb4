import { useLanguage } from './currentLanguage'
import { mergeLocalizedContent } from './mergeLocalizedContent'
import type { Section } from './section'

export { fill } from './section'

const translations = new Map<string, unknown>()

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
  if (!translations.has(name)) {
    const loading = loadTranslation(section, language).then((texts) => translations.set(name, texts))
    translations.set(name, loading)
  }
  const known = translations.get(name)
  // Suspends the screen, as lazy code does.
  if (known instanceof Promise) throw known
  return known as Texts
}
