/*
 * Tests the settings through their effects: a setting is posted as the manager, then a client, a
 * candidate or an employee meets its result. Each test opens its own desk, with its own sandbox
 * and a clock that moves when the test moves it. Delayed mail is checked by advancing that clock
 * and reading the outbox, so the order of the steps matters within a test.
 */
import { expect, test } from 'vitest'
import { addBooking, type Booking } from '../business/bookings'
import { BLANK_ID } from '../business/companies'
import { issueToken } from '../core/session'
import { createSandbox } from '../createSandbox'
import { bookInterview } from '../recruiting/interviews'
import { setAccountStage } from '../services/connect/accounts'
import { DESK_NOW, MASSAGE, NINA, smallDesk } from '../services/front_desk/smallDesk'

const SITE = '/public/blank-studio'
const PIA = 'pia@desk.test'
const OWNER = 'owner@blank-studio.test'
const HOUR = 3_600_000

/** A small business with one booking, whose manager changes its settings. */
function openDesk() {
  // The sandbox reads the time through this object, so changing its "now" moves time for the whole
  // desk.
  const clock = { now: Date.parse(DESK_NOW) }
  const sandbox = createSandbox({ now: () => clock.now })
  const visit = smallDesk(sandbox)

  // Sends a request with the token of the account that has the given e-mail address, by default
  // the manager's. A body makes it a POST unless a method is named. The answer is parsed as JSON,
  // so a page that returns HTML cannot be read through it.
  async function ask(path: string, body?: object, { as = 'blank@demo.test', method = body ? 'POST' : 'GET' } = {}) {
    const account = sandbox.store.table('accounts').find(({ email }) => email === as)
    const headers = {
      ...(body && { 'Content-Type': 'application/json' }),
      Authorization: `Bearer ${issueToken(account as never, sandbox)}`,
    }
    const answer = await sandbox.fetch(
      new Request(`http://sandbox${path}`, { method, headers, body: JSON.stringify(body) }),
    )
    return { status: answer.status, body: await answer.json() }
  }
  // Follows the first link of the first mail that the outbox lists for the owner. If there is no
  // mail yet, the address is empty and building the request throws, so deciding too early fails
  // the test.
  const decide = (action: string) =>
    sandbox.fetch(
      new Request(sandbox.outbox.to(OWNER)[0]?.links[0]?.href ?? '', {
        method: 'POST',
        body: new URLSearchParams({ action }),
      }),
    )
  const change = ({ id, token }: Booking, action: string, body = {}) =>
    ask(`${SITE}/appointment/${id}/${action}?token=${token}`, body)
  const complete = () => ask(`/api/manager/bookings/${visit.id}/complete`, {})
  return { ...sandbox, clock, visit, ask, decide, change, complete }
}

test('a client may cancel as often as a month allows, and again in the next one', async () => {
  const desk = openDesk()
  // Copies the desk's visit without its id, so that a new booking is stored. The start in May is
  // still ahead after the clock has moved 31 days. A visit that had begun could not be cancelled
  // at all.
  const later = (client_email = PIA) =>
    addBooking(desk, { ...desk.visit, id: undefined, client_email, start: '2026-05-04T14:00:00.000Z' })
  await desk.ask('/settings', { max_cancels_per_month: 1 })
  expect((await desk.change(later(), 'cancel')).status).toBe(200)

  // The address differs in capitals alone. It is lower-cased before counting, so the first
  // cancellation uses up the limit of 1 for this booking too.
  const second = later('Pia@Desk.test')
  expect(await desk.change(second, 'cancel')).toMatchObject({
    status: 403,
    body: { policy_message: expect.stringContaining('as a month allows (1)') },
  })
  // The count belongs to one address, so another client still has a cancellation left.
  expect((await desk.change(later('ola@desk.test'), 'cancel')).status).toBe(200)
  // No month is longer than 31 days, so this reaches another month, where the count begins at
  // none. The refused booking is still standing and can now be cancelled.
  desk.clock.now += 31 * 24 * HOUR
  expect((await desk.change(second, 'cancel')).status).toBe(200)
})

test('only a move that was made counts toward the month, and none is made inside the window', async () => {
  const { ask, change, visit } = openDesk()
  const moveTo = async (start_time: string) =>
    (await change(visit, 'reschedule', { date: '2026-03-02', start_time })).status
  await ask('/settings', { reschedule_window_hours: 48, max_reschedules_per_month: 1 })
  // The visit starts less than 48 hours from the desk's time, so the window refuses the move
  // before the limit is looked at.
  expect(await moveTo('15:00')).toBe(403)
  // Sends the window alone, and the monthly limit of 1 stays in force for the next step.
  await ask('/settings', { reschedule_window_hours: 0 })
  // The moves run one after the other. The 409 for 23:00 is not counted, 15:00 is the one move
  // allowed, and 16:00 finds 1 of 1 used.
  expect([await moveTo('23:00'), await moveTo('15:00'), await moveTo('16:00')]).toEqual([409, 200, 403])
})

