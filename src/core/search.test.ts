/*
 * Checks that a search finds its words in any order, whatever accents, apostrophes or digits they
 * are typed with. One or two digits must begin a number, so '30' is not found in '1230', while the
 * longer '0130' may end one.
 */
import { expect, test } from 'vitest'
import { matchesSearch } from './search'

test.each([
  ['Helene', 'Hélène Côté', true],
  ["o'brien", 'Sean O’Brien', true],
  ['O’Brien', "Sean O'Brien", true],
  ['Weiss, Hannah', 'Hannah Weiß', true],
  ['Pawel', 'Paweł', true],
  [' cut  dec 30 ', 'Haircut\nDec 30, 2026', true],
  ['dec 30', '1230\nDec 28, 2026', false],
  ['0130', '+14165550130', true],
  ['Hannah Cole', 'Hannah Weiss', false],
  ['۱۲۳۴', 'Booking 1234', true],
  ['٢٣ ژانویه', '۲۳ ژانویه ۲۰۲۷', true],
  ['علی رضا، کریمی', 'علی‌رضا كريمي', true],
  ['王芳、美发，30', '30 美发 王芳', true],
  ['Федор', 'Фёдор', true],
  ['1月5日', '2027年1月5日', true],
  ['1月5日', '2027年11月5日', false],
])('a search for "%s" among "%s": %s', (search, text, isFound) => {
  expect(matchesSearch(search, text)).toBe(isFound)
})
