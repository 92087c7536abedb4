/** The keys of `defaults`, each with its stored value unless that is missing or null: a stored 0 or false stays. */
export function withDefaults<Values extends object>(
  defaults: Values,
  stored: { [Key in keyof Values]?: Values[Key] | null } | null | undefined,
): Values {
  const entries = Object.entries(defaults).map(([key, value]) => [key, stored?.[key as keyof Values] ?? value])
  return Object.fromEntries(entries)
}

export const clamp = (value: number, min: number, max = Number.POSITIVE_INFINITY) => Math.min(max, Math.max(min, value))
