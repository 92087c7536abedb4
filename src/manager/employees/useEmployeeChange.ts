import { useMutationState, useQueryClient } from '@tanstack/react-query'
import { useAction } from '@/core/http/useAction'
import { currentUserQuery, useCurrentUser } from '@/core/session/useCurrentUser'
import type { Employee } from '../shared/employee'
import { allEmployeeQueries } from '../shared/employeesQuery'
import { employeesApi } from './employeesApi'

interface Options {
  successText?: string
  failureText: string
}

const changeKey = (id: number) => ['employee-change', id]

/** What has been sent for an employee and is not answered yet, the oldest first. */
export const useChangesUnderWay = ({ id }: Employee) =>
  useMutationState({
    filters: { mutationKey: changeKey(id), status: 'pending' },
    select: ({ state }) => state.variables as Partial<Employee>,
  })

export const useIsOwnRecord = ({ email }: Employee) => useCurrentUser().user?.email === email

/** Saves some fields of an employee. The lists hold them from the answer on, so nothing flips back during the reload. */
export function useEmployeeChange(employee: Employee, { successText, failureText }: Options) {
  const queryClient = useQueryClient()
  const { id } = employee
  const isOwnRecord = useIsOwnRecord(employee)
  return useAction({
    mutationKey: changeKey(id),
    async mutationFn(changes: Partial<Employee>) {
      await employeesApi.change(id, changes)
      const saved = { ...changes, ...(changes.role && { is_manager: changes.role === 'manager' }) }
      queryClient.setQueriesData<Employee[]>({ queryKey: allEmployeeQueries.queryKey }, (list) =>
        Array.isArray(list) ? list.map((other) => (other.id === id ? { ...other, ...saved } : other)) : list,
      )
    },
    invalidates: isOwnRecord ? [allEmployeeQueries, currentUserQuery()] : [allEmployeeQueries],
    successText,
    failureText,
  })
}
