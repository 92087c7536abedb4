import { pathSegment } from '@/core/http/requestParts'

/** A path of the tenant's public requests, such as "/public/acme/service/5". Refuses what would lead to another path. */
export function publicPath(slug: string, ...segments: (string | number)[]): string {
  if (/[/?#]/.test(slug)) throw new Error(`"${slug}" is not the address of a site.`)
  return ['/public', ...[slug, ...segments].map(pathSegment)].join('/')
}
