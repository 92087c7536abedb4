/*
 * Draws one of eight treatment scenes as SVG markup on a 1200 by 800 picture. The entry point has
 * the brush choose a key of the scene map, calls that function with the same brush and wraps the
 * returned string with the size. Six scenes start from a shared table background; the facial and
 * the movement scene paint their own. Props are mostly drawn around a local origin and moved into
 * place, and later markup covers earlier markup.
 */
import { type Brush, type Drawing, plant } from './brush'

/**
 * Taken from `Brush` itself, so the palette's type cannot drift from it.
 */
type Colors = Brush['colors']

/**
 * The table's top edge is at y = 640. Props that stand on it have their base a little lower,
 * around 690, so that they seem to stand on the surface and not on its edge.
 */
const table = ({ wall, wallShade, wood, floorShade }: Colors) =>
  `<rect width="1200" height="800" fill="${wall}"/><circle cx="600" cy="350" r="310" fill="${wallShade}"/><rect y="640" width="1200" height="160" fill="${wood}"/><rect y="640" width="1200" height="18" fill="${floorShade}"/>`

/**
 * The two blades mirror each other and cross at about y = -124, where the screw sits. The screw is
 * painted after the blades so that it stays visible.
 */
const scissors = (steel: string, grip: string) =>
  `<g stroke-linecap="round"><path stroke="${steel}" stroke-width="26" d="M-30 -250L44 60"/><path stroke="${steel}" stroke-width="26" d="M30 -250L-44 60"/><circle r="10" cy="-126" fill="${grip}"/><g fill="none" stroke="${grip}" stroke-width="22"><ellipse cx="-66" cy="116" rx="42" ry="58" transform="rotate(16 -66 116)"/><ellipse cx="66" cy="116" rx="42" ry="58" transform="rotate(-16 66 116)"/></g></g>`

/**
 * Teeth are 15.6 apart and 7 high. The first starts at -214 and the last, index 25, at -214 + 390
 * = 176, so all stay within the spine's -230 to 200. They start at x = -10, under the spine's edge
 * at -6, which leaves no gap.
 */
const comb = (tone: string) =>
  `<rect x="-36" y="-230" width="30" height="430" rx="14" fill="${tone}"/>${Array.from({ length: 26 }, (_, index) => `<rect x="-10" y="${-214 + index * 15.6}" width="58" height="7" rx="3" fill="${tone}"/>`).join('')}`

/**
 * The handle is painted first so that the body covers its upper end.
 */
const dryer = (body: string, grip: string) =>
  `<rect x="-30" y="20" width="64" height="200" rx="26" fill="${grip}" transform="rotate(-10)"/><path fill="${body}" d="M-110 -90H110L196 -62V42L110 70H-70A80 80 0 0 1 -110 -90Z"/><rect x="190" y="-66" width="44" height="112" rx="8" fill="${grip}"/><circle cx="-66" cy="-10" r="44" fill="${grip}"/><circle cx="-66" cy="-10" r="26" fill="${body}"/>`

function haircut(brush: Brush): string {
  const { colors } = brush
  // In each transform the translation is written first, so a tool turns around its own origin and
  // then moves. Swapping the two would swing it around the picture's corner.
  return `${table(colors)}<g transform="translate(420 360) rotate(-24)">${comb(colors.accent)}</g><g transform="translate(610 400) rotate(18)">${scissors('#c9ced2', colors.deep)}</g><g transform="translate(850 330)">${dryer(colors.accentSoft, colors.accent)}</g>${plant(brush, 180, 690, 1.7)}`
}

function color(brush: Brush): string {
  const { colors } = brush
  // Hair tones are fixed and do not follow the palette. The swatches hang 86 apart, from x = 650
  // to 650 + 4 * 86 = 994, to the right of the bowl.
  const strands = ['#5c3b28', '#83532f', '#b9824a', '#d9a765', '#c4623c'].map(
    (tone, index) =>
      `<g transform="translate(${650 + index * 86} 150)"><rect x="-26" y="-14" width="52" height="34" rx="8" fill="${colors.deep}"/><path fill="${tone}" d="M-22 20H22C40 130 -6 200 18 330C0 352 -12 352 -22 330C-46 200 4 130 -22 20Z"/></g>`,
  )
  // The bowl's base is its local y = 0. The dye's ellipse is narrower than the rim's, 172 against
  // 200, which leaves a visible edge. The tinting brush comes last so that it lies over both.
  return `${table(colors)}${strands.join('')}<g transform="translate(390 690)"><ellipse cy="4" rx="200" ry="18" fill="#000" opacity=".15"/><path fill="${colors.cream}" d="M-200 -170H200C196 -50 110 0 0 0S-196 -50 -200 -170Z"/><ellipse cy="-170" rx="200" ry="36" fill="${colors.wallShade}"/><ellipse cy="-166" rx="172" ry="26" fill="${colors.accent}"/><g transform="translate(60 -176) rotate(32)"><rect x="-14" y="-330" width="28" height="230" rx="12" fill="${colors.deep}"/><rect x="-34" y="-110" width="68" height="36" rx="6" fill="#c9ced2"/><path fill="${colors.accent}" d="M-34 -76H34L24 10H-24Z"/></g></g>`
}

