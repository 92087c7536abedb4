import type { ThemeOverrides } from '@/public_site/shared/siteRecords'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'

/** The designer's five fields. A number is null while its field is empty. */
export interface ThemeDesign {
  primary: string
  secondary: string
  borderRadius: number | null
  fontFamily: string
  headingWeight: number | null
}

export interface DesignedOverrides extends ThemeOverrides {
  typography?: ThemeOverrides['typography'] & { h1?: { fontWeight?: number } }
}

export const storedOverrides = ({ theme_overrides, settings }: SiteSettings): DesignedOverrides =>
  theme_overrides ?? settings?.theme_overrides ?? {}

const EMPTY_RADIUS = 0
const EMPTY_WEIGHT = 700

const numberOr = (value: unknown, fallback: number) =>
  value !== null && value !== '' && Number.isFinite(Number(value)) ? Number(value) : fallback

/** What the designer opens on: the stored overrides, and its defaults for the members that they lack. */
export const themeDesignOf = ({ palette, shape, typography }: DesignedOverrides): ThemeDesign => ({
  primary: palette?.primary?.main ?? '#6C5CE7',
  secondary: palette?.secondary?.main ?? '#00C2A8',
  borderRadius: numberOr(shape?.borderRadius, 12),
  fontFamily: typography?.fontFamily ?? 'Inter, system-ui, sans-serif',
  headingWeight: numberOr(typography?.h1?.fontWeight, 800),
})

/** The design laid over stored overrides, whose other members (background, dark mode, header, footer) stay. */
export function withDesign(stored: DesignedOverrides, design: ThemeDesign): DesignedOverrides {
  const { palette, shape, typography } = stored
  return {
    ...stored,
    palette: {
      ...palette,
      primary: { ...palette?.primary, main: design.primary },
      secondary: { ...palette?.secondary, main: design.secondary },
    },
    shape: { ...shape, borderRadius: design.borderRadius ?? EMPTY_RADIUS },
    typography: {
      ...typography,
      fontFamily: design.fontFamily,
      h1: { ...typography?.h1, fontWeight: design.headingWeight ?? EMPTY_WEIGHT },
    },
  }
}

export const hasMistypedNumber = ({ borderRadius, headingWeight }: ThemeDesign) =>
  Number.isNaN(borderRadius) || Number.isNaN(headingWeight)
