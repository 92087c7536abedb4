/*
 * Drives the product list and the shipping settings through their visible controls, against a
 * simulated back end. The tests read and change its tables directly, which stands for colleagues
 * and sales, and they count the requests it has seen. Failures and delays are set up for one
 * request at a time. Each test renders its own control, so none builds on what another has stored.
 */
import { setAccountStage } from '@sandbox/services/connect/accounts'
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { ShippingSettingsPanel } from '../shipping/ShippingSettingsPanel'
import { ProductManagement } from './ProductManagement'

test('an edit leaves the sales made meanwhile; a changed quantity is an adjustment with its note', async () => {
  const { user, backend } = await renderControl(<ProductManagement />, { as: 'manager' })
  const products = backend.store.table('products')
  await user.click(await screen.findByLabelText('Edit Everyday shampoo'))
  // Changed after the dialog has opened, so the form still holds the older quantity. If the save
  // sent that, 30 would be overwritten.
  products.update(1, { qty_on_hand: 30 })
  await user.click(screen.getByText('Save'))
  await screen.findByText('30')
  expect(products.get(1)?.qty_on_hand).toBe(30)

  await user.click(screen.getByLabelText('Edit Everyday shampoo'))
  await user.clear(screen.getByLabelText('Quantity on hand'))
  await user.paste('12')
  // Again behind the open dialog: the stock differs from the 30 it loaded, which brings up the
  // question, and the description must outlive the save.
  products.update(1, { qty_on_hand: 50, description: 'By a colleague' })
  await user.click(screen.getByLabelText('Stock adjustment note (optional)'))
  await user.paste(' Counted ')
  // A double click, to show that it does not save twice; the count of requests at the end of the
  // test relies on it.
  await user.dblClick(screen.getByText('Save'))
  // 12 typed against 30 loaded takes 18 away, and 50 - 18 makes 32.
  await screen.findByText(/^There are 50 on hand by now, no longer 30.*which makes 32\. If 12 is a fresh count/)
  // Nothing is stored while the question is still open.
  expect(products.get(1)?.qty_on_hand).toBe(50)
  // The product dialog has a "Save" too, so the search is limited to the question.
  await user.click(within(screen.getByRole('dialog', { name: 'This has changed meanwhile' })).getByText('Save'))
  await screen.findByText('32')
  expect(products.get(1)?.description).toBe('By a colleague')
  // The movement holds the difference, 12 - 30 = -18, and the note without the spaces around it.
  expect(backend.store.table('stock_movements').list().at(-1)).toMatchObject({ qty_change: -18, note: 'Counted' })
  // One for the first edit and one for the confirmed adjustment.
  expect(backend.seen('PATCH /inventory/products/1')).toHaveLength(2)
})

test('a product is not given away by an emptied price, nor sold without stock after a slip', async () => {
  const { user, backend } = await renderControl(<ProductManagement />, { as: 'manager' })
  await user.click(await screen.findByLabelText('Edit Night jar'))
  await user.clear(screen.getByLabelText(/^Price/, { selector: 'input' }))
  await user.click(screen.getByText('Save'))
  await screen.findByText('Required.')
  // The form stopped the save, so no request went out for any product.
  expect(backend.seen('PATCH /inventory/products/*')).toHaveLength(0)

  // This needs a product that starts with tracking on and no stock; otherwise the digital switch
  // would leave tracking alone.
  await user.click(screen.getByLabelText('Digital product'))
  expect(screen.getByLabelText('Track inventory')).not.toBeChecked()
  await user.click(screen.getByLabelText('Digital product'))
  expect(screen.getByLabelText('Track inventory')).toBeChecked()
})

test('a download whose file was never uploaded is hidden with the next save, and says so', async () => {
  const { user, backend } = await renderControl(<ProductManagement />, { as: 'manager' })
  // A function, because the value has to be read anew after each save.
  const films = () => backend.store.table('products').get(9)?.is_active
  await user.click(await screen.findByLabelText('Edit Stretch at your desk'))
  await user.click(screen.getByText('Save'))
  await screen.findByText('Product updated')
  expect(films()).toBe(true)

  const assets = backend.store.table('digital_assets')
  // The asset stays but loses its file, so the product is no longer deliverable although nothing
  // about the product itself has changed.
  assets.update(assets.find(({ title }) => title === 'The booklet')?.id ?? 0, { file_id: null })
  await user.click(await screen.findByLabelText('Edit Stretch at your desk'))
  await user.click(screen.getByText('Save'))
  await screen.findByText(/^Product updated\. It stays hidden until/)
  expect(films()).toBe(false)
})

