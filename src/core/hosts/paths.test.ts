/*
 * Checks which values can name a tenant, and which slug a path begins with.
 */
import { expect, test } from 'vitest'
import { firstSegmentSlug, siteSlugOrNull } from './paths'

// Reserved words are compared in lower case, yet an accepted slug keeps its capitals.
test.each([
  [' Bella ', 'Bella'],
  ['Checkout', null],
  ['pricing', null],
  ['a/b', null],
  ['a?b', null],
  ['..', null],
  ['', null],
  [7, null],
])('%j as a tenant is %j', (value, slug) => expect(siteSlugOrNull(value)).toBe(slug))

// A "%" that begins no valid escape stays as it stands.
test.each([
  ['/Bella/services', 'bella'],
  ['/caf%C3%A9', 'café'],
  ['/100%/x', '100%'],
  ['/features', ''],
  ['/', ''],
])('%s begins with "%s"', (path, slug) => expect(firstSegmentSlug(path)).toBe(slug))
