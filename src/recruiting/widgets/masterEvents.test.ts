/*
 * Checks that an employee outranks a department, and that without either all events stay.
 */
import { expect, test } from 'vitest'
import { eventsOfStaff } from './masterEvents'

/**
 * One id is a string on purpose of the comparison: `'1'` must match employee 1.
 */
const events = ['1', 2, 3].map((recruiter_id) => ({ start: '2026-03-10T09:00:00Z', recruiter_id }))
const employees = [1, 2, 3].map((id) => ({ id, department_id: id === 3 ? 8 : 7 }))

test.each([
  [null, null, ['1', 2, 3]],
  [7, null, ['1', 2]],
  [7, 1, ['1']],
])('department %s and employee %s see the events of %j', (departmentId, employeeId, ids) => {
  expect(
    eventsOfStaff(events, { departmentId, employeeId }, employees).map(({ recruiter_id }) => recruiter_id),
  ).toEqual(ids)
})
