/*
 * Turns a row of the palette tables into a finished theme and keeps it for later requests.
 * `buildTheme` merges the row with the base options, swaps in plain surfaces for dark palettes,
 * and finally lets `addReadableShades` adjust the palette in place. Readers go through
 * `themesByName`, whose getters build on first access.
 */
import { createTheme, type Theme, type ThemeOptions } from '@mui/material/styles'
import { baseThemeOptions } from './baseThemeOptions'
import { type DarkSurface, darkSurfaces, paletteDetails, type ThemeName, themePalettes } from './palettes'
import { addReadableShades } from './readableShades'
import { inputOutline } from './surfaces'

/** Replaces the tinted paper and inputs whole. */
function plainSurfaces(paper: string, text: string, look: DarkSurface): ThemeOptions['components'] {
  const { rest, hover } = look.outline
  // Serves cards too, so that the tinted style of a card does not come back over the plain paper.
  const plainPaper = {
    styleOverrides: {
      root: {
        backgroundColor: paper,
        backgroundImage: 'none',
        color: text,
        boxShadow: `0 8px 20px rgba(0,0,0,${look.shadow})`,
        border: `1px solid ${look.border}`,
      },
    },
  }
  const plainInput = {
    styleOverrides: {
      // A function, because `inputOutline` reads the primary text color, which may still change
      // after `createTheme`.
      root: ({ theme }: { theme: Theme }) => ({
        backgroundColor: look.input,
        boxShadow: 'none',
        color: text,
        ...inputOutline(theme, hover),
      }),
      notchedOutline: { borderColor: rest },
    },
  }
  // The spread in `buildTheme` is shallow: each of these four entries replaces the base entry of
  // that name completely, default props included.
  return {
    MuiPaper: plainPaper,
    MuiCard: plainPaper,
    MuiOutlinedInput: plainInput,
    MuiSelect: { styleOverrides: { outlined: { backgroundColor: look.input, boxShadow: 'none' } } },
  }
}

function buildTheme(name: ThemeName) {
  const [mode, primary, secondary, page, paper, text, secondaryText] = themePalettes[name]
  const details = paletteDetails[name]
  const darkSurface = darkSurfaces[name]
  // `details` is spread first, so the later `primary` and `secondary` win and join its shades with
  // `main`. For a light palette `darkSurface` is undefined and spreads to nothing.
  const theme = createTheme({
    ...baseThemeOptions,
    palette: {
      ...details,
      mode,
      primary: { ...details?.primary, main: primary },
      secondary: { ...details?.secondary, main: secondary },
      background: { default: page, paper },
      text: { primary: text, secondary: secondaryText },
    },
    components: { ...baseThemeOptions.components, ...(darkSurface && plainSurfaces(paper, text, darkSurface)) },
  })
  // Has to come after `createTheme`, which derives the `dark` and `contrastText` that this step
  // works from.
  addReadableShades(theme.palette)
  return theme
}

/** The theme of each name. One is built when it is first asked for, since a visit seldom needs a second. */
export const themesByName = Object.create(null) as Readonly<Record<ThemeName, Theme>> &
  Readonly<Record<string, Theme | undefined>>

for (const name of Object.keys(themePalettes) as ThemeName[]) {
  // Declared inside the loop, so each getter has a variable of its own.
  let theme: Theme | undefined
  Object.defineProperty(themesByName, name, {
    enumerable: true,
    // Later reads return the same object, so components that compare themes see no change.
    get() {
      theme ??= buildTheme(name)
      return theme
    },
  })
}
