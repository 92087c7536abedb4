/*
 * Draws two fixed scenes, a desk and a van, as SVG markup on a 1200 by 800 picture. Small helpers
 * each turn coordinates and a colour into one element, and the scene functions list those elements
 * from back to front. The list order is the stacking order, so moving an entry changes what hides
 * what.
 */
import { type Brush, type Drawing, plant } from './brush'

const drawing = (shapes: string[]): Drawing => ({ width: 1200, height: 800, shapes: shapes.join('') })

const box = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`
const disc = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`
const shape = (outline: string, fill: string) => `<path d="${outline}" fill="${fill}"/>`
/**
 * Without `fill="none"` SVG would fill the area that an open line spans with black.
 */
const stroke = (line: string, color: string, width: number) =>
  `<path d="${line}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`

/** A desk with books, under a blackboard. */
export function homework(brush: Brush): Drawing {
  const { wall, wallShade, wood, deep, cream, accent, accentSoft, leaf, floorShade } = brush.colors
  // Things on the desk share the base line y = 640, and the pile is stacked by sums: 596 + 44 =
  // 640, 556 + 40 = 596, 522 + 34 = 556. The pens come before their cup, which hides their lower
  // ends.
  return drawing([
    box(0, 0, 1200, 800, wall),
    disc(640, 380, 360, wallShade),
    box(330, 110, 560, 320, wood, 18),
    box(348, 128, 524, 284, deep, 8),
    stroke('M400 360H580V200Z M556 360V336H580', cream, 6),
    stroke('M650 190V360H830', cream, 5),
    stroke('M665 335Q760 335 815 195', accentSoft, 7),
    box(0, 640, 1200, 160, floorShade),
    box(0, 640, 1200, 26, wood),
    box(280, 596, 210, 44, deep, 6),
    box(300, 556, 180, 40, accent, 6),
    box(288, 522, 170, 34, leaf, 6),
    disc(374, 490, 32, accent),
    shape('M540 640L560 540Q630 515 690 548Q750 515 820 540L840 640Z', cream),
    stroke('M690 550V636M585 570H660M580 598H660M720 570H795M720 598H800', accentSoft, 6),
    stroke('M905 570L893 480M925 570V468M945 570L960 490', deep, 10),
    box(885, 555, 80, 85, accent, 10),
    plant(brush, 130, 640, 1.3),
    plant(brush, 1090, 640, 0.9),
  ])
}

/** A tradesperson's van in front of a house. */
export function van(brush: Brush): Drawing {
  const { wall, wallShade, wood, deep, cream, accent, accentSoft, leaf, leafDeep } = brush.colors
  const glass = '#cfe6ee'
  // The hub is painted over the tyre. The centre at 690 is the lower edge of the van's body, so
  // half the wheel shows below it.
  const wheel = (x: number) => disc(x, 690, 46, '#26303a') + disc(x, 690, 20, cream)
  // The roof rack's posts end at 480 and the van's body, painted later, starts at 475 and covers
  // their feet. The wheels come last to lie over the body.
  return drawing([
    box(0, 0, 1200, 800, wall),
    disc(1010, 170, 80, accentSoft),
    shape('M0 520Q250 400 560 480T1200 440V800H0Z', wallShade),
    box(0, 600, 1200, 60, leaf),
    box(410, 200, 50, 110, wood),
    box(170, 340, 350, 270, cream),
    shape('M125 350L345 180L565 350Z', deep),
    box(215, 470, 80, 140, accent, 8),
    box(350, 420, 120, 100, glass, 6),
    stroke('M410 420V520M350 470H470', cream, 8),
    box(1092, 480, 20, 130, wood),
    disc(1102, 430, 85, leafDeep),
    box(0, 660, 1200, 140, '#59636e'),
    stroke('M60 765H200M340 765H480M620 765H760M900 765H1040', cream, 8),
    stroke('M600 440H880M600 462H880M640 440V480M705 440V462M775 440V462M840 440V480', wood, 8),
    shape('M590 475H900L975 570L1030 590Q1045 596 1045 615V690H570V495Q570 475 590 475Z', accent),
    shape('M830 500H888L945 572H830Z', glass),
    box(570, 610, 475, 20, cream),
    shape('M650 585V545L695 508L740 545V585Z', cream),
    wheel(670),
    wheel(940),
  ])
}
