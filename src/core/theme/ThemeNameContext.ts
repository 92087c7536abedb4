import { createContext } from 'react'
import type { ThemeName } from './palettes'

interface ThemeChoice {
  /** As the browser kept it, so perhaps no `ThemeName`: then the `cool` theme shows. */
  themeName: string
  setThemeName: (name: ThemeName) => void
}

export const ThemeNameContext = createContext<ThemeChoice>({ themeName: 'cool', setThemeName: () => {} })
