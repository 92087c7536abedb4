/*
 * Drives whole payroll screens the way a user does and checks both what they show and what reaches
 * the test backend. Each test begins with open, which renders a route and returns the user, the
 * backend and a helper for select boxes. Tests write to the backend's tables behind an open screen
 * to play a second person or a payroll that has moved on. Faults are queued right before the
 * request that should meet them, or in prepare when that request goes out on the first render. The
 * ids and names used must match the seeded data.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { addDays } from '@/core/dates/formatDate'
import { dateTexts } from '@/core/i18n/resources/en/kit.dates'
import { renderApp } from '@/testing/renderApp'
import { savedFiles } from '@/testing/savedFiles'
import { typeOver } from '@/testing/typeOver'

/**
 * Looks once, without waiting, and throws unless exactly one element matches, so the field has to
 * be on screen already.
 */
const field = (label: string | RegExp) => screen.getByLabelText<HTMLInputElement>(label)
/**
 * Replaces the whole value in one change event instead of typing it key by key.
 */
const enter = (label: string | RegExp, value: string) => fireEvent.change(field(label), { target: { value } })
/**
 * The selector keeps out headings and other elements that carry the same words as the button.
 */
const button = (text: string, inside: HTMLElement = document.body) =>
  within(inside).getByText(text, { selector: 'button' })
/**
 * Waits for a cell with this text and climbs to its row, so that later queries can stay within
 * that row. Two matching cells would make it fail.
 */
const rowOf = async (text: string) => (await screen.findByText(text, { selector: 'td' })).closest('tr') as HTMLElement

async function pickDate(user: Awaited<ReturnType<typeof renderApp>>['user'], name: string | RegExp, date: string) {
  await typeOver(user, await screen.findByRole('textbox', { name }), date)
}

/**
 * The options are spread last, so a role given by a test replaces the manager.
 */
async function open(path: string, options: Parameters<typeof renderApp>[1] = {}) {
  const visit = await renderApp(path, { as: 'manager', ...options })
  async function choose(label: string | RegExp, option: string, inside: HTMLElement = document.body) {
    await visit.user.click(await within(inside).findByLabelText(label, { selector: '[role=combobox]' }))
    // Options are sought on the whole screen, even when the box was sought inside an element,
    // because the open list is drawn outside it.
    await visit.user.click(await screen.findByText(option, { selector: '[role=option], [role=option] > span' }))
  }
  return { ...visit, choose }
}

test('selected payslips get one notice each, which survives a failure, and the selection ends with its rows', async () => {
  const { user, backend } = await open('/manager/saved-payrolls')
  const [first, second] = await screen.findAllByLabelText(/^Select .*, \d{4}/)
  // The boxes are ticked in reverse order of the rows.
  for (const box of [second, first]) fireEvent.click(box as HTMLElement)
  await user.click(button('Send Emails'))
  enter('Email Subject', 'Pay of {name}')
  // Only the next request fails, so the second Send can succeed with the selection that was kept.
  backend.failNext('POST /main/payroll_portal_notify', 500, { error: 'Mail is down' })
  await user.click(button('Send'))
  await screen.findByText('Mail is down')
  // The double click must not send the notices twice.
  await user.dblClick(button('Send'))
  await screen.findByText('Payslip emails sent.')
  expect(backend.seen('POST /main/payroll_portal_notify')).toHaveLength(2)
  // One mail for each of the two payslips, with {name} replaced by a first and a last name.
  expect(backend.outbox.to().filter(({ subject }) => /^Pay of \w+ \w+$/.test(subject))).toHaveLength(2)

  // The selected rows are not on the next page, so the actions for a selection have to disappear.
  await user.click(screen.getByLabelText('Go to next page'))
  await waitFor(() => expect(screen.queryByText('Download Selected')).toBeNull())
})

test('an employee downloads their payslip, and amounts that did not load never read as zero', async () => {
  const { user } = await open('/payroll/portal', {
    as: 'employee',
    // Queued before rendering, because the page asks for these amounts as it opens.
    prepare: ({ faults }) => faults.failNext('GET /main/payroll_portal_metadata/*'),
  })
  // The payslip whose request failed shows dashes in the place of its two amounts.
  expect(await screen.findAllByText('—')).toHaveLength(2)
  await user.click(screen.getAllByText('Download', { selector: 'button' })[0] as HTMLElement)
  await waitFor(() => expect(savedFiles()[0]?.name).toMatch(/^payslip-\d+\.pdf$/))
})

