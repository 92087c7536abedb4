/*
 * Drives the management screens through a rendered control and a sandbox backend, and checks both
 * the words on screen and the records in the store. Most cases seed the store in `prepare`, act as
 * a user would, and then wait for a text before they read the store. A change made straight in the
 * store plays the colleague whose edit the open dialog has not seen. `failNext` and `holdNext`
 * must be set before the click that sends the request they are meant for.
 */
import { BLANK_ID } from '@sandbox/business/companies'
import { DESK_NOW, MASSAGE, NINA, smallDesk } from '@sandbox/services/front_desk/smallDesk'
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { packageTexts } from '@/core/i18n/resources/en/manager.packages'
import { renderControl } from '@/testing/renderControl'
import { newPackage } from '../shared/catalog'
import { packageBody, packageFormOf } from './packages'
import { ServiceAssignments } from './ServiceAssignments'
import { ServiceManagement } from './ServiceManagement'

test('a new service survives a failed save, is stored once, and gets a package under its own name', async () => {
  const { user, backend } = await renderControl(<ServiceManagement />, { as: 'blank' })
  await user.click(await screen.findByText('Add Service'))
  const editor = within(screen.getByRole('dialog'))
  // The price is emptied and the name was never typed, which makes the two "Required." messages
  // below.
  await user.clear(editor.getByLabelText(/^Base Price/))
  await user.click(editor.getByText('Create'))
  expect(await editor.findAllByText('Required.')).toHaveLength(2)
  await user.type(editor.getByLabelText(/^Name/), 'Facial')
  // Zero is a price like any other, while an empty field is refused.
  await user.type(editor.getByLabelText(/^Base Price/), '0')
  backend.failNext('POST /booking/services', 409, { error: 'Too many services.' })
  await user.click(editor.getByText('Create'))
  await editor.findByText('Too many services.')
  // The dialog kept its values through the 409, so the same form is sent again. The double click
  // must still store a single Facial.
  await user.dblClick(editor.getByText('Create'))
  await screen.findByLabelText('Edit Facial')
  expect(backend.store.table('services').list(({ name }) => name === 'Facial')).toHaveLength(1)
  await user.click(await screen.findByText('Assign Services'))
  expect(within(await screen.findByRole('dialog')).getByText(/^Facial/)).toBeVisible()
  await user.click(screen.getByText('Cancel'))

  await user.click(screen.getByText('Packages'))
  await user.click(await screen.findByRole('combobox', { name: 'Service' }))
  await user.click(screen.getByRole('option', { name: 'Facial' }))
  await user.click(screen.getByText('Create package'))
  await screen.findByText('Any booking date')
  expect(screen.getByText(/^Not sold: allow package redemption/)).toBeVisible()
  // No name was typed for the package, so it takes the name of its service. The null expiry means
  // that it does not run out after a number of days.
  expect(backend.seen('POST /booking/packages')[0]?.body).toMatchObject({
    name: 'Facial',
    session_qty: 5,
    expires_in: null,
  })
})

// Each row spoils one field of an otherwise acceptable form. The last row has equal start and end,
// which shows that a window of no length is refused too.
test.each([
  [{ service_id: '' as const }, 'Select a service'],
  [{ price: -5 }, 'need valid values'],
  [{ expires_in: 0 }, '1 day or more'],
  [{ start: '2025-04-01T10:00', end: '2025-04-01T10:00' }, 'after the start'],
])('a package with %j is refused', (fields, words) => {
  // `fields` is spread last so that it wins over the valid service_id of 1; otherwise the first
  // row would not be refused. The words need only be a part of the thrown message.
  expect(() =>
    packageBody({ ...packageFormOf(newPackage()), service_id: 1, ...fields }, [], packageTexts.english),
  ).toThrow(words)
})

test('an employee’s own price stands in the list', async () => {
  const { user } = await renderControl(<ServiceAssignments />, { as: 'manager' })
  const [edit] = await screen.findAllByLabelText(/^Edit /)
  await user.click(edit as HTMLElement)
  // The triple click selects what the field holds, so the paste replaces an earlier price and does
  // not add to it.
  await user.tripleClick(screen.getByLabelText(/^Price Override/))
  await user.paste('123.45')
  await user.click(screen.getByText('Update'))
  expect(await screen.findByText(/123\.45/)).toBeVisible()
})

test('a service whose only employee is archived is named as one that nobody gives', async () => {
  await renderControl(<ServiceManagement />, {
    as: 'manager',
    // Employee 2 is made inactive before the first render. The pattern below ends right after
    // "Slow massage.", so another service in that list would fail the test.
    prepare: ({ store }) => store.table('staff').update(2, { status: 'inactive' }),
  })
  expect(await screen.findByText(/^No employee gives these services yet.*: Slow massage\.$/)).toBeVisible()
})

// Switching to one-to-one and back must bring the capacity of 8 with it, not a default, because
// the update sends what the form then holds.
test('a look at the other booking type does not cost a class its seats', async () => {
  const { user, backend } = await renderControl(<ServiceManagement />, {
    as: 'blank',
    prepare(sandbox) {
      smallDesk(sandbox)
      sandbox.store.table('services').update(MASSAGE, { booking_mode: 'group', default_capacity: 8 })
    },
  })
  await user.click(await screen.findByLabelText('Edit Massage'))
  await user.click(screen.getByText('One-to-one'))
  await user.click(screen.getByText('Group / Class'))
  await user.click(screen.getByText('Update'))
  await screen.findByText('Service updated')
  expect(backend.store.table('services').get(MASSAGE)).toMatchObject({ booking_mode: 'group', default_capacity: 8 })
})

