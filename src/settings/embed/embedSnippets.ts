// The back end builds both snippets for the tenant; here they are rewritten to what the manager chooses.
import { parseUrl } from '@/core/parseUrl'
import type { StoredCompanySettings } from '../shared/companySettingsApi'

export interface EmbedSnippets {
  snippet_widget: string
  snippet_iframe: string
}

export interface EmbedChoices {
  mode: 'popup' | 'inline'
  color: string
  text: 'light' | 'dark'
  forceDialog: boolean
}

export const firstEmbedChoices = ({ primary_color, theme }: StoredCompanySettings): EmbedChoices => ({
  mode: 'popup',
  // It goes into the snippet's markup, so only a color may pass.
  color: primary_color && /^#[0-9a-f]{6}$/i.test(primary_color) ? primary_color : '#1976d2',
  text: /dark/i.test(theme ?? '') ? 'dark' : 'light',
  forceDialog: false,
})

function setSnippetAttribute(snippet: string, name: string, value: string): string {
  if (!value) return snippet
  const attribute = `${name}="${value}"`
  const present = new RegExp(`${name}="[^"]*"`)
  return present.test(snippet)
    ? snippet.replace(present, () => attribute)
    : snippet.replace(/<script/i, () => `<script ${attribute}`)
}

const SOURCE = /(src=")([^"]*)/i

/** A snippet's first address. The back end leaves the color's "#" as it is, which would begin a fragment. */
export const extractSnippetSrc = (snippet: string) =>
  snippet.match(SOURCE)?.[2]?.replace('primary=#', 'primary=%23') ?? ''

export function popupSnippet(script: string, { mode, color, text, forceDialog }: EmbedChoices): string {
  const attributes = { 'data-primary': color, 'data-text': text, 'data-mode': mode }
  const snippet = Object.entries(attributes).reduce(
    (written, [name, value]) => setSnippetAttribute(written, name, value),
    script,
  )
  return forceDialog ? setSnippetAttribute(snippet, 'data-dialog', '1') : snippet.replace(/\sdata-dialog="[^"]*"/, '')
}

export function inlineSnippet(
  iframe: string,
  { mode, color, text, forceDialog }: EmbedChoices,
  origin: string,
): string {
  const address = parseUrl(extractSnippetSrc(iframe), origin)
  if (!address) return iframe
  const query = address.searchParams
  query.set('primary', color)
  query.set('text', text)
  query.set('embed', '1')
  if (forceDialog) query.set('dialog', '1')
  else query.delete('dialog')
  query.set('mode', mode === 'popup' ? 'modal' : 'inline')
  if (mode === 'popup') query.set('dialog', '1')
  return iframe.replace(SOURCE, (_whole, opening: string) => `${opening}${address}`)
}