test('“My Payslips” are one’s own, also for those who may see everybody’s', async () => {
  const { backend } = await open('/payroll/portal', { as: 'payroll' })
  await screen.findAllByText('Download', { selector: 'button' })
  // The expected count is taken from the store for one employee alone, although this role may see
  // more.
  const own = backend.store.table('finalized_payrolls').list((row) => row.employee_id === 10 && row.is_latest)
  // The pager's total also covers rows on later pages, which counting the visible rows would miss.
  expect(screen.getByText(new RegExp(` of ${own.length}$`))).toBeVisible()
})

test('what was entered for one employee never stays in the next one’s ROE', async () => {
  const { user, backend, choose } = await open('/manager/roe')
  await choose(/^Employee/, 'Sofia Marin')
  // Waits for the first employee's data to arrive, so that the typing below comes after the
  // prefill.
  await waitFor(() => expect(field('SIN').value).toBe('000 000 103'))
  enter(/^Total Hours/, '70')
  enter(/^Reason/, 'Quit')
  // Queued after the first summary has arrived, so that it hits the second employee's.
  backend.failNext('GET /roe/summary/*')
  await choose(/^Employee/, 'Theo Laurent')
  await screen.findByText('Could not load employee summary/info.')
  // Both loaded and typed values have to go, even though nothing arrived to replace them.
  expect(['SIN', /^Total Hours/, /^Total Pay/, /^Reason/].map((label) => field(label).value)).toEqual(['', '', '', ''])
  // Shows that the form's own state is empty too, not merely its fields: the typed reason no
  // longer counts.
  await user.click(button('Create ROE'))
  await screen.findByText('The last day and the reason are required.')
})

test('an ROE sums the payslips since the one before it, and a second one for its last day asks first', async () => {
  const { user, backend, choose } = await open('/manager/roe')
  await choose(/^Employee/, 'Sofia Marin')
  const payslips = backend.store.table('finalized_payrolls').list((row) => row.employee_id === 3 && row.is_latest)
  // Sorting works in place, so payslips itself is in order of end date from here on, which the
  // slices below rely on.
  const [first, ...later] = payslips.sort((one, other) => one.end_date.localeCompare(other.end_date))
  const untilPayIs = (some: typeof payslips) => {
    // Sums in whole cents, so that the text compared with the field has no rounding residue.
    const cents = some.reduce((sum, { gross_pay }) => sum + Math.round(gross_pay * 100), 0)
    return waitFor(() => expect(field(/^Total Pay/).value).toBe(String(cents / 100)))
  }
  // No earlier ROE limits the count yet, so all of the payslips are included.
  await untilPayIs(payslips)

  enter(/^Reason/, 'Quit')
  // The last day falls one day short of the period's end, yet the payslip is counted whole.
  await pickDate(user, 'Last Day', addDays(first?.end_date ?? '', -1))
  await untilPayIs(payslips.slice(0, 1))
  await user.click(button('Create ROE'))
  await screen.findByText('ROE successfully created.')
  await user.click(button('Create ROE'))
  await screen.findByText('Create another ROE?')
  // The question comes before the request, so only the first ROE has been sent.
  expect(backend.seen('POST /roe/create')).toHaveLength(1)
  await user.click(button('Go back'))

  // It was a day more, of the same employment.
  await pickDate(user, 'Last Day', first?.end_date ?? '')
  // One day after the earlier ROE's last day, the sum still holds the first payslip instead of
  // starting anew.
  await untilPayIs(payslips.slice(0, 1))
  await pickDate(user, 'Last Day', later.at(-1)?.end_date ?? '')
  // The first payslip belongs to the earlier ROE, so only those after it are summed.
  await untilPayIs(later)
  expect(screen.getByText(/^Hours and pay are counted since the ROE of/)).toBeVisible()
  await user.click(button('Create ROE'))
  await waitFor(() => expect(backend.seen('POST /roe/create')).toHaveLength(2))
  const roes = backend.store.table('records_of_employment')
  // A rejected ROE no longer limits the count, so rejecting them all brings the full sum back.
  for (const { id } of roes.list(({ recruiter_id }) => recruiter_id === 3))
    await user.click(button('Reject', await rowOf(String(id))))
  await untilPayIs(payslips)
})

