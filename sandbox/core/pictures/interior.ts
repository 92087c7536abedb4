/*
 * Draws one of four furnished rooms as SVG on a canvas of 1200 by 800. interior paints the wall
 * and floor first and puts a scene over them, which is put together from small functions that each
 * place one piece of furniture. SVG paints in the order of the text, so whatever stands nearer has
 * to come later in a string. The brush makes a single draw here, for the scene; the rest follows
 * from the palette and the word "night".
 */
import { type Brush, type Drawing, plant, round } from './brush'

/**
 * The y at which the wall meets the floor. As y grows downwards, furniture on the floor has its
 * foot at a larger value, such as 690 or 716.
 */
const FLOOR = 600

/**
 * A framed window whose pane starts at (x, 110). The hills and the sun scale with the width, while
 * the height stays at 320, so the frame ends at 444, well above the floor.
 */
function window(brush: Brush, x: number, width: number): string {
  const { colors } = brush
  const isNight = brush.has('night')
  const sky = isNight ? '#38405a' : '#dff0f6'
  const sun = isNight ? '#f2e3bd' : '#fff2cf'
  // The patch of light comes after the group closes because it uses the canvas's own coordinates.
  // For x 130 and width 250 it runs from 130 to 380 at the wall and from 40 to 320 at the front
  // edge, so it slants to the left.
  return `<g transform="translate(${x} 110)"><rect x="-14" y="-14" width="${width + 28}" height="348" rx="14" fill="${colors.cream}"/><rect width="${width}" height="320" rx="6" fill="${sky}"/><circle cx="${width * 0.68}" cy="104" r="46" fill="${sun}"/><path fill="${colors.leaf}" opacity=".75" d="M0 250Q${width * 0.25} 190 ${width * 0.5} 236T${width} 214V320H0Z"/><path fill="${colors.leafDeep}" opacity=".8" d="M0 286Q${width * 0.3} 240 ${width * 0.6} 280T${width} 270V320H0Z"/><path stroke="${colors.cream}" stroke-width="12" d="M${width / 2} 0V320M0 150H${width}"/></g><path fill="#fff" opacity="${isNight ? 0.04 : 0.3}" d="M${x} ${FLOOR}L${x - 90} 800H${x + width - 60}L${x + width} ${FLOOR}Z"/>`
}

/**
 * A lamp on a cord of length `drop` from the ceiling; the large faint circle is its glow.
 */
const pendant = ({ colors }: Brush, x: number, drop: number) =>
  `<path stroke="${colors.deep}" stroke-width="3" d="M${x} 0V${drop}"/><path fill="${colors.accent}" d="M${x - 46} ${drop + 44}C${x - 46} ${drop - 6} ${x + 46} ${drop - 6} ${x + 46} ${drop + 44}Z"/><ellipse cx="${x}" cy="${drop + 46}" rx="46" ry="9" fill="#ffe9b8"/><circle cx="${x}" cy="${drop + 60}" r="120" fill="#ffe9b8" opacity=".13"/>`

/**
 * The chair's foot is the origin, at y 690, so its parts have negative y and the back reaches up
 * to 428.
 */
function salonChair({ colors }: Brush, x: number): string {
  return `<g transform="translate(${x} 690)"><ellipse cy="6" rx="92" ry="14" fill="#000" opacity=".12"/><rect x="-7" y="-84" width="14" height="84" fill="#8d8a88"/><rect x="-64" y="-10" width="128" height="14" rx="7" fill="#8d8a88"/><rect x="-84" y="-124" width="168" height="46" rx="20" fill="${colors.deep}"/><rect x="-74" y="-262" width="148" height="150" rx="34" fill="${colors.deep}"/><rect x="-56" y="-244" width="112" height="104" rx="24" fill="#fff" opacity=".08"/><rect x="-104" y="-170" width="34" height="18" rx="9" fill="${colors.wood}"/><rect x="70" y="-170" width="34" height="18" rx="9" fill="${colors.wood}"/></g>`
}

