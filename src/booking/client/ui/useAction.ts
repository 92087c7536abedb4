import { type UseMutationOptions, useMutation } from '@tanstack/react-query'
import { useRef } from 'react'

/** A mutation that is never sent twice: the second half of a double click comes before the button has fallen asleep. */
export function useAction<Result, Input = void>(options: UseMutationOptions<Result, unknown, Input>) {
  const isUnderWay = useRef(false)
  const { mutate, ...state } = useMutation({
    ...options,
    onSettled(...settled) {
      isUnderWay.current = false
      return options.onSettled?.(...settled)
    },
  })
  /** False when the call is ignored. */
  const run = (input: Input): boolean => {
    if (isUnderWay.current) return false
    isUnderWay.current = true
    mutate(input)
    return true
  }
  return { ...state, run }
}
