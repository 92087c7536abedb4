import createCache from '@emotion/cache'
import { CacheProvider } from '@emotion/react'
import { type ReactNode, useEffect, useState } from 'react'
import { useIsRightToLeft } from './currentLanguage'

export const plainCache = createCache({ key: 'css', prepend: true })

/** Mirrors the controls' own styles for languages written right to left; the mirroring loads with the first of them. */
export function Mirrored({ children }: { children: ReactNode }) {
  const rightToLeft = useIsRightToLeft()
  const [mirroredCache, setMirroredCache] = useState<typeof plainCache>()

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
