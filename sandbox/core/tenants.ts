import type { Context } from 'hono'
import type { Company } from '../business/companies'
import type { Backend } from './backend'
import { refuse } from './session'

/** The product site's live examples; here the lively tenant plays them. */
const SHOWCASE_SLUGS = ['quendrick', 'quendricklab']

/** The tenant whose slug stands in the path. */
export function companyBySlug(context: Context, { store }: Backend): Company {
  const asked = context.req.param('slug')?.toLowerCase() ?? ''
  const slug = SHOWCASE_SLUGS.includes(asked) ? 'sunrise-studio' : asked
  return store.table('companies').find((company) => company.slug === slug) ?? refuse(404, 'There is no such business.')
}

/** The tenant whose own domain the visitor asked for, if it is one. */
export function companyByHost(context: Context, { store }: Backend): Company | undefined {
  const named = ['X-Public-Host', 'X-Forwarded-Host', 'Host'].map((header) => context.req.header(header)).find(Boolean)
  const host = (named ?? new URL(context.req.url).host).split(':')[0]?.toLowerCase()
  return store.table('companies').find(({ custom_domain }) => Boolean(custom_domain) && custom_domain === host)
}
