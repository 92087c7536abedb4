/*
 * Ranks help articles against a typed query. The query is split into words and widened with
 * synonyms, and each resulting term is scored against all the words of an article. Bonuses for
 * built-in paths and for the whole phrase come on top, but only once some term has matched. The
 * order of the articles passed in does not decide the result, except between equal scores and
 * titles.
 */
import { type HelpArticle, helpSearchCatalog } from './helpArticles'

const synonyms: Record<string, string[]> = {
  zapier: ['automation', 'integrations', 'webhooks'],
  automations: ['automation', 'workflow', 'journeys'],
  webhook: ['webhooks', 'integrations'],
  integrations: ['integration', 'connectors', 'apps'],
  domain: ['domains', 'dns'],
  payroll: ['payrolls', 'pay'],
  booking: ['bookings', 'appointments', 'scheduling'],
  schedule: ['scheduling', 'calendar'],
  pricing: ['plans', 'subscriptions'],
  quickbooks: ['qb', 'intuit'],
  xero: ['accounting'],
  deputy: ['workforce', 'timeclock'],
}
const priorityRoutes = new Set(helpSearchCatalog.map(({ to }) => to))

const tokenize = (text: string) =>
  text
    .toLowerCase()
    .split(/[^a-z0-9]+/)
    .filter(Boolean)

/** The words of a search, each with its synonyms in either direction. */
function searchTerms(text: string): Set<string> {
  // Looks the table up backwards: "qb" leads to "quickbooks", but not on to that word's other
  // synonyms.
  const related = (token: string) =>
    Object.entries(synonyms).flatMap(([key, others]) => (others.includes(token) ? [key] : []))
  return new Set(
    tokenize(text).flatMap((token) => [
      token,
      ...(Object.hasOwn(synonyms, token) ? (synonyms[token] ?? []) : []),
      ...related(token),
    ]),
  )
}

/** Whether two words differ by at most two inserted, deleted or replaced letters. */
function isNearWord(one: string, other: string): boolean {
  if (Math.abs(one.length - other.length) > 2) return false
  // Holds the edit distances from the letters of "one" read so far to each beginning of "other".
  // For "xero" and "seo" the last number ends at 2, which still counts as near.
  let row = Array.from({ length: other.length + 1 }, (_, index) => index)
  for (const [index, letter] of [...one].entries()) {
    const next = [index + 1]
    for (const [place, wanted] of [...other].entries())
      next.push(
        Math.min((next[place] ?? 0) + 1, (row[place + 1] ?? 0) + 1, (row[place] ?? 0) + (letter === wanted ? 0 : 1)),
      )
    row = next
  }
  return (row.at(-1) ?? 0) <= 2
}

function matchScore(term: string, tokens: string[]): number {
  if (tokens.includes(term)) return 3
  if (tokens.some((token) => token.includes(term))) return 2
  // Article words of one or two letters are left out, since "or" is only two replacements away
  // from "qb".
  return tokens.some((token) => token.length > 2 && isNearWord(token, term)) ? 1 : 0
}

/** The articles that fit the query, the best first; none for a blank one. */
export function searchHelp(query: string, articles: HelpArticle[]): HelpArticle[] {
  const text = query.trim().toLowerCase()
  const terms = [...searchTerms(text)]

  const scoreOf = ({ title, description, to, keywords }: HelpArticle) => {
    const tokens = tokenize([title, description, to, ...keywords].join(' '))
    const matched = terms.reduce((sum, term) => sum + matchScore(term, tokens), 0)
    if (!matched) return 0
    const isIn = (part: string) => part.toLowerCase().includes(text)
    return (
      matched +
      (priorityRoutes.has(to) ? 3 : 0) +
      (isIn(title) ? 2 : 0) +
      (isIn(description) ? 1 : 0) +
      (keywords.some(isIn) ? 1 : 0)
    )
  }
  return articles
    .map((article) => ({ article, score: scoreOf(article) }))
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score || a.article.title.localeCompare(b.article.title))
    .map(({ article }) => article)
}
