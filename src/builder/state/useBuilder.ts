/*
 * Hands components the builder from the context and lets each of them follow one part of its
 * state.
 */
import { createContext, use, useRef, useSyncExternalStore } from 'react'
import { isSame } from '@/core/merge/merged'
import type { BuilderState } from './builderState'
import type { Builder } from './createBuilder'

export const BuilderContext = createContext<Builder | null>(null)

export function useBuilder(): Builder {
  const builder = use(BuilderContext)
  if (!builder) throw new Error('This control stands outside of a site builder.')
  return builder
}

/** A part of the builder's state. The component is drawn anew only when that part says something else. */
export function useBuilderState<Part>(select: (state: BuilderState) => Part): Part {
  const builder = useBuilder()
  const last = useRef<{ part: Part }>(null)
  return useSyncExternalStore(builder.subscribe, () => {
    const part = select(builder.get())
    // `useSyncExternalStore` compares snapshots by identity. A selector that builds a new object
    // on each call would look like a change every time and could redraw without end, so an equal
    // part is answered with the earlier object.
    if (!last.current || !isSame(last.current.part, part)) last.current = { part }
    return last.current.part
  })
}

export const useIsBusy = () => useBuilderState(({ busy }) => busy)
