import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useRef, useState } from 'react'
import { todayIn } from '@/core/dates/formatDate'
import { useAction } from '@/core/http/useAction'
import { type Employee, isArchived } from '@/manager/shared/employee'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { openDays } from '@/scheduling/shared/openDays'
import { bookableUntil } from '@/scheduling/shared/recurrence'
import type { TemplateListEntry } from '@/scheduling/shared/shiftTemplate'
import { availabilityApi, availabilityRowsQuery } from './availabilityApi'
import {
  type AvailabilityForms,
  clearedDailyWindow,
  dailyRequests,
  type FormKey,
  firstForms,
  prolonging,
  recurringRequest,
  serviceSlotRequest,
} from './availabilityForms'

interface Submission {
  tab: FormKey
  employee: Employee
  forms: AvailabilityForms
}

/** Sends one of the forms, and resolves to the words of its success; to none when all of that time was open already. */
async function submit({ tab, employee, forms }: Submission) {
  if (tab === 'recurring') {
    const pattern = recurringRequest(forms.recurring, employee.timezone || 'UTC')
    return (await availabilityApi.setRecurring(employee.id, pattern))
      ? `Bookable hours saved.${bookableUntil(pattern.end_date)}`
      : ''
  }
  if (tab === 'slot') {
    await availabilityApi.addServiceSlot(employee.id, serviceSlotRequest(forms.slot))
    return 'Service slot added successfully!'
  }
  const days = dailyRequests(forms.daily, employee.id)
  return openDays(
    days.map((day) => ({ date: day.date, open: () => availabilityApi.setDaily(day) })),
    (count) => `Bookable hours saved for ${count} day(s).`,
  )
}

/** Whose availability is edited, what the three forms hold, and their save. */
export function useAvailabilityEditor() {
  const queryClient = useQueryClient()
  const [departmentId, setDepartmentId] = useState<number | null>(null)
  const [includeArchived, setIncludeArchived] = useState(false)
  const [employee, setEmployee] = useState<Employee>()
  const [forms, setForms] = useState(() => firstForms(todayIn()))
  const employeeFilter = { includeArchived, activeOnly: !includeArchived }
  const employees = useQuery(employeesQuery(employeeFilter))
  const chosenId = useRef<number | null>(null)
  /** The forms without what was filled in for the employee. */
  const entered = useRef(forms)

  const saving = useAction({
    mutationFn: submit,
    // What is open already is not opened again.
    isRepeatable: true,
    // Also after a refusal: the dates before the refused one are stored.
    onSettled(_words, error, { employee: { id } }) {
      if (!error || error.request) void queryClient.invalidateQueries(availabilityRowsQuery(id))
    },
  })

  const change =
    <Key extends FormKey>(key: Key) =>
    (fields: Partial<AvailabilityForms[Key]>) => {
      const laidOver = (current: AvailabilityForms) => ({ ...current, [key]: { ...current[key], ...fields } })
      entered.current = laidOver(entered.current)
      setForms(laidOver)
    }

  async function prefill(id: number) {
    // The list of rows says it when they cannot be loaded.
    const rows = await queryClient.fetchQuery(availabilityRowsQuery(id)).catch(() => [])
    if (chosenId.current === id) setForms((current) => prolonging(current, rows, todayIn()))
  }

  function chooseEmployee(id: number | null) {
    chosenId.current = id
    setEmployee(employees.data?.find((one) => one.id === id))
    saving.reset()
    if (!id) return change('daily')(clearedDailyWindow(todayIn()))
    setForms(entered.current)
    void prefill(id)
  }

  function chooseDepartment(id: number | null) {
    setDepartmentId(id)
    chooseEmployee(null)
  }

  function showArchived(isOn: boolean) {
    setIncludeArchived(isOn)
    if (!isOn && employee && isArchived(employee)) chooseEmployee(null)
  }

  /** A template fills both forms; without one the recurring form keeps its start and end. */
  function chooseTemplate(template: TemplateListEntry | undefined) {
    const times = { startTime: template?.start ?? '', endTime: template?.end ?? '' }
    const pause = { breakStart: template?.breakStart ?? '', breakEnd: template?.breakEnd ?? '' }
    change('daily')({ ...times, templateName: template?.label ?? '' })
    change('recurring')({ ...(template && times), ...pause })
  }

  return {
    departmentId,
    employeeFilter,
    employee,
    forms,
    saving,
    change,
    chooseDepartment,
    chooseEmployee,
    chooseTemplate,
    showArchived,
    save: (tab: FormKey) => employee && saving.run({ tab, employee, forms }),
  }
}
