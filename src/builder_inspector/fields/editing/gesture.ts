import { useRef } from 'react'

let current: symbol | undefined

/**
 * The drag of a slider or color picker that causes the change being reported; undefined for any other change. A history
 * asks inside its change handler, and folds consecutive changes of one gesture into one undo step.
 */
export const currentGesture = (): symbol | undefined => current

/** Marks the changes that a control reports between two calls of `end` as one gesture. */
export function useGesture() {
  const gesture = useRef<symbol>(undefined)

  function during(report: () => void) {
    gesture.current ??= Symbol('gesture')
    current = gesture.current
    try {
      report()
    } finally {
      current = undefined
    }
  }

  function end() {
    gesture.current = undefined
  }

  return { during, end }
}
