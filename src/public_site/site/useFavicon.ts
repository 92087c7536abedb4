import { useEffect } from 'react'

/** Shows the site's own icon in the browser's tab for as long as the site is open. */
export function useFavicon(address: string) {
  useEffect(() => {
    if (!address) return
    const links = ['icon', 'shortcut icon'].map((rel) => {
      const found = [...document.head.querySelectorAll('link')].find((link) => link.getAttribute('rel') === rel)
      const link = found ?? document.head.appendChild(document.createElement('link'))
      const before = { href: link.getAttribute('href'), type: link.getAttribute('type') }
      link.setAttribute('rel', rel)
      link.setAttribute('href', address)
      // The platform's icon names its own format.
      link.removeAttribute('type')
      return { link, before, isNew: !found }
    })
    return () => {
      for (const { link, before, isNew } of links) {
        if (isNew) link.remove()
        else for (const [name, value] of Object.entries(before)) if (value) link.setAttribute(name, value)
      }
    }
  }, [address])
}
