import { use } from 'react'
import { isPlainMarkup } from '@/core/safety/plainMarkup'

type Cleaner = typeof import('@/core/safety/html')

let arrival: Promise<Cleaner> | undefined

async function fetchCleaner(): Promise<Cleaner> {
  const value = await import('@/core/safety/html')
  // React reads a promise that is marked like this at once, without showing a gap first.
  Object.assign(arrival as object, { status: 'fulfilled', value })
  return value
}

/** The cleaner is a library that few pages need; the page renderer asks for it along with the sections that do. */
export function loadHtmlCleaner(): Promise<Cleaner> {
  arrival ??= fetchCleaner()
  return arrival
}

/** Gives an element the cleaned HTML as its content; waits for the cleaner when the HTML needs it. */
export function useHtmlContent(html: string, profile: 'inline' | 'rich' = 'rich') {
  if (isPlainMarkup(html)) return { dangerouslySetInnerHTML: { __html: html } }
  const { sanitizeInlineHtml, sanitizeRichHtml } = use(loadHtmlCleaner())
  return { dangerouslySetInnerHTML: { __html: profile === 'rich' ? sanitizeRichHtml(html) : sanitizeInlineHtml(html) } }
}
