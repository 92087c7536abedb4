import { createContext } from 'react'

/** True while the platform's header and footer stand around the page. */
export const SiteChromeContext = createContext(false)
