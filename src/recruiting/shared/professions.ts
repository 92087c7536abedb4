// The professions (industries, business types) that a company or a form template can name.
import { professionTexts } from '@/core/i18n/resources/en/professions'

type ProfessionKey = keyof (typeof professionTexts)['english']

/** In the order of every menu, with their English names; `value` is the key that the back end stores. */
export const professionOptions = Object.entries(professionTexts.english).map(([value, label]) => ({
  value: value as ProfessionKey,
  label,
}))

/** Undefined for a key that is not in the list: each screen has its own word for that. */
export const professionLabel = (key?: string | null): string | undefined =>
  professionOptions.find(({ value }) => value === key)?.label
