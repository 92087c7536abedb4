/*
 * Keeps which services each employee gives, and on what terms, on the staff row itself:
 * service_ids says what is given, service_terms holds the overrides. Assignments have no table of
 * their own; the listing joins staff with services and computes an id for each pair, which the
 * delete route takes apart again. A further route adds an availability slot that is as long as its
 * service.
 */
import type { ServiceAssignment } from '@/services/shared/serviceAssignment'
import type { StaffRequest, StaffRoutes } from '../business/staffRoutes'
import { byId, only } from '../core/lists'
import { refuse } from '../core/session'
import { minutes, zoneDay } from '../core/zoneDay'

declare module '../business/staff' {
  interface StaffMember {
    /** By the service's id. */
    service_terms?: Record<number, Omit<ServiceAssignment, 'id'>>
  }
}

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
 * Serves both POST and PUT, and takes employee and service from the body in either case. Only a
 * new assignment is refused when the service is already given; an update replaces the terms, and
 * the Set keeps the id from being listed twice.
 */
function assign({ body, find, change }: StaffRequest<Body>, isNew: boolean) {
  const [member, { id }] = [find('staff', body.recruiter_id), find('services', body.service_id)]
  if (isNew && member.service_ids.includes(id)) refuse(409, 'The employee gives this service already.')
  const terms = { ...only(body, ['price_override', 'duration_override']), cooling_override: body.cooling_time_override }
  change('staff', member.id, {
    service_ids: [...new Set([...member.service_ids, id])],
    service_terms: { ...member.service_terms, [id]: terms },
  })
}

export function assignmentRoutes(employee: StaffRoutes, manager: StaffRoutes) {
  employee.get(PATH, ({ rows }): ServiceAssignment[] => {
    const services = byId(rows('services'))
    return rows('staff').flatMap((member) =>
      member.service_ids.flatMap((id) => {
        // An id in service_ids without a matching service gives no entry, since flatMap drops the
        // empty array.
        const service = services.get(id)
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
  })
  manager.post<Body>(PATH, (request) => assign(request, true))
  manager.put<Body>(`${PATH}/:id`, (request) => assign(request, false))
  manager.delete(PATH, ({ query, find, change }) => {
    // Undoes the id from the listing: employee 7 and service 42 make 70042, which divides into 7
    // with 42 left over. This holds only while service ids stay below 10,000.
    const { id, service_ids } = find('staff', Math.floor(Number(query.id) / SERVICES_PER_EMPLOYEE))
    // The terms stay in service_terms but are not listed, because the listing walks service_ids.
    // Assigning the service again overwrites them.
    change('staff', id, { service_ids: service_ids.filter((one) => one !== Number(query.id) % SERVICES_PER_EMPLOYEE) })
  })

  manager.post<{ service_id: number; date: string; start_time: string }>(
    '/api/manager/employees/:id/add-service-slot',
    ({ body, params, find, add, company }) => {
      const { date, start_time } = body
      if (!date || !start_time) return refuse(400, 'A slot needs a date and a start.')
      const {
        id: service_id,
        duration,
        booking_mode: mode,
        default_capacity: capacity,
      } = find('services', body.service_id)
      const day = zoneDay(date, company.timezone)
      // The start is read in the company's timezone, and the end goes back to a clock time there:
      // 10:30 with a duration of 45 ends at 11:15.
      const end_time = day.clock(day.at(start_time) + minutes(duration))
      return add('availability_slots', {
        recruiter_id: find('staff', params.id).id,
        date,
        start_time,
        end_time,
        service_id,
        mode,
        capacity,
        created_by_manager: true,
      })
    },
  )
}
