import { parseUrl } from '@/core/parseUrl'
import { type HelpArticle, helpSearchCatalog, siteMapPages } from './helpArticles'

const PRIVATE = /^\/(client|manager|employee)/

const capitalized = (word: string) => word.charAt(0).toUpperCase() + word.slice(1)
const titleCase = (segment = '') => segment.split('-').map(capitalized).join(' ')
const wordsOf = (text: string, separator: RegExp) => text.toLowerCase().split(separator).filter(Boolean)

function titleOf(path: string): string {
  const segments = path.split('/').filter(Boolean)
  const [first, second] = segments
  if (!first) return 'Korvanta home'
  return first === 'compare' && second ? `Korvanta vs ${titleCase(second)}` : segments.map(titleCase).join(' · ')
}

/** The article for one address of the site map; nothing for pages that are nobody's help. */
function articleAt(address: string): HelpArticle | null {
  if (!parseUrl(address)) return null
  const path = new URL(address).pathname || '/'
  if (PRIVATE.test(path)) return null
  const known = siteMapPages[path]
  const title = known?.title ?? titleOf(path)
  return {
    to: path,
    title,
    description: known?.description ?? `The page “${title}” on Korvanta’s site.`,
    keywords: [
      ...(known?.keywords ?? []),
      ...(known?.description ? wordsOf(known.description, /\W+/) : wordsOf(path, /[/-]/)),
    ],
  }
}

/** The help articles: the pages of a site map and the built-in ones, each address once, by title. */
export function articlesFrom(siteMap: string): HelpArticle[] {
  const entries = new DOMParser().parseFromString(siteMap, 'text/xml').querySelectorAll('url')
  const addresses = [...entries].map((entry) => entry.querySelector('loc')?.textContent?.trim() ?? '')
  const byAddress = new Map<string, HelpArticle>()
  for (const article of [...addresses.map(articleAt), ...helpSearchCatalog])
    if (article && !byAddress.has(article.to)) byAddress.set(article.to, article)
  return [...byAddress.values()].sort((a, b) => a.title.localeCompare(b.title))
}

/** Never rejects: without a site map the built-in articles remain. */
export async function loadHelpArticles(): Promise<HelpArticle[]> {
  try {
    const answer = await fetch('/sitemap.xml', { headers: { 'Cache-Control': 'no-cache' } })
    return answer.ok ? articlesFrom(await answer.text()) : helpSearchCatalog
  } catch {
    return helpSearchCatalog
  }
}
