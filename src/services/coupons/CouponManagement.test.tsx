/*
 * Runs the coupon screen against a test back end and checks what reaches the store, not just what
 * is shown. The cases cover refusal and double submission, a list that came without services, two
 * people editing at once, and the time of day of an expiry. The last group calls the form's
 * conversion functions directly, without rendering.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { newCoupon } from '../shared/catalog'
import { CouponManagement } from './CouponManagement'
import { couponBody, couponValues } from './couponForm'

/**
 * Waits for the code to appear, so it also serves as the wait for the loaded table.
 */
const rowOf = async (code: string) => (await screen.findByText(code)).closest('tr') as HTMLElement

test('a coupon is checked, refused with the back end’s words, created once, and deleted', async () => {
  const { user, backend } = await renderControl(<CouponManagement />, { as: 'manager' })
  await user.click(screen.getByText('Add Coupon'))
  const dialog = within(await screen.findByRole('dialog'))
  await user.click(dialog.getByText('Create'))
  await dialog.findByText('Coupon code is required')
  dialog.getByText('Discount must be greater than zero')

  // The leading space and the lower case are deliberate input: the field turns letters into
  // capitals and the request body trims, which gives SUNRISE10, a code already taken.
  await user.type(dialog.getByLabelText(/^Code/), ' sunrise10')
  // Clearing leaves the focus in the field, which is where the paste then lands.
  await user.clear(dialog.getByLabelText('Discount %'))
  await user.paste('12.5')
  await user.click(dialog.getByText('Create'))
  await dialog.findByText('A coupon with this code already exists.')
  await user.type(dialog.getByLabelText(/^Code/), 'b')
  await user.dblClick(dialog.getByText('Create'))
  expect(await rowOf('SUNRISE10B')).toHaveTextContent(/12\.5%.*Unlimited.*Never.*Yes.*All Services/)
  // One request was refused and one succeeded. A third would mean that the double click had been
  // sent twice.
  expect(backend.seen('POST /booking/coupons')).toHaveLength(2)

  await user.click(screen.getByLabelText('Delete coupon SUNRISE10B'))
  await user.click(screen.getByText('Delete'))
  await waitFor(() => expect(screen.queryByText('SUNRISE10B')).toBeNull())
})

test('a coupon whose services did not load is not taken for one for all services, and keeps them through an edit', async () => {
  const { user, backend } = await renderControl(<CouponManagement />, {
    as: 'manager',
    timezone: 'America/Vancouver',
    // The list answers with an empty service list for coupon 3, and reading that coupon alone
    // fails twice: once while the list loads, once at the first click on Edit. The second click
    // gets the real coupon.
    prepare({ store, faults }) {
      // Midnight UTC is still December 30 in Vancouver, so a conversion to local time would show
      // the wrong day.
      const coupon = { ...store.table('coupons').get(3), valid_to: '2025-12-31T00:00:00.000Z' }
      faults.failNext('GET /booking/coupons', 200, [{ ...coupon, applicable_service_ids: [] }])
      faults.failNext('GET /booking/coupons/3', 500, {}, 2)
    },
  })
  expect(await rowOf('FACIAL20')).toHaveTextContent(/Dec 31, 2025.*Not loaded/)
  await user.click(screen.getByLabelText('Edit coupon FACIAL20'))
  await screen.findByText('Error loading coupons')
  expect(screen.queryByRole('dialog')).toBeNull()

  await user.click(screen.getByLabelText('Edit coupon FACIAL20'))
  await user.click(await screen.findByLabelText('Discount Type'))
  await user.click(screen.getByRole('option', { name: /^Fixed Amount/ }))
  const amount = screen.getByLabelText(/^Discount Amount/)
  // The old percentage must not be carried over as an amount of money.
  expect(amount).toHaveValue('0')
  await user.type(amount, '7')
  await user.click(screen.getByText('Update'))
  await screen.findByText('Coupon updated')
  // Both discount fields are checked because switching the type has to reset the one and fill the
  // other. Service 8 was missing from the list's answer and must survive the save.
  expect(backend.store.table('coupons').get(3)).toMatchObject({
    discount_percent: 0,
    discount_fixed: 7,
    applicable_service_ids: [8],
  })
})

test('two people add two services to one coupon', async () => {
  const { user, backend } = await renderControl(<CouponManagement />, { as: 'manager' })
  await rowOf('FACIAL20')
  await user.click(screen.getByLabelText('Edit coupon FACIAL20'))
  await user.click(await screen.findByLabelText('Applies To Services'))
  await user.click(await screen.findByRole('option', { name: /^Gloss/ }))
  const coupons = backend.store.table('coupons')
  // Stands for the other person, who adds service 1 after the dialog was opened with [8]. The form
  // then holds [8, 4], and the merge must keep both additions.
  coupons.update(3, { applicable_service_ids: [8, 1] })
  await user.click(screen.getByText('Update'))
  await screen.findByText('Coupon updated')
  expect(coupons.get(3)?.applicable_service_ids).toEqual([8, 1, 4])
})

// The same day keeps the loaded timestamp with its 23:59, another day starts at midnight UTC, and
// an emptied field removes the expiry.
test.each([
  ['2025-12-31', '2025-12-31T23:59:00'],
  ['2026-01-05', '2026-01-05T00:00:00.000Z'],
  ['', null],
])('the expiry "%s" of a coupon that ran until late on 2025-12-31 is sent as %s', (expires, sent) => {
  const loaded = { ...newCoupon, id: 1, valid_to: '2025-12-31T23:59:00' }
  expect(couponBody({ ...couponValues(loaded), expires }, loaded).valid_to).toBe(sent)
})
