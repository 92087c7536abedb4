import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { retirementPlanQuery } from '@/payroll/shared/retirementPlan'
import { electionQuery, type RetirementElection, saveElection } from './profileApi'

/** A U.S. employee's 401(k) election. None is sent before the stored one has loaded, or without a company plan. */
export function useElection(employeeId: number, enabled: boolean) {
  const plan = useQuery({ ...retirementPlanQuery('us'), enabled })
  const stored = useQuery({ ...electionQuery(employeeId), enabled })
  const [changes, setChanges] = useState<Partial<RetirementElection>>({})
  const value = stored.data && { ...stored.data, ...changes }

  async function save() {
    if (!enabled || !value || plan.data === null) return
    // While the plan is unknown, nothing is lost unless an election was entered.
    if (!plan.data && Object.keys(changes).length === 0) return
    if (!plan.data?.id || [value.contrib_percent, value.contrib_flat].some(Number.isNaN))
      throw new Error('The election cannot be sent.')
    await saveElection(employeeId, plan.data.id, value)
  }
  return {
    plan,
    stored,
    value,
    change: (more: Partial<RetirementElection>) => setChanges({ ...changes, ...more }),
    save,
  }
}
