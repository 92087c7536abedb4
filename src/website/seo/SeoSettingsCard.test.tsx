/*
 * Drives the SEO card through the whole manager screen against a test backend, and checks both
 * what the user sees and what is sent. The first test follows one form through a theme save, a
 * refused address, a failed save and a slow one. The second covers a save without edits and
 * structured data that is not valid JSON. The steps of each test build on one another, so their
 * order matters.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

const SAVE = 'PUT /admin/website/settings'
/**
 * Anchored at the start only, so text may follow. The shorter notice "SEO settings saved" is
 * looked up as a full string and does not match this one.
 */
const DRAFT = /^SEO settings saved as draft/

/**
 * Queries go through `card` because other parts of the screen have save buttons too.
 */
async function openCard(as: 'manager' | 'blank') {
  const app = await renderApp('/manager/website', { as })
  const card = within(await screen.findByLabelText('SEO & Metadata'))
  // `clear` leaves the focus in the field, and `paste` writes to whatever has the focus, so the
  // order counts.
  async function fillIn(label: string, text: string) {
    await app.user.clear(card.getByLabelText(label))
    await app.user.paste(text)
  }
  return { ...app, card, fillIn, save: () => app.user.click(card.getByText('Save')) }
}

test('a save is a draft, sent once, and keeps what is typed through a failure, a theme save and its own wait', async () => {
  const { user, backend, card, fillIn, save } = await openCard('blank')
  // 130 characters exceed both the advised 60 and the limit of 120: the advice stops at 0, and the
  // body below holds 120.
  await fillIn('Meta Title', 'x'.repeat(130))
  expect(card.getByText('Recommended under 60 characters (0 remaining)')).toBeVisible()
  await fillIn('Meta verification token', '<meta name="google-site-verification" content="token" />')
  await user.click(card.getByLabelText('Include structured data (schema.org)'))
  // Saving the theme in between must not reset the unsaved SEO fields, which the last request
  // still has to contain.
  await user.click(screen.getByText('Save Theme'))
  await screen.findByText('Settings saved.')

  // A plain http address is refused in the card. The upload then replaces it, which lets the next
  // save reach the backend.
  await fillIn('Open Graph Image URL', 'http://a.test/a.png')
  await save()
  expect(card.getByText('Open Graph image must be a valid https:// URL.')).toBeVisible()
  await user.upload(card.getByLabelText('Upload OG image'), new File(['x'], 'a.png', { type: 'image/png' }))
  await screen.findByText('Open Graph image uploaded')
  backend.failNext(SAVE, 422, { message: 'Not today.' })
  await save()
  await screen.findByText('Not today.')

  // Holds the answer back, so that the typing and the Enter key fall into the time when the save
  // is still running.
  const release = backend.holdNext(SAVE)
  await save()
  await user.type(card.getByLabelText('Meta Keywords'), 'late{Enter}')
  release()
  await screen.findByText('SEO settings saved')
  // The theme save, the failed save and the held one make three; Enter during the wait adds none.
  expect(backend.seen(SAVE)).toHaveLength(3)
  // The keywords are still empty here, since "late" was typed after this request had left.
  expect(backend.seen(SAVE).at(-1)?.body).toMatchObject({
    _publish_now: false,
    favicon_url: null,
    seo: {
      metaTitle: 'x'.repeat(120),
      metaKeywords: '',
      ogImage: expect.stringMatching(/^http.*\/api\/website\/media\//),
      googleSiteVerification: 'token',
      googleDnsVerification: null,
      structuredData: { '@type': 'LocalBusiness', url: 'http://localhost:3000/blank-studio' },
    },
  })
  // The answer must not overwrite what was typed while it was awaited.
  expect(card.getByLabelText('Meta Keywords')).toHaveValue('late')
  expect(card.getByText(DRAFT)).toBeVisible()
})

test('saving untouched changes nothing, and invalid JSON stays in its field with the reason', async () => {
  const { user, backend, card, save } = await openCard('manager')
  expect(await card.findByText(/^Your home page has its own title and description/)).toBeVisible()
  await save()
  await screen.findByText('SEO settings saved')
  expect(screen.queryByText('Draft changes pending')).toBeNull()
  // The short form has no field for opening hours, so a save that rebuilt the data from it would
  // lose them.
  expect(backend.store.table('sites').get(1)?.settings.seo?.structuredData).toHaveProperty('openingHours')
  await user.click(screen.getByText('Republish'))
  await waitFor(() => expect(card.queryByText(DRAFT)).toBeNull())

  // Counted before the invalid input, to show at the end that it sent nothing.
  const sent = backend.seen(SAVE).length
  const raw = card.getByLabelText<HTMLTextAreaElement>('Structured data (JSON-LD)')
  await user.clear(raw)
  // Once emptied, the field holds generated JSON again, so the comma typed next lands after a
  // complete object and makes it invalid.
  expect(JSON.parse(raw.value)).toMatchObject({ name: 'Sunrise Studio' })
  await user.type(raw, ',')
  await save()
  expect(raw).toHaveAccessibleDescription(/^Structured data must be valid JSON\. \w/)
  // The invalid text stays as typed, so the user can correct it.
  expect(raw.value).toMatch(/},$/)
  expect(backend.seen(SAVE)).toHaveLength(sent)
})
