// What somebody must know before they agree to a swap.
import type { QueryClient } from '@tanstack/react-query'
import type { Change } from '@/core/ui/ask'
import { type ShiftSwapRequest, whenOf } from './shiftSwap'
import { storedSwap } from './shiftSwapsApi'
import { leftBehindLines } from './visitsLeftBehind'

const shiftLines = ({ requester_name, from_shift, target_name, target_shift }: ShiftSwapRequest) => [
  `${requester_name} gives ${from_shift ? whenOf(from_shift) : 'a shift that is gone'}`,
  `${target_name} gives ${target_shift ? whenOf(target_shift) : 'a shift that is gone'}`,
]

/** The swap as it is by now, and what to say when a shift has other hours than the screen shows. */
async function latestOf(shown: ShiftSwapRequest) {
  const latest = (await storedSwap(shown.id)) ?? shown
  const lines = shiftLines(latest)
  const isAsShown = lines.join() === shiftLines(shown).join()
  return { latest, changes: isAsShown ? [] : ['The schedule has changed since. By now:', ...lines] }
}

const questionOf = (step: string, lines: readonly string[]): Change | null =>
  lines.length ? { title: `${step} this swap?`, text: lines.join('\n'), confirmLabel: `${step} anyway` } : null

export const acceptQuestion = async (swap: ShiftSwapRequest) => questionOf('Accept', (await latestOf(swap)).changes)

export async function approvalQuestion(swap: ShiftSwapRequest, client: QueryClient) {
  const { latest, changes } = await latestOf(swap)
  return questionOf('Approve', [...changes, ...(await leftBehindLines(latest, client))])
}
