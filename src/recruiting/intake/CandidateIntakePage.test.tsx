/*
 * Drives the candidate intake page through the rendered app against a sandbox back end, whose
 * tables, faults and recorded requests the tests reach directly. The helpers find inputs by label
 * and options by text. The tests follow booking, saving, uploading and submitting, above all where
 * the open page and the stored submission have drifted apart. Scans take time on the mocked clock,
 * so a test has to move it before a submit that should find them finished.
 */
import type { Sandbox } from '@sandbox/createSandbox'
import { cleanup, screen, within } from '@testing-library/react'
import type { UserEvent } from '@testing-library/user-event'
import { expect, test, vi } from 'vitest'
import { renderApp } from '@/testing/renderApp'

/** A Monday, before the office opens in Toronto. */
const now = '2027-06-07T11:00:00Z'

/**
 * Searches the table anew on each call, so a test sees what is stored at that moment.
 */
const submissionOf = ({ store }: Sandbox, token: string) =>
  store.table('form_submissions').find(({ intake_token }) => intake_token === token)
/**
 * The content is four bytes long, which is why good.pdf is later shown with "4 B".
 */
const pdf = (name: string) => new File(['%PDF'], name, { type: 'application/pdf' })
/**
 * Moves the clock 10,000 ms ahead instead of waiting for that long.
 */
const letScansEnd = () => vi.setSystemTime(Date.now() + 10_000)

/**
 * Waits for the input, so it can be the first step after rendering. Pasting adds to what the input
 * already holds: "1" followed by "2" reads "12".
 */
async function fill(user: UserEvent, label: RegExp, text: string) {
  await user.click(await screen.findByLabelText(label))
  await user.paste(text)
}

/**
 * Waits only for the option; the control itself must already be on the page.
 */
async function choose(user: UserEvent, label: RegExp, option: string) {
  await user.click(screen.getByLabelText(label))
  await user.click(await screen.findByText(option))
}

test('booking keeps what was typed, and every kind of answer reaches the back end', async () => {
  const { user, backend } = await renderApp('/apply/demo-intake', { now, timezone: 'Europe/Berlin', as: 'manager' })
  await fill(user, /^Years of experience/, '6')
  await choose(user, /^Your level/, 'Senior')
  // These clicks come back in the stored responses in different shapes: the two specialties as one
  // list, the weekend choice as a single value and the permission as true.
  for (const label of ['Colour', 'Curly hair', 'Every other week', /^I am allowed to work in Canada/])
    await user.click(screen.getByLabelText(label))

  await user.click(await screen.findByText('09:30 — 10:00'))
  // Both times name the same moment: in June Toronto is at UTC-4 and Berlin at UTC+2, so 09:30
  // becomes 15:30.
  expect(screen.getByText(/09:30 to 10:00 \(America\/Toronto\) · 15:30 to 16:00 \(Europe\/Berlin\)/)).toBeVisible()
  await user.click(screen.getByText('Confirm slot'))
  // Looked up without waiting, because the message has to stand there right after the click.
  expect(screen.getByText(/^Please fill in before booking: /)).toBeVisible()
  await fill(user, /^Phone number/, '555')
  await fill(user, /^Purpose/, 'Stylist')
  await user.click(screen.getByText('Confirm slot'))
  await screen.findByText('Slot booked')
  // Typed before the booking and not saved by hand, so this fails if the answer to the booking
  // resets the form.
  expect(screen.getByLabelText(/^Years of experience/)).toHaveValue('6')

  const certificate = within(screen.getByLabelText('Trade certificate'))
  await user.upload(certificate.getByLabelText('Upload file'), pdf('certificate.pdf'))
  await certificate.findByText('Scan: scanning')
  // The file goes to the object store, and that request must not carry an authorization header,
  // even though this test runs as a manager.
  expect(backend.seen('POST /object-store')[0]?.headers).not.toHaveProperty('authorization')
  await user.upload(screen.getByLabelText('Resume / document (optional)'), pdf('cv.pdf'))
  await user.click(screen.getByText('Save for later'))
  // A save does not include the chosen resume, and the message has to say so by name. The file is
  // listed as handed in only after the submit.
  await screen.findByText(/^Progress saved, but for “cv.pdf”/)
  // The certificate's scan is still running, so this submit has to be held back. The same click
  // succeeds once the clock has moved.
  await user.click(screen.getByText('Submit'))
  await screen.findByText(/still pending antivirus scanning/)

  letScansEnd()
  await user.click(screen.getByText('Submit'))
  expect(await screen.findByText('Thank you! Your information has been submitted.')).toBeVisible()
  expect(screen.getByText('Resume: cv.pdf')).toBeVisible()
  expect(screen.getByLabelText(/^Years of experience/)).toBeDisabled()
  // Compares only the keys named here. The name is typed nowhere in this test, so it has to come
  // through from the data that the sandbox began with.
  expect(submissionOf(backend, 'demo-intake')?.responses).toMatchObject({
    name: 'Amara Diallo',
    job_title: 'Stylist',
    years_experience: '6',
    level: 'senior',
    specialties: ['colour', 'curly_hair'],
    weekends: 'every_other_week',
    may_work: true,
  })
})

