import type { ComponentType } from 'react'
import { preloadable } from './preloadable'

/** A part around the page's content that loads by itself. When its code cannot be loaded, the page does without it. */
export const optionalPart = <P extends object>(load: () => Promise<ComponentType<P>>) => preloadable(load, () => null)
