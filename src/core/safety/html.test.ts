// @vitest-environment jsdom
import { describe, expect, test } from 'vitest'
import { sanitizeInlineHtml, sanitizeRichHtml } from './html'
import { isPlainMarkup } from './plainMarkup'

const VIDEO = 'https://www.youtube.com/embed/a'

// What both cleaners must do alike; frames, where they differ, have tests of their own below.
describe.each([
  ['inline', sanitizeInlineHtml],
  ['rich', sanitizeRichHtml],
])('the %s cleaner', (_, sanitize) => {
  // A forbidden field loses its tag but not its words, so 'Go' outlives its button, whereas script
  // and style go with their content. A refused href is dropped and the link's text stays. Of a
  // style only the alignment is kept, written anew in lower case, and it must follow the start or
  // a semicolon: 'x-text-align' does not count.
  test.each([
    ['a<script>alert(1)</script>b', 'ab'],
    ['a<style>*{color:red}</style>b', 'ab'],
    ['<svg><animate onbegin=alert(1)></svg><math><mi>x</mi></math>', ''],
    ['<svg></p><style><a id="</style><img src=1 onerror=alert(1)>">', '<p></p><img src="1">"&gt;'],
    ['<math><mtext><table><mglyph><style><!--</style><img title="--&gt;&lt;img src=1 onerror=alert(1)&gt;">', ''],
    ['<img src="x" onerror="alert(1)">', '<img src="x">'],
    ['<b onclick=alert(1)>a</b>', '<b>a</b>'],
    ['<a href="java\tscript:alert(1)">a</a>', '<a>a</a>'],
    ['<a href="&#1;javascript:alert(1)">a</a>', '<a>a</a>'],
    ['<a href="ftp://example.test">a</a>', '<a>a</a>'],
    ['<a href="/book">a</a>', '<a href="/book">a</a>'],
    ['<form action="https://example.test"><input type="password" name="p"><button>Go</button></form>', 'Go'],
    ['<base href="https://example.test"><meta http-equiv="refresh" content="0"><link rel="stylesheet" href="a">', ''],
    ['<object data="a"></object><embed src="a">', ''],
    ['<p style="color:red; TEXT-ALIGN : Right ">a</p>', '<p style="text-align:right">a</p>'],
    ['<p style="text-align:center;background:url(a)">a</p>', '<p style="text-align:center">a</p>'],
    ['<p style="x-text-align:center">a</p>', '<p>a</p>'],
    [undefined, ''],
  ])('makes %j safe', (html, clean) => {
    expect(sanitize(html)).toBe(clean)
  })
})

// The inline cleaner runs again after the rich one, to show that allowing frames in one instance
// does not carry over to the other.
test('only the rich cleaner lets frames through, with their own style, whichever ran first', () => {
  const frame = `<iframe src="${VIDEO}" style="width:100%;min-height:900px;border:none;display:block;"></iframe>`
  expect(sanitizeInlineHtml(frame)).toBe('')
  expect(sanitizeRichHtml(frame)).toBe(frame)
  expect(sanitizeInlineHtml(frame)).toBe('')
})

// A frame with a refused address is removed whole. For the others, 'camera; autoplay *;
// geolocation' is split at the semicolons and each entry cut at its first blank; of camera,
// autoplay and geolocation only autoplay is on the list, and its '*' is gone.
test.each([
  ['<iframe srcdoc="<script>alert(1)</script>"></iframe>', ''],
  ['<iframe src="javascript:alert(1)"></iframe>', ''],
  ['<iframe src="data:text/html,a"></iframe>', ''],
  ['<iframe src="http://example.test"></iframe>', ''],
  ['<iframe src="/manager/settings"></iframe>', ''],
  ['<iframe src="/acme/checkout?embed=1"></iframe>', '<iframe src="/acme/checkout?embed=1"></iframe>'],
  [
    `<iframe src="${VIDEO}" srcdoc="a" onload="alert(1)" allow="camera; autoplay *; geolocation"></iframe>`,
    `<iframe src="${VIDEO}" allow="autoplay"></iframe>`,
  ],
  [
    `<iframe src="${VIDEO}" style="position: fixed; opacity: 0; height: 100vh;"></iframe>`,
    `<iframe src="${VIDEO}" style="height: 100vh;"></iframe>`,
  ],
])('the frame %j becomes %j', (html, clean) => {
  expect(sanitizeRichHtml(html)).toBe(clean)
})

// Any '<' that remains once the bare tags are taken out sends a text to the cleaner, even the
// harmless 'a < b'. '<scr<b></b>ipt>' becomes '<scr  ipt>' and is still caught.
test.each([
  ['Cuts & colour, 5 > 3', true],
  ['<p style="text-align:center">A <strong>b</strong><br/></p><ul><li>c</li></ul>', true],
  ['a < b', false],
  ['<<b>script>alert(1)</script>', false],
  ['<scr<b></b>ipt>alert(1)</script>', false],
  ['<b onclick=alert(1)>a</b>', false],
  ['<p style="text-align:center" onclick="alert(1)">a</p>', false],
  ['<br/onload=alert(1)>', false],
  ['<img src=x onerror=alert(1)>', false],
  ['<a href="/book">a</a>', false],
  ['<!-- a -->', false],
  ['<b\u0000>', false],
])('%j can be shown without the cleaner: %s', (html, isPlain) => {
  expect(isPlainMarkup(html)).toBe(isPlain)
  // Passing both sides through the browser's parser evens out mere spelling, such as '<br/>' and
  // '<br>'.
  const shown = (content: string) => Object.assign(document.createElement('div'), { innerHTML: content }).innerHTML
  // A plain text must look the same with or without the cleaner, or skipping it would change the
  // page.
  if (isPlain) expect(shown(sanitizeRichHtml(html))).toBe(shown(html))
})
