import type { StaffRoutes } from '../business/staffRoutes'

/** Other areas' lists, with only as much as the overview counts. An area that comes to show one takes its route from here. */
export function countedLists(manager: StaffRoutes) {
  manager.get('/manager/calendar', ({ rows, today }) => ({
    events: rows('availability_slots', ({ date }) => date >= today),
  }))
}
