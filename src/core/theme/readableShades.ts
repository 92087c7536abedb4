import { decomposeColor, type Palette } from '@mui/material/styles'

type Channels = readonly number[]

const channelsOf = (color: string): Channels => decomposeColor(color).values.slice(0, 3)
const mix = (color: Channels, other: Channels, share: number) =>
  color.map((value, i) => Math.round(value + ((other[i] ?? 0) - value) * share))

/** Relative luminance as WCAG defines it, from 0 for black to 1 for white. */
function luminance(color: Channels) {
  const [red = 0, green = 0, blue = 0] = color.map((value) =>
    value <= 10 ? value / 3295 : ((value / 255 + 0.055) / 1.055) ** 2.4,
  )
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue
}

const contrast = (one: number, other: number) => (Math.max(one, other) + 0.05) / (Math.min(one, other) + 0.05)

/** The pale form of a color, so that a lightened blue stays blue. */
function pastel(color: Channels) {
  const strongest = Math.max(1, ...color)
  return color.map((value) => 128 + (127 * value) / strongest)
}

/** The nearest shade that stands out from all the others: darker among light ones, lighter among dark ones. */
function standOut(color: string, others: Channels[], least = 4.5) {
  const grounds = others.map(luminance)
  const start = channelsOf(color)
  const end = grounds.some((ground) => ground > 0.18) ? [0, 0, 0] : pastel(start)
  for (let share = 0; share <= 1; share += 0.02) {
    const shade = mix(start, end, share)
    const own = luminance(shade)
    if (grounds.every((ground) => contrast(own, ground) >= least)) return share ? `rgb(${shade.join(', ')})` : color
  }
  return `rgb(${end.map(Math.round).join(', ')})`
}

/** The nearest shade of a color that has the given contrast with each of the others. */
export const readableShade = (color: string, others: string[], least?: number) =>
  standOut(color, others.map(channelsOf), least)

/** An opaque color: the ground with a share of another color in it. */
export const blend = (ground: string, color: string, share: number) =>
  `rgb(${mix(channelsOf(ground), channelsOf(color), share).join(', ')})`

/**
 * Makes a palette readable whose colors were chosen for their looks. Main colors stay; texts take a shade that can be
 * read on the page, on paper and on their tinted parts (the top of a card, a selected tab).
 */
export function addReadableShades({ background, mode, text, ...palette }: Palette) {
  const plain = [channelsOf(background.default), channelsOf(background.paper)]
  const tint = channelsOf(palette.primary.main)
  const surfaces = [...plain, ...plain.map((surface) => mix(surface, tint, 0.2))]
  // Light surfaces show a button by its shadow; on dark ones its color alone must do it.
  const behindButtons = mode === 'dark' ? plain : []

  text.primary = standOut(text.primary, surfaces)
  text.secondary = standOut(text.secondary, surfaces)
  for (const name of ['primary', 'secondary', 'error', 'warning', 'info', 'success'] as const) {
    const color = palette[name]
    const label = [channelsOf(color.contrastText)]
    color.text = standOut(color.main, surfaces)
    color.fill = standOut(standOut(color.main, behindButtons, 2), label)
    // The shade under the pointer. The kit's dark label color is slightly transparent, hence the higher contrast.
    color.dark = standOut(standOut(color.dark, behindButtons, 2.5), label, 5.2)
  }
}
