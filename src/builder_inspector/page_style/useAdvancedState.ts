import { useState } from 'react'
import { isCustomCssBackground } from './pageStyleRules'

/** What the Advanced tab remembers while another tab is shown. None of it is stored. */
export function useAdvancedState(secondaryBackground: string) {
  const [gradient, setGradient] = useState({ angle: 135, start: '#1d4ed8', end: '#14b8a6' })
  const [openBuilders, setOpenBuilders] = useState({ cardShadow: false, heroHeadingShadow: false })
  /** The background for which "Custom CSS" was pressed; the wish lasts until the background is another. */
  const [cssWantedFor, setCssWantedFor] = useState<string | null>(null)
  if (cssWantedFor !== null && cssWantedFor !== secondaryBackground) setCssWantedFor(null)

  return {
    gradient,
    setGradient,
    openBuilders,
    setOpenBuilders,
    isCustomCss: cssWantedFor !== null || isCustomCssBackground(secondaryBackground),
    wantCustomCss: () => setCssWantedFor(secondaryBackground),
  }
}

export type AdvancedState = ReturnType<typeof useAdvancedState>
