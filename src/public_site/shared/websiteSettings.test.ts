/*
 * Checks how a stored theme choice is completed with defaults and how an edited menu style is
 * written into the settings.
 */
import { expect, test } from 'vitest'
import { defaultNavStyle } from './navStyle'
import { mergeNavStyleIntoSettings, normalizeSiteTheme } from './websiteSettings'

test('a preset choice without a say about the frame includes it', () => {
  expect(normalizeSiteTheme({}).syncChrome).toBe(true)
  // The default stands in for undefined but not for null, so a stored null becomes false.
  expect(normalizeSiteTheme({ site_theme: { syncChrome: null as never } }).syncChrome).toBe(false)
  expect(normalizeSiteTheme({ settings: { site_theme: { themePresetKey: 'a', own: 1 } } })).toMatchObject({
    themePresetKey: 'a',
    own: 1,
  })
})

test('an edited menu style stands in both places', () => {
  const merged = mergeNavStyleIntoSettings({ settings: { template_key: 'a' } }, { nav_style: {} })
  expect(merged).toEqual({ nav_style: defaultNavStyle, settings: { template_key: 'a', nav_style: defaultNavStyle } })
  // Without a menu style the settings come back untouched, here null.
  expect(mergeNavStyleIntoSettings(null, {})).toBeNull()
})
