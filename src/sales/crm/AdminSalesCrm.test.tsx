/*
 * Drives the sales CRM page of the admin console against a sandbox back end whose tables, faults
 * and request log are within reach. Several tests load the page, change a row in the store as a
 * colleague or rep would, act on the outdated screen and expect a question before anything is
 * sent. backend.seen shows which requests went out. failNext, dropNext and loseAnswer stage a
 * refusal, a request that never arrives and an answer that never comes back, while holdNext keeps
 * a request pending until the function it returns is called.
 */
import { logAiCall } from '@sandbox/sales/crm/aiSdrRoutes'
import { fireEvent, screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { choose, press } from '@/testing/salesSteps'
import type { VisitOptions } from '@/testing/visit'

const ADMIN = '/platform-admin'

const openCrm = (prepare?: VisitOptions['prepare']) => renderApp('/admin/sales/crm', { as: 'admin', prepare })

test('the drawer assigns its own lead, whatever is ticked, and a reload keeps what is being edited', async () => {
  const { user, backend } = await openCrm()
  // One lead is ticked and another opened, so the request shows which of the two the drawer acts
  // on.
  await user.click(await screen.findByLabelText('Select Maple Spa'))
  await user.click(screen.getByLabelText('Open lead details: Northgate Dental'))
  await press(user, 'Edit')
  await user.type(screen.getByLabelText('City'), ' East')
  await press(user, 'Assignment')
  await press(user, 'Reassign lead')
  await choose(user, 'Sales rep', 'Nova (AI caller)')
  await press(user, 'Assign')

  await screen.findByText('Lead assignment updated.')
  expect(backend.seen(`POST ${ADMIN}/sales/leads/*assign`)).toMatchObject([
    { path: `${ADMIN}/sales/leads/4/assign`, body: { sales_rep_id: 3 } },
  ])
  // Assigning from the drawer leaves the ticks for bulk actions alone.
  expect(screen.getByLabelText('Select Maple Spa')).toBeChecked()
  await screen.findByText('underloaded')
  await press(user, 'Overview')
  // The city was typed before the assignment, and the edit must outlive both the reload and the
  // change of tabs.
  expect(screen.getByLabelText('City')).toHaveValue('London East')
  // Only the changed field is sent, so saving cannot put older values of other fields, such as the
  // rep, over what was just stored.
  await press(user, 'Save')
  await waitFor(() =>
    expect(backend.seen(`PATCH ${ADMIN}/sales/leads/4`).map(({ body }) => body)).toEqual([{ city: 'London East' }]),
  )

  await press(user, 'Queue / Conversion')
  // "#42" is not a whole number, so the message names the field and the confirmation does not
  // open.
  await user.type(screen.getByLabelText('Duplicate of lead ID'), '#42')
  await press(user, 'Mark duplicate')
  expect(await screen.findByText('Duplicate of lead ID must be a whole number above 0.')).toBeInTheDocument()
  expect(screen.queryByText('Mark lead as duplicate')).toBeNull()
})

test('after a bulk suppress that partly failed, only the failed lead stays selected', async () => {
  const { user, backend } = await openCrm()
  await user.click(await screen.findByLabelText('Select Maple Spa'))
  await user.click(screen.getByLabelText('Select Northgate Dental'))
  // Each lead has a suppress request of its own, so lead 1 can be refused while lead 4 goes
  // through. Leaving just the refused one ticked makes a second try cover nothing that is already
  // done.
  backend.failNext(`POST ${ADMIN}/sales/leads/1/suppress`, 409, { error: 'Lead is busy' })
  await press(user, 'Bulk suppress')
  await press(user, 'Confirm')

  expect(await screen.findByText('Lead is busy')).toBeInTheDocument()
  expect(screen.getByText('1 lead selected.')).toBeVisible()
  expect(screen.getByLabelText('Select Maple Spa')).toBeChecked()
  await waitFor(() =>
    expect(screen.getByLabelText('Select Northgate Dental').closest('tr')).toHaveTextContent('suppressed'),
  )
})

test('what a colleague has done with the same leads is not undone unasked', async () => {
  const { user, backend } = await openCrm()
  await user.click(await screen.findByLabelText('Select Maple Spa'))
  await user.click(screen.getByLabelText('Select Northgate Dental'))
  const leads = backend.store.table('sales_leads')
  // The page still shows who had the two leads when it loaded. The lock on lead 4 adds the second
  // sentence of the question.
  for (const id of [1, 4]) leads.update(id, { assigned_rep_id: 2 })
  leads.update(4, { locked_by_rep_id: 2 })
  await press(user, 'Bulk assign')
  await choose(user, 'Sales rep', 'Nova (AI caller)')
  await press(user, 'Assign')
  expect(
    await screen.findByText(/^2 leads went to Priya Nair meanwhile\. Priya Nair has Northgate Dental open /),
  ).toBeVisible()
  // The question comes before the request, so nothing has been sent at this point.
  expect(backend.seen(`POST ${ADMIN}/sales/leads/bulk-assign`)).toEqual([])
  await press(user, 'Take it')
  await screen.findByText('Lead assignment updated.')

  await user.click(screen.getAllByText('Select', { selector: 'button' }).at(-1) as HTMLElement)
  // Resolving every open QA state covers the chosen call, so the test need not know its id.
  for (const { id } of leads.list(({ qa_review_state }) => qa_review_state === 'unresolved'))
    leads.update(id, { qa_review_state: 'resolved', qa_review_note: 'Heard it' })
  await user.type(screen.getByLabelText('QA review note'), 'Hung up')
  await press(user, 'Acknowledge QA')
  expect(await screen.findByText(/ has resolved .*: “Heard it”\.$/)).toBeVisible()
  // The update is stored but its answer is lost. The success message below therefore has to come
  // from looking at what the back end now holds.
  backend.loseAnswer(`POST ${ADMIN}/sales/leads/qa-review/bulk`)
  await press(user, 'Replace')
  await screen.findByText('1 lead(s) updated for QA acknowledged.')
  expect(screen.getByLabelText('QA review note')).toHaveValue('')
})

test('a lead that never arrived is not taken for another of that company, and one that did is found', async () => {
  const { user, backend } = await openCrm()
  await press(user, 'Create Lead')
  // The list already has a lead of this company, so only the contact name sets the new one apart.
  // A search by company alone would find the old lead and report the dropped request as a success.
  await user.type(await screen.findByLabelText(/^Company name/), 'Maple Spa ')
  await user.type(screen.getByLabelText('Contact name'), 'Somebody Else')
  backend.dropNext(`POST ${ADMIN}/sales/leads`)
  await press(user, 'Create Lead')
  await waitFor(() => expect(screen.getByRole('dialog')).toHaveTextContent(/No answer/))
  expect(screen.queryByText('Lead created.')).toBeNull()

  backend.loseAnswer(`POST ${ADMIN}/sales/leads`)
  // After a try that got no answer the form asks before it sends again, hence the second press.
  // This time the lead is stored and only the answer is lost, so it must be found and reported.
  for (const text of ['Create Lead', 'Do it again']) await press(user, text)
  await screen.findByText('Lead created.')
})

test('a lead that a rep has won over since is deleted only after a question, and one step at a time', async () => {
  const { user, backend } = await openCrm()
  // Picks an action from a row's menu. The selector limits the match to menu items, as the same
  // word may stand elsewhere on the page.
  const act = async (company: string, action: string) => {
    await user.click(await screen.findByLabelText(`Lead actions: ${company}`))
    await user.click(await screen.findByText(action, { selector: '[role=menuitem]' }))
  }
  // The row must be on screen before the store changes. Otherwise the page could load the new
  // outcome at once and have nothing to ask about.
  await screen.findByLabelText('Lead actions: Maple Spa')
  backend.store.table('sales_leads').update(1, { last_outcome: 'interested' })
  await act('Maple Spa', 'Delete')
  await press(user, 'Confirm')
  expect(await screen.findByText('Called meanwhile: Maple Spa (Interested).')).toBeVisible()
  expect(backend.seen(`DELETE ${ADMIN}/sales/leads/1`)).toEqual([])

  // Holding the deletion keeps the first change unfinished while a second one is tried. That one
  // concerns another lead and is turned away all the same.
  const release = backend.holdNext(`DELETE ${ADMIN}/sales/leads/1`)
  await press(user, 'Take it')
  await waitFor(() => expect(backend.seen(`DELETE ${ADMIN}/sales/leads/1`)).toHaveLength(1))
  await act('Northgate Dental', 'Unassign')
  expect(await screen.findByText(/^The last change is still being saved\./)).toBeVisible()
  release()
  expect(await screen.findByText('Lead updated.')).toBeVisible()
})

test('a time that a rep has promised since is neither replaced nor dropped unasked', async () => {
  const { user, backend } = await openCrm()
  const leads = backend.store.table('sales_leads')
  await user.click(await screen.findByLabelText('Select Birchwood Barbers'))
  await user.click(screen.getByLabelText('Open lead details: Birchwood Barbers'))
  await press(user, 'Edit')
  // The value is set in one go, as a date and time input takes a complete value and not single
  // characters.
  fireEvent.change(screen.getByLabelText('Callback at'), { target: { value: '2030-05-02T10:00' } })
  // A call since the page loaded has set May 1, which the form does not know. Saving May 2 would
  // replace it, so the question names the time that would be lost.
  leads.update(2, { last_attempt_at: '2030-05-01T09:00:00Z', callback_at: '2030-05-01T19:30:00Z' })
  await press(user, 'Save')
  expect(await screen.findByText(/^May 1, 2030, .* was set for Birchwood Barbers meanwhile\.$/)).toBeVisible()
  await press(user, 'Go back')
  expect(backend.seen(`PATCH ${ADMIN}/sales/leads/2`)).toEqual([])

  // The next call ended as the last one did.
  await press(user, 'Cancel')
  await user.keyboard('{Escape}')
  // The drawer has to be gone before the bulk action, which works on the lead ticked at the start.
  await waitFor(() => expect(screen.queryByText('Danger Zone')).toBeNull())
  // Only the time of the attempt moves and the outcome stays equal, so a comparison of outcomes
  // alone would miss this call.
  leads.update(2, { last_attempt_at: '2030-05-01T10:00:00Z' })
  await press(user, 'Bulk suppress')
  await press(user, 'Confirm')
  expect(await screen.findByText('Called meanwhile: Birchwood Barbers (Call back later).')).toBeVisible()
  expect(backend.seen(`POST ${ADMIN}/sales/leads/2/suppress`)).toEqual([])
})

test('the question of a row action stands above the drawer that it opens, and "Refresh" brings new reps', async () => {
  const { user, backend } = await openCrm()
  await user.click(await screen.findByLabelText('Lead actions: Maple Spa'))
  await user.click(await screen.findByText('Suppress', { selector: '[role=menuitem]' }))
  await screen.findByText('Suppress lead')
  await screen.findByText('Danger Zone')
  // The drawer and the question are both dialogs, and the question must come last in the document.
  // The hidden option also counts a dialog that is hidden from assistive technology while another
  // is open.
  expect(screen.getAllByRole('dialog', { hidden: true }).at(-1)).toHaveTextContent(/^Suppress lead/)
  await press(user, 'Confirm')
  await screen.findByText('Lead updated.')
  await user.keyboard('{Escape}')

  const [rep] = backend.store.table('sales_reps').list()
  // Copying a stored rep fills the fields that this test does not care about. The new name can be
  // chosen below only if "Refresh" loads the reps again, not just the leads.
  backend.store.table('sales_reps').insert({ ...rep, id: 50, full_name: 'Sam Okafor' } as never)
  await press(user, 'Refresh')
  await press(user, 'Create Lead')
  await choose(user, 'Assign rep (optional)', 'Sam Okafor')
})

test('the result of an AI call replaces an outcome that was recorded since only after a question', async () => {
  // The call belongs to rep 3, the AI caller, and has to be in place before the page loads.
  const { user, backend } = await openCrm((sandbox) => {
    sandbox.store.table('sales_leads').update(1, { assigned_rep_id: 3 })
    logAiCall(sandbox, { id: 1, assigned_rep_id: 3 })
  })
  await user.click(await screen.findByLabelText('Open lead details: Maple Spa'))
  await press(user, 'AI SDR')
  await choose(user, 'Apply result', 'Wants account or registration')
  // The outcome changes after the drawer has read the lead. Applying the call's result now would
  // overwrite a wish not to be called, so going back must leave no request behind.
  backend.store.table('sales_leads').update(1, { last_outcome: 'do_not_call' })
  await press(user, 'Apply result')
  expect(await screen.findByText('Recorded meanwhile: Maple Spa (Do not call).')).toBeVisible()
  await press(user, 'Go back')
  expect(backend.seen(`POST ${ADMIN}/ai-sdr/calls/*`)).toEqual([])

  // What is typed about the call outlasts a look at what was said before.
  await user.type(screen.getByLabelText('Summary override'), 'Send the link')
  await press(user, 'Activity')
  await press(user, 'AI SDR')
  expect(await screen.findByLabelText('Summary override')).toHaveValue('Send the link')
})

test('the calling workflow never falls back to unmasked numbers: not after a failed load, nor after an empty answer', async () => {
  // With no settings loaded there must be no form to save, as its starting values would be a guess
  // that could replace the stored ones.
  const { user, backend } = await openCrm(({ faults }) => faults.failNext(`GET ${ADMIN}/sales/call-settings`))
  await screen.findByText('Failed to load CRM settings.')
  expect(screen.queryByText('Save workflow')).toBeNull()

  await press(user, 'Try again')
  await choose(user, 'Rep call flow', 'Twilio bridge fallback only')
  // A success with an empty body gives the page no settings to read. It must still show numbers as
  // masked, and the call flow that was just chosen.
  backend.failNext(`POST ${ADMIN}/sales/call-settings`, 200, null)
  await press(user, 'Save workflow')
  await screen.findByText('Calling workflow updated.')
  expect(screen.getByText('Phone visibility: masked')).toBeVisible()
  expect(screen.getByText('Protected flow: bridge fallback')).toBeVisible()
})

test('an import names its unknown columns and bad rows, and counts duplicates and subscribers', async () => {
  const { user } = await openCrm()
  // The header counts as row 1, so the row without a company is row 3. The six data rows add up to
  // three imported, one duplicate, one suppressed and one refused. Rows 4 and 5 are therefore only
  // warned about, for phone numbers that look reformatted as decimals.
  const csv =
    'Company,phone_number,E-mail\nFresh Cuts,4165550001\n,4165550002\nLong Nails,1.64756E+10\nLush,16475551003.00\nMaple Again,(647) 555-1001\nSunrise Studio,'
  await screen.findByText('Recent imports')
  await user.upload(screen.getByLabelText('Upload CSV'), new File([csv], 'fair.csv', { type: 'text/csv' }))
  await press(user, 'Import leads')

  expect(await screen.findByText('Imported 3 leads, marked 1 duplicate, suppressed 1.')).toBeInTheDocument()
  expect(await screen.findByText('Row 3: No company_name')).toBeVisible()
  expect(screen.getByText(/^These columns of fair.csv will be left out.*: E-mail\.$/)).toBeVisible()
  expect(screen.getByText(/^Row 4: .* the phone number into 1\.6/)).toBeVisible()
  expect(screen.getByText(/^Row 5: .* the phone number into 16475551003\.00/)).toBeVisible()
  expect(await screen.findByText('Fresh Cuts')).toBeVisible()
})

test('saving one inbound department checks its hours and leaves the edits of another', async () => {
  const { user, backend } = await openCrm()
  await press(user, 'Inbound')
  await press(user, 'Settings')
  // The first form is department 1 and the second is department 2. The "!" typed into the second
  // is never saved and must still be there at the end.
  const [sales, support] = (await screen.findAllByLabelText('Label')) as [HTMLElement, HTMLElement]
  const salesForm = within(sales.closest('form') as HTMLElement)
  await user.type(support, '!')
  await user.type(salesForm.getByLabelText('Business hours JSON'), ',')
  await user.click(salesForm.getByText('Save department'))
  expect(await salesForm.findByText('Business hours JSON must be valid JSON.')).toBeVisible()

  // Empty fields have a meaning when sent: the hours become {} and the timeout 0.
  await user.clear(salesForm.getByLabelText('Business hours JSON'))
  await user.clear(salesForm.getByLabelText('Queue timeout (s)'))
  // Both rows change behind the open forms. The new digit of department 2 shows below when the
  // reload has arrived, and the greeting of department 1 must go out as the colleague left it, not
  // as the form first loaded it.
  backend.store.table('inbound_departments').update(2, { ivr_digit: '7' })
  backend.store.table('inbound_departments').update(1, { greeting_text: 'A colleague’s' })
  const store = backend.holdNext(`PATCH ${ADMIN}/inbound/departments/1`)
  await user.click(salesForm.getByText('Save department'))
  // Typed while the save is held, so it is not part of that request. The answer must not wipe it
  // out.
  await user.type(sales, '!')
  store()
  await screen.findByText('Digit 7 · first_available')
  expect(backend.seen(`PATCH ${ADMIN}/inbound/departments/*`)).toMatchObject([
    {
      body: {
        business_hours_json: {},
        queue_timeout_seconds: 0,
        fixed_rep_id: null,
        greeting_text: 'A colleague’s',
      },
    },
  ])
  // The saved field takes its stored form, {}, while both labels keep what was typed and not yet
  // saved.
  expect(salesForm.getByLabelText('Business hours JSON')).toHaveValue('{}')
  expect(sales).toHaveValue('Sales!')
  expect(support).toHaveValue('Support!')
})

test('an unmasking whose answer was lost is reported as saved, and a double click starts one AI call', async () => {
  const { user, backend } = await openCrm()
  await choose(user, 'Call mode', 'Legacy direct-call mode')
  // The first request never arrives, so the page may only say that no answer came. The second is
  // stored without an answer, and there the page has to find out that the change holds.
  backend.dropNext(`POST ${ADMIN}/sales/call-settings`)
  await press(user, 'Save workflow')
  await screen.findByText(/^No answer came/)
  backend.loseAnswer(`POST ${ADMIN}/sales/call-settings`)
  await press(user, 'Save workflow')
  await screen.findByText('Calling workflow updated.')

  await press(user, 'Run once')
  await screen.findByText('Started')
  // A detail of 2 marks the second click of a double click, sent here once the first run has
  // started. It must not start another.
  fireEvent.click(await screen.findByText('Run once'), { detail: 2 })
  // The status request gives the test something later to wait for. A second run would be in the
  // log by then, so the count of one means something.
  await press(user, 'Refresh status')
  await waitFor(() => expect(backend.seen(`GET ${ADMIN}/sales/twilio-status`)).toHaveLength(1))
  expect(backend.seen(`POST ${ADMIN}/ai-sdr/run-once`)).toHaveLength(1)
})
