/*
 * Turns a weekly timetable into dated slots in the provider's own time zone. Class services get a
 * slot for each class time, other work gets hourly slots from the week. The services are read at
 * the call, so they have to be stored before it.
 */
import type { WeeklyHours } from '../../business/demo/sunriseTeam'
import type { StaffMember } from '../../business/staff'
import type { Backend } from '../../core/backend'
import { dayOf, daysLater, minutes, zoneDay } from '../../core/zoneDay'

/** Publishes a provider's usual week for the next two months, an hour a slot; a teacher's slots are the classes. */
export function seedSlots(
  { store, now }: Backend,
  { id, company_id, service_ids, timezone }: StaffMember,
  week: WeeklyHours,
) {
  const today = dayOf(now().toMillis(), timezone).date
  const services = store.table('services').list((service) => service_ids.includes(service.id))
  // Someone who gives only classes, or nothing, gets no hourly slots, whatever the week says.
  const takesSingles = services.some(({ class_times }) => !class_times)
  store.seedOnUse(['availability_slots'], () => {
    // Both ends count: seven days back, today and 62 ahead make 70 days.
    for (let offset = -7; offset <= 62; offset++) {
      const day = zoneDay(daysLater(today, offset), timezone)
      const slot = (from: number, until: number) => ({
        company_id,
        recruiter_id: id,
        date: day.date,
        start_time: day.clock(from),
        end_time: day.clock(until),
      })
      for (const { id: service_id, class_times, duration } of services)
        for (const start of (class_times?.[day.weekday] ?? []).map(day.at))
          store
            .table('availability_slots')
            .insert({ ...slot(start, start + minutes(duration)), service_id, mode: 'group' })
      // The last slot is cut at closing time: 09:00 to 12:30 ends with 12:00 to 12:30.
      for (const [from, until] of (takesSingles && week[day.weekday]) || [])
        for (let start = day.at(from); start < day.at(until); start += minutes(60))
          store.table('availability_slots').insert(slot(start, Math.min(start + minutes(60), day.at(until))))
    }
  })
}
