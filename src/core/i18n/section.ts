/** The English texts of one screen or topic, under their dotted key, which is also their file's name in `resources/`. */
export interface Section<Texts> {
  key: string
  english: Texts
}

export const section = <Texts extends object>(key: string, english: Texts): Section<Texts> => ({ key, english })

type Localized<Texts> = Texts extends string
  ? string
  : Texts extends readonly (infer Item)[]
    ? Localized<Item>[]
    : { [Key in keyof Texts]?: Localized<Texts[Key]> }

/** The same texts in another language; what is left out shows in English. */
export type Translation<Of> = Of extends Section<infer Texts> ? Localized<Texts> : never

const IN_FARSI = /\p{Script=Arabic}/u
const IN_RUSSIAN = /\p{Script=Cyrillic}/u

/** Fills a text's `{{placeholders}}`; one without a value stays as written. A number is written as in its sentence. */
export const fill = (text: string, values: Record<string, string | number | boolean | null | undefined>): string =>
  text.replace(/\{\{(\w+)\}\}/g, (placeholder, name: string) => {
    const value = values[name] ?? placeholder
    const language = IN_FARSI.test(text) ? 'fa' : IN_RUSSIAN.test(text) && 'ru'
    return language && typeof value === 'number'
      ? value.toLocaleString(language, { useGrouping: false })
      : String(value)
  })
