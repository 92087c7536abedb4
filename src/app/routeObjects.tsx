import { type ComponentType, lazy, type ReactNode, useContext } from 'react'
import { Navigate, type RouteObject } from 'react-router'
import { AppStateContext } from './AppStateContext'
import { MarketingLayout } from './MarketingLayout'
import { PageNotFound } from './PageNotFound'
import { RequireToken } from './RequireToken'
import { isScreen, type RouteEntry, type ScreenEntry } from './routes/entries'
import { routeTable, type SiteKind } from './routes/routeTable'

const lazyScreens = new Map<string, ComponentType<object>>()

/** Paths that show the same screen share one component, so that moving between them keeps the screen's state. */
function lazyScreen({ screen, load }: ScreenEntry): ComponentType<object> | undefined {
  if (!load) return undefined
  const known = lazyScreens.get(screen)
  if (known) return known
  const component = lazy(async () => ({ default: await load() }))
  lazyScreens.set(screen, component)
  return component
}

function Screen({ entry }: { entry: ScreenEntry }) {
  const app = useContext(AppStateContext)
  const Component = lazyScreen(entry)
  return Component ? <Component {...entry.props?.(app)} /> : <PageNotFound />
}

function routeObject(entry: RouteEntry): RouteObject {
  const element = isScreen(entry) ? <Screen entry={entry} /> : <Navigate replace to={entry.to} />
  const shown: ReactNode = entry.guarded ? <RequireToken>{element}</RequireToken> : element
  if (entry.path === '') return { index: true, element: shown }
  return { path: entry.path, element: shown, children: entry.children?.map(routeObject) }
}

const objects = new Map<SiteKind, RouteObject[]>()

/** The route table as the router takes it, for one kind of site. */
export function routeObjects(kind: SiteKind): RouteObject[] {
  const known = objects.get(kind)
  if (known) return known
  const made = routeTable
    .filter(({ only }) => !only || only === kind)
    .flatMap(({ entries, layout }): RouteObject[] => {
      const routes = entries.map(routeObject)
      return layout ? [{ element: <MarketingLayout />, children: routes }] : routes
    })
  made.push({ path: '*', element: <PageNotFound /> })
  objects.set(kind, made)
  return made
}
