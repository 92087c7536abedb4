import { __unsafe_useEmotionCache, type EmotionCache } from '@emotion/react'
import { renderHook } from '@testing-library/react'
import { original } from './original'

/** What decides whether something is seen, can be clicked, and how its name is spelled out. */
const VISIBILITY = /(?<=^|;)(?:display|visibility|opacity|pointer-events):[^;]+/g

function visibilityPart(rule: string): string | undefined {
  // Nested rules are animations and media queries, which the test page never applies.
  const [, selector, body] = rule.match(/^([^@{][^{]*)\{([^{]*)\}$/) ?? []
  const declarations = body?.match(VISIBILITY)?.filter((declaration) => !/:\s*-(webkit|ms|moz)-/.test(declaration))
  return declarations?.length ? `${selector}{${declarations.join(';')}}` : undefined
}

/**
 * Starts the page's style rules anew. Every query by role matches each element against each rule, so a page gets
 * only those about visibility unless its tests look at styles.
 */
export function installStyles(kept: 'all' | 'visibility') {
  const { result, unmount } = renderHook(__unsafe_useEmotionCache)
  const defaultCache = result.current as EmotionCache
  unmount()
  defaultCache.sheet.flush()
  defaultCache.inserted = {}

  const everySheet = Object.getPrototypeOf(defaultCache.sheet) as EmotionCache['sheet']
  const insert = original(everySheet, 'insert')
  everySheet.insert = function (rule) {
    const part = kept === 'all' ? rule : visibilityPart(rule)
    if (part) insert.call(this, part)
  }
}
