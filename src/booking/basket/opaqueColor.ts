/** A color text without its transparency; nothing for one that shows no color. */
export function opaqueColor(color: string | null | undefined): string | undefined {
  // Null, undefined and blank text all end up as an empty string here.
  const text = color?.trim() ?? ''
  if (!text || text.toLowerCase() === 'transparent') return undefined
  // Without a match both names fall back, so `inside` is empty and the block below is skipped.
  const [, notation, inside = ''] = text.match(/^(rgb|hsl)a\(([^)]*)\)/) ?? []
  const parts = inside.split(',')
  // "rgba(10,20,30,0.5)" becomes "rgb(10, 20, 30)".
  if (notation && parts.length >= 3) {
    const kept = parts.slice(0, 3)
    return notation === 'rgb' ? `rgb(${kept.map((part) => part.trim()).join(', ')})` : `hsl(${kept.join(',')})`
  }
  // "#1a2b" loses its last digit and doubles the rest: "#11aa22".
  if (/^#[\da-f]{4}$/i.test(text)) return `#${[...text.slice(1, 4)].map((digit) => digit + digit).join('')}`
  return /^#[\da-f]{8}$/i.test(text) ? text.slice(0, 7) : text
}
