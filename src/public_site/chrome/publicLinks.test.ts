/*
 * Checks the link mapping on one settings object that mixes links with near misses: a number, a
 * plain url member, a bracketed text that is no list, and anchors in running text.
 */
import { expect, test } from 'vitest'
import { rewriteLinksDeep } from './publicLinks'

test('every link of a section is mapped, at any depth, and nothing else', () => {
  const settings = {
    title: 'link',
    buttonLink: 'a',
    link: 7,
    items: [{ href: 'b', CTALINK: 'c', url: 'd', deeper: { link: 'e' } }, null, 'f'],
    plans: '[{"ctaLink":"g"}]',
    note: '[not a list]',
    linkedin: 'h',
    deep: '<a href="/r/">r</a> <a href="/services/1">s</a> <a href="/media/t.pdf">t</a>',
    body: '<p><a rel="x" href="i">i</a> <a href="/j">j</a> <a href="/{{slug}}">k</a> <a href="?page=l&amp;m=1">l</a> <a href="/">n</a> <a href="/o#p">o</a> <a href="/?page=q">q</a></p>',
  }
  // The copy is taken first, to show that the mapping leaves its input unchanged.
  const before = structuredClone(settings)
  // In running text "/media/t.pdf" stays because a further path segment follows its first one, and
  // "/{{slug}}" because braces are excluded.
  expect(rewriteLinksDeep(settings, (link) => `>${link}`)).toEqual({
    title: 'link',
    buttonLink: '>a',
    link: 7,
    items: [{ href: '>b', CTALINK: '>c', url: 'd', deeper: { link: '>e' } }, null, 'f'],
    plans: '[{"ctaLink":">g"}]',
    note: '[not a list]',
    linkedin: '>h',
    deep: '<a href=">/r/">r</a> <a href=">/services/1">s</a> <a href="/media/t.pdf">t</a>',
    body: '<p><a rel="x" href=">i">i</a> <a href=">/j">j</a> <a href="/{{slug}}">k</a> <a href="?page=l&amp;m=1">l</a> <a href=">/">n</a> <a href=">/o#p">o</a> <a href=">/?page=q">q</a></p>',
  })
  expect(settings).toEqual(before)
  expect(rewriteLinksDeep(null, String)).toBeNull()
})
