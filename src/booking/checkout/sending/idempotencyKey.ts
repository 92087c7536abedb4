/** A random UUID. The browser's own function for it is missing on sites without a certificate. */
export function randomKey(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(16))
  const marked = bytes.with(6, ((bytes[6] ?? 0) & 0x0f) | 0x40).with(8, ((bytes[8] ?? 0) & 0x3f) | 0x80)
  const digits = Array.from(marked, (byte) => byte.toString(16).padStart(2, '0')).join('')
  return digits.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5')
}

/** The header by which the back end knows a request again, and answers it without carrying it out a second time. */
export const idempotencyHeader = (key: string) => ({ 'Idempotency-Key': key })
