import { useState } from 'react'
import { useLocation } from 'react-router'
import { type SettingsPlace, settingsPlaceOf } from './settingsPlaces'

const tabIn = (search: string) => new URLSearchParams(search).get('tab')

/** The address chooses the tabs whenever its `tab` changes; in between clicks do, and leave the address alone. */
export function useSettingsPlace() {
  const location = useLocation()
  const asked = settingsPlaceOf(tabIn(location.search))
  const [seen, setSeen] = useState(location)
  const [place, setPlace] = useState(asked)

  if (seen.key !== location.key || seen.search !== location.search) {
    setSeen(location)
    // A link to the present address counts too: clicks may have led away from the tab that it names.
    if (seen.search === location.search && tabIn(location.search)) setPlace(asked)
    else if (tabIn(seen.search) !== tabIn(location.search)) {
      const wasAsked = settingsPlaceOf(tabIn(seen.search))
      setPlace({ ...asked, tab: asked.tab === wasAsked.tab ? place.tab : asked.tab })
    }
  }

  return [place, (change: Partial<SettingsPlace>) => setPlace({ ...place, ...change })] as const
}