// Only the duration is typed, so the price override must be stored as null and not as a copy of
// the price at that time. With null, the base price of 95 set afterwards is the one that applies.
test('an assignment follows the price of its service until it has one of its own', async () => {
  const { user, backend } = await renderControl(<ServiceAssignments />, {
    as: 'blank',
    prepare: (sandbox) => void smallDesk(sandbox),
  })
  const [edit] = await screen.findAllByLabelText('Edit Nina Vale, Massage')
  await user.click(edit as HTMLElement)
  await user.type(screen.getByLabelText(/^Duration Override/), '45')
  await user.click(screen.getByText('Update'))
  // The dialog closes once the save has succeeded, so the store is read only after it has gone.
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  backend.store.table('services').update(MASSAGE, { base_price: 95 })
  expect(backend.store.table('staff').get(NINA)?.service_terms?.[MASSAGE]).toEqual({
    price_override: null,
    duration_override: 45,
    cooling_override: null,
  })
})

test('a save keeps what a colleague has changed, and a deletion says what hangs on it', async () => {
  const { user, backend } = await renderControl(<ServiceManagement />, {
    as: 'blank',
    now: DESK_NOW,
    prepare(sandbox) {
      smallDesk(sandbox)
      const offer = { ...newPackage(), company_id: BLANK_ID, name: 'Five massages', service_id: MASSAGE }
      sandbox.store.table('service_packages').insert(offer)
      // The own price of 70 is what the dialog later names as staying the same for Nina Vale.
      const own = { price_override: 70, duration_override: null, cooling_override: null }
      sandbox.store.table('staff').update(NINA, { service_terms: { [MASSAGE]: own } })
    },
  })
  await user.click(await screen.findByLabelText('Edit Massage'))
  expect(await screen.findByText(/no longer sold: Five massages/)).toBeVisible()
  expect(await screen.findByText('Stays the same for Nina Vale (70).')).toBeVisible()
  const services = backend.store.table('services')
  // The dialog is already open and its form still holds the earlier price. Sending the whole form
  // would undo the 95; the save must carry over only the edited description.
  services.update(MASSAGE, { base_price: 95 })
  await user.type(screen.getByLabelText('Description'), '!')
  await user.click(screen.getByText('Update'))
  await screen.findByText('Service updated')
  expect(services.get(MASSAGE)).toMatchObject({ base_price: 95, description: expect.stringMatching(/!$/) })

  await user.click(screen.getByLabelText('Delete Massage'))
  await screen.findByText('Coming visits booked for it: 1. They stay booked.')
  await screen.findByText(/no longer sold: Five massages/)
})

test('a deletion names the credits that clients may hold of a package that has gone before', async () => {
  const { user } = await renderControl(<ServiceManagement />, {
    as: 'blank',
    now: DESK_NOW,
    prepare(sandbox) {
      smallDesk(sandbox)
      // No package is inserted here: the flag alone must bring up the credits text. The pattern
      // starts at the beginning of the text, so a sentence about sold packages before it would not
      // match.
      sandbox.store.table('services').update(MASSAGE, { allow_packages: true })
    },
  })
  await user.click(await screen.findByLabelText('Delete Massage'))
  expect(await screen.findByText(/^Credits that clients have bought for it/)).toBeVisible()
})

test('a deletion waits for the bookings as they are now, and says when it could not read them', async () => {
  const { user, backend } = await renderControl(<ServiceManagement />, {
    as: 'blank',
    now: DESK_NOW,
    prepare: (sandbox) => void smallDesk(sandbox),
  })
  await user.click(await screen.findByLabelText('Delete Massage'))
  await screen.findByText(/^Coming visits booked for it: 1/)
  await user.click(screen.getByText('Cancel'))
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())

  // The first opening has left a list in the cache. Holding the second read shows that the old
  // count of 1 is not offered and that Delete stays disabled until the new answer is in.
  const release = backend.holdNext('GET /api/manager/bookings')
  await user.click(screen.getByLabelText('Delete Massage'))
  await screen.findByLabelText('Loading bookings')
  expect(screen.getByText('Delete', { selector: 'button' })).toBeDisabled()
  expect(screen.queryByText(/^Coming visits/)).toBeNull()
  release()
  await screen.findByText(/^Coming visits booked for it: 1/)
  await user.click(screen.getByText('Cancel'))
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())

  // A failed read must show its error in place of the count from the reading before it.
  backend.failNext('GET /api/manager/bookings', 500, { error: 'The list is down.' })
  await user.click(screen.getByLabelText('Delete Massage'))
  await screen.findByText('The list is down.')
  expect(screen.queryByText(/^Coming visits/)).toBeNull()
})

test('a price that was typed for one service does not stay for the next', async () => {
  const { user } = await renderControl(<ServiceAssignments />, {
    as: 'blank',
    prepare: (sandbox) => void smallDesk(sandbox),
  })
  await user.click(await screen.findByText('Add Assignment'))
  const price = await screen.findByLabelText(/^Price Override/)
  await user.type(price, '70')
  await user.click(screen.getByLabelText('Service'))
  await user.click(await screen.findByRole('option', { name: /^Massage/ }))
  // Choosing the first service keeps a price typed beforehand; clearing the choice empties it, so
  // that 70 cannot pass to a service picked later.
  expect(price).toHaveValue('70')
  await user.click(screen.getByText('Clear all'))
  expect(price).toHaveValue('')
})
