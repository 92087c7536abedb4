/*
 * Supplies the typography, shape and control styles that MUI takes as theme options, with no
 * palette among them. MUI calls the style callbacks with the finished theme and the control's
 * `ownerState`, so the same options serve light and dark palettes. `controlColor` turns a `color`
 * property into a palette entry, and `lettering` and `filling` make callbacks from that entry's
 * `text` or `fill` shade. Cards, dialogs, accordions, alerts and app bars are built on MUI's
 * Paper, so they start from the Paper style and their own entries override it.
 */
import { alpha, type CSSObject, type Theme, type ThemeOptions } from '@mui/material/styles'
import { controlColor } from './controlColor'
import { marketingTokens } from './marketingTokens'
import { nativeDateInputs } from './nativeDateInputs'
import { popupStyles } from './popupStyles'
import { focusVisible, reachRules } from './reach'
import { inputBox, inputOutline, surface, tint } from './surfaces'

/**
 * `as const` keeps the literal type; a plain `string` would not satisfy `textTransform` in the
 * typography below.
 */
const upperCase = { textTransform: 'uppercase' } as const

/**
 * The large headings grow with the window between two limits. With a root size of 16 px, `h1` is
 * 38.4 px plus 1.6 % of the width: it leaves its minimum of 48 px at 600 px and stops at 56 px
 * from 1100 px on.
 */
const typography = {
  fontFamily: '"Inter", "Plus Jakarta Sans", "Poppins", "Roboto", sans-serif',
  h1: { fontSize: 'clamp(3rem, 2.4rem + 1.6vw, 3.5rem)', fontWeight: 800, lineHeight: 1.05, letterSpacing: '-0.02em' },
  h2: {
    fontSize: 'clamp(2.25rem, 1.8rem + 0.8vw, 2.75rem)',
    fontWeight: 700,
    lineHeight: 1.12,
    letterSpacing: '-0.015em',
  },
  h3: { fontSize: 'clamp(1.75rem, 1.5rem + 0.6vw, 2.25rem)', fontWeight: 700, lineHeight: 1.18 },
  h4: { fontWeight: 700 },
  h5: { fontWeight: 700 },
  h6: { fontWeight: 700 },
  subtitle1: { fontSize: '1.25rem', fontWeight: 500, lineHeight: 1.65 },
  subtitle2: { fontSize: '1.125rem', fontWeight: 500, lineHeight: 1.6 },
  body1: { fontSize: '1.0625rem', lineHeight: 1.72 },
  body2: { fontSize: '0.95rem', lineHeight: 1.65 },
  overline: { fontSize: '0.75rem', fontWeight: 600, letterSpacing: '0.18em', ...upperCase },
  button: { fontWeight: 600, textTransform: 'none', letterSpacing: '0.01em' },
  eyebrow: { fontSize: '0.875rem', fontWeight: 600, letterSpacing: '0.24em', ...upperCase },
  heroSubtitle: { fontSize: '1.25rem', lineHeight: 1.7, maxWidth: '46rem' },
} satisfies ThemeOptions['typography']

type Paletted = Pick<Theme, 'palette'>

/**
 * `color` is unknown because controls also pass values that are no palette entry, such as
 * `inherit`, `default` or nothing; `controlColor` then finds no color.
 */
interface Colored {
  theme: Paletted
  ownerState: { color?: unknown }
}

/** Letters and signs in the readable shade of their color, always or in one state only. */
const lettering =
  (state?: string) =>
  (control: Colored): CSSObject => {
    // May be undefined, for instance for `text.secondary`, which is a path and no key of the
    // palette. Emotion drops undefined values, so the control then keeps the color MUI gave it.
    const color = controlColor(control)?.text
    return state ? { [state]: { color } } : { color }
  }

/** Shapes that carry a label, in the shade on which it can be read. */
const filling =
  (state?: string) =>
  (control: Colored): CSSObject => {
    // The empty object lets a control without a palette color pass: both values are undefined, are
    // dropped, and MUI's own background and lettering stay.
    const { fill, contrastText } = controlColor(control) ?? {}
    // Ground and lettering change together, since `contrastText` has to be read on this very
    // `fill`.
    const style = { backgroundColor: fill, color: contrastText }
    return state ? { [state]: style } : style
  }

/**
 * Disabled controls are left out so that they keep MUI's muted look although they are checked. The
 * second half matters to checkboxes alone; radios and switches have no such state.
 */
const whenChecked = '&.Mui-checked:not(.Mui-disabled), &.MuiCheckbox-indeterminate:not(.Mui-disabled)'
const whenSelected = '&.Mui-selected'

const selectedRow = {
  styleOverrides: {
    // Shared by list buttons and table rows, so that a selection looks the same in both.
    root: ({ theme }: { theme: Paletted }): CSSObject => {
      const { action, mode, primary } = theme.palette
      // In light mode the bracket is false and `main` is taken; in dark mode `primary.text` is, or
      // `main` where the palette has no such shade.
      const seen = (mode === 'dark' && primary.text) || primary.main
      // The opacity comes from the theme in force: inside the back office it is 0.1, so the row
      // shows a tenth of the accent over its ground.
      return { [whenSelected]: { backgroundColor: alpha(seen, action.selectedOpacity) } }
    },
  },
}

