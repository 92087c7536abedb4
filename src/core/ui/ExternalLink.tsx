import Link, { type LinkProps } from '@mui/material/Link'
import { isSafeLink, safeHref } from '../safety/links'

/** The props that make a link or a button open an address from a record in a new tab, without an opener. */
export const inNewTab = (address: unknown) => ({
  href: safeHref(address),
  target: '_blank',
  rel: 'noopener noreferrer',
})

/** A link to an address from a record; nothing when the address is missing or may not be opened. */
export function ExternalLink({ href, children = href, ...link }: Omit<LinkProps, 'href'> & { href?: string | null }) {
  return isSafeLink(href) ? (
    <Link {...link} {...inNewTab(href)}>
      {children}
    </Link>
  ) : null
}
