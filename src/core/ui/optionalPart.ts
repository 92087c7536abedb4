import { type ComponentType, lazy } from 'react'

/** A part around the page's content that loads by itself. When its code cannot be loaded, the page does without it. */
export const optionalPart = <P extends object>(load: () => Promise<ComponentType<P>>) =>
  lazy(async () => ({ default: await load().catch((): ComponentType<P> => () => null) }))
