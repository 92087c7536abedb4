import type { ButtonProps } from '@mui/material/Button'
import { Link } from 'react-router'

/** A call to action. Without a label no button is drawn. */
export interface MarketingCta {
  label?: string
  /** A path of the application, possibly with a fragment. Wins over `href`. */
  to?: string
  /** Any other address. */
  href?: string
  target?: string
  rel?: string
  variant?: ButtonProps['variant']
  /** A small line under the hero's buttons. */
  supportingText?: string
}

/** How the records of the landing pages name a path of the application. */
export interface LinkRecord {
  label: string
  href: string
  variant?: ButtonProps['variant']
}

export const inAppCta = ({ label, href, variant }: LinkRecord): MarketingCta => ({ label, to: href, variant })

const STAYS_IN_TAB = /^(#|mailto:|tel:)/i

/** What makes a button an in-app link, a plain anchor or no link at all. */
export function ctaLinkProps({ to, href, target, rel = 'noreferrer' }: MarketingCta) {
  if (to) return { component: Link, to }
  if (!href) return {}
  return STAYS_IN_TAB.test(href) ? { href } : { href, target: target ?? '_blank', rel }
}
