import { expect, test } from 'vitest'
import { overLatest } from './overLatest'

test('a save changes what was edited, and leaves what others have changed meanwhile', async () => {
  const shown = { phone: '1', online: true, address: { street: 'Elm', city: 'York' }, days: [1, 2], note: 'old' }
  const { note: _removed, ...left } = shown
  const edited = { ...left, phone: '2', address: { street: 'Oak', city: 'York' } }
  const latest = { ...shown, online: false, address: { street: 'Elm', city: 'Leeds' }, days: [3], fee: 5 }
  expect(await overLatest<object>(shown, edited, async () => latest)).toEqual({
    phone: '2',
    online: false,
    address: { street: 'Oak', city: 'Leeds' },
    days: [3],
    fee: 5,
  })
})
