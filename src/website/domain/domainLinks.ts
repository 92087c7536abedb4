import { marketingUrl } from '@/core/hosts/origins'

export const DOMAIN_DOCS_PATH = '/docs#integrations'

export const docsUrl = marketingUrl(DOMAIN_DOCS_PATH)
export const setupHelpUrl = marketingUrl('/help/domains')
export const cdnDashboardUrl = 'https://dash.cloudflare.com/'

/** Where to buy a domain, each with a search for the business's own name where it takes one. */
export function domainPurchaseLinks(companySlug: string) {
  const suggestion = encodeURIComponent(companySlug && `${companySlug}.com`)
  return [
    { key: 'godaddy', href: `https://www.godaddy.com/domainsearch/find?domainToCheck=${suggestion}` },
    { key: 'namecheap', href: `https://www.namecheap.com/domains/registration/results/?domain=${suggestion}` },
    { key: 'cloudflare', href: 'https://www.cloudflare.com/products/registrar/' },
  ] as const
}