test('what is typed while a save is on its way outlives its answer, and refusals stand at their inputs', async () => {
  const { user, backend } = await renderApp('/apply/demo-application', {
    // The request for the website shell fails on purpose; the form has to work without it.
    prepare: ({ faults }) => faults.failNext('GET */website-shell'),
  })
  await fill(user, /^Years of experience/, '1')
  // Keeps the answer to the save back while the second digit is typed. The save was sent with "1",
  // and its answer must not put that back over "12".
  const release = backend.holdNext('PATCH *')
  await user.click(screen.getByText('Save for later'))
  await fill(user, /^Years of experience/, '2')
  release()
  await screen.findByText('Progress saved.')
  expect(screen.getByLabelText(/^Years of experience/)).toHaveValue('12')

  // Two of the refused keys belong to inputs on the page, where their messages must appear;
  // candidate_phone has to find its way to the phone number. No input exists for shoe_size, so it
  // joins the general message.
  backend.failNext('POST */submit', 400, {
    fields: { primary_skills: 'Say more', candidate_phone: 'Too short', shoe_size: 'Unknown' },
  })
  await user.click(screen.getByText('Submit'))
  expect(await screen.findByText('Please review the highlighted fields. shoe_size: Unknown')).toBeVisible()
  expect(screen.getByLabelText(/^What you are good at/)).toHaveAccessibleDescription('Say more')
  expect(screen.getByLabelText(/^Phone number/)).toHaveAccessibleDescription('Too short')
  // The job opening is not entered on the page, so the submit has to carry it along with the typed
  // answers.
  expect(backend.seen('POST */submit')[0]?.body).toMatchObject({
    responses: { years_experience: '12', source_job_opening_id: 1 },
  })
})

