/*
 * Runs the line controls, the add-on picker and the totals together on a real basket store, with
 * recorded requests in place of a back end. `open` fills the store and renders `Lines`, which
 * reads the basket back and writes each change into it. The tests then act as a client would and
 * check the total or the stored lines.
 */
import { QueryClientProvider } from '@tanstack/react-query'
import { render, screen, waitFor } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { beforeEach, expect, test } from 'vitest'
import { createQueryClient } from '@/core/http/queryClient'
import { recordRequests } from '@/testing/recordRequests'
import { isServiceLine, type ServiceLine } from '../basket/cartLine'
import { persistCart, readCart, updateCart, useCart } from '../basket/cartStore'
import { AddonPicker } from './AddonPicker'
import { CheckoutTotals } from './CheckoutTotals'
import { useCoupon } from './coupons'
import { checkoutTotals } from './pricing'
import { ServiceLineDetails } from './ServiceLineDetails'
import { serviceLine } from './testLines'
import { usePackageCredits } from './usePackageCredits'

const wash = { id: 3, name: 'Wash', base_price: 20, description: 'With warm water', images: [{ id: 8 }] }
const settings = { currency: 'USD', tipsOffered: true }

/**
 * A null `clientId` stands for a guest. The credits hook still runs then, as hooks must on every
 * render, but its result is not handed to the lines.
 */
function Lines({ clientId }: { clientId: number | null }) {
  const lines = useCart('acme')
  const client = clientId ? { id: clientId, email: 'ada@example.com', name: 'Ada', phone: '' } : null
  const credits = usePackageCredits('acme', client, false)
  // Replaces the line with the same id and leaves the others alone, so a tip on one service cannot
  // spill over to another.
  const change = (next: ServiceLine) => updateCart('acme', (all) => all.map((one) => (one.id === next.id ? next : one)))
  return (
    <>
      {lines.filter(isServiceLine).map((line) => (
        <ServiceLineDetails
          key={line.id}
          line={line}
          credits={clientId ? credits : undefined}
          onChange={change}
          {...settings}
        />
      ))}
      <AddonPicker slug="acme" currency="USD" />
      <CheckoutTotals
        coupon={useCoupon('acme', lines, false, 'USD')}
        totals={checkoutTotals(lines, settings)}
        settings={{ currency: 'USD', paymentsEnabled: true, isTaxOpen: false }}
        isSubmitting={false}
      />
    </>
  )
}

/**
 * The basket is stored before rendering, so that the first render already finds its lines.
 */
function open(lines: ServiceLine[], clientId: number | null = null) {
  persistCart('acme', lines)
  render(
    <QueryClientProvider client={createQueryClient()}>
      <Lines clientId={clientId} />
    </QueryClientProvider>,
  )
  return userEvent.setup()
}
/**
 * A function, because the text has to be read afresh after each step.
 */
const total = () => screen.getByText(/^Total:/).textContent

beforeEach(() => {
  recordRequests((line) => {
    if (line.includes('/me/packages'))
      return { status: 200, data: [{ id: 5, remaining: 1, template: { name: 'Ten', service_id: 12 } }] }
    if (line.includes('/addons')) return { status: 200, data: [wash] }
    // Any request not matched above gets the coupon answer, whatever code was sent.
    return { status: 200, data: { valid: true, coupon: { code: 'SPRING', discount_percent: 10 } } }
  })
})

test('an add-on, a tip and a coupon change what is due', async () => {
  const user = open([serviceLine({ id: 'first' }), serviceLine({ id: 'second', service_name: 'Facial' })])
  await user.click(await screen.findByRole('button', { name: 'Add-on(s)' }))
  await user.click(await screen.findByRole('button', { name: /^Facial/ }))
  expect(await screen.findByRole('img', { name: 'Wash' })).toHaveAttribute(
    'src',
    expect.stringMatching(/\/public\/addon-images\/8$/),
  )
  await user.click(screen.getByRole('checkbox', { name: /^Wash/ }))
  await user.click(screen.getByRole('button', { name: 'Done' }))
  // While a dialog is open, the page behind it can be hidden from queries by role, so the tip
  // buttons are sought only once it has gone.
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull())
  // Index 1 is the tip button of the second line, the one that has the add-on.
  await user.click(screen.getAllByRole('button', { name: '10%' })[1] as HTMLElement)
  // 100 for the first line, 100 + 20 for the second, and a tip of 10% on those 120, which is 12:
  // 232 in all.
  expect(total()).toBe('Total: $232.00')

  await user.type(screen.getByLabelText('Coupon code'), ' spring ')
  await user.click(screen.getByRole('button', { name: 'Apply' }))
  expect(await screen.findAllByText('Coupon: SPRING')).toHaveLength(2)
  // The coupon takes 10% off the 220 for services and add-on, not off the tip: 232 - 22 = 210.
  expect(total()).toBe('Total: $210.00')
  expect(screen.getByLabelText('Coupon code')).toHaveValue('')
})

test('a credit is used by itself, until the client prefers to pay', async () => {
  const user = open([serviceLine()], 1)
  // The wait is needed because the credit can be applied only after the packages have been loaded;
  // nothing is clicked before that.
  expect(await screen.findByText('Package applied. Service price covered.')).toBeVisible()
  expect([screen.getByText('You have 1 credit for this service.'), total()]).toEqual([
    expect.anything(),
    'Total: $0.00',
  ])
  await user.click(screen.getByRole('combobox', { name: 'Use package' }))
  await user.click(await screen.findByRole('option', { name: 'Pay normally' }))
  expect(total()).toBe('Total: $100.00')
})

test('a guest never keeps the credit of a client who has signed out', async () => {
  // The line still carries package 5, but no client is given, which is the state left behind by
  // signing out.
  open([serviceLine({ client_package_id: 5 })])
  // Checks the store and not the screen, since the stored line is what has to lose the package.
  await waitFor(() => expect(readCart('acme')).toMatchObject([{ client_package_id: null }]))
})
