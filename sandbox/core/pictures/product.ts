/*
 * Draws one of eight goods as SVG markup on a 900 by 900 picture. The brush settles which shape,
 * which pair of body and ink colours, which cap and how far the backdrop leans. The chosen entry
 * of the shape table returns markup drawn around its own origin, and the closing template scales
 * it and sets it on the plinth. Markup is painted in order, so whatever comes later in a string
 * covers what comes before.
 */
import { type Brush, type Drawing, round } from './brush'

const SHAPES = ['shampoo', 'serum', 'jar', 'tube', 'candle', 'brush', 'oil', 'mat'] as const
type Shape = (typeof SHAPES)[number]

/**
 * Takes the body's left edge and width and centres the mark on them: x = -80 with width 160 gives
 * a middle of 0. The mark reaches from y - 2 down to y + 44.
 */
const label = (x: number, y: number, width: number, ink: string) =>
  `<path fill="${ink}" d="M${x + width / 2 - 22} ${y + 20}a22 22 0 0 1 44 0z"/><rect x="${x + width / 2 - 30}" y="${y + 27}" width="60" height="5" rx="2" fill="${ink}"/><rect x="${x + width / 2 - 20}" y="${y + 40}" width="40" height="4" rx="2" fill="${ink}" opacity=".55"/>`

/**
 * The corner radius is half the width, which makes both ends of the strip round.
 */
const gloss = (x: number, y: number, height: number) =>
  `<rect x="${x}" y="${y}" width="12" height="${height}" rx="6" fill="#fff" opacity=".35"/>`

/** Each stands on the line y = 0 around x = 0. */
const shapes: Record<Shape, (body: string, cap: string, ink: string) => string> = {
  shampoo: (body, cap, ink) =>
    `<rect x="-14" y="-372" width="28" height="46" fill="${cap}"/><path fill="${cap}" d="M-34 -372H34Q34 -396 10 -396H-62Q-74 -396 -74 -382V-372Z"/><rect x="-80" y="-330" width="160" height="330" rx="30" fill="${body}"/>${gloss(-62, -296, 250)}${label(-80, -210, 160, ink)}`,
  serum: (body, cap, ink) =>
    `<path fill="${cap}" d="M-14 -330Q-14 -372 0 -372T14 -330Z"/><rect x="-34" y="-332" width="68" height="60" rx="8" fill="${cap}"/><path fill="${body}" d="M-74 -226Q-74 -272 -34 -272H34Q74 -272 74 -226V-22Q74 0 52 0H-52Q-74 0 -74 -22Z"/>${gloss(-56, -220, 180)}${label(-74, -160, 148, ink)}`,
  // The lid comes first and ends at -144, while the body starts at -148, so the body covers the
  // seam.
  jar: (body, cap, ink) =>
    `<rect x="-124" y="-206" width="248" height="62" rx="14" fill="${cap}"/><rect x="-116" y="-148" width="232" height="148" rx="32" fill="${body}"/>${gloss(-96, -126, 96)}${label(-116, -110, 232, ink)}`,
  tube: (body, cap, ink) =>
    `<path fill="${body}" d="M-84 -346H84L58 -56H-58Z"/><rect x="-90" y="-366" width="180" height="24" rx="5" fill="${body}"/><rect x="-52" y="-60" width="104" height="60" rx="10" fill="${cap}"/>${label(-80, -240, 160, ink)}`,
  // A candle has no cap, so that colour goes unused. The wick runs down to -188 and the wax,
  // painted later, starts at -192 and hides its foot.
  candle: (body, _cap, ink) =>
    `<path fill="#f6b14b" d="M0 -262q24 34 0 54q-24 -20 0 -54"/><circle cy="-232" r="74" fill="#ffd98a" opacity=".28"/><rect x="-3" y="-212" width="6" height="24" fill="#4a3a33"/><rect x="-100" y="-192" width="200" height="192" rx="20" fill="${body}"/><rect x="-100" y="-192" width="200" height="34" rx="17" fill="#fff" opacity=".45"/>${label(-100, -124, 200, ink)}`,
  // The 20 dots fill four columns and five rows: i = 19 gives column 3 and row 4, so cx = 27 and
  // cy = -228, still inside the ink-coloured pad.
  brush: (_body, cap, ink) =>
    `<g transform="rotate(14) translate(30 0)"><rect x="-18" y="-200" width="36" height="200" rx="18" fill="${cap}"/><rect x="-72" y="-400" width="144" height="216" rx="64" fill="${cap}"/><rect x="-50" y="-378" width="100" height="172" rx="46" fill="${ink}" opacity=".85"/>${Array.from({ length: 20 }, (_, i) => `<circle cx="${-27 + (i % 4) * 18}" cy="${-356 + Math.floor(i / 4) * 32}" r="5" fill="#fff" opacity=".8"/>`).join('')}</g>`,
  oil: (body, cap, ink) =>
    `<rect x="-30" y="-352" width="60" height="56" rx="8" fill="${cap}"/><path fill="${body}" d="M-26 -298H26V-262Q88 -236 88 -170V-28Q88 0 60 0H-60Q-88 0 -88 -28V-170Q-88 -236 -26 -262Z"/>${gloss(-66, -170, 130)}${label(-88, -148, 176, ink)}`,
  // The only shape without a label, hence no ink parameter.
  mat: (body, cap) =>
    `<rect x="-190" y="-124" width="380" height="124" rx="62" fill="${body}"/><circle cx="-128" cy="-62" r="62" fill="${cap}"/><path fill="none" stroke="${body}" stroke-width="10" d="M-128 -62m-42 0a42 42 0 1 1 84 0a30 30 0 1 1 -60 0a16 16 0 1 1 32 0"/><rect x="20" y="-124" width="22" height="124" fill="${cap}"/><rect x="112" y="-124" width="22" height="124" fill="${cap}"/>`,
}

