/*
 * Builds the guarded '/app' branch: an outlet screen whose children all share one redirect screen,
 * with the empty path as the index that answers '/app' itself.
 */
import { guarded, type RouteEntry, screen } from './entries'

const shortcut = (path: string) => screen(path, 'AppShortcutRedirect', () => import('../AppShortcutRedirect'))

/** Short paths that the mobile app's own menu opens. */
export const appShortcutRoutes: RouteEntry[] = [
  guarded({
    ...screen('/app', 'AppOnlyOutlet', () => import('../AppOnlyOutlet')),
    children: [
      shortcut(''),
      shortcut('today'),
      shortcut('calendar'),
      shortcut('shifts'),
      shortcut('bookings'),
      shortcut('more'),
    ],
  }),
]
