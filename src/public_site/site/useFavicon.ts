import { useEffect } from 'react'

/** Shows the site's own icon in the browser's tab for as long as the site is open. */
export function useFavicon(address: string) {
  useEffect(() => {
    const platform = document.head.querySelectorAll('link[rel="icon"], link[rel="shortcut icon"]')
    const own = ['icon', 'shortcut icon'].map((rel) =>
      Object.assign(document.createElement('link'), { rel, href: address }),
    )
    for (const link of platform) link.remove()
    document.head.append(...own)
    return () => {
      for (const link of own) link.remove()
      document.head.append(...platform)
    }
  }, [address])
}
