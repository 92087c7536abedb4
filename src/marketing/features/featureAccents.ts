const featureAccentPalette = ['#0ea5e9', '#34d399', '#6366f1', '#f97316', '#facc15', '#a855f7', '#14b8a6'] as const

/** The color of the capability at a position of the showcase. */
export const accentAt = (position: number): string =>
  featureAccentPalette[position % featureAccentPalette.length] ?? featureAccentPalette[0]