test('an ROE is approved and exported only when somebody agrees to what payroll says by now', async () => {
  const { user, backend } = await open('/manager/roe')
  const theos = await rowOf('Theo Laurent')
  const payrolls = backend.store.table('finalized_payrolls')
  for (const id of [7, 13]) {
    const last = payrolls.list((row) => row.employee_id === id && row.is_latest).at(-1)
    // Taking 8 hours from the latest payroll makes the existing ROEs disagree with it.
    payrolls.update(last?.id ?? 0, { hours_worked: (last?.hours_worked ?? 0) - 8 })
  }
  await user.click(button('Approve', theos))
  await screen.findByText(/^Finalized payroll has .* by now\. Hours are in no payroll yet: .* \(8h\)\. Finalize/)
  await user.click(button('Go back'))
  // He has left.
  await user.click(within(await rowOf('Victor Hale')).getByLabelText(/^XML of ROE/))
  await screen.findByText(/^Finalized payroll has /)
  await user.click(button('Go back'))
  // Going back from either question must leave no trace: no status change and no export.
  expect([backend.seen('PUT /roe/*/update-status'), backend.seen('GET /roe/*/export-xml')]).toEqual([[], []])
})

test('a T4 is issued only after it has passed the CRA check, and no amounts are approved unseen', async () => {
  // Fixes the day and the month but keeps the current year.
  const { user, backend } = await open('/manager/T4', { now: `${new Date().getFullYear()}-06-12T15:00:00Z` })
  const row = await rowOf('Amira Haddad')
  const company = backend.store.table('companies')
  // Without a business number the form has one error in the CRA check, which blocks issuing.
  company.update(1, { business_number: '' })
  await user.click(button('Issue', row))
  await screen.findByText(/^Cannot issue T4/)
  expect(within(row).getByText('CRA check: 1 errors, 0 warnings')).toBeVisible()
  // The check has to stop the form before any status request goes out.
  expect(backend.seen('PUT /yearend/t4/*/update-status')).toHaveLength(0)

  company.update(1, { business_number: '812345678' })
  // With a number in place the form passes, and the double click may issue it only once.
  await user.dblClick(button('Issue', row))
  await within(row).findByText('issued')
  await user.click(within(row).getByLabelText(/^More for T4/))
  await user.click(await screen.findByText('Approve'))
  // The form is issued by now, so changing its status needs a confirmation.
  await screen.findByText('Amira Haddad may have this form already.')
  await user.click(button('Go back'))

  const forms = backend.store.table('tax_forms')
  const theos = forms.list(({ type, employee_id }) => type === 't4' && employee_id === 7).at(-1)
  // Changed in the store while the screen still shows the old box, so approving would cover an
  // amount nobody has seen.
  forms.update(theos?.id ?? 0, { json_boxes: { ...theos?.json_boxes, box22: 10 } })
  await user.click(within(await rowOf('Theo Laurent')).getByLabelText(/^More for T4/))
  await user.click(await screen.findByText('Approve'))
  await screen.findByText('The form of Theo Laurent has been changed: Box 22: 10.00.')
  // The single request is the one that issued the first form; both approvals ended without one.
  expect(backend.seen('PUT /yearend/t4/*/update-status')).toHaveLength(1)
})

test('an invoice that fails to load never opens as a new one, and an edited draft bills its payroll once', async () => {
  const { user, backend } = await open('/manager/invoices')
  const row = await rowOf('INV-1003')
  // The total before the edit is the base for the check that only the new line is added.
  const before = Number(backend.store.table('billing_invoices').get(3)?.total)
  // Fails the load of this invoice alone; the list is already on screen.
  backend.failNext('GET /manager/payroll-billing-invoices/3')
  await user.click(button('Edit', row))
  await user.click(await screen.findByText('Try again'))
  await screen.findByText('Update')
  enter('Description', 'Uniforms')
  enter('Unit price', '25')
  await user.dblClick(button('Update'))
  // Exactly 25 more: had the update added the payroll amounts to the stored ones again, the total
  // would be higher.
  await within(row).findByText(`CAD ${(before + 25).toFixed(2)}`)
  expect(backend.seen('PUT /manager/payroll-billing-invoices/3')).toHaveLength(1)
})

