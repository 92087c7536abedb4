import { errorMessage } from '@/core/http/errorMessage'
import { notify } from '@/core/ui/notify'

export const notifyProblem = (text: string) => notify(text, { variant: 'error', autoHideDuration: 5000 })

/** The `onError` of an action whose button stands in no dialog or panel. */
export const notifyFailure = (fallback: string) => (error: unknown) => notifyProblem(errorMessage(error, fallback))
