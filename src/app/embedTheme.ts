import { createTheme, type Theme } from '@mui/material/styles'
import type { EmbedState } from '@/core/hosts/embed'
import { baseThemeOptions } from '@/core/theme/baseThemeOptions'
import { resolveColor } from '@/core/theme/resolveColor'

const { fontFamily, h4, h5, h6 } = baseThemeOptions.typography

/** Black or white, whichever can be read on the color; white for anything but a six-digit hex color. */
export function contrastText(color = '#1976d2'): string {
  const digits = color.replace('#', '').match(/^([\da-f]{2})([\da-f]{2})([\da-f]{2})$/i)
  if (!digits) return '#fff'
  const [red, green, blue] = digits.slice(1).map((pair) => Number.parseInt(pair, 16)) as [number, number, number]
  return (0.2126 * red + 0.7152 * green + 0.0722 * blue) / 255 > 0.6 ? '#111' : '#fff'
}

/** The look of a page that stands inside another website, in that website's colors and the typeface of the tenant's site. */
export function createEmbedTheme({ primary, text }: EmbedState, direction: Theme['direction']): Theme {
  const main = resolveColor(primary) || '#1976d2'
  const color = { main, light: main, dark: main, contrastText: contrastText(main) }
  return createTheme({
    direction,
    palette: { mode: text === 'dark' ? 'dark' : 'light', primary: color, secondary: color },
    typography: { fontFamily: `var(--korv-font, ${fontFamily})`, h4, h5, h6 },
    components: {
      MuiCssBaseline: { styleOverrides: { ':root': { '--focus-ring': 'currentcolor' } } },
      MuiAppBar: { styleOverrides: { root: { '&.MuiAppBar-colorPrimary': { backgroundColor: main } } } },
      MuiButton: { styleOverrides: { root: { borderRadius: 10 } } },
      MuiDialogTitle: { styleOverrides: { root: { backgroundColor: 'transparent' } } },
    },
  })
}
