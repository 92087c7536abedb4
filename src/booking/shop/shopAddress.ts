import { embedQuery } from '@/core/hosts/embed'
import { siteAddress } from '@/public_site/shared/siteAddress'

/** The site's list of products or its basket. `search` is the present page's query, whose embed parameters stay. */
export function shopAddress(slug: string, page: 'products' | 'basket', search: string): string {
  const { isCustomDomain, basePath } = siteAddress(slug)
  return `${isCustomDomain ? `/${page}` : basePath}?page=${page}${embedQuery(search).replace('?', '&')}`
}

export const productAddress = (slug: string, productId: number, search: string): string =>
  `${siteAddress(slug).basePath}/products/${productId}${embedQuery(search)}`
