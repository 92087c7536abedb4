/*
 * Follows stored theme overrides through cleaning, merging and theme creation to the custom
 * properties on `:root`, then checks the color and `var()` helpers that this path relies on.
 * Broken input is as important here as good input: a bad value must fall back to a default without
 * taking its neighbors along.
 */
import { describe, expect, test, vi } from 'vitest'
import { resolveCssVar, writableCssVars } from './cssVars'
import { colorOver, contrastTextColor, isReadable, parseRgbColor, readableColor, toHexColor } from './siteColors'
import type { ThemeOverrides } from './siteRecords'
import { createSiteTheme, sanitizeThemeOverrides, siteThemeRules, withEmbedColor, withPageGround } from './siteTheme'

/**
 * Runs the whole path from overrides to the `:root` rule. The parameter is a loose `object`, so
 * that cases can pass values which `ThemeOverrides` would not allow.
 */
const rootOf = (overrides?: object) =>
  siteThemeRules(createSiteTheme(overrides as ThemeOverrides))[':root'] as Record<string, string>

test.each([
  ['#b8492c', '#fff'],
  ['#f7c6d0', 'rgba(0, 0, 0, 0.87)'],
])('on buttons of the color %s stands text that can be read', (main, text) => {
  expect(rootOf({ palette: { primary: { main } } })).toMatchObject({ '--page-btn-color': text })
})

describe('a theme made of what is stored', () => {
  const cycle: Record<string, unknown> = {}
  // `JSON.stringify` throws on a cycle, so the cleaning step returns an empty record and the
  // defaults apply.
  cycle.self = cycle

  // A radius must be a finite number: the string '8' falls back to 10px, while 0 is kept as 0px
  // and not taken for missing. The last color starts like a valid `#fff`, which is all that the
  // color pattern looks at, so the check of the whole string has to drop it earlier.
  test.each([
    [undefined, '#1976d2', '10px'],
    [cycle, '#1976d2', '10px'],
    [{ palette: { primary: { main: 'red' } }, shape: { borderRadius: '8' } }, '#1976d2', '10px'],
    [{ palette: { primary: { main: 'var(--x)' } }, shape: { borderRadius: 0 } }, '#1976d2', '0px'],
    [{ palette: { primary: { main: '#12' } }, shape: { borderRadius: 16 } }, '#1976d2', '16px'],
    [{ palette: { primary: { main: '#b45309' } } }, '#b45309', '10px'],
    [{ palette: { primary: { main: '#fff;} body{display:none' } } }, '#1976d2', '10px'],
  ])('%#', (overrides, primary, radius) => {
    expect(rootOf(overrides)['--korv-primary']).toBe(`${primary} !important`)
    expect(rootOf(overrides)['--korv-radius']).toBe(radius)
  })

  test('one bad value leaves the others alone', () => {
    const overrides = {
      palette: { primary: { main: 'red' }, secondary: { main: '#123456' } },
      typography: { fontFamily: ' ', h1: { fontWeight: 300 } },
    }
    // Once `main` is gone, `primary` is empty and goes too, whereas `palette` stays because
    // `secondary` still fills it.
    expect(sanitizeThemeOverrides(overrides)).toEqual({
      palette: { secondary: { main: '#123456' } },
      typography: { h1: { fontWeight: 300 } },
    })
    // The merge goes into nested records: weight 300 replaces the base's 800, and the letter
    // spacing still comes from the base.
    expect(createSiteTheme(overrides).typography.h1).toMatchObject({ fontWeight: 300, letterSpacing: '-0.02em' })
  })

  test('overrides that no theme can be made of give the base theme, and say so', () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined)
    // `error.main` is not among the colors that are checked one by one, so it reaches
    // `createTheme`, which throws, and the base theme takes over.
    expect(createSiteTheme({ palette: { error: { main: 'no colour' } } } as never).palette.primary.main).toBe('#1976d2')
    expect(warn).toHaveBeenCalled()
  })

  const noir = { backgroundColor: '#111113', cardBg: 'rgba(26,27,32,0.92)' }
  const pale = { backgroundColor: '#fffaf2' }
  const night = { mode: 'dark', primary: { main: '#d1a257' }, background: { default: '#17161b', paper: '#222' } }
  // The palette is replaced only when both the ground and the cards differ from the site's mode.
  // White cards on a dark page therefore leave the site's light palette and its #ffffff ground,
  // and a dark page of a dark site keeps the site's own #17161b.
  test.each([
    ['a dark page', noir, {}, 'dark', '#111113'],
    ['a dark page with white cards', { backgroundColor: '#111113', cardBg: '#fff' }, {}, 'light', '#ffffff'],
    ['a pale page of a dark site', pale, night, 'light', '#fffaf2'],
    ['a dark page of a dark site', noir, night, 'dark', '#17161b'],
    ['a page without a colour', {}, night, 'dark', '#17161b'],
  ])('%s has controls and cards that can be read', (_, style, palette, mode, ground) => {
    const theme = createSiteTheme(withPageGround({ palette }, style))
    expect([theme.palette.mode, theme.palette.background.default]).toEqual([mode, ground])
    // The card color may be translucent, so it is laid over the ground before its contrast with
    // the text is measured.
    const card = colorOver(rootOf(withPageGround({ palette }, style))['--page-card-bg'], ground)
    for (const paper of [theme.palette.background.paper, card])
      expect(isReadable(theme.palette.text.primary, paper)).toBe(true)
  })

  test('only a colour that the embedding page chose replaces the tenant’s', () => {
    const own = { palette: { primary: { main: '#b45309' } } }
    const embed = (isEmbed: boolean, primary: string) =>
      withEmbedColor(own, { isEmbed, primary, text: 'light' }).palette?.primary?.main
    expect(embed(true, '#00ff00')).toBe('#00ff00')
    // This is the color that an embedded page reports when none was chosen, so it counts as no
    // choice and the tenant's color stays.
    expect(embed(true, '#1976d2')).toBe('#b45309')
    expect(embed(false, '#00ff00')).toBe('#b45309')
  })
})