test('the override presets a method that the workspace allows, and needs one', async () => {
  const { user, backend } = await renderControl(<ProductManagement />, { as: 'blank' })
  await screen.findByText('No products found')
  await user.click(screen.getByText('Add Product'))
  // Pasted without a click, as the name field has the focus when the dialog opens.
  await user.paste('Towel')
  // The preset depends on the workspace's settings, so the override is clicked only once they have
  // been requested.
  await waitFor(() => expect(backend.seen('GET /inventory/shipping-settings')).toHaveLength(1))
  await user.click(screen.getByText('Product delivery override (advanced)'))
  expect(screen.getByLabelText('Allow pickup')).toBeChecked()
  // Not allowed by the workspace and not ticked, so it cannot be ticked here.
  expect(screen.getByLabelText('Allow shipping')).toBeDisabled()
  // Takes away the only ticked method, which the save then has to refuse.
  await user.click(screen.getByLabelText('Allow pickup'))
  await user.click(screen.getByText('Create'))
  await screen.findByText(/^Select at least one delivery method/)
  await user.click(screen.getByLabelText('Allow pickup'))
  await user.click(screen.getByText('Create'))
  // No SKU was typed, so the message names the one that came with the answer.
  await screen.findByText(/^Product added \(SKU: SKU-/)
})

test('products that clients cannot buy yet come with the way to change that', async () => {
  await renderControl(<ProductManagement />, {
    as: 'manager',
    prepare: (sandbox) => setAccountStage(sandbox, 1, 'started'),
  })
  expect(await screen.findByText('Checkout & Payments')).toHaveAttribute(
    'href',
    expect.stringContaining('tab=checkout'),
  )
})

test('a refused rename stays open with its reason; the filter follows one that works', async () => {
  const { user, backend } = await renderControl(<ProductManagement />, { as: 'manager' })
  await screen.findByText('Studio mat')
  await user.click(screen.getByText('All categories'))
  await user.click(within(screen.getByRole('listbox')).getByText('Skin'))
  await user.click(screen.getByText('Manage Categories'))
  await user.click(screen.getByLabelText('Rename Skin'))
  // Adds just a space to "Skin", which does not count as another name. The next keys go on from
  // there and make "Skin / face".
  await user.keyboard(' {Enter}')
  screen.getByText('Enter a different category name.')
  await user.keyboard('/ face{Enter}')
  expect(screen.getByText(/will move from/)).toHaveTextContent('2 products will move from Skin to Skin / face.')

  // Fails once only: the same button, still there after the refusal, succeeds at the second click.
  backend.failNext('PATCH /inventory/product-categories/Skin', 409, { error: 'Locked' })
  await user.click(screen.getByText('Confirm rename'))
  await screen.findByText('Locked')
  await user.click(screen.getByText('Confirm rename'))
  await screen.findByText('2 products moved to Skin / face.')
  // The filter was set to the old name. If it stayed there, the moved products would drop out of
  // the list.
  await screen.findByText('Skin / face', { selector: '[role=combobox]' })
  await screen.findByText('Daylight serum')
})

test('shipping settings: no form after a failed load, an untouched save changes nothing, a test keeps the edits', async () => {
  const PATH = '/inventory/shipping-settings'
  const { user, backend } = await renderControl(<ShippingSettingsPanel />, {
    as: 'manager',
    // Only the first load fails, so the retry below succeeds.
    prepare: ({ faults }) => faults.failNext(`GET ${PATH}`),
  })
  // Covers both tables that the settings are compared in, and is called before and after the save.
  const stored = () => [
    backend.store.table('shipping_settings').get(1),
    backend.store.table('checkout_rules').get(1)?.delivery_methods,
  ]
  const before = stored()
  const retry = await screen.findByText('Load shipping settings')
  expect(screen.queryByText('Save shipping settings')).toBeNull()
  await user.click(retry)
  await user.click(await screen.findByText('Save shipping settings'))
  await screen.findByText('Shipping settings saved.')
  expect(stored()).toEqual(before)

  await user.click(screen.getByText('EasyPost Automation'))
  await user.type(screen.getByLabelText('Origin city'), '!')
  // An edit takes the success message away, as it no longer describes what is in the form.
  expect(screen.queryByText('Shipping settings saved.')).toBeNull()
  await user.click(screen.getByLabelText('EasyPost API key'))
  await user.paste(' key-12345678 ')
  await user.click(screen.getByText('Test connection'))
  await screen.findByText('EasyPost accepted the API key.')
  // Removes only the space pasted at the end, so the key saved below still ends in 5678. Even so,
  // the result of the test is withdrawn, because the field has changed.
  await user.type(screen.getByLabelText('EasyPost API key'), '{Backspace}')
  expect(screen.queryByText('EasyPost accepted the API key.')).toBeNull()
  expect(screen.getByLabelText('Origin city')).toHaveValue('Toronto!')
  await user.click(screen.getByText('Save shipping settings'))
  await screen.findByText('Key ••••5678')
  // After the save only the end of the key is shown, and the field is empty again.
  expect(screen.getByLabelText('EasyPost API key')).toHaveValue('')

  // The answer is held back so that the next character is typed while the save is under way.
  const release = backend.holdNext(`POST ${PATH}`)
  await user.click(screen.getByText('Save shipping settings'))
  await user.type(screen.getByLabelText('Origin city'), '?')
  release()
  // The button is enabled again once the save is over. Only then does the next check prove that
  // the answer did not overwrite the later edit.
  await waitFor(() => expect(screen.getByText('Save shipping settings')).toBeEnabled())
  expect(screen.getByLabelText('Origin city')).toHaveValue('Toronto!?')
})
