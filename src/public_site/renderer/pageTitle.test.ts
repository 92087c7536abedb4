/*
 * Checks which section lends the page its title and which heading tags follow from that. Both
 * tests share the sample sections, and `toBe` compares by identity, so the very object passed in
 * has to come back.
 */
import { expect, test } from 'vitest'
import type { SiteSection } from '../shared/siteRecords'
import { headingTags, titleSection } from './pageTitle'

const section = (type: string, props?: Record<string, unknown>) => ({ type, props }) as SiteSection

const words = section('richText', { title: 'Words' })
const banner = section('hero', { heading: '<p>Welcome</p>' })
const slides = section('heroCarousel', { slides: '[{"heading":"First"},{"heading":"Second"}]' })
/**
 * Markup without words counts as no title, so this gallery is untitled although its `title` is not
 * an empty string.
 */
const untitled = section('gallery', { title: '<p></p>' })

test.each([
  ['the first section', [words, section('faq', { title: 'Questions' })], words],
  ['a banner further down', [words, banner], banner],
  ['a carousel of banners', [section('hero'), slides], slides],
  ['no section, when the first has no title', [untitled, words], undefined],
  ['no section of an empty page', [], undefined],
])('%s names the page', (_name, sections, expected) => {
  expect(titleSection(sections)).toBe(expected)
})

test('no level is left out between the page and its cards', () => {
  expect(headingTags(words, true)).toEqual({ title: 'h1', card: 'h2' })
  expect(headingTags(words, false)).toEqual({ title: 'h2', card: 'h3' })
  // With no title of its own at h2, the gallery's cards move up from h3 to h2.
  expect(headingTags(untitled, false)).toMatchObject({ card: 'h2' })
})
