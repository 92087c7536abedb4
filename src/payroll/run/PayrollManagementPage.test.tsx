/*
 * Drives the payroll page through the rendered app against a sandbox backend, and checks what is
 * on screen, which requests were sent, what was stored and which files were saved. Every test
 * starts with openPreview. Tests then type amounts, change the backend's tables directly to play a
 * colleague or an earlier payroll, and hold, fail or lose single answers to force awkward timing.
 * A step that finalizes usually waits for untilCurrent first, since the buttons stay disabled
 * while the totals lag behind the inputs.
 */
import { addLeave } from '@sandbox/business/schedule'
import { cleanup, fireEvent, screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { savedFiles } from '@/testing/savedFiles'

/**
 * Method and path together are the key by which the backend counts, holds, fails or loses a
 * request, so the text has to match the route exactly.
 */
const CALCULATE = 'POST /payroll/calculate'
const FINALIZE = 'POST /automation/payroll/finalize-and-export'
const SEND = 'Finalize Payroll + Send to Employee'

/**
 * Restricted to button elements, because the same words can stand elsewhere on the page. A missing
 * button throws, so looking one up is a check in itself.
 */
const button = (text: string) => screen.getByText(text, { selector: 'button' })
/**
 * The label is part of the element's text and is cut off, leaving for example "$1234.50", or "—"
 * when there are no totals.
 */
const netPay = () => screen.getByLabelText('Net pay').textContent?.replace('Net pay', '')
/**
 * Replaces the whole value in one change event. Typing "150" key by key would pass through 1 and
 * 15, and the count of recalculations in the first test would no longer be predictable.
 */
const enter = (label: string, value: string) => fireEvent.change(screen.getByLabelText(label), { target: { value } })
/**
 * Uses the send button as the sign that the totals belong to the inputs. It works only where
 * finalizing is possible at all: with unsupported taxes or a mistyped amount the button stays
 * disabled and this would time out.
 */
const untilCurrent = () => waitFor(() => expect(button(SEND)).toBeEnabled())

/**
 * The default clock stands on June 12, nine days after the default period has ended. The role can
 * be changed for tests about what payroll staff may see.
 */
async function openPreview(name: string, period = 'May 21 – Jun 3', now = '2026-06-12T15:00:00Z', as = 'manager') {
  const visit = await renderApp('/manager/payroll', { as, now })
  const { user } = visit
  async function choose(label: string, option: string) {
    // The label alone could match more than the control, so the role is asked for too. An option's
    // text may sit in the option itself or in a span directly inside it; the selector takes both.
    await user.click(await screen.findByLabelText(label, { selector: '[role=combobox]' }))
    await user.click(await screen.findByText(option, { selector: '[role=option], [role=option] > span' }))
  }
  await choose('Pay Period', period)
  await choose('Employee', name)
  await user.click(button('Load Preview'))
  // Waiting for this message makes sure that later edits are made to a loaded preview and are not
  // overwritten by its arrival.
  await screen.findByText(/^✅ Payroll preview loaded/)
  return { ...visit, choose }
}

test('what is on screen is finalized once, and then synced and found in the history', async () => {
  const { user, backend } = await openPreview('Sofia Marin')
  // Loading the preview has sent calculations of its own, so the test counts from here and expects
  // one more for the bonus.
  const earlier = backend.seen(CALCULATE).length
  enter('Bonus ($)', '150')
  expect(button(SEND)).toBeDisabled()
  await untilCurrent()
  expect(backend.seen(CALCULATE)).toHaveLength(earlier + 1)

  const send = button(SEND)
  // Three clicks with no waiting in between, two on one button and one on another. The first has
  // to lock out the rest, or the payroll would be finalized more than once; the message and the
  // single request below show that it did.
  for (const pressed of [send, send, button('Finalize & Save to Portal History')]) fireEvent.click(pressed)
  await screen.findByText('PDF downloaded and e-mailed to employee ✅')
  expect(backend.seen(FINALIZE)).toHaveLength(1)
  expect(backend.seen('GET /automation/payroll/export-finalized')).toHaveLength(0)
  // The stored row has to agree with the screen: same bonus, same net pay to the cent. The file
  // name is put together from start, end and employee id, here 3.
  const [row] = backend.store.table('finalized_payrolls').list(({ start_date }) => start_date === '2026-05-21')
  expect(row).toMatchObject({ employee_id: 3, end_date: '2026-06-03', bonus: 150 })
  expect(netPay()).toBe(`$${row?.net_pay.toFixed(2)}`)
  expect(savedFiles().map(({ name }) => name)).toEqual(['payslip_2026-05-21_2026-06-03_3.pdf'])

  await user.click(button('Sync to Xero'))
  await screen.findByText('Synced')
  await user.click(screen.getByText('Advanced: Send payroll workflow'))
  await user.click(await screen.findByLabelText('Workflow target'))
  await user.click(screen.getByText(/^QuickBooks — posts/))
  await user.click(button('Send payroll workflow'))
  // This target fails in the sandbox. The failure has to be shown as such, and the success message
  // of the other target must not appear.
  await screen.findByText('Failed')
  expect(screen.queryByText('Payment request sent via Zapier.')).toBeNull()

  await user.click(button('History'))
  expect(await screen.findByText(row?.net_pay.toFixed(2) ?? '')).toBeVisible()
  await user.click(button('Delete'))
  await screen.findByText(/^The books keep what was posted: Xero journal /)
})

test('a December that is paid in January stays December’s', async () => {
  // The clock stands in January 2027 while the period ends on December 31, so a month taken from
  // today's date would be 2027-01 instead of the 2026-12 expected at the end.
  const { user, backend } = await openPreview('Sofia Marin', 'Dec 17 – Dec 31, 2026', '2027-01-05T15:00:00Z')
  const save = 'POST /main/payroll/save-finalized'
  // Finalized, and not in the portal yet.
  backend.loseAnswer(FINALIZE)
  await user.click(button('Finalize & Save to Portal History'))
  await user.click(await screen.findByText('I have checked'))
  // After a lost answer the first press ends in a question, and nothing has gone to the portal. It
  // takes a second press to save the payslip there.
  expect(backend.seen(save)).toHaveLength(0)
  await user.click(button('Finalize & Save to Portal History'))
  await screen.findByText('✅ Finalized payroll saved')
  enter('Bonus ($)', '150')
  await untilCurrent()
  await user.click(button('Finalize & Save to Portal History'))
  await user.click(await screen.findByText('Replace'))
  await waitFor(() => expect(backend.seen(save)).toHaveLength(2))
  // The second save is the corrected payslip. Its file travels as base64, and text in a PDF's
  // content stands in parentheses, so the search is for the net pay on screen wrapped in them. A
  // payslip made from the old totals would fail here.
  const payslip = backend.seen(save)[1]?.body as { file_data: string }
  expect(atob(payslip.file_data)).toContain(`(${netPay()})`)
  await untilCurrent()
  const [row] = backend.store.table('finalized_payrolls').list(({ start_date }) => start_date === '2026-12-17')
  expect(row?.month).toBe('2026-12')

  await user.click(button('Finalize + Download Employee Payslip'))
  // One file in total: saving to the portal twice has downloaded nothing.
  await waitFor(() => expect(savedFiles().map(({ name }) => name)).toEqual(['payslip_2026-12-17_2026-12-31_3.pdf']))
})

test('late and failed answers never pass for the totals of what is on screen', async () => {
  const { user, backend, choose } = await openPreview('Sofia Marin')
  // Holds back the answer for a bonus of 1 while the one for 100 arrives, so the older request is
  // answered last. If its totals were accepted, the net pay compared further down would no longer
  // be the one for 100.
  const releaseFirst = backend.holdNext(CALCULATE)
  enter('Bonus ($)', '1')
  enter('Bonus ($)', '100')
  await untilCurrent()
  const withHundred = netPay()
  releaseFirst()

  backend.failNext(CALCULATE)
  enter('Tip / Gratuity ($)', '40')
  await screen.findByText(/The recalculation failed/)
  // After a failed recalculation the former net pay and the typed bonus both remain, but the tip
  // of 40 is not in that net pay, so finalizing has to be blocked.
  expect([netPay(), screen.getByLabelText<HTMLInputElement>('Bonus ($)').value]).toEqual([withHundred, '100'])
  expect(button(SEND)).toBeDisabled()

  // The retry is still under way when the employee changes. Its answer is for Sofia and must not
  // fill Theo's page, which has no preview yet and therefore shows a dash and zero hours.
  const releaseRetry = backend.holdNext(CALCULATE)
  await user.click(button('Recalculate'))
  await choose('Employee', 'Theo Laurent')
  releaseRetry()
  await screen.findByText(/^Gross:/)
  expect([netPay(), screen.getByLabelText<HTMLInputElement>('Hours Worked').value]).toEqual(['—', '0'])
  expect(button(SEND)).toBeDisabled()
})

test('with the switch off a loaded template waits for "Recalculate Now", and can then be saved to the portal', async () => {
  const { user, backend } = await openPreview('Theo Laurent')
  await user.click(screen.getByLabelText('Auto-recalculate Net Pay on each change?'))
  // The template mixes an amount worth reusing with values that belong to a person or a period.
  // Only the bonus of 80 may be taken over: the stored row below has the rate of 31, not 1, and a
  // garnishment of 0, not 9.
  localStorage.setItem(
    'payroll-template-1-7-2026-05',
    JSON.stringify({ bonus: 80, rate: 1, garnishment: 9, recruiter_id: 3, net_pay: 1, start_date: '2026-01-01' }),
  )
  await user.click(button('💾 Load Last'))
  // With automatic recalculation off, the loaded bonus is on screen but not in the totals, so the
  // button waits for the manual recalculation.
  expect(button(SEND)).toBeDisabled()
  await user.click(button('Recalculate Now'))
  await untilCurrent()
  await user.click(button('Finalize & Save to Portal History'))
  await screen.findByText('✅ Finalized payroll saved')
  const rows = backend.store.table('finalized_payrolls').list(({ start_date }) => start_date === '2026-05-21')
  expect(rows).toMatchObject([{ employee_id: 7, bonus: 80, rate: 31, garnishment: 0 }])
})

test('a state without tax support cannot be finalized, and is exported raw', async () => {
  const { user, backend } = await openPreview('Dana Brooks')
  expect(button(SEND)).toBeDisabled()
  await user.click(screen.getByText('Advanced: Exports'))
  expect(button('Download payroll summary CSV')).toBeDisabled()
  // Holding the calculation keeps the totals outdated for as long as the test needs. An export
  // pressed in that time has to be refused before any request is sent.
  const release = backend.holdNext(CALCULATE)
  enter('Bonus ($)', '50')
  await user.click(button('Raw export (not a finalized paystub)'))
  await screen.findByText(/The totals are not up to date/)
  expect(backend.seen('POST /automation/payroll/save')).toHaveLength(0)

  const earlier = netPay()
  release()
  // untilCurrent cannot be used for this employee, whose send button stays disabled. A changed net
  // pay is the sign that the held answer has arrived.
  await waitFor(() => expect(netPay()).not.toBe(earlier))
  await user.click(button('Raw export (not a finalized paystub)'))
  await screen.findByText('✅ Export completed.')
  expect(await savedFiles()[0]?.blob.text()).toMatch(/^employee_name,hours_worked,.*\r\nDana Brooks,\d/)
})

test('a mistyped amount is not finalized as 0', async () => {
  const { backend } = await openPreview('Theo Laurent')
  const withoutBonus = netPay()
  enter('Bonus ($)', '150')
  await untilCurrent()
  // The last character is the letter O, not a zero. The calculation counts the entry as 0, so the
  // net pay falls back to the one without a bonus, while the text stays visible for correction and
  // finalizing is blocked. An empty field, by contrast, is a valid zero.
  enter('Bonus ($)', '15O')
  await waitFor(() => expect(netPay()).toBe(withoutBonus))
  expect(screen.getByLabelText('Bonus ($)')).toHaveValue('15O')
  expect(button(SEND)).toBeDisabled()
  expect(backend.seen(CALCULATE).at(-1)?.body).toMatchObject({ bonus: 0 })
  enter('Bonus ($)', '')
  await untilCurrent()
})

test('a finalize and a payment request whose answers were lost are found to have happened', async () => {
  const { user, backend, choose } = await openPreview('Theo Laurent')
  // The backend carries out the request and just its answer is lost. The page has to find out by
  // itself that the payroll exists, and then disable the button so that a second press cannot
  // finalize and mail it again.
  backend.loseAnswer(FINALIZE)
  await user.click(button(SEND))
  await screen.findByText(/its payslip e-mailed/)
  await screen.findByText(/^This period was finalized on/)
  expect(button(SEND)).toBeDisabled()

  await user.click(screen.getByText('Advanced: Send payroll workflow'))
  await screen.findByText('Choose where this payroll is to go.')
  expect(button('Send payroll workflow')).toBeDisabled()
  await choose('Workflow target', 'Zapier / automation (approvals, journals, CSV/SFTP, custom)')
  await waitFor(() => expect(button('Send payroll workflow')).toBeEnabled())
  backend.loseAnswer('POST /automation/payroll/payment/request')
  await user.click(button('Send payroll workflow'))
  await screen.findByText('Sent to Zapier')
  // No note about the pending request may be left in the browser once its outcome is known, and
  // the button stays disabled because the payment has been requested.
  expect(JSON.stringify(localStorage)).not.toContain('payroll-workflow')
  expect(button('Send payroll workflow')).toBeDisabled()
})

test('a typed bonus is offered after a look at somebody else and another pay frequency, until the period is finalized', async () => {
  const { user, backend, choose } = await openPreview('Theo Laurent')
  enter('Bonus ($)', '500')
  await untilCurrent()
  // Goes through the whole path of picking somebody and loading a preview, then reads the bonus
  // field, which shows whether an earlier entry was put in without being asked for.
  async function returnTo(name: string) {
    await choose('Employee', name)
    await user.click(button('Load Preview'))
    await untilCurrent()
    return screen.getByLabelText<HTMLInputElement>('Bonus ($)').value
  }
  // The calls run in order, first Sofia, then Theo. Theo's field is 0 as well: the 500 typed
  // before is offered as a button and does not enter the pay by itself.
  expect([await returnTo('Sofia Marin'), await returnTo('Theo Laurent')]).toEqual(['0', '0'])
  await choose('Pay Frequency', 'Weekly')
  expect(await returnTo('Theo Laurent')).toBe('0')
  await choose('Pay Frequency', 'Bi-weekly')
  await returnTo('Theo Laurent')
  await user.click(button('Bonus $500.00'))
  await untilCurrent()
  // Once the offer has been accepted there is nothing left to offer, so its heading has to go.
  expect(screen.queryByText('Entered before:')).toBeNull()

  await user.click(button('Finalize & Save to Portal History'))
  await screen.findByText('✅ Finalized payroll saved')
  const payrolls = backend.store.table('finalized_payrolls')
  // Plays a colleague's correction of the finalized row to 300. From then on the stored amount
  // counts, and the 500 typed here must neither return to the field nor be offered again.
  for (const { id } of payrolls.list((row) => row.employee_id === 7 && row.start_date === '2026-05-21'))
    payrolls.update(id, { bonus: 300 })
  await user.click(button('Load Preview'))
  await waitFor(() => expect(screen.getByLabelText('Bonus ($)')).toHaveValue('300'))
  await returnTo('Sofia Marin')
  expect(await returnTo('Theo Laurent')).toBe('300')
  expect(screen.queryByText('Entered before:')).toBeNull()
})

test('a finalized period comes back with its bonus, and is replaced, mailed and posted again only when asked', async () => {
  const { user, backend, choose } = await openPreview('Theo Laurent')
  enter('Bonus ($)', '500')
  await untilCurrent()
  await user.click(button(SEND))
  await untilCurrent()
  await user.click(button('Sync to Xero'))
  await screen.findByText('Synced')

  // Leaving the employee and coming back drops what the page holds, so the 500 found afterwards
  // has to come from the finalized payroll.
  await choose('Employee', 'Sofia Marin')
  await choose('Employee', 'Theo Laurent')
  await user.click(button('Load Preview'))
  await untilCurrent()
  expect(screen.getByLabelText('Bonus ($)')).toHaveValue('500')
  await user.click(button(SEND))
  await screen.findByText('E-mail the payslip again?')
  await user.click(button('Go back'))
  // Going back has sent no second finalize request, and the journal button is disabled because
  // this version is in the books already.
  expect([button('Sync to Xero').hasAttribute('disabled'), backend.seen(FINALIZE).length]).toEqual([true, 1])

  enter('Bonus ($)', '300')
  await untilCurrent()
  await user.click(button('Finalize + Download Employee Payslip'))
  await user.click(await screen.findByText('Replace'))
  // Replacing the payroll makes the posted journal outdated, which is what allows posting again.
  // The second finalize request is the replacement, the first the original.
  await screen.findByText('Outdated')
  await user.click(button('Sync to Xero'))
  await screen.findByText('Synced')
  expect(backend.seen(FINALIZE)).toHaveLength(2)
})

test('a finalized period comes back as it was paid, and leaves nothing of that to the next one', async () => {
  // Opens with Theo, so that the rows for employee 4, Amira, can be prepared before her data is on
  // the page.
  const { user, backend, choose } = await openPreview('Theo Laurent', 'Dec 3 – Dec 16, 2026', '2027-01-05T15:00:00Z')
  const [payrolls, staff] = [backend.store.table('finalized_payrolls'), backend.store.table('staff')]
  const [paid] = payrolls.list((row) => row.employee_id === 4 && row.start_date === '2026-12-03')
  if (!paid) throw new Error('The demo has no such payroll.')
  // The paid row and the profile are made to differ in everything checked below: BC against QC,
  // $28 against $31 an hour, 38.50 against 60 for medical insurance. It is then plain which source
  // a value came from.
  payrolls.update(paid.id, { province: 'BC' })
  const profile = { ...staff.get(4)?.profile, default_medical_insurance: 60 }
  staff.update(4, { hourly_rate: 31, province: 'QC', profile })
  const shown = () => [
    ...['Hourly Rate', 'Medical Insurance ($)'].map((label) => screen.getByLabelText<HTMLInputElement>(label).value),
    screen.getByLabelText('Province / State', { selector: '[role=combobox]' }).textContent,
  ]

  await choose('Employee', 'Amira Haddad')
  await user.click(button('Load Preview'))
  await untilCurrent()
  // A finalized period shows the terms it was paid under, and its net pay is that of the stored
  // row, although the profile has changed since.
  expect([...shown(), netPay()]).toEqual(['28', '38.5', 'BC', `$${paid.net_pay.toFixed(2)}`])
  await screen.findByText(/^This period is paid at \$28\.00 an hour, and the employee’s profile has \$31\.00 by now\./)

  await choose('Pay Period', 'Dec 17 – Dec 31, 2026')
  await user.click(button('Load Preview'))
  await untilCurrent()
  // The next period takes its values from the profile. Anything left over from the period before
  // would show as 28, 38.5 or BC.
  expect(shown()).toEqual(['31', '60', 'QC'])
  await screen.findByText(/^The payroll before this one was paid at \$28\.00 an hour, .* paid at \$31\.00\./)

  await choose('Pay Period', 'Dec 3 – Dec 16, 2026')
  await user.click(button('Load Preview'))
  await untilCurrent()
  // The same dates under another region still count as the same payroll, so the page has to point
  // to the one finalized before.
  await choose('Region', 'Québec')
  await user.click(button('Load Preview'))
  await screen.findByText(/^Dec 3, 2026 → Dec 16, 2026 was finalized already, under “Canada/)

  // A start on December 10 falls inside December 3 to 16. The overlap has to be noticed even
  // though no payroll begins on that day.
  enter('Start Date', '12/10/2026')
  await choose('Region', 'Canada (ex-QC)')
  await user.click(button('Load Preview'))
  await screen.findByText(/^Dec 3, 2026 → Dec 16, 2026 was finalized already/)
})

test('vacation pay is reckoned as in the last payroll that did not pay it out', async () => {
  const { user, backend, choose } = await openPreview('Theo Laurent', 'Dec 17 – Dec 31, 2026', '2027-01-05T15:00:00Z')
  // The pair of percentage and switch that makes up the vacation terms. Theo begins with 4%
  // outside gross, so the change to 6% inside gross is visible in both halves.
  const terms = () => [
    screen.getByLabelText<HTMLInputElement>('Vacation %').value,
    screen.getByLabelText<HTMLInputElement>('Include Vacation in Gross?').checked,
  ]
  expect(terms()).toEqual(['4', false])

  const payrolls = backend.store.table('finalized_payrolls')
  // Just the versions in force count, not ones replaced by a later finalize. They all get 6% paid
  // with gross, and the last of them is then turned into a payout that must not serve as the
  // model.
  const earlier = payrolls.list(({ employee_id, is_latest }) => employee_id === 7 && is_latest)
  for (const { id, gross_pay } of earlier)
    payrolls.update(id, { vacation_percent: 6, include_vacation_in_gross: true, vacation_pay: gross_pay * 0.06 })
  const last = earlier.find(({ start_date }) => start_date === '2026-12-03')
  payrolls.update(last?.id ?? 0, { include_vacation_in_gross: false, vacation_pay: 1500 })
  // Switching to somebody else and back makes the page choose the terms anew instead of keeping
  // those on screen.
  async function expectNewTerms() {
    await choose('Employee', 'Sofia Marin')
    await choose('Employee', 'Theo Laurent')
    await user.click(button('Load Preview'))
    await untilCurrent()
    expect(terms()).toEqual(['6', true])
  }
  await expectNewTerms()

  // All of it, of which no percentage was reckoned.
  payrolls.update(last?.id ?? 0, { vacation_percent: 0, vacation_pay: 800 })
  await expectNewTerms()

  // A few hours' worth, paid out once, after which the last payslips are looked at.
  payrolls.update(last?.id ?? 0, { vacation_percent: 6, vacation_pay: 20 })
  // This time the preview is reopened by way of the history tab without changing the employee, and
  // the terms have to hold on that path too.
  await user.click(screen.getByText('History'))
  await user.click(screen.getByText('Preview'))
  await user.click(button('Load Preview'))
  await untilCurrent()
  expect(terms()).toEqual(['6', true])

  // After months of absence, too.
  for (const { id, end_date } of earlier) if (end_date > '2026-09') payrolls.update(id, { is_latest: false })
  // ISO dates compare as text, and "2026-09-02" is greater than "2026-09". What ended from
  // September on is therefore out, and the terms have to come from payrolls that ended in August
  // or before.
  await expectNewTerms()
})

test('a corrected payroll says what was sent before, and is sent whole only when somebody agrees', async () => {
  const { user, backend } = await openPreview('Theo Laurent')
  const PAY = 'POST /automation/payroll/payment/request'
  await user.click(button(SEND))
  await untilCurrent()
  await user.click(screen.getByText('Advanced: Send payroll workflow'))
  await user.click(await screen.findByLabelText('Workflow target'))
  await user.click(screen.getByText(/^Zapier \/ automation/))
  await user.click(button('Send payroll workflow'))
  await screen.findByText('Payment request sent via Zapier.')

  enter('Bonus ($)', '300')
  await untilCurrent()
  await user.click(button('Finalize + Download Employee Payslip'))
  // The question before replacing has to mention that money was requested already, as a
  // replacement does not take that payment back.
  await screen.findByText(/Its payment has been sent already/)
  await user.click(button('Replace'))
  await screen.findByText('Not requested')
  // The corrected payroll counts as not requested, so its button is enabled again. Pressing it
  // brings up the warning that the whole amount would be sent, not the difference.
  await waitFor(() => expect(button('Send payroll workflow')).toBeEnabled())
  await user.click(button('Send payroll workflow'))
  await screen.findByText(/only the difference is owed/)
  await user.click(button('Go back'))

  // What was sent may have had other dates and another region.
  const payrolls = backend.store.table('finalized_payrolls')
  const [sent] = payrolls.list(({ employee_id, start_date }) => employee_id === 7 && start_date === '2026-05-21')
  // With another end date and region the earlier payroll no longer matches the corrected one
  // exactly, and the warning has to appear all the same. The count at the end proves that neither
  // press has sent a second payment.
  payrolls.update(sent?.id ?? 0, { end_date: '2026-05-27', region: 'qc' })
  await user.click(button('Send payroll workflow'))
  await screen.findByText(/only the difference is owed/)
  await user.click(button('Go back'))
  expect(backend.seen(PAY)).toHaveLength(1)
})

test('hours approved late point at the next payroll where it shares their week', async () => {
  const { user, backend, choose } = await openPreview('Theo Laurent')
  const payrolls = backend.store.table('finalized_payrolls')
  // Clears the ground: no payroll of employee 7 is in force any more, so the one inserted later is
  // the only neighbour that the page can find.
  for (const { id } of payrolls.list(({ employee_id }) => employee_id === 7)) payrolls.update(id, { is_latest: false })
  // Finalizes the period, alters the stored hours so that a second finalize counts as a change,
  // and inserts a payroll that follows. The text of the question which then appears is returned,
  // and the rows are retired so that the next call starts without them.
  async function finalizeAgain(start_date: string, nextStart: string) {
    await user.click(button('Load Preview'))
    await untilCurrent()
    await user.click(button('Finalize + Download Employee Payslip'))
    await untilCurrent()
    const [row] = payrolls.list((one) => one.is_latest && one.employee_id === 7 && one.start_date === start_date)
    // The id is split off, so the copy inserted below does not carry the id of the row it was made
    // from.
    const { id = 0, ...paid } = row ?? {}
    payrolls.update(id, { regular_hours: 10 })
    payrolls.insert({ ...paid, start_date: nextStart, end_date: '2026-06-17' } as NonNullable<typeof row>)
    await user.click(button('Finalize + Download Employee Payslip'))
    const question = await screen.findByRole('dialog')
    const text = question.textContent
    await user.click(button('Go back'))
    for (const one of payrolls.list(({ employee_id }) => employee_id === 7))
      payrolls.update(one.id, { is_latest: false })
    return text
  }
  // June 3, 2026 is a Wednesday and June 4 a Thursday. The week is split between two payrolls, so
  // late hours in the first can affect the second.
  expect(await finalizeAgain('2026-05-21', '2026-06-04')).toMatch(/Jun 4, 2026 → Jun 17, 2026 begins in the same week/)
  await choose('Pay Frequency', 'Semi-monthly')
  // Here the next payroll begins on Monday, June 1. Weeks run from Monday to Sunday, so the two
  // share none and the hint has to be missing.
  await choose('Pay Period', 'May 16 – May 31')
  // A Sunday.
  expect(await finalizeAgain('2026-05-16', '2026-06-01')).not.toMatch(/same week/)
})

test('the pay of a deleted payroll has the profile’s wage, and enters what was decided for it only by a press', async () => {
  const { user, backend, choose } = await openPreview('Theo Laurent')
  await user.click(button('Finalize + Download Employee Payslip'))
  await untilCurrent()
  const [payrolls, staff] = [backend.store.table('finalized_payrolls'), backend.store.table('staff')]
  const [row] = payrolls.list(({ employee_id, start_date }) => employee_id === 7 && start_date === '2026-05-21')
  // The union dues were waived.
  const amounts = { bonus: 300, rate: 35, deduction: 200, union_dues: 0, vacation_pay: 800 }
  // The row is marked as deleted and out of force but stays in the table, which is where the page
  // finds the amounts that were decided for it.
  payrolls.update(row?.id ?? 0, {
    ...amounts,
    include_vacation_in_gross: true,
    is_latest: false,
    deleted_at: '2026-06-12T15:00:00Z',
  })

  await choose('Employee', 'Sofia Marin')
  await choose('Employee', 'Theo Laurent')
  await user.click(button('Load Preview'))
  await untilCurrent()
  // Looks inside the element around the heading, so that other buttons are left out. The list is
  // exact: the old rate of 35 is not offered, while the waived union dues are, since 0 was a
  // decision too.
  const offered = within(screen.getByText('Entered before:').parentElement as HTMLElement).getAllByRole('button')
  expect(offered.map(({ textContent }) => textContent)).toEqual([
    'Union dues $0.00',
    'Deduction $200.00',
    'Bonus $300.00',
    'Vacation in gross',
    'Vacation pay $800.00',
  ])
  await user.click(button('Bonus $300.00'))
  await untilCurrent()

  // An amount that was typed on purpose is no change.
  enter('Dental Insurance ($)', '5')
  await untilCurrent()
  // Changes the profile behind the open page. The next press must not finalize with the old values
  // but name what has changed; the rate is said to come from $31, the profile's wage, and not from
  // the deleted payroll's 35. The dental insurance typed by hand is not listed.
  staff.update(7, { hourly_rate: 40, profile: { ...staff.get(7)?.profile, default_garnishment: 60 } })
  await user.click(button('Finalize + Download Employee Payslip'))
  await screen.findByText(/ has changed: Garnishment from \$0\.00 to \$60\.00, Rate from \$31\.00 to \$40\.00\./)
  // The new values have to be on screen before the second press, so that what gets finalized is
  // what the user could see.
  await waitFor(() => expect(screen.getByLabelText('Hourly Rate')).toHaveValue('40'))
  await untilCurrent()
  await user.click(button('Finalize + Download Employee Payslip'))
  await screen.findByText('PDF downloaded ✅')
  // The bonus was accepted by a press and the dental amount typed, so both are stored. The
  // deduction of 200 was offered but not pressed and stays 0.
  const finalized = { is_latest: true, bonus: 300, rate: 40, garnishment: 60, dental_insurance: 5, deduction: 0 }
  expect(payrolls.list(({ employee_id }) => employee_id === 7).at(-1)).toMatchObject(finalized)
})

test('what a colleague has corrected before the payroll was deleted holds over what was typed here earlier', async () => {
  const { user, backend, choose } = await openPreview('Theo Laurent')
  enter('Bonus ($)', '300')
  await untilCurrent()
  await user.click(button('Finalize + Download Employee Payslip'))
  await untilCurrent()
  await choose('Employee', 'Sofia Marin')

  const payrolls = backend.store.table('finalized_payrolls')
  const [row] = payrolls.list(({ employee_id, start_date }) => employee_id === 7 && start_date === '2026-05-21')
  const { id = 0, ...paid } = row ?? {}
  expect(paid).toMatchObject({ bonus: 300 })
  payrolls.update(id, { is_latest: false })
  // The colleague's version has a bonus of 0 and is deleted as well. It is newer than the 300
  // typed here, so the field has to show 0 and the 300 must not be offered.
  const corrected = { ...paid, bonus: 0, version: 2, is_latest: false, deleted_at: '2026-06-12T15:00:00Z' }
  payrolls.insert(corrected as NonNullable<typeof row>)

  await choose('Employee', 'Theo Laurent')
  await user.click(button('Load Preview'))
  await untilCurrent()
  expect(screen.getByLabelText('Bonus ($)')).toHaveValue('0')
  expect(screen.queryByText('Entered before:')).toBeNull()
})

test('a journal that a colleague has posted meanwhile is not posted again unasked', async () => {
  const { user, backend } = await openPreview('Theo Laurent')
  await user.click(button('Finalize + Download Employee Payslip'))
  await untilCurrent()
  const payrolls = backend.store.table('finalized_payrolls')
  const [row] = payrolls.list(({ employee_id, start_date }) => employee_id === 7 && start_date === '2026-05-21')
  // The row is marked as posted after the page has loaded it, so the page still believes that
  // nothing is in Xero. The press has to ask the backend's present state first, show the journal's
  // number and send no export.
  if (row) payrolls.update(row.id, { synced_xero: true, xero_manual_journal_id: 'MJ-9' })
  await user.click(button('Sync to Xero'))
  await screen.findByText(/^Xero holds this payroll by now/)
  await user.click(button('Go back'))
  await screen.findByText('#MJ-9')
  expect(backend.seen('POST /integrations/xero/export-payroll')).toHaveLength(0)
})

test('a payroll that a colleague has finalized since the preview is not replaced unasked', async () => {
  const { user, backend } = await openPreview('Theo Laurent')
  // The last calculation's body holds the complete input of this preview. Reusing it gives the
  // colleague's payroll the same person and period, with the bonus as the one difference.
  const ours = backend.seen(CALCULATE).at(-1)?.body as object
  const token = localStorage.getItem('token')
  const post = (path: string, body: object) =>
    backend.fetch(
      new Request(backend.apiOrigin + path, {
        method: 'POST',
        headers: { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' },
        body: JSON.stringify(body),
      }),
    )
  const theirs = { ...ours, bonus: 500 }
  // The totals are calculated before they are sent along, because the finalize request carries the
  // inputs and the figures together.
  const figures = await (await post('/payroll/calculate', theirs)).json()
  await post('/automation/payroll/finalize-and-export', { ...theirs, ...figures })

  await user.click(button('Finalize + Download Employee Payslip'))
  await screen.findByText('Replace the finalized payroll?')
  // A lookup that finds nothing throws, so this line is a check without an expect. The question
  // has to name the direction of the change, from the colleague's 500 down to the 0 on this
  // screen.
  screen.getByText(/Bonus from \$500\.00 to \$0\.00\./)
  await user.click(button('Go back'))
  const rows = backend.store.table('finalized_payrolls').list(({ start_date }) => start_date === '2026-05-21')
  expect(rows).toMatchObject([{ employee_id: 7, bonus: 500 }])
})

test('hours that no payroll pays are named, and a missing wage keeps the payroll from being finalized', async () => {
  const { backend, choose, user } = await openPreview('Theo Laurent')
  const shifts = backend.store.table('shifts')
  // The upper bound is exclusive: everything before June 4 takes in June 3, the last day of the
  // period.
  const worked = shifts.list(
    (shift) => shift.recruiter_id === 4 && shift.date >= '2026-05-21' && shift.date < '2026-06-04',
  )
  for (const { id } of worked) shifts.update(id, { status: 'completed' })
  // One shift loses its punches while the others merely wait for approval. The message has to
  // count both kinds, so its number is that of all the shifts found above.
  shifts.update(worked[0]?.id ?? 0, { status: 'assigned', punch_in: null, punch_out: null })
  // The first payroll here is May's: another system has paid what was worked before it.
  const payrolls = backend.store.table('finalized_payrolls')
  for (const { id } of payrolls.list((row) => row.start_date < '2026-05-07')) payrolls.remove(id)
  backend.store.table('staff').update(4, { hourly_rate: 0 })
  await choose('Employee', 'Amira Haddad')
  await screen.findByText(new RegExp(`^${worked.length} shifts of this period wait for approval or a missing punch`))
  const hours = '/manager/time-tracking?employee_id=4&from=2026-05-21&to=2026-06-03'
  expect(screen.getByText('Approve hours')).toHaveAttribute('href', hours)
  enter('Hourly Rate', '0')
  // With a rate of 0 the preview still loads; what is blocked is finalizing, and the link leads to
  // the profile where the wage is missing.
  await user.click(button('Load Preview'))
  await screen.findByText('Enter an hourly rate before finalizing.')
  expect(screen.getByText('Open the profile')).toHaveAttribute('href', '/manager/employee-profiles?employee_id=4')
  expect(screen.queryByText(/are in no payroll yet/)).toBeNull()
})

test('payroll staff, who cannot read time entries, learn how many wait for approval', async () => {
  // The two undefined arguments keep the default period and clock, so that only the role differs.
  const { backend, choose } = await openPreview('Theo Laurent', undefined, undefined, 'payroll')
  const shifts = backend.store.table('shifts')
  const worked = shifts.list(
    (shift) => shift.recruiter_id === 4 && shift.date >= '2026-05-21' && shift.date < '2026-06-04',
  )
  for (const { id } of worked) shifts.update(id, { status: 'completed' })
  await choose('Employee', 'Amira Haddad')
  await screen.findByText(new RegExp(`^${worked.length} shifts of this period wait for approval`))
  // The number is shown to payroll staff too, but the link is not, as they cannot read the time
  // entries it leads to.
  expect(screen.queryByText('Approve hours')).toBeNull()
})

test.each(['payroll', 'manager'])('%s staff learn which earlier hours no payroll has paid', async (as) => {
  const { backend, choose } = await openPreview('Theo Laurent', undefined, undefined, as)
  expect(screen.queryByText(/are in no payroll yet/)).toBeNull()
  const payrolls = backend.store.table('finalized_payrolls')
  const [before] = payrolls.list((row) => row.employee_id === 4 && row.end_date === '2026-05-20')
  // Paying eight hours fewer than were worked leaves a gap of exactly 8h in the period that ends
  // the day before this one. The message has to name that period and the gap.
  payrolls.update(before?.id ?? 0, { hours_worked: (before?.hours_worked ?? 0) - 8 })
  await choose('Employee', 'Amira Haddad')
  await screen.findByText(/^Hours from before this period are in no payroll yet: May 7, 2026 → May 20, 2026 \(8h\)\./)

  // One that reaches into this period has paid the days before it.
  const ofJun = payrolls.list((row) => row.employee_id === 5 && row.end_date >= '2026-05-06')
  // The later payroll is stretched to May 21, the first day of the period on screen. It still has
  // to count as having paid its earlier days, so that just the 8 hours missing from the older one
  // are reported.
  const [older, reaching] = ofJun
  payrolls.update(older?.id ?? 0, { hours_worked: (older?.hours_worked ?? 0) - 8 })
  payrolls.update(reaching?.id ?? 0, { end_date: '2026-05-21' })
  await choose('Employee', 'Jun Tanaka')
  await screen.findByText(/^Hours from before this period are in no payroll yet: Apr 23, 2026 → May 6, 2026 \(8h\)\./)

  // Leave counts as well as shifts. These 8 approved hours fall on a Sunday inside May 7 to 20,
  // and no payroll contains them, so that period is named.
  const sickOnASunday = { leave_type: 'sick', start_date: '2026-05-17', requested_hours: 8, approved_hours: 8 }
  addLeave(backend, { company_id: 1, recruiter_id: 7, ...sickOnASunday, status: 'approved', payroll_ready: true })
  await choose('Employee', 'Theo Laurent')
  await screen.findByText(/^Hours from before this period are in no payroll yet: May 7, 2026 → May 20, 2026 \(8h\)\./)

  // Taking several payrolls out of force at once gives one range from April to May 20. The first
  // day and the hours depend on the sandbox's shifts and are left open in the pattern.
  const ofMonthBefore = payrolls.list((row) => row.employee_id === 3 && row.end_date >= '2026-04-20')
  for (const { id } of ofMonthBefore) payrolls.update(id, { is_latest: false })
  await choose('Employee', 'Sofia Marin')
  await screen.findByText(/^Hours from before this period are in no payroll yet: Apr \d+, 2026 → May 20, 2026 \(/)

  // Somebody new has no payroll at all, but the others have.
  for (const { id } of payrolls.list((row) => row.employee_id === 7)) payrolls.update(id, { is_latest: false })
  await choose('Employee', 'Theo Laurent')
  await screen.findByText(
    /^Hours from before this period are in no payroll yet: (Mar|Apr) \d+, 2026 → \w+ \d+, 2026 \(/,
  )
})

test('a preview takes over what a colleague has corrected in the profile, and what was typed outlives the page', async () => {
  const { user, backend, choose } = await openPreview('Theo Laurent')
  const staff = backend.store.table('staff')
  staff.update(7, { hourly_rate: 40, province: 'BC' })
  // Typed before the preview is loaded again, so that a reload which takes the new wage from the
  // profile also meets an entry that must survive it.
  enter('Bonus ($)', '500')
  await user.click(button('Load Preview'))
  await waitFor(() => expect(screen.getByLabelText('Hourly Rate')).toHaveValue('40'))
  await untilCurrent()

  // Whose pay it was, for when, and how it is taxed stands in the address.
  await choose('Pay Frequency', 'Weekly')
  await choose('Province / State', 'MB')
  const { pathname, search } = window.location
  // Removes the page in the orderly way, with its parts unmounted. The new one gets nothing but
  // the address and what the browser has stored.
  cleanup()
  await renderApp(pathname + search, { as: 'manager', now: '2026-06-12T15:00:00Z' })
  await screen.findByText('Payroll Preview for Theo Laurent')
  const shown = (label: string) => screen.getByLabelText(label, { selector: '[role=combobox]' }).textContent
  // Both values were chosen by hand and differ from the profile, so they can only have come from
  // the address.
  expect(['Pay Frequency', 'Province / State'].map(shown)).toEqual(['Weekly', 'MB'])
  await user.click(button('Load Preview'))
  await user.click(await screen.findByText('Bonus $500.00'))
  expect(screen.getByLabelText('Bonus ($)')).toHaveValue('500')
})

test('what was typed is offered after a reload', async () => {
  const { user } = await openPreview('Theo Laurent')
  enter('Bonus ($)', '500')
  // The page is not unmounted in this test, so the bonus has to be stored in response to this
  // event.
  document.dispatchEvent(new Event('visibilitychange'))
  // A page that is loaded anew takes no leave of its parts.
  const { pathname, search } = window.location
  await renderApp(pathname + search, { as: 'manager', now: '2026-06-12T15:00:00Z' })
  // The first page is still in the document and has a button of the same name. The last one found
  // belongs to the page rendered second.
  await user.click((await screen.findAllByText('Load Preview')).at(-1) as HTMLElement)
  await screen.findByText('Bonus $500.00')
})

test('what was corrected in profiles since the page was opened counts, also for whoever comes back from there', async () => {
  const { backend, choose } = await openPreview('Sofia Marin')
  const shown = (label: string) => screen.getByLabelText(label, { selector: '[role=combobox]' })
  // The change is made after the page has opened and before Theo is picked, so a staff list loaded
  // at the start would still give the old province.
  backend.store.table('staff').update(7, { province: 'QC' })
  await choose('Employee', 'Theo Laurent')
  await waitFor(() => expect(shown('Province / State')).toHaveTextContent('QC'))
  const { pathname, search } = window.location
  cleanup()
  await renderApp(pathname + search, {
    as: 'manager',
    now: '2026-06-12T15:00:00Z',
    // Puts the corrections in place for the second visit. Nothing was chosen by hand this time,
    // unlike the province MB in the test above, so the address must not hold back the new province
    // or the company's new pay frequency.
    prepare({ store }) {
      store.table('staff').update(7, { province: 'BC' })
      store.table('companies').update(1, { default_pay_frequency: 'semi-monthly' })
    },
  })
  await screen.findByText('Payroll Preview for Theo Laurent')
  await waitFor(() => expect(shown('Province / State')).toHaveTextContent('BC'))
  await waitFor(() => expect(shown('Pay Frequency')).toHaveTextContent('Semi-monthly'))
})

test('a profile that fails to load is said, and the list’s recurring deductions stand', async () => {
  const { backend, choose } = await openPreview('Theo Laurent')
  // Only the request for this one profile fails. The medical insurance of 38.5 is known from the
  // employee list and has to stay, as a silent 0 would drop a deduction from the pay.
  backend.failNext('GET /api/recruiters/4')
  await choose('Employee', 'Amira Haddad')
  await screen.findByText(/^Failed to load the employee’s profile/)
  expect(screen.getByLabelText('Medical Insurance ($)')).toHaveValue('38.5')
  expect(screen.getByLabelText('Union Dues ($)')).toHaveValue('0')
})
