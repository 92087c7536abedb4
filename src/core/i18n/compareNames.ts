import { currentLanguage } from './currentLanguage'

// Making a collator costs far more than using one.
const collators = new Map<string, Intl.Collator>()

function collatorOf(language: string): Intl.Collator {
  const known = collators.get(language)
  if (known) return known
  // English says nothing of other scripts: there the browser's own order stands.
  const made = new Intl.Collator(language === 'en' ? undefined : language, { numeric: true, sensitivity: 'base' })
  collators.set(language, made)
  return made
}

/** Sorts names as the chosen language does: Chinese ones by their sound. */
export const compareNames = (a: string, b: string) => collatorOf(currentLanguage()).compare(a, b)