describe('colours', () => {
  // Short hex digits are doubled, so A becomes AA, or 170. A percentage is a share of 255 and is
  // not rounded: 10% gives 25.5. Alpha is left out of the result.
  test.each([
    ['#ABC', { r: 170, g: 187, b: 204 }],
    ['rgba(10%, 20, 30, 0.5)', { r: 25.5, g: 20, b: 30 }],
    ['rgb(1, 2)', null],
    ['rgb(1, 2, x)', null],
    ['var(--x)', null],
  ])('the channels of %s', (color, channels) => expect(parseRgbColor(color)).toEqual(channels))

  test('a literal colour is read without the browser’s help', () => {
    expect(toHexColor(' #AbC ')).toBe('#abc')
    expect(toHexColor('')).toBeNull()
  })

  test.each([
    ['#ffffff', '#0f172a'],
    ['#1976d2', '#ffffff'],
    ['var(--x)', '#0f172a'],
  ])('text on %s is %s', (background, text) => expect(contrastTextColor(background)).toBe(text))

  // A wanted color is kept if it can be read on the background, else a dark or white one replaces
  // it. `inherit` cannot be measured, so it is passed on and counts as readable.
  test.each([
    ['#ffffff', '#ffffff', '#0f172a'],
    ['#222222', '#111827', '#ffffff'],
    ['#ffffff', '#facc15', '#0f172a'],
    ['#1f2937', '#ffffff', '#1f2937'],
    ['inherit', '#000000', 'inherit'],
  ])('%s on %s is shown as %s', (wanted, background, shown) => {
    expect(readableColor(wanted, background)).toBe(shown)
    expect(isReadable(shown, background)).toBe(true)
  })

  test('a translucent colour lets its ground through', () => {
    // Half of black over white is 127.5 for each channel, rounded to 128.
    expect(colorOver('rgba(0, 0, 0, 0.5)', '#ffffff')).toBe('rgb(128, 128, 128)')
    expect(colorOver('transparent', '#ffffff')).toBe('#ffffff')
  })
})

describe('custom properties', () => {
  test('one that refers to itself takes the fallback, or is left out', () => {
    // `--a` has no fallback to take, so it is left out like the null and the value that would
    // close the rule; the number 600 is written as a string.
    expect(
      writableCssVars({
        '--page-link-color': 'var(--page-link-color, var(--korv-primary))',
        '--a': 'var(--a)',
        '--b': null,
        '--c': 'red;} body{display:none',
        '--d': 600,
      }),
    ).toEqual({ '--page-link-color': 'var(--korv-primary)', '--d': '600' })
  })

  test('a reference is resolved as the browser would', () => {
    const style = 'var(--page-link-color, var(--korv-primary, #6366F1))'
    expect(resolveCssVar(style, {})).toBe('#6366F1')
    expect(resolveCssVar(style, { '--korv-primary': '#123456' })).toBe('#123456')
    expect(resolveCssVar(style, { '--page-link-color': 'var(--page-link-color)' })).toBe('')
  })
})
