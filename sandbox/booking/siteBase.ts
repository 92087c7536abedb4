import type { Context } from 'hono'
import type { Company } from '../business/companies'
import type { Backend } from '../core/backend'

/** The tenant's site on the host from which the request came. */
export function siteBase(context: Context, { appOrigin }: Backend, { slug, custom_domain }: Company): string {
  const origin = context.req.header('Origin')
  return origin && custom_domain === new URL(origin).hostname ? origin : `${origin ?? appOrigin}/${slug}`
}
