/*
 * Books meetings through the rendered page as a visitor in Tokyo, with a provider in Toronto and a
 * clock fixed at midnight between two Tokyo days. openPage queues the free times, opens the page
 * and hands back helpers that list the offered times and fill in the form. The tests then follow a
 * booking through success, refusal and a lost answer, counting requests to make sure that no
 * meeting is booked twice unasked.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

const AVAILABILITY = 'GET /public/sunrise-studio/availability-by-token/meet-maya'
const BOOKING = 'POST /api/public/sunrise-studio/artists/by-token/meet-maya/appointments'

/** In Toronto, fourteen hours behind Tokyo. */
const at = (start_time: string, more: object = {}) => ({
  id: start_time,
  date: '2026-03-02',
  start_time,
  timezone: 'America/Toronto',
  ...more,
})

async function openPage(slots: object[]) {
  // 15:00 UTC is 10:00 on March 2 in Toronto and already 00:00 on March 3 in Tokyo.
  const opened = await renderApp('/sunrise-studio/meet/meet-maya', {
    now: '2026-03-02T15:00:00Z',
    timezone: 'Asia/Tokyo',
    // The same list answers up to three requests, so a list that is asked for again would still
    // hold a time that was taken meanwhile.
    prepare: ({ faults }) => faults.failNext(AVAILABILITY, 200, { slots, timezone: 'America/Toronto' }, 3),
  })
  const { user } = opened
  const confirm = await screen.findByRole('button', { name: 'Confirm meeting' })
  const times = () =>
    within(screen.getByRole('region', { name: 'Available times' }))
      .queryAllByRole('button')
      .map(({ textContent }) => textContent)
  async function fillIn(answer?: string) {
    for (const [label, text] of [
      [/First name/, ' Kei '],
      [/Last name/, 'Sato'],
      [/^Email/, 'kei@sato.test'],
      [/Country/, 'Japan'],
      [/Notes/, 'Short hair.'],
    ] as const)
      await user.type(screen.getByLabelText(label), text)
    // The two numbers of the sum are read from the text around the field. Matching single digits
    // is enough because newSum draws both from 2 to 5.
    const [a = 0, b = 0] =
      screen
        .getByLabelText(/Security check/)
        .closest('.MuiFormControl-root')
        ?.textContent?.match(/\d/g)
        ?.map(Number) ?? []
    // As a Persian keyboard types it.
    const persian = (a + b).toLocaleString('fa')
    // The request must carry Latin digits, so meetingRequest converts the answer with latinDigits.
    await user.type(screen.getByLabelText(/Security check/), answer ?? persian)
  }
  return { ...opened, confirm, times, fillIn }
}

test('a visitor far away sees only times that are open, on the own clock and calendar', async () => {
  // The two slots at 17:00 share instant and label and merge into one, 7:00 AM in Tokyo. 09:59
  // passed a minute ago, 10:30 has 8 - 5 = 3 seats left, and the next three are booked,
  // unavailable or full. The last slot names its own zone, which wins over the provider's, and so
  // falls on March 4.
  const { times } = await openPage([
    at('17:00'),
    at('17:00', { id: 'for another service' }),
    at('09:59'),
    at('10:30', { mode: 'group', capacity: 8, booked_count: 5 }),
    at('11:00', { type: 'booked' }),
    at('12:00', { status: 'unavailable' }),
    at('13:00', { mode: 'group', seats_left: 0 }),
    at('09:00', { timezone: 'Asia/Tokyo', date: '2026-03-04' }),
  ])
  expect(screen.getByText('Tuesday, Mar 3, 2026 (Asia/Tokyo)')).toBeVisible()
  expect(times()).toEqual(['12:30 AM • 3 left', '7:00 AM'])
  expect(screen.getAllByRole('gridcell', { name: /times available/ }).map(({ textContent }) => textContent)).toEqual([
    '3',
    '4',
  ])
  expect(screen.getByRole('gridcell', { current: 'date' })).toHaveTextContent('3')
  expect(screen.getByRole('gridcell', { name: 'Thursday, Mar 5, 2026' })).toBeDisabled()
  expect(screen.getByRole('button', { name: 'Previous month' })).toBeDisabled()
})

