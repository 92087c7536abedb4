// What the employee's actions say when they end, one message at a time. A failure stays longer, since it has to be read.
import { notify } from '@/core/ui/notify'

export const saySuccess = (text: string) => notify(text, { variant: 'success', autoHideDuration: 4000, alone: true })

export const sayError = (text: string) => notify(text, { variant: 'error', autoHideDuration: 9000, alone: true })
