/*
 * Draws the frame that console pages are shown in: a bar on top, navigation at the side or in a
 * drawer on narrow screens, the routed page in an `Outlet`, and a guide dialog. The guide opens
 * from the bar's button or from a window event, which lets a page open it without a prop or
 * context. Logging out first asks whether the page may be left, then hands over to the owner's
 * `onLogout`.
 */
import MenuIcon from '@mui/icons-material/Menu'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Drawer from '@mui/material/Drawer'
import IconButton from '@mui/material/IconButton'
import Typography from '@mui/material/Typography'
import { type ReactNode, Suspense, useEffect, useState } from 'react'
import { Outlet, useLocation } from 'react-router'
import { forgetTyped } from '@/core/tabMap'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { useIsNarrow } from '@/core/ui/layout/useIsNarrow'
import { mayLeavePage } from '@/core/ui/leaveQuestions'
import { Muted } from '@/core/ui/Muted'
import { ConsoleNav, type NavItem } from './ConsoleNav'
import { GuideDialog } from './GuideDialog'

/** The window events by which a page opens its frame's guide. */
export type HelpEvent = 'admin:help' | 'sales:help'

interface Props {
  title: string
  /**
   * Shown in the order given, and every entry passed is shown; leaving out what a person may not
   * see is up to the caller.
   */
  navigation: readonly NavItem[]
  /** Leaves the current page's entry unmarked. */
  plainNavigation?: boolean
  /** Who is signed in. */
  account?: string
  /**
   * `event` must be the name the frame's pages dispatch through `openGuide`; with another one
   * their Help buttons do nothing, while the bar's button still works.
   */
  guide: { title: string; content: string; event: HelpEvent }
  onLogout: () => void
  /** Stands above every page. */
  notice?: ReactNode
}

/**
 * In pixels. The side navigation takes its sticky offset and its height from this as well, so bar
 * and navigation stay flush when it changes.
 */
const BAR_HEIGHT = 56
const NAV_WIDTH = 232

const barSx = {
  position: 'sticky',
  top: 0,
  zIndex: 'appBar',
  display: 'flex',
  alignItems: 'center',
  gap: { xs: 0, sm: 1 },
  height: BAR_HEIGHT,
  px: { xs: 0.5, md: 3 },
  bgcolor: 'background.paper',
  borderBottom: 1,
  borderColor: 'divider',
}

/**
 * Fills the window below the bar and scrolls by itself, so a long navigation stays reachable
 * however far the page has scrolled.
 */
const sideSx = {
  position: 'sticky',
  top: BAR_HEIGHT,
  flex: 'none',
  width: NAV_WIDTH,
  height: `calc(100vh - ${BAR_HEIGHT}px)`,
  overflowY: 'auto',
  bgcolor: 'background.paper',
  borderInlineEnd: 1,
  borderColor: 'divider',
}

/** Top bar, side navigation and guide around the child routes of the admin console or the reps' portal. */
export function ConsoleFrame({ title, navigation, plainNavigation, account, guide, onLogout, notice }: Props) {
  const isSmall = useIsNarrow('md')
  const [isGuideOpen, setIsGuideOpen] = useState(false)
  // The browser's Back closes it too.
  const { key: place } = useLocation()
  // The menu remembers the history entry it belongs to. The key changes with each navigation, even
  // to the same path, so choosing the current page closes the menu as well.
  const [menu, setMenu] = useState({ place, isOpen: false })
  // Setting state during rendering makes React render again at once, before the open drawer could
  // appear over the new page. The comparison ends this after one round; without it the component
  // would loop.
  if (menu.place !== place) setMenu({ place, isOpen: false })
  const closeMenu = () => setMenu({ place, isOpen: false })

  async function logOut() {
    // Whoever decides to stay keeps everything: nothing is forgotten and the session goes on.
    if (!(await mayLeavePage())) return
    // Has to come before `onLogout`, which may leave the page, as the admin shell's does by
    // replacing the address.
    forgetTyped()
    onLogout()
  }

  // Depends on the event's name, not on the `guide` object, so a caller that builds a new object
  // on each render does not cause a new subscription. The cleanup keeps one press from being
  // handled by a frame that is gone.
  useEffect(() => {
    const open = () => setIsGuideOpen(true)
    window.addEventListener(guide.event, open)
    return () => window.removeEventListener(guide.event, open)
  }, [guide.event])

  return (
    <>
      <Box component="header" sx={barSx}>
        {isSmall && (
          <IconButton aria-label="Open menu" onClick={() => setMenu({ place, isOpen: true })}>
            <MenuIcon />
          </IconButton>
        )}
        <Typography noWrap sx={{ flex: 1, fontWeight: 800, fontSize: { xs: 14, sm: 17 } }}>
          {title}
        </Typography>
        {!isSmall && <Muted noWrap>{account}</Muted>}
        <Button size="small" sx={{ minWidth: 0 }} onClick={() => setIsGuideOpen(true)}>
          Help
        </Button>
        <Button size="small" onClick={logOut}>
          Logout
        </Button>
      </Box>
      <Box sx={{ display: 'flex' }}>
        {isSmall ? (
          <Drawer
            open={menu.isOpen}
            onClose={closeMenu}
            slotProps={{ paper: { 'aria-label': 'Menu', sx: { width: NAV_WIDTH + 32, borderRadius: 0 } } }}
          >
            {account && <Muted sx={{ px: 3, pt: 2.5, overflowWrap: 'anywhere' }}>{account}</Muted>}
            <ConsoleNav items={navigation} isPlain={plainNavigation} onChoose={closeMenu} />
          </Drawer>
        ) : (
          <Box sx={sideSx}>
            <ConsoleNav items={navigation} isPlain={plainNavigation} />
          </Box>
        )}
        <Box component="main" sx={{ flex: 1, minWidth: 0, p: { xs: 1.5, sm: 2, lg: 3 } }}>
          {notice && <Box sx={{ mb: 2 }}>{notice}</Box>}
          <Suspense fallback={<LoadingRows label="Loading" rows={6} />}>
            <Outlet />
          </Suspense>
        </Box>
      </Box>
      <GuideDialog
        open={isGuideOpen}
        onClose={() => setIsGuideOpen(false)}
        title={guide.title}
        content={guide.content}
      />
    </>
  )
}
