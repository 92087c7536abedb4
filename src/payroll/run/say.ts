import { type Notice, notify } from '@/core/ui/notify'

/** The payroll page's one message: a new one takes its place. What a finalize reports stands apart, and outlasts it. */
export const say = (text: string, variant: Notice['variant']) =>
  notify(text, { variant, topic: 'payroll', autoHideDuration: variant === 'error' ? 8000 : 3000 })
