/*
 * Holds the state of the client booking form and derives from it what may be chosen, what it costs
 * and what is still to be set up. Services, assignments and employees are loaded as three lists
 * and joined here: the chosen service selects assignments, and those select employees. The form
 * handed out is the typed one checked against these lists, and `creation` sends that version.
 * After an answer, its handlers prepare the form for the next caller or for another time.
 */
import { keepPreviousData, useQuery } from '@tanstack/react-query'
import { useMemo, useState } from 'react'
import { publishedTimesQuery } from '@/booking/shared/publishedTimes'
import { errorStatus } from '@/core/http/errorMessage'
import { getDisplayCurrency } from '@/core/money/currency'
import { formatMoney } from '@/core/money/formatMoney'
import { useMoneyAction } from '@/core/money/useMoneyAction'
import { useIsLeft } from '@/core/useIsLeft'
import { employeeName } from '@/manager/shared/employee'
import { employeesQuery } from '@/manager/shared/employeesQuery'
import { type ServiceAssignment, serviceAssignmentsQuery } from '../common/serviceAssignment'
import { type Service, serviceOption } from '../shared/catalog'
import { servicesQuery } from '../shared/catalogApi'
import { bookForClient, bookingSlugQuery, type ClientBookingForm, NEXT_CALLER } from './clientBooking'

const START: ClientBookingForm = { ...NEXT_CALLER, serviceId: null, requirePayment: true, createLink: true }

/** What is missing is added in another tab. */
const readAgain = { refetchOnWindowFocus: true }

/** The employee's own price, else the service's. */
function priceIn(
  { serviceId, employeeId }: ClientBookingForm,
  service: (Service & { price?: number }) | undefined,
  assignments: ServiceAssignment[] = [],
): number {
  // An assignment pairs one service with one employee, so both ids must match.
  const own = assignments.find((one) => one.service?.id === serviceId && one.recruiter?.id === employeeId)
  // An own price of 0 counts, since `??` passes over only null and undefined. With an override of
  // 92.5 the service's price is not looked at; with no price at all NaN becomes 0.
  return Number(own?.price_override ?? service?.base_price ?? service?.price) || 0
}

export function useBookForClient() {
  // What the user entered, which may name an employee no longer on offer; use `form` below for
  // reading.
  const [typed, setTyped] = useState(START)
  const [includeArchived, setIncludeArchived] = useState(false)
  /** Another attempt makes the picker ask anew; it opens on the day that the caller wants. */
  const [picker, setPicker] = useState({ attempt: 0, date: '' })
  // Merges into the latest state, so two changes in one event do not undo each other.
  const change = (changes: Partial<ClientBookingForm>) => setTyped((form) => ({ ...form, ...changes }))

  const slug = useQuery(bookingSlugQuery)
  const services = useQuery({ ...servicesQuery, ...readAgain })
  const assignments = useQuery({ ...serviceAssignmentsQuery, ...readAgain })
  // The previous list stays while the other one loads. Otherwise ticking the archive box would
  // empty the options for a moment and hide the chosen employee.
  const employees = useQuery({
    ...employeesQuery({ includeArchived, activeOnly: !includeArchived }),
    placeholderData: keepPreviousData,
  })
  const lists = [services, assignments, employees]
  const failedLists = lists.filter(({ isError }) => isError)

  const ofService = useMemo(
    () => (assignments.data ?? []).filter(({ service }) => service && service.id === typed.serviceId),
    [assignments.data, typed.serviceId],
  )
  const employeeOptions = useMemo(() => {
    // Only employees assigned to the service are offered; the set also lists an employee once,
    // even with two assignments.
    const assigned = new Set(ofService.map(({ recruiter }) => recruiter?.id))
    return (employees.data ?? [])
      .filter(({ id }) => assigned.has(id))
      .map((employee) => ({ value: employee.id, label: employeeName(employee), detail: employee.email }))
  }, [employees.data, ofService])

  const isOffered = employeeOptions.some(({ value }) => value === typed.employeeId)
  // Hides an employee who is not on offer, and the slot with them, without erasing what was typed.
  // If an archived employee drops out when the box is unticked, ticking it again brings the choice
  // back.
  const form = isOffered ? typed : { ...typed, employeeId: null, slot: null }
  const service = services.data?.find(({ id }) => id === form.serviceId)
  const serviceOptions = (services.data ?? [])
    .filter(({ is_active }) => is_active !== false)
    // In English, as all of this screen.
    .map((one) => ({ ...serviceOption(one), detail: `${one.duration} min • ${formatMoney(one.base_price)}` }))
  // The slot picker reads the same.
  const published = useQuery({ ...publishedTimesQuery(slug.data ?? '', 'artist', form.employeeId ?? ''), ...readAgain })

  /** What has to be done before anything can be booked, and the panel in which it is done. */
  function missingStep() {
    // An empty list and one not loaded yet look alike further down, so nothing is called missing
    // until all three have data.
    if (!lists.every(({ data }) => data)) return
    if (!serviceOptions.length) return ['services', 'There are no services yet.', 'Add one'] as const
    // The steps go in order of dependence: services, then who gives them, then free hours. The
    // first gap is the one reported.
    if (form.serviceId && !employeeOptions.length)
      return ['assignServices', 'Nobody gives this service yet.', 'Assign it'] as const
    // Compared with 0 outright, because undefined means that the hours are still loading or no
    // employee is chosen.
    if (published.data?.length === 0)
      return ['employeeAvailability', 'This employee has no free bookable hours.', 'Add some'] as const
  }
  const price = priceIn(form, service, assignments.data)
  const currency = getDisplayCurrency()

  const isLeft = useIsLeft()
  const creation = useMoneyAction({
    subject: 'client-booking',
    // Sends the checked form with the price shown on the page; a link, if one is made, reads its
    // own price from the stored booking.
    mutationFn: () => bookForClient({ ...form, slug: slug.data ?? '', serviceName: service?.name, price }),
    // While the form is open BookingResult shows the outcome, so the text is empty. After leaving,
    // the visit goes in front, since nothing else on screen tells whose booking it was.
    successText: ({ visit, text }) => (isLeft.current ? `${visit}: ${text}` : ''),
    onSuccess() {
      change(NEXT_CALLER)
      // The next caller has no wanted day yet, so the last one is forgotten.
      setPicker(({ attempt }) => ({ attempt, date: '' }))
    },
    onError(error) {
      // After other failures the slot stays chosen, so the desk can send again without picking it
      // anew.
      if (errorStatus(error) !== 409) return
      change({ slot: null })
      // Raising attempt, say from 0 to 1, changes the picker's key and so loads the times again.
      // The date comes from the form as it was rendered, so clearing the slot just before does not
      // lose it.
      setPicker(({ attempt }) => ({ attempt: attempt + 1, date: form.slot?.date ?? '' }))
    },
  })

  return {
    ...{ form, change, creation, slug, picker, price, currency, includeArchived, setIncludeArchived },
    serviceOptions,
    employeeOptions,
    missing: missingStep(),
    areListsLoading: lists.some(({ isLoading }) => isLoading),
    listsError: failedLists[0]?.error,
    reloadLists() {
      // Lists that loaded are left alone; a second failure shows up again through `listsError`.
      for (const list of failedLists) void list.refetch()
    },
  }
}
