/*
 * Exercises the company profile page through the rendered app against a test backend. A test opens
 * a page address as some user, acts on labels and visible texts, and then checks the screen, the
 * requests the backend has seen or the rows in its store. Steps within a test build on each other:
 * a slug must be stored before its public page is checked, and a colleague's change must come
 * after the page has loaded. Waiting for a text also makes sure that the request behind it has
 * ended before the next step.
 */
import { BLANK_ID, SUNRISE_ID } from '@sandbox/business/companies'
import { changeCheckoutRules } from '@sandbox/settings/data'
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'

test('a new tenant is asked for its profile, takes a free slug, and keeps it through the next save', async () => {
  const { user, backend } = await renderApp('/admin/CompanyProfile', {
    as: 'blank',
    // Without a stored slug the page offers "Set Slug" and saves the first one without the
    // question that a later change brings.
    prepare: ({ store }) => store.table('companies').update(BLANK_ID, { slug: '' }),
  })
  await user.click(await screen.findByText('Let’s do it'))
  // Typed in small letters and without the space, to show that the field's format turns it into
  // the "M5J 2N8" expected in the store below.
  await user.type(screen.getByLabelText(/^Postal Code/), 'm5j2n8')
  await user.click(screen.getByText('Payroll Settings (optional)'))
  await user.click(await screen.findByLabelText('Business Number (BN)'))
  // Pasting gives the field the whole account at once. Its digits are 1234567890001, of which the
  // first nine, 123456789, are kept.
  await user.paste('12345 6789 RP0001')

  // Leaving the field with Tab comes before the wait for the verdict. The old text is cleared
  // first, as the paste would otherwise be added to it.
  async function trySlug(slug: string, verdict: string) {
    await user.clear(screen.getByLabelText('Company Slug'))
    await user.paste(slug)
    await user.tab()
    expect(await screen.findByText(verdict)).toBeVisible()
  }
  await trySlug('pricing', 'This slug is already taken.')
  // No request was made for "pricing", so the page refused it by itself. The check has to stand
  // before the next slug, which may ask the backend.
  expect(backend.seen('GET /api/company/check-slug')).toEqual([])
  await trySlug('sunrise-studio', 'This slug is already taken.')
  // The refused slug is still in the field, so the button must answer with a message instead of
  // storing it.
  await user.click(screen.getByText('Set Slug'))
  expect(screen.getByText('Please choose an available slug before saving.')).toBeVisible()
  await trySlug('Салон', 'Use the letters a–z and digits.')
  // One name covers several conversions: the accent goes, the Persian digits become 24, signs and
  // spaces between words become single hyphens, and the space at the end leaves none. The store
  // shows the result, "fresh-cafe-s-start-24".
  await trySlug('Fresh & Café’s Start ۲۴ ', '✅ This slug is available!')
  await user.click(screen.getByText('Set Slug'))
  // The label changes once the page knows the stored slug. The button is disabled because the
  // field now holds that same slug.
  expect(await screen.findByText('Update Slug')).toBeDisabled()

  // A slug alone is not enough for a public page: this tenant's site has no pages to show, so the
  // warning is expected.
  await user.click(screen.getByText('Check public page'))
  expect(await screen.findByText(/^Public page not found/)).toBeVisible()
  await user.click(screen.getByText('Save Company Profile'))
  await screen.findByText('Company profile saved successfully.')
  // The page was loaded with an empty slug, and the profile is saved after the slug. The row must
  // still hold the new slug, so the second save may not write the old one back.
  expect(backend.store.table('companies').get(BLANK_ID)).toMatchObject({
    slug: 'fresh-cafe-s-start-24',
    address_zip: 'M5J 2N8',
    business_number: '123456789',
  })
  // One form is created in the whole run, although the page has saved twice.
  expect(backend.seen('POST /api/website/forms')).toHaveLength(1)
})

