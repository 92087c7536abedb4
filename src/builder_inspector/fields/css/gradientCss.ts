/*
 * Turns a stored linear gradient into an angle and a list of stops, and builds the CSS text again
 * from them. Parsing splits at commas outside parentheses, takes a leading direction off, and
 * reads what is left as stops. Text that cannot be read yields defaults instead of an error, so a
 * rebuilt text can differ from the stored one.
 */
import { colorWithOpacity } from '@/public_site/shared/colorOpacity'
import { numberOr } from '@/public_site/shared/sectionValues'
import { colorParts } from './readColor'
import { splitCss } from './splitCss'

export interface GradientStop {
  color: string
  opacity: number
  /** The position in percent. */
  stop: number
}

interface Gradient {
  angle: number
  stops: GradientStop[]
}

export const gradientPresets = [
  { key: 'none', value: '' },
  {
    key: 'subtleDark',
    value: 'linear-gradient(180deg, rgba(0,0,0,0.15) 0%, rgba(0,0,0,0.45) 100%)',
  },
  {
    key: 'strongDark',
    value: 'linear-gradient(180deg, rgba(0,0,0,0.35) 0%, rgba(0,0,0,0.75) 100%)',
  },
  {
    key: 'softLight',
    value: 'linear-gradient(180deg, rgba(255,255,255,0.25) 0%, rgba(255,255,255,0.05) 100%)',
  },
  {
    key: 'brandTint',
    value: 'linear-gradient(180deg, rgba(59,130,246,0.25) 0%, rgba(37,99,235,0.05) 100%)',
  },
] as const

const DEFAULT_ANGLE = 180
const DEFAULT_STOPS: GradientStop[] = [
  { color: '#000000', opacity: 0.35, stop: 15 },
  { color: '#000000', opacity: 0.6, stop: 100 },
]
/**
 * Stops beyond the third are dropped on parsing, so they are missing from a rebuilt gradient.
 */
const MOST_STOPS = 3
const SIDES = new Map([
  ['to top', 0],
  ['to right', 90],
  ['to left', 270],
])

/**
 * A color starts with a letter or `#`, so in `linear-gradient(#f00, #00f)` the first item stays a
 * stop.
 */
const isDirection = (item: string) => /^(to\s|[-+.\d])/i.test(item)
const angleOf = (direction: string) => SIDES.get(direction) ?? numberOr(direction.replace('deg', ''), DEFAULT_ANGLE)

function parseStop(item: string, index: number): GradientStop {
  const [color = '', position = ''] = splitCss(item, /\s/)
  return { ...colorParts(color), stop: numberOr(position.replace('%', ''), index === 0 ? 0 : 100) }
}

/** The angle and the first stops of a gradient; the usual ones for what cannot be read. */
export function parseLinearGradient(text: string): Gradient {
  // The greedy match runs to the last closing parenthesis, so those of the colors stay inside.
  const items = splitCss(text.match(/linear-gradient\((.*)\)/is)?.[1] ?? '', /,/)
  const direction = isDirection(items[0] ?? '') ? items.shift() : undefined
  const stops = items.slice(0, MOST_STOPS).map(parseStop)
  // Fewer than two stops give the shared `DEFAULT_STOPS` array itself, so callers must copy it
  // before changing it.
  return { angle: angleOf(direction?.toLowerCase() ?? ''), stops: stops.length >= 2 ? stops : DEFAULT_STOPS }
}

export function buildLinearGradient({ angle, stops }: Gradient): string {
  const items = stops.map(({ color, opacity, stop }) => `${colorWithOpacity(color, opacity)} ${stop}%`)
  return `linear-gradient(${angle}deg, ${items.join(', ')})`
}

/**
 * Empty text counts, since it is the value of the `none` preset.
 */
export const isLinearGradient = (text: string): boolean => !text || /^\s*linear-gradient\(/i.test(text)

export const isSolidColor = (text: string): boolean => /^\s*(#|rgba?\()/i.test(text)
