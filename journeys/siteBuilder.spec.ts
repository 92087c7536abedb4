/*
 * Builds a site in the visual builder for a newly registered business, and compares what the owner
 * edits with what a visitor gets. The first journey publishes once, then changes two pages, one
 * saved by hand and one by autosave, and reloads both sides: the owner finds the draft, the
 * visitor the published state. The second checks that leaving with unsaved edits asks first. Both
 * register a business of their own, so their edits do not meet.
 */
import { expect, test } from '@playwright/test'
import { enterAs } from './enterAs'
import { expectSound } from './expectSound'
import { registerBusiness } from './registerBusiness'

const PICTURE = '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 3"><path d="M0 0h4v3H0z" fill="#dfe9e4"/></svg>'

test('a new business builds and publishes its site, and goes on with a draft that visitors do not see', async ({
  page,
  browser,
}) => {
  const canvas = page.locator('#visual-builder-canvas')
  const frameNames = canvas.locator('button[aria-pressed]')
  // A frame's name begins with its position, so the same block needs another name after a move, a
  // copy or a deletion.
  const frame = (name: string) => canvas.getByRole('group', { name, exact: true })
  const editor = page.getByRole('region', { name: /^Simple editor/ })
  // Matches closed cards only, so a click opens a card and cannot close one that is already open.
  const card = (name: RegExp) => page.getByRole('button', { name, expanded: false })
  const openPage = (name: RegExp) => page.getByRole('list', { name: 'Pages' }).getByRole('button', { name }).click()

  // Adding a block opens its editor, which is closed again before the next step works on the
  // canvas.
  async function addBlock(label: string) {
    await page.getByRole('button', { name: label, exact: true }).press('Enter')
    await editor.getByRole('button', { name: 'Close' }).press('Enter')
  }

  await enterAs(page, await registerBusiness(page), '/manage/website/builder')
  await expect(page.getByText('Starter pages created. ✔')).toBeVisible()
  await expect(canvas).toContainText('Our story')
  await expectSound(page)

  await frame('1. Hero').click()
  await editor.getByRole('textbox', { name: 'Heading', exact: true }).fill('Welcome to Noor’s')
  const file = { name: 'banner.svg', mimeType: 'image/svg+xml', buffer: Buffer.from(PICTURE) }
  await editor.getByLabel('Background image file').setInputFiles(file)
  // Matches only a picture served from the media address, so the upload must have been stored
  // before the locator finds it.
  const banner = 'img[src*="/api/website/media/file/"]'
  const picture = await canvas.locator(banner).getAttribute('src')
  await expect(canvas).toContainText('Welcome to Noor’s')
  await editor.getByRole('button', { name: 'Close' }).click()
  await page.getByRole('button', { name: 'Publish', exact: true }).first().click()
  await expect(page.getByRole('status').getByText('Site published with your latest edits ✔')).toBeVisible()

  const site = (await page.getByRole('link', { name: 'View live' }).getAttribute('href')) ?? ''
  // A page from the browser itself gets its own context, without the owner's session.
  const visitor = await browser.newPage()
  await visitor.goto(site)
  await expect(visitor.getByRole('heading', { level: 1 })).toHaveText('Welcome to Noor’s')
  await expect(visitor.locator(banner)).toHaveAttribute('src', picture ?? '')

  // The home page, by keyboard, saved by hand.
  await card(/^Sections/).press('Enter')
  await card(/^Add new blocks/).press('Enter')
  await addBlock('Add FAQ')
  // From Hero, Hero split, FAQ the move gives Hero, FAQ, Hero split; the copy then makes it Hero,
  // FAQ, FAQ, Hero split, which is why the frame to delete is number 4.
  await frame('3. FAQ').getByRole('button', { name: 'Move up' }).press('Enter')
  await frame('2. FAQ').getByRole('button', { name: 'Duplicate' }).press('Enter')
  await frame('4. Hero split').getByRole('button', { name: 'Delete' }).press('Enter')
  await page.keyboard.press('Control+z')
  await expect(frameNames).toHaveText(['1. Hero', '2. FAQ', '3. FAQ', '4. Hero split'])
  // Redo takes Hero split away again, so three frames are saved, the three expected after the
  // reload.
  await page.keyboard.press('Control+Shift+z')
  await page.keyboard.press('Control+s')
  await expect(page.getByText('Saved', { exact: true })).toBeVisible()

  // A second page, saved by itself.
  await card(/^Pages$/).click()
  await openPage(/^About/)
  await page.getByRole('switch', { name: 'Autosave' }).check()
  await addBlock('Add CTA')
  await frame('2. CTA').getByRole('button', { name: 'Move up' }).click()
  // Waits for the save that has the CTA before the text. A save sent between adding and moving the
  // block has them the other way round and does not match.
  const lastSave = (
    await page.waitForRequest(
      (request) => request.method() === 'PUT' && /"cta".*"richText"/.test(request.postData() ?? ''),
    )
  ).response()
  expect((await lastSave)?.ok()).toBe(true)
  await expect(page.getByText('Autosaved', { exact: true })).toBeVisible()

  // Reloading drops what the builder holds in memory, so the frames below come from what was
  // saved.
  await page.reload()
  await expect(frameNames).toHaveText(['1. Hero', '2. FAQ', '3. FAQ'])
  await card(/^Pages$/).click()
  await openPage(/^About/)
  await expect(frameNames).toHaveText(['1. CTA', '2. Rich text'])

  await visitor.reload()
  await expect(visitor.getByRole('heading', { name: 'Our story' })).toBeVisible()
  // Two sections is the home page as published; the draft has three by now.
  await expect(visitor.locator('main .page-scope > div > section')).toHaveCount(2)
  await visitor.close()
})

test('the browser’s Back asks before it leaves unsaved edits', async ({ page }) => {
  const frameNames = page.locator('#visual-builder-canvas button[aria-pressed]')
  await enterAs(page, await registerBusiness(page), '/manager/website/editor')
  await page.getByText('Open Visual Builder').click()
  await expect(frameNames).toHaveText(['1. Hero', '2. Hero split'])
  await page.getByTitle('Delete').first().click()

  // Goes back from inside the page, because page.goBack() would wait for a navigation that the
  // question holds up.
  await page.evaluate(() => history.back())
  await page.getByRole('button', { name: 'Keep editing' }).click()
  // Asking a second time shows that 'Keep editing' left the edits in place and still unsaved.
  await page.evaluate(() => history.back())
  await page.getByRole('button', { name: 'Save changes' }).click()
  await expect(page.getByText('Open Visual Builder')).toBeVisible()

  // Opens the builder anew from the history, where the deletion must have survived.
  await page.goForward()
  await expect(frameNames).toHaveText(['1. Hero split'])
})