test('a department is added, renamed after a failure that keeps the typing, and removed', async () => {
  const { user, backend } = await renderApp('/manager/CompanyProfile', { as: 'blank' })
  await screen.findByText('No departments yet.')
  // The name is still empty here, so the form has to stop with its own message and add nothing.
  await user.click(screen.getByText('Add'))
  expect(await screen.findByText('Department name is required.')).toBeVisible()
  await user.type(screen.getByLabelText(/^Department Name/), 'Uptown{Enter}')

  await user.click(await screen.findByLabelText('Edit Uptown'))
  // This must be set before Enter is pressed, as it applies to the next matching request.
  backend.failNext('PUT /api/departments/*')
  // Nothing is clicked first: the edit form focuses its name field, so the keys land behind
  // "Uptown".
  await user.keyboard(' East{Enter}')
  expect(await screen.findByText('Failed to update department.')).toBeVisible()
  // The second Enter sends what is still in the field. Had the failure cleared or reset it, no
  // "Uptown East" would appear below.
  await user.keyboard('{Enter}')

  await user.click(await screen.findByLabelText('Delete Uptown East'))
  // The dialog's button stays disabled while the members load, so the click has to wait for this
  // text.
  await screen.findByText('No employee belongs to it.')
  // The row behind the dialog has a "Delete" button too, so the selector keeps the search inside
  // the dialog.
  await user.click(screen.getByText('Delete', { selector: '[role=dialog] *' }))
  await waitFor(() => expect(screen.getByText('No departments yet.')).toBeVisible())
})

test('a save leaves what a colleague has changed since, and says that a typed slug was not part of it', async () => {
  const { user, backend } = await renderApp('/manager/CompanyProfile', { as: 'manager' })
  await user.type(await screen.findByLabelText(/^Phone/), '1')
  await user.type(screen.getByLabelText('Company Slug'), '-2')
  // The change reaches the backend after the page has loaded its copy, so the open form knows
  // nothing of it when it saves.
  changeCheckoutRules(backend, SUNRISE_ID, { enable_stripe_payments: false })
  await user.click(screen.getByText('Save Company Profile'))
  await screen.findByText(/^Company profile saved, but not the new slug “.*-2”/)
  // The request must carry the colleague's value although this user never touched that field.
  expect(backend.seen('PUT /admin/company-profile')[0]?.body).toMatchObject({ enable_stripe_payments: false })
  expect(screen.getByText('your site’s pages and footer')).toHaveAttribute('href', '/manage/website/builder')
})

test('another address is taken only after a look at the links that end with the old one', async () => {
  const { user, backend } = await renderApp('/manager/CompanyProfile', { as: 'manager' })
  await user.type(await screen.findByLabelText('Company Slug'), '-2')
  await user.click(screen.getByText('Update Slug'))
  // The page and the dialog both have an "Update Slug" button, so the second click is looked up
  // within the dialog.
  const question = within(await screen.findByRole('dialog', { name: 'Change your address?' }))
  // While the question is open, nothing may have been sent yet.
  expect(backend.seen('PATCH /admin/company-profile')).toEqual([])
  await user.click(question.getByText('Update Slug'))
  await screen.findByText('Company slug updated.')
})

test('a typed profile is left only after a question', async () => {
  const { user } = await renderApp('/manager/CompanyProfile', { as: 'manager' })
  await user.type(await screen.findByLabelText(/^Phone/), '1')
  // The form has a website field as well, so the selector asks for the link.
  await user.click(screen.getByLabelText('Website', { selector: 'a' }))
  await user.click(await screen.findByText('Keep editing'))
  expect(location.pathname).toBe('/manager/CompanyProfile')
  // Choosing to stay does not switch the question off: the second attempt has to bring it up
  // again.
  await user.click(screen.getByLabelText('Website', { selector: 'a' }))
  await user.click(await screen.findByText('Leave'))
  await waitFor(() => expect(location.pathname).toBe('/manager/website-pages'))
})

test('what visitors write goes to whole addresses only', async () => {
  const { user, backend } = await renderApp('/manager/CompanyProfile', { as: 'manager' })
  const recipients = await screen.findByLabelText(/^Notify emails/)
  // The semicolon leaves the text as one piece between commas, and that piece is not a whole
  // address.
  await user.type(recipients, 'maya@demo.test; front@demo.test')
  await user.click(screen.getByText('Save contact recipients'))
  expect(await screen.findByText('Write whole e-mail addresses with commas between them.')).toBeVisible()
  await user.clear(recipients)
  // The Arabic comma is accepted, because the field turns it into a Latin one before the list is
  // checked and sent.
  await user.type(recipients, 'maya@demo.test، front@demo.test')
  await user.click(screen.getByText('Save contact recipients'))
  await screen.findByText('Contact form recipients updated.')
  // The list has exactly one entry, so the refused text was never sent.
  expect(backend.seen('PUT /api/website/forms/*')).toMatchObject([
    { body: { notify_emails: 'maya@demo.test, front@demo.test' } },
  ])
})
