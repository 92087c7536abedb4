/*
 * Follows a new product from its creation to the delivery of an order, as the manager sees it. The
 * sale itself is made by `buyTwo` through the public checkout, outside the browser, so the page
 * has to fetch stock and orders afresh afterwards. The product's and the buyer's names carry the
 * time of the run, and the later steps find their rows by them.
 */
import { type APIRequestContext, expect, type Page, test } from '@playwright/test'
import { demoSession } from '../scripts/demoSession'
import { enterAs, SANDBOX } from './enterAs'
import { expectSound } from './expectSound'

const NAME = `Linen towel ${Date.now()}`
const BUYER = `Ida Voss ${Date.now()}`
const PICTURE =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><circle cx="4" cy="4" r="3" fill="teal"/></svg>'

/** A guest, so that the demo client's orders stay as other journeys know them. */
async function buyTwo(request: APIRequestContext) {
  const { token } = await demoSession(SANDBOX, 'manager@demo.test')
  const listed = await request.get(`${SANDBOX}/inventory/products`, { headers: { Authorization: `Bearer ${token}` } })
  // The product's number is not known from the page, so it is looked up by its unique name. The
  // product must therefore have been created before this runs.
  const product = ((await listed.json()) as { id: number; name: string }[]).find(({ name }) => name === NAME)
  const data = {
    client_name: BUYER,
    client_email: 'ida.voss@example.test',
    items: [{ type: 'product', product_id: product?.id, quantity: 2 }],
    delivery_method: 'shipping',
    shipping: {
      name: BUYER,
      address1: '4 Elm Street',
      city: 'Ottawa',
      region: 'ON',
      postal_code: 'K1P 5E4',
      country: 'CA',
    },
  }
  const { url } = await (await request.post(`${SANDBOX}/public/sunrise-studio/checkout/session`, { data })).json()
  // Paying is a form post to the checkout's address. Redirects are not followed, so that the 303
  // itself can be checked instead of the page it leads to.
  expect((await request.post(url, { form: { action: 'pay' }, maxRedirects: 0 })).status()).toBe(303)
}

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

test('a new product is sold, packed, labeled, shipped and delivered, and its history shows the sale', async ({
  page,
  request,
}) => {
  test.slow()
  await enterAs(page, 'manager', '/manager/advanced-management')
  await page.getByRole('tab', { name: 'Products', exact: true }).click()
  await button(page, 'Add Product').click()
  await page.getByRole('textbox', { name: 'Name' }).fill(NAME)
  await page.getByRole('textbox', { name: 'Price' }).fill('18.50')
  await page.getByRole('textbox', { name: 'Quantity on hand' }).fill('5')
  await expectSound(page)
  await button(page, 'Create').click()
  await button(page, `Images of ${NAME}`).click()
  // The picture is handed over from memory, so no file is needed on disk.
  await page
    .getByLabel('Upload image')
    .setInputFiles({ name: 'towel.svg', mimeType: 'image/svg+xml', buffer: Buffer.from(PICTURE) })
  await expect(page.getByAltText('towel.svg')).toBeVisible()
  await button(page, 'Close').click()

  await buyTwo(request)
  await button(page, `Stock history of ${NAME}`).click()
  // Newest first: the sale of two, then the opening stock of five. The list must hold exactly
  // these two, so a sale booked twice would fail.
  await expect(page.getByRole('list', { name: 'Stock movements' }).getByRole('listitem')).toHaveText([
    /^-2Sale/,
    /^\+5/,
  ])

  // The order was made outside this page, which is loaded again before its orders are opened.
  await page.reload()
  await page.getByRole('tab', { name: 'Product Orders' }).click()
  await page.getByRole('row', { name: BUYER }).getByText('View').click()
  await page.getByRole('tab', { name: 'Actions' }).click()
  // The double click checks that a second press does not carry the order past 'Packed'; further
  // presses of this same button advance it in the loop below.
  await button(page, 'Apply action').dblclick()
  await expect(page.getByText('Fulfillment: Packed')).toBeVisible()

  await button(page, 'Refresh rates').click()
  // Doubled again, this time on a button that buys something, and the order must still end with
  // its label created.
  await button(page, 'Buy label').dblclick()
  await expect(page.getByText('Status: Label created')).toBeVisible()
  // The label's address is fetched directly, which shows that the link leads to something without
  // opening a new tab.
  await expect(await request.get(String(await page.getByText('Open label').getAttribute('href')))).toBeOK()
  await expectSound(page)

  for (const status of ['In transit', 'Delivered']) {
    // The same button applies whichever status comes next, so the new one has to be visible before
    // it is pressed again.
    await button(page, 'Apply action').click()
    await expect(page.getByText(`Fulfillment: ${status}`)).toBeVisible()
  }
  const tracking = await request.get(String(await page.getByText('Open tracking link').first().getAttribute('href')))
  // The tracking page is read as the buyer would get it, so it must agree with the status the
  // manager has just set.
  expect(await tracking.text()).toContain('<h2>Delivered</h2>')
})
