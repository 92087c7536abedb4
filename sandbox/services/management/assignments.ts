/*
 * Manages which services each employee gives and on what terms. An assignment is no record of its
 * own: it is put together from two fields of the employee, the list of service ids and the terms
 * kept by service id, and the routes that change it must keep these two in step. Reading is open
 * to the employee routes, changing only to the manager routes.
 */
import type { ServiceAssignment } from '@/services/common/serviceAssignment'
import type { StaffRequest, StaffRoutes } from '../../business/staffRoutes'
import { byId, only } from '../../core/lists'
import { refuse } from '../../core/session'

interface Body {
  recruiter_id: number
  service_id: number
  price_override: number | null
  duration_override: number | null
  cooling_time_override: number | null
}

const PATH = '/booking/employee-services'
/** An assignment's id is made of its employee's and its service's. */
const SERVICES_PER_EMPLOYEE = 10_000

/**
 * Takes an id apart again: 90019001 is employee 9001 and service 9001. This holds only while
 * service ids stay below 10000.
 */
function storedAssignment({ find }: Pick<StaffRequest, 'find'>, id: unknown) {
  const member = find('staff', Math.floor(Number(id) / SERVICES_PER_EMPLOYEE))
  const serviceId = Number(id) % SERVICES_PER_EMPLOYEE
  return member.service_ids.includes(serviceId) ? { member, serviceId } : refuse(404, 'Not found.')
}

/**
 * Null means no override. A price or cooling time of 0 is allowed, while a duration must be at
 * least 1.
 */
function termsIn({ price_override = null, duration_override = null, cooling_time_override = null }: Partial<Body>) {
  if ((price_override ?? 0) < 0 || (duration_override ?? 1) < 1 || (cooling_time_override ?? 0) < 0)
    refuse(400, 'The price, the duration or the cooling time is out of range.')
  return { price_override, duration_override, cooling_override: cooling_time_override }
}

function assignments({ rows }: StaffRequest): ServiceAssignment[] {
  const services = byId(rows('services', ({ is_active }) => is_active !== false))
  return rows('staff').flatMap((member) =>
    member.service_ids.flatMap((id) => {
      const service = services.get(id)
      // A deleted service may still be in an employee's list; it is skipped here.
      if (!service) return []
      return {
        id: member.id * SERVICES_PER_EMPLOYEE + id,
        recruiter: only(member, ['id', 'full_name', 'department_id']),
        service: only(service, ['id', 'name', 'base_price', 'duration', 'cooling_time']),
        price_override: null,
        ...member.service_terms?.[id],
      }
    }),
  )
}

export function assignmentRoutes(employee: StaffRoutes, manager: StaffRoutes) {
  employee.get(PATH, assignments)
  manager.post<Body>(PATH, ({ body, find, change }) => {
    const [member, service] = [find('staff', body.recruiter_id), find('services', body.service_id)]
    if (service.is_active === false) refuse(409, 'This service was deleted.')
    if (member.service_ids.includes(service.id)) refuse(409, 'The employee gives this service already.')
    change('staff', member.id, {
      service_ids: [...member.service_ids, service.id],
      service_terms: { ...member.service_terms, [service.id]: termsIn(body) },
    })
  })
  manager.put<Body>(`${PATH}/:id`, (request) => {
    const { member, serviceId } = storedAssignment(request, request.params.id)
    // The terms are replaced as a whole, so an override left out of the request is cleared.
    request.change('staff', member.id, {
      service_terms: { ...member.service_terms, [serviceId]: termsIn(request.body) },
    })
  })
  manager.delete(PATH, (request) => {
    const { member, serviceId } = storedAssignment(request, request.query.id)
    // Drops the terms together with the service id, so none are left for a service the employee no
    // longer gives.
    const { [serviceId]: _, ...service_terms } = member.service_terms ?? {}
    request.change('staff', member.id, {
      service_ids: member.service_ids.filter((id) => id !== serviceId),
      service_terms,
    })
  })
}
