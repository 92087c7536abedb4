import { type CartLine, isServiceLine } from './cartLine'

export interface HoldCountdown {
  /** Milliseconds until the first hold runs out; 0 when all have, null when nothing is held. */
  overall: number | null
  /** The same of each line, by its id. */
  perItem: Record<string, number>
  /** The ids of the lines whose hold has run out. */
  expired: string[]
}

const NOTHING_HELD: HoldCountdown = { overall: null, perItem: {}, expired: [] }

/** How long the chosen times are still held. Holds live in the browser: each counts from its line's `hold_started_at`. */
export function holdCountdown(lines: CartLine[], holdMinutes: number | null, now = Date.now()): HoldCountdown {
  if (!holdMinutes) return NOTHING_HELD
  const length = holdMinutes * 60_000
  const remaining = lines.filter(isServiceLine).flatMap(({ id, hold_started_at }) => {
    const start = Date.parse(hold_started_at ?? '')
    return Number.isNaN(start) ? [] : [[id, Math.min(length, start + length - now)] as const]
  })
  if (!remaining.length) return NOTHING_HELD
  const held = remaining.map(([, left]) => left).filter((left) => left > 0)
  return {
    overall: held.length ? Math.min(...held) : 0,
    perItem: Object.fromEntries(remaining),
    expired: remaining.filter(([, left]) => left <= 0).map(([id]) => id),
  }
}

/** Starts the hold of service lines that have none; the same list when all have. */
export function withHolds(lines: CartLine[], now = new Date()): CartLine[] {
  const lacksHold = (line: CartLine) => isServiceLine(line) && !line.hold_started_at
  if (!lines.some(lacksHold)) return lines
  return lines.map((line) => (lacksHold(line) ? { ...line, hold_started_at: now.toISOString() } : line))
}

const twoDigits = (number: number) => String(number).padStart(2, '0')

/** Whole seconds as "mm:ss"; an hour and a half is "90:00". */
export function formatHold(milliseconds: number): string {
  const seconds = Math.ceil(milliseconds / 1000)
  return `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`
}
