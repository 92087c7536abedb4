import { isRecord } from '../isRecord'

/** Lays a translation over the English texts, record by record and item by item: whatever it lacks stays English. */
export function mergeLocalizedContent<Texts>(english: Texts, localized: unknown): Texts {
  if (Array.isArray(english))
    return Array.isArray(localized)
      ? (english.map((item, index) => mergeLocalizedContent(item, localized[index])) as Texts)
      : english
  if (isRecord(english))
    return isRecord(localized)
      ? (Object.fromEntries(
          Object.entries(english).map(([key, member]) => [key, mergeLocalizedContent(member, localized[key])]),
        ) as Texts)
      : english
  return typeof localized === typeof english && localized !== '' ? (localized as Texts) : english
}
