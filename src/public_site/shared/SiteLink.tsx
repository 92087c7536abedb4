import type { AnchorHTMLAttributes, Ref } from 'react'
import { Link } from 'react-router'
import { type EmbedState, useEmbedParams, withEmbedQuery } from '@/core/hosts/embed'
import { isInsideApp, safeHref } from '@/core/safety/links'

interface Props extends Omit<AnchorHTMLAttributes<HTMLAnchorElement>, 'href'> {
  /** The link as it is stored: of this site, of another one, an e-mail or a telephone number. */
  to: unknown
  ref?: Ref<HTMLAnchorElement>
}

/** A link inside the application; while the page is embedded, it leads to an embedded page. */
export function keepEmbedMode(href: string, embed: EmbedState): string {
  if (!embed.isEmbed) return href
  const [, path, query = '', hash] = href.match(/^([^?#]*)\??([^#]*)(.*)$/s) ?? []
  return `${path}?${withEmbedQuery(query, embed)}${hash}`
}

/** Every link that a record gives. One that may not be opened leads nowhere. */
export function SiteLink({ to, ...anchor }: Props) {
  const embed = useEmbedParams()
  const href = safeHref(to)
  const rel = anchor.target === '_blank' ? 'noopener noreferrer' : undefined
  if (!isInsideApp(href)) return <a rel={rel} {...anchor} href={href} />
  return <Link rel={rel} {...anchor} to={keepEmbedMode(href, embed)} />
}
