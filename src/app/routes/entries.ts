import type { QueryObserverOptions } from '@tanstack/react-query'
import type { ComponentType } from 'react'
import type { PagePlace } from '@/core/ui/PagePlace'

/** What the route table can hand to a screen. */
export interface AppState {
  /** The session token; empty when signed out. */
  token: string
  setToken: (token: string) => void
  /** The tenant whose own domain this is; empty on the platform's hosts. */
  slugOverride: string
}

// biome-ignore lint/suspicious/noExplicitAny: the screen's own hooks know what each query answers
export type FirstQuery = QueryObserverOptions<any, any, any, any, any>

/** A screen may name the queries that its first view needs: a page that opens with it reads them before it is drawn. */
export type ScreenComponent = ComponentType<object> & { firstQueries?: (place: PagePlace) => FirstQuery[] }

export interface ScreenEntry {
  path: string
  screen: string
  load: () => Promise<ScreenComponent>
  props?: (app: AppState) => object
  /** Only for visitors with a stored session; others go to the sign-in page and come back. */
  guarded?: boolean
  children?: RouteEntry[]
}

interface RedirectEntry {
  path: string
  to: string
  guarded?: boolean
  children?: undefined
}

export type RouteEntry = ScreenEntry | RedirectEntry

export const isScreen = (entry: RouteEntry): entry is ScreenEntry => 'screen' in entry

type Props<P> = (app: AppState) => P

/** A path and the screen that it shows, loaded when first visited. */
export function screen<N extends string, P extends object>(
  path: string,
  name: N,
  load: () => Promise<Record<N, ComponentType<P>>>,
  props?: Props<NoInfer<P>>,
): ScreenEntry {
  return { path, screen: name, load: () => load().then((module) => module[name] as ScreenComponent), props }
}

export const redirect = (path: string, to: string): RedirectEntry => ({ path, to })

export const guarded = <E extends RouteEntry>(entry: E): E => ({ ...entry, guarded: true })

export const withSession = ({ token }: AppState) => ({ token })
export const ofTenant = ({ slugOverride }: AppState) => ({ slugOverride })
