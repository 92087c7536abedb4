import { type CSSObject, createTheme, getContrastRatio, type Theme, type ThemeOptions } from '@mui/material/styles'
import type { EmbedState } from '@/core/hosts/embed'
import { isRecord } from '@/core/isRecord'
import { cssValue } from '@/core/safety/css'
import { addReadableShades } from '@/core/theme/readableShades'
import { resolveColor } from '@/core/theme/resolveColor'
import { writableCssVars } from './cssVars'
import { type PageStyle, pageStyleCssVars } from './pageStyle'
import { colorOver, isReadable, readableColor, toHexColor } from './siteColors'
import { siteControls } from './siteControls'
import type { ThemeOverrides } from './siteRecords'

const PRIMARY = '#1976d2'
const SECONDARY = '#9c27b0'
const FONT = 'Inter, system-ui, -apple-system, Segoe UI, Roboto, Arial, sans-serif'
const HEADING_FONT = { fontFamily: 'var(--page-heading-font, inherit)' }

interface Themed {
  theme: Pick<Theme, 'palette'>
}

const card = ({ theme }: Themed): CSSObject => ({
  color: `var(--page-card-text, var(--page-body-color, ${theme.palette.text.primary}))`,
  backgroundColor: 'var(--page-card-bg, rgba(255,255,255,0.92))',
  // A dark theme would lighten the color that the page chose.
  backgroundImage: 'none',
  borderRadius: 'var(--page-card-radius, 12px)',
  boxShadow: 'var(--page-card-shadow, 0 8px 30px rgba(0,0,0,0.08))',
  // A length where a page sets one; "none" makes the whole declaration fall away.
  backdropFilter: 'blur(var(--page-card-blur))',
})
/**
 * Lists and dialogs lie over other text: nothing may shine through, however glassy the site's cards are. The page's texts
 * were chosen for its own ground, so those in here take the popup's color.
 */
const popup = ({ theme: { palette } }: Themed): CSSObject => ({
  '--page-body-color': palette.text.primary,
  '--page-heading-color': palette.text.primary,
  '--page-card-text': palette.text.primary,
  '--page-card-bg': palette.background.paper,
  backgroundColor: palette.background.paper,
  backgroundImage: 'var(--Paper-overlay)',
  color: palette.text.primary,
  backdropFilter: 'none',
})

/** What every tenant's theme stands on. */
const baseSiteTheme: ThemeOptions = {
  palette: {
    mode: 'light',
    primary: { main: PRIMARY },
    secondary: { main: SECONDARY },
    background: { default: '#ffffff' },
  },
  shape: { borderRadius: 10 },
  typography: {
    fontFamily: FONT,
    h1: { fontWeight: 800, letterSpacing: '-0.02em', fontSize: 'clamp(2.5rem, 1.6rem + 4.5vw, 6rem)' },
    h2: { fontWeight: 800, letterSpacing: '-0.02em', fontSize: 'clamp(2rem, 1.4rem + 3vw, 3.75rem)' },
    h3: { fontWeight: 800, letterSpacing: '-0.01em', fontSize: 'clamp(1.75rem, 1.3rem + 2vw, 3rem)' },
    h4: { fontWeight: 700, fontSize: 'clamp(1.5rem, 1.3rem + 1vw, 2.125rem)' },
    h5: { fontWeight: 700, fontSize: 'clamp(1.25rem, 1.15rem + 0.5vw, 1.5rem)' },
    h6: { fontWeight: 700 },
  },
  components: {
    MuiPaper: { styleOverrides: { root: card } },
    MuiPopover: { styleOverrides: { paper: popup } },
    MuiDialog: { styleOverrides: { paper: popup } },
    MuiAutocomplete: { styleOverrides: { paper: popup } },
    MuiTypography: {
      styleOverrides: {
        root: { fontFamily: 'var(--page-body-font, inherit)' },
        h1: HEADING_FONT,
        h2: HEADING_FONT,
        h3: HEADING_FONT,
        h4: HEADING_FONT,
        h5: HEADING_FONT,
        h6: HEADING_FONT,
      },
    },
    ...siteControls,
  },
}

