// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { isVideoProvider, safeFrameUrl } from './frames'

// '/%6danager' is '/manager' with an escaped letter, so the segment has to be decoded before it is
// looked up. '//example.test/' takes its scheme from the page, which is not https here.
test.each([
  ['https://maps.example.test/embed?q=a', true],
  ['/acme/checkout?embed=1', true],
  ['/acme/my-bookings', true],
  ['/manager/dashboard', false],
  ['/%6danager/dashboard', false],
  ['/payroll/portal', false],
  ['/payroll', true],
  [`${window.location.origin}/admin`, false],
  ['http://example.test/', false],
  ['//example.test/', false],
  ['javascript:alert(1)', false],
  ['java\nscript:alert(1)', false],
  ['data:text/html,<script>alert(1)</script>', false],
  ['about:blank', false],
  ['', false],
  [null, false],
])('%j may be framed: %s', (address, isAllowed) => {
  expect(safeFrameUrl(address)).toBe(isAllowed ? address : null)
})

// 'notyoutube.com' ends with 'youtube.com' but not with '.youtube.com', hence the dot in the
// comparison. A path alone cannot be parsed without a base and counts as no provider.
test.each([
  ['https://www.youtube.com/embed/abc', true],
  ['https://player.vimeo.com/video/1', true],
  ['https://youtube.com.evil.test/embed/abc', false],
  ['https://evil.test/?u=https://www.youtube.com/', false],
  ['https://notyoutube.com/', false],
  ['http://www.youtube.com/embed/abc', false],
  ['/youtube.com/abc', false],
])('%j is a video provider: %s', (address, isProvider) => {
  expect(isVideoProvider(address)).toBe(isProvider)
})
