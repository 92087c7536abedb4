/** The forms that the text of the builder's rich-text editor takes: block HTML, inline HTML, and plain text. */

const text = (value: unknown) => (value ? String(value) : '')
const withoutNoBreakSpaces = (value: string) => value.replace(/\u00a0|&nbsp;/gi, ' ')

const collapseWhitespace = (value: string) => withoutNoBreakSpaces(value).replace(/\s+/g, ' ').trim()

/** Leaves of every style attribute only the text's alignment. */
export function reduceStyleToTextAlign(html: string): string {
  return html.replace(/\sstyle="([^"]*)"/gi, (_, style: string) => {
    const alignment = style.match(/(?:^|;)\s*text-align\s*:\s*(left|center|right|justify)\s*(?:;|$)/i)?.[1]
    return alignment ? ` style="text-align:${alignment.toLowerCase()}"` : ''
  })
}

/** The words alone. Lines and blocks that ended with a tag stay apart. */
export function stripHtmlTags(value: unknown): string {
  const html = String(value ?? '').replace(
    /<br\b[^>]*>|<\/(?:p|div|li|h[1-6]|tr|td|th|blockquote|pre|dt|dd|figcaption)\s*>/gi,
    ' ',
  )
  return collapseWhitespace(html.replace(/<\/?[a-z!?][^>]*>/gi, ''))
}

const ENTITIES: [RegExp, string][] = [
  [/&nbsp;/g, ' '],
  [/&amp;/g, '&'],
  [/&lt;/g, '<'],
  [/&gt;/g, '>'],
  [/&quot;/g, '"'],
  [/&apos;/g, "'"],
]

/** Text for labels, names and other places that take no markup. */
export const htmlToPlainText = (value: unknown): string =>
  collapseWhitespace(ENTITIES.reduce((words, [entity, sign]) => words.replace(entity, sign), stripHtmlTags(value)))

const tidySpaces = (html: string) =>
  withoutNoBreakSpaces(html)
    .replace(/[ \t]+/g, ' ')
    .replace(/\s*\n\s*/g, '\n')
    .trim()

const withoutEmptyParagraphs = (html: string) => html.replace(/<p>\s*(?:<br\s*\/?>)*\s*<\/p>/gi, '')

/** Block HTML without colors, fonts and empty paragraphs. */
export const cleanRichHtml = (value: unknown): string =>
  withoutEmptyParagraphs(tidySpaces(withoutEmptyParagraphs(reduceStyleToTextAlign(text(value)))))

/** Inline HTML: paragraphs become lines. */
export function richHtmlToInlineHtml(value: unknown): string {
  const lines = reduceStyleToTextAlign(text(value))
    .replace(/<p(?=[\s/>])[^>]*>/gi, '')
    .replace(/<\/p>/gi, '<br/>')
    .replace(/(?:<br\s*\/?>\s*){3,}/gi, '<br/><br/>')
  return tidySpaces(lines).replace(/(?:<br\s*\/?>\s*)+$/i, '')
}

/** Lines that were typed stay lines; a text with tags for them has its own. */
export const lineSpacing = (html: unknown) =>
  /<(p|br|div|ul|ol|h\d)\b/i.test(text(html)) ? undefined : ({ whiteSpace: 'pre-line' } as const)

/** The alignment that a rich text gives its first paragraph, which goes with the paragraph when it becomes a line. */
export function richTextAlignment(value: unknown): 'left' | 'center' | 'right' | 'justify' | undefined {
  const html = text(value)
  const [first = html] = html.match(/<p(?=[\s/>])[^>]*>/i) ?? []
  const alignment = reduceStyleToTextAlign(first).match(/style="text-align:(left|center|right|justify)"/)?.[1]
  return alignment as ReturnType<typeof richTextAlignment>
}
