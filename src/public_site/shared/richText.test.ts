/*
 * Checks each form that rich text is turned into, with table rows of input and expected result.
 * Many rows pin down the order of the replacements.
 */
import { expect, test } from 'vitest'
import {
  cleanRichHtml,
  htmlToPlainText,
  lineSpacing,
  richHtmlToInlineHtml,
  richTextAlignment,
  stripHtmlTags,
} from './richText'

// A '<' before a digit is no tag, so prices survive. Entities other than the no-break space stay
// encoded here.
test.each([
  ['<b>one</b>\n&nbsp;two', 'one two'],
  ['<p>one</p><p>two<br>three</p>', 'one two three'],
  ['<pre>one</pre>two', 'one two'],
  ['b<b>ol</b>d<!-- a --><![endif]-->', 'bold'],
  ['Kids <12 $20, adults >12 $45', 'Kids <12 $20, adults >12 $45'],
  ['Q&amp;A &lt;1', 'Q&amp;A &lt;1'],
  [0, '0'],
  [null, ''],
])('%j without tags is %j', (html, words) => {
  expect(stripHtmlTags(html)).toBe(words)
})

// Tags go before entities are decoded, so an escaped <b> remains as text. '&amp;lt;' is decoded
// twice, since & comes before <.
test.each([
  ['<b>&amp;</b>', '&'],
  ['&amp;lt;', '<'],
  ['&lt;b&gt;', '<b>'],
  ['&quot;A&apos;&nbsp; b&quot;', '"A\' b"'],
  [undefined, ''],
])('%j as plain text is %j', (html, words) => {
  expect(htmlToPlainText(html)).toBe(words)
})

// An empty paragraph with an alignment stays. One holding only &nbsp; goes in the second pass,
// once that has become a space.
test.each([
  ['<p style="color: red; TEXT-ALIGN: Center">a</p>', '<p style="text-align:center">a</p>'],
  ['<p style="color: red">a</p>', '<p>a</p>'],
  ['<p style="text-align:center"></p>', '<p style="text-align:center"></p>'],
  ['<p>a</p><p> <br/><br></p><p>&nbsp;</p><p>b  \t c</p>  \n\n <p></p>', '<p>a</p><p>b c</p>'],
  [0, ''],
])('%j as clean HTML is %j', (html, clean) => {
  expect(cleanRichHtml(html)).toBe(clean)
})

// Three or more breaks in a row shrink to two, and <pre> is not mistaken for <p>.
test.each([
  ['<p>a</p><p>b</p>', 'a<br/>b'],
  ['<p>a</p><p></p><p></p><p>b</p>', 'a<br/><br/>b'],
  ['<P class="x">a</P>\n\n', 'a'],
  ['<br/><pre>a</pre>', '<br/><pre>a</pre>'],
  [null, ''],
])('%j as running text is %j', (html, inline) => {
  expect(richHtmlToInlineHtml(html)).toBe(inline)
})

// The first paragraph decides, even when only a later one is aligned.
test.each([
  ['<p style="text-align: Center;">a</p><p style="text-align:right">b</p>', 'center'],
  ['<p>a</p><p style="text-align:right">b</p>', undefined],
  ['<h2 style="text-align:right">b</h2>', 'right'],
  ['a', undefined],
])('%j is aligned to %j', (html, alignment) => {
  expect(richTextAlignment(html)).toBe(alignment)
})

test.each([
  ['One.\nTwo <b>three</b>.', 'pre-line'],
  ['<p>One.</p>\n<p>Two.</p>', undefined],
  [undefined, 'pre-line'],
])('the lines of %j are %s', (html, whiteSpace) => {
  expect(lineSpacing(html)?.whiteSpace).toBe(whiteSpace)
})
