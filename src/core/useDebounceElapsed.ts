import { useDebouncedValue } from './useDebouncedValue'

/** Whether the value has stayed the same for a moment; a first one needs no wait. */
export function useDebounceElapsed(value: string | null): boolean {
  const debounced = useDebouncedValue(value)
  return debounced === null || debounced === value
}
