import { useEffect } from 'react'
import { errorMessage } from '@/core/http/errorMessage'
import { notify } from '@/core/ui/notify'

/** Says a failed load in the notification queue too, since its card may be screens away; gives the same words. */
export function useFailureNotice(error: unknown, fallback: string): string {
  const text = errorMessage(error, fallback)
  useEffect(() => {
    if (error) notify(text, { variant: 'error' })
  }, [error, text])
  return text
}
