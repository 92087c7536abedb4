/*
 * Drives the campaign page like a user and checks it against a simulated backend, whose outbox,
 * tables and received requests the tests can read. The clock is fixed, so default expiries and
 * months can be written out in the expectations. The usual path is to open a card, change fields,
 * preview and send, then to compare what the page says with what was mailed. The last test also
 * calls campaignsApi directly, to go through every campaign type.
 */
import { SUNRISE_ID } from '@sandbox/business/companies'
import { screen, waitFor, within } from '@testing-library/react'
import type { UserEvent } from '@testing-library/user-event'
import { expect, test } from 'vitest'
import russian from '@/core/i18n/resources/ru/campaigns'
import { renderControl } from '@/testing/renderControl'
import { savedFiles } from '@/testing/savedFiles'
import { campaignsApi } from './campaignsApi'
import { campaignTypes } from './campaignTypes'
import { EmailCampaigns } from './EmailCampaigns'

/**
 * The win-back expiry expected further down follows from this day: 18 March and seven days make 25
 * March.
 */
const open = () => renderControl(<EmailCampaigns />, { as: 'manager', now: '2026-03-18T16:00:00Z' })

/** Answers the question that comes before everybody gets an e-mail. */
const sendAll = async (user: UserEvent) =>
  user.click(within(await screen.findByRole('dialog')).getByText('Send All (server preview)'))

/**
 * Returns once the select-all box is there, so that a caller can go on to send.
 */
async function preview(user: UserEvent) {
  await user.click(await screen.findByText('VIP (Top Clients)'))
  await user.click(screen.getByText('Preview'))
  await screen.findByLabelText('Select all')
}

test('a dry run sends nothing; the ticked clients then get the coupon, once', async () => {
  const { user, backend } = await open()
  // A function, so each call reads the outbox afresh. Filtering by subject keeps other mails out
  // of the counts.
  const mails = () => backend.outbox.to().filter(({ subject }) => subject === 'We have missed you')
  await user.click(await screen.findByText('Win-Back (Likely to Lapse)'))
  await user.type(screen.getByLabelText('Coupon override'), 'SUNRISE10')
  await user.click(screen.getByText('Preview'))
  await screen.findAllByText('SUNRISE10')
  // Ticks the first two clients, which is where the counts of 2 below come from.
  for (const box of [...document.querySelectorAll('tbody input')].slice(0, 2)) await user.click(box)

  // The label tells the present state, so finding it with OFF also shows that the switch starts
  // that way.
  await user.click(screen.getByLabelText('Dry-run (OFF = will send)'))
  await user.click(screen.getByText('Send Selected'))
  await screen.findByText('Dry run: nothing was sent. E-mails that would go out: 2')
  expect(mails()).toHaveLength(0)

  await user.click(screen.getByLabelText('Dry-run (ON = do not send)'))
  // Two quick clicks must still make two mails, one for each ticked client, and not four.
  await user.dblClick(screen.getByText('Send Selected'))
  await screen.findByText('E-mails sent: 2')
  // The form promised 15%, which is more than the coupon gives.
  expect(mails()[0]?.text).toContain('10% off with SUNRISE10')
  // new URL throws on an empty string, so this also fails if a mail has no link.
  expect(mails().map(({ links }) => new URL(links[0]?.href ?? '').searchParams.get('coupon'))).toEqual([
    'SUNRISE10',
    'SUNRISE10',
  ])

  await user.click(screen.getByText('Send All (server preview)'))
  await screen.findByText(/^E-mails to send: \d+$/)
  screen.getByText(/^“We have missed you” Sent on Mar 18, 2026, .*, to 2 of 2$/)
  // The question is open but not answered yet, so the count hasn't moved.
  expect(mails()).toHaveLength(2)
  await sendAll(user)
  await screen.findByText(/^Left out because they already got this e-mail: 2\./)
  await waitFor(() => expect(mails().length).toBeGreaterThan(2))
  // As many different recipients as mails: the two who had it before didn't get it again.
  expect(new Set(mails().map(({ to }) => to)).size).toBe(mails().length)
})