test('an issued invoice changes its total only when somebody agrees', async () => {
  const { user, backend } = await open('/manager/invoices')
  const row = await rowOf('INV-1002')
  const issued = backend.store.table('billing_invoices').get(2)
  const [payroll] = backend.store
    .table('finalized_payrolls')
    .list((one) => one.start_date === issued?.period_start && one.employee_id === 7 && one.is_latest)
  // Payroll now differs from what was billed, so a recalculation of the issued invoice would show
  // in its total.
  backend.store.table('finalized_payrolls').update(Number(payroll?.id), { gross_pay: 9000 })
  const total = () => Number(backend.store.table('billing_invoices').get(2)?.total)

  await user.click(button('Edit', row))
  await screen.findByText('Update')
  enter('Notes', 'Thank you')
  await user.click(button('Update'))
  await waitFor(() => expect(screen.queryByText('Update')).toBeNull())
  // A change of notes alone keeps the issued total, whatever payroll says by now.
  expect(backend.store.table('billing_invoices').get(2)).toMatchObject({ notes: 'Thank you', total: issued?.total })

  await user.click(button('Edit', row))
  await screen.findByText('Update')
  // A discount above the subtotal is refused before there is any question about the total.
  enter('Discount total', '100000')
  await user.click(button('Update'))
  await screen.findByText(/^The discount is greater than the subtotal/)
  enter('Discount total', '100')
  await user.click(button('Update'))
  await screen.findByText(/It would become CAD/)
  // Just the update of the notes has been sent; the new total still waits for consent.
  expect(backend.seen('PUT /manager/payroll-billing-invoices/2')).toHaveLength(1)
  await user.click(button('Change the total'))
  // The total falls by the discount only, so the changed payroll has not slipped in with it.
  await waitFor(() => expect(total()).toBeCloseTo(Number(issued?.total) - 100, 2))
})

test('two people’s changes to an invoice are taxed together, and no line gives way', async () => {
  const line = (description: string, amount: number) => ({ description, quantity: 1, unit_price: amount, amount })
  const { user, backend } = await open('/manager/invoices')
  const invoices = backend.store.table('billing_invoices')
  const custom_fields = { tax_rate: 13 }
  // The tax matches its rate, 13% of 100, so it counts as worked out rather than typed.
  invoices.update(4, { status: 'draft', line_items: [line('Day', 100)], custom_fields, tax_total: 13 })
  await user.click(await screen.findByText('Simple / manual invoices'))

  await user.click(button('Edit', await rowOf('INV-1004')))
  await screen.findByText('Update')
  // Somebody else adds a line of 50 while the editor is open, which makes the tax 13% of 150.
  invoices.update(4, { line_items: [line('Day', 100), line('Travel', 50)], tax_total: 19.5 })
  enter('Discount total', '10')
  await user.click(button('Update'))
  // Both changes count: 150 less 10 is 140, of which 13% is 18.20, giving 158.20. Keeping either
  // person's own tax total would be wrong.
  await waitFor(() => expect(invoices.get(4)).toMatchObject({ discount_total: 10, tax_total: 18.2, total: 158.2 }))
  await waitFor(() => expect(screen.queryByText('Update')).toBeNull())

  await user.click(button('Edit', await rowOf('INV-1004')))
  await screen.findByText('Update')
  // The second line is now a different one from the Travel line that the editor shows.
  invoices.update(4, { line_items: [line('Day', 100), line('Room', 200)] })
  await user.click(field('Remove line 2'))
  await user.click(button('Update'))
  await waitFor(() => expect(screen.queryByText('Update')).toBeNull())
  // Removing Travel must not remove the line that has since taken its place.
  expect(invoices.get(4)?.line_items).toMatchObject([line('Day', 100), line('Room', 200)])
})

