import { notify } from '@/core/ui/notify'

/** The outcome of a list's last step. It takes the place of the one before, so that a failure never stands beside a success. */
export const STEP_NOTICE = { topic: 'payroll-list', closable: true, autoHideDuration: 8000 }

export const tell = (text: string, variant: 'success' | 'error') => notify(text, { ...STEP_NOTICE, variant })
