import { createContext } from 'react'

/** True where a page is drawn to be edited: in the builder's canvas, not on the site and not in a preview. */
export const PageEditingContext = createContext(false)
