/*
 * Launches a site from a template and changes it through the manager's forms: a new page, a theme
 * color, metadata and a chatbot. A visitor is sent at three moments: before republishing, when
 * none of this may show; after it, when all of it must; and after an older checkpoint is restored,
 * when the live site must be as before. The order matters, because the checkpoint is taken before
 * the new page exists.
 */
import { expect, test } from '@playwright/test'
import { enterAs } from './enterAs'
import { expectSound } from './expectSound'
import { registerBusiness } from './registerBusiness'

const OFFERS = { sections: [{ type: 'richText', props: { title: 'Spring offers', body: '<p>Two for one.</p>' } }] }

test('from a template to a live site, and back to an older draft that visitors do not see', async ({
  page,
  browser,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  // Exact names keep 'Title' apart from 'SEO Title' and 'Meta Title', which share the screen.
  const field = (name: string) => page.getByRole('textbox', { name, exact: true })
  // Waits for a message with exactly this text, and so also holds the next step back until the
  // action before it is done.
  const said = (text: string) => expect(page.getByText(text, { exact: true })).toBeVisible()
  const dialog = page.getByRole('dialog')

  await enterAs(page, await registerBusiness(page), '/manager/website/templates')
  const clinic = page.getByRole('group', { name: 'Physiotherapy Clinic' })
  await clinic.getByRole('button', { name: 'Select' }).click()
  await expectSound(page)
  await clinic.getByRole('button', { name: 'Preview', exact: true }).click()
  await dialog.getByRole('button', { name: 'First visit' }).click()
  await expect(dialog).toContainText('Patients often ask')
  await button('Use this template').click()
  await button('Import and publish').click()
  await expect(page.locator('#visual-builder-canvas')).toContainText('Move without thinking about it')

  await page.goto('/manager/website/editor')
  await said('Loaded website data.')
  // Keeps the site as imported, without the page 'Offers'; the last steps return to this state.
  await field('Checkpoint name').fill('As imported')
  await button('Save checkpoint').click()
  await said('Checkpoint saved.')

  await page.getByRole('link', { name: 'Website Manager' }).click()
  await expect(button('Create')).toBeVisible()
  await field('Slug').fill('offers')
  await field('Title').fill('Offers')
  await field('Sort Order').fill('9')
  await field('SEO Title').fill('Offers at our clinic')
  await field('Content JSON').fill(JSON.stringify(OFFERS))
  await button('Create').click()
  await said('Page created. Visitors see it after “Publish” or “Republish”.')

  await button('Theme').click()
  await page.getByLabel('Primary color').fill('#7a1fa2')
  // The preview must carry the new color before it is saved.
  await expect(page.getByTitle('Live preview')).toHaveAttribute('srcdoc', /--primary:#7a1fa2/)
  await button('Save overrides').click()
  await said('Theme overrides saved.')
  await button('close').click()

  await field('Meta Title').fill('Physiotherapy in Toronto')
  await field('Meta Description').fill('We get you moving.')
  await page.getByRole('form', { name: 'SEO & Metadata' }).getByRole('button', { name: 'Save', exact: true }).click()
  await said('SEO settings saved')

  await page.getByLabel('Enable chatbot on your website').check()
  await field('Assistant name').fill('Nia')
  await field('Greeting text').fill('Where does it hurt?')
  await button('Save chatbot settings').click()
  await said('Chatbot settings saved.')

  // Looks at the site between saving and republishing, when the edits are still a draft.
  const visitor = await browser.newPage()
  const offersLink = visitor.getByRole('banner').getByRole('link', { name: 'Offers' })
  await visitor.goto(await field('Public URL').inputValue())
  await expect(visitor.getByRole('heading', { level: 1 })).toHaveText('Move without thinking about it')
  // A count of zero would also hold for a page that has not drawn yet, so the heading is awaited
  // first.
  await expect(offersLink).toHaveCount(0)
  await visitor.close()

  await button('Republish').click()
  await said('Site published.')
  // Read while this screen is open, because the second look at the site happens from the editor,
  // after the page has moved on.
  const site = await field('Public URL').inputValue()

  /** In a browser of its own each time, which has nothing of the site in its caches. */
  async function expectLaunchedSite() {
    const guest = await browser.newPage()
    await guest.goto(site)
    await expect(guest).toHaveTitle('Physiotherapy in Toronto')
    await expect(guest.locator('meta[property="og:description"]')).toHaveAttribute('content', 'We get you moving.')
    // The saved color #7a1fa2 in decimal: 7a is 122, 1f is 31 and a2 is 162.
    await expect(guest.getByRole('link', { name: 'Book an assessment' })).toHaveCSS(
      'background-color',
      'rgb(122, 31, 162)',
    )
    await guest.getByRole('banner').getByRole('link', { name: 'Offers' }).click()
    await expect(guest.getByText('Two for one.')).toBeVisible()
    // The page's own SEO title must take over from the site's meta title seen on arrival.
    await expect(guest).toHaveTitle(/Offers at our clinic/)
    await guest.getByRole('button', { name: /chat|Nia/i }).click()
    await expect(guest.getByText('Where does it hurt?')).toBeVisible()
    await guest.close()
  }
  await expectLaunchedSite()

  await page.goto('/manager/website/editor')
  // Seeing the page listed first gives its absence after the restore a meaning.
  await expect(button('Offers')).toBeVisible()
  await page.getByRole('group', { name: 'As imported' }).getByRole('button', { name: 'Restore' }).click()
  // The first 'Restore' only opens the dialog; this one confirms it.
  await dialog.getByRole('button', { name: 'Restore' }).click()
  // Five is the number of imported pages; 'Offers' would have been the sixth.
  await said('Checkpoint restored (5 pages).')
  await expect(button('Offers')).toHaveCount(0)
  // Restoring changes the draft alone, so a guest still finds the offers, the color and the chat.
  await expectLaunchedSite()
})
