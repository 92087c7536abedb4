import { useEffect, useState } from 'react'

/** Whether the server has another build by now: its files have other names, so this page can load no more of its own. */
async function isReplaced(): Promise<boolean> {
  const own = document.querySelector<HTMLScriptElement>('script[type="module"][src]')?.src
  if (!own) return false
  const page = await (await fetch('/', { cache: 'no-store' })).text()
  return page.includes('<script') && !page.includes(new URL(own).pathname)
}

/** For a place whose code did not come: false until it is known that a new version is the reason. */
export function useIsReplaced(): boolean {
  const [isKnown, setIsKnown] = useState(false)
  useEffect(() => void isReplaced().then(setIsKnown, () => undefined), [])
  return isKnown
}
