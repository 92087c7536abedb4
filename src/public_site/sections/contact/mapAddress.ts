import { safeFrameUrl } from '@/core/safety/frames'

/** The address of another site's map. A mere text, such as a street, would show this site inside itself. */
export const mapAddress = (stored: unknown): string | null =>
  /^\s*(https:)?\/\//i.test(String(stored)) ? safeFrameUrl(stored) : null
