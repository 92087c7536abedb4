import Box from '@mui/material/Box'
import { createTheme, type Theme, ThemeProvider, useTheme } from '@mui/material/styles'
import type { ReactNode } from 'react'

const small = { defaultProps: { size: 'small' } } as const
const text = (fontSize: string, lineHeight: number, fontWeight?: number) => ({
  fontSize,
  lineHeight,
  ...(fontWeight && { fontWeight }),
})

/** The product site's cards glow; cards that stand inside each other all day are flat. */
const flat = ({ theme }: { theme: Theme }) => ({
  backgroundImage: 'none',
  backgroundColor: theme.palette.background.paper,
  borderColor: theme.palette.divider,
  boxShadow: 'none',
})

const themes = new WeakMap<Theme, Theme>()

function backOfficeTheme(outer: Theme): Theme {
  const theme =
    themes.get(outer) ??
    createTheme(outer, {
      typography: {
        h4: text('1.625rem', 1.25, 700),
        h5: text('1.375rem', 1.3, 700),
        h6: text('1.0625rem', 1.4, 700),
        subtitle1: text('0.9375rem', 1.5, 600),
        subtitle2: text('0.875rem', 1.5, 600),
        body1: text('0.9375rem', 1.55),
        body2: text('0.875rem', 1.5),
        overline: { letterSpacing: '0.08em' },
      },
      components: {
        MuiTextField: small,
        MuiFormControl: small,
        MuiAutocomplete: small,
        MuiPickersTextField: small,
        MuiToggleButtonGroup: small,
        MuiTable: small,
        MuiTooltip: { defaultProps: { arrow: true } },
        // A subtitle is a size here, not a place in the outline: headings are made by `Heading`.
        MuiTypography: { defaultProps: { variantMapping: { subtitle1: 'div', subtitle2: 'div' } } },
        MuiCard: { styleOverrides: { root: flat } },
        MuiPaper: { styleOverrides: { outlined: flat } },
        MuiInputLabel: { styleOverrides: { root: { fontWeight: 500, color: outer.palette.text.secondary } } },
        MuiToggleButton: { styleOverrides: { sizeSmall: { paddingInline: 12 } } },
        MuiButton: {
          defaultProps: { disableElevation: true },
          styleOverrides: { sizeSmall: { minHeight: 32, paddingLeft: 10, paddingRight: 10 } },
        },
      },
    })
  themes.set(outer, theme)
  return theme
}

/** The chosen palette, denser and calmer, for screens that are looked at for hours: fields are small by default. */
export const BackOfficeTheme = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme={backOfficeTheme(useTheme())}>
    <Box sx={{ typography: 'body1' }}>{children}</Box>
  </ThemeProvider>
)
