/*
 * Drives both template screens as a manager against a simulated backend, then checks the texts
 * shown, the requests seen and the rows stored. The two day numberings get special attention:
 * templates count from Sunday as 0, the assign request from Monday as 0. Other cases cover a
 * refused save, the question asked before assigning, and an edit that outlasts the deletion of
 * another template.
 */
import { addLeave, addShift } from '@sandbox/business/schedule'
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { typeOver } from '@/testing/typeOver'
import { ShiftTemplateEditorDialog } from './ShiftTemplateEditorDialog'
import { ShiftTemplatesManager } from './ShiftTemplatesManager'

/**
 * Waits for a dialog to appear and limits the queries to it, since the table behind it has texts
 * of its own.
 */
const dialog = async () => within(await screen.findByRole('dialog'))

test('the hub’s editor counts days from Sunday, keeps the break rule, and stays open when refused', async () => {
  const { user, backend } = await renderControl(<ShiftTemplatesManager />, { as: 'manager' })
  await user.click(await screen.findByLabelText('Edit Opening'))
  const form = await dialog()
  await user.click(form.getByLabelText('Sun'))
  // Only the next PATCH is refused, so the first Save shows the error in the open dialog and the
  // second one, with the same input, goes through.
  backend.failNext('PATCH /api/shift-templates/1', 409, { error: 'In use' })
  await user.click(form.getByText('Save'))
  await form.findByText('In use')
  await user.click(form.getByText('Save'))
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  // Sunday is 0 and comes last because it was ticked last, after the stored 1 to 5.
  expect(backend.store.table('shift_templates').get(1)).toMatchObject({
    days: [1, 2, 3, 4, 5, 0],
    break_policy: { mode: 'fixed' },
  })
})

test('assigning counts days from Monday, asks about leave, and says which days were not made', async () => {
  const { user, backend } = await renderControl(<ShiftTemplatesManager />, {
    as: 'manager',
    now: '2026-06-10T15:00:00Z',
  })
  const away = { company_id: 1, recruiter_id: 3, leave_type: 'vacation', status: 'approved' as const }
  addLeave(backend, { ...away, start_date: '2026-10-06', requested_hours: 8 })
  // In Toronto, four hours behind UTC in October, this shift runs from 10:00 to 18:00. It is what
  // keeps Wednesday from being made.
  const busy = { date: '2026-10-07', start: '2026-10-07T14:00:00.000Z', end: '2026-10-07T22:00:00.000Z' }
  addShift(backend, { company_id: 1, recruiter_id: 3, timezone: 'America/Toronto', ...busy })
  await user.click(await screen.findByLabelText('Assign Opening'))
  const form = await dialog()
  await user.click(form.getByText('Assign'))
  await form.findByText('Pick employees and date range')
  await user.type(form.getByLabelText('Employees'), 'Sofia{Enter}')
  // October 3, 2026 is a Saturday, so a range to Wednesday the 7th with Monday to Friday ticked
  // covers three dates: the 5th, 6th and 7th.
  for (const [name, keys] of Object.entries({ 'Start date': '10032026', 'End date': '10072026' })) {
    await typeOver(user, form.getByLabelText(name), keys)
  }
  await user.click(form.getByText('Assign'))
  const question = async () => within(await screen.findByRole('dialog', { name: 'Assign “Opening” all the same?' }))
  const isAway = 'Approved leave lies on these days:\nSofia Marin: Tue, Oct 6'
  expect((await question()).getByText(/leave/)).toHaveProperty('textContent', isAway)
  // Nothing may be sent while the question about leave is still open.
  expect(backend.seen('POST /api/shift-templates/1/assign')).toEqual([])
  await user.click((await question()).getByText('Assign'))
  expect((await form.findByText(/^2 of 3 shifts made/)).textContent).toBe(
    '2 of 3 shifts made. Not made:\nSofia Marin: Wed, Oct 7',
  )
  // Monday to Friday is 0 to 4 here, where the template itself stores 1 to 5.
  expect(backend.seen('POST /api/shift-templates/1/assign')).toMatchObject([
    { body: { days_of_week: [0, 1, 2, 3, 4], override: false } },
  ])
  // 12:00 UTC is 08:00 in Toronto. Tuesday is made in spite of the leave, because the question was
  // answered with Assign.
  expect(backend.store.table('shifts').list(({ template_name }) => template_name)).toMatchObject([
    { recruiter_id: 3, date: '2026-10-05', start: '2026-10-05T12:00:00.000Z', break_minutes: 30 },
    { recruiter_id: 3, date: '2026-10-06' },
  ])

  await user.click(form.getByText('Override existing shifts'))
  // A changed form drops the outcome of the previous run.
  expect(form.queryByText(/shifts made/)).toBeNull()
  await user.click(form.getByText('Assign'))
  // The three are the two shifts just made plus the one that stood on Wednesday from the start.
  expect((await question()).getByText(/leave/).textContent).toBe(
    `3 planned shifts will be deleted to make room:\nSofia Marin: Mon, Oct 5; Tue, Oct 6; Wed, Oct 7\n${isAway}`,
  )
  await user.click((await question()).getByText('Go back'))
  // Going back sends nothing, so the count stays at the one earlier request.
  expect(backend.seen('POST /api/shift-templates/1/assign')).toHaveLength(1)
})

// The stored numbers count from Sunday, so 6 and 0 are Saturday and Sunday. An empty list starts
// with the five working days.
test.each([
  ['its own days', [6, 0], ['Sat', 'Sun']],
  ['Monday to Friday where it has none', [], ['Mon', 'Tue', 'Wed', 'Thu', 'Fri']],
])('the assignment of a template begins with %s', async (_, days, ticked) => {
  const { user } = await renderControl(<ShiftTemplatesManager />, {
    as: 'manager',
    // Changes the template before the screen loads it; `void` drops the value that `update`
    // returns.
    prepare: ({ store }) => void store.table('shift_templates').update(1, { days }),
  })
  await user.click(await screen.findByLabelText('Assign Opening'))
  const boxes = within((await dialog()).getByRole('group', { name: 'Days' })).getAllByRole('checkbox', {
    checked: true,
  })
  expect(boxes.map((box) => box.closest('label')?.textContent)).toEqual(ticked)
})

test('the page’s editor saves the template it opened, with its type, after another one was deleted', async () => {
  const { user, backend } = await renderControl(<ShiftTemplateEditorDialog onClose={() => {}} />, { as: 'manager' })
  await user.click(screen.getByText('Save Template'))
  await screen.findByText('Please fill all template fields.')
  // The order matters: Closing is already in the form when Opening is deleted, so its id must
  // survive a deletion that concerns another template.
  await user.click(await screen.findByLabelText('Edit Closing'))
  await user.click(screen.getByLabelText('Delete Opening'))
  await user.click(within(await screen.findByRole('dialog', { name: 'Delete template?' })).getByText('Delete'))
  await waitFor(() => expect(screen.queryByLabelText('Delete Opening')).toBeNull())
  await user.click(screen.getByText('Manual'))
  await user.click(screen.getByText('Save Template'))
  // "team" shows that the save took the type from the stored row, since a created template would
  // have become "private". Choosing Manual leaves no break rule.
  await waitFor(() =>
    expect(backend.store.table('shift_templates').get(2)).toMatchObject({
      name: 'Closing',
      template_type: 'team',
      break_policy: null,
    }),
  )
})
