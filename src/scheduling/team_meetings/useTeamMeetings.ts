import { useQuery } from '@tanstack/react-query'
import { useEffect, useMemo, useState } from 'react'
import { useForm } from 'react-hook-form'
import { period } from '@/core/dates/dateRange'
import { todayIn } from '@/core/dates/formatDate'
import type { SearchOption } from '@/core/ui/form/SearchSelect'
import { employeeName } from '@/manager/shared/employee'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { type AvailabilitySlot, employeeAvailabilityQuery } from '../shared/availabilitySlots'
import { useBusinessZone } from '../shared/businessClock'
import { emptyMeeting, type TeamMeeting } from './teamMeeting'

interface Filter {
  departmentId: number | null
  includeArchived: boolean
}

const meetingsAmong = (slots: AvailabilitySlot[]): TeamMeeting[] =>
  slots.filter((slot) => slot.booked && slot.created_by_manager)

export function useTeamMeetings() {
  const [filter, setFilter] = useState<Filter>({ departmentId: null, includeArchived: false })
  const [chosenId, setChosenId] = useState<number | null>(null)
  const [hiddenInvitees, setHiddenInvitees] = useState<SearchOption<number>[]>([])
  // Held here, so that "Cancel" keeps what was typed.
  const form = useForm({ defaultValues: emptyMeeting })

  const employees = useQuery(employeesQuery(filter))
  const options = useMemo(
    () => (employees.data ?? []).map((one) => ({ value: one.id, label: employeeName(one), detail: one.email })),
    [employees.data],
  )
  const employeeId = chosenId ?? options[0]?.value ?? null
  const zone = useBusinessZone()
  // The week with which the calendar opens, so that its meetings load beside its code.
  const [shown, setShown] = useState(() => period('week')(todayIn(zone)))
  const meetings = useQuery({
    ...employeeAvailabilityQuery(employeeId ?? 0, { start_date: shown.from, end_date: shown.to }),
    enabled: Boolean(employeeId),
    select: meetingsAmong,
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
    setShown,
    form,
    invitable,
  }
}