function mirror(brush: Brush, x: number): string {
  const { colors } = brush
  const glass = brush.has('night') ? '#47506a' : '#eaf3f3'
  // The arches share a center, and their radii of 92 and 80 leave a wooden frame 12 wide. The
  // shelf's top lies at 150 + 352 = 502, the y at which salon stands its bottles; move both
  // together.
  return `<g transform="translate(${x} 150)"><path fill="${colors.wood}" d="M-92 330V82A92 92 0 0 1 92 82V330Z"/><path fill="${glass}" d="M-80 318V82A80 80 0 0 1 80 82V318Z"/><path fill="#fff" opacity="${brush.has('night') ? 0.12 : 0.5}" d="M-60 300L10 12L40 22L-20 300Z"/><rect x="-120" y="352" width="240" height="20" rx="6" fill="${colors.wood}"/></g>`
}

/**
 * A row of bottles standing on y, the top of a shelf, and going right from x in steps of 30. The
 * tones repeat after the fifth.
 */
function bottles({ colors }: Brush, x: number, y: number, count = 5): string {
  const tones = [colors.accent, colors.cream, colors.leaf, colors.accentSoft, colors.leafDeep]
  return Array.from({ length: count }, (_, index) => tones[index % tones.length])
    .map((tone, index) => {
      // Varies the heights without a draw: 38, 55, 42, 59 and 46 for the first five.
      const height = 38 + ((index * 17) % 30)
      const left = x + index * 30
      return `<rect x="${left}" y="${y - height}" width="22" height="${height}" rx="6" fill="${tone}"/><rect x="${left + 6}" y="${y - height - 10}" width="10" height="12" fill="${colors.wood}"/>`
    })
    .join('')
}

function room({ colors }: Brush): string {
  const boards = Array.from({ length: 7 }, (_, index) => {
    // The front ends run from -300 to 1500 and the far ends are pulled towards the middle, from
    // 105 to 1095, so the boards seem to recede.
    const x = -300 + index * 300
    return `<path stroke="${colors.floorShade}" stroke-width="3" d="M${600 + (x - 600) * 0.55} ${FLOOR}L${x} 800"/>`
  })
  return `<rect width="1200" height="800" fill="${colors.wall}"/><rect y="${FLOOR}" width="1200" height="200" fill="${colors.floor}"/>${boards.join('')}<rect y="${FLOOR - 14}" width="1200" height="14" fill="${colors.cream}" opacity=".7"/>`
}

function salon(brush: Brush): string {
  const stations = [330, 600, 870].map((x) => mirror(brush, x) + bottles(brush, x - 74, 502))
  const chairs = [330, 600, 870].map((x) => salonChair(brush, x))
  // The lamps hang midway between the mirrors: 465 lies between 330 and 600, and 735 between 600
  // and 870.
  const lamps = [465, 735].map((x) => pendant(brush, x, 90))
  // The chairs come last because they stand in front of the mirrors and shelves.
  return `${stations.join('')}${lamps.join('')}${plant(brush, 110, 700, 1.9)}${plant(brush, 1096, 690, 1.5)}${chairs.join('')}`
}

function studio(brush: Brush): string {
  const { colors } = brush
  // Each pair is a color and a left position. The mixed array types both as string or number,
  // hence Number() below. At 250 the far edge runs from 270 to 400 and the wider near edge from
  // 230 to 420.
  const mats = [
    [colors.accent, 250],
    [colors.leaf, 540],
    [colors.accentSoft, 830],
  ].map(
    ([tone, x]) =>
      `<path fill="${tone}" d="M${Number(x) + 20} 640H${Number(x) + 150}L${Number(x) + 170} 770H${Number(x) - 20}Z"/>`,
  )
  const ball = `<circle cx="1040" cy="636" r="62" fill="${colors.accent}"/><circle cx="1022" cy="614" r="22" fill="#fff" opacity=".25"/>`
  return `${[130, 480, 830].map((x) => window(brush, x, 250)).join('')}${mats.join('')}${ball}${plant(brush, 70, 690, 1.8)}`
}

