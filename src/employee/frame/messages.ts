// What the employee's actions say when they end, one message at a time. A failure stays longer, since it has to be read.
import { notify } from '@/core/ui/notify'

/** On a phone a message lies over a dialog's buttons, so it can be sent away. */
const BAR = { alone: true, closable: true }

export const saySuccess = (text: string) =>
  notify(text, { ...BAR, variant: 'success', autoHideDuration: Math.max(4000, 80 * text.length) })

export const sayError = (text: string) => notify(text, { ...BAR, variant: 'error', autoHideDuration: 9000 })