function facial(brush: Brush): string {
  const { colors } = brush
  const skin = brush.of(['#f2cbaa', '#d9a077', '#a56a45'])
  // One seed ellipse is repeated every 60 degrees. These coordinates are the picture's own, so
  // each rotation has to name the slice's centre, (x, 372); otherwise the seeds would turn around
  // the picture's corner.
  const slice = (x: number) =>
    `<circle cx="${x}" cy="372" r="46" fill="#7fae6b"/><circle cx="${x}" cy="372" r="38" fill="#d8ecc0"/>${[0, 60, 120, 180, 240, 300].map((angle) => `<ellipse cx="${x}" cy="352" rx="5" ry="10" fill="#b4d494" transform="rotate(${angle} ${x} 372)"/>`).join('')}`
  // The order builds the face: gown, neck and its shadow, head, then the mask. A skin-coloured
  // patch over the mask leaves the mouth free, and only then come the lips, nose and eye slices.
  // The slices sit 64 to either side of the middle, x = 600. The towel is last, to cover the top
  // of the head.
  return `<rect width="1200" height="800" fill="${colors.wall}"/><circle cx="600" cy="400" r="340" fill="${colors.wallShade}"/>${plant(brush, 150, 790, 2.6)}${plant(brush, 1060, 800, 2.2)}
<path fill="${colors.cream}" d="M230 800C250 690 380 650 500 630H700C820 650 950 690 970 800Z"/><path fill="${skin}" d="M528 520H672V660Q600 740 528 660Z"/><path fill="#000" opacity=".08" d="M528 560Q600 620 672 560V610Q600 660 528 610Z"/>
<path fill="${skin}" d="M600 180C490 180 452 270 454 380C456 500 520 580 600 580S744 500 746 380C748 270 710 180 600 180Z"/>
<path fill="#e6efe0" d="M470 350C474 300 500 276 600 276S726 300 730 350C738 480 680 562 600 562S462 480 470 350Z"/><path fill="${skin}" d="M552 478Q600 446 648 478Q652 520 600 524Q548 520 552 478Z"/>
<path fill="none" stroke="#a9493f" stroke-width="8" stroke-linecap="round" d="M566 488Q600 510 634 488"/><path fill="none" stroke="#c5d3bd" stroke-width="7" stroke-linecap="round" d="M602 390Q614 432 590 438"/>${slice(536)}${slice(664)}
<path fill="#fff" d="M446 318C420 120 520 84 620 92C740 96 786 190 754 318C700 240 500 240 446 318Z"/><path fill="${colors.accentSoft}" opacity=".55" d="M560 96C650 130 720 200 754 318C730 280 690 262 650 256C640 190 610 140 560 96Z"/>`
}

function massage(brush: Brush): string {
  const { colors } = brush
  // Height and highlight follow from `rx`, so stones of different sizes keep one look: rx = 200
  // gives ry = 68 and a highlight 40 to the left and 24 above the centre.
  const stone = (x: number, y: number, rx: number, tone: string) =>
    `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${rx * 0.34}" fill="${tone}"/><ellipse cx="${x - rx * 0.2}" cy="${y - rx * 0.12}" rx="${rx * 0.5}" ry="${rx * 0.1}" fill="#fff" opacity=".16"/>`
  // Five petals, 72 degrees apart, meet at the origin; the disc is painted last to hide where they
  // join.
  const bloom = (x: number, y: number, size: number) =>
    `<g transform="translate(${x} ${y}) scale(${size})">${[0, 72, 144, 216, 288].map((angle) => `<path fill="${colors.accentSoft}" transform="rotate(${angle})" d="M0 0C-40 -34 -30 -88 0 -94C30 -88 40 -34 0 0Z"/>`).join('')}<circle r="15" fill="${colors.accent}"/></g>`
  // The spiral is the rolled end, centred on the towel's height: y + 33 is half of 66.
  const towel = (y: number, tone: string) =>
    `<rect x="740" y="${y}" width="300" height="66" rx="33" fill="${tone}"/><path fill="none" stroke="#000" stroke-opacity=".12" stroke-width="6" d="M780 ${y + 33}m-16 0a16 16 0 1 1 32 0a26 26 0 1 1 -52 0"/>`
  // Both piles are painted from the bottom up. Stones overlap a little: the lowest reaches up to
  // 650 - 68 = 582 and the next down to about 601. Towels are 66 high but 62 apart, so they
  // overlap by 4, and the lowest ends at 574 + 66 = 640, the table's edge.
  return `${table(colors)}${stone(420, 650, 200, '#4c4a4f')}${stone(430, 548, 156, '#67646a')}${stone(416, 466, 118, '#838087')}${stone(426, 404, 80, '#a19ea5')}${bloom(560, 606, 1.1)}${bloom(250, 640, 0.8)}${towel(574, colors.cream)}${towel(512, colors.accentSoft)}${towel(450, colors.cream)}`
}

