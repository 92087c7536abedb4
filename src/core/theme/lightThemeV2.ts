/*
 * Creates one complete MUI theme when the module is loaded, so its importers share the same
 * object. The palette names only main colors, from which `createTheme` works out the lighter,
 * darker and contrast shades. The component styles are callbacks that get this finished theme and
 * pass it to the surface and input helpers, which the base options use as well, here with single
 * numbers instead of pairs.
 */
import { alpha, createTheme } from '@mui/material/styles'
import { nativeDateInputs } from './nativeDateInputs'
import { popupStyles } from './popupStyles'
import { inputBox, inputOutline, surface, tint } from './surfaces'

/**
 * Needed twice: by the typography, and by the `body` rule for text that no MUI component draws.
 */
const fontFamily = '"Inter", system-ui, -apple-system, BlinkMacSystemFont, "SF Pro Text", "Segoe UI", sans-serif'
/**
 * Shared by the palette, the document's ground and the table heads, so that they can't drift
 * apart.
 */
const page = '#F9FAFB'

/**
 * The alternative light theme of the outermost scope. Screens have a theme of their own inside it, so that only its
 * baseline rules show.
 */
export const lightThemeV2 = createTheme({
  palette: {
    mode: 'light',
    primary: { main: '#FF7A3C' },
    secondary: { main: '#4F46E5' },
    text: { primary: '#0F172A', secondary: '#6B7280' },
    divider: '#E5E7EB',
    background: { default: page, paper: '#FFFFFF' },
  },
  shape: { borderRadius: 6 },
  typography: {
    fontFamily,
    h1: { fontSize: 32, fontWeight: 700 },
    h2: { fontSize: 26, fontWeight: 600 },
    h3: { fontSize: 22, fontWeight: 600 },
    h4: { fontSize: 20, fontWeight: 600 },
    h5: { fontSize: 18, fontWeight: 600 },
    subtitle1: { fontSize: 16, fontWeight: 600 },
    subtitle2: { fontSize: 14, fontWeight: 600 },
    body1: { fontSize: 14, lineHeight: 1.5 },
    body2: { fontSize: 13, lineHeight: 1.5 },
    button: { fontWeight: 500, textTransform: 'none' },
  },
  components: {
    ...popupStyles,
    MuiCssBaseline: {
      // A height in percent counts from the parent, so all three elements need it; with a gap in
      // the chain `#root` would shrink to its content. `nativeDateInputs` comes last: a selector
      // it shared with the rules above would replace that whole rule, not merge with it.
      styleOverrides: (theme) => ({
        'html, body, #root': { height: '100%', backgroundColor: page },
        body: { fontFamily, WebkitFontSmoothing: 'antialiased', MozOsxFontSmoothing: 'grayscale' },
        ...nativeDateInputs(theme),
      }),
    },

    MuiPaper: {
      defaultProps: { elevation: 0 },
      styleOverrides: {
        rounded: { borderRadius: 6 },
        // Elevation 0 as the default keeps MUI from adding a numbered shadow beside the one asked
        // for here.
        root: ({ theme }) => ({
          ...surface(theme, { ground: 1.8, top: 7, paper: 93, end: 190, shadow: ['0 10px 30px', 5] }),
          borderRadius: 6,
        }),
        // A color is enough, because MUI gives the outlined variant its line of 1 px.
        outlined: ({ theme }) => ({ borderColor: tint(theme, 8) }),
      },
    },
    MuiCard: {
      defaultProps: { elevation: 0 },
      styleOverrides: {
        // Unlike the plain paper above, a card asks `surface` for a border.
        root: ({ theme }) => ({
          ...surface(theme, { ground: 1.8, top: 6.5, paper: 93, end: 180, border: 8, shadow: ['0 10px 30px', 4.5] }),
          borderRadius: 6,
        }),
      },
    },
    MuiAccordion: {
      styleOverrides: {
        root: ({ theme }) => ({
          ...surface(theme, { ground: 1.8, top: 5.5, paper: 94, end: 150, border: 8, shadow: ['0 8px 24px', 4] }),
          borderRadius: 6,
          '&::before': { display: 'none' },
        }),
      },
    },
    MuiDialog: {
      styleOverrides: {
        paper: ({ theme }) => surface(theme, { top: 8, end: 220, border: 12, shadow: ['0 28px 72px', 24] }),
      },
    },
    MuiDrawer: {
      styleOverrides: {
        // The line stands on the right edge whatever the anchor, so it faces the page for a drawer
        // on the left.
        paper: ({ theme }) => ({
          ...surface(theme, { top: 6.5, end: 260 }),
          borderRight: `1px solid ${tint(theme, 12)}`,
        }),
      },
    },

    MuiButton: {
      defaultProps: { disableElevation: true },
      styleOverrides: {
        root: { borderRadius: 6, minHeight: 40, paddingLeft: 16, paddingRight: 16 },
        sizeSmall: { minHeight: 32, paddingLeft: 12, paddingRight: 12 },
      },
    },
    MuiTabs: {
      styleOverrides: { root: { minHeight: 42 }, indicator: { height: 2, borderRadius: 6 } },
    },
    MuiTab: {
      styleOverrides: {
        // The height equals that of the `MuiTabs` root. MUI's default is 48 for both, and a tab
        // left at that would stretch the bar beyond 42.
        root: ({ theme }) => ({
          minHeight: 42,
          paddingLeft: 16,
          paddingRight: 16,
          color: theme.palette.text.secondary,
          '&.Mui-selected': { color: theme.palette.text.primary, fontWeight: 600 },
        }),
      },
    },
    MuiChip: {
      defaultProps: { size: 'small' },
      styleOverrides: {
        root: { borderRadius: 6, fontSize: 11, height: 24 },
        label: { paddingLeft: 8, paddingRight: 8, fontWeight: 500 },
      },
    },
    MuiTableHead: { styleOverrides: { root: { backgroundColor: page } } },
    MuiTableCell: {
      styleOverrides: {
        head: { fontWeight: 600, fontSize: 12, textTransform: 'uppercase', letterSpacing: '0.08px', color: '#6B7280' },
        body: { fontSize: 13 },
      },
    },
    MuiOutlinedInput: {
      styleOverrides: {
        // Black at 18 % is passed for the outline, where the base options pass the primary color.
        root: ({ theme }) => ({
          ...inputBox(theme, 0.72),
          ...inputOutline(theme, alpha(theme.palette.common.black, 0.18)),
        }),
        notchedOutline: ({ theme }) => ({ borderColor: tint(theme, 13) }),
        input: { padding: '10px 14px', fontSize: 13 },
      },
    },
  },
})
