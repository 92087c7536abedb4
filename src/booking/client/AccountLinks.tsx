import Box from '@mui/material/Box'
import Link from '@mui/material/Link'
import { Link as RouterLink, useLocation } from 'react-router'

const PAGES = [
  ['/client/bookings', 'Booking History'],
  ['/client/packages', 'Packages'],
  ['/client/payments', 'Payment Methods'],
  ['/client/reviews', 'Reviews'],
  ['/client/profile', 'Profile'],
  ['/client/support', 'Help Center'],
] as const
const TABS_OF_PORTAL = ['/client/packages', '/client/profile']

interface Props {
  slug: string
  isInPortal?: boolean
}

/** The ways between the pages of a client's account. */
export function AccountLinks({ slug, isInPortal = false }: Props) {
  const { pathname } = useLocation()
  const query = slug && `?site=${encodeURIComponent(slug)}`
  const links = isInPortal
    ? PAGES.filter(([path]) => !TABS_OF_PORTAL.includes(path))
    : [['/dashboard', 'My Account'] as const, ...PAGES]
  return (
    <Box
      component="nav"
      aria-label="More of your account"
      sx={{ display: 'flex', flexWrap: 'wrap', columnGap: 2.5, rowGap: 1 }}
    >
      {links.map(([path, label]) => {
        const isCurrent = path === pathname
        return (
          <Link
            key={label}
            component={RouterLink}
            to={path + query}
            aria-current={isCurrent ? 'page' : undefined}
            underline={isCurrent ? 'always' : 'hover'}
            sx={{ py: 0.5, fontWeight: isCurrent ? 700 : 400 }}
          >
            {label}
          </Link>
        )
      })}
    </Box>
  )
}
