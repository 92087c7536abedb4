// @vitest-environment jsdom
import Box from '@mui/material/Box'
import { render } from '@testing-library/react'
import { createElement } from 'react'
import { expect, test } from 'vitest'
import { cssImage, cssLength, cssValue, safeStyles } from './css'

test.each([
  'rebeccapurple',
  '#fff8',
  'rgba(0, 0, 0, 0.5)',
  'text.secondary',
  '0 18px 36px rgba(15,23,42,0.18), inset 0 0 1px red',
  'var(--page-card-bg, color-mix(in srgb, #fff 10%, transparent))',
  'linear-gradient(90deg, #2DC8FF 0%, #2FE6C8 100%)',
  'url("https://example.test/a(1);b.jpg") center / cover no-repeat',
  'url(data:image/png;base64,AAAA)',
  '"Playfair Display", \'Times\', serif',
  'repeat(auto-fit, minmax(min(320px, 100%), 1fr))',
  '[full-start] 1fr [full-end]',
  'red !important',
])('the style value %j stays', (value) => {
  expect(cssValue(value)).toBe(value)
})

// 'a) b(' has as many opening as closing brackets, but the first ')' finds none open. In
// 'url("a.jpg\\")} *{color:red}' the backslash escapes the quote, so the string never closes and
// its quote remains to be refused. A blank text trims to nothing, and what is no string counts as
// empty.
test.each([
  'red; position: fixed',
  'red} * { display: none',
  'red</style><script>alert(1)</script>',
  'red /* ',
  '"unfinished',
  "url('a.jpg') ; b: url('')",
  'url("a.jpg"',
  'url("a.jpg\\")} *{color:red}',
  'url(javascript:alert(1))',
  'url("javascript:alert(1)")',
  "url( 'vbscript:a' )",
  'u\\72l(javascript:alert(1))',
  'url(data:text/html,<script>)',
  'expression(alert(1))',
  'calc(1px',
  'a) b(',
  '(]',
  '@import "a.css"',
  'red\u0000',
  ' ',
  7,
  null,
  ['red'],
])('the style value %j is refused', (value) => {
  expect(cssValue(value)).toBeUndefined()
})

test('lengths are pixels when they are numbers', () => {
  // NaN is no finite number and goes on to `cssValue`, which gives nothing for a value that is no
  // string; '1px;' fails there on its semicolon.
  expect([24, '2rem', Number.NaN, '1px;'].map(cssLength)).toEqual(['24px', '2rem', undefined, undefined])
})

// A quote in the address becomes %22 and cannot end the url early. Brackets and semicolons may
// stay, since they mean nothing between quotes.
test.each([
  ['https://example.test/a b.jpg?x=(1)', 'url("https://example.test/a%20b.jpg?x=(1)")'],
  ['https://example.test/");} *{color:red', 'url("https://example.test/%22);}%20*{color:red")'],
  ['https://example.test/\\', 'url("https://example.test/%5C")'],
  ['https://example.test/</style>', 'url("https://example.test/%3C/style%3E")'],
  ['javascript:alert(1)', undefined],
  ['', undefined],
])('the picture %j as a background is %j', (address, image) => {
  expect(cssImage(address)).toBe(image)
})

test('a style object keeps what concerns its element, at any depth', () => {
  const styles = {
    color: 'red',
    py: 24,
    borderRadius: [1, '2px'],
    width: { xs: '100%', md: 0.5 },
    '--accent': '#fff',
    '& .card:hover, .plan > li': { opacity: 0.5 },
    '&:hover': { color: 'var(--x)' },
    '@media (min-width: 600px)': { '&.featured': { color: 'blue' } },
  }
  expect(safeStyles(styles)).toEqual(styles)
})

// Each part of a selector list is judged by itself: in 'a, html &' the second part has its "&" at
// index 5, not at the start, so the whole rule goes.
test.each([
  { color: 'red;} * {color: red' },
  { 'color: red;} * {color': 'red' },
  { 'body:has(&) input': { color: 'red' } },
  { 'a, html &': { color: 'red' } },
  { '@import "https://example.test/a.css"': { color: 'red' } },
  { '@font-face': { src: 'url(https://example.test/a)' } },
  { '& a /*': { color: 'red' } },
  [{ color: 'red' }],
  'color: red',
  null,
])('%j leaves no style', (styles) => {
  expect(safeStyles(styles)).toEqual({})
})

test('what remains of a hostile style object cannot leave its element', () => {
  const breakout = '} * { --pwned: 1'
  const sx = safeStyles({
    '&': { styles: breakout, name: 'x', anim: 1, __emotion_styles: breakout },
    color: ['red', breakout],
    opacity: 0.5,
  })
  render(createElement(Box, { sx }))
  // Shows that the styles were printed at all; without it the next check would also pass on an
  // empty head.
  expect(document.head.textContent).toContain('opacity:0.5')
  expect(document.head.textContent).not.toContain('--pwned')
})
