// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { apiBaseUrl } from '../http/apiClient'
import { isInsideApp, safeHref, safeMediaUrl, withScheme } from './links'

const here = window.location.origin

// The URL parser finds the scheme: it ignores capitals and drops tabs and line breaks, so
// 'java\tscr\nipt:' is still a script. 'javascript&colon;alert(1)' holds no colon and is a mere
// relative path.
test.each([
  ['https://example.test/a?b#c', 'https://example.test/a?b#c'],
  [' /services ', '/services'],
  ['?page=about', '?page=about'],
  ['#team', '#team'],
  ['/api/website/media/file/1/prices.pdf', `${apiBaseUrl}/api/website/media/file/1/prices.pdf`],
  ['mailto:hello@example.test', 'mailto:hello@example.test'],
  ['tel:+1 604 555 0100', 'tel:+1 604 555 0100'],
  ['javascript:alert(1)', '#'],
  ['JaVaScRiPt:alert(1)', '#'],
  [' \u0001javascript:alert(1)', '#'],
  ['java\tscr\nipt:alert(1)', '#'],
  ['\u00a0javascript:alert(1)', '#'],
  ['\ufeffjavascript:alert(1)', '#'],
  ['javascript&colon;alert(1)', 'javascript&colon;alert(1)'],
  ['data:text/html,<script>alert(1)</script>', '#'],
  ['vbscript:msgbox(1)', '#'],
  ['blob:https://example.test/1', '#'],
  ['file:///etc/passwd', '#'],
  ['https://', '#'],
  ['', '#'],
  [undefined, '#'],
  [['javascript:alert(1)'], '#'],
])('the link %j becomes %j', (link, href) => {
  expect(safeHref(link)).toBe(href)
})

// The parser reads a backslash as a slash and drops tabs, so '/\\example.test' and
// '/\t/example.test' name another host although they begin with one slash. Comparing origins tells
// them from real paths.
test.each([
  ['/acme/book?x=1', true],
  ['?page=about', true],
  ['//example.test/', false],
  ['/\\example.test', false],
  ['/\t/example.test', false],
  ['https://example.test', false],
  ['#team', false],
])('%j opens inside the application: %s', (href, isInside) => {
  expect(isInsideApp(href)).toBe(isInside)
})

// Only an address with a leading slash that stays on the same host is made absolute;
// '//example.test/a.jpg' names another host and is kept as written.
test.each([
  ['https://example.test/a.jpg', 'https://example.test/a.jpg'],
  ['//example.test/a.jpg', '//example.test/a.jpg'],
  ['/pictures/a.jpg', `${here}/pictures/a.jpg`],
  ['/api/website/media/file/1/a.jpg', `${apiBaseUrl}/api/website/media/file/1/a.jpg`],
  ['photos/a.jpg', 'photos/a.jpg'],
  ['data:image/png;base64,AAAA', 'data:image/png;base64,AAAA'],
  ['data:text/html,<script>alert(1)</script>', ''],
  ['javascript:alert(1)', ''],
  [null, ''],
])('the picture %j is loaded from %j', (address, src) => {
  expect(safeMediaUrl(address)).toBe(src)
})

// E-mail is tried first, then telephone, then host name. 'about.html' would pass as a host name
// and is held back by its file ending. '2026' is shorter than the seven characters that a
// telephone number needs.
test.each([
  ['example.com/menu', 'https://example.com/menu'],
  ['www.example.co.uk', 'https://www.example.co.uk'],
  ['about.html', 'about.html'],
  ['about', 'about'],
  ['/contact', '/contact'],
  ['mailto:hi@example.com', 'mailto:hi@example.com'],
  ['hi@example.com', 'mailto:hi@example.com'],
  ['۶۰۴ ۵۵۵ ۰۱۰۰', 'tel:6045550100'],
  ['+1 (416) 555-0142', 'tel:+14165550142'],
  ['2026', '2026'],
])('the link %j is read as %j', (typed, link) => {
  expect(withScheme(typed)).toBe(link)
})
