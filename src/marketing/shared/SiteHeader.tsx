/*
 * Draws the sticky bar with the logo, the navigation, the language choice and the session's
 * buttons. From the token and the path it works out whether someone is signed in and whether they
 * are on an application page, and these two facts choose between settings pills and product menus
 * and between logout and login. Below the `md` breakpoint the middle and right parts give way to a
 * button that opens the drawer, which gets the same two facts and the same `logout`.
 */
import Logout from '@mui/icons-material/Logout'
import Menu from '@mui/icons-material/Menu'
import AppBar from '@mui/material/AppBar'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import IconButton from '@mui/material/IconButton'
import { Suspense, useState } from 'react'
import { Link, useLocation } from 'react-router'
import { marketingUrl } from '@/core/hosts/origins'
import { MARKETING_PATHS } from '@/core/hosts/paths'
import { landingNavTexts } from '@/core/i18n/resources/en/landing.nav'
import { useTexts } from '@/core/i18n/useTexts'
import { browser } from '@/core/platform/browser'
import { forgetToken } from '@/core/session/storedSession'
import { lazyDialog } from '@/core/ui/lazyDialog'
import { mayLeavePage } from '@/core/ui/leaveQuestions'
import { KorvantaLogo } from './KorvantaLogo'
import { LanguageSelect } from './LanguageSelect'
import { ProductSiteMenus } from './ProductSiteMenus'
import { SettingsPills } from './SettingsPills'
import { SignedInLinks } from './SignedInLinks'

/**
 * The dynamic import lets the bundler keep the drawer apart from the header's own code. `Suspense`
 * has no fallback, so the bar stays as it is until the drawer is there.
 */
const SiteMobileDrawer = lazyDialog(async () => (await import('./SiteMobileDrawer')).SiteMobileDrawer)

/** The bar above the marketing site and, on the web, above the application's own pages. */
export function SiteHeader({ token }: { token: string }) {
  const texts = useTexts(landingNavTexts)
  const { pathname } = useLocation()
  const [drawerOpen, setDrawerOpen] = useState(false)
  const signedIn = token !== ''
  // Only the start of the path is compared: `/manager/dashboard` counts and `/about` does not. A
  // signed-out visitor gets the product menus on any path.
  const onAppPath = signedIn && /^\/(manager|employee|recruiter)/.test(pathname)

  /** The page loads anew, so that nothing private is left in it. */
  async function logout() {
    // Asked first, so that a user who decides to stay keeps both the session and the page.
    if (!(await mayLeavePage())) return
    // Must come before the page is opened, or the fresh page would still find the token and start
    // signed in.
    forgetToken()
    // From `/about` the user returns to `/about`, from `/manager/dashboard` to `/login`. Only the
    // path is passed on, without query or hash.
    browser.open(MARKETING_PATHS.has(pathname) ? pathname : '/login')
  }

  return (
    <AppBar position="sticky" color="inherit" elevation={0} sx={barStyle}>
      <Box
        component="a"
        href={marketingUrl('/en')}
        dir="ltr"
        sx={{
          height: { xs: 44, md: 56 },
          // Where the bar is full, the product's sign stands without its name.
          width: { md: signedIn ? 46 : 'auto', lg: 'auto' },
          overflow: 'hidden',
          flex: 'none',
          color: 'text.primary',
        }}
      >
        <KorvantaLogo />
      </Box>

      <Box component="nav" aria-label={texts.menu.main} sx={{ ...wideOnly, flex: 1, justifyContent: 'center' }}>
        {onAppPath ? <SettingsPills /> : <ProductSiteMenus />}
      </Box>

      <Box sx={wideOnly}>
        {signedIn && <SignedInLinks color="inherit" sx={{ width: { md: 'min-content', lg: 'auto' } }} />}
        <LanguageSelect />
        {signedIn ? (
          <Button variant="outlined" startIcon={<Logout />} onClick={logout} sx={{ borderRadius: 99, flex: 'none' }}>
            {texts.logout}
          </Button>
        ) : (
          <>
            <Button component={Link} to="/login" color="inherit">
              {texts.login}
            </Button>
            <Button component={Link} to="/register" variant="contained" sx={{ borderRadius: 99 }}>
              {texts.startTrial}
            </Button>
          </>
        )}
      </Box>

      <IconButton
        aria-label={texts.menu.toggle}
        aria-expanded={drawerOpen}
        onClick={() => setDrawerOpen(!drawerOpen)}
        sx={{ display: { md: 'none' }, marginInlineStart: 'auto' }}
      >
        <Menu />
      </IconButton>
      {drawerOpen && (
        <Suspense>
          <SiteMobileDrawer
            open
            onClose={() => setDrawerOpen(false)}
            signedIn={signedIn}
            onAppPath={onAppPath}
            onLogout={logout}
          />
        </Suspense>
      )}
    </AppBar>
  )
}

/**
 * `borderBottomWidth` has to follow `borderWidth`, which would otherwise set the lower line back
 * to zero as well.
 */
const barStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 1,
  minHeight: 56,
  px: { xs: 1, md: 2 },
  backgroundColor: 'background.paper',
  backgroundImage: 'none',
  color: 'text.primary',
  borderRadius: 0,
  borderWidth: 0,
  borderBottomWidth: 1,
  boxShadow: 'none',
} as const

/**
 * Hides its box below `md`, exactly where the menu button appears. Both must switch at the same
 * breakpoint, or a window would show both or neither. Between `md` and `lg` the buttons inside
 * shrink in padding and type to fit the bar.
 */
const wideOnly = {
  display: { xs: 'none', md: 'flex' },
  alignItems: 'center',
  gap: 0.5,
  '& .MuiButton-root': { px: { md: 1, lg: 1.25 }, fontSize: { md: '0.8125rem', lg: '0.875rem' }, lineHeight: 1.3 },
} as const
