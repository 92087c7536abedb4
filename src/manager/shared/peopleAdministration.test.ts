// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { apiBaseUrl } from '@/core/http/apiClient'
import { meetsTeamMemberPasswordRule } from '../common/teamMemberRules'
import { formatUsd } from '../employee_profile/formatUsd'
import { staffFileUrl } from './absoluteMediaUrl'
import { addressRegionCodes } from './regionCodes'

// The first two rows show that a leading slash makes no difference, and the third that the scheme
// is recognized in capitals too. The expected addresses hold while `apiBaseUrl` is set and has no
// slash at its end.
test.each([
  ['/uploads/a.png', `${apiBaseUrl}/uploads/a.png`],
  ['a.png', `${apiBaseUrl}/a.png`],
  ['HTTPS://cdn.test/a.png', 'HTTPS://cdn.test/a.png'],
  [null, ''],
])('the stored image %s lies at "%s"', (path, address) => {
  expect(staffFileUrl(path)).toBe(address)
})

test('a rate that is missing or no number reads as zero', () => {
  expect([12.5, undefined, 'n/a'].map(formatUsd)).toEqual(['$12.50', '$0.00', '$0.00'])
})

test('an address offers provinces, states with DC, or nothing', () => {
  // 51 is the 50 states and DC; an unlisted country gives an empty list, not an error.
  expect(['Canada', 'USA', 'France'].map((country) => addressRegionCodes(country).length)).toEqual([13, 51, 0])
})

test('a password needs its length and all four kinds of character', () => {
  // Only the first passes. The second has seven characters, and the others each lack one kind: a
  // capital, a small letter, a digit, a sign.
  const passwords = ['Abcdef1!', 'Abcde1!', 'abcdef1!', 'ABCDEF1!', 'Abcdefg!', 'Abcdefg1']
  expect(passwords.filter(meetsTeamMemberPasswordRule)).toEqual(['Abcdef1!'])
})
