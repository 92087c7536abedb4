// How the leave settings say what happened.
import { errorMessage } from '@/core/http/errorMessage'
import { type Notice, notify } from '@/core/ui/notify'

export const FAILURE_SOURCES = ['error', 'displayMessage'] as const

/** Empty while nothing has failed. */
export const failureText = (error: unknown, fallback: string) =>
  error ? errorMessage(error, fallback, FAILURE_SOURCES) : ''

/** At the top, since the reminder of unsaved changes stands in the corner where messages usually come. */
export const announce = (text: string, variant: Notice['variant']) =>
  notify(text, {
    variant,
    alone: true,
    closable: true,
    autoHideDuration: 7000,
    anchorOrigin: { vertical: 'top', horizontal: 'center' },
  })
