import type { EmotionCache } from '@emotion/cache'

const RULES_PER_SHEET = 60

/**
 * A control that is drawn for the first time adds its rules to the last style sheet, and for a `@media` or `@keyframes`
 * rule the browser then styles anew every element that this sheet concerns. With one long sheet that is the whole page.
 */
export function keepSheetsShort(cache: EmotionCache) {
  const sheet: EmotionCache['sheet'] & { ctr?: number } = cache.sheet
  const { insert } = cache
  cache.insert = (...styles) => {
    // At a count of 0 Emotion begins another sheet, right after its last one, so the rules keep their order.
    if ((sheet.ctr ?? 0) >= RULES_PER_SHEET) sheet.ctr = 0
    return insert(...styles)
  }
}
