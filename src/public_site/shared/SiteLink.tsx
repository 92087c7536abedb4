import type { AnchorHTMLAttributes, Ref } from 'react'
import { Link, useLocation } from 'react-router'
import { readEmbedState } from '@/core/hosts/embed'
import { isInsideApp, safeHref } from '@/core/safety/links'
import { appendQueryParams } from '@/core/session/landing'

interface Props extends Omit<AnchorHTMLAttributes<HTMLAnchorElement>, 'href'> {
  /** The link as it is stored: of this site, of another one, an e-mail or a telephone number. */
  to: unknown
  ref?: Ref<HTMLAnchorElement>
}

/** A link inside the application, from a page with this query: it leads to one that is embedded, or denies it, as that one. */
export function keepEmbedMode(href: string, search: string): string {
  const { isEmbed, primary, text } = readEmbedState(search)
  return appendQueryParams(href, { embed: new URLSearchParams(search).get('embed'), ...(isEmbed && { primary, text }) })
}

/** Every link that a record gives. One that may not be opened leads nowhere. */
export function SiteLink({ to, ...anchor }: Props) {
  const { search } = useLocation()
  const href = safeHref(to)
  const rel = anchor.target === '_blank' ? 'noopener noreferrer' : undefined
  if (!isInsideApp(href)) return <a rel={rel} {...anchor} href={href} />
  return <Link rel={rel} {...anchor} to={keepEmbedMode(href, search)} />
}