test('unmapping an account turns the chip, and a tracking category brings its first option', async () => {
  const { backend, choose } = await open('/manager/settings?tab=xero')
  // The search is kept within one payable, since the label Account does not tell one mapping from
  // another.
  await choose('Account', 'Not mapped', await screen.findByLabelText('FICA payable'))
  await screen.findByText('Missing: FICA payable')
  expect(screen.getByText('Payroll mappings missing')).toBeVisible()

  await choose(`Tracking category: ${backend.store.table('departments').get(1)?.name}`, 'Site')
  // Only a category was chosen; the stored option is the first one of that category.
  await waitFor(() =>
    expect(backend.store.table('tracking_mappings').list()).toMatchObject([{ tracking_option_id: 'site-1' }]),
  )
})

test('a lock date that is typed in part does not lift the lock', async () => {
  const { user, backend } = await open('/manager/settings?tab=xero', {
    prepare({ store }) {
      const connections = store.table('accounting_connections')
      // Each connection gets the lock, so the test does not depend on which one the page uses.
      for (const { id } of connections.list())
        connections.update(id, { defaults: { lock_exports_before: '2026-01-31' } })
    },
  })
  // A month and a day without a year make no date, and must not be taken for an emptied field.
  await typeOver(user, await screen.findByLabelText('Lock exports before'), '1/31')
  await user.click(button('Save'))
  await screen.findByText(dateTexts.english.incomplete)
  // Nothing is sent, so the stored lock date stays in force.
  expect(backend.seen('POST /integrations/xero/settings')).toHaveLength(0)
})

test('one department’s save holds both of its choices, and nobody else’s', async () => {
  const { backend, choose } = await open('/manager/settings?tab=xero')
  const [first, second] = backend.store.table('departments').list()
  await choose(`Tracking category: ${first?.name}`, 'Site')
  await screen.findByText('Mapping saved')

  // Holds back the answer to the next save, so that the screen can be checked while it is under
  // way.
  const release = backend.holdNext('POST /integrations/xero/tracking-map')
  await choose(`Tracking option: ${first?.name}`, 'Uptown')
  // The department being saved is locked, so a second choice cannot overtake the first.
  await waitFor(() => expect(field(`Tracking category: ${first?.name}`)).toHaveAttribute('aria-disabled', 'true'))
  // Another department stays usable during that save.
  await choose(`Tracking category: ${second?.name}`, 'Team')
  release()
  const storedOptions = () =>
    backend.store
      .table('tracking_mappings')
      .list()
      .map((row) => row.tracking_option_id)
  // Sorted, because the order in which the two mappings are stored does not matter. The first has
  // its second option, not the one that came with the category.
  await waitFor(() => expect(storedOptions().sort()).toEqual(['site-2', 'team-1']))
})

test('a department keeps the class that somebody has chosen while another chooses its location', async () => {
  const { backend, choose } = await open('/manager/settings?tab=quickbooks', {
    prepare({ store }) {
      const connections = store.table('accounting_connections')
      for (const { id } of connections.list()) connections.update(id, { provider: 'quickbooks' })
    },
  })
  const department = backend.store.table('departments').get(1)
  // Waits until the page has loaded, so that the mapping inserted below is unknown to it.
  await screen.findByLabelText(`Location: ${department?.name}`)
  const mappings = backend.store.table('tracking_mappings')
  const mapping = { company_id: 1, provider: 'quickbooks', local_type: 'department', local_id: 1 } as const
  mappings.insert({ ...mapping, qb_class_id: 'class-1', qb_class_name: 'Services' })
  await choose(`Location: ${department?.name}`, 'Downtown')
  await screen.findByText('Mapping saved')
  // Saving the location has to keep the stored class, which this screen had not seen when it
  // loaded.
  expect(mappings.list()).toMatchObject([{ qb_class_id: 'class-1', qb_location_id: 'location-1' }])
})

