import Button from '@mui/material/Button'
import type { SafeStyles } from '@/core/safety/css'
import { SiteLink } from '../shared/SiteLink'
import { opensNewTab } from './siteLinks'
import type { MenuItem } from './siteMenu'
import { signOutTo } from './siteSession'

interface Props {
  item: MenuItem
  /** The nav style's look for the current item and for all others. */
  look: (isCurrent: boolean) => SafeStyles
  fullWidth?: boolean
  onClick?: () => void
}

/** One entry of the site's menu, in the header and in the drawer. */
export function MenuButton({ item, look, ...button }: Props) {
  const { label, href, isCurrent, signsOut } = item
  const shared = { className: 'nav-btn', color: 'inherit', sx: look(isCurrent), ...button } as const
  if (signsOut)
    return (
      <Button {...shared} onClick={() => signOutTo(href)}>
        {label}
      </Button>
    )
  return (
    <Button
      {...shared}
      component={SiteLink}
      to={href}
      target={opensNewTab(href) ? '_blank' : undefined}
      aria-current={isCurrent ? 'page' : undefined}
    >
      {label}
    </Button>
  )
}
