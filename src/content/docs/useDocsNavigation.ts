import { useEffect, useRef, useState } from 'react'
import { useLocation, useSearchParams } from 'react-router'
import { decodeText } from '@/core/decodeText'
import { accountingGuideConfigs, guideAnchor } from './docsTables'
import { scrollToAnchor, scrollToAnchorSoon } from './scrollToAnchor'

/** Follows the address's fragment and `topic`, and holds which accounting guide is open. */
export function useDocsNavigation() {
  const { hash } = useLocation()
  const topic = useSearchParams()[0].get('topic')
  const [expandedGuide, setExpandedGuide] = useState<string | null>(topic || accountingGuideConfigs[0].id)
  // A guide moves while the one above it closes, so a topic's guide is scrolled to once more when it has opened.
  const awaitedGuide = useRef<string | null>(null)

  useEffect(() => (hash ? scrollToAnchorSoon(decodeText(hash.slice(1))) : undefined), [hash])

  useEffect(() => {
    if (!topic) return
    awaitedGuide.current = topic
    setExpandedGuide(topic)
    return scrollToAnchorSoon(guideAnchor(topic))
  }, [topic])

  return {
    expandedGuide,
    toggleGuide(id: string, isOpen: boolean) {
      awaitedGuide.current = null
      setExpandedGuide(isOpen ? id : null)
    },
    guideOpened(id: string) {
      if (awaitedGuide.current === id) scrollToAnchor(guideAnchor(id))
    },
  }
}