// The warning has to appear twice, beside the preview and again in the question before sending.
test.each(['LASTYEAR', 'USEDUP'])('%s, which no checkout takes any more, is not mailed unasked', async (code) => {
  const { user, backend } = await open()
  await user.click(await screen.findByText('VIP (Top Clients)'))
  await user.type(screen.getByLabelText('Coupon override'), code)
  await user.click(screen.getByText('Preview'))
  await screen.findByText(new RegExp(`^Clients cannot use the code ${code}`))
  await user.click(document.querySelector('tbody input') as Element)
  await user.click(screen.getByText('Send Selected'))
  const question = within(await screen.findByRole('dialog'))
  question.getByText('E-mails to send: 1')
  question.getByText(new RegExp(`Clients cannot use the code ${code}`))
  await user.click(question.getByText('Cancel'))
  // Cancelling must leave no send request to any campaign, which is why the pattern names none.
  expect(backend.seen('POST */send')).toHaveLength(0)
})

test('form and mail name the service that a coupon is for, and a decimal stays one', async () => {
  const { user, backend } = await open()
  await user.click(await screen.findByText('Win-Back (Likely to Lapse)'))
  // The field starts with 1.5, which would otherwise stay in front of what is typed.
  await user.clear(screen.getByLabelText('Overdue x gap'))
  await user.type(screen.getByLabelText('Overdue x gap'), '1,2')
  // Small letters and a trailing space are typed on purpose; the request below must carry
  // FACIAL20.
  await user.type(screen.getByLabelText('Coupon override'), 'facial20 ')
  const only = await screen.findByText(/^Only for: .*acial.*\.$/)
  await user.click(screen.getByText('Preview'))
  await user.click(await screen.findByLabelText('Select all'))
  await user.click(screen.getByText('Send Selected'))
  await screen.findByText(/^E-mails sent: /)
  expect(backend.seen('GET */winback/preview')[0]?.query).toMatchObject({
    overdue_multiplier: '1.2',
    // One typed in another way must not make it another e-mail.
    coupon_code: 'FACIAL20',
  })
  // Compares the mail with the very sentence that the form showed, so the two can't drift apart.
  expect(backend.outbox.to().find(({ subject }) => subject === 'We have missed you')?.text).toContain(only.textContent)
})

test('whoever sits at the desk, clients get English', async () => {
  // Has to be set before the page is rendered, so that it opens in Russian.
  localStorage.setItem('korvanta_lang', 'ru')
  const { user, backend } = await open()
  await user.click(await screen.findByText(russian.cards.winback.title))
  await user.type(await screen.findByLabelText(russian.fields.couponOverride.label), 'WELCOME15')
  await screen.findByText(/^Для заказов от 60,00/)
  await user.click(screen.getByText(russian.preview))
  await screen.findAllByText('25 мар. 2026 г.')
  await user.click((await screen.findAllByRole('checkbox')).at(-1) as Element)
  await user.click(screen.getByText(russian.sendSelected))
  // The same condition that the form gave in Russian above, now in English for the client.
  await waitFor(() => expect(backend.outbox.to()[0]?.text).toContain('For orders of $60.00 or more.'))
})

test('a code that a campaign makes up is a coupon once it has been mailed', async () => {
  const { user, backend } = await open()
  await user.click(await screen.findByText('Win-Back (Likely to Lapse)'))
  // Looks the coupon up at each call: it must be missing after the preview and there after the
  // send.
  const made = () => backend.store.table('coupons').find(({ code }) => code === 'WINBACK15')
  await user.click(screen.getByText('Preview'))
  await screen.findAllByText('WINBACK15')
  expect(made()).toBeUndefined()
  await user.click(screen.getByText('Send All (server preview)'))
  await sendAll(user)
  await screen.findByText(/^E-mails sent: /)
  // The 15 is the campaign's default discount, which is also the number at the end of the code.
  expect(made()).toMatchObject({ discount_percent: 15, is_active: true })
})

test('a send without an answer blocks the next until somebody has checked, and is named by its question', async () => {
  const { user, backend } = await open()
  await preview(user)
  // Set after the preview and before the send, so that only the send goes without its answer.
  backend.loseAnswer('POST */vip/send')
  const button = screen.getByText('Send All (server preview)')
  await user.click(button)
  await sendAll(user)
  await screen.findByText(/The e-mails may have gone out/)

  // A new preview doesn't count as having checked: the button must stay disabled until the next
  // click but one.
  await user.click(screen.getByText('Preview'))
  expect(button).toBeDisabled()
  await user.click(screen.getByText('I have checked'))
  await user.click(button)
  // Even after the check, the next question still mentions the earlier send as a possible one.
  await screen.findByText(/Perhaps sent on Mar 18, 2026, /)
})

