/*
 * Assembles a portrait from layers of SVG on a canvas of 800 by 1000. portrait first settles the
 * looks, where words of the name take precedence over the brush's draws, and then stacks the parts
 * from back to front. Each hair shape has two halves, one painted behind the head and one over the
 * forehead, and face adds the features between them. The parts share fixed coordinates around x
 * 400, so moving one means moving its neighbors.
 */
import type { Brush, Drawing } from './brush'

/**
 * Pairs of a skin tone and its shade, from light to dark. portrait relies on this order: it slices
 * the list for "fair" and "dark" and compares positions in it.
 */
const SKINS = [
  ['#f6d3b8', '#e9b595'],
  ['#eec09c', '#dca27b'],
  ['#d9a077', '#c4875d'],
  ['#b67a52', '#9d6340'],
  ['#8a5638', '#734429'],
  ['#6b4029', '#56311e'],
] as const
const NAMED_HAIR = { black: '#2b2020', brown: '#5c3b28', red: '#8f3f28', blond: '#d9b27a', grey: '#b9b3ad' }
/**
 * The three darkest come first, because portrait offers just those for the darker skins.
 */
const HAIR = ['#2b2020', '#3d2a22', '#5c3b28', '#83532f', '#b9824a', '#8f3f28', '#d9b27a']
/**
 * These are also the words that a name can use. When it holds several, the earliest here wins.
 */
const SHAPES = ['long', 'bob', 'bun', 'curly', 'crop', 'quiff', 'ponytail', 'scarf'] as const
type Shape = (typeof SHAPES)[number]

/** What lies behind the head. */
const behind: Record<Shape, (hair: string) => string> = {
  long: (hair) =>
    `<path fill="${hair}" d="M400 232C270 232 236 330 238 440C240 560 214 640 226 752C300 800 500 800 574 752C586 640 560 560 562 440C564 330 530 232 400 232Z"/>`,
  bob: (hair) =>
    `<path fill="${hair}" d="M400 232C268 232 236 340 240 440C243 520 230 570 246 606C300 640 500 640 554 606C570 570 557 520 560 440C564 340 532 232 400 232Z"/>`,
  bun: (hair) => `<circle cx="400" cy="222" r="66" fill="${hair}"/>`,
  curly: (hair) =>
    [
      [286, 330, 84],
      [262, 430, 80],
      [276, 524, 66],
      [514, 330, 84],
      [538, 430, 80],
      [524, 524, 66],
      [346, 266, 84],
      [454, 266, 84],
    ]
      .map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${hair}"/>`)
      .join(''),
  // Short cuts show nothing behind the head, but portrait calls the function of whichever shape it
  // chose, so each shape needs one.
  crop: () => '',
  quiff: () => '',
  ponytail: (hair) =>
    `<path fill="${hair}" d="M470 270C610 250 646 380 610 520C596 590 606 640 640 690C560 700 520 640 530 550C540 470 520 400 470 270Z"/>`,
  scarf: (hair) =>
    `<path fill="${hair}" d="M400 226C262 226 232 350 236 452C240 560 210 640 190 730C300 830 500 830 610 730C590 640 560 560 564 452C568 350 538 226 400 226Z"/>`,
}

