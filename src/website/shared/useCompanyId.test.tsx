/*
 * Checks which company `useCompanyIdSearch` settles on when a link, another tab, a site address or
 * the session names one. A small component prints the id once the search is over, and a helper
 * imitates a write made in another tab.
 */
import { act, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { useCompanyIdSearch } from './useCompanyId'

function Company() {
  // Null replaces the hook's default of 1, so a shown 1 cannot come from there.
  const { companyId, isSearching } = useCompanyIdSearch({ devDefault: null })
  return isSearching ? null : <output>{companyId ?? 'none'}</output>
}

const shown = async () => (await screen.findByRole('status')).textContent
/**
 * Browsers send `storage` events only to other tabs, so the event is dispatched by hand; it leaves
 * this tab's `localStorage` as it was.
 */
const otherTabStores = (newValue: string | null) =>
  act(() => void window.dispatchEvent(new StorageEvent('storage', { key: 'company_id', newValue })))

test('a link names the company of this page only, whatever other tabs store', async () => {
  await renderControl(<Company />, { path: '/manager/website?company_id=12', as: 'manager' })
  otherTabStores('4')
  expect(await shown()).toBe('12')
  expect(localStorage.getItem('company_id')).toBe('1')
})

test('without a link it follows another tab, but not to no company', async () => {
  await renderControl(<Company />, { path: '/manager/website?company_id=abc', as: 'manager' })
  expect(await shown()).toBe('1')
  otherTabStores('4')
  otherTabStores(null)
  expect(await shown()).toBe('4')
})

test('a site in the address is looked up', async () => {
  await renderControl(<Company />, { path: '/manager/website?site=nightjar-barbers' })
  expect(await shown()).toBe('3')
})

test('a user’s id is not taken for the company’s, and a route word is no site', async () => {
  const { backend } = await renderControl(<Company />, {
    path: '/manager/website',
    // The bare 77 from `/auth/me` must be passed over, while the bare 5 from `/api/company/me`
    // counts.
    prepare({ faults }) {
      faults.failNext('GET /auth/me', 200, { id: 77 })
      faults.failNext('GET /api/company/me', 200, { id: 5 })
    },
  })
  expect(await shown()).toBe('5')
  expect(localStorage.getItem('company_id')).toBe('5')
  expect(backend.seen('GET /api/public/*')).toEqual([])
})
