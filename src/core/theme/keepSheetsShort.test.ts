// @vitest-environment jsdom
import createCache from '@emotion/cache'
import { expect, test } from 'vitest'
import { keepSheetsShort } from './keepSheetsShort'

test('rules are spread over short sheets, in their order and before the page’s own styles', () => {
  const pageStyles = document.head.appendChild(document.createElement('style'))
  // `speedy` puts many rules into one tag. Without it Emotion makes a tag for each rule, and the
  // test would pass even if nothing split the sheets.
  const cache = createCache({ key: 'short', prepend: true, speedy: true })
  keepSheetsShort(cache)
  // With 60 rules to a sheet, 150 make three sheets of 60, 60 and 30.
  const selectors = Array.from({ length: 150 }, (_, index) => `.rule-${index}`)
  for (const selector of selectors)
    cache.insert(selector, { name: selector, styles: 'display:block;' }, cache.sheet, false)

  const tags = [...document.querySelectorAll<HTMLStyleElement>('style[data-emotion=short]')]
  const sheets = tags.map(({ sheet }) => [...(sheet?.cssRules ?? [])] as CSSStyleRule[])
  expect(sheets.length).toBeGreaterThan(1)
  expect(sheets.flat().map(({ selectorText }) => selectorText)).toEqual(selectors)
  // `prepend` must hold for the later sheets too, not just the first.
  expect(document.head.lastElementChild).toBe(pageStyles)
})
