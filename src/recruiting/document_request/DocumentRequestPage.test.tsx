/*
 * Drives the candidate's document request page through the rendered app, with a test back end
 * whose calls can be inspected or dropped. Each upload case chooses files, presses the button and
 * waits for a notice before it checks what must be absent, since an absence check made too early
 * would pass for nothing. The last cases only open links that take no files.
 */
import { screen, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

/**
 * Must match the form's success notice word for word. The absence check would pass unnoticed if
 * the two wordings drifted apart.
 */
const RECEIVED = 'Upload received. Your document will be reviewed shortly.'
/**
 * The content is a single character, so the tests tell files apart by name alone.
 */
const files = (...names: string[]) => names.map((name) => new File(['x'], name))

test('a refused file is named and the others stay; nothing is called received when all were refused', async () => {
  // Signed in on purpose: the header check at the end of this test means something only when there
  // is a session whose authorization could have been sent.
  const { user, backend } = await renderApp('/document-request/demo-documents', { as: 'manager' })
  await user.upload(await screen.findByLabelText('Select files'), files('song.mp3'))
  await user.click(screen.getByText('Upload documents'))
  await screen.findByText(/^song.mp3: This file type is not accepted/)
  expect(screen.queryByText(RECEIVED)).toBeNull()

  // One of these two is refused, so refused.length < files.length is 1 < 2 and the success notice
  // appears beside the refusal.
  await user.upload(screen.getByLabelText('Select files'), files('signed.pdf', 'tool.exe'))
  await user.click(screen.getByText('Upload documents'))
  expect(await within(await screen.findByLabelText('Your uploads')).findByText('signed.pdf')).toBeVisible()
  expect(screen.getByText(RECEIVED)).toBeVisible()
  expect(screen.getByText(/^tool.exe: /)).toBeVisible()
  expect(backend.seen('POST */upload')[0]?.headers).not.toHaveProperty('authorization')
})

test('a failed upload keeps the chosen files, and a failed reload does not call the next one failed', async () => {
  const { user, backend } = await renderApp('/document-request/demo-documents')
  await user.upload(await screen.findByLabelText('Select files'), files('signed.pdf'))
  backend.dropNext('POST */upload')
  await user.click(screen.getByText('Upload documents'))
  await screen.findByText(/^No answer came/)

  await user.click(screen.getByText('Upload documents'))
  // Set up before the click that follows, so that the next read of the request fails while the
  // upload itself is answered.
  backend.dropNext('GET /api/document-requests/*')
  await user.click(await screen.findByText('Do it again'))
  await screen.findByText('Unable to load document request.')
  expect(screen.getByText(RECEIVED)).toBeVisible()
  expect(screen.queryByText(/^No answer came/)).toBeNull()
})

test('a blocked file asks for another until one is sent', async () => {
  const { user } = await renderApp('/document-request/demo-documents-returned')
  expect(await screen.findByText(/Please upload a different file/)).toBeVisible()
  await user.upload(screen.getByLabelText('Select files'), files('insurance.pdf'))
  await user.click(screen.getByText('Upload documents'))
  // The count comes from the reloaded uploads, so waiting for it proves that the new list is in
  // place before the blocked notice is checked to be gone.
  await screen.findByText(/We've received 3 files/)
  expect(screen.queryByText(/Please upload a different file/)).toBeNull()
})

// The expiry pattern wants a digit after "on", so the page's fallback wording "an earlier date"
// would fail it.
test.each([
  ['demo-documents-expired', /This upload link expired on \d/, 'Link expired'],
  ['demo-documents-closed', /marked as completed/, 'Uploads disabled'],
])('%s takes no files', async (token, notice, chip) => {
  await renderApp(`/document-request/${token}`)
  expect(await screen.findByText(notice)).toBeVisible()
  expect(screen.getByText(chip)).toBeVisible()
  expect(screen.getByLabelText('Select files')).toBeDisabled()
})
