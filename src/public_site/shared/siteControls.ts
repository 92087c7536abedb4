/*
 * Supplies the MUI style overrides for the controls on a tenant's pages. Colors are mostly CSS
 * variables that a page can set, with fallbacks to the theme's palette or to a share of the
 * current text color. Small helpers build these texts, and the override functions choose among
 * them by the variant, color or severity in `ownerState`. The browser resolves the variables at
 * the element itself, so a page can recolor its controls without another theme.
 */
import { alpha, type CSSObject, type Theme, type ThemeOptions } from '@mui/material/styles'
import { controlColor } from '@/core/theme/controlColor'

/**
 * The part of MUI's override arguments that the helpers read. The `unknown` fields let one type
 * serve components whose variants and colors differ.
 */
interface Control {
  theme: Pick<Theme, 'palette'>
  ownerState: { variant?: unknown; color?: unknown; severity?: unknown }
}

const FILL = 'var(--page-btn-bg, var(--korv-primary))'
/**
 * Without a hover color of its own, the page's fill stays the same under the pointer.
 */
const HOVER = `var(--page-btn-bg-hover, ${FILL})`
/** A share of the text's color, whatever the control stands on: the page, a card or a dialog. */
const faint = (share: number) => `color-mix(in srgb, currentcolor ${share}%, transparent)`
const EDGE = `var(--page-border-color, ${faint(16)})`
/** The font of the page, which a page's style may choose apart from the theme. */
const inherited: CSSObject = { fontFamily: 'inherit' }

/** The fill's color for letters and lines, or a shade of it that can be read. */
const ink = ({ theme }: Control) => `var(--page-btn-bg, ${theme.palette.primary.text ?? 'var(--korv-primary)'})`
/**
 * Tries the page's link color, then its button color, then the theme's readable primary shade, and
 * last the plain primary color.
 */
const link = (control: Control) => `var(--page-link-color, ${ink(control)})`
/**
 * Meant for letters on the fill; letters on the page's own ground take `ink` instead.
 */
const label = ({ theme }: Control) => `var(--page-btn-color, ${theme.palette.primary.contrastText})`
const focusRing: CSSObject = { outline: `2px solid var(--page-focus-ring, ${FILL})`, outlineOffset: 2 }

const filledButton = (control: Control): CSSObject => {
  // Repeated in the disabled state, where MUI's own gray would otherwise replace both colors; the
  // opacity alone then marks the button as disabled.
  const colors = { backgroundColor: FILL, color: label(control) }
  return {
    ...colors,
    boxShadow: 'var(--page-btn-shadow, 0 16px 32px rgba(15,23,42,0.16))',
    '&:hover': { backgroundColor: HOVER },
    '&.Mui-disabled': { ...colors, opacity: 0.6 },
  }
}

const outlinedButton = (control: Control): CSSObject => ({
  borderColor: ink(control),
  color: ink(control),
  '&:hover': { borderColor: HOVER, backgroundColor: 'var(--page-btn-bg-soft, rgba(15,23,42,0.12))' },
})

/** A warning color of the theme itself, in the shades that can be read. */
const ownShades = (control: Control): CSSObject => {
  // When `controlColor` gives nothing, the values below are undefined. Such declarations are left
  // out, and MUI's own colors stay.
  const { text, fill } = controlColor(control) ?? {}
  return {
    '--variant-textColor': text,
    '--variant-outlinedColor': text,
    '--variant-outlinedBorder': text,
    '--variant-containedBg': fill,
  }
}

/**
 * Takes the letters' color from the surroundings, so `ground` should be a faint tint. Links that
 * look like buttons are exempt from the link color, which would override their label.
 */
const notice = (control: Control, ground: string, sign = FILL): CSSObject => ({
  ...inherited,
  backgroundColor: ground,
  color: 'inherit',
  borderRadius: 'var(--page-card-radius, 12px)',
  border: `1px solid ${EDGE}`,
  '& .MuiAlert-icon': { color: sign },
  '& a:not(.MuiButton-root)': { color: link(control), textDecoration: 'underline' },
})

const faulty = ({ theme }: Pick<Control, 'theme'>): CSSObject => ({
  '&.Mui-error': { color: theme.palette.error.text },
})

