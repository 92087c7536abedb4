import type { CSSProperties } from 'react'
import type { marketingTokens } from './marketingTokens'

/** A tenant's site has a theme without these, so their readers need a fallback. */
interface ThemeExtensions {
  marketing?: typeof marketingTokens
  customShadows?: (typeof marketingTokens)['shadows']
}

interface VariantExtensions {
  eyebrow?: CSSProperties
  heroSubtitle?: CSSProperties
}

interface ReadableShades {
  /** The shade of `main` that can be read as text on the page and on paper. */
  text?: string
  /** The shade of `main` on which `contrastText` can be read. */
  fill?: string
}

declare module '@mui/material/styles' {
  interface Theme extends ThemeExtensions {}
  interface ThemeOptions extends ThemeExtensions {}
  interface TypographyVariants extends VariantExtensions {}
  interface TypographyVariantsOptions extends VariantExtensions {}
  interface PaletteColor extends ReadableShades {}
}

declare module '@mui/material/Typography' {
  interface TypographyPropsVariantOverrides {
    eyebrow: true
    heroSubtitle: true
  }
}