test('a meeting is booked once, its time leaves the list, and the next one has to be chosen', async () => {
  const { user, backend, confirm, times, fillIn } = await openPage([at('11:00'), at('12:00')])
  // The complaint is about the fields and not about a missing time, which missingForMeeting would
  // report first: the page has already chosen one.
  await user.click(confirm)
  expect(await screen.findByText('Please complete the required fields.')).toBeVisible()
  await fillIn()
  backend.failNext(BOOKING, 409, { error: 'This time has just been taken.' })
  await user.click(confirm)
  expect((await screen.findAllByText('This time has just been taken.'))[0]).toBeVisible()
  // 11:00 in Toronto is 1:00 AM in Tokyo. The refused time is gone, but what was typed stays, so
  // the visitor just has to choose again.
  expect(times()).toEqual(['2:00 AM'])
  expect(screen.getByLabelText(/Notes/)).toHaveValue('Short hair.')

  await user.click(screen.getByRole('button', { name: '2:00 AM' }))
  backend.failNext(BOOKING, 201, {})
  await user.dblClick(confirm)
  expect(await screen.findByText(/You are booked for Tuesday, Mar 3, 2026, 2:00 AM/)).toBeVisible()
  // One refused request and one from the double click; the second click must not book again.
  expect(backend.seen(BOOKING)).toHaveLength(2)
  // The typed spaces around the first name are trimmed, and the empty website leaves no line in
  // the note. The field hp stays empty for a person, who never sees it.
  expect(backend.seen(BOOKING)[1]?.body).toMatchObject({
    name: 'Kei Sato',
    note: 'Country/Region: Japan\nShort hair.',
    availability_id: '12:00',
    hp: '',
  })
  expect(screen.getByLabelText(/Notes/)).toHaveValue('')
  expect(screen.getByText('No upcoming availability at the moment.')).toBeVisible()
  await waitFor(() => expect(confirm).toBeDisabled())
})

// Status 0 stands for a request whose connection is dropped. In both cases the back end may have
// booked the meeting, so the page must not claim that it failed.
test.each([0, 504])('an answer that got lost (%i) is no refusal', async (status) => {
  const { user, backend, confirm, fillIn } = await openPage([at('11:00')])
  await fillIn()
  if (status) backend.failNext(BOOKING, status)
  else backend.dropNext(BOOKING)
  await user.click(confirm)
  const form = within(confirm.closest('form') as HTMLElement)
  expect(await form.findByText(/may or may not have been done/)).toBeVisible()
})

test('after a lost answer another time is a second meeting, and is asked about', async () => {
  const { user, backend, confirm, fillIn } = await openPage([at('11:00'), at('12:00')])
  await fillIn()
  backend.dropNext(BOOKING)
  await user.click(confirm)
  expect(await screen.findAllByText(/may or may not have been done/)).not.toHaveLength(0)
  await user.click(screen.getByRole('button', { name: '2:00 AM' }))
  await user.click(confirm)
  await user.click(await screen.findByText('Cancel'))
  // Still one request: choosing another time and confirming just opens the question, and
  // cancelling it sends nothing.
  expect(backend.seen(BOOKING)).toHaveLength(1)

  backend.failNext(BOOKING, 409, { error: 'This time has just been taken.' })
  await user.click(confirm)
  await user.click(await screen.findByText('Do it again'))
  // The back end sends the same refusal as in the earlier test, but after a lost answer the
  // visitor's own first attempt may have taken the time, so the page says so.
  expect(await screen.findAllByText(/perhaps by your own booking/)).not.toHaveLength(0)
})
