/*
 * Checks what the server itself sends: a product page that reads without scripts, and a tenant's
 * domain that is not answered with the product site.
 */
import { expect, test } from '@playwright/test'

test.describe('without scripts', () => {
  test.use({ javaScriptEnabled: false })

  test('a page of the product site can be read, and the sitemap names it', async ({ page, request }) => {
    await page.goto('/features')
    await expect(page.getByRole('heading', { level: 1 })).toContainText('Run the whole day')
    await expect(page).toHaveTitle(/Platform Features/)
    expect(await (await request.get('/sitemap.xml')).text()).toContain('/features</loc>')
  })
})

test('a tenant’s own domain never gets the product site’s page', async ({ page, baseURL }) => {
  // Swaps just the host name and keeps the port, so the same server has to tell the sites apart by
  // host.
  const answer = await page.goto(`${baseURL?.replace('localhost', 'sunrise-studio.test')}/`)
  expect(await answer?.text()).not.toContain('Grow faster')
})
