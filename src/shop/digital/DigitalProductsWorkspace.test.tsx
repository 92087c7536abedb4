/*
 * Runs the digital products screen as a manager against a test back end, then checks the stored
 * mapping or what is left on screen. The cases cover an unticked primary asset, a link that is
 * added elsewhere while the form is open, and a mapping that fails to load.
 */
import { screen, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { DigitalProductsWorkspace } from './DigitalProductsWorkspace'

test('the primary link passes on when its asset is unticked, and the mapping is saved', async () => {
  const { user, backend } = await renderControl(<DigitalProductsWorkspace />, { as: 'manager' })
  await screen.findByText('Licensing required: Yes')
  // Unticks the primary asset, so the mark has to move to the booklet, the link that remains.
  await user.click(screen.getByLabelText('The films (External link)'))
  expect(within(screen.getByLabelText('The booklet')).getByLabelText('Primary')).toBeChecked()
  // An emptied limit has to be stored as null, not as 0 or an empty string.
  await user.clear(screen.getByLabelText('Max downloads'))
  await user.click(screen.getByText('Save mapping and policy'))
  await screen.findByText('Digital delivery mapping saved.')
  expect(backend.store.table('digital_deliveries').get(9)).toMatchObject({
    digital_max_downloads: null,
    links: [{ digital_asset_id: 3, sort_order: 1, is_primary: true }],
  })
})

test('two people link two assets to one product', async () => {
  const { user, backend } = await renderControl(<DigitalProductsWorkspace />, { as: 'manager' })
  await user.click(await screen.findByLabelText('The films (External link)'))
  const [films, booklet] = backend.store.table('digital_deliveries').get(9)?.links ?? []
  const added = { digital_asset_id: 1, sort_order: 2, is_primary: false }
  // Writes to the store directly, after the films were unticked and before the save, as a second
  // person would. The save then has to drop the films and still keep asset 1, which came after the
  // form had loaded.
  backend.store.table('digital_deliveries').update(9, { links: [films, booklet, added].flatMap((link) => link ?? []) })
  await user.click(screen.getByText('Save mapping and policy'))
  await screen.findByText('Digital delivery mapping saved.')
  expect(backend.store.table('digital_deliveries').get(9)?.links).toMatchObject([
    { digital_asset_id: 3, is_primary: true },
    { digital_asset_id: 1, is_primary: false },
  ])
})

test('one product’s mapping never stands under another whose own failed to load', async () => {
  const { user, backend } = await renderControl(<DigitalProductsWorkspace />, { as: 'manager' })
  await screen.findByText('Save mapping and policy')
  backend.failNext('GET /inventory/products/8/digital-delivery', 500, { error: 'Not now' })
  await user.click(screen.getByDisplayValue(/^Stretch at your desk/))
  await user.click(await screen.findByText('Harbour candle (SUN-008)'))
  await screen.findByText('Not now')
  // The button belongs to the mapping form, so its absence shows that the former product's form is
  // gone.
  expect(screen.queryByText('Save mapping and policy')).toBeNull()
  // Also an assertion, because `getByText` throws when nothing matches: the licence card must have
  // let go of the former product's mode too.
  screen.getByText('Licensing required: No')
})
