import { type Notice, notify } from '@/core/ui/notify'

/** What a page's last step came to. It takes the place of the one before: no failure stands beside a success. */
export const PAYROLL_NOTICE = { topic: 'payroll', closable: true, autoHideDuration: 8000 }

export const say = (text: string, variant: Notice['variant']) => notify(text, { ...PAYROLL_NOTICE, variant })
