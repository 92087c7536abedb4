/**
 * Turns a picture's name into repeatable decisions and colors, and holds the shapes that several
 * pictures share. The name is hashed to an unsigned 32-bit seed, and each draw from a Brush goes
 * through between, which moves that one state on. The order and number of draws therefore belong
 * to a picture's look: adding, removing or moving one changes the decisions after it for the same
 * name.
 */
function hash(text: string): number {
  let value = 2166136261
  for (const character of text) value = Math.imul(value ^ character.charCodeAt(0), 16777619)
  return value >>> 0
}

export interface Palette {
  wall: string
  wallShade: string
  floor: string
  floorShade: string
  wood: string
  accent: string
  accentSoft: string
  deep: string
  leaf: string
  leafDeep: string
  cream: string
}

const PALETTES: Record<string, Palette> = {
  sunrise: {
    wall: '#fbeadb',
    wallShade: '#f5d6bf',
    floor: '#e3bb95',
    floorShade: '#d3a57c',
    wood: '#b57a52',
    accent: '#dd6b47',
    accentSoft: '#f3b79b',
    deep: '#6e3b2f',
    leaf: '#6f9271',
    leafDeep: '#4c7055',
    cream: '#fffaf3',
  },
  sage: {
    wall: '#edf1e6',
    wallShade: '#dae3d0',
    floor: '#d9c3a3',
    floorShade: '#c6ad8a',
    wood: '#a67c55',
    accent: '#e08a5b',
    accentSoft: '#f2c6a4',
    deep: '#3f5a4b',
    leaf: '#7c9f7d',
    leafDeep: '#55785c',
    cream: '#fdfcf6',
  },
  blush: {
    wall: '#fbe8e6',
    wallShade: '#f3d2cf',
    floor: '#e6c2ac',
    floorShade: '#d5ab93',
    wood: '#b27b62',
    accent: '#c95d63',
    accentSoft: '#eeb0ac',
    deep: '#693541',
    leaf: '#7f9c84',
    leafDeep: '#567560',
    cream: '#fffaf8',
  },
  lake: {
    wall: '#e8f0f1',
    wallShade: '#d0e0e2',
    floor: '#dcc6a8',
    floorShade: '#c9b08f',
    wood: '#a97f5a',
    accent: '#e39a55',
    accentSoft: '#f5d0a3',
    deep: '#2f5560',
    leaf: '#6f9b93',
    leafDeep: '#49766f',
    cream: '#fbfdfc',
  },
  night: {
    wall: '#2b2a30',
    wallShade: '#212026',
    floor: '#3a2f2a',
    floorShade: '#2d2420',
    wood: '#8a5d3b',
    accent: '#d9a75f',
    accentSoft: '#8d6a3e',
    deep: '#121116',
    leaf: '#51705c',
    leafDeep: '#38523f',
    cream: '#f0e4d0',
  },
}

/** Decisions about one picture: they follow from its name alone, so that it always looks the same. */
export class Brush {
  private state: number
  readonly words: ReadonlySet<string>
  readonly colors: Palette

  constructor(name: string) {
    this.state = hash(name)
    // Anything but a letter from a to z splits, so "room-2" gives "room" and an empty string,
    // which code that lists the words has to skip.
    this.words = new Set(name.toLowerCase().split(/[^a-z]+/))
    // With two palette words in a name, the order of PALETTES decides, not the order in the name.
    // A draw is spent only when no word matches.
    const named = Object.keys(PALETTES).find((key) => this.words.has(key))
    // Leaves out "night", so the dark palette comes only when the name asks for it.
    const bright = ['sunrise', 'sage', 'blush', 'lake']
    this.colors = PALETTES[named ?? this.of(bright)] as Palette
  }

  has(...words: string[]): boolean {
    return words.some((word) => this.words.has(word))
  }

  /** A number between two others. */
  between(low: number, high: number): number {
    // The sum wraps at 32 bits. Dividing the mixed bits by 2 to the power of 32 gives a share from
    // 0 up to, but not including, 1, which keeps the index in `of` inside its list.
    this.state = (this.state + 0x6d2b79f5) >>> 0
    let value = Math.imul(this.state ^ (this.state >>> 15), this.state | 1)
    value ^= value + Math.imul(value ^ (value >>> 7), value | 61)
    return low + (((value ^ (value >>> 14)) >>> 0) / 4294967296) * (high - low)
  }

  chance(share: number): boolean {
    return this.between(0, 1) < share
  }

  of<T>(list: readonly T[]): T {
    // The list must hold at least one item, since the cast hides the undefined that an empty one
    // gives.
    return list[Math.floor(this.between(0, list.length))] as T
  }

  /** The choice that a word of the name asks for, else any. */
  named<T extends string>(list: readonly T[]): T {
    // Drawn even when a word of the name decides, so the number of draws is the same either way.
    const chance = this.of(list)
    return list.find((word) => this.words.has(word)) ?? chance
  }
}

export interface Drawing {
  width: number
  height: number
  shapes: string
}

export const round = (value: number) => Math.round(value * 10) / 10

/** A potted plant standing on (x, y). */
export function plant({ colors }: Brush, x: number, y: number, size: number): string {
  const leaf = (angle: number, length: number, color: string) =>
    `<path fill="${color}" transform="rotate(${angle})" d="M0 0C${-length * 0.24} ${-length * 0.4} ${-length * 0.16} ${-length * 0.85} 0 ${-length}C${length * 0.16} ${-length * 0.85} ${length * 0.24} ${-length * 0.4} 0 0Z"/>`
  // Outer leaves are shorter, 87 at -62 degrees against 118 upright, and the upright one comes
  // last to lie on top.
  const leaves = [-62, 58, -38, 36, -16, 14, 0].map((angle, index) =>
    leaf(angle, 118 - Math.abs(angle) * 0.5, index % 2 ? colors.leaf : colors.leafDeep),
  )
  // The pot is painted after the leaves and hides their lower ends. Its foot is at y 0, so (x, y)
  // is where it stands.
  return `<g transform="translate(${x} ${y}) scale(${size})"><g transform="translate(0 -62)">${leaves.join('')}</g><path fill="${colors.accentSoft}" d="M-36 -70H36L27 0H-27Z"/><path fill="${colors.deep}" opacity=".12" d="M8 -70H36L27 0H10Z"/></g>`
}
