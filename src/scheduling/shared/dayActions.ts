// Reshaping one day of bookable slots: what the employee's and the manager's calendar have in common.
import { isOutcomeUnknown } from '@/core/http/errorMessage'

export type DayActionMode = 'close-day' | 'close-before' | 'close-after' | 'keep-range'

export interface DayTimes {
  /** "HH:mm": the time to close before or after, or the start of the range to keep. */
  first: string
  second: string
}

export interface DayAction extends DayTimes {
  mode: DayActionMode
}

/** Only a slot's start decides whether an action removes it. */
export function removesSlot({ mode, first, second }: DayAction, startTime: string): boolean {
  const start = startTime.slice(0, 5)
  if (mode === 'close-before') return start < first
  if (mode === 'close-after') return start >= first
  return mode === 'close-day' || start < first || start >= second
}

export const dayActionTimes = ({ mode, first, second }: DayAction) =>
  ({
    'close-day': {},
    'close-before': { until_time: first },
    'close-after': { from_time: first },
    'keep-range': { start_time: first, end_time: second },
  })[mode]

export const isSoundRange = (start: string, end: string) => Boolean(start) && start < end

/** From the earliest start to the latest end; null without slots. */
export function spanOf(slots: readonly { startHH: string; endHH: string }[]): DayTimes | null {
  const inOrder = (times: string[]) => times.flatMap((time) => (time ? time.slice(0, 5) : [])).sort()
  const [first] = inOrder(slots.map(({ startHH }) => startHH))
  const last = inOrder(slots.map(({ endHH }) => endHH)).at(-1)
  return first ? { first, second: last ?? first } : null
}

/**
 * The answer of the first of some equivalent paths that accepts the request; null when none does. A lost answer ends the
 * search: what it was about may have been done.
 */
export async function firstAccepted<Answer>(paths: readonly string[], send: (path: string) => Promise<Answer>) {
  for (const path of paths) {
    const answer = await send(path).catch((error: unknown) => {
      if (isOutcomeUnknown(error)) throw error
    })
    if (answer) return answer
  }
  return null
}
