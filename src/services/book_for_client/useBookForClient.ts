import { keepPreviousData, useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { errorStatus } from '@/core/http/errorMessage'
import { getDisplayCurrency } from '@/core/money/currency'
import { useMoneyAction } from '@/core/money/useMoneyAction'
import { employeeName } from '@/manager/shared/employee'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { type ServiceAssignment, serviceAssignmentsQuery } from '../common/serviceAssignment'
import type { Service } from '../shared/catalog'
import { servicesQuery } from '../shared/catalogApi'
import { bookForClient, bookingSlugQuery, type ClientBookingForm, NEXT_CALLER } from './clientBooking'

const START: ClientBookingForm = { ...NEXT_CALLER, serviceId: null, requirePayment: true, createLink: true }

/** The employee's own price, else the service's. */
function priceIn(
  { serviceId, employeeId }: ClientBookingForm,
  service: (Service & { price?: number }) | undefined,
  assignments: ServiceAssignment[] = [],
): number {
  const own = assignments.find((one) => one.service?.id === serviceId && one.recruiter?.id === employeeId)
  return Number(own?.price_override ?? service?.base_price ?? service?.price) || 0
}

export function useBookForClient() {
  const [typed, setTyped] = useState(START)
  const [includeArchived, setIncludeArchived] = useState(false)
  /** Another attempt makes the picker ask anew; it opens on the day that the caller wants. */
  const [picker, setPicker] = useState({ attempt: 0, date: '' })
  const change = (changes: Partial<ClientBookingForm>) => setTyped((form) => ({ ...form, ...changes }))

  const slug = useQuery(bookingSlugQuery)
  const services = useQuery(servicesQuery)
  const assignments = useQuery(serviceAssignmentsQuery)
  const employees = useQuery({
    ...employeesQuery({ includeArchived, activeOnly: !includeArchived }),
    placeholderData: keepPreviousData,
  })
  const failedLists = [services, assignments, employees].filter(({ isError }) => isError)

  const ofService = useMemo(
    () => (assignments.data ?? []).filter(({ service }) => service && service.id === typed.serviceId),
    [assignments.data, typed.serviceId],
  )
  const employeeOptions = useMemo(() => {
    const assigned = new Set(ofService.map(({ recruiter }) => recruiter?.id))
    return (employees.data ?? [])
      .filter(({ id }) => assigned.has(id))
      .map((employee) => ({ value: employee.id, label: employeeName(employee) }))
  }, [employees.data, ofService])

  const isOffered = employeeOptions.some(({ value }) => value === typed.employeeId)
  const form = isOffered ? typed : { ...typed, employeeId: null, slot: null }
  const service = services.data?.find(({ id }) => id === form.serviceId)
  const price = priceIn(form, service, assignments.data)
  const currency = getDisplayCurrency()

  const creation = useMoneyAction({
    subject: 'client-booking',
    mutationFn: () => bookForClient({ ...form, slug: slug.data ?? '', serviceName: service?.name, price }),
    onSuccess() {
      change(NEXT_CALLER)
      setPicker(({ attempt }) => ({ attempt, date: '' }))
    },
    onError(error) {
      if (errorStatus(error) !== 409) return
      change({ slot: null })
      setPicker(({ attempt }) => ({ attempt: attempt + 1, date: form.slot?.date ?? '' }))
    },
  })

  return {
    ...{ form, change, creation, slug, picker, price, currency, includeArchived, setIncludeArchived },
    serviceOptions: (services.data ?? [])
      .filter(({ is_active }) => is_active !== false)
      .map(({ id, name }) => ({ value: Number(id), label: name })),
    employeeOptions,
    areListsLoading: services.isLoading || assignments.isLoading || employees.isLoading,
    listsError: failedLists[0]?.error,
    reloadLists() {
      for (const list of failedLists) void list.refetch()
    },
  }
}
