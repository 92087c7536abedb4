/*
 * Composes a logo from a mark and, unless the name leaves it out, a wordmark spelt from the name's
 * own words. The marks are functions that draw around (0, 0) in a given ink, so logo can shift any
 * of them into place.
 */
import type { Brush, Drawing } from './brush'

/**
 * The keys are the words that choose a mark. Without one, a draw picks by position, so adding or
 * reordering marks can change existing logos.
 */
const MARKS: Record<string, (ink: string) => string> = {
  sunrise: (ink) =>
    `<path fill="${ink}" d="M-42 12A42 42 0 0 1 42 12Z"/><path stroke="${ink}" stroke-width="7" stroke-linecap="round" d="M-64 12H-58M58 12H64M-46 -34L-42 -30M46 -34L42 -30M0 -52V-47"/><rect x="-56" y="24" width="112" height="7" rx="3" fill="${ink}"/><rect x="-34" y="40" width="68" height="7" rx="3" fill="${ink}" opacity=".6"/>`,
  moon: (ink) =>
    `<path fill="${ink}" d="M14 -50A50 50 0 1 0 48 22A40 40 0 0 1 14 -50Z"/><path fill="${ink}" d="M44 -50l5 13l13 5l-13 5l-5 13l-5 -13l-13 -5l13 -5z"/>`,
  leaf: (ink) =>
    `<circle r="44" fill="none" stroke="${ink}" stroke-width="9"/><path fill="${ink}" d="M0 30C-26 8 -18 -18 0 -32C18 -18 26 8 0 30Z"/>`,
  peak: (ink) =>
    `<path fill="none" stroke="${ink}" stroke-width="9" stroke-linejoin="round" d="M-46 34L0 -42L46 34ZM-22 34L0 -4L22 34"/>`,
  quarters: (ink) =>
    `<path fill="${ink}" d="M-44 0A44 44 0 0 1 0 -44V0ZM44 0A44 44 0 0 1 0 44V0Z"/><path fill="${ink}" opacity=".5" d="M0 -44A44 44 0 0 1 44 0H0ZM0 44A44 44 0 0 1 -44 0H0Z"/>`,
  waves: (ink) =>
    `<g fill="none" stroke="${ink}" stroke-width="8" stroke-linecap="round"><path d="M-48 -18Q-24 -38 0 -18T48 -18"/><path d="M-48 6Q-24 -14 0 6T48 6"/><path d="M-48 30Q-24 10 0 30T48 30"/></g>`,
  flower: (ink) =>
    `<g fill="${ink}">${[0, 60, 120, 180, 240, 300].map((angle) => `<ellipse cy="-27" rx="13" ry="24" transform="rotate(${angle})"/>`).join('')}</g>`,
}
/**
 * Words that steer the drawing and are not spelt out. The marks' names are not among them:
 * "logo-moon" shows the moon and reads "Moon".
 */
const NOT_A_NAME = new Set(['logo', 'mark', 'light', 'sage', 'blush', 'lake', 'night'])

/**
 * A company's logo: its mark and, spelt from the picture's name ("logo-north-shore"), its wordmark. "mark" leaves the
 * words out, "light" draws for a dark ground, and a mark's own name
 * ("sunrise", "moon") chooses it.
 */
export function logo(brush: Brush): Drawing {
  const { accent, deep } = brush.colors
  // "light" wins over the others. The night palette takes its accent because its `deep` is almost
  // black.
  const ink = brush.has('light') ? '#ffffff' : brush.has('sunrise', 'night') ? accent : deep
  // Skips the empty string that a digit at the end of a name leaves. As the words are a set, a
  // repeated one is spelt once.
  const words = [...brush.words].filter((word) => word && !NOT_A_NAME.has(word))
  const mark = MARKS[brush.named(Object.keys(MARKS))] as (ink: string) => string
  const name = words.map((word) => word[0]?.toUpperCase() + word.slice(1)).join(' ')
  // A name of steering words alone, such as "logo-sage", also ends here with just the mark.
  if (brush.has('mark') || !name)
    return { width: 160, height: 160, shapes: `<g transform="translate(80 84)">${mark(ink)}</g>` }
  const font = brush.of([
    'font-family="Georgia,serif" font-weight="700"',
    'font-family="Helvetica,Arial,sans-serif" font-weight="800" letter-spacing="-1"',
    'font-family="Helvetica,Arial,sans-serif" font-weight="300" letter-spacing="5"',
  ])
  // "North Shore" has 11 characters, which gives 170 + 396 = 566. textLength then fits the text
  // into 394, from 148 to 542, whichever font the viewer has, and leaves 24 free on the right.
  const width = 170 + name.length * 36
  return {
    width,
    height: 160,
    shapes: `<g transform="translate(76 82)">${mark(ink)}</g><text x="148" y="102" fill="${ink}" font-size="58" ${font} textLength="${width - 172}" lengthAdjust="spacingAndGlyphs">${name}</text>`,
  }
}
