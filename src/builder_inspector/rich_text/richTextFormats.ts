import { cleanRichHtml, richHtmlToInlineHtml } from '@/public_site/shared/richText'
import type { TextAlign } from '@/public_site/shared/sectionValues'

const ALIGNMENT = String.raw`text-align\s*:\s*(left|center|right|justify)`
const DECLARATION = new RegExp(`<[^>]*${ALIGNMENT}`, 'i')
const WRAPPER = new RegExp(String.raw`^\s*<span\b[^>]*${ALIGNMENT}[^>]*>(.*)</span>\s*$`, 'is')

/** The first alignment that a text gives itself. */
export const readTextAlign = (html: string) => html.match(DECLARATION)?.[1]?.toLowerCase() as TextAlign | undefined

/** Inline HTML with an alignment of its own, or without one. */
function wrapInlineAlignment(html: string, alignment: TextAlign | undefined): string {
  const content = html.match(WRAPPER)?.[2] ?? html
  if (!content.trim()) return ''
  return alignment ? `<span style="display:block;text-align:${alignment};">${content}</span>` : content
}

/** A stored text as the editor takes it, which knows alignments only on paragraphs, and line ends only as tags. */
export function toEditorHtml(stored: string, isInline: boolean): string {
  const [, alignment, content] = stored.match(WRAPPER) ?? []
  if (alignment) return `<p style="text-align:${alignment.toLowerCase()}">${content}</p>`
  const isPlainBlock = !isInline && !stored.includes('<')
  return (isPlainBlock ? stored.trim().replace(/\r?\n/g, '<br>') : stored) || '<p></p>'
}

/** The editor's HTML as it is stored. Left needs no wrapper, unless the section would align the text otherwise. */
export function toStoredHtml(html: string, isInline: boolean, sectionAlign: TextAlign): string {
  if (!isInline) return cleanRichHtml(html)
  const own = readTextAlign(html)
  return wrapInlineAlignment(richHtmlToInlineHtml(html), own === 'left' && sectionAlign === 'left' ? undefined : own)
}
