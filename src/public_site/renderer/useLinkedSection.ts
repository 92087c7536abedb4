import { useEffect } from 'react'
import { decodeText } from '@/core/decodeText'

/** Brings the section that the address names into view. The browser looked for it before the page had any. */
export function useLinkedSection(isLoading: boolean) {
  useEffect(() => {
    const name = decodeText(window.location.hash.slice(1))
    // Whoever scrolled in the meantime is reading already.
    if (!isLoading && name && window.scrollY === 0) document.getElementById(name)?.scrollIntoView()
  }, [isLoading])
}
