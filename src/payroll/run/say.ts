import { type Notice, notify } from '@/core/ui/notify'

/** The payroll page's one message: a new one takes its place. What a finalize reports stands apart, and outlasts it. */
export const PAYROLL_NOTICE = { topic: 'payroll', autoHideDuration: 6000 }

export const say = (text: string, variant: Notice['variant']) => notify(text, { ...PAYROLL_NOTICE, variant })
