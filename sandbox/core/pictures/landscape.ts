/*
 * Layers a sky, a sun and three bands of hills, with the brush varying the hills' outlines and the
 * sun's place.
 */
import { type Brush, type Drawing, round } from './brush'

/** A calm morning over the hills: the picture of anything that no other drawing fits. */
export function landscape(brush: Brush): Drawing {
  const { colors } = brush
  const tones = [colors.accentSoft, colors.leaf, colors.leafDeep]
  const hills = tones.map((tone, layer) => {
    // The bands start around 430, 545 and 660, and each is painted over the one before, so the
    // lowest looks nearest.
    const level = 430 + layer * 115
    const rise = brush.between(50, 110)
    return `<path fill="${tone}" d="M0 ${round(level + brush.between(-30, 30))}C300 ${round(level - rise)} 540 ${round(level + rise)} 780 ${level}S1080 ${round(level - rise)} 1200 ${level}V800H0Z"/>`
  })
  // Drawn after the hills although painted before them; moving this line up would change the hills
  // of each name.
  const x = round(brush.between(300, 900))
  return {
    width: 1200,
    height: 800,
    shapes: `<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${colors.wall}"/><stop offset=".7" stop-color="${colors.accentSoft}"/></linearGradient></defs><rect width="1200" height="800" fill="url(#sky)"/><circle cx="${x}" cy="330" r="150" fill="#fff" opacity=".25"/><circle cx="${x}" cy="330" r="92" fill="${colors.cream}"/>${hills.join('')}`,
  }
}
