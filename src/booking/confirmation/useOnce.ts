import { useMutation } from '@tanstack/react-query'
import { useRef } from 'react'
import type { ApiError } from '@/core/http/apiClient'

interface Callbacks {
  onSuccess?: () => void
  onError?: () => void
}

/**
 * A step that is taken once, and again only after it has failed. The second half of a double click comes before any
 * button can fall asleep.
 */
export function useOnce<V = void>(act: (value: V) => Promise<void>, { onSuccess, onError }: Callbacks = {}) {
  const isTaken = useRef(false)
  const step = useMutation<void, ApiError, V>({
    mutationFn: act,
    onSuccess,
    onError() {
      isTaken.current = false
      onError?.()
    },
  })
  function take(value: V) {
    if (isTaken.current) return
    isTaken.current = true
    step.mutate(value)
  }
  return { ...step, take }
}
