// @vitest-environment jsdom
import { renderHook } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { isServiceLine } from '../basket/cartLine'
import { persistCart, readCart, updateCart } from '../basket/cartStore'
import { productLine, serviceLine } from './testLines'
import { useChosenTime } from './useChosenTime'

const slot = (start_time: string) => ({ date: '2026-03-04', start_time, timezone: 'America/Toronto' })
const wizard = () => ({
  service: { id: 12, name: 'Massage', base_price: 100 },
  artist: { id: 7, full_name: 'Ada' },
  addedLine: { current: null as string | null },
})
const times = () => readCart('acme').map((line) => isServiceLine(line) && line.start_time)

test('a changed choice takes the place of the one before, with what was chosen beside it, and of no other', () => {
  persistCart('acme', [serviceLine({ id: 'other', start_time: '08:00' })])
  const choice = wizard()
  const refuse = vi.fn()
  const take = (start: string) => renderHook(() => useChosenTime('acme', { ...choice, slot: slot(start) }, refuse))
  take('09:30')
  updateCart('acme', (lines) => lines.map((line) => (line.id === 'other' ? line : { ...line, tip_amount: 15 })))
  take('11:00')
  expect(times()).toEqual(['08:00', '11:00'])
  expect(readCart('acme')[1]).toMatchObject({ tip_amount: 15 })
  renderHook(() => useChosenTime('acme', { ...wizard(), slot: slot('14:00') }, refuse))
  expect(times()).toEqual(['08:00', '11:00', '14:00'])
  expect(refuse).not.toHaveBeenCalled()
})

test('a time cannot join products', () => {
  persistCart('acme', [productLine()])
  const refuse = vi.fn()
  renderHook(() => useChosenTime('acme', { ...wizard(), slot: slot('09:30') }, refuse))
  expect(refuse).toHaveBeenCalledWith('Please complete or clear your product purchase before booking a service.')
  expect(readCart('acme')).toHaveLength(1)
})
