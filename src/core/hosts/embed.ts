import { useLocation } from 'react-router'
import { sessionStore } from '../storage'

export interface EmbedState {
  isEmbed: boolean
  primary: string
  /** "dark" shows the dark palette, anything else the light one. */
  text: string
}

const RECORD_KEY = 'korvanta_embed'
const embedQueryKeys = ['embed', 'mode', 'dialog', 'primary', 'text'] as const

/** Whether the page stands inside another website, and in which colors; those outlive the address for the tab's visit. */
export function readEmbedState(search: string): EmbedState {
  const query = new URLSearchParams(search)
  if (query.get('embed') !== '1') {
    if (sessionStore.get(RECORD_KEY)) sessionStore.remove(RECORD_KEY)
    return { isEmbed: false, primary: '#1976d2', text: 'light' }
  }
  const stored = sessionStore.getJson<Partial<EmbedState>>(RECORD_KEY)
  const state = {
    isEmbed: true,
    primary: query.get('primary')?.replace('%23', '#') || stored?.primary || '#1976d2',
    text: query.get('text')?.toLowerCase() || stored?.text || 'light',
  }
  sessionStore.set(RECORD_KEY, JSON.stringify(state))
  return state
}

export const useEmbedParams = (): EmbedState => readEmbedState(useLocation().search)

/** Whether another page holds this one, and could lead its visitor's clicks. */
export const isHeld = () => globalThis.window?.self !== globalThis.window?.top

/** The same for how a page is drawn: its query may deny it, and cannot claim it. */
export function isInsideFrame(search: string): boolean {
  const embed = new URLSearchParams(search).get('embed')?.toLowerCase() ?? ''
  return isHeld() && !['0', 'false'].includes(embed)
}

/** A query that keeps the embed parameters, without "?". */
export function withEmbedQuery(search: string, { isEmbed, primary, text }: EmbedState): string {
  const query = new URLSearchParams(search)
  if (isEmbed) {
    query.set('embed', '1')
    if (primary) query.set('primary', primary)
    if (text) query.set('text', text)
  }
  return query.toString()
}

/** The embed parameters of the present address, as "?…" or nothing. */
export function embedQuery(search: string): string {
  const query = new URLSearchParams(search)
  const kept = new URLSearchParams()
  for (const key of embedQueryKeys) if (query.get(key)) kept.set(key, query.get(key) as string)
  return kept.size ? `?${kept}` : ''
}