test('all get an e-mail once, also after the page was closed, but again where it reached only some', async () => {
  const { user, backend, rerender } = await open()
  const sendings = () => backend.seen('POST */vip/send').length
  // Reports a single mail whatever was asked for, which makes this sending a partial one that may
  // be repeated.
  backend.failNext('POST */vip/send', 200, { sent: 1 })
  await preview(user)
  await user.click(screen.getByText('Send All (server preview)'))
  await sendAll(user)
  await screen.findByText(/^E-mails sent: 1 \/ \d+$/)
  await user.click(screen.getByText('Send All (server preview)'))
  await screen.findByText(/Sent on .*, to 1 of \d+$/)
  await sendAll(user)
  await screen.findByText(/^E-mails sent: \d+$/)

  // Replacing the page unmounts it and drops its component state, so what it knows about earlier
  // sends has to come from elsewhere.
  rerender(<p />)
  rerender(<EmailCampaigns />)
  await preview(user)
  const before = sendings()
  await user.click(screen.getByText('Send All (server preview)'))
  await screen.findByText(/^Left out because they already got this e-mail: /)
  // With everybody served already, the click ends in a notice and no further request.
  expect(sendings()).toBe(before)
})

test('news goes to all clients; another campaign says where its limit ends the list', async () => {
  const { user, backend } = await open()
  await preview(user)
  // The VIP limit starts at 50 and the preview fills it exactly, which sets off the notice.
  await screen.findByText('The list ends at its limit of 50. More clients may fit.')
  await user.click(screen.getByText('Broadcast (Simple Announcement)'))
  // Two cards are open by now, and broadcast stands first on the page, hence index 0.
  await user.click(screen.getAllByText('Preview')[0] as HTMLElement)
  await screen.findAllByText('Update from our team')
  await user.click(screen.getAllByText('Send All (server preview)')[0] as HTMLElement)
  // Counts the company's clients who have an address; broadcast starts with an empty limit, so
  // none of them may be cut off.
  const clients = backend.store.table('clients').list(({ company_id, email }) => company_id === SUNRISE_ID && email)
  await screen.findByText(`E-mails to send: ${clients.length}`)
})

// April is one month ahead and gets its own last day. February has just passed, so its offer runs
// to the end of March.
test.each([
  ['Apr', '04/30/2026'],
  ['Feb', '03/31/2026'],
])('in March, the offer for anniversaries in %s ends on %s', async (month, end) => {
  const { user } = await open()
  await user.click(await screen.findByText('Anniversary Thank-You'))
  await user.click(screen.getByLabelText('Month'))
  await user.click(screen.getByText(month))
  expect(screen.getByLabelText('Expires on (override)')).toHaveValue(end)
})

test('a preview that was asked before the last edit is never sent', async () => {
  const { user, backend } = await open()
  await user.click(await screen.findByText('VIP (Top Clients)'))
  // Holds back the answer, so that the edit below happens while the preview is still under way.
  const release = backend.holdNext('GET */vip/preview')
  await user.click(screen.getByText('Preview'))
  await user.type(screen.getByLabelText('Coupon prefix'), 'X')
  release()
  await user.click(screen.getByText('Send All (server preview)'))
  // The late answer belongs to the old prefix, so it must not count as a preview of the new one.
  expect(await screen.findByText('No preview rows; click Preview first.')).toBeVisible()
  expect(backend.seen('POST */send')).toHaveLength(0)
})

test('every campaign finds clients with its defaults, and the client list downloads', async () => {
  const { user } = await open()
  for (const { key, fields } of campaignTypes('2026-03-18')) {
    // A service field has no default, so service 1 is filled in; the other parameters keep what
    // the form starts with.
    const parameters = Object.fromEntries(
      fields.map((field) => [field.name, field.type === 'service' ? 1 : field.default]),
    )
    const rows = await campaignsApi.preview(key, parameters, new AbortController().signal)
    // The key is passed as the message, so a failure names the campaign that found nobody.
    expect(rows.length, key).toBeGreaterThan(0)
    expect(await campaignsApi.send(key, true, rows)).toEqual({ sent: rows.length, dry_run: true })
  }
  await user.click(await screen.findByText('Download'))
  await waitFor(() => expect(savedFiles().map(({ name }) => name)).toEqual(['clients.csv']))
})