function treatmentRoom(brush: Brush): string {
  const { colors } = brush
  // Three candles of height 34, 50 and 66 standing on the shelf at y 520, each with a flame and a
  // faint glow.
  const candles = [0, 1, 2].map((index) => {
    const x = 930 + index * 44
    const height = 34 + index * 16
    return `<rect x="${x}" y="${520 - height}" width="28" height="${height}" rx="5" fill="${colors.cream}"/><path fill="#f6b14b" d="M${x + 14} ${496 - height}q10 14 0 22q-10 -8 0 -22"/><circle cx="${x + 14}" cy="${506 - height}" r="34" fill="#ffd98a" opacity=".22"/>`
  })
  return `${window(brush, 150, 260)}
<circle cx="700" cy="250" r="96" fill="${colors.wallShade}"/><path fill="none" stroke="${colors.leafDeep}" stroke-width="7" stroke-linecap="round" d="M700 320V196M700 290Q740 276 750 240M700 264Q662 250 652 216M700 236Q730 222 736 194"/>
<rect x="880" y="520" width="220" height="18" rx="6" fill="${colors.wood}"/><rect x="900" y="538" width="14" height="132" fill="${colors.wood}"/><rect x="1066" y="538" width="14" height="132" fill="${colors.wood}"/>${candles.join('')}
<ellipse cx="520" cy="712" rx="340" ry="18" fill="#000" opacity=".1"/><path fill="${colors.wood}" d="M270 580H300L286 710H262ZM740 580H770L778 710H754Z"/>
<rect x="210" y="510" width="620" height="74" rx="30" fill="${colors.cream}"/><path fill="${colors.accentSoft}" d="M360 506H800Q830 506 830 540V604Q600 626 360 600Z"/><path fill="${colors.accent}" opacity=".5" d="M360 506H400V602L360 600Z"/><rect x="226" y="478" width="118" height="46" rx="22" fill="#fff"/>
${plant(brush, 100, 706, 1.7)}`
}

function reception(brush: Brush): string {
  const { colors } = brush
  // Eight bottles from 840 end at 840 + 7 * 30 + 22 = 1072, within the shelf's end at 1100.
  const shelves = [210, 320, 430].map(
    (y) => `<rect x="820" y="${y}" width="280" height="12" rx="4" fill="${colors.wood}"/>${bottles(brush, 840, y, 8)}`,
  )
  const rays = Array.from({ length: 9 }, (_, index) => {
    // Nine steps from a half turn to a full turn. With y growing downwards, these angles point up,
    // so the rays stand over the half disc, from radius 88 to 116 around (560, 270), clear of its
    // radius of 76.
    const angle = Math.PI + (index * Math.PI) / 8
    const point = (r: number) => `${round(560 + Math.cos(angle) * r)} ${round(270 + Math.sin(angle) * r)}`
    return `M${point(88)}L${point(116)}`
  })
  return `<path fill="${colors.accent}" d="M484 270A76 76 0 0 1 636 270Z"/><path stroke="${colors.accent}" stroke-width="9" stroke-linecap="round" d="${rays.join('')}"/><rect x="440" y="288" width="240" height="9" rx="4" fill="${colors.deep}"/>
${window(brush, 90, 230)}${shelves.join('')}
<ellipse cx="580" cy="716" rx="300" ry="16" fill="#000" opacity=".12"/><rect x="330" y="480" width="500" height="232" rx="26" fill="${colors.cream}"/>${Array.from({ length: 15 }, (_, index) => `<rect x="${356 + index * 31}" y="520" width="14" height="192" fill="${colors.wallShade}"/>`).join('')}<rect x="314" y="466" width="532" height="28" rx="12" fill="${colors.wood}"/>
${plant(brush, 760, 468, 0.8)}${pendant(brush, 440, 70)}${pendant(brush, 690, 70)}${plant(brush, 1010, 716, 1.5)}${plant(brush, 190, 716, 1.3)}`
}

/** A room of a small studio. "salon", "movement", "treatment" or "reception" in the name decide which. */
export function interior(brush: Brush): Drawing {
  const scenes = { salon, movement: studio, treatment: treatmentRoom, reception }
  // The first word of this list that the name holds wins, so a name with both "reception" and
  // "salon" gives the salon; without any, a draw decides. A new scene needs an entry both here and
  // in `scenes`, under the same word.
  const scene = brush.named(['salon', 'movement', 'treatment', 'reception'])
  return { width: 1200, height: 800, shapes: room(brush) + scenes[scene](brush) }
}
