/*
 * Checks how a day's start times travel from the back end's answer to a booking address. The first
 * tests call readAvailability on plain answers, and the next run loadProviderSlots against
 * recorded requests to see what it sends and when it turns to its second address. The last ones
 * mount a small page that joins useDayTimes, TimeButtons, ProviderChooser and bookingAddress.
 * Answers are set through recordRequests before anything loads.
 */
import { QueryClientProvider } from '@tanstack/react-query'
import { render, screen, waitFor } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { useState } from 'react'
import { expect, test } from 'vitest'
import { createQueryClient } from '@/core/http/queryClient'
import { recordRequests } from '@/testing/recordRequests'
import { addServiceToCart } from '../basket/cartStore'
import { serviceLine } from '../checkout/testLines'
import { loadProviderSlots, readAvailability } from '../shared/providerSlots'
import { bookingAddress } from './bookingAddress'
import type { MergedTimeSlot } from './mergedTimes'
import { ProviderChooser } from './ProviderChooser'
import { TimeButtons } from './TimeButtons'
import { useDayTimes } from './useDayTimes'

const TORONTO = 'America/Toronto'
/**
 * Toronto is four hours behind UTC on this day, so 13:00 here appears on the page as 9:00 AM.
 * Without an end, end_utc is undefined and the reader has to work it out from the service's
 * length.
 */
const at = (start: string, end?: string) => ({
  start_utc: `2026-03-09T${start}:00Z`,
  end_utc: end && `2026-03-09T${end}:00Z`,
  timezone: TORONTO,
})
const question = { slug: 'acme', serviceId: 12, providerId: 7, date: '2026-03-04' }

test.each([
  ['a range that only touches the time', [at('10:00', '10:30')], [at('10:30', '11:00')], undefined],
  ['a range that overlaps it', [at('10:00', '10:30')], [at('10:15', '10:45')], 'booked'],
  [
    'a session with seats left',
    [{ ...at('10:00', '10:30'), mode: 'group', seats_left: 2 }],
    [at('10:00', '10:30')],
    undefined,
  ],
  ['an end that follows from the length of the service', [at('10:00')], [at('10:50', '11:20')], 'booked'],
  [
    'a wall-clock time',
    [{ date: '2026-03-09', start_time: '06:00', timezone: TORONTO }],
    [at('10:00', '10:30')],
    'booked',
  ],
])('a provider who is busy: %s', (_, slots, booked, type) => {
  // The 60 is the service's length in minutes and matters only where a slot has no end: 10:00 then
  // lasts until 11:00 and runs into 10:50–11:20. Ranges that merely touch, such as 10:00–10:30 and
  // 10:30–11:00, do not clash. The wall-clock 06:00 in Toronto is 10:00 UTC, so it meets the range
  // written as an instant.
  expect(readAvailability({ slots, booked }, 60)[0]?.type).toBe(type)
})

test('a time that chosen add-ons would draw out into a busy range is taken, and one beyond the working hours is none', () => {
  const answer = { slots: [at('10:00', '10:30')], booked: [at('10:45', '11:00')] }
  // The third argument adds minutes to the end of the slot: 15 moves 10:30 to 10:45, which only
  // touches the busy range, while 20 moves it to 10:50 and overlaps.
  expect([15, 20].map((minutes) => readAvailability(answer, 60, minutes)[0]?.type)).toEqual([undefined, 'booked'])
  const evening = { slots: [at('16:00', '17:00'), at('16:30', '17:30'), at('17:00', '18:00')] }
  // The latest end, 18:00, bounds the working hours. With 30 more minutes the 16:30 start ends
  // exactly then and stays, but the 17:00 start would end at 18:30 and is dropped. The slots that
  // stay keep their own ends.
  expect(readAvailability(evening, 60, 30)).toEqual(evening.slots.slice(0, 2))
})

test('busy ranges are taken times of their own, each once', () => {
  const booked = [at('10:00', '11:00'), at('12:00', '13:00')]
  // The range at 10:00 coincides with a listed time and marks it as booked instead of adding a
  // second entry; the one at 12:00 has no such time and becomes an entry itself.
  const times = readAvailability({ times: [at('10:00', '11:00')], booked })
  expect(times.map(({ start_utc, type }) => [start_utc?.slice(11, 16), type])).toEqual([
    ['10:00', 'booked'],
    ['12:00', 'booked'],
  ])
})