function nails(brush: Brush): string {
  const { colors } = brush
  const skin = brush.of(['#f2cbaa', '#d9a077', '#a56a45'])
  // The origin lies near the fingertip, so the angle spreads the lower ends. The nail reaches y =
  // -34, which is 14 beyond the tip at -20.
  const finger = (x: number, y: number, angle: number) =>
    `<g transform="translate(${x} ${y}) rotate(${angle})"><rect x="-42" y="-20" width="84" height="420" rx="42" fill="${skin}"/><path fill="${colors.accent}" d="M-28 60V4Q-28 -34 0 -34T28 4V60Q0 76 -28 60Z"/><rect x="-16" y="-8" width="9" height="52" rx="4" fill="#fff" opacity=".4"/></g>`
  // The cap ends at -150 and the bottle starts at -156, painted over it, so no gap shows between
  // them.
  const bottle = (x: number, tone: string) =>
    `<g transform="translate(${x} 700)"><ellipse cy="2" rx="84" ry="12" fill="#000" opacity=".14"/><rect x="-26" y="-300" width="52" height="150" rx="12" fill="${colors.deep}"/><rect x="-74" y="-156" width="148" height="156" rx="36" fill="${tone}"/><rect x="-56" y="-130" width="14" height="96" rx="7" fill="#fff" opacity=".4"/></g>`
  // The palm comes after the fingers and covers their lower ends. The first bottle has the same
  // accent colour as the nails.
  return `${table(colors)}${finger(250, 330, -9)}${finger(362, 262, -3)}${finger(474, 264, 3)}${finger(584, 330, 9)}<path fill="${skin}" d="M216 620H620Q640 720 600 800H240Q196 720 216 620Z"/>${bottle(800, colors.accent)}${bottle(980, colors.accentSoft)}`
}

function makeup(brush: Brush): string {
  const { colors } = brush
  const pans = ['#e8b7a0', '#d98a76', '#b7604f', '#f0d5b8', '#c99a6c', '#8d5a44']
  // The index fans the brushes out: angles -9, 0 and 9 at x = 800, 890 and 980.
  const brushes = [0, 1, 2].map(
    (index) =>
      `<g transform="translate(${800 + index * 90} 630) rotate(${(index - 1) * 9})"><rect x="-11" y="-260" width="22" height="260" rx="10" fill="${colors.deep}"/><rect x="-17" y="-306" width="34" height="54" fill="${colors.accentSoft}"/><path fill="${colors.wood}" d="M-17 -306C-54 -380 -30 -440 0 -450C30 -440 54 -380 17 -306Z"/></g>`,
  )
  // The pans fill three columns and two rows: index 4 gives column 1 and row 1, so cx = 220 and cy
  // = 208. That leaves 48 free at the left and right of the case and 44 above and below. The cup
  // is painted last, to hide the brush handles' ends.
  return `${table(colors)}<g transform="translate(190 330)"><rect width="440" height="300" rx="34" fill="${colors.deep}"/>${pans.map((tone, index) => `<circle cx="${96 + (index % 3) * 124}" cy="${92 + Math.floor(index / 3) * 116}" r="48" fill="${tone}"/>`).join('')}</g>${brushes.join('')}<path fill="${colors.cream}" d="M740 560H1040L1016 740H764Z"/>`
}

