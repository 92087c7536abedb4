/** URL-decoded text; the text itself when it is not encoded properly. */
export function decodeText(text: string): string {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}
