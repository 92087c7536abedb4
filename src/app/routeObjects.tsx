/*
 * Turns the route table into React Router's route objects and loads the code behind an address
 * ahead of drawing it. Each screen entry gets an element to draw and a handle that preloads the
 * same cached component, so what loadScreensAt has fetched is what Screen later renders. The full
 * list is built once per kind of site, then narrowed for each path before matching. Both caches
 * live for as long as the module does.
 */
import { type ReactNode, useContext, useLayoutEffect } from 'react'
import { matchRoutes, Navigate, type RouteObject } from 'react-router'
import { decodeText } from '@/core/decodeText'
import { chosenLanguage, setPageEnglish } from '@/core/i18n/currentLanguage'
import { InEnglish } from '@/core/i18n/InEnglish'
import { loadKitTexts } from '@/core/i18n/readyTexts'
import { type Preloadable, preloadable } from '@/core/ui/preloadable'
import { AppStateContext } from './AppStateContext'
import { MarketingLayout } from './MarketingLayout'
import { OwnWindow } from './OwnWindow'
import { PageNotFound } from './PageNotFound'
import { RequireToken } from './RequireToken'
import { type FirstQuery, isScreen, type RouteEntry, type ScreenComponent, type ScreenEntry } from './routes/entries'
import { type RouteGroup, routeTable, type SiteKind } from './routes/routeTable'

/**
 * Keyed by screen name alone, so a name must stand for one loader and one manner: whichever entry
 * comes first decides both for all later ones.
 */
const lazyScreens = new Map<string, Preloadable<object>>()

/** The theme's code comes beside the screen's, and to nobody else. */
async function inBackOffice(load: () => Promise<ScreenComponent>): Promise<ScreenComponent> {
  // Both imports start at once, so the theme adds no second round trip after the screen's code.
  const [Page, { BackOfficeTheme }] = await Promise.all([load(), import('@/core/theme/BackOfficeTheme')])
  const inTheme = (props: object) => (
    <BackOfficeTheme>
      <Page {...props} />
    </BackOfficeTheme>
  )
  // loadScreensAt reads firstQueries from the loaded component, and the wrapper would hide them if
  // they were not copied over.
  return Object.assign(inTheme, { firstQueries: Page.firstQueries })
}

type Manner = Pick<RouteGroup, 'backOffice' | 'isEnglish'>

/** Paths that show the same screen share one component, so that moving between them keeps the screen's state. */
function lazyScreen({ screen, load }: ScreenEntry, { backOffice, isEnglish }: Manner): Preloadable<object> {
  const known = lazyScreens.get(screen)
  if (known) return known
  const component = preloadable(async () => {
    // There is no window when pages are rendered outside a browser, hence the optional steps.
    globalThis.window?.preloadScreen?.(screen)
    // The texts start loading before the screen's code and are awaited after it, so the two
    // overlap and the screen never appears without them.
    const texts = isEnglish ? undefined : loadKitTexts(chosenLanguage())
    const Page = await (backOffice ? inBackOffice(load) : load())
    await texts
    return Page
  })
  lazyScreens.set(screen, component)
  return component
}

function Screen({ entry, manner }: { entry: ScreenEntry; manner: Manner }) {
  const app = useContext(AppStateContext)
  const isEnglish = Boolean(manner.isEnglish)
  useLayoutEffect(() => setPageEnglish(isEnglish), [isEnglish])
  // Safe to call at every render only because of the cache: a new component each time would
  // remount the screen and lose its state.
  const Component = lazyScreen(entry, manner)
  const screen = <Component {...entry.props?.(app)} />
  return isEnglish ? <InEnglish>{screen}</InEnglish> : screen
}

function routeObject(entry: RouteEntry, manner: Manner): RouteObject {
  const element = isScreen(entry) ? <Screen entry={entry} manner={manner} /> : <Navigate replace to={entry.to} />
  const guarded = entry.guarded ? <RequireToken>{element}</RequireToken> : element
  const shown: ReactNode = manner.backOffice === 'staff' ? <OwnWindow>{guarded}</OwnWindow> : guarded
  // Redirects have no code to fetch and so no handle.
  const handle = isScreen(entry) ? () => lazyScreen(entry, manner).preload() : undefined
  // An empty path, like the first shortcut under '/app', becomes the index route of its parent.
  if (entry.path === '') return { index: true, element: shown, handle }
  // Children inherit only the language. The parent's element already brings the back office's
  // window, which must not be nested.
  const children = entry.children?.map((child) => routeObject(child, { isEnglish: manner.isEnglish }))
  return { path: entry.path, element: shown, handle, children }
}

const objects = new Map<SiteKind, RouteObject[]>()

function allRouteObjects(kind: SiteKind): RouteObject[] {
  const known = objects.get(kind)
  if (known) return known
  const made = routeTable
    .filter(({ only }) => !only || only === kind)
    .flatMap(({ entries, layout, ...manner }): RouteObject[] => {
      const routes = entries.map((entry) => routeObject(entry, manner))
      return layout ? [{ element: <MarketingLayout />, children: routes }] : routes
    })
  // The router ranks a bare '*' below more specific routes, so this shows only when nothing else
  // matches.
  made.push({ path: '*', element: <PageNotFound /> })
  objects.set(kind, made)
  return made
}

const segmentsOf = (path: string) => path.split('/').filter(Boolean)

/** Whether a route may match, as far as the fixed parts of its path and their number tell. */
function mayMatch({ path = '', children }: RouteObject, segments: string[]): boolean {
  const pattern = segmentsOf(path)
  const isOpen = Boolean(children?.length) || pattern.at(-1) === '*'
  const parts = pattern.filter((part) => part !== '*')
  // '/:slug/jobs' has two parts, so it admits ['bella', 'jobs'] but not ['bella', 'jobs', '3'].
  // The segments must already be in lower case.
  return (
    (isOpen ? parts.length <= segments.length : parts.length === segments.length) &&
    parts.every((part, index) => part.startsWith(':') || part.toLowerCase() === segments[index])
  )
}

const possibleRoutes = (routes: RouteObject[], segments: string[]): RouteObject[] =>
  routes.flatMap((route): RouteObject[] => {
    const isFrame = !route.index && route.path === undefined
    // A layout without a path cannot be judged by itself, so its children are sifted instead. The
    // copy leaves the cached list whole for the next path.
    if (isFrame) return [{ ...route, children: possibleRoutes(route.children ?? [], segments) }]
    return route.index || mayMatch(route, segments) ? [route] : []
  })

/** The route table as the router takes it: only what may match the path, since it ranks all that it gets at every render. */
export const routeObjects = (kind: SiteKind, pathname: string) =>
  possibleRoutes(
    allRouteObjects(kind),
    segmentsOf(pathname).map((segment) => decodeText(segment).toLowerCase()),
  )

/**
 * Loads the code of the screens at an address, and tells what their first view reads. A failure is met again, and shown,
 * when the screen is drawn.
 */
export async function loadScreensAt(kind: SiteKind, { pathname, search }: Location): Promise<FirstQuery[]> {
  const matches = matchRoutes(routeObjects(kind, pathname), pathname) ?? []
  // One screen that fails to load must not cost the others their queries, so failures are dropped
  // here instead of rejecting the whole.
  const screens = await Promise.allSettled(
    matches.map(async ({ route, params }) => {
      const screen = (await route.handle?.()) as ScreenComponent | undefined
      return screen?.firstQueries?.({ params, search: new URLSearchParams(search) }) ?? []
    }),
  )
  return screens.flatMap((screen) => (screen.status === 'fulfilled' ? screen.value : []))
}
