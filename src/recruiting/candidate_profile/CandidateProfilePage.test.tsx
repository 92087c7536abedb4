/*
 * Drives the candidate profile through the rendered app, mostly as an HR user on Lena Moreau's
 * page. The cases cover saving details, notes, status and reminders while the stored record
 * changes underneath, and how a status belongs to one application where a candidate has several. A
 * colleague's work is imitated by writing to the back end's tables between opening the page and
 * saving, so the order of those steps is what each such case depends on.
 */
import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

/**
 * The candidate is addressed by e-mail, with `@` percent-encoded as `%40` in the path.
 */
const LENA = '/employee/candidates/lena.moreau%40example.test'

test('saved details stand on the cards, and the conversion waits for the manager', async () => {
  const { user } = await renderApp(LENA, { as: 'hr' })
  expect(await screen.findByText('Your trial day', { selector: 'h4' })).toBeVisible()
  await user.click(screen.getByLabelText('Other Link (e.g., portfolio)'))
  await user.paste('lena.example')
  await user.click(screen.getByText('Save Changes'))
  expect(await screen.findByText('Visit Link')).toHaveAttribute('href', 'https://lena.example')

  await user.click(screen.getByText('Request manager approval'))
  expect(await screen.findByText('Pending manager approval')).toBeVisible()
  expect(screen.queryByText('Request manager approval')).toBeNull()

  await user.click(screen.getByLabelText('Recipients (optional)'))
  // One of the two recipients is a valid address; the message names only the other.
  await user.paste('ana@example.test, nobody')
  await user.click(screen.getByText('Save reminder'))
  expect(await screen.findByText('Invalid emails: nobody')).toBeVisible()
})

test('a new phone number leaves the stage that a colleague has set', async () => {
  const { user, backend } = await renderApp(LENA, { as: 'hr' })
  const phone = await screen.findByLabelText('Phone Number')
  const candidates = backend.store.table('candidates')
  const lena = candidates.find(({ name }) => name === 'Lena Moreau')?.id ?? 0
  // Written after the form has loaded, so the form still holds the earlier status.
  candidates.update(lena, { status: 'Rejected' })
  // Two rounds are needed because the second save starts from what the first one left behind. A
  // form that sent its old status along, in either round, would undo the rejection.
  for (const number of ['555 1', '555 2']) {
    await user.clear(phone)
    await user.paste(number)
    await user.click(screen.getByText('Save Changes'))
    await waitFor(() => expect(candidates.get(lena)?.phone).toBe(number))
    expect(candidates.get(lena)?.status).toBe('Rejected')
  }
})

test('notes whose answer was lost are found saved, and go on from there', async () => {
  const { user, backend } = await renderApp(LENA, { as: 'hr' })
  const lena = () => backend.store.table('candidates').find(({ name }) => name === 'Lena Moreau')
  // Taken before any edit, so the final check can tell exactly what the two saves added.
  const before = lena()?.notes
  // The save reaches the back end but its answer does not come back, so the page can't know at
  // first that the notes were stored.
  backend.loseAnswer('PUT /api/candidates/*')
  for (const more of [' Calm.', ' Precise.']) {
    await user.click(await screen.findByLabelText('Explanation / Notes'))
    await user.paste(more)
    await user.click(screen.getByText('Save Changes'))
    await screen.findByText('Candidate updated successfully.')
  }
  // Each addition must stand there once. Had the lost save been applied a second time, " Calm."
  // would appear twice.
  await waitFor(() => expect(lena()?.notes).toBe(`${before} Calm. Precise.`))
})

test('two interviewers add to the notes, and neither undoes a stage or a reminder unasked', async () => {
  const { user, backend } = await renderApp(LENA, { as: 'hr' })
  await user.click(await screen.findByLabelText('Explanation / Notes'))
  await user.paste('Came late.')
  await user.click(screen.getByLabelText('Status'))
  await user.click(await screen.findByText('Offered'))
  const candidates = backend.store.table('candidates')
  const lena = candidates.find(({ name }) => name === 'Lena Moreau')
  const id = lena?.id ?? 0
  // The colleague changes both the status and the notes while the user's own changes to both are
  // still unsaved, so one save meets two kinds of overlap.
  candidates.update(id, { status: 'Rejected', notes: `${lena?.notes}\nSteady hands.` })

  await user.click(screen.getByText('Save Changes'))
  // Two different statuses can't be joined, so the user is asked, and each choice is shown
  // together with the job it belongs to.
  expect(await screen.findByText(/Theirs: Senior Stylist, Rejected\s+Yours: Senior Stylist, Offered/)).toBeVisible()
  await user.click(screen.getByText('Save mine'))
  await screen.findByText('Candidate updated successfully.')
  expect(candidates.get(id)?.status).toBe('Offered')
  // Both additions to the notes survive without a question, the stored one first and the user's on
  // the line after it.
  expect(candidates.get(id)?.notes).toMatch(/Steady hands\.\nCame late\.$/)

  const reminders = backend.store.table('candidate_reminders')
  const theirs = { company_id: 1, candidate_id: id, title: 'Call Lena', message: '', recipients: [], sent_at: null }
  const set = { ...theirs, notify_at: '2026-09-18T14:00:00Z', status: 'scheduled' } as const
  // Earlier reminders are removed so that the one inserted next is the only one for this
  // candidate, and the lookup at the end can't find another.
  for (const { id: earlier } of reminders.list(({ candidate_id }) => candidate_id === id)) reminders.remove(earlier)
  // The reminder appears after the page was loaded, so the title typed below meets one that the
  // form has not shown.
  reminders.insert(set)
  await user.click(screen.getByLabelText('Title'))
  await user.paste('Ask for references')
  await user.click(screen.getByText('Save reminder'))
  await screen.findByText(/^Title\s+Theirs: Call Lena/)
  await user.click(screen.getByText('Keep theirs'))
  await screen.findByText('Reminder saved.')
  expect(reminders.find(({ candidate_id }) => candidate_id === id)).toMatchObject({ title: 'Call Lena' })
})

