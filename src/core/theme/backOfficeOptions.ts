import { alpha, type CSSObject, lighten, type Palette, type Theme, type ThemeOptions } from '@mui/material/styles'
import { blend, readableShade } from './readableShades'

const small = { defaultProps: { size: 'small' } } as const

const text = (fontSize: string, lineHeight: number, fontWeight?: number) => ({
  fontSize,
  lineHeight,
  ...(fontWeight && { fontWeight }),
})

const typography = {
  h4: text('1.625rem', 1.25, 700),
  h5: text('1.375rem', 1.3, 700),
  h6: text('1.0625rem', 1.4, 700),
  subtitle1: text('0.9375rem', 1.5, 600),
  subtitle2: text('0.875rem', 1.5, 600),
  body1: text('0.9375rem', 1.55),
  body2: text('0.875rem', 1.5),
  overline: { letterSpacing: '0.08em' },
}

/** Makes a field's name 13 px high where it stands in the outline. */
const LABEL_SCALE = 0.87

/** An iPhone zooms in at every field whose text is smaller than 16 px. */
const fieldText = { '@media (max-width: 599.95px), (pointer: coarse)': { fontSize: '1rem' } }

/** How much of the accent a selected row, tab or menu entry takes. */
const SELECTED = 0.1

function backOfficePalette(palette: Palette) {
  const { mode, background, text } = palette
  // Several light palettes give page and paper nearly the same color.
  const paper = mode === 'light' ? lighten(background.paper, 0.7) : background.paper
  // The main color of some dark palettes is nearly their paper's.
  const accent = palette.primary.text ?? palette.primary.main
  const pointedAt = blend(paper, mode === 'dark' ? palette.common.white : palette.common.black, 0.08)
  const readable = (color: string) => readableShade(color, [blend(paper, accent, SELECTED * 1.5), pointedAt])
  return {
    divider: alpha(text.primary, 0.14),
    background: { paper },
    action: { selected: alpha(accent, SELECTED), selectedOpacity: SELECTED },
    text: { primary: readable(text.primary), secondary: readable(text.secondary) },
    primary: { ...palette.primary, text: readable(accent) },
  }
}

/** The product site's surfaces glow and shine; those that stand inside each other all day are flat, with clear edges. */
export function backOfficeOptions({ palette, components }: Theme): ThemeOptions {
  const own = backOfficePalette(palette)
  const {
    divider,
    background: { paper },
    primary: { text: accent },
  } = own
  const plain = { backgroundImage: 'none', backgroundColor: paper }
  const flat = { ...plain, borderColor: divider, boxShadow: 'none' }

  /** Adds to the palette's own style of a control, which a plain override would replace. */
  const adding = (name: 'MuiButton' | 'MuiChip' | 'MuiOutlinedInput', style: CSSObject) =>
    [components?.[name]?.styleOverrides?.root, style] as unknown as CSSObject

  return {
    typography,
    palette: own,
    components: {
      MuiTextField: small,
      MuiFormControl: small,
      MuiAutocomplete: small,
      MuiToggleButtonGroup: small,
      MuiTable: small,
      MuiTooltip: { defaultProps: { arrow: true } },
      // A subtitle is a size here, not a place in the outline: headings are made by `Heading`.
      MuiTypography: { defaultProps: { variantMapping: { subtitle1: 'div', subtitle2: 'div' } } },
      MuiCard: { styleOverrides: { root: flat } },
      MuiPaper: { styleOverrides: { outlined: flat, elevation: plain, elevation1: { boxShadow: 'none' } } },
      MuiDialog: { styleOverrides: { paper: { ...plain, borderColor: divider } } },
      MuiDrawer: { styleOverrides: { paper: { ...plain, borderColor: divider } } },
      MuiAlert: { styleOverrides: { root: { boxShadow: 'none', borderColor: divider } } },
      MuiOutlinedInput: {
        styleOverrides: {
          root: adding('MuiOutlinedInput', { ...flat, '&.Mui-disabled': { backgroundColor: palette.action.hover } }),
          notchedOutline: {
            borderColor: alpha(palette.text.primary, 0.32),
            '& legend': { fontSize: `${LABEL_SCALE}em` },
          },
        },
      },
      MuiInputBase: { styleOverrides: { root: fieldText } },
      MuiInputLabel: {
        styleOverrides: {
          root: { fontWeight: 500, color: own.text.secondary, ...fieldText },
          shrink: {
            maxWidth: `calc(${100 / LABEL_SCALE}% - 32px)`,
            transform: `translate(14px, -10px) scale(${LABEL_SCALE})`,
          },
        },
      },
      MuiChip: { styleOverrides: { root: adding('MuiChip', { borderColor: divider }) } },
      MuiSwitch: {
        styleOverrides: {
          root: { '& .MuiSwitch-colorPrimary.Mui-checked + .MuiSwitch-track': { backgroundColor: accent } },
        },
      },
      MuiToggleButton: {
        styleOverrides: {
          sizeSmall: { paddingInline: 12, '&.Mui-selected': { boxShadow: `inset 0 0 0 1px ${accent}` } },
        },
      },
      MuiButton: {
        defaultProps: { disableElevation: true },
        styleOverrides: {
          root: adding('MuiButton', {
            '&:hover': { transform: 'none', boxShadow: 'none' },
          }),
          sizeSmall: { minHeight: 32, paddingLeft: 10, paddingRight: 10 },
        },
      },
    },
  }
}
