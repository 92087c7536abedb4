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

/** Fills a text's `{{placeholders}}`; one without a value stays as written. A number takes the digits of its sentence. */
export const fill = (text: string, values: Record<string, string | number | boolean | null | undefined>): string =>
  text.replace(/\{\{(\w+)\}\}/g, (placeholder, name: string) => {
    const value = values[name] ?? placeholder
    return typeof value === 'number' && IN_FARSI.test(text)
      ? value.toLocaleString('fa', { useGrouping: false })
      : String(value)
  })
