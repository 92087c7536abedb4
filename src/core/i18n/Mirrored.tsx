import createCache from '@emotion/cache'
import { CacheProvider } from '@emotion/react'
import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react'
import { useLanguage } from './currentLanguage'
import { applyDocumentLanguage, rtlLanguages } from './languages'

export const plainCache = createCache({ key: 'css', prepend: true })

/** Turns the page and the controls' own styles for languages written right to left; the mirroring loads with the first of them. */
export function Mirrored({ children }: { children: ReactNode }) {
  const language = useLanguage()
  const rightToLeft = rtlLanguages.has(language)
  const [mirroredCache, setMirroredCache] = useState<typeof plainCache>()

  // With the texts, not before them: the page is never half turned.
  useLayoutEffect(() => applyDocumentLanguage(language), [language])

  useEffect(() => {
    if (!rightToLeft || mirroredCache) return
    let wanted = true
    void import('./mirroredCache').then((module) => wanted && setMirroredCache(module.createMirroredCache()))
    return () => {
      wanted = false
    }
  }, [rightToLeft, mirroredCache])

  return <CacheProvider value={(rightToLeft && mirroredCache) || plainCache}>{children}</CacheProvider>
}
