/** The lines of a heading: each entry of a list, each split again at its line breaks. */
export const titleLines = (title: string | readonly string[] = []): string[] =>
  [title]
    .flat()
    .flatMap((entry) => String(entry).split(/[\r\n]+/))
    .filter(Boolean)
