import { type ComponentType, lazy, Suspense } from 'react'
import { LoadingRows } from './LoadingRows'

/** A screen that a workspace or a hub shows: a line of a table in `app/hosted`. It takes no props. */
export interface Hosted {
  screen: string
  Component: ComponentType
}

export const hosted = <Name extends string>(
  screen: Name,
  load: () => Promise<Record<Name, ComponentType>>,
): Hosted => ({
  screen,
  Component: lazy<ComponentType>(async () => ({ default: (await load())[screen] })),
})

export function HostedScreen({ of: { Component } }: { of: Hosted }) {
  return (
    <Suspense fallback={<LoadingRows label="Loading" rows={6} />}>
      <Component />
    </Suspense>
  )
}
