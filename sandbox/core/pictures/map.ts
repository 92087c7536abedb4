/*
 * Draws one fixed street plan. It takes no draws from the brush, so two names differ only in their
 * palette and in whether "night" darkens the roads and the water.
 */
import type { Brush, Drawing } from './brush'

/** A few streets by the water, with a pin. */
export function streetMap(brush: Brush): Drawing {
  const { colors } = brush
  const [road, water] = brush.has('night') ? ['#4d4853', '#2c4554'] : ['#fff', '#bfdfe8']
  const street = (d: string, width = 26) =>
    `<path fill="none" stroke="${road}" stroke-width="${width}" stroke-linejoin="round" d="${d}"/>`
  // Left, top, width and height of each block. The rectangles have no fill of their own and take
  // it from the group around them.
  const blocks = [
    [70, 80, 190, 110],
    [420, 60, 130, 120],
    [840, 90, 150, 100],
    [90, 300, 150, 90],
    [700, 300, 110, 96],
    [1000, 300, 130, 80],
  ].map(([x, y, width, height]) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="10"/>`)
  // The order matters: the streets go over the blocks, the park and the water, and the pin goes
  // over the streets. The pin's tip at (610, 458) meets the lower end of the street at x 610, so
  // they have to move together.
  return {
    width: 1200,
    height: 700,
    shapes: `<rect width="1200" height="700" fill="${colors.wall}"/><g fill="${colors.wallShade}">${blocks.join('')}</g><path fill="${colors.leaf}" opacity=".45" d="M300 262H560V420H300Z"/><path fill="${water}" d="M0 560C260 500 420 590 640 540S1010 480 1200 540V700H0Z"/><path fill="none" stroke="#fff" stroke-width="5" opacity=".7" d="M120 628q24 -14 48 0t48 0M760 610q24 -14 48 0t48 0"/>
${street('M0 230H1200')}${street('M0 460C300 430 420 500 640 460S1000 420 1200 450', 34)}${street('M290 0V470')}${street('M610 0V460')}${street('M880 0L830 440')}${street('M1080 0L1020 430', 18)}${street('M0 20L290 230', 18)}
<ellipse cx="610" cy="462" rx="34" ry="10" fill="#000" opacity=".2"/><path fill="${colors.accent}" d="M610 458C560 390 540 362 540 326A70 70 0 0 1 680 326C680 362 660 390 610 458Z"/><circle cx="610" cy="326" r="27" fill="#fff"/>`,
  }
}