test('an invoice whose answer is lost is found in the list', async () => {
  const { user, backend } = await open('/manager/invoices')
  await user.click(await screen.findByText('Simple / manual invoices'))
  await user.click(button('New simple invoice'))
  await screen.findByText('Create')
  enter('Description', 'Workshop')
  enter('Unit price', '321')
  // The invoice is stored but its answer does not arrive, so the screen has to look for it in the
  // list instead of reporting a failure.
  backend.loseAnswer('POST /manager/payroll-billing-invoices')
  await user.click(button('Create'))
  await screen.findByText('CAD 321.00')
  // The editor closes as after an ordinary save, which leaves no form open to create it again.
  await waitFor(() => expect(screen.queryByText('Create')).toBeNull())
})

test('no amount is left out of an invoice unasked, and it is due when its last terms say', async () => {
  const { user, backend, choose } = await open('/manager/invoices')
  await user.click(await screen.findByText('Simple / manual invoices'))
  await user.click(button('New simple invoice'))
  await screen.findByText('Create')
  enter('Description', 'Workshop')
  enter('Unit price', '200')
  await user.click(button('Add line'))
  // Both lines have fields with the same labels, so the search is confined to the second.
  const second = within(field('Line 2'))
  fireEvent.change(second.getByLabelText('Unit price'), { target: { value: '50' } })
  await choose('Payment terms', 'Net 7')
  // The date that Net 7 gave must not count as chosen, or Net 30 could not replace it.
  await choose('Payment terms', 'Net 30')
  await user.click(button('Create'))
  // The second line has a price but no description; its quantity of 1 makes the amount 50.00.
  await screen.findByText(/^Say what the line item of 50.00 is for/)
  fireEvent.change(second.getByLabelText('Description'), { target: { value: 'Travel' } })
  await user.click(button('Create'))
  await screen.findByText('CAD 250.00')
  const { issue_date = '', due_date } = backend.store.table('billing_invoices').list().at(-1) ?? {}
  // Thirty days after the issue date, which shows that the date from the first terms is gone.
  expect(due_date).toBe(addDays(issue_date ?? '', 30))
})

test('a new invoice begins as the last one to its client was agreed, and an emptied tax is the rate’s', async () => {
  const { user, backend, choose } = await open('/manager/invoices', {
    prepare({ store }) {
      const invoices = store.table('billing_invoices')
      // Turns the first client's invoices into manual ones with Net 30, so that a new simple
      // invoice finds terms to take over.
      for (const { id } of invoices.list(({ billing_recipient_id }) => billing_recipient_id === 1))
        invoices.update(id, { auto_from_payroll: false, custom_fields: { payment_terms: 'Net 30' } })
    },
  })
  await user.click(await screen.findByText('Simple / manual invoices'))
  await user.click(button('New simple invoice'))
  await screen.findByText('Create')
  enter('Description', 'Workshop')
  enter('Unit price', '200')
  enter('Issue date', '01/05/2027')
  // January has 31 days, so 30 days after the 5th is February 4.
  await waitFor(() => expect(field('Due date').value).toBe('02/04/2027'))
  await choose('Recipient', 'Northlight Film Studio')
  // The second client's rate of 13% applies to the 200 already typed, which gives 26.
  await waitFor(() => expect(field('Tax total').value).toBe('26'))
  // The due date came from the first client's terms and goes with them.
  expect(field('Due date').value).toBe('')
  expect(field('PO number / reference').value).toBe('NL-2207')

  enter('GST/HST rate (%)', '130')
  await user.click(button('Create'))
  await screen.findByText('Enter 100 or less.')
  enter('GST/HST rate (%)', '13')
  // An emptied tax is not a tax of 0: the rate fills it again with 26, hence the total of 226.
  enter('Tax total', '')
  await user.click(button('Create'))
  await screen.findByText('CAD 226.00')
  expect(backend.store.table('billing_invoices').list().at(-1)).toMatchObject({
    billing_recipient_id: 2,
    tax_total: 26,
  })
})

test('whom the last invoice to a client billed is named on the next one, also after they have left', async () => {
  const { user } = await open('/manager/invoices', {
    // The person becomes inactive before the page loads, so the name has to come from somewhere
    // other than a list of active staff.
    prepare: ({ store }) => void store.table('staff').update(7, { status: 'inactive' }),
  })
  await user.click(await screen.findByText('New payroll billing invoice'))
  expect(await screen.findByText('Theo Laurent')).toBeVisible()
})