/** A notation that the control kit can compute with; names and references are none. */
const isCssColor = (value: unknown): value is string =>
  typeof value === 'string' && /^(#[\da-f]{3}|(rgb|hsl)a?\(|color\()/i.test(value.trim())

/** What an embedded page without a chosen color reports. */
const defaultEmbedPrimary = '#1976d2'

type Nested = Record<string, unknown>

/** A copy of the overrides without the values that no theme could be made of, or that would break out of a style. */
export function sanitizeThemeOverrides(overrides?: ThemeOverrides | null): ThemeOverrides {
  const isUsable = (key: string, value: unknown) =>
    !/[{};]/.test(key) && (typeof value !== 'string' || Boolean(cssValue(value)))
  let copy: unknown
  try {
    copy = JSON.parse(JSON.stringify(overrides), (key, value) => (isUsable(key, value) ? value : undefined))
  } catch {
    return {}
  }
  if (!isRecord(copy)) return {}
  dropUnless(copy, ['palette', 'primary', 'main'], isCssColor)
  dropUnless(copy, ['palette', 'secondary', 'main'], isCssColor)
  dropUnless(copy, ['palette', 'background', 'default'], isCssColor)
  dropUnless(copy, ['shape', 'borderRadius'], Number.isFinite)
  dropUnless(copy, ['typography', 'fontFamily'], (font) => typeof font === 'string')
  return copy
}

/** Removes a field that fails the test, and every record that is then empty: a color without `main` is no color. */
function dropUnless(record: Nested, [key = '', ...rest]: string[], test: (value: unknown) => boolean) {
  const value = record[key]
  if (rest.length && isRecord(value)) dropUnless(value, rest, test)
  const isGood = rest.length ? isRecord(value) && Object.keys(value).length > 0 : test(value)
  if (!isGood) delete record[key]
}

const merge = (base: unknown, over: unknown): unknown =>
  isRecord(base) && isRecord(over)
    ? { ...base, ...Object.fromEntries(Object.entries(over).map(([key, value]) => [key, merge(base[key], value)])) }
    : (over ?? base)

/** The overrides with the color that whoever embeds the page chose. */
export function withEmbedColor(overrides: ThemeOverrides | null | undefined, embed: EmbedState): ThemeOverrides {
  const main = embed.isEmbed && embed.primary !== defaultEmbedPrimary && resolveColor(embed.primary)
  if (!main) return overrides ?? {}
  const { palette } = overrides ?? {}
  return { ...overrides, palette: { ...palette, primary: { ...palette?.primary, main } } }
}

const modeOn = (ground: string) => (getContrastRatio(ground, '#ffffff') >= 4.5 ? 'dark' : 'light')

/**
 * The overrides for a page whose ground and cards are dark although the site's theme is light, or the other way round:
 * controls, small print and dialogs are drawn for what people see.
 */
export function withPageGround(overrides: ThemeOverrides, style: PageStyle | null | undefined): ThemeOverrides {
  const ground = toHexColor(style?.backgroundColor)
  const { mode = 'light', primary, secondary } = overrides.palette ?? {}
  if (!ground || modeOn(ground) === mode) return overrides
  const card = colorOver(pageStyleCssVars(style)['--page-card-bg'], ground)
  if (modeOn(card) === mode) return overrides
  return { ...overrides, palette: { mode: modeOn(ground), primary, secondary, background: { default: ground } } }
}

function readable(options: ThemeOptions): Theme {
  const theme = createTheme(options)
  addReadableShades(theme.palette)
  return theme
}

/** The site's theme; whatever the overrides hold, there is one. */
export function createSiteTheme(overrides?: ThemeOverrides | null): Theme {
  try {
    return readable(merge(baseSiteTheme, sanitizeThemeOverrides(overrides)) as ThemeOptions)
  } catch (error) {
    console.warn("The site's theme could not be made; the base theme is used instead.", error)
    return readable(baseSiteTheme)
  }
}

/** What the sections and the frame of a page refer to; a page's own style replaces the values that begin "--page-". */
const pageDefaults = {
  '--page-body-color': 'inherit',
  '--page-heading-color': 'inherit',
  '--page-card-bg': 'rgba(255,255,255,0.92)',
  '--page-card-radius': '12px',
  '--page-card-shadow': '0 8px 30px rgba(0,0,0,0.08)',
  '--page-card-blur': 'none',
  '--page-heading-font': 'inherit',
  '--page-body-font': 'inherit',
}

/** Stand on every page scope as well: a reference is resolved where it is written, not where it is read. */
const heroDefaults = {
  '--page-hero-text-color': 'var(--page-body-color, inherit)',
  '--page-hero-heading-color': 'var(--page-heading-color, inherit)',
  '--page-hero-heading-font': 'var(--page-heading-font, inherit)',
  '--page-hero-body-font': 'var(--page-body-font, inherit)',
  '--page-hero-heading-shadow': '0 2px 24px rgba(0,0,0,.25)',
}

const heroTitles = '.hero-title, [data-hero-title], [data-section-type="hero"] h1, [class*="Hero"][class*="Title"]'
const heroTexts = '.hero-subtitle, [data-hero-subtitle], [data-section-type="hero"] .subtitle, .hero-eyebrow'

/**
 * The rules of a site's theme for the whole document. Rules for plain elements weigh nothing (`:where`), so that a
 * control or section that names a color keeps it.
 */
export function siteThemeRules(theme: Theme & { brandColor?: unknown }): Record<string, CSSObject> {
  const { palette, shape, typography, brandColor } = theme
  const radius = shape.borderRadius
  const ground = palette.background.default
  const text = readableColor(palette.text.primary, ground)
  return {
    ':root': {
      // The application writes this one and the text color on the root element itself, which would win.
      '--korv-primary': `${palette.primary.main} !important`,
      '--brand-color': palette.primary.main,
      ...writableCssVars({ '--brand-color': brandColor }),
      '--korv-secondary': palette.secondary.main,
      '--korv-radius': typeof radius === 'number' ? `${radius}px` : radius,
      '--korv-font': typography.fontFamily,
      '--korv-text': `${text} !important`,
      '--korv-bg': ground,
      '--korv-paper': isReadable(text, palette.background.paper) ? palette.background.paper : ground,
      '--page-btn-color': palette.primary.contrastText,
      // Sections have grounds of their own, and a text color that can be read on them.
      '--focus-ring': 'currentcolor',
      ...pageDefaults,
      ...(palette.mode === 'dark' && { '--page-card-bg': colorOver('rgba(255, 255, 255, 0.08)', ground) }),
      '--page-link-color': isReadable(palette.primary.main, ground) ? 'var(--korv-primary)' : undefined,
    },
    ':root, .page-scope': heroDefaults,
    // The application's own theme names a font for the body, too, and may come later in the document.
    'html body': { fontFamily: `var(--page-body-font, ${typography.fontFamily})` },
    body: {
      backgroundColor: ground,
      color: `var(--page-body-color, ${text})`,
    },
    ':where(a:not(.MuiButtonBase-root))': { color: `var(--page-link-color, ${palette.primary.text})` },
    ':where(.page-scope)': { color: 'var(--page-body-color)', fontFamily: 'var(--page-body-font, inherit)' },
    ':where(.page-scope :is(h1, h2, h3, h4, h5, h6))': {
      color: 'var(--page-heading-color)',
      fontFamily: 'var(--page-heading-font, inherit)',
    },
    [`.page-scope :is(${heroTitles})`]: {
      color: 'var(--page-hero-heading-color, inherit) !important',
      fontFamily: 'var(--page-hero-heading-font, var(--page-heading-font, inherit))',
      textShadow: 'var(--page-hero-heading-shadow)',
    },
    [`.page-scope :is(${heroTexts})`]: {
      color: 'var(--page-hero-text-color, inherit) !important',
      fontFamily: 'var(--page-hero-body-font, var(--page-body-font, inherit))',
    },
  }
}
