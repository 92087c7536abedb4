import { useEffect } from 'react'
import type { SiteChrome } from './useSiteChrome'

interface Props {
  chrome: SiteChrome
}

/**
 * What the browser's tab shows while a page of the site is open: the site's icon and, for a page that does not describe
 * itself, its name in the menu. Belongs behind the page, which then has had its say.
 */
export function SiteTab({ chrome: { favicon, title, items, account } }: Props) {
  useEffect(() => {
    const platform = document.head.querySelectorAll('link[rel="icon"], link[rel="shortcut icon"]')
    const own = ['icon', 'shortcut icon'].map((rel) =>
      Object.assign(document.createElement('link'), { rel, href: favicon }),
    )
    for (const link of platform) link.remove()
    document.head.append(...own)
    return () => {
      for (const link of own) link.remove()
      document.head.append(...platform)
    }
  }, [favicon])

  const name = [...items, ...account].find(({ isCurrent }) => isCurrent)?.label
  const text = name ? `${name} — ${title}` : title
  useEffect(() => {
    if (document.head.querySelector('link[rel="canonical"]')) return
    const before = document.title
    document.title = text
    return () => {
      document.title = before
    }
  }, [text])
  return null
}