test('the review request waits for its hour and for the manager, and is written as the tenant wants it', async () => {
  const { ask, complete, decide, clock, outbox } = openDesk()
  await ask('/admin/review-tip-settings', {
    review_delay_hours: 2,
    require_manager_approval: true,
    include_tip_link: false,
    email_subject_template: '{{client_first}}, how was the {{service_name}}?',
    email_body_template: '<a href="{{review_link}}">Tell us</a>{{tip_link}}',
  })
  // The visit is completed before its planned end, so the two hours run from this moment and not
  // from that end.
  await complete()
  clock.now += HOUR
  expect(outbox.to(OWNER)).toEqual([])
  // Two hours have now passed. The request goes to the manager for approval first, and the client
  // still has no mail.
  clock.now += HOUR
  expect(outbox.to(PIA)).toEqual([])
  await decide('approve')
  // The same link is used again, but the decision has been taken, so it is no longer found and no
  // second mail goes out.
  expect((await decide('approve')).status).toBe(404)
  // With tips switched off, the tip placeholder is filled with nothing, which is why the text must
  // end right after the closing tag. The array has to match in length, so a second mail or a tip
  // link would fail here.
  expect(outbox.to(PIA)).toMatchObject([
    {
      subject: 'Pia, how was the Massage?',
      text: expect.stringMatching(/review\/\d+\?token=desk">Tell us<\/a>$/),
      links: [{ label: 'Leave a review' }],
    },
  ])
})

// The second value of a row lists the texts of the mails expected. An empty list means that the
// client gets no mail at all.
test.each([
  [{ tip_presets: [4, 7.5] }, [expect.stringContaining('Suggested tips: $4.00, $7.50')]],
  [{ enable_auto_review_emails: false }, []],
])('a day after a visit, with %j', async (settings, texts) => {
  const { ask, complete, clock, outbox } = openDesk()
  await ask('/admin/review-tip-settings', settings)
  await complete()
  // A day is enough to cover the delay that applies when the tenant has set none.
  clock.now += 24 * HOUR
  expect(outbox.to(PIA).map(({ text }) => text)).toEqual(texts)
})

test('without auto-publishing a review shows once it is approved, and a changed one is held again', async () => {
  const { ask, decide, visit } = openDesk()
  const review = (comment: string) =>
    ask(`${SITE}/feedback/review`, { appointment_id: visit.id, token: visit.token, rating: 5, comment })
  const published = async () => (await ask(`${SITE}/reviews`)).body.reviews
  await ask('/admin/review-tip-settings', { review_auto_publish: false })
  await review('Lovely')
  expect(await published()).toEqual([])
  await decide('approve')
  expect(await published()).toMatchObject([{ comment: 'Lovely' }])
  // The new review takes the place of the approved one under the same id and is held again, so
  // "Lovely" vanishes from the site as well. Declining leaves it held.
  await review('Rude')
  await decide('decline')
  expect(await published()).toEqual([])
})

test.each([
  [true, 1],
  [false, 0],
])('with reminders enabled: %s, a candidate gets %i at the set time', async (enabled, count) => {
  const desk = openDesk()
  const slot = desk.store
    .table('availability_slots')
    .insert({ company_id: BLANK_ID, recruiter_id: NINA, date: '2026-03-04', start_time: '10:00', end_time: '11:00' })
  const guest = {
    candidate_name: 'Ada',
    candidate_email: 'ada@desk.test',
    candidate_phone: '1',
    candidate_position: 'x',
  }
  bookInterview(desk, { token: 'ada', recruiterId: NINA, slotId: slot.id, guest })
  // The policy is set after the interview was booked, so this also shows that the due time is
  // worked out again and not fixed at booking.
  await desk.ask('/admin/booking-reminder-policy', { enabled, minutes_before_start: 30 }, { method: 'PUT' })
  // Sets the clock before reading the outbox, so the times must be given in rising order.
  const remindersAt = (time: string) => {
    desk.clock.now = Date.parse(`2026-03-04T${time}-05:00`)
    return desk.outbox.to('ada@desk.test').filter(({ subject }) => subject.startsWith('Reminder')).length
  }
  // The interview is at 10:00 and the notice 30 minutes, so nothing is sent at 09:29 and the mail
  // is there at 09:30. The count at 09:45 shows that it is not sent twice.
  expect(['09:29', '09:30', '09:45'].map(remindersAt)).toEqual([0, count, count])
})

test('an employee is told of a booking what the tenant allows', async () => {
  const { ask } = openDesk()
  await ask('/admin/artist-visibility-settings', { show_client_email: false, show_service_price: true })
  const [block] = (await ask('/my-availability', undefined, { as: 'nina@desk.test' })).body.appointment_blocks
  expect(block).toMatchObject({ candidate_name: 'Pia Holm', service_price: 80, service_duration_minutes: 60 })
  // Searches the whole block as text, so the address cannot slip through under another field's
  // name.
  expect(JSON.stringify(block)).not.toContain(PIA)
})

test('the checkout needs an account that can charge, and adds no tax to prices that include it', async () => {
  const desk = openDesk()
  const item = { type: 'service', service_id: MASSAGE, artist_id: NINA, date: '2026-03-02', start_time: '16:00' }
  const checkOut = () => desk.ask(`${SITE}/checkout/session`, { client_name: 'Pia', client_email: PIA, items: [item] })
  // One body changes both records behind the profile: the payments flag belongs to the checkout
  // rules, the tax flag to the company's row.
  await desk.ask('/admin/company-profile', { enable_stripe_payments: true, prices_include_tax: true })
  setAccountStage(desk, BLANK_ID, 'started')
  expect((await checkOut()).body.error).toContain('cannot take cards yet')
  setAccountStage(desk, BLANK_ID, 'ready')
  const session = await desk.ask(`${SITE}/checkout-session/${(await checkOut()).body.id}`)
  // The total stays at 8000, the price of 80 in cents. The tax of 920 is a part of that amount and
  // is not added to it.
  expect(session.body).toMatchObject({ amount_total: 8000, amount_tax: 920 })
})