/** A body in a few strokes; each pose is a set of limbs from joint to joint. */
function movement(brush: Brush): string {
  const { colors } = brush
  const skin = brush.of(['#eec09c', '#c98d62', '#8a5638'])
  // A limb is a thick line, and round caps and joins make its ends, elbows and knees. One path may
  // hold several limbs, each starting with its own M.
  const limb = (tone: string, width: number, d: string) =>
    `<path fill="none" stroke="${tone}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" d="${d}"/>`
  // The hair's arc has radius 44 against the head's 42, so no skin shows along its edge.
  const head = (x: number, y: number) =>
    `<circle cx="${x}" cy="${y}" r="42" fill="${skin}"/><path fill="#3d2a22" d="M${x - 44} ${y + 4}A44 44 0 0 1 ${x + 44} ${y + 4}Q${x} ${y - 34} ${x - 44} ${y + 4}Z"/><circle cx="${x}" cy="${y - 52}" r="20" fill="#3d2a22"/>`
  const top = colors.accent
  const legs = colors.deep
  // Joints are in the picture's own coordinates, so a pose cannot be moved by a single number.
  // Legs are painted first, then the top, arms, neck and head. All the poses are built before the
  // brush picks one.
  const poses = [
    `${limb(legs, 56, 'M600 560L440 640L620 660')}${limb(legs, 56, 'M600 560L760 640L580 660')}${limb(top, 92, 'M600 550V410')}${limb(skin, 32, 'M556 400L470 510L440 610M644 400L730 510L760 610')}${limb(skin, 34, 'M600 370V340')}${head(600, 300)}`,
    `${limb(legs, 54, 'M600 470L760 500L776 650M600 470L420 560L300 650')}${limb(top, 86, 'M600 450V310')}${limb(skin, 32, 'M600 300L840 296M600 300L360 296')}${limb(skin, 34, 'M600 270V240')}${head(600, 200)}`,
    `${limb(legs, 54, 'M600 440V650M600 440L710 500L622 556')}${limb(top, 84, 'M600 430V300')}${limb(skin, 30, 'M566 290L540 190L598 104M634 290L660 190L602 104')}${limb(skin, 32, 'M600 262V236')}${head(600, 200)}`,
  ]
  // The mat starts at y = 664. Feet at 650 with a half width of 27 reach 677, so the figure
  // touches it.
  return `<rect width="1200" height="800" fill="${colors.wall}"/><circle cx="600" cy="380" r="300" fill="${colors.accentSoft}" opacity=".6"/><circle cx="600" cy="380" r="220" fill="${colors.cream}" opacity=".7"/><rect y="650" width="1200" height="150" fill="${colors.floor}"/><path fill="${colors.leaf}" d="M270 664H930L1010 730H190Z"/>${brush.of(poses)}${plant(brush, 110, 720, 2)}${plant(brush, 1090, 720, 1.7)}`
}

function shave(brush: Brush): string {
  const { colors } = brush
  // The foam ends level with the bowl's rim at -160 and is painted over it. The razor as a whole
  // is turned by 24 degrees and its handle back by 20, which leaves the handle at 4 degrees, bent
  // against the blade.
  return `${table(colors)}<g transform="translate(430 690)"><ellipse cy="4" rx="190" ry="16" fill="#000" opacity=".2"/><path fill="${colors.cream}" d="M-180 -160H180C176 -50 100 0 0 0S-176 -50 -180 -160Z"/><path fill="#fff" d="M-170 -160C-190 -220 -110 -250 -80 -220C-60 -280 50 -280 70 -226C120 -250 190 -210 170 -160Z"/></g>
<g transform="translate(700 690)"><rect x="-46" y="-170" width="92" height="170" rx="34" fill="${colors.accent}"/><rect x="-54" y="-200" width="108" height="40" rx="10" fill="${colors.deep}"/><path fill="${colors.cream}" d="M-50 -200C-90 -320 -50 -380 0 -386C50 -380 90 -320 50 -200Z"/></g>
<g transform="translate(930 480) rotate(24)"><path fill="#c9ced2" d="M-34 -250H30Q44 -250 44 -230V40H-34Z"/><path fill="#fff" opacity=".5" d="M-34 -250H-18V40H-34Z"/><rect x="-40" y="30" width="90" height="230" rx="34" fill="${colors.accent}" transform="rotate(-20 5 40)"/></g>`
}

/**
 * The keys are both the names offered to the brush and the way to the functions, so a new scene
 * needs only a function from brush to string and an entry here.
 */
const scenes = { haircut, color, facial, massage, nails, makeup, movement, shave }

/** What a client comes for. The treatment's name in the picture's name decides. */
export function treatment(brush: Brush): Drawing {
  // `Object.keys` is typed as plain strings; the cast restores the key type that the lookup below
  // needs.
  const scene = brush.named(Object.keys(scenes) as (keyof typeof scenes)[])
  return { width: 1200, height: 800, shapes: scenes[scene](brush) }
}
