import { useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { useForm } from 'react-hook-form'
import { period } from '@/core/dates/dateRange'
import { todayIn } from '@/core/dates/formatDate'
import { useAction } from '@/core/http/useAction'
import type { SearchOption } from '@/core/ui/form/SearchSelect'
import { employeeName } from '@/manager/shared/employee'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { findMeeting, meetingCreated } from '../common/meetingsApi'
import { type AvailabilitySlot, employeeAvailabilityQuery } from '../shared/availabilitySlots'
import { useBusinessZone } from '../shared/businessClock'
import { allAvailabilityQueries, emptyMeeting, saveTeamMeeting, type TeamMeeting } from './teamMeeting'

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
  const { dirtyFields } = form.formState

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

  /** Whoever is chosen stays listed when a filter hides them, so that nobody is invited unseen. */
  const invitable = useMemo(
    () => [...options, ...hiddenInvitees.filter(({ value }) => !options.some((option) => option.value === value))],
    [options, hiddenInvitees],
  )

  // Held here, so that a form that is opened again still knows of an answer that never came.
  const save = useAction({
    mutationFn: saveTeamMeeting,
    invalidates: [allAvailabilityQueries],
    findDone: findMeeting,
    successText(_answer, meeting) {
      const invited = invitable.filter(({ value }) => meeting.recruiter_ids.includes(value))
      return meetingCreated(
        meeting,
        invited.map(({ label }) => label),
      )
    },
    onSuccess: () => form.reset(emptyMeeting),
    onError: (cause) => console.error('Failed to create meeting', cause.message),
  })

  /** Unless somebody has chosen others for the meeting. */
  function inviteSelected() {
    if (employeeId && !dirtyFields.recruiter_ids) form.setValue('recruiter_ids', [employeeId])
  }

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
    save,
    inviteSelected,
    invitable,
  }
}