/** Surfaces with a color of their own lose the gradient of paper, which would lie over it. */
const plain = { backgroundImage: 'none' }

/** Laid over paper, so that an alert can also float above a page. */
const alertTints: Record<string, string> = {
  info: 'rgba(59, 130, 246, 0.08)',
  warning: 'rgba(245, 158, 11, 0.10)',
  success: 'rgba(34, 197, 94, 0.10)',
  error: 'rgba(239, 68, 68, 0.10)',
}

const outlinedInput = {
  styleOverrides: {
    // `inputOutline` is spread last, so its value holds wherever it shares a key with the lines
    // above.
    root: ({ theme }: { theme: Paletted }): CSSObject => ({
      ...inputBox(theme, 0.7),
      transition: 'box-shadow 0.2s ease, border-color 0.2s ease, background-color 0.2s ease',
      ...inputOutline(theme, theme.palette.primary.main),
    }),
    // The visible border of an outlined field belongs to this inner `fieldset`, not to the root,
    // so its color has to be set here.
    notchedOutline: ({ theme }: { theme: Paletted }): CSSObject => ({
      borderColor: tint(theme, 13),
      borderWidth: 1,
    }),
  },
}

/** All that the palette themes share. Colors are taken from the palette when a control is drawn. */
export const baseThemeOptions = {
  typography,
  shape: { borderRadius: 6 },
  focusVisible,
  marketing: marketingTokens,
  customShadows: marketingTokens.shadows,
  components: {
    ...popupStyles,
    MuiCssBaseline: { styleOverrides: (theme: Paletted) => ({ ...nativeDateInputs(theme), ...reachRules(theme) }) },

    MuiPaper: {
      styleOverrides: {
        // The radius stands after the spread so that nothing from `surface` can replace it. A bare
        // 6 means pixels here; only in `sx` would it be multiplied by `shape.borderRadius`.
        root: ({ theme }) => ({
          ...surface(theme, { ground: 1.8, top: 7, paper: 93, end: 190, border: 7, shadow: ['0 10px 30px', 5.5] }),
          borderRadius: 6,
        }),
      },
    },
    MuiCard: {
      styleOverrides: {
        root: ({ theme }) => ({
          ...surface(theme, { ground: 1.8, top: 6.5, paper: 93, end: 180, border: 8, shadow: ['0 10px 30px', 5] }),
          borderRadius: 6,
        }),
      },
    },
    MuiAccordion: {
      styleOverrides: {
        // The hidden `::before` is the line that MUI draws between stacked accordions; with
        // borders of their own they don't need it.
        root: ({ theme }) => ({
          ...surface(theme, {
            ground: [1.8, 8],
            top: [5.5, 10],
            paper: [94, 88],
            end: 150,
            border: [7, 14],
            shadow: ['0 8px 24px', [4.5, 22]],
          }),
          borderRadius: 6,
          '&::before': { display: 'none' },
        }),
      },
    },
    MuiDialog: {
      styleOverrides: {
        // The style goes to the `paper` slot because the root of a dialog is the layer that covers
        // the whole window.
        paper: ({ theme }) =>
          surface(theme, { top: [8, 16], end: 220, border: [12, 20], shadow: ['0 28px 72px', [24, 55]] }),
      },
    },
    MuiDrawer: {
      styleOverrides: {
        // Only the color is set: MUI itself draws the line, on the side facing the page, for
        // permanent and persistent drawers.
        paper: ({ theme }) => ({
          ...surface(theme, { top: [6.5, 12], end: 260 }),
          borderColor: tint(theme, [12, 20]),
        }),
      },
    },

    MuiButton: {
      styleOverrides: {
        // Sets the CSS variables from which MUI's text, outlined and contained variants take their
        // colors, so one block serves all three. `backOfficeOptions` appends its own root style to
        // this callback, so a change here reaches the back office too unless that style overrides
        // it.
        root: ({ theme, ownerState }) => {
          // Undefined for `color="inherit"`. The check on `color?.text` below then leaves MUI's
          // variables alone, and also keeps `alpha` from being called without a color, on which it
          // throws.
          const color = controlColor({ theme, ownerState })
          return {
            borderRadius: 6,
            paddingLeft: 18,
            paddingRight: 18,
            minHeight: 40,
            transition: 'transform 0.1s ease, box-shadow 0.2s ease, background-color 0.2s',
            ...(color?.text && {
              '--variant-textColor': color.text,
              '--variant-outlinedColor': color.text,
              '--variant-outlinedBorder': alpha(color.text, 0.5),
              '--variant-containedBg': color.fill,
            }),
            '&:hover': {
              '--variant-outlinedBorder': color?.text,
              transform: 'translateY(-1px)',
              boxShadow: `0 10px 24px ${tint(theme, 16)}`,
            },
          }
        },
      },
    },
    MuiChip: {
      styleOverrides: {
        // The ground is the same tint whatever the chip's `color`, which shows in the lettering
        // alone. The default chip names no palette color and falls back to the primary text color;
        // the delete icon inherits whichever was chosen.
        root: ({ theme, ownerState }) => ({
          borderRadius: 6,
          fontWeight: 600,
          border: `1px solid ${tint(theme, [11, 20])}`,
          backgroundColor: tint(theme, [7, 14]),
          color: controlColor({ theme, ownerState })?.text ?? theme.palette.text.primary,
          '&.MuiChip-clickable:hover, &.Mui-focusVisible': { backgroundColor: tint(theme, [14, 24]) },
          '& .MuiChip-deleteIcon, & .MuiChip-deleteIcon:hover': { color: 'inherit' },
        }),
        label: { paddingLeft: 10, paddingRight: 10 },
      },
    },
    MuiAlert: {
      styleOverrides: {
        root: { borderRadius: 6, ...plain },
        // `color` wins over `severity`, and `success` is MUI's own default. With
        // `severity="error"` the red at 10 % becomes a gradient between two equal stops, a flat
        // layer over opaque paper.
        standard: ({ theme, ownerState }) => {
          // Undefined for a color outside the table; no image is then set here, and the `none`
          // from the root style stays.
          const soft = alertTints[String(ownerState.color ?? ownerState.severity ?? 'success')]
          return {
            backgroundColor: theme.palette.background.paper,
            backgroundImage: soft && `linear-gradient(${soft}, ${soft})`,
          }
        },
      },
    },
    MuiAppBar: {
      styleOverrides: { root: (bar) => ({ ...plain, '--AppBar-background': controlColor(bar)?.fill }) },
    },
    MuiSnackbarContent: { styleOverrides: { root: plain } },
    MuiTab: {
      styleOverrides: {
        // The selected tab takes the same shade as the indicator in `MuiTabs`; change both
        // together.
        root: ({ theme }) => ({
          borderRadius: 6,
          textTransform: 'none',
          fontWeight: 600,
          '&:hover': { backgroundColor: tint(theme, 7) },
          '&.Mui-selected': { backgroundColor: tint(theme, 10), color: theme.palette.primary.text },
        }),
      },
    },
    MuiTabs: { styleOverrides: { indicator: ({ theme }) => ({ backgroundColor: theme.palette.primary.text }) } },

    MuiOutlinedInput: outlinedInput,
    MuiSelect: {
      styleOverrides: {
        outlined: { borderRadius: 6, backgroundColor: 'transparent', boxShadow: '0 1px 2px rgba(15,23,42,0.02)' },
      },
    },
    MuiInputLabel: {
      styleOverrides: { root: ({ theme }) => ({ fontWeight: 600, color: theme.palette.text.primary }) },
    },
    MuiFormLabel: {
      styleOverrides: {
        // Both states weigh the same in CSS, so the later one wins: a field that has the focus and
        // an error shows the error color. The order must stay.
        root: (label) => ({
          ...lettering('&.Mui-focused')(label),
          '&.Mui-error': { color: label.theme.palette.error.text },
        }),
      },
    },
    MuiFormHelperText: {
      styleOverrides: {
        // Here too the order decides: a disabled field with an error shows its helper text in the
        // secondary color.
        root: ({ theme }) => ({
          '&.Mui-error': { color: theme.palette.error.text },
          '&.Mui-disabled': { color: theme.palette.text.secondary },
        }),
      },
    },

    MuiInputBase: {
      styleOverrides: {
        // MUI fades placeholders by opacity; without the 1 the secondary color would be thinned
        // once more and be harder to read.
        input: ({ theme }) => ({ '&::placeholder': { color: theme.palette.text.secondary, opacity: 1 } }),
      },
    },

    MuiTypography: { styleOverrides: { root: lettering() } },
    MuiLink: { styleOverrides: { root: { textDecorationColor: 'currentColor' } } },
    MuiIconButton: { styleOverrides: { root: lettering() } },
    MuiSvgIcon: { styleOverrides: { root: lettering() } },
    MuiCircularProgress: { styleOverrides: { root: lettering() } },
    MuiSlider: { styleOverrides: { root: lettering() } },
    MuiCheckbox: { styleOverrides: { root: lettering(whenChecked) } },
    MuiRadio: { styleOverrides: { root: lettering(whenChecked) } },
    MuiSwitch: { styleOverrides: { switchBase: lettering(whenChecked) } },
    MuiToggleButton: {
      styleOverrides: {
        // The default color `standard` is no palette entry, so `lettering` adds nothing and MUI's
        // own color for the selected state holds, its selector being more specific than the plain
        // color here.
        root: (button) => ({ color: button.theme.palette.text.secondary, ...lettering(whenSelected)(button) }),
      },
    },
    MuiPaginationItem: { styleOverrides: { root: filling(whenSelected) } },
    MuiBadge: { styleOverrides: { badge: filling() } },
    MuiFab: { styleOverrides: { root: filling() } },
    MuiLinearProgress: { styleOverrides: { bar: filling() } },
    MuiListItemButton: selectedRow,
    MuiTableRow: selectedRow,
  },
} satisfies ThemeOptions
