import { useEffect } from 'react'
import { safeMediaUrl } from '@/core/safety/links'

const MARK = 'data-preload-hero'

/** Lets the browser fetch the picture that the site opens with before anything asks for it. */
export function useHeroPreload(image: unknown) {
  const href = safeMediaUrl(image)
  useEffect(() => {
    const known = [...document.head.querySelectorAll<HTMLLinkElement>(`link[${MARK}="true"]`)]
    if (!href || known.some((link) => link.getAttribute('href') === href)) return
    const link = document.createElement('link')
    Object.assign(link, { rel: 'preload', as: 'image', href })
    link.setAttribute(MARK, 'true')
    document.head.append(link)
    return () => link.remove()
  }, [href])
}