/** Buttons, chips, tabs and notices of a tenant's pages, in the colors that the page's style names. */
export const siteControls: ThemeOptions['components'] = {
  MuiButton: {
    styleOverrides: {
      // A primary button takes the page's colors by its variant; a button of another color, such
      // as "error", gets the theme's shades through variables. Contained buttons skip the faint
      // disabled look, since `filledButton` brings its own for the primary one.
      root: (control) => {
        const { variant = 'text', color = 'primary' } = control.ownerState
        const byVariant = {
          contained: filledButton(control),
          outlined: outlinedButton(control),
          text: { color: ink(control) },
        }
        return {
          ...inherited,
          textTransform: 'none',
          fontWeight: 600,
          borderRadius: 'var(--page-btn-radius, 12px)',
          ...(variant !== 'contained' && { '&.Mui-disabled': { borderColor: EDGE, color: faint(50) } }),
          ...(color === 'primary' ? byVariant[variant as keyof typeof byVariant] : ownShades(control)),
          '&.Mui-focusVisible': focusRing,
        }
      },
    },
  },
  MuiChip: {
    styleOverrides: {
      // The order of the spreads matters: an outlined chip that is not primary ends with the
      // neutral edge and the inherited color, whatever its color. A filled chip in a color such as
      // "error" matches no condition and keeps MUI's colors.
      root: (control) => {
        const { variant, color } = control.ownerState
        const isOutlined = variant === 'outlined'
        const colors = isOutlined
          ? { borderColor: ink(control), color: ink(control) }
          : { backgroundColor: FILL, color: label(control) }
        return {
          ...inherited,
          borderRadius: 999,
          ...(color === 'primary' && colors),
          ...(color === 'default' && { color: 'inherit', backgroundColor: isOutlined ? undefined : faint(10) }),
          ...(color !== 'primary' && isOutlined && { borderColor: EDGE, color: 'inherit' }),
        }
      },
    },
  },
  MuiIconButton: {
    styleOverrides: {
      // Icon buttons with a named color keep the one that MUI gives them.
      root: ({ ownerState: { color = 'default' } }) => (color === 'default' ? { color: 'inherit' } : {}),
    },
  },
  MuiInputBase: { styleOverrides: { root: { ...inherited, color: 'inherit' } } },
  MuiOutlinedInput: {
    styleOverrides: {
      // The hover rule leaves out faulty and focused fields, whose borders would otherwise lose
      // their meaning under the pointer.
      root: (control) => ({
        '&:hover:not(.Mui-error, .Mui-focused) .MuiOutlinedInput-notchedOutline': { borderColor: 'currentcolor' },
        '&.Mui-focused:not(.Mui-error) .MuiOutlinedInput-notchedOutline': { borderColor: ink(control) },
      }),
      notchedOutline: { borderColor: faint(30) },
    },
  },
  MuiLink: {
    styleOverrides: {
      root: (control) => ({
        textUnderlineOffset: '2px',
        ...(control.ownerState.color === 'primary' && { color: link(control), textDecorationColor: 'currentcolor' }),
      }),
    },
  },
  MuiSelect: { styleOverrides: { icon: { color: 'inherit' } } },
  MuiInputAdornment: { styleOverrides: { root: { color: 'inherit' } } },
  MuiInputLabel: { styleOverrides: { root: inherited } },
  MuiFormLabel: {
    styleOverrides: {
      // `faulty` comes last because its selector weighs as much as the focused one: a label that
      // is both focused and faulty shows the error color.
      root: (control) => ({ color: 'inherit', '&.Mui-focused': { color: ink(control) }, ...faulty(control) }),
    },
  },
  MuiFormHelperText: { styleOverrides: { root: (control) => ({ color: 'inherit', ...faulty(control) }) } },
  MuiMenuItem: { styleOverrides: { root: inherited } },
  MuiTabs: { styleOverrides: { indicator: { backgroundColor: FILL } } },
  MuiTab: {
    styleOverrides: {
      root: (control) => ({
        ...inherited,
        textTransform: 'none',
        fontWeight: 600,
        color: 'inherit',
        '&.Mui-selected': { color: ink(control) },
        '&.Mui-focusVisible': focusRing,
      }),
    },
  },
  MuiAlert: {
    styleOverrides: {
      root: (control) => {
        const { severity } = control.ownerState
        if (severity === 'info') return notice(control, 'var(--page-alert-info-bg, rgba(15,23,42,0.04))')
        if (severity === 'warning') return notice(control, 'var(--page-alert-warn-bg, rgba(255,193,7,0.12))')
        // Info and warning have returned by now, so whatever is not an error counts as success.
        // The palette's color is needed here because `alpha` computes with a real color and cannot
        // read a `var()` text.
        const { main, text } = control.theme.palette[severity === 'error' ? 'error' : 'success']
        return notice(control, alpha(main, 0.12), text)
      },
    },
  },
}
