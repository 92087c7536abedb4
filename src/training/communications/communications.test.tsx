/*
 * Runs the communications pages in the whole app against a fake backend. The tests mostly follow
 * uploaded files: which are kept, which are deleted, and what happens when a request fails, is
 * slow or outlives its editor. Backend calls are made to fail or wait in advance, and the tests
 * then count the requests seen and look into the stored tables. The last two cover audiences and
 * what an employee may see.
 */
import { cleanup, screen, waitFor, within } from '@testing-library/react'
import type { UserEvent } from '@testing-library/user-event'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

const UPLOADS = '/manager/communications/uploads'
const textFile = (name: string) => new File(['Doors close at six.'], name, { type: 'text/plain' })
/**
 * Waits for the card, which is labelled by its title, and limits later queries to it.
 */
const card = async (title: string) => within(await screen.findByLabelText(title))

/**
 * The create button is disabled until the lists have loaded, so a known card is awaited before the
 * click.
 */
async function newAnnouncement(user: UserEvent) {
  await card('Water is off on Thursday morning')
  await user.click(screen.getByText('New announcement'))
  return within(await screen.findByRole('dialog'))
}

test('an announcement needs an audience, and is saved with the attachment that replaced the first', async () => {
  const { user, backend } = await renderApp('/manager/communications', { as: 'manager' })
  const editor = await newAnnouncement(user)
  await user.type(editor.getByLabelText('Title'), 'Early close')
  await user.type(editor.getByLabelText('Message'), 'At six.')
  await user.upload(editor.getByLabelText('Upload attachment'), textFile('first.txt'))
  await editor.findByText('first.txt')

  // Must be set before the upload that it should refuse.
  backend.failNext(`POST ${UPLOADS}`, 413, { error: 'Too large.' })
  await user.upload(editor.getByLabelText('Replace attachment'), textFile('huge.txt'))
  await editor.findByText('Too large.')
  // The refused replacement never took the place of first.txt, so nothing may have been deleted
  // yet.
  expect(backend.seen(`DELETE ${UPLOADS}/*`)).toHaveLength(0)

  await user.upload(
    editor.getByLabelText('Replace attachment'),
    new File(['%PDF'], 'second.pdf', { type: 'application/pdf' }),
  )
  await editor.findByText('second.pdf')
  // Everything but the audience is filled in, so this is the one complaint left.
  await user.click(editor.getByText('Save'))
  await editor.findByText('Choose at least one department or employee audience.')

  await user.click(editor.getByLabelText('Departments'))
  await user.click(await screen.findByRole('option', { name: 'Salon' }))
  // The double click checks that a second click during the save sends no second request, hence the
  // single POST expected below.
  await user.dblClick(editor.getByText('Save'))
  expect((await card('Early close')).getByText('second.pdf')).toBeVisible()
  expect(backend.seen('POST /manager/communications/announcements')).toHaveLength(1)
  // Looks at what is stored, not at the screen: the replaced file must be gone there and the
  // attached one still present.
  const names = backend.store
    .table('stored_files')
    .list()
    .map(({ name }) => name)
  expect(names).toContain('second.pdf')
  expect(names).not.toContain('first.txt')
})

test('an upload that outlives its editor is deleted and enters no other form', async () => {
  const { user, backend } = await renderApp('/manager/communications', { as: 'manager' })
  const first = await newAnnouncement(user)
  // Holds back the upload's answer so that the editor can be cancelled while the upload is still
  // running.
  const release = backend.holdNext(`POST ${UPLOADS}/*/local`)
  await user.upload(first.getByLabelText('Upload attachment'), textFile('late.txt'))
  await user.click(first.getByText('Cancel'))
  // A second editor is open before the answer is released, giving the late file a wrong form that
  // it could end up in.
  await newAnnouncement(user)
  release()
  await waitFor(() => expect(backend.seen(`DELETE ${UPLOADS}/*`)).toHaveLength(1))
  // Checked only after the delete was seen. Any earlier, the name could be missing just because
  // the upload had not finished.
  expect(screen.queryByText('late.txt')).toBeNull()
})

test('a file stays when the page is left while its save runs, and goes with Cancel after a refused save', async () => {
  const { user, backend } = await renderApp('/manager/communications', { as: 'manager' })
  const SAVE = 'PATCH /manager/communications/announcements/*'
  // Stops right after clicking Save, so each caller decides how that save turns out.
  async function attach(name: string) {
    await user.click(await screen.findByLabelText('Edit Welcome, Nora'))
    const editor = within(await screen.findByRole('dialog'))
    await user.upload(editor.getByLabelText('Upload attachment'), textFile(name))
    await editor.findByText(name)
    await user.click(editor.getByText('Save'))
    return editor
  }

  backend.failNext(SAVE, 400, { error: 'Not today.' })
  const refused = await attach('refused.txt')
  await refused.findByText('Not today.')
  await user.click(refused.getByText('Cancel'))
  // The refused save left the file unattached, so cancelling has to delete it.
  await waitFor(() => expect(backend.seen(`DELETE ${UPLOADS}/*`)).toHaveLength(1))

  const release = backend.holdNext(SAVE)
  await attach('kept.txt')
  await waitFor(() => expect(backend.seen(SAVE)).toHaveLength(2))
  // Index 1 is the second save, since the refused one was recorded first.
  expect(backend.seen(SAVE)[1]?.body).toMatchObject({ title: 'Welcome, Nora', is_published: true })
  // Unmounts the app while the save is still held, which stands for leaving the page.
  cleanup()
  release()
  // A function, so that each retry of waitFor reads the row afresh and can notice the finished
  // save.
  const saved = () => backend.store.table('communications').find(({ title }) => title === 'Welcome, Nora')
  await waitFor(() => expect(backend.store.table('stored_files').get(saved()?.file_id)?.name).toBe('kept.txt'))
  // Still the one delete from the refused file; kept.txt must not have added another.
  expect(backend.seen(`DELETE ${UPLOADS}/*`)).toHaveLength(1)
})

test('an employee who has left keeps their name in an audience that is edited', async () => {
  const { user } = await renderApp('/manager/communications', { as: 'manager' })
  await card('Water is off on Thursday morning')
  await user.click(screen.getByText('Shared Files'))
  await user.click(await screen.findByLabelText('Edit Cleaning the treatment rooms'))
  // Reads the name inside the dialog, so a mention on the card behind it cannot satisfy the check.
  expect(within(await screen.findByRole('dialog')).getByText('Victor Hale')).toBeVisible()
})

test('an employee sees only what is published to them, and cannot open a blocked file', async () => {
  await renderApp('/employee/communications', { as: 'employee' })
  expect((await card('Water is off on Thursday morning')).getByRole('button', { name: 'Download' })).toBeEnabled()
  expect((await card('Supplier price list')).getByRole('button', { name: 'Blocked by scan' })).toBeDisabled()
  // The two cards above were awaited first, so the lists have loaded and an absent title really
  // means that it is not shown.
  for (const title of ['New colour line arrives', 'Summer party', 'Winter opening hours'])
    expect(screen.queryByText(title)).toBeNull()
})
