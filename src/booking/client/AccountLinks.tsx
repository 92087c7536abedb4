/*
 * Draws the row of links between the account pages, each carrying the tenant's slug along in the
 * query. Inside the portal it leaves out the pages that are tabs there and the link to the portal
 * itself; elsewhere it puts that link first.
 */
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
/**
 * Must name paths just as PAGES does, or a page would show both as a tab and as a link.
 */
const TABS_OF_PORTAL = ['/client/packages', '/client/profile']

interface Props {
  slug: string
  isInPortal?: boolean
}

/** As the portal's own tabs look. */
const tabSx = {
  flex: 'none',
  px: 2,
  py: 1.25,
  fontSize: '0.875rem',
  fontWeight: 600,
  '&:not([aria-current])': { color: 'text.secondary' },
  '&[aria-current]': { boxShadow: 'inset 0 -2px' },
  '&.Mui-focusVisible': { outlineOffset: -2 },
}

/** The ways between the pages of a client's account. */
export function AccountLinks({ slug, isInPortal = false }: Props) {
  const { pathname } = useLocation()
  // Without a slug this is the empty string, so the links are bare paths.
  const query = slug && `?site=${encodeURIComponent(slug)}`
  const links = isInPortal
    ? PAGES.filter(([path]) => !TABS_OF_PORTAL.includes(path))
    : [['/dashboard', 'My Account'] as const, ...PAGES]
  return (
    <Box
      component="nav"
      aria-label="More of your account"
      sx={{ display: 'flex', overflowX: 'auto', borderBottom: 1, borderColor: 'divider' }}
    >
      {links.map(([path, label]) => {
        // The pathname has no query, so it is compared before the slug is added.
        const isCurrent = path === pathname
        return (
          <Link
            key={label}
            component={RouterLink}
            to={path + query}
            aria-current={isCurrent ? 'page' : undefined}
            underline="none"
            sx={tabSx}
          >
            {label}
          </Link>
        )
      })}
    </Box>
  )
}
