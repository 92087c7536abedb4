import { updateStaff } from '@sandbox/business/staff'
import type { Sandbox } from '@sandbox/createSandbox'
import type { StoredJobOpening } from '@sandbox/recruiting/data'
import { HIRING_STAFF_ID } from '@sandbox/recruiting/demo/tokens'
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { draftOf } from './jobDraft'
import { saveJob } from './jobOpeningsApi'

test('a failed save keeps the dialog with what was typed, and says why inside it', async () => {
  const { user, backend } = await renderApp('/manager/job-openings', { as: 'hr' })
  await user.click(await screen.findByLabelText('Edit: Senior Stylist'))
  const dialog = within(await screen.findByRole('dialog'))
  await user.type(dialog.getByLabelText(/Job title/), ' II')
  backend.failNext('PUT /manager/job-openings/1', 409, { error: 'Somebody else is editing' })
  await user.click(dialog.getByText('Save changes'))
  expect(await dialog.findByText('Somebody else is editing')).toBeVisible()
  backend.store.table('job_openings').update(1, { department: 'Colour' })
  await user.click(dialog.getByText('Save changes'))
  expect(await screen.findByText('Senior Stylist II')).toBeVisible()
  expect(backend.store.table('job_openings').get(1)?.department).toBe('Colour')
})

test('a posting whose answer was lost is known by its id, not taken for an older draft with the same words', async () => {
  const { backend } = await renderApp('/manager/job-openings', { as: 'hr' })
  await screen.findByLabelText('Edit: Pilates Teacher (weekends)')
  const drafts = () => backend.store.table('job_openings').list(({ status }) => status === 'draft')
  const sameWords = { ...draftOf(drafts()[0]), slug: '' }
  backend.dropNext('POST /manager/job-openings')
  await expect(saveJob(undefined, sameWords)).rejects.toThrow()
  backend.loseAnswer('POST /manager/job-openings')
  expect(await saveJob(undefined, sameWords)).toMatchObject({ id: drafts().at(-1)?.id })
  expect(drafts()).toHaveLength(2)
})

test('applications are ranked, and a stage that is refused goes back', async () => {
  const { user, backend } = await renderApp('/manager/job-openings', { as: 'hr' })
  await user.click(await screen.findByLabelText('Applications: Senior Stylist'))
  await user.click(await screen.findByText('AI Rank'))
  expect(await screen.findByText('Export ranked CSV')).toBeVisible()
  expect(screen.getByText(/Some applicants could not be ranked/)).toBeVisible()

  backend.loseAnswer('POST */invite')
  await user.click(screen.getByLabelText('Send invitation: Lena Moreau'))
  await user.click(await screen.findByText('Send invitation'))
  await screen.findByText(/The invitation may have gone out/)

  const stage = () => screen.getByLabelText('Stage of Lena Moreau')
  async function offer() {
    await user.click(stage())
    await user.click(within(await screen.findByRole('listbox')).getByText('Offered'))
  }
  backend.failNext('PATCH /manager/job-applications/1', 409, { error: 'Locked' })
  await offer()
  expect(await screen.findByText('Locked')).toBeVisible()
  await waitFor(() => expect(stage()).toHaveTextContent('Interviewed'))
  await offer()
  expect(await screen.findByText('Stage: Offered')).toBeVisible()
  expect(stage()).toHaveTextContent('Offered')

  backend.store.table('job_applications').update(1, { stage: 'Rejected' })
  await user.click(stage())
  await user.click(within(await screen.findByRole('listbox')).getByText('Placed'))
  expect(await screen.findByText(/Theirs: Rejected\s+Yours: Placed/)).toBeVisible()
  await user.click(screen.getByText('Keep theirs'))
  await waitFor(() => expect(stage()).toHaveTextContent('Rejected'))
  expect(backend.store.table('job_applications').get(1)?.stage).toBe('Rejected')
})

test('Back from a profile leads to the applicants again, and whoever closes them stays on the jobs', async () => {
  const { user } = await renderApp('/manager/job-openings', { as: 'hr' })
  await user.click(await screen.findByLabelText('Applications: Senior Stylist'))
  await user.click(await screen.findByLabelText('Open candidate profile: Yuki Sato'))
  await screen.findByLabelText('Explanation / Notes')
  window.history.back()
  expect(await screen.findByLabelText('Send invitation: Yuki Sato')).toBeVisible()
  await user.keyboard('{Escape}')
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  expect(screen.getByLabelText('Applications: Senior Stylist')).toBeVisible()
})

test('a rejection names the interview that stays booked', async () => {
  const { user, backend } = await renderApp('/manager/job-openings', { as: 'hr' })
  await user.click(await screen.findByLabelText('Applications: Senior Stylist'))
  async function reject(name: string) {
    await user.click(await screen.findByLabelText(`Stage of ${name}`))
    await user.click(within(await screen.findByRole('listbox')).getByText('Rejected'))
  }
  await reject('Marcus Reid')
  expect(await screen.findByText(/^The interview on .* stays booked/)).toBeVisible()
  await user.click(screen.getByText('Go back'))
  await reject('Yuki Sato')
  await waitFor(() => expect(screen.getByLabelText('Stage of Yuki Sato')).toHaveTextContent('Rejected'))
  expect(backend.seen('PATCH /manager/job-applications/*')).toHaveLength(1)
})

test('publishing the only draft of the last page leads to the page before', async () => {
  function prepare({ store }: Sandbox) {
    const jobs = store.table('job_openings')
    const { id: _, ...draft } = jobs.find(({ status }) => status === 'draft') as StoredJobOpening
    for (let number = 1; number <= 25; number++)
      jobs.insert({ ...draft, title: `Draft ${number}`, slug: `draft-${number}`, created_at: '2999-01-01T00:00:00Z' })
  }
  const { user } = await renderApp('/manager/job-openings', { as: 'hr', prepare })
  await user.click(await screen.findByText('All (excluding deleted)'))
  await user.click(await screen.findByText('Draft'))
  await screen.findByText('Total: 26')
  await user.click(screen.getByLabelText('Go to page 2'))
  await user.click(await screen.findByLabelText(/^Publish: Pilates/))
  await screen.findByText('Total: 25')
  expect(await screen.findByText('Draft 25')).toBeVisible()
})

test('limited access may copy the public link, and change nothing', async () => {
  function prepare(backend: Sandbox) {
    const member = backend.store.table('staff').get(HIRING_STAFF_ID)
    if (member) updateStaff(backend, member, { can_manage_onboarding: false, can_manage_onboarding_limited: true })
  }
  const { user } = await renderApp('/manager/job-openings', { as: 'hr', prepare })
  await screen.findByText(/^You have view-only access/)
  await user.click(await screen.findByLabelText('Copy public link: Senior Stylist'))
  await screen.findByText('Public link copied.')
  expect(await navigator.clipboard.readText()).toMatch(/\/public\/sunrise-studio\/jobs\/senior-stylist$/)
  for (const action of ['Edit', 'Close', 'Delete (draft only)'])
    expect(screen.getByLabelText(`${action}: Senior Stylist`)).toBeDisabled()

  await user.click(screen.getByLabelText('Applications: Senior Stylist'))
  expect(await screen.findByLabelText('Stage of Lena Moreau')).toHaveAttribute('aria-disabled', 'true')
  expect(screen.getByText('Export CSV')).toBeDisabled()
  expect(screen.queryByText('AI Rank')).toBeNull()
})
