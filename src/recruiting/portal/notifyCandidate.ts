import { type Notice, notify } from '@/core/ui/notify'

/** A passing message of a candidate's page: at the bottom center, one at a time, and closable, since it may cover a button. */
export const notifyCandidate = (variant: Notice['variant'], text: string, autoHideDuration: number) =>
  notify(text, {
    variant,
    autoHideDuration,
    alone: true,
    closable: true,
    anchorOrigin: { vertical: 'bottom', horizontal: 'center' },
  })
