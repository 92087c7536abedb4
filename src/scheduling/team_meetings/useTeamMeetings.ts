import { skipToken, useQuery } from '@tanstack/react-query'
import { useEffect, useMemo, useState } from 'react'
import { useForm } from 'react-hook-form'
import type { SearchOption } from '@/core/ui/form/SearchSelect'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { employeeOptions } from '../common/employeeOptions'
import { listEmployeeAvailability } from '../shared/availabilitySlots'
import { allAvailabilityQueries, emptyMeeting, type TeamMeeting } from './teamMeeting'

interface Filter {
  departmentId: number | null
  includeArchived: boolean
}

async function loadEmployeeMeetings(employeeId: number): Promise<TeamMeeting[]> {
  const slots = await listEmployeeAvailability(employeeId)
  return slots.filter((slot) => slot.booked && slot.created_by_manager)
}

export function useTeamMeetings() {
  const [filter, setFilter] = useState<Filter>({ departmentId: null, includeArchived: false })
  const [chosenId, setChosenId] = useState<number | null>(null)
  const [hiddenInvitees, setHiddenInvitees] = useState<SearchOption<number>[]>([])
  // Held here, so that "Cancel" keeps what was typed.
  const form = useForm({ defaultValues: emptyMeeting })

  const employees = useQuery(employeesQuery(filter))
  const options = useMemo(() => employeeOptions(employees.data), [employees.data])
  const employeeId = chosenId ?? options[0]?.value ?? null
  const meetings = useQuery({
    queryKey: [...allAvailabilityQueries.queryKey, employeeId, 'meetings'],
    queryFn: employeeId ? () => loadEmployeeMeetings(employeeId) : skipToken,
  })
  useEffect(() => {
    const [first] = options
    if (first && !form.getValues('recruiter_ids').length) form.setValue('recruiter_ids', [first.value])
  }, [options, form])

  /** Whoever is chosen stays listed when a filter hides them, so that nobody is invited unseen. */
  const invitable = useMemo(
    () => [...options, ...hiddenInvitees.filter(({ value }) => !options.some((option) => option.value === value))],
    [options, hiddenInvitees],
  )

  function changeFilter(changes: Partial<Filter>) {
    setHiddenInvitees(invitable.filter(({ value }) => form.getValues('recruiter_ids').includes(value)))
    setFilter({ ...filter, ...changes })
    setChosenId(null)
  }

  return {
    filter,
    changeFilter,
    employees,
    options,
    employeeId,
    selectEmployee: setChosenId,
    meetings,
    form,
    invitable,
  }
}
