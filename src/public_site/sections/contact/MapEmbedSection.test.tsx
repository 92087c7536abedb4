/*
 * Checks which address the map section gives its frame for a row of stored settings. Each row
 * renders the section and compares the frame's src with the expected address, where undefined
 * stands for no frame at all. The notice and the frame exclude each other, so both are checked in
 * every row.
 */
import { screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderSection } from '@/testing/renderSection'

/**
 * The "&" of "Main St & 1st" has to arrive as %26; left as it is, it would end the q parameter and
 * cut the place down to "Main St ".
 */
const QUERY = 'https://maps.google.com/maps?q=Main%20St%20%26%201st&t=&z=15&ie=UTF8&iwloc=&output=embed'

test.each([
  [{ query: 'Main St & 1st', provider: 'Google' }, QUERY],
  [{ query: 'Main St & 1st', provider: '' }, QUERY],
  [{ query: 'Main St & 1st', provider: 'other' }, undefined],
  [{ query: 'Main St', embedUrl: 'https://maps.test/x' }, 'https://maps.test/x'],
  [{ embedUrl: '<iframe width="600" src="https://maps.test/x?a=1&amp;b=2"></iframe>' }, 'https://maps.test/x?a=1&b=2'],
  [{ embedUrl: 'http://maps.test/x' }, undefined],
  [{ embedUrl: '48 Harbour Lane' }, undefined],
  [{}, undefined],
])('the settings %j show the map %s', async (settings, address) => {
  const { section } = await renderSection('mapEmbed', { ...settings, height: '50vh' })
  expect(section.querySelector('iframe')?.getAttribute('src')).toBe(address)
  expect(screen.queryAllByText('Map unavailable')).toHaveLength(address ? 0 : 1)
  if (address) expect(section.querySelector('iframe')).toHaveStyle({ height: '50vh' })
})
