import { colorLuminance, toHexColor } from '@/public_site/shared/siteColors'
import { labPageMeta, pageStyleFromSections } from '@/public_site/shared/sitePages'
import type { SitePage, ThemeOverrides } from '@/public_site/shared/siteRecords'

const STARTER: ThemeOverrides = { palette: { primary: { main: '#3f51b5' } }, shape: { borderRadius: 12 } }

const PALETTES = new Map(
  Object.entries({
    modern: {
      palette: { primary: { main: '#6C5CE7' }, secondary: { main: '#00C2A8' } },
      shape: { borderRadius: 14 },
      typography: { fontWeightBold: 800 },
    },
    minimal: {
      palette: {
        primary: { main: '#111827' },
        secondary: { main: '#4B5563' },
        background: { default: '#F9FAFB', paper: '#FFFFFF' },
      },
      shape: { borderRadius: 10 },
    },
  }) as [string, ThemeOverrides][],
)

export const templatePalette = (themeKey?: string | null) => PALETTES.get(themeKey?.toLowerCase() ?? '') ?? STARTER

export const DEVICE_WIDTHS = { mobile: 390, tablet: 768, desktop: 1200 }
export type Device = keyof typeof DEVICE_WIDTHS

const NEVER = 100_000

/**
 * Sections lay themselves out by the window's width, not the frame's. For a smaller device the wider breakpoints move out
 * of reach, and the headings, which grow with the window, are fixed.
 */
const DEVICE_RULES: Record<Device, object> = {
  mobile: {
    breakpoints: { values: { xs: 0, sm: NEVER, md: NEVER + 1, lg: NEVER + 2, xl: NEVER + 3 } },
    typography: {
      h1: { fontSize: '2.5rem' },
      h2: { fontSize: '2rem' },
      h3: { fontSize: '1.75rem' },
      h4: { fontSize: '1.5rem' },
    },
  },
  tablet: {
    breakpoints: { values: { xs: 0, sm: 600, md: NEVER, lg: NEVER + 1, xl: NEVER + 2 } },
    typography: { h1: { fontSize: '3.75rem' }, h2: { fontSize: '2.75rem' }, h3: { fontSize: '2.25rem' } },
  },
  desktop: {},
}

const DARK_GROUND = 0.2

/** The theme in which a template's page is shown: its palette, under the colors that the page sets for itself. */
export function templatePageTheme(themeKey: string | undefined, page: SitePage, device: Device): ThemeOverrides {
  const base = templatePalette(themeKey)
  const style = pageStyleFromSections(page)
  const accent = toHexColor(style?.linkColor)
  const ground = toHexColor(style?.backgroundColor)
  const isDark = (colorLuminance(ground) ?? 1) < DARK_GROUND
  const palette = {
    ...base.palette,
    ...(accent && { primary: { main: accent } }),
    ...(ground && isDark && { mode: 'dark', background: { default: ground } }),
  }
  return { ...base, ...DEVICE_RULES[device], palette }
}

/** How a template's page wants its sections framed. */
export function pageFrame(page: SitePage) {
  const { layout, sectionSpacing = 6, defaultGutterX } = labPageMeta(page)
  return { layout: page.layout || String(layout || 'boxed'), sectionSpacing, defaultGutterX }
}