test.each([
  ['a service that stands in the basket already', undefined, ['09:30', '14:00']],
  ['a line of the basket', 'moving', ['09:30', '11:00']],
])(
  'the back end learns what the visitor holds and keeps that day while choosing a time for %s',
  async (_, lineId, kept) => {
    const requests = recordRequests(() => ({ status: 200, data: { slots: [at('10:00')] } }))
    // The add-on is given only in addons while addon_ids is empty, yet the request must carry id
    // 3.
    addServiceToCart('acme', serviceLine({ addon_ids: [], addons: [{ id: 3, name: 'Wash' }], is_kept: true }))
    // Not marked is_kept, so it is sent only when another line of the basket is being moved, and
    // left out when a new service is being added.
    addServiceToCart('acme', serviceLine({ id: 'may give way', start_time: '11:00' }))
    // Held with provider 8, so it appears in neither expected list: the question is about provider
    // 7.
    addServiceToCart('acme', serviceLine({ id: 'other provider', artist_id: 8 }))
    // Blocks 14:00 for a new service, but must not block itself when it is the line whose time is
    // being chosen.
    addServiceToCart('acme', serviceLine({ id: 'moving', start_time: '14:00', is_kept: true }))
    await loadProviderSlots({ ...question, departmentId: 2, lineId })
    const [path, query] = requests[0]?.line.split('?') ?? []
    // The cart is JSON and is compared after parsing; timezone is taken out so that the remaining
    // parameters can be compared exactly without it.
    const { cart, timezone, ...params } = Object.fromEntries(new URLSearchParams(query))
    expect([path, params]).toEqual([
      'GET /public/acme/availability',
      {
        artist_id: '7',
        service_id: '12',
        date: '2026-03-04',
        explicit_only: '1',
        respect_rows: '1',
        department_id: '2',
      },
    ])
    const held = { artist_id: 7, service_id: 12, date: '2026-03-04' }
    expect(JSON.parse(cart ?? '')).toEqual(
      kept.map((start_time, index) => ({ ...held, start_time, addon_ids: index ? [] : [3] })),
    )
  },
)

test.each([
  [
    'nothing free at the first address',
    { status: 200, data: { slots: [] } },
    { status: 200, data: { slots: [at('10:00')] } },
    1,
  ],
  ['the first address fails', { status: 500 }, { status: 200, data: { slots: [at('10:00')] } }, 1],
  ['nothing free anywhere', { status: 200, data: {} }, { status: 200, data: {} }, 0],
  ['nothing free, and no second address', { status: 200, data: {} }, { status: 404 }, 0],
  ['nobody could say', { status: 500 }, { status: 500 }, 'failed'],
])('%s', async (_, first, second, expected) => {
  // The second address is recognised by its path, which holds the provider's id; all other
  // requests get the first answer.
  const requests = recordRequests((line) => (line.includes('/artists/7/') ? second : first))
  const found = await loadProviderSlots(question).then(
    ({ length }) => length,
    () => 'failed',
  )
  // Each case needs exactly two requests, because an empty first answer leads on to the second
  // address just as a failed one does. The result is a failure only when both answer 500; an empty
  // answer followed by a 404 still counts as no times.
  expect([found, requests.length]).toEqual([expected, 2])
})

const providers = [
  { id: 7, full_name: 'Ada' },
  { id: 8, full_name: 'Ben' },
]
const place = { slug: 'acme', serviceId: 12, departmentId: '' }
const embed = { isEmbed: false, primary: '', text: '' }