test('a W-2 that payroll has overtaken says so, and takes the new amounts over', async () => {
  const year = new Date().getFullYear()
  const { user, backend, choose } = await open('/manager/W2', {
    now: `${year}-06-12T15:00:00Z`,
    prepare({ store }) {
      const form = store.table('tax_forms').find(({ type }) => type === 'w2')
      // Box 1 is set to an amount that payroll contradicts, and box 7 to one on which payroll has
      // no say.
      if (form) store.table('tax_forms').update(form.id, { json_boxes: { ...form.json_boxes, box1: 10, box7: 5 } })
    },
  })
  const made = () => backend.store.table('tax_forms').find(({ type }) => type === 'w2')?.json_boxes
  await choose('Tax Year', String(year - 1))
  // The pattern ends after Box 1, so a difference reported for any other box would fail the test.
  await screen.findByText(/^Differs from finalized payroll, which has Box 1: \d+\.\d\d$/)
  await user.click(button('Take over payroll’s amounts'))
  await user.click(await screen.findByText('Change the form'))
  await waitFor(() => expect(screen.queryByText(/^Differs from finalized payroll/)).toBeNull())
  // Taking over payroll's amounts replaces only the boxes that payroll knows.
  expect(made()).toMatchObject({ box7: 5 })
  expect(made()?.box1).toBeGreaterThan(10)
})

test('an edit of a W-2 leaves what somebody else has changed since', async () => {
  const year = new Date().getFullYear()
  const { user, backend, choose } = await open('/manager/W2', { now: `${year}-06-12T15:00:00Z` })
  const forms = backend.store.table('tax_forms')
  const form = forms.find(({ type }) => type === 'w2')
  await choose('Tax Year', String(year - 1))
  await user.click(await screen.findByText('Edit', { selector: 'button' }))
  // Changed after the editor has opened, so the form on screen still holds the old box 8.
  forms.update(Number(form?.id), { json_boxes: { ...form?.json_boxes, box8: 40 } })
  enter('Box 7', '12.50')
  await user.click(button('Save Changes'))
  await user.click(await screen.findByText('Change the form'))
  await screen.findByText('Form updated successfully.')
  // Only the box that was edited is written over the newer form.
  expect(forms.get(Number(form?.id))?.json_boxes).toMatchObject({ box7: 12.5, box8: 40 })

  await user.click(await screen.findByText('Edit', { selector: 'button' }))
  await user.click(button('+ Add State/Locality'))
  enter('State', 'NY')
  const state_localities = [{ state_code: 'NJ', box15: '', box16: '900', box17: '', box18: '', box19: '', box20: '' }]
  // Somebody else adds New Jersey while New York is being typed; both rows must remain.
  forms.update(Number(form?.id), { state_localities })
  await user.click(button('Save Changes'))
  await user.click(await screen.findByText('Change the form'))
  await waitFor(() =>
    expect(forms.get(Number(form?.id))?.state_localities).toMatchObject([{ state_code: 'NJ' }, { state_code: 'NY' }]),
  )
})

