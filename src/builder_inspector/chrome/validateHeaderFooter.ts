import { withScheme } from '@/core/safety/links'
import { MAX_HEADER_ITEMS, type NavItem } from '@/public_site/shared/siteChrome'
import { MAX_LABEL_LENGTH, MAX_LINKS } from './chromeChoices'
import { menuSource, type SiteBranding } from './siteBranding'

const MAX_TAGLINE_LENGTH = 140

export function isValidLinkHref(href: string): boolean {
  const link = withScheme(href.trim())
  return /^https?:\/\//i.test(link) || /^(mailto:|tel:|\/|\?page=)/.test(link)
}

const badLinks = (name: string, links: NavItem[]) =>
  links.map(({ href }, index) => !isValidLinkHref(href) && `${name} ${index + 1} needs a valid URL.`)

const badMenuItem = ({ label, href }: NavItem, index: number) => [
  !isValidLinkHref(href) && `Nav item ${index + 1} must have a valid link.`,
  label.length > MAX_LABEL_LENGTH && `Nav item ${index + 1} label should be ${MAX_LABEL_LENGTH} characters or less.`,
]

/** Every reason why header and footer cannot be saved; none when they can. */
export function validateHeaderFooter({
  header,
  footer,
  nav_overrides,
}: Omit<SiteBranding, 'theme_overrides'>): string[] {
  const menu = menuSource(nav_overrides) === 'manual' ? header.nav_items : []
  return [
    header.text.length > MAX_TAGLINE_LENGTH && `Header tagline must be ${MAX_TAGLINE_LENGTH} characters or less.`,
    menu.length > MAX_HEADER_ITEMS && `Limit header navigation to ${MAX_HEADER_ITEMS} items.`,
    footer.legal_links.length > MAX_LINKS && `Legal links should be ${MAX_LINKS} or fewer.`,
    ...menu.flatMap(badMenuItem),
    ...badLinks('Legal link', footer.legal_links),
    ...badLinks('Footer social link', footer.social_links),
    ...badLinks('Header social link', header.social_links),
  ].filter((message) => message !== false)
}
