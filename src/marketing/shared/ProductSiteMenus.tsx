/*
 * Draws the product site's navigation: two buttons that each open a two-column menu, and a plain
 * link to the prices. The texts of the current language feed `siteMenus`, whose four lists are
 * shared out in pairs between the two buttons. Each button keeps its own open state, so neither
 * knows about the other, and hands its lists on to `MegaMenu`.
 */
import AutoAwesomeOutlined from '@mui/icons-material/AutoAwesomeOutlined'
import ExpandMore from '@mui/icons-material/ExpandMore'
import MenuBookOutlined from '@mui/icons-material/MenuBookOutlined'
import PaidOutlined from '@mui/icons-material/PaidOutlined'
import Button from '@mui/material/Button'
import { type ReactNode, useState } from 'react'
import { marketingUrl } from '@/core/hosts/origins'
import { landingNavTexts } from '@/core/i18n/resources/en/landing.nav'
import { useTexts } from '@/core/i18n/useTexts'
import { MegaMenu } from './MegaMenu'
import { type SiteMenuItem, siteMenus } from './siteShellConstants'

/** The way through the marketing site: two menus and the prices. */
export function ProductSiteMenus() {
  const texts = useTexts(landingNavTexts)
  const menus = siteMenus(texts)
  return (
    <>
      <MenuButton
        label={texts.product}
        icon={<AutoAwesomeOutlined />}
        items={menus.product}
        rightTitle={texts.platform}
        rightItems={menus.platform}
      />
      <MenuButton
        label={texts.resources}
        icon={<MenuBookOutlined />}
        items={menus.resources}
        rightTitle={texts.integrations}
        rightItems={menus.integrations}
      />
      <Button color="inherit" href={marketingUrl('/en/pricing')} startIcon={<PaidOutlined />}>
        {texts.pricing}
      </Button>
    </>
  )
}

interface MenuButtonProps {
  /**
   * Used twice: as the text of the button and as the heading of the menu's left column.
   */
  label: string
  icon: ReactNode
  items: SiteMenuItem[]
  rightTitle: string
  rightItems: SiteMenuItem[]
}

function MenuButton({ label, icon, items, rightTitle, rightItems }: MenuButtonProps) {
  // The button element serves as both the open flag and the place where the menu hangs, so the two
  // cannot disagree. The first click stores the button, a second click or the menu's `onClose`
  // puts back null. `currentTarget` is the button itself even when the click lands on its icon.
  const [anchor, setAnchor] = useState<HTMLElement | null>(null)
  const isOpen = anchor !== null
  return (
    <>
      <Button
        color="inherit"
        startIcon={icon}
        endIcon={<ExpandMore sx={{ transition: 'transform 0.2s', rotate: isOpen ? '180deg' : 'none' }} />}
        aria-expanded={isOpen}
        onClick={({ currentTarget }) => setAnchor(isOpen ? null : currentTarget)}
        sx={{ backgroundColor: isOpen ? 'action.selected' : undefined }}
      >
        {label}
      </Button>
      <MegaMenu
        open={isOpen}
        anchorEl={anchor}
        onClose={() => setAnchor(null)}
        leftTitle={label}
        leftItems={items}
        rightTitle={rightTitle}
        rightItems={rightItems}
      />
    </>
  )
}