function Page() {
  const [date, setDate] = useState('2026-03-09')
  const [time, setTime] = useState<MergedTimeSlot | null>(null)
  const [address, setAddress] = useState('')
  const day = useDayTimes({ slug: 'acme', serviceId: 12, providers, date })
  return (
    <>
      {['2026-03-09', '2026-03-10'].map((other) => (
        <button type="button" key={other} onClick={() => setDate(other)}>
          {other}
        </button>
      ))}
      <TimeButtons day={day} date={date} selectedKey={time?.key ?? null} onSelect={setTime} />
      <ProviderChooser
        time={time}
        zone={day.zone}
        serviceName="Massage"
        onChoose={(...choice) => setAddress(bookingAddress(place, embed, ...choice))}
      />
      <output>{address}</output>
    </>
  )
}

/**
 * Returns without waiting for the times to load, so tests look for the first button with an
 * asynchronous query.
 */
const openPage = () => {
  render(
    <QueryClientProvider client={createQueryClient()}>
      <Page />
    </QueryClientProvider>,
  )
  return userEvent.setup()
}
/**
 * The name becomes a regular expression anchored at the start. A dot matches whichever kind of
 * space stands before AM, and a trailing $ demands that no provider count follows.
 */
const timeButton = (name: string) => screen.findByRole('button', { name: new RegExp(`^${name}`) })

test('a visitor picks a time and then who performs the service', async () => {
  // Ada is taken at 14:00 UTC while Ben is free, so the 10:00 AM button stays open but counts a
  // single provider and therefore shows no number.
  const busy = { ...at('14:00', '15:00'), type: 'booked' }
  recordRequests((line) => ({
    status: 200,
    data: { slots: line.includes('artist_id=7') ? [at('13:00'), busy] : [at('13:00'), at('14:00')] },
  }))
  const user = openPage()
  expect(await timeButton('9:00.AM • 2 providers')).toBeVisible()
  await user.click(await timeButton('10:00.AM$'))
  expect(screen.getByText('1 provider available')).toBeVisible()
  expect(screen.getByRole('button', { name: 'Select Ada' })).toBeDisabled()
  // Both providers get a card for the time, including Ada, who can't be selected.
  expect(screen.getAllByText(/^10:00.AM • Massage$/)).toHaveLength(2)
  await user.click(screen.getByRole('button', { name: 'Select Ben' }))
  // The start is written on the provider's clock, so 14:00 UTC becomes 10:00, with the colon and
  // the slash of the zone percent-encoded.
  expect(screen.getByRole('status')).toHaveTextContent(
    '/acme/book?employee_id=8&service_id=12&date=2026-03-09&start_time=10%3A00&timezone=America%2FToronto',
  )
})

test('a day seen a moment ago is there at once, without another request', async () => {
  const requests = recordRequests((line) => ({
    status: 200,
    data: { slots: [at(line.includes('03-09') ? '13:00' : '15:00')] },
  }))
  const user = openPage()
  await timeButton('9:00')
  await user.click(screen.getByRole('button', { name: '2026-03-10' }))
  await timeButton('11:00')
  await user.click(screen.getByRole('button', { name: '2026-03-09' }))
  // A synchronous query on purpose: the times must be there right after the click, without a
  // loading state in between.
  expect(screen.getByRole('button', { name: /^9:00/ })).toBeVisible()
  // Gives a delayed request time to show up. Two providers on two days make four requests, and
  // returning to the first day must not add a fifth. Every answer holds a free time, so no second
  // address is asked.
  await new Promise((resolve) => setTimeout(resolve, 400))
  expect(requests).toHaveLength(4)
})

test('a provider whose times cannot be loaded is said to be missing, and asked again', async () => {
  let isDown = true
  recordRequests((line) => {
    // Both addresses have to fail for provider 7; otherwise the second one would supply the times
    // and no error would show.
    if (isDown && /artist_id=7|artists\/7/.test(line)) return { status: 500 }
    return { status: 200, data: { slots: [at('13:00')] } }
  })
  const user = openPage()
  // Ben's times are shown although Ada's failed.
  await timeButton('9:00')
  expect(screen.getByText('Unable to load availability.')).toBeVisible()
  isDown = false
  await user.click(screen.getByRole('button', { name: 'Try again' }))
  // The count of two proves that Ada's times have joined Ben's under the same start after the
  // retry.
  await waitFor(() => expect(screen.getByRole('button', { name: /• 2/ })).toBeVisible())
  expect(screen.queryByText('Unable to load availability.')).toBeNull()
})
