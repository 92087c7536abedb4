/*
 * Renders the footer in two steps: the outer component first gives nothing, then a deferred render
 * brings in the inner one, which does the work. That one settles the colours in order, as the
 * text's depends on the background and the links' on both. It then prepares columns and legal
 * links, with defaults for empty lists, and lays them out below the logo, title, text and social
 * links. While editing, the removable parts report their kind and, in lists, their position to the
 * builder.
 */
import Box from '@mui/material/Box'
import Divider from '@mui/material/Divider'
import Typography from '@mui/material/Typography'
import { useDeferredValue } from 'react'
import { cssValue } from '@/core/safety/css'
import { SiteLink } from '../shared/SiteLink'
import { footerText } from '../shared/siteBrand'
import { defaultFooterColumns, defaultLegalLinks, fillCopyright, type NavItem } from '../shared/siteChrome'
import { contrastTextColor, readableColor } from '../shared/siteColors'
import type { ChromeEditing, FooterItem } from './chromeEditing'
import { Removable } from './Removable'
import { SocialLinks } from './SocialLinks'
import { opensNewTab } from './siteLinks'
import type { SiteChrome } from './useSiteChrome'

interface Props {
  chrome: SiteChrome
  editing?: ChromeEditing
}

/** The footer of a tenant's site; nothing on a site that has never set one up. */
export function SiteFooter(props: Props) {
  // It lies below the first view, which need not wait for it.
  return useDeferredValue(true, false) && <Footer {...props} />
}

/**
 * Kept apart from SiteFooter so that none of this is computed in the first render.
 */