test('a T4 that payroll has overtaken is marked, and goes out only when somebody agrees', async () => {
  const { user, backend } = await open('/manager/T4', {
    now: `${new Date().getFullYear()}-06-12T15:00:00Z`,
    prepare({ store }) {
      const slip = store.table('tax_forms').find(({ type, status }) => type === 't4' && status === 'approved')
      // Makes the approved slip disagree with payroll before the page loads.
      if (slip) store.table('tax_forms').update(slip.id, { json_boxes: { ...slip.json_boxes, box22: 10 } })
    },
  })
  const row = await rowOf('Amira Haddad')
  await within(row).findByText(/^Differs from finalized payroll, which has Box 22: \d+\.\d\d$/)
  await user.click(button('Issue', row))
  await screen.findByText(/^Finalized payroll differs from the forms of: Amira Haddad/)
  await user.click(button('Go back'))
  // Exporting asks the same question as issuing, since both let the slip out.
  await user.click(button('Export CRA XML'))
  await screen.findByText(/^Finalized payroll differs from the forms of: Amira Haddad/)
  await user.click(button('Go back'))
  await waitFor(() => expect(button('Generate All')).toBeEnabled())
  // Neither question was agreed to, so the slip has not changed its status.
  expect(backend.seen('PUT /yearend/t4/*/update-status')).toHaveLength(0)

  await user.click(button('Generate All'))
  await screen.findByText(/^Slips that are not issued take payroll’s amounts.*: .*Amira Haddad/)
  // Making the slips anew would overwrite amounts, so the request waits for consent.
  expect(backend.seen('POST /yearend/t4/generate')).toHaveLength(0)
  await user.click(button('Make them anew'))
  // An issued slip is named and left alone, while the others take payroll's amounts.
  await screen.findByText(/^\d+ slips of \d{4} made\. Issued slips stay as they are: Victor Hale\.$/)
  await waitFor(() => expect(screen.queryByText(/^Differs from finalized payroll/)).toBeNull())
  // Results of the CRA check were for the old amounts and go with them.
  expect(screen.queryByText(/^CRA check/)).toBeNull()

  const forms = backend.store.table('tax_forms')
  // Removes one paid employee's slip, so that the export has somebody to report as missing.
  forms.remove(forms.list(({ type, employee_id }) => type === 't4' && employee_id === 7).at(-1)?.id ?? 0)
  await waitFor(() => expect(button('Export CRA XML')).toBeEnabled())
  await user.click(button('Export CRA XML'))
  // Jun’s was rejected.
  await screen.findByText(/^Paid in \d{4}, but without a form that goes out: Jun Tanaka, Theo Laurent\.$/)
})

test('a deleted payslip takes its payroll with it, which is said before', async () => {
  const { user, backend } = await open('/manager/saved-payrolls')
  const [first] = await screen.findAllByLabelText(/^Select .*, \d{4}/)
  fireEvent.click(first as HTMLElement)
  await user.click(screen.getByLabelText('Delete selected payslips'))
  // The warning is shown before the deletion, and also says what stays behind in the books.
  await screen.findByText(/its payroll may go with it.* posted to the books stays\.$/)
  await user.click(button('Delete'))
  await screen.findByText('1 payslip deleted.')
  // The payroll row is marked with a deletion time rather than removed from the table.
  expect(backend.store.table('finalized_payrolls').find(({ deleted_at }) => Boolean(deleted_at))).toBeDefined()
})

test('the ledger asks for a period only when told, and opens a row’s details', async () => {
  const { user, backend, choose } = await open('/manager/payroll/raw', { now: '2026-06-12T15:00:00Z' })
  await choose(/^Employee/, 'Sofia Marin')
  // An employee alone is not enough; the period has to be given too.
  expect(button('Load data')).toBeDisabled()
  await pickDate(user, 'Start date', '2026-05-07')
  await pickDate(user, 'End date', '2026-05-20')
  // Completing the period sends nothing by itself; only the button does.
  expect(backend.seen('GET /automation/payroll/raw')).toHaveLength(0)
  await user.click(button('Load data'))
  await user.click(await screen.findByText('Sofia Marin ( #3)'))
  // The amount stands in the element right after its label.
  expect((await screen.findByText('Bonus:')).nextSibling).toHaveTextContent('$150')
})

test('a plan cannot be saved, nor is it called off, before it has loaded', async () => {
  const { user, backend } = await open('/manager/payroll/retirement', {
    prepare(sandbox) {
      // The company has to be in the U.S. for its plan to be a 401(k).
      sandbox.store.table('companies').update(1, { country_code: 'US' })
      sandbox.store.table('retirement_plans').remove(1)
      // Together with the removed plan this separates two cases: a plan that failed to load, and
      // one that does not exist.
      sandbox.faults.failNext('GET /automation/retirement/plan')
    },
  })
  const retry = await screen.findByText('Try again')
  // While the load has failed, the screen can neither offer saving nor claim that the plan is off.
  expect(screen.queryByText(/Save plan|currently OFF/)).toBeNull()
  await user.click(retry)
  // Only a load that succeeded and found no plan may say so.
  await screen.findByText(/currently OFF/)
  enter('Employee default contribution %', '6')
  await user.click(button('Save plan'))
  await screen.findByText('401(k) is active for U.S. payroll.')
  expect(backend.store.table('retirement_plans').list()).toMatchObject([{ employee_contrib_percent_default: 6 }])
})