test('a status is not set unasked for another application than the one that was shown', async () => {
  const { user, backend } = await renderApp(LENA, { as: 'hr' })
  await user.click(await screen.findByLabelText('Status'))
  await user.click(await screen.findByText('Rejected'))
  const candidates = backend.store.table('candidates')
  const id = candidates.find(({ name }) => name === 'Lena Moreau')?.id ?? 0
  // The job changes while a new status is waiting to be saved. "Rejected" was chosen for Senior
  // Stylist, so it must not be applied to Front Desk Coordinator without asking.
  candidates.update(id, { job_applied: 'Front Desk Coordinator' })

  await user.click(screen.getByText('Save Changes'))
  await screen.findByText(/Theirs: Front Desk Coordinator, Interviewed\s+Yours: Senior Stylist, Rejected/)
  await user.click(screen.getByText('Keep theirs'))
  expect(await screen.findByText('Front Desk Coordinator · Interviewed')).toBeVisible()
  // Keeping theirs drops the user's choice altogether: the job is the colleague's and the status
  // is still the one from before.
  expect(candidates.get(id)?.status).toBe('Interviewed')
})

test('who has applied for two jobs is rejected for the one that stands beside the status', async () => {
  const { user, backend } = await renderApp(LENA, { as: 'hr' })
  const job = await screen.findByLabelText('Position / Job Applied For')
  await user.clear(job)
  await user.click(job)
  await user.paste('Content and Social Media')
  await user.click(screen.getByText('Save Changes'))
  // Saving another job title starts a second application at Applied; it doesn't rename the first.
  await screen.findByText('Content and Social Media · Applied')

  await user.click(screen.getByLabelText('Status'))
  await user.click(await screen.findByText('Rejected'))
  await user.click(screen.getByText('Save Changes'))
  await screen.findByText('Content and Social Media · Rejected')
  const { id } = backend.store.table('candidates').find(({ name }) => name === 'Lena Moreau') ?? {}
  const theirs = backend.store.table('job_applications').list(({ candidate_id }) => candidate_id === id)
  // The first application keeps its stage, and only the second, the one shown beside the status,
  // is rejected.
  expect(theirs.map(({ stage }) => stage)).toEqual(['Interviewed', 'Rejected'])
})

test('from a job’s list the profile is about that job, and whoever is rejected there stays in the other', async () => {
  const { user, backend } = await renderApp('/manager/job-openings', { as: 'hr' })
  await user.click(await screen.findByLabelText('Applications: Content and Social Media'))
  // Opening the profile from this job's list makes it show the stage of that application, not the
  // Senior Stylist one.
  await user.click(await screen.findByLabelText('Open candidate profile: Lena Moreau'))
  await screen.findByText('Content and Social Media · Applied')
  await user.click(screen.getByLabelText('Stage of Lena Moreau'))
  await user.click(await screen.findByText('Rejected'))
  await screen.findByText('Content and Social Media · Rejected')
  // Notes are saved after the stage change to show that an ordinary save of the profile does not
  // carry the rejection over to the other application.
  await user.click(screen.getByLabelText('Explanation / Notes'))
  await user.paste('Better with hair.')
  await user.click(screen.getByText('Save Changes'))
  await screen.findByText('Candidate updated successfully.')
  const { id } = backend.store.table('candidates').find(({ name }) => name === 'Lena Moreau') ?? {}
  const theirs = backend.store.table('job_applications').list(({ candidate_id }) => candidate_id === id)
  expect(theirs.map(({ stage }) => stage)).toEqual(['Interviewed', 'Rejected'])
})

test('notes are not left behind unasked, and a saved profile is left without a question', async () => {
  const { user } = await renderApp(LENA, { as: 'hr' })
  const notes = await screen.findByLabelText('Explanation / Notes')
  await user.click(notes)
  await user.paste('Steady hands.')
  // Leaving with unsaved notes brings up a question first; after "Keep editing" the same field
  // must still hold the text.
  await user.click(screen.getByText('Manager Dashboard'))
  await user.click(await screen.findByText('Keep editing'))
  expect(notes).toHaveDisplayValue(/Steady hands/)

  await user.click(screen.getByText('Save Changes'))
  await screen.findByText('Candidate updated successfully.')
  await user.click(screen.getByText('Manager Dashboard'))
  // The path changes without an answer to any question, since nothing is unsaved any more.
  await waitFor(() => expect(window.location.pathname).not.toBe(LENA))
})

test('an employee without HR access may only look', async () => {
  await renderApp(LENA, { as: 'employee' })
  // Waiting for the notice first matters for the last check: `queryByText` doesn't wait, so before
  // the page had loaded it would find nothing in any case.
  expect(await screen.findByText(/^Read-only access/)).toBeVisible()
  expect(screen.getByText('Save Changes')).toBeDisabled()
  expect(screen.getByText('Save reminder')).toBeDisabled()
  expect(screen.queryByText('Document Requests')).toBeNull()
})
