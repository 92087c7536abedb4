import { queryOptions } from '@tanstack/react-query'
import { apiClient } from '@/core/http/apiClient'
import { isRecord } from '@/core/isRecord'

export type PlanCountry = 'us' | 'ca'

/** The empty text stands for an amount that nobody has touched, null for one that was cleared. */
type PlanAmount = number | null | ''

/** A company's plan for one country. It is active once it has an id. */
export interface RetirementPlan {
  id: number | null
  plan_type: string
  employee_contrib_method: 'percent' | 'flat'
  employee_contrib_percent_default: PlanAmount
  employee_contrib_flat_default: PlanAmount
  annual_employee_limit: PlanAmount
  enable_ytd_caps: boolean
  employer_match_percent: PlanAmount
}

const PATH = '/automation/retirement/plan'

/** Null when the company has no plan. */
export async function readRetirementPlan(country: PlanCountry): Promise<Partial<RetirementPlan> | null> {
  const { data } = await apiClient.get<unknown>(PATH, { params: { country } })
  return isRecord(data) && Object.keys(data).length ? data : null
}

export const retirementPlanQuery = (country: PlanCountry) =>
  queryOptions({ queryKey: ['retirement-plan', country], queryFn: () => readRetirementPlan(country) })

export const saveRetirementPlan = (plan: RetirementPlan, country: PlanCountry) =>
  apiClient.post(PATH, {
    ...plan,
    [plan.employee_contrib_method === 'flat' ? 'employee_contrib_percent_default' : 'employee_contrib_flat_default']:
      null,
    country,
  })
