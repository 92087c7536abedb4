/*
 * Runs the recruiting pages against a sandbox backend and checks what the user sees as well as
 * what the backend received or stored. Each test starts with open, which sets the default
 * profession and waits for the composer. Failures, lost answers, held requests and changes made
 * elsewhere are arranged on the backend just before the step that has to meet them, so the order
 * of the lines within a test matters.
 */
import { SUNRISE_ID } from '@sandbox/business/companies'
import type { Sandbox } from '@sandbox/createSandbox'
import type { StoredFormTemplate } from '@sandbox/recruiting/data'
import { changeSettings } from '@sandbox/settings/data'
import { act, screen, waitFor, within } from '@testing-library/react'
import type { UserEvent } from '@testing-library/user-event'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

const INVITE = 'POST /api/candidate-forms/invite'

async function open(profession = 'salon', path = '/employee/invitations') {
  // The profession comes from the company's workspace settings and not from the select on the
  // page.
  const prepare = (backend: Sandbox) =>
    changeSettings(backend, SUNRISE_ID, 'workspace', { default_profession: profession })
  const app = await renderApp(path, { as: 'hr', prepare })
  // This heading is rendered only once the composer has its setup, so the tests can look for its
  // fields right after open.
  await screen.findByText('Invite setup')
  return app
}

async function fill(user: UserEvent, texts: Record<string, string>) {
  for (const [label, text] of Object.entries(texts)) {
    // Labels are matched by their beginning because a required field adds an asterisk, and the
    // first match wins where several fields share a label. Clearing also focuses the field, which
    // is where the paste then lands. The label becomes a pattern, so special characters in it
    // would need escaping.
    await user.clear(screen.getAllByLabelText(new RegExp(`^${label}`))[0] as HTMLElement)
    await user.paste(text)
  }
}

const ada = { 'Client / Candidate Name': 'Ada Lind', 'Candidate Email': 'ada@example.test' }
/**
 * The card around the composer has the same words as its title, hence the selector.
 */
const sendButton = () => screen.getByText('Send Invitation', { selector: 'button' })
/**
 * Gives queries limited to the table row that contains the text.
 */
const row = async (text: string) => within((await screen.findByText(text)).closest('tr') as HTMLElement)

