import { type ComponentType, Suspense } from 'react'
import { LoadingRows } from './LoadingRows'
import { type Preloadable, preloadable } from './preloadable'

/** A screen that a workspace or a hub shows: a line of a table in `app/hosted`. It takes no props. */
export interface Hosted {
  screen: string
  Component: ComponentType | Preloadable<object>
}

export const hosted = <Name extends string>(
  screen: Name,
  load: () => Promise<Record<Name, ComponentType>>,
): Hosted => ({
  screen,
  Component: preloadable(async () => (await load())[screen]),
})

export function HostedScreen({ of: { Component } }: { of: Hosted }) {
  return (
    <Suspense fallback={<LoadingRows rows={6} />}>
      <Component />
    </Suspense>
  )
}
