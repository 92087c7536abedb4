import { isSame } from '@/core/merge/merged'

export interface History<Value> {
  /** The oldest first. */
  past: readonly Value[]
  present: Value
  /** The next one to redo first. */
  future: readonly Value[]
  /** The drag that made the last step, and that may go on changing it. */
  gesture?: symbol
}

const MAX_DEPTH = 100

export const startHistory = <Value>(present: Value): History<Value> => ({ past: [], present, future: [] })

/** The history with one more step. A change that changes nothing is none, and the changes of one drag are one. */
export function recorded<Value>(history: History<Value>, present: Value, gesture?: symbol): History<Value> {
  if (isSame(history.present, present)) return history
  const goesOn = gesture !== undefined && gesture === history.gesture
  const past = goesOn ? history.past : [...history.past, history.present].slice(-MAX_DEPTH)
  return { past, present, future: [], gesture }
}

export function undone<Value>(history: History<Value>): History<Value> {
  const { past, present, future } = history
  const earlier = past.at(-1)
  return earlier === undefined ? history : { past: past.slice(0, -1), present: earlier, future: [present, ...future] }
}

export function redone<Value>(history: History<Value>): History<Value> {
  const [later, ...future] = history.future
  return later === undefined ? history : { past: [...history.past, history.present], present: later, future }
}

/** Changes every step alike, for what no undo may take back. */
export const withEveryStep = <Value>(history: History<Value>, change: (step: Value) => Value): History<Value> => ({
  ...history,
  past: history.past.map(change),
  present: change(history.present),
  future: history.future.map(change),
})
