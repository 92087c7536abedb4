// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { routeTable } from '@/app/routes/routeTable'
import { referrerSite } from './referrerSite'

const here = window.location.origin

// A slug keeps its capitals. Platform pages and other origins give an empty text, and so does an
// empty referrer, which cannot be parsed as a URL.
test.each([
  [`${here}/Bella/services`, 'Bella'],
  [`${here}/manager/settings`, ''],
  [`${here}/owner`, ''],
  ['https://elsewhere.example/bella', ''],
  ['', ''],
])('a visitor from "%s" comes from the site "%s"', (referrer, site) => expect(referrerSite(referrer)).toBe(site))

test("no page of the platform is taken for a tenant's site", () => {
  const platformPaths = routeTable
    .filter(({ only }) => only !== 'tenant')
    .flatMap(({ entries }) => entries.map(({ path }) => path))
    .filter((path) => /^\/\w/.test(path))
  // Guards the next check, which would pass without testing anything if the filters above left no
  // paths.
  expect(platformPaths.length).toBeGreaterThan(100)
  expect(platformPaths.filter((path) => referrerSite(here + path))).toEqual([])
})
