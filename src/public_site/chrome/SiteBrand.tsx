/*
 * Shows the logo, the name or both in one inline row, which is a link on the site and a plain span
 * while editing. Sizes of the logo come from the header's look, and type styles from the nav
 * style. Each of the two parts is wrapped on its own, so that the builder can remove one and leave
 * the other.
 */
import Box from '@mui/material/Box'
import { cssValue } from '@/core/safety/css'
import { SiteLink } from '../shared/SiteLink'
import type { ChromeEditing } from './chromeEditing'
import type { HeaderLook } from './headerLook'
import { Removable } from './Removable'
import type { SiteChrome } from './useSiteChrome'

interface Props {
  chrome: SiteChrome
  look: HeaderLook
  editing?: ChromeEditing
}

/** The site's logo and name, which lead to its first page. */
export function SiteBrand({ chrome, look, editing }: Props) {
  const { address, brand, logo, title, navStyle } = chrome
  // Undefined unless the builder listens for removals, and Removable then adds no button. The
  // handler is read again at the click, hence the second optional call.
  const remove = (type: 'logo' | 'brand-text') =>
    editing?.onRemoveHeaderItem && (() => editing.onRemoveHeaderItem?.({ type }))
  // Beside a name the logo has an empty alt text, so that screen readers do not read the name
  // twice; alone it carries the title. Without a set height, a logo 200 wide may be max(72, 100) =
  // 100 high, and one 60 wide 72, or 40 in a compact header. Below the md breakpoint the name is
  // capped at 20px: a size of 32 shows as 20 there, while 16 stays 16.
  return (
    <Box
      // The builder's buttons cannot stand in a link.
      {...(editing ? { component: 'span' } : { component: SiteLink, to: address.homeHref })}
      sx={{
        display: 'inline-flex',
        alignItems: 'center',
        gap: 1.5,
        minWidth: 0,
        color: 'inherit',
        textDecoration: 'none',
      }}
    >
      {logo && (
        <Removable label={editing?.texts.removeLogo} onRemove={remove('logo')}>
          <Box
            component="img"
            src={logo}
            alt={brand ? '' : title}
            sx={{
              display: 'block',
              flexShrink: 0,
              width: look.logoWidth,
              maxWidth: { xs: brand ? 96 : '50vw', md: 'none' },
              height: look.logoHeight ?? 'auto',
              // A tall logo without a height of its own must not fill the window.
              maxHeight: look.logoHeight ?? Math.max(look.isCompact ? 40 : 72, look.logoWidth / 2),
              objectFit: 'contain',
            }}
          />
        </Removable>
      )}
      {brand && (
        <Removable label={editing?.texts.removeBrandText} onRemove={remove('brand-text')}>
          <Box
            component="span"
            sx={{
              overflowWrap: 'anywhere',
              fontWeight: navStyle.font_weight,
              textTransform: navStyle.text_transform,
              fontFamily: cssValue(navStyle.brand_font_family),
              fontSize: { xs: Math.min(20, navStyle.brand_font_size), md: navStyle.brand_font_size },
              lineHeight: 1.25,
            }}
          >
            {brand}
          </Box>
        </Removable>
      )}
    </Box>
  )
}