/** Something from the shelf, on a plinth. Its kind ("serum", "candle", …) in the name decides. */
export function product(brush: Brush): Drawing {
  const { colors } = brush
  const shape = brush.named(SHAPES)
  // Body and ink are picked as a pair so that the label contrasts with its body; `as const` keeps
  // each pair a tuple.
  const [body, ink] = brush.of([
    [colors.accent, colors.cream],
    [colors.cream, colors.deep],
    [colors.leaf, colors.cream],
    [colors.accentSoft, colors.deep],
  ] as const)
  // The last choice swaps cream for accent on a cream body, so that the cap stands out from it.
  const cap = brush.of([colors.wood, colors.deep, colors.cream === body ? colors.accent : colors.cream])
  // A positive lean moves the backdrop circle right, by up to 96, and puts the leaves on the left;
  // zero or less puts them, mirrored, on the right.
  const lean = round(brush.between(-24, 24))
  return {
    width: 900,
    height: 900,
    shapes: `<rect width="900" height="900" fill="${colors.wall}"/><circle cx="${450 + lean * 4}" cy="400" r="300" fill="${colors.wallShade}"/>
<path fill="${colors.floor}" opacity=".5" d="M0 690H900V900H0Z"/>
<g fill="${colors.leaf}" opacity=".55" transform="translate(${lean > 0 ? 190 : 710} 690) scale(${lean > 0 ? 1 : -1} 1)">${[-46, -24, 0, 24].map((angle) => `<path transform="rotate(${angle})" d="M0 0C-44 -120 -30 -260 0 -340C30 -260 44 -120 0 0Z"/>`).join('')}</g>
<ellipse cx="450" cy="700" rx="250" ry="44" fill="${colors.cream}"/><path fill="${colors.floorShade}" opacity=".55" d="M200 700V790Q200 834 450 834T700 790V700Q700 744 450 744T200 700Z"/><path fill="${colors.cream}" opacity=".6" d="M200 700V790Q200 834 450 834T700 790V700Q700 744 450 744T200 700Z"/>
<ellipse cx="462" cy="704" rx="150" ry="18" fill="#000" opacity=".12"/><g transform="translate(450 706) scale(1.2)">${shapes[shape](body, cap, ink)}</g>`,
  }
}
