import { isRecord } from '@/core/isRecord'

/** The same text for equal values, whatever the order of their members. It is a key and cannot be read back. */
export function stableStringify(value: unknown): string {
  if (Array.isArray(value)) return `[${value.map(stableStringify).join(',')}]`
  if (isRecord(value) && [Object.prototype, null].includes(Object.getPrototypeOf(value))) {
    const members = Object.keys(value).sort()
    return `{${members.map((name) => `${name}:${stableStringify(value[name])}`).join(',')}}`
  }
  return ['string', 'number', 'boolean'].includes(typeof value) ? String(value) : ''
}
