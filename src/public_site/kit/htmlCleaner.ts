import { use } from 'react'
import { isPlainMarkup } from '../../core/safety/plainMarkup'

type Cleaner = typeof import('../../core/safety/html')

let cleaner: Cleaner | undefined
let arrival: Promise<Cleaner> | undefined

async function fetchCleaner(): Promise<Cleaner> {
  cleaner = await import('../../core/safety/html')
  return cleaner
}

/** The cleaner is a library that few pages need; the page renderer asks for it along with the sections that do. */
export function loadHtmlCleaner(): Promise<Cleaner> {
  arrival ??= fetchCleaner()
  return arrival
}

/** Gives an element the cleaned HTML as its content; waits for the cleaner when the HTML needs it. */
export function useHtmlContent(html: string, profile: 'inline' | 'rich' = 'rich') {
  if (isPlainMarkup(html)) return { dangerouslySetInnerHTML: { __html: html } }
  const { sanitizeInlineHtml, sanitizeRichHtml } = cleaner ?? use(loadHtmlCleaner())
  return { dangerouslySetInnerHTML: { __html: profile === 'rich' ? sanitizeRichHtml(html) : sanitizeInlineHtml(html) } }
}
