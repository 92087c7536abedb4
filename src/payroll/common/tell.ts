import { notify } from '@/core/ui/notify'

const DURATIONS = { success: 6000, error: 8000 }

/** The outcome of a list's last step. It takes the place of the one before, so that a failure never stands beside a success. */
export const tell = (text: string, variant: keyof typeof DURATIONS) =>
  notify(text, { variant, topic: 'payroll-list', closable: true, autoHideDuration: DURATIONS[variant] })