/** What frames the forehead. */
const before: Record<Shape, (hair: string) => string> = {
  long: (hair) =>
    `<path fill="${hair}" d="M372 262C300 268 266 330 268 452C300 420 352 372 376 300C410 380 480 412 532 452C536 330 490 254 372 262Z"/>`,
  bob: (hair) =>
    `<path fill="${hair}" d="M400 252C300 252 268 320 268 440C280 420 286 388 296 372C360 388 450 382 506 368C516 388 522 420 532 440C532 320 500 252 400 252Z"/>`,
  bun: (hair) =>
    `<path fill="${hair}" d="M400 254C304 254 266 330 270 430C290 392 318 348 400 340C482 348 510 392 530 430C534 330 496 254 400 254Z"/>`,
  curly: (hair) =>
    [
      [308, 338, 46],
      [354, 306, 48],
      [404, 296, 50],
      [454, 306, 48],
      [494, 338, 46],
    ]
      .map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${hair}"/>`)
      .join(''),
  crop: (hair) =>
    `<path fill="${hair}" d="M400 248C300 248 262 320 270 430L286 424C290 380 300 356 326 346C380 356 440 352 480 342C504 356 512 384 514 424L530 430C538 320 500 248 400 248Z"/>`,
  quiff: (hair) =>
    `<path fill="${hair}" d="M282 424C272 380 262 300 318 262C350 214 470 204 516 256C546 292 532 370 518 424C514 380 506 358 484 344C430 352 360 344 320 338C296 356 288 384 282 424Z"/>`,
  ponytail: (hair) =>
    `<path fill="${hair}" d="M400 250C300 250 264 326 270 432C286 396 300 340 356 316C420 344 490 352 530 432C536 326 500 250 400 250Z"/>`,
  // The second outline cuts the opening for the face; without the evenodd rule, both outlines
  // could fill and the cloth would cover the features.
  scarf: (hair) =>
    `<path fill="${hair}" fill-rule="evenodd" d="M400 232C284 232 246 330 250 440C252 560 320 640 400 640C480 640 548 560 550 440C554 330 516 232 400 232ZM400 300C474 300 512 360 512 440C512 530 462 586 400 586C338 586 288 530 288 440C288 360 326 300 400 300Z"/>`,
}

function face(brush: Brush, shade: string, hair: string, withBeard: boolean): string {
  // Drawn even if the mouth turns out open and the smile goes unused, so taking it out would shift
  // the draws that follow.
  const smile = brush.of(['M358 516Q400 556 442 516', 'M352 512Q400 566 448 512', 'M362 520Q400 548 438 520'])
  const open = brush.chance(0.45)
  const beard = withBeard
    ? `<path fill="${hair}" d="M272 440C274 560 330 612 400 612C470 612 526 560 528 440C516 486 500 500 470 492C430 480 370 480 330 492C300 500 284 486 272 440Z"/>`
    : ''
  // Over a beard the closed mouth is a light line, since the usual dark red would hardly show on
  // dark hair.
  const mouth = open
    ? `<path fill="#fff" d="M354 512H446Q436 556 400 556T354 512Z"/>`
    : `<path fill="none" stroke="${withBeard ? '#f6d3c4' : '#8f3f35'}" stroke-width="7" stroke-linecap="round" d="${smile}"/>`
  const glasses =
    brush.has('glasses') || brush.chance(0.2)
      ? `<g fill="rgba(255,255,255,.22)" stroke="#39302e" stroke-width="6"><rect x="306" y="412" width="78" height="62" rx="28"/><rect x="416" y="412" width="78" height="62" rx="28"/><path fill="none" d="M384 436Q400 426 416 436"/></g>`
      : ''
  // The beard comes first, because it covers the area where the mouth is then painted.
  return `${beard}
<g fill="none" stroke="${hair}" stroke-width="9" stroke-linecap="round"><path d="M322 400Q346 386 370 398"/><path d="M430 398Q454 386 478 400"/></g>
<g fill="#2c2322"><ellipse cx="346" cy="440" rx="10" ry="13"/><ellipse cx="454" cy="440" rx="10" ry="13"/></g>
<g fill="#fff"><circle cx="350" cy="435" r="3.5"/><circle cx="458" cy="435" r="3.5"/></g>
<path fill="none" stroke="${shade}" stroke-width="8" stroke-linecap="round" d="M402 446Q416 478 392 484"/>
${withBeard ? '' : '<g fill="#e2745f" opacity=".2"><ellipse cx="312" cy="492" rx="28" ry="18"/><ellipse cx="488" cy="492" rx="28" ry="18"/></g>'}
${mouth}${glasses}`
}