test('the edited e-mail is the one sent, after a reload of the forms and after a failure', async () => {
  const { user, backend } = await open()
  await screen.findByDisplayValue('Come and meet us at Sunrise Studio')
  await fill(user, { ...ada, 'Stylist Name': 'Hana', 'Salon Name': 'Sunrise', Subject: 'Tea, ' })
  // Subject was filled last and so still counts as the focused part. The variable is added to
  // "Tea, ", and the mail that arrives reads "Tea, Ada Lind".
  await user.click(screen.getByText('Candidate name'))

  // Changes the stored form while the page is open. The typed subject has to survive this, and the
  // new stored one may show up only after the invitation has been sent.
  backend.store.table('form_templates').update(1, { name: 'Renamed', email_subject: 'Changed elsewhere' })
  // Browsers send a storage event to the other tabs and not to the one that wrote, so it is
  // dispatched by hand here. The void keeps the boolean from dispatchEvent from becoming the
  // result of the callback.
  act(() => void window.dispatchEvent(new StorageEvent('storage', { key: 'candidate_form_templates_updated' })))
  // Waiting for the new name makes sure that the forms were reloaded before anything is sent.
  await screen.findByText('Renamed (v1.2)')
  backend.failNext(INVITE, 500, { error: 'Mail is down' })
  await user.click(sendButton())
  await screen.findAllByText('Mail is down')

  // The double click may lead to one mail only: the outbox is compared with an array of one entry,
  // and a second mail would make the lengths differ.
  await user.dblClick(sendButton())
  await screen.findByText(/^Candidate link: .*\/apply\//)
  expect(backend.outbox.to('ada@example.test')).toMatchObject([{ subject: 'Tea, Ada Lind' }])
  expect(screen.getByLabelText(/^Client \/ Candidate Name/)).toHaveValue('')
  expect(screen.getByLabelText('Subject')).toHaveValue('Changed elsewhere')
})

test('the letter of an invitation without an answer does not go to the next candidate', async () => {
  const { user, backend } = await open()
  await screen.findByDisplayValue('Come and meet us at Sunrise Studio')
  await fill(user, { ...ada, 'Stylist Name': 'Hana', 'Salon Name': 'Sunrise', Subject: 'Dear Ada' })
  // The page cannot tell whether this invitation went out, which is a different case from the
  // refusal in the test above.
  backend.loseAnswer(INVITE)
  await user.click(sendButton())
  // Confirming ends the unknown state: the letter returns to the form's own subject, the
  // candidate's name is emptied, the sender's name stays and sending is possible again.
  await user.click(await screen.findByText('I have checked'))
  expect(screen.getByLabelText('Subject')).toHaveValue('Come and meet us at Sunrise Studio')
  expect(screen.getByLabelText(/^Client \/ Candidate Name/)).toHaveValue('')
  expect(screen.getByLabelText(/^Stylist Name/)).toHaveValue('Hana')
  expect(sendButton()).toBeEnabled()
})

test('a typed e-mail gives way to a form that is chosen, not to one that takes the place of an archived form', async () => {
  const { user, backend } = await open()
  await screen.findByDisplayValue('Come and meet us at Sunrise Studio')
  await fill(user, { Subject: 'My own words' })
  const templates = backend.store.table('form_templates')
  // Writes to the store and then announces the change as another tab would, which makes the page
  // load its forms again.
  const changeElsewhere = (id: number, changes: Partial<StoredFormTemplate>) => {
    templates.update(id, changes)
    act(() => void window.dispatchEvent(new StorageEvent('storage', { key: 'candidate_form_templates_updated' })))
  }

  // No event follows here, so the page learns of this together with the next change. Form 2 needs
  // a subject of its own; otherwise the typed one might survive merely because nothing could
  // replace it.
  templates.update(2, { email_subject: 'Your application' })
  changeElsewhere(1, { status: 'archived' })
  await user.click(screen.getByText('Candidate preview'))
  // Shows that form 2 has taken the place of form 1, so the check of the subject comes after the
  // switch and not before it.
  await screen.findByText('Candidate form: Job application')
  expect(screen.getByLabelText('Subject')).toHaveValue('My own words')

  changeElsewhere(1, { status: 'active' })
  // Form 1 is active again but not selected by itself. The select still shows form 2, and choosing
  // form 1 by hand is what replaces the typed subject.
  await user.click(screen.getByText('Job application (v1.0)'))
  await user.click(await screen.findByText('Stylist interview (v1.2)'))
  await screen.findByDisplayValue('Come and meet us at Sunrise Studio')
})

test('whoever offers no interview times is asked before the invitation leaves', async () => {
  const { user, backend } = await open()
  await screen.findByDisplayValue('Come and meet us at Sunrise Studio')
  await fill(user, { ...ada, 'Stylist Name': 'Hana', 'Salon Name': 'Sunrise' })
  // A successful answer with an empty list: having no slots, and not an error, is what brings up
  // the question.
  backend.failNext('GET /public/availability/9', 200, { available_slots: [] })
  await user.click(sendButton())
  await user.click(within(await screen.findByRole('dialog')).getByText('Go back'))
  // Going back must leave the backend without any invite request at all, not just without a mail.
  expect(backend.seen(INVITE)).toEqual([])
})

test('a doctor invites without a form, with questionnaires in the chosen order', async () => {
  const { user, backend } = await open('doctor')
  await fill(user, { ...ada, 'Doctor Name': 'Moss', 'Patient Name': 'Pia' })
  await user.click(await screen.findByText('Allergy and health declaration'))
  await user.click(screen.getByText('Immunization record'))
  // Attached second and moved to first place, which is why template 3 is expected with sort_order
  // 0 and template 2 with 1. The second Required box then belongs to the allergy declaration,
  // which ends up as not required.
  await user.click(screen.getByLabelText('Move up Immunization record'))
  await user.click(screen.getAllByLabelText('Required')[1] as HTMLElement)
  // This click must not get an invitation out, as there is no form and nobody has agreed to go
  // without one. The first request seen below is therefore the one with send_without_form.
  await user.click(sendButton())
  expect(screen.getByText(/^No active template is available/)).toBeVisible()

  await user.click(screen.getByText('Send without form'))
  await user.click(sendButton())
  await screen.findAllByText('Invitation sent! Preview subject: Appointment Invitation with Dr. Moss')
  expect(backend.seen(INVITE)[0]?.body).toMatchObject({
    send_without_form: true,
    invite_name: 'Pia',
    questionnaires: [
      { template_id: 3, required: true, sort_order: 0 },
      { template_id: 2, required: false, sort_order: 1 },
    ],
  })
  // The next patient must not be greeted by this one's name, nor get their questions.
  expect(screen.getByLabelText(/^Patient Name/)).toHaveValue('')
  expect(screen.getByLabelText('Immunization record', { selector: 'input' })).not.toBeChecked()
})

test('"custom" sends a link to the open slots, and a reminder follows', async () => {
  const { user, backend } = await open('custom')
  await fill(user, ada)
  await user.click(sendButton())
  await screen.findByText(/^Candidate link: .*\/book-slot\/9\//)

  // The composer has a Candidate Email field too, so the queries stay within the form named
  // Reminder.
  const reminder = within(screen.getByLabelText('Reminder'))
  // Enter submits the form while the email is still empty, which leads to the message below
  // instead of a request.
  await user.type(reminder.getByLabelText('Candidate Name'), 'Ada{Enter}')
  await screen.findByText('Candidate name and email are required for reminders.')
  await user.click(reminder.getByLabelText('Candidate Email'))
  await user.paste('ada@example.test')
  await user.click(screen.getByText('Send Reminder'))
  await screen.findByText('Reminder sent to ada@example.test.')
  expect(reminder.getByLabelText('Candidate Email')).toHaveValue('')
  // One invitation and one reminder; the refused attempt has added nothing.
  expect(backend.outbox.to('ada@example.test')).toHaveLength(2)
})

test('a default form is created, selected, and edited only once it has loaded', async () => {
  const { user, backend } = await open('dental')
  expect(await screen.findAllByText('None for this profession.')).toHaveLength(2)
  await user.click(await screen.findByText('Create Dental default form'))
  // The placeholder is still in braces because the field holds the template's text; only the
  // preview fills it in.
  await screen.findByDisplayValue("You're invited to share your {profession_label} profile")
  // A function, so that the record is looked up anew after each change.
  const stored = () => backend.store.table('form_templates').find(({ profession_key }) => profession_key === 'dental')

  // Only loading this one form fails. Save has to stay disabled until Try again has brought the
  // questions in.
  backend.failNext(`GET /api/form-templates/${stored()?.id}`, 500, { error: 'Not now' })
  await user.click(await screen.findByLabelText('Edit template Dental candidate intake'))
  await screen.findByText('Not now')
  expect(screen.getByText('Save')).toBeDisabled()
  await user.click(screen.getByText('Try again'))
  await user.click(await screen.findByLabelText('Move down Full Name'))
  await user.click(screen.getByLabelText('Delete Phone Number'))
  await user.click(screen.getByText('Delete', { selector: 'button' }))
  await user.click(screen.getByText('Save'))
  await screen.findByText('Dental candidate intake (v1.1)')
  // Full Name, id 1, has moved below the email, id 2, and the deleted phone number leaves the gap
  // at 3. Questions keep their ids when their order changes.
  expect(
    stored()
      ?.fields.slice(0, 3)
      .map(({ id, key }) => [id, key]),
  ).toEqual([
    [2, 'email'],
    [1, 'full_name'],
    [4, 'years_experience'],
  ])
})

test('a form renamed on an older page keeps the questions as a colleague has left them', async () => {
  const { user, backend } = await open()
  await user.click(await screen.findByLabelText('Edit template Stylist interview'))
  const name = await screen.findByLabelText(/^Template Name/)
  const templates = backend.store.table('form_templates')
  const fields = templates.get(1)?.fields.slice(0, 2) ?? []
  // Cuts the stored form to its first two questions after the editor was opened, as a colleague's
  // save would.
  templates.update(1, { fields })

  await user.clear(name)
  await user.paste('First talk')
  await user.click(screen.getByText('Save'))
  await waitFor(() => expect(templates.get(1)?.name).toBe('First talk'))
  // Saving the new name must not write back the questions that the editor had loaded earlier.
  expect(templates.get(1)?.fields.map(({ key }) => key)).toEqual(fields.map(({ key }) => key))
})

test('a file reaches its submission although the dialog was closed, and the submission is converted', async () => {
  const { user, backend } = await open('salon', '/recruiter/questionnaires')
  // This path has to end with the parameter that InvitationsPage looks for when it scrolls to the
  // forms.
  expect(window.location.search).toBe('?section=forms')
  await user.click(await screen.findByText('Submitted', { selector: '[role=combobox]' }))
  await user.click(await screen.findByText('Invited'))
  await user.click(await screen.findByLabelText('Manage questionnaire files: Amara Diallo'))
  // Keeps the upload waiting until release is called, so that the dialog can be closed while the
  // file is still on its way.
  const release = backend.holdNext('POST /api/questionnaires/uploads')
  const certificate = within(await screen.findByLabelText('Trade certificate'))
  await user.upload(certificate.getByLabelText('Upload file'), new File(['%PDF'], 'a.pdf', { type: 'application/pdf' }))
  await user.click(screen.getByText('Close'))
  release()
  await (await row('Amara Diallo')).findByText('1 file')

  await user.click(screen.getByLabelText('Mark as converted: Amara Diallo'))
  await user.click(await screen.findByText('Mark as converted', { selector: 'button' }))
  // The list is filtered by Invited, so a converted submission drops out of it. queryByText
  // returns null for a missing text where getByText would throw.
  await waitFor(() => expect(screen.queryByText('Amara Diallo')).toBeNull())
})
