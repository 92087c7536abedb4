import { addDays, todayIn } from '@/core/dates/formatDate'
import { ask } from '@/core/ui/ask'

/** A year and a month as their fields hold them. */
export interface Period {
  year: string
  month: string
}

export interface BatchRequest extends Period {
  repId: number | null
  currency: string
}

export function lastFullMonth(): Period {
  const [year = '', month] = addDays(`${todayIn().slice(0, 7)}-01`, -1).split('-')
  return { year, month: String(Number(month)) }
}

/** A rep gets one batch a month, so that an early one leaves out what is sold after it. */
export const mayGenerate = async ({ year, month }: Period) =>
  `${year}-${month.padStart(2, '0')}` < todayIn().slice(0, 7) ||
  ask({
    title: 'This month is not over yet',
    text: 'A rep gets one batch a month. What is still earned this month would be paid with a later one.',
    confirmLabel: 'Generate now',
  })

/** What a period lacks for a batch; an empty field would otherwise be sent as 0. */
export function periodProblem({ year, month }: Period): string | undefined {
  if (!/^[1-9]\d{3}$/.test(year.trim())) return 'Enter a year.'
  return /^(0?[1-9]|1[0-2])$/.test(month.trim()) ? undefined : 'Enter a month from 1 to 12.'
}

export const batchRequestProblem = (request: BatchRequest) =>
  request.repId ? periodProblem(request) : 'Choose a sales rep.'
