// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { recordRequests } from '@/testing/recordRequests'
import { listShifts } from './shiftsApi'
import { templateDayNumbers, toTemplateListEntry } from './shiftTemplate'
import { listShiftTemplates } from './shiftTemplatesApi'
import { markShiftTimeOff, previewShiftTimeOff } from './timeOffApi'

/**
 * 9 wraps to 2 by `day % 7` and becomes Tue, while -2 stays negative in JavaScript, finds no name
 * and falls back to Sun. The missing `end_time` gives an empty `end`.
 */
const template = { id: 1, name: 'Open', start_time: '08:00:00', days: [1, 'Tue', 9, -2] }

// Each inner array is one call's argument list, so the first case passes the bare list and the
// second an object holding it under `templates`.
test.each([[[template]], [{ templates: [template] }]])(
  'templates count their days from Sunday, in either answer',
  async (data) => {
    recordRequests(() => ({ status: 200, data }))
    const entries = (await listShiftTemplates()).map(toTemplateListEntry)
    expect(entries).toMatchObject([{ start: '08:00', end: '', days: ['Mon', 'Tue', 'Tue', 'Sun'] }])
    expect(templateDayNumbers(['Sun', 'Mon'])).toEqual([0, 1])
  },
)

test('a range names its employees in one value', async () => {
  const requests = recordRequests()
  expect(await listShifts({ start_date: '2025-03-01', end_date: '2025-03-31', recruiter_ids: [1, 2] })).toEqual([])
  // `rangeParams` joins the ids with a comma, which the URL carries as %2C; an array left as it is
  // would not make this one value.
  expect(requests[0]?.line).toBe(
    'GET /automation/shifts/range?start_date=2025-03-01&end_date=2025-03-31&recruiter_ids=1%2C2',
  )
})

test('only the preview of time off is a dry run', async () => {
  const requests = recordRequests(() => ({ status: 200, data: {} }))
  const request = { leave_type: 'sick', is_paid_leave: true, approved_hours: 8, note: '' }
  await previewShiftTimeOff(3, request)
  await markShiftTimeOff(3, request)
  const sent = { ...request, remove_from_schedule: true }
  // Bodies are compared in the order of the awaited calls. Both gain `remove_from_schedule`, which
  // the caller did not pass.
  expect(requests.map(({ body }) => body)).toEqual([{ ...sent, dry_run: true }, sent])
})
