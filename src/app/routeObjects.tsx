import { type ComponentType, type ReactNode, useContext } from 'react'
import { matchRoutes, Navigate, type RouteObject } from 'react-router'
import { decodeText } from '@/core/decodeText'
import { type Preloadable, preloadable } from '@/core/ui/preloadable'
import { AppStateContext } from './AppStateContext'
import { MarketingLayout } from './MarketingLayout'
import { PageNotFound } from './PageNotFound'
import { RequireToken } from './RequireToken'
import { isScreen, type RouteEntry, type ScreenEntry } from './routes/entries'
import { routeTable, type SiteKind } from './routes/routeTable'

const lazyScreens = new Map<string, Preloadable<object>>()

/** The theme's code comes beside the screen's, and to nobody else. */
async function inBackOffice(load: () => Promise<ComponentType<object>>): Promise<ComponentType<object>> {
  const [Page, { BackOfficeTheme }] = await Promise.all([load(), import('@/core/theme/BackOfficeTheme')])
  return (props) => (
    <BackOfficeTheme>
      <Page {...props} />
    </BackOfficeTheme>
  )
}

/** Paths that show the same screen share one component, so that moving between them keeps the screen's state. */
function lazyScreen({ screen, load }: ScreenEntry, backOffice?: boolean): Preloadable<object> {
  const known = lazyScreens.get(screen)
  if (known) return known
  const component = preloadable(() => {
    globalThis.window?.preloadScreen?.(screen)
    return backOffice ? inBackOffice(load) : load()
  })
  lazyScreens.set(screen, component)
  return component
}

function Screen({ entry, backOffice }: { entry: ScreenEntry; backOffice?: boolean }) {
  const app = useContext(AppStateContext)
  const Component = lazyScreen(entry, backOffice)
  return <Component {...entry.props?.(app)} />
}

function routeObject(entry: RouteEntry, backOffice?: boolean): RouteObject {
  const element = isScreen(entry) ? (
    <Screen entry={entry} backOffice={backOffice} />
  ) : (
    <Navigate replace to={entry.to} />
  )
  const shown: ReactNode = entry.guarded ? <RequireToken>{element}</RequireToken> : element
  const handle = isScreen(entry) ? () => lazyScreen(entry, backOffice).preload() : undefined
  if (entry.path === '') return { index: true, element: shown, handle }
  return { path: entry.path, element: shown, handle, children: entry.children?.map((child) => routeObject(child)) }
}

const objects = new Map<SiteKind, RouteObject[]>()

function allRouteObjects(kind: SiteKind): RouteObject[] {
  const known = objects.get(kind)
  if (known) return known
  const made = routeTable
    .filter(({ only }) => !only || only === kind)
    .flatMap(({ entries, layout, backOffice }): RouteObject[] => {
      const routes = entries.map((entry) => routeObject(entry, backOffice))
      return layout ? [{ element: <MarketingLayout />, children: routes }] : routes
    })
  made.push({ path: '*', element: <PageNotFound /> })
  objects.set(kind, made)
  return made
}

const firstSegment = (path: string) => decodeText(path.split('/')[1] ?? '').toLowerCase()

function beginningWith(segment: string, routes: RouteObject[]): RouteObject[] {
  return routes.flatMap((route): RouteObject[] => {
    if (route.index) return [route]
    if (route.path === undefined) return [{ ...route, children: beginningWith(segment, route.children ?? []) }]
    const isOther = /^\/[\w-]+(\/|$)/.test(route.path) && firstSegment(route.path) !== segment
    return isOther ? [] : [route]
  })
}

/** The route table as the router takes it: only what may match the path, since it ranks all that it gets at every render. */
export const routeObjects = (kind: SiteKind, pathname: string) =>
  beginningWith(firstSegment(pathname), allRouteObjects(kind))

/** Loads the code of the screens at a path. A failure is met again, and shown, when the screen is drawn. */
export const loadScreensAt = (kind: SiteKind, pathname: string) =>
  Promise.allSettled((matchRoutes(routeObjects(kind, pathname), pathname) ?? []).map(({ route }) => route.handle?.()))
