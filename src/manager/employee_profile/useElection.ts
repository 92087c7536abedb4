/*
 * Keeps only the fields the user changed and lays them over the stored election for display.
 * Saving lays the same changes over a fresh read, so fields nobody touched here keep the server's
 * latest values.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { retirementPlanQuery } from '@/payroll/shared/retirementPlan'
import { electionQuery, type RetirementElection, saveElection } from './profileApi'

/** A U.S. employee's 401(k) election. None is sent before the stored one has loaded, or without a company plan. */
export function useElection(employeeId: number, enabled: boolean) {
  const queryClient = useQueryClient()
  const plan = useQuery({ ...retirementPlanQuery('us'), enabled })
  const stored = useQuery({ ...electionQuery(employeeId), enabled })
  const [changes, setChanges] = useState<Partial<RetirementElection>>({})
  const value = stored.data && { ...stored.data, ...changes }
  const isEdited = Object.keys(changes).length > 0

  async function save() {
    // Null means that there is no company plan, so the save ends quietly. A plan that is still
    // undefined, or an amount that is NaN, throws below instead.
    if (!enabled || !value || !isEdited || plan.data === null) return
    if (!plan.data?.id || [value.contrib_percent, value.contrib_flat].some(Number.isNaN))
      throw new Error('The election cannot be sent.')
    const latest = await queryClient.fetchQuery({ ...electionQuery(employeeId), staleTime: 0 })
    const election = { ...latest, ...changes }
    await saveElection(employeeId, plan.data.id, election)
    queryClient.setQueryData(electionQuery(employeeId).queryKey, election)
    // Each change makes a new object, so anything typed during the save differs from what was sent
    // and stays as an edit.
    setChanges((typed) => (typed === changes ? {} : typed))
  }
  return {
    plan,
    stored,
    value,
    isEdited,
    change: (more: Partial<RetirementElection>) => setChanges({ ...changes, ...more }),
    save,
  }
}