function Footer({ chrome, editing }: Props) {
  const { footer, footerLogo, title, themeOverrides, hrefOf, usable } = chrome
  // Only a missing record ends here. A record whose lists are empty goes on and gets the default
  // columns and legal links.
  if (!footer) return null

  // The first colour that is not null or undefined wins: the footer's own, the theme's, the page's
  // secondary background. The fixed dark colour at the end makes sure that the colours below have
  // a background to be reckoned against.
  const background =
    cssValue(footer.bg) ??
    cssValue(themeOverrides.footer?.background) ??
    cssValue(chrome.pageVars?.['--page-secondary-bg']) ??
    '#0f172a'
  // Without a colour of its own or from the theme, the text takes one that contrasts with the
  // background. Whichever it is goes through readableColor together with that background.
  const text = readableColor(
    cssValue(footer.text_color) ?? cssValue(themeOverrides.footer?.text) ?? contrastTextColor(background),
    background,
  )
  // Falls back to the finished text colour, so an owner who sets only the text's colour gets links
  // that match it.
  const link = readableColor(cssValue(footer.link_color) ?? text, background)
  const words = footerText(footer.text)
  // Parts are named by position because the links carry no ids: the third link of the second
  // column is reported as columnIndex 1 and linkIndex 2. Without a listener the result is
  // undefined and Removable shows the plain part.
  const remove = (item: FooterItem) => editing?.onRemoveFooterItem && (() => editing.onRemoveFooterItem?.(item))
  // Whoever edits the footer sees all of it, under the positions that it is stored in.
  const shown = (links: NavItem[]) => (editing ? links : usable(links))
  // Only links are filtered, never columns: a column keeps its place and title even if none of its
  // links is usable. Filtering while editing would shift the indexes, and a click could then
  // remove the wrong link. If no columns are stored, the indexes count the default ones.
  const columns = (footer.columns.length ? footer.columns : defaultFooterColumns()).map(({ title, links }) => ({
    title,
    links: shown(links),
  }))
  // Falls back on its own, apart from the columns: a footer with stored columns but no legal links
  // still shows the default legal links.
  const legal = shown(footer.legal_links.length ? footer.legal_links : defaultLegalLinks())

  // A link without a label shows its address as stored, not the resolved one, so that it never
  // appears blank while it has an address.
  const linkTo = ({ label, href }: NavItem) => {
    // Resolved before the test for a new tab, which has to judge the address that the link really
    // leads to.
    const target = hrefOf(href)
    return (
      <SiteLink to={target} target={opensNewTab(target) ? '_blank' : undefined}>
        {label || href}
      </SiteLink>
    )
  }

  // The link colour is set twice: as a rule for the anchors in here, and as --page-link-color for
  // whatever inside the footer reads that variable. List entries use their index as key, which is
  // enough as they hold no state of their own.
  return (
    <Box
      component="footer"
      sx={{
        mt: 8,
        px: { xs: 2, sm: 3 },
        py: { xs: 4, md: 6 },
        color: text,
        background,
        '--page-link-color': link,
        '& a': { color: link, textDecoration: 'none' },
        '& a:hover': { textDecoration: 'underline' },
        '& ul': { m: 0, p: 0, listStyle: 'none' },
      }}
    >
      <Box sx={{ maxWidth: 1200, mx: 'auto', display: 'grid', gap: 4 }}>
        <Box sx={{ display: 'flex', flexWrap: 'wrap', justifyContent: 'space-between', alignItems: 'center', gap: 3 }}>
          <Box sx={{ display: 'grid', gap: 1, maxWidth: 640 }}>
            {footerLogo && (
              <Removable label={editing?.texts.removeFooterLogo} onRemove={remove({ type: 'logo' })}>
                <Box component="img" src={footerLogo} alt="" sx={{ height: 48, maxWidth: 200, objectFit: 'contain' }} />
              </Removable>
            )}
            <Typography component="p" sx={{ fontWeight: 700, fontSize: '1.125rem' }}>
              {title}
            </Typography>
            {words && (
              <Removable label={editing?.texts.removeFooterText} onRemove={remove({ type: 'text' })}>
                <Typography sx={{ whiteSpace: 'pre-line' }}>{words}</Typography>
              </Removable>
            )}
          </Box>
          <SocialLinks links={footer.social_links} hrefOf={hrefOf} editing={editing} />
        </Box>
        <Box
          component="nav"
          aria-label="Footer"
          sx={{
            display: 'grid',
            gap: 4,
            gridTemplateColumns: { xs: '1fr', sm: 'repeat(auto-fit, minmax(150px, 1fr))' },
          }}
        >
          {columns.map((column, columnIndex) => (
            <div key={columnIndex}>
              {column.title && (
                <Removable
                  label={editing?.texts.remove(column.title)}
                  onRemove={remove({ type: 'column', columnIndex })}
                >
                  <Typography component="h2" sx={{ mb: 1.5, fontSize: '1rem', fontWeight: 700, color: 'inherit' }}>
                    {column.title}
                  </Typography>
                </Removable>
              )}
              <Box component="ul" sx={{ display: 'grid', gap: 1, fontSize: '0.95rem' }}>
                {column.links.map((entry, linkIndex) => (
                  <li key={linkIndex}>
                    <Removable
                      label={editing?.texts.remove(entry.label)}
                      onRemove={remove({ type: 'column-link', columnIndex, linkIndex })}
                    >
                      {linkTo(entry)}
                    </Removable>
                  </li>
                ))}
              </Box>
            </div>
          ))}
        </Box>
        <Divider sx={{ borderColor: 'currentcolor', opacity: 0.2 }} />
        <Box sx={{ display: 'flex', flexWrap: 'wrap', justifyContent: 'space-between', gap: 2, fontSize: '0.875rem' }}>
          <Box component="ul" sx={{ display: 'flex', flexWrap: 'wrap', columnGap: 3, rowGap: 1 }}>
            {legal.map((entry, index) => (
              <li key={index}>
                <Removable label={editing?.texts.remove(entry.label)} onRemove={remove({ type: 'legal', index })}>
                  {linkTo(entry)}
                </Removable>
              </li>
            ))}
          </Box>
          {footer.show_copyright && <span>{fillCopyright(footer.copyright_text, chrome.copyrightName)}</span>}
        </Box>
      </Box>
    </Box>
  )
}
