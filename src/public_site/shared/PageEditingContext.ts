import { createContext } from 'react'

/** Lays changes over the props of the section that is being drawn. */
export type EditSection = (changes: Record<string, unknown>) => void

/** Set where a section is drawn to be edited: in the builder's canvas, not on the site and not in a preview. */
export const PageEditingContext = createContext<EditSection | null>(null)