test('a blocked file stops the submit until it is replaced; a refused one leaves the earlier file', async () => {
  const { user } = await renderApp('/apply/demo-application', {
    now,
    // Takes the submission's own template away and attaches a questionnaire, which is where this
    // test's upload field comes from.
    prepare(sandbox) {
      const id = submissionOf(sandbox, 'demo-application')?.id ?? 0
      sandbox.store.table('form_submissions').update(id, { template_id: null, questionnaires: [{ template_id: 1 }] })
    },
  })
  // The upload itself goes through; it is the finished scan that blocks the file at the submit.
  await user.upload(await screen.findByLabelText('Upload file'), new File(['x'], 'virus.png', { type: 'image/png' }))
  await screen.findByText('Scan: scanning')
  letScansEnd()
  await user.click(screen.getByText('Submit'))
  expect(await screen.findByText(/One or more uploads were blocked/)).toBeVisible()

  // 11 * 1024 * 1024 is 11,534,336 bytes, more than the 10,485,760 that a limit of 10 MB allows.
  await user.upload(
    screen.getByLabelText('Replace file'),
    new File([new Uint8Array(11 * 1024 * 1024)], 'big.png', { type: 'image/png' }),
  )
  await within(screen.getByLabelText('Trade certificate')).findByText('File exceeds 10MB limit')
  // The refused file must not push out the earlier one, whose single byte "x" gives the size of 1
  // B.
  expect(screen.getByText('virus.png • 1 B')).toBeVisible()

  await user.upload(screen.getByLabelText('Replace file'), pdf('good.pdf'))
  await screen.findByText('good.pdf • 4 B')
  letScansEnd()
  await user.click(screen.getByText('Submit'))
  expect(await screen.findByText('Thank you! Your information has been submitted.')).toBeVisible()
})

test('an answer that confirms no booking is a failure', async () => {
  // Keeps the failure that this test provokes out of the test output.
  vi.spyOn(console, 'error').mockImplementation(() => undefined)
  const { user, backend } = await renderApp('/apply/demo-intake', { now })
  await fill(user, /^Phone number/, '555')
  await fill(user, /^Purpose/, 'Stylist')
  await user.click(await screen.findByText('09:30 — 10:00'))
  // The status is 200 and only the body denies the booking, so the page must not take the status
  // alone for success.
  backend.failNext('POST */book-slot', 200, { booking_confirmed: false })
  await user.click(screen.getByText('Confirm slot'))
  // Accepts the message in more than one place, where findByText would fail on a second match.
  await screen.findAllByText('Failed to book slot.')
  // The slot stays chosen after the failure, so the candidate can confirm again without picking it
  // anew.
  expect(screen.getByText('09:30 — 10:00')).toHaveAttribute('aria-pressed', 'true')
})

test('a booking whose answer was lost is found, so that the form can still be handed in', async () => {
  const { user, backend } = await renderApp('/apply/demo-intake', { now })
  await fill(user, /^Phone number/, '555')
  await fill(user, /^Purpose/, 'Stylist')
  await user.click(await screen.findByText('09:30 — 10:00'))
  // The booking is stored, but its answer does not reach the page, which has to find out by
  // itself.
  backend.loseAnswer('POST */book-slot')
  await user.click(screen.getByText('Confirm slot'))
  await screen.findByText('Slot booked')
  expect(screen.getAllByText(/Interview slot confirmed for .* 09:30 - 10:00/)[0]).toBeVisible()
  expect(screen.queryByText(/Please confirm an interview slot/)).toBeNull()
  // A single request shows that the page looked the booking up instead of booking a second time.
  expect(backend.seen('POST */book-slot')).toHaveLength(1)

  // A function, because the message is expected first and must be gone later. The selector limits
  // the search to elements inside main.
  const success = () => screen.queryByText('Interview slot booked successfully.', { selector: 'main *' })
  expect(success()).toBeVisible()

  // Cancelled by the link in the e-mail while the form is still open.
  const bookings = backend.store.table('interview_bookings')
  const booking = bookings.find(({ invitation_token }) => invitation_token === 'demo-intake')
  bookings.update(booking?.id ?? 0, { status: 'cancelled' })
  // The answer to a save brings the stored state with it, so the cancellation shows without a
  // reload.
  await user.click(screen.getByText('Save for later'))
  await screen.findByText(/Please confirm an interview slot/)
  expect(screen.getByText('Confirm slot')).toBeVisible()
  expect(success()).toBeNull()
})

