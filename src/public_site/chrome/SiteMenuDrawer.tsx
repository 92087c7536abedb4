/*
 * Shows the whole menu in a drawer that its parent opens and closes. The card colour of the page
 * is laid over a light or dark surface chosen by the theme's mode, and the colours of text and
 * entries are reckoned against that ground. Below the entries come the call to action and the
 * social links. Following an entry or the call to action passes through onClose, so that the
 * drawer does not stay over the next page.
 */
import Close from '@mui/icons-material/Close'
import Box from '@mui/material/Box'
import Drawer from '@mui/material/Drawer'
import IconButton from '@mui/material/IconButton'
import { useTheme } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { menuButtonSx } from '../shared/menuButtonSx'
import { colorOver, readableColor } from '../shared/siteColors'
import { CallToAction } from './CallToAction'
import { MenuButton } from './MenuButton'
import { SocialLinks } from './SocialLinks'
import type { ShownHeaderLook } from './useHeaderLook'
import type { SiteChrome } from './useSiteChrome'

interface Props {
  chrome: SiteChrome
  look: ShownHeaderLook
  open: boolean
  /**
   * The drawer keeps no state of its own: the parent has to set open to false here, or neither the
   * close button nor a click beside the drawer has an effect.
   */
  onClose: () => void
}

/**
 * The browser resolves this, with the near-white as fallback if the page sets no card colour.
 */
const CARD = 'var(--page-card-bg, rgba(255,255,255,0.98))'
/**
 * The gradient is what gets painted; the plain colour stands in for it where a single colour is
 * needed for reckoning. The keys must match the theme's palette modes.
 */
const surfaces = {
  light: { color: '#ffffff', gradient: 'linear-gradient(180deg, rgba(255,255,255,0.98), rgba(248,250,252,0.96))' },
  dark: { color: '#0f172a', gradient: 'linear-gradient(180deg, rgba(15,23,42,0.96), rgba(15,23,42,0.92))' },
}
/** A veil that shows on light and dark surfaces. */
const CURRENT = 'rgba(148,163,184,0.2)'

/** Menu, account and call to action of a narrow window, sliding down from its top. */
export function SiteMenuDrawer({ chrome, look, open, onClose }: Props) {
  const { header, items, account, brand, title, navStyle, hrefOf } = chrome
  const { vars } = look.around
  const surface = surfaces[useTheme().palette.mode]
  // Contrast can only be worked out against one colour, not against layers of gradients, so the
  // page's card colour and the surface's plain one are brought together first.
  const ground = colorOver(vars['--page-card-bg'], surface.color)
  // Under each other, entries need neither shape nor lines to be told apart.
  const button = menuButtonSx({ ...navStyle, variant: 'text', bg_hover: CURRENT, border_radius: 12 }, ground, vars)
  // Starts from the look of an entry that is not current, and marks the current one by the veil
  // alone. The order matters: later properties replace those that menuButtonSx sets. The minimum
  // height of 44 leaves room for a finger.
  const entryLook = (isCurrent: boolean) => ({
    ...button(false),
    justifyContent: 'flex-start',
    minHeight: 44,
    ...(isCurrent && { backgroundColor: CURRENT }),
  })

  // The card colour is written as a gradient of two equal stops because a plain colour may only be
  // the last layer of a CSS background, and here it lies on top. An entry that signs out replaces
  // onClose with its own click handler in MenuButton, so it does not close the drawer. Social
  // links open in a new tab and leave it open. The last box hides itself when it has neither a
  // button nor links, so its padding leaves no gap.
  return (
    <Drawer
      anchor="top"
      open={open}
      onClose={onClose}
      sx={{ zIndex: 'modal' }}
      slotProps={{
        paper: {
          'aria-label': 'Menu',
          sx: {
            borderRadius: 0,
            maxHeight: '100dvh',
            color: readableColor(look.text, ground),
            background: `linear-gradient(${CARD}, ${CARD}), ${surface.gradient}`,
            backdropFilter: 'blur(18px)',
            borderBottom: '1px solid rgba(148,163,184,0.18)',
            boxShadow: '0 16px 36px rgba(15,23,42,0.12)',
          },
        },
      }}
    >
      <Box sx={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between', px: 2, pt: 1.5 }}>
        <Typography component="span" sx={{ fontWeight: 700, color: 'inherit' }}>
          {brand || title}
        </Typography>
        <IconButton color="inherit" aria-label="Close menu" onClick={onClose}>
          <Close />
        </IconButton>
      </Box>
      <Box component="nav" aria-label="Main" sx={{ px: 2, pb: 2 }}>
        <Box component="ul" sx={{ display: 'grid', gap: 0.5, m: 0, p: 0, listStyle: 'none' }}>
          {[...items, ...account].map((item) => (
            <li key={item.key}>
              <MenuButton item={item} look={entryLook} fullWidth onClick={onClose} />
            </li>
          ))}
        </Box>
      </Box>
      <Box sx={{ display: 'grid', gap: 1.5, px: 2, pb: 2, '&:empty': { display: 'none' } }}>
        {look.showsButton && <CallToAction chrome={chrome} fullWidth onClick={onClose} />}
        <SocialLinks links={header.social_links} hrefOf={hrefOf} />
      </Box>
    </Drawer>
  )
}