/** Head and shoulders of somebody friendly. "man" or "woman", a hair shape, "beard", "glasses" or a color of hair in the name decide. */
export function portrait(brush: Brush): Drawing {
  const { colors } = brush
  // "man" wins if both words are there. With neither, about 35 of 100 names give a man; this draw
  // is made only in that case.
  const isMan = brush.has('man') || (!brush.has('woman') && brush.chance(0.35))
  // "crop" stands twice to make it twice as likely: two chances in four.
  const shapes: readonly Shape[] = isMan ? ['crop', 'quiff', 'crop', 'curly'] : SHAPES.filter((s) => s !== 'quiff')
  // "dark" leaves the last three pairs and "fair" the first two.
  const [skin, shade] = brush.has('dark')
    ? brush.of(SKINS.slice(3))
    : brush.has('fair')
      ? brush.of(SKINS.slice(0, 2))
      : brush.of(SKINS)
  const chance = brush.of(shapes)
  // Searches the whole of SHAPES and not the narrowed list, so a name can ask for a shape that a
  // draw would not give, such as a man with a bun.
  const shape = SHAPES.find((word) => brush.has(word)) ?? chance
  // Positions 3 to 5 count as dark, the same three that "dark" chooses from.
  const dark = SKINS.findIndex(([tone]) => tone === skin) > 2
  const natural = brush.of(dark ? HAIR.slice(0, 3) : HAIR)
  const named = Object.entries(NAMED_HAIR).find(([word]) => brush.has(word))?.[1]
  // With a scarf this holds the color of the cloth, as the parts behind, before and around the
  // neck then draw fabric. It overrides a hair color in the name.
  const hair = shape === 'scarf' ? colors.accent : (named ?? natural)
  const cloth = brush.of([colors.accent, colors.deep, colors.leafDeep, colors.cream, colors.leaf])
  // The word "beard" has an effect only when a man is drawn.
  const beard = isMan && (brush.has('beard') || brush.chance(0.4))
  // A cream trim would vanish on cream clothes, so those get the soft accent.
  const trim = cloth === colors.cream ? colors.accentSoft : colors.cream
  const ears =
    shape === 'scarf'
      ? ''
      : `<g fill="${skin}"><ellipse cx="272" cy="452" rx="22" ry="32"/><ellipse cx="528" cy="452" rx="22" ry="32"/></g>`
  // Earrings need ears, which a scarf hides. The draw is made only for a woman without a scarf, so
  // it moves the later ones in that case alone.
  const rings =
    !isMan && shape !== 'scarf' && brush.chance(0.6)
      ? `<g fill="${colors.accentSoft}"><circle cx="268" cy="492" r="10"/><circle cx="532" cy="492" r="10"/></g>`
      : ''
  const wrap =
    shape === 'scarf'
      ? `<path fill="${hair}" d="M256 520Q400 660 544 520L572 716Q400 820 228 716Z"/><path fill="#000" opacity=".1" d="M262 590Q400 740 538 590L542 622Q400 780 258 622Z"/>`
      : ''
  // Half of the portraits show an open neckline in the skin's color, the others a collar in the
  // trim's.
  const neckline = brush.chance(0.5)
    ? `<path fill="${skin}" d="M336 700Q400 800 464 700L452 640H348Z"/>`
    : `<path fill="${trim}" d="M322 706Q400 770 478 706L470 684Q400 736 330 684Z"/>`
  // The hair behind has to precede the clothes and the neck, and the hair before comes last to
  // fall over the forehead. face makes its own draws while this text is built, after all of those
  // above.
  return {
    width: 800,
    height: 1000,
    shapes: `<rect width="800" height="1000" fill="${colors.wall}"/>
<circle cx="400" cy="470" r="330" fill="${colors.wallShade}"/>
<path fill="${colors.accentSoft}" opacity=".35" d="M0 780Q200 700 400 760T800 720V1000H0Z"/>
${behind[shape](hair)}
<path fill="${cloth}" d="M96 1000C98 830 150 748 270 712C330 694 342 690 352 670H448C458 690 470 694 530 712C650 748 702 830 704 1000Z"/>
<path fill="#000" opacity=".06" d="M560 724C660 764 702 840 704 1000H590C600 900 590 800 560 724Z"/>
<path fill="${skin}" d="M346 560H454V690Q400 744 346 690Z"/>${neckline}<path fill="${shade}" d="M346 580H454V612Q400 664 346 612Z"/>${wrap}
${ears}<path fill="${skin}" d="M400 270C312 270 270 340 272 440C274 550 334 606 400 606C466 606 526 550 528 440C530 340 488 270 400 270Z"/>
${rings}${face(brush, shade, hair, beard)}${before[shape](hair)}`,
  }
}
