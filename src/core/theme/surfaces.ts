import { alpha, type CSSObject, type Theme } from '@mui/material/styles'

/** Opacity in percent; a pair holds one for light palettes and one for dark ones. */
type Strength = number | readonly [light: number, dark: number]
type Paletted = Pick<Theme, 'palette'>

/** Every chip, card and field asks for the same few colors each time that it is drawn. */
const knownColors = new Map<string, string>()

function faded(color: string, strength: Strength, { palette }: Paletted) {
  const percent = typeof strength === 'number' ? strength : strength[palette.mode === 'dark' ? 1 : 0]
  const key = `${color} ${percent}`
  const made = knownColors.get(key) ?? alpha(color, percent / 100)
  knownColors.set(key, made)
  return made
}

/** The palette's primary color as a thin veil. */
export function tint(theme: Paletted, strength: Strength) {
  return faded(theme.palette.primary.main, strength, theme)
}

export function shadow(theme: Paletted, offsets: string, strength: Strength) {
  return `${offsets} ${faded(theme.palette.common.black, strength, theme)}`
}

interface Surface {
  /** Tint behind the gradient; plain paper without one. */
  ground?: Strength
  /** The gradient: a tint at the top, then paper from `end` pixels on. */
  top: Strength
  paper?: Strength
  end: number
  border?: Strength
  shadow?: readonly [offsets: string, strength: Strength]
}

/** Paper that takes a little of the primary color at its top. */
export function surface(theme: Paletted, look: Surface): CSSObject {
  const { paper } = theme.palette.background
  return {
    backgroundColor: look.ground ? tint(theme, look.ground) : paper,
    backgroundImage: `linear-gradient(180deg, ${tint(theme, look.top)} 0%, ${faded(paper, look.paper ?? 100, theme)} ${look.end}px)`,
    ...(look.border && { border: `1px solid ${tint(theme, look.border)}` }),
    ...(look.shadow && { boxShadow: shadow(theme, ...look.shadow) }),
  }
}

/** For popups that lie over other text: nothing may shine through. */
export function opaquePaper({ palette }: Paletted): CSSObject {
  return {
    backgroundColor: `${palette.background.paper} !important`,
    backgroundImage: 'none !important',
    color: palette.text.primary,
    opacity: 1,
  }
}

const outline = '[class*="-notchedOutline"]'

/** The tinted box of an outlined input in light palettes; `shine` is the strength of the highlight at its top. */
export function inputBox(theme: Paletted, shine: number): CSSObject {
  const { background, common } = theme.palette
  return {
    borderRadius: 6,
    backgroundColor: tint(theme, 5.5),
    backgroundImage: `linear-gradient(180deg, ${alpha(background.paper, 0.72)} 0%, ${tint(theme, 3.5)} 100%)`,
    boxShadow: `inset 0 1px 0 ${alpha(common.white, shine)}, ${shadow(theme, '0 1px 2px', 2.5)}`,
    [`&.Mui-disabled ${outline}`]: { borderColor: tint(theme, 13) },
    '& input, & textarea, & .MuiSelect-select': { backgroundColor: 'transparent !important' },
  }
}

/** Outline colors of an input; a faulty one stays red. A ring around the field would strike through its label. */
export function inputOutline({ palette }: Paletted, hover: string): CSSObject {
  return {
    [`&:hover:not(.Mui-error, .Mui-disabled) ${outline}`]: { borderColor: hover },
    [`&.Mui-focused ${outline}`]: { borderWidth: 2 },
    [`&.Mui-focused:not(.Mui-error) ${outline}`]: { borderColor: palette.text.primary },
  }
}
