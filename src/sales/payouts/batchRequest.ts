import { todayIn } from '@/core/dates/formatDate'

/** A year and a month as their fields hold them. */
export interface Period {
  year: string
  month: string
}

export interface BatchRequest extends Period {
  repId: number | null
  currency: string
}

export function currentPeriod(): Period {
  const [year = '', month] = todayIn().split('-')
  return { year, month: String(Number(month)) }
}

/** What a period lacks for a batch; an empty field would otherwise be sent as 0. */
export function periodProblem({ year, month }: Period): string | undefined {
  if (!/^[1-9]\d{3}$/.test(year.trim())) return 'Enter a year.'
  return /^(0?[1-9]|1[0-2])$/.test(month.trim()) ? undefined : 'Enter a month from 1 to 12.'
}

export const batchRequestProblem = (request: BatchRequest) =>
  request.repId ? periodProblem(request) : 'Choose a sales rep.'
