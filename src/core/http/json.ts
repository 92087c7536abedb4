/** The JSON text of a value; "{}" for one that is missing or cannot be written. */
export function toJsonParam(value: unknown): string {
  try {
    return JSON.stringify(value ?? {}) ?? '{}'
  } catch {
    return '{}'
  }
}

const DROPPED = Symbol('dropped')

/** A copy that always serialises: without functions, page elements, class instances and records that hold themselves. */
export function sanitizeForJson(value: unknown): unknown {
  const copy = copyForJson(value, [])
  return copy === DROPPED ? undefined : copy
}

function isPlainRecord(value: object): boolean {
  const prototype = Object.getPrototypeOf(value)
  const isPlain = prototype === null || Object.getPrototypeOf(prototype) === null
  return isPlain && Object.prototype.toString.call(value) === '[object Object]'
}

function copyForJson(value: unknown, holders: object[]): unknown {
  if (value === null || value === undefined || ['string', 'number', 'boolean'].includes(typeof value)) return value
  if (typeof value !== 'object' || holders.includes(value)) return DROPPED
  const inside = [...holders, value]
  if (Array.isArray(value)) return value.map((item) => copyForJson(item, inside)).filter((item) => item !== DROPPED)
  if (!isPlainRecord(value)) return DROPPED
  return Object.fromEntries(
    Object.entries(value)
      .map(([key, member]) => [key, copyForJson(member, inside)] as const)
      .filter(([, member]) => member !== DROPPED),
  )
}
