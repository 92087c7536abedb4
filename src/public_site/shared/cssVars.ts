import { cssValue } from '@/core/safety/css'

/** The name and the fallback of a value that is nothing but a reference to a custom property. */
function reference(value: string): { name: string; fallback: string } | null {
  const [, name, fallback = ''] = value.trim().match(/^var\(\s*(--[\w-]+)\s*(?:,(.*))?\)$/s) ?? []
  return name ? { name, fallback: fallback.trim() } : null
}

/** Replaces a reference to a custom property by its value, as the browser will. */
export function resolveCssVar(value: string, known: Record<string, unknown>): string {
  const referred = reference(value)
  if (!referred) return value
  const { name, fallback } = referred
  const found = known[name]
  return resolveCssVar(found ? String(found) : fallback, { ...known, [name]: undefined })
}

/** A property that refers to itself has no value at all, not even its fallback. */
function withoutSelfReference(property: string, value: string): string {
  const referred = reference(value)
  if (referred?.name === property) return withoutSelfReference(property, referred.fallback)
  return value.includes(`var(${property}`) ? '' : value
}

/** Custom properties as they may stand in a style: only those that have a value, and one that ends where it should. */
export function writableCssVars(properties: Record<string, unknown>): Record<string, string> {
  const writable: Record<string, string> = {}
  for (const [property, value] of Object.entries(properties)) {
    const safe = cssValue(typeof value === 'number' ? String(value) : value)
    const text = safe && withoutSelfReference(property, safe)
    if (text) writable[property] = text
  }
  return writable
}
