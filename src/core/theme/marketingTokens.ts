/** Radii, shadows, gradients and type of the marketing screens, the same in every palette. */
export const marketingTokens = {
  radius: { md: 20, lg: 24, xl: 32 },
  shadows: {
    sm: '0 12px 32px rgba(15, 23, 42, 0.08)',
    md: '0 18px 44px rgba(15, 23, 42, 0.12)',
    lg: '0 24px 64px rgba(15, 23, 42, 0.16)',
    xl: '0 28px 72px rgba(15, 23, 42, 0.18)',
  },
  gradients: {
    primary: 'linear-gradient(135deg, #0ea5e9 0%, #38bdf8 45%, #34d399 100%)',
    secondary: 'linear-gradient(135deg, #6366f1 0%, #8b5cf6 50%, #ec4899 100%)',
    surface: 'linear-gradient(180deg, rgba(255,255,255,0.95) 0%, rgba(241,245,249,0.92) 100%)',
  },
  typography: {
    heroTitle: {
      fontSize: 'clamp(3rem, 2.5rem + 1.4vw, 3.5rem)',
      fontWeight: 800,
      lineHeight: 1.05,
      letterSpacing: '-0.02em',
    },
    sectionTitle: {
      fontSize: 'clamp(2.25rem, 1.6rem + 1vw, 2.75rem)',
      fontWeight: 700,
      lineHeight: 1.12,
      letterSpacing: '-0.015em',
    },
    body: { fontSize: '1.125rem', lineHeight: 1.7 },
  },
} as const