test('what was saved on another device outlives a save and a submit of an older page', async () => {
  const { user, backend } = await renderApp('/apply/demo-application')
  await fill(user, /^Years of experience/, '7')
  const { id = 0, responses } = submissionOf(backend, 'demo-application') ?? {}
  const elsewhere = { primary_skills: 'Colour', full_name: 'Tariq A. Aziz', phone: '555' }
  // Written straight into the table, so the open page still holds the older answers until its next
  // save.
  backend.store.table('form_submissions').update(id, { responses: { ...responses, ...elsewhere } })
  await user.click(screen.getByText('Save for later'))
  await screen.findByText('Progress saved.')
  expect(screen.getByLabelText(/^What you are good at/)).toHaveValue('Colour')
  expect(screen.getByLabelText(/^Your name/)).toHaveValue('Tariq A. Aziz')

  // The page now holds the phone number 555, which the candidate has not touched, so the submit
  // must leave the newer 777 alone.
  backend.store.table('form_submissions').update(id, { responses: { ...responses, ...elsewhere, phone: '777' } })
  await choose(user, /^When could you start/, 'Immediately')
  // Added to the 7 that is already there, which makes the expected "70": the page's own edit has
  // to win while the untouched answers come from the store.
  await fill(user, /^Years of experience/, '0')
  await user.click(screen.getByText('Submit'))
  await screen.findByText('Thank you! Your information has been submitted.')
  expect(submissionOf(backend, 'demo-application')?.responses).toMatchObject({
    ...elsewhere,
    phone: '777',
    years_experience: '70',
  })
})

test('a question that the form has got meanwhile appears with the submit that lacks it', async () => {
  const { user, backend } = await renderApp('/apply/demo-application')
  await fill(user, /^Years of experience/, '7')
  await fill(user, /^What you are good at/, 'Colour')
  await choose(user, /^When could you start/, 'Immediately')
  const templates = backend.store.table('form_templates')
  const id = submissionOf(backend, 'demo-application')?.template_id ?? 0
  const licence = { key: 'licence', label: 'Licence number', type: 'text', is_required: true }
  // The template changes after the page has loaded it, so the new question can reach the candidate
  // only through a later answer.
  templates.update(id, { fields: [...(templates.get(id)?.fields ?? []), licence] })

  await user.click(screen.getByText('Submit'))
  await screen.findByText('Please review the highlighted fields.')
  // The refused submit has to bring the new input onto the page and mark it, or the candidate
  // could not see what is missing.
  expect(screen.getByLabelText(/^Licence number/)).toBeInvalid()
  await fill(user, /^Licence number/, '12')
  await user.click(screen.getByText('Submit'))
  await screen.findByText('Thank you! Your information has been submitted.')
})

test('unsaved answers outlive leaving the page, and leave the tab once they are saved', async () => {
  const before = await renderApp('/apply/demo-application')
  await fill(before.user, /^Years of experience/, '7')
  await fill(before.user, /^Reference link/, 'tariq.example')
  // Unmounts the page before anything is saved, as leaving it would. The second render must then
  // find both texts again.
  cleanup()

  const { user } = await renderApp('/apply/demo-application')
  expect(await screen.findByLabelText(/^Years of experience/)).toHaveValue('7')
  expect(screen.getByLabelText(/^Reference link/)).toHaveValue('tariq.example')
  await user.click(screen.getByText('Save for later'))
  await screen.findByText('Progress saved.')
  // Joins the values of all entries, so the check does not depend on the key under which a draft
  // is kept.
  expect(Object.values(sessionStorage).join()).not.toContain('tariq.example')
})

// Each row pairs a token with the text that its state must show; the last token stands for an
// address that leads to no form.
test.each([
  ['demo-intake-booked', /Interview slot confirmed for .* \(America\/Toronto\)/],
  ['demo-intake-submitted', /This is a read-only view/],
  ['demo-intake-expired', /has expired/],
  ['made-up', /is not valid/],
])('/apply/%s says so', async (token, text) => {
  await renderApp(`/apply/${token}`, { now })
  expect(await screen.findByText(text)).toBeVisible()
})
