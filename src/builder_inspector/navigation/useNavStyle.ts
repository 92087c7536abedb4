import { useState } from 'react'
import type { NavStyle } from '@/public_site/shared/navStyle'
import type { Change } from '../style_parts/change'
import { navStyleText } from './navStyleRules'

/** The host's style while the host takes the changes; else a copy of it, which lasts until the host's style is another. */
export function useNavStyle(given: NavStyle, onChange?: Change<NavStyle>): [NavStyle, Change<NavStyle>] {
  const source = navStyleText(given)
  const [copy, setCopy] = useState({ source, style: given })
  if (onChange) return [given, onChange]
  if (copy.source !== source) setCopy({ source, style: given })
  return [copy.style, (update) => setCopy((old) => ({ ...old, style: update(old.style) }))]
}
