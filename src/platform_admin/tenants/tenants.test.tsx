/*
 * Drives the tenant search and the tenant page as an admin, in the whole app and against a back
 * end whose rows, failures and received requests the tests control. Each test renders the app at a
 * path, acts through labels and texts as a user would, and then looks at the screen. Where a
 * request must be sent once or not at all, backend.seen is checked too, because the screen alone
 * would not show it.
 */
import { act, screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { savedFiles } from '@/testing/savedFiles'

test('a search is exported without formulas, and stays when the next one fails', async () => {
  const { user, backend } = await renderApp('/admin/search', {
    as: 'admin',
    now: '2026-03-10T02:00:00Z',
    // The name starts with = and holds a comma and quotes, so one row tries both the formula guard
    // and the CSV quoting.
    prepare: ({ store }) => void store.table('companies').update(2, { name: '=Blank, "Inc"' }),
  })
  await user.type(await screen.findByLabelText('Search by name, slug, or email'), 'blank{Enter}')
  expect(await screen.findByText('blank-studio')).toBeVisible()
  await user.click(screen.getByText('Export CSV'))
  expect(savedFiles()[0]?.name).toBe('tenants_export_2026-03-10.csv')
  // Index 1 is the first row under the header. The apostrophe keeps a spreadsheet from running the
  // name as a formula, and the quotes inside the quoted field are doubled. The two empty fields
  // are the missing domain and the missing last booking.
  expect((await savedFiles()[0]?.blob.text())?.split('\n')[1]).toBe(
    `"'=Blank, ""Inc""",owner@blank-studio.test,blank-studio,,2026-03-09,1,1,0,`,
  )

  // Only the filtered search fails. The row found by the quick search must then stand beside the
  // error.
  backend.failNext('GET /platform-admin/tenants')
  await user.click(screen.getByText('Apply filters'))
  expect(await screen.findByText('Failed to load tenants.')).toBeVisible()
  expect(screen.getByText('blank-studio')).toBeVisible()
})

test('disabling needs a reason, and is done even when the reload after it fails', async () => {
  const { user, backend } = await renderApp('/admin/tenants/2', { as: 'admin' })
  await user.click(await screen.findByText('Disable tenant'))
  const dialog = within(await screen.findByRole('dialog'))
  await user.click(dialog.getByText('Disable'))
  expect(await dialog.findByText('Disable reason is required.')).toBeVisible()

  // The disabling itself succeeds and only a read after it fails, so the dialog has to close
  // although the page reports a failed load.
  backend.failNext('GET /platform-admin/tenants/2/notes')
  // The spaces are typed on purpose: the request below must carry the trimmed 'Fraud'.
  await user.type(dialog.getByLabelText('Disable reason'), ' Fraud ')
  await user.click(dialog.getByText('Disable'))
  expect(await screen.findByText('Failed to load tenant.')).toBeVisible()
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  // The array must match in length as well, so this also proves that the earlier press without a
  // reason sent nothing.
  expect(backend.seen('POST /platform-admin/tenants/2/disable')).toMatchObject([{ body: { reason: 'Fraud' } }])

  await user.click(screen.getByText('Try again'))
  await user.click(await screen.findByText('Enable tenant'))
  expect(await screen.findByText('Account: active')).toBeVisible()
})

test('a tenant whose disabling was done without an answer counts as disabled', async () => {
  const { user, backend } = await renderApp('/admin/tenants/2', { as: 'admin' })
  await user.click(await screen.findByText('Disable tenant'))
  await user.type(await screen.findByLabelText('Disable reason'), 'Fraud')
  // The back end carries out the request but its reply never arrives, so the page has to find out
  // that the tenant is disabled.
  backend.loseAnswer('POST /platform-admin/tenants/2/disable')
  await user.click(within(screen.getByRole('dialog')).getByText('Disable'))
  expect(await screen.findByText('Account: disabled')).toBeVisible()
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
})

test('the reason for which a colleague has just disabled a tenant is not replaced unasked', async () => {
  const { user, backend } = await renderApp('/admin/tenants/2', { as: 'admin' })
  await user.click(await screen.findByText('Disable tenant'))
  await user.type(await screen.findByLabelText('Disable reason'), 'On request')
  // Changes the row after the page has loaded it, so the page still offers to disable the tenant.
  backend.store.table('companies').update(2, { disabled: true, disabled_reason: 'Unpaid' })
  await user.click(within(screen.getByRole('dialog')).getByText('Disable'))
  expect(await screen.findByText(/has been disabled meanwhile: Unpaid/)).toBeVisible()
  // Nothing was posted, so the colleague's 'Unpaid' still stands.
  expect(backend.seen('POST /platform-admin/tenants/2/disable')).toEqual([])
})

test('a tenant’s unfinished changes go live only after a question', async () => {
  const { user, backend } = await renderApp('/admin/tenants/1', { as: 'admin' })
  const website = () => backend.store.table('sites').get(1)
  await user.click(await screen.findByText('Republish website'))
  // With nothing unpublished, the first press goes through without a question.
  await waitFor(() => expect(backend.seen('POST /platform-admin/tenants/1/website/republish')).toHaveLength(1))

  backend.store.table('sites').update(1, { settings: { ...website()?.settings, tagline: 'Half a se' } })
  // The button has to be enabled again first, as a click on a disabled one would do nothing.
  await waitFor(() => expect(screen.getByText('Republish website')).toBeEnabled())
  await user.click(screen.getByText('Republish website'))
  expect(await screen.findByText(/changes to the website that are not published yet/)).toBeVisible()
  // The one request is still that of the first press; the second waits for an answer to the
  // question.
  expect(backend.seen('POST /platform-admin/tenants/1/website/republish')).toHaveLength(1)
})

test('a half-written note outlasts a look at another page, and an archived user is enabled after a question', async () => {
  const { user, backend } = await renderApp('/admin/tenants/1', { as: 'admin' })
  await user.type(await screen.findByLabelText(/^Add note/), 'Call back at 3')
  await user.click(screen.getByText('Tickets'))
  await screen.findByLabelText('Company ID')
  // The browser's own back step does not go through the user helper, so act is needed to let React
  // finish its updates.
  act(() => window.history.back())
  expect(await screen.findByLabelText(/^Add note/)).toHaveValue('Call back at 3')

  await user.click(screen.getByLabelText('Enable Victor Hale'))
  await user.click(await screen.findByText('Go back'))
  // "Go back" declines the question, and the user must stay as they were.
  expect(backend.seen('POST /platform-admin/tenants/1/users/18/enable')).toEqual([])
})

test('into a business for which the browser holds no session, the way is a ticket', async () => {
  const { user } = await renderApp('/admin/tenants/2', { as: 'admin' })
  await user.click(await screen.findByText('Get access through a ticket'))
  // The field is already filled with the tenant's id from the path.
  expect(await screen.findByLabelText('Company ID')).toHaveValue('2')
})
