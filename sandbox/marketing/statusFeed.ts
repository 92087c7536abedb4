/*
 * Builds the RSS document as a string from the incident table. Text passes through element, which
 * escapes it, so an ampersand in an incident cannot break the XML.
 */
import { statusIncidents } from '@/content/status/statusTables'
import { escapeHtml } from '../core/html'

const element = (name: string, text: string) => `<${name}>${escapeHtml(text)}</${name}>`

/** Plays the status host's RSS feed, with the incidents that the status page lists. */
export function statusFeed(appOrigin: string) {
  // The channel and its items share these three elements, and all link to the one status page.
  const entry = (title: string, description: string) =>
    element('title', title) + element('link', `${appOrigin}/status`) + element('description', description)
  const items = statusIncidents.map(
    ({ date, severity, issue, resolution }) =>
      `<item>${entry(`${date}: ${severity}`, `${issue} ${resolution}`)}</item>`,
  )
  const channel = entry('Korvanta Status', 'Incidents and planned maintenance.') + items.join('')
  return `<?xml version="1.0" encoding="UTF-8"?><rss version="2.0"><channel>${channel}</channel></rss>`
}
