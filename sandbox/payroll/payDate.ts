import { computePayDate, type PayDateSettings } from '@/payroll/editor/payDate'
import type { Company } from '../business/companies'
import type { Run } from './data'

/** The company's rule stands among the fields of its profile. */
export const payDateOf = (company: Company, { end_date }: Pick<Run, 'end_date'>) =>
  computePayDate({ end_date }, company as PayDateSettings)
