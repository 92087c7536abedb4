/*
 * Draws a button that links to the address in the site's header settings, in the colors of the
 * page. The address is resolved by the chrome's hrefOf, and the result also decides whether the
 * link opens in a new tab.
 */
import Button from '@mui/material/Button'
import { SiteLink } from '../shared/SiteLink'
import { opensNewTab } from './siteLinks'
import type { SiteChrome } from './useSiteChrome'

interface Props {
  chrome: Pick<SiteChrome, 'header' | 'hrefOf'>
  fullWidth?: boolean
  onClick?: () => void
}

/** The button that a site's header shows once the page is scrolled. */
export function CallToAction({ chrome: { header, hrefOf }, ...button }: Props) {
  // Resolved once, so that the link and the choice of tab rest on the same address. The caller's
  // props are spread ahead of component, to and target and so cannot replace them.
  const href = hrefOf(header.scroll_cta_href)
  return (
    <Button
      variant="contained"
      size="small"
      {...button}
      component={SiteLink}
      to={href}
      target={opensNewTab(href) ? '_blank' : undefined}
      sx={{
        minHeight: 34,
        textTransform: 'uppercase',
        fontWeight: 700,
        letterSpacing: '0.04em',
        color: 'var(--page-btn-color, #fff)',
        backgroundColor: 'var(--page-link-color, var(--korv-primary))',
        boxShadow: '0 10px 24px rgba(15,23,42,0.16)',
        '&:hover': {
          backgroundColor: 'var(--page-link-color, var(--korv-primary))',
          filter: 'brightness(0.96)',
          boxShadow: '0 12px 28px rgba(15,23,42,0.20)',
        },
      }}
    >
      {header.scroll_cta_label}
    </Button>
  )
}
