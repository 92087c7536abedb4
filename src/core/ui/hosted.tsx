import { type ComponentType, lazy, Suspense } from 'react'
import { EmptyState } from './EmptyState'
import { LoadingRows } from './LoadingRows'

/** A screen that a workspace or a hub shows: a line of a table in `app/hosted`. It takes no props. */
export interface Hosted {
  screen: string
  /** Absent while the screen is not built. */
  Component?: ComponentType
}

export const hosted = <Name extends string>(
  screen: Name,
  load: () => Promise<Record<Name, ComponentType>>,
): Hosted => ({
  screen,
  Component: lazy<ComponentType>(async () => ({ default: (await load())[screen] })),
})

export const unbuilt = (screen: string): Hosted => ({ screen })

export function HostedScreen({ of: { Component } }: { of: Hosted }) {
  if (!Component) return <EmptyState>This screen is not available yet.</EmptyState>
  return (
    <Suspense fallback={<LoadingRows label="Loading" rows={6} />}>
      <Component />
    </Suspense>
  )
}
