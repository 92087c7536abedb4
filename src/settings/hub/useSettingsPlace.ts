import { useState } from 'react'
import { useLocation } from 'react-router'
import { type SettingsPlace, settingsPlaceOf } from './settingsPlaces'

/** Going to an address opens the tab that it names, also when it stood in the bar already; from there clicks lead on. */
export function useSettingsPlace() {
  const { key, search } = useLocation()
  const [chosen, setChosen] = useState<{ place: SettingsPlace; at: string }>()
  const place = chosen?.at === key ? chosen.place : settingsPlaceOf(new URLSearchParams(search).get('tab'))
  return [place, (change: Partial<SettingsPlace>) => setChosen({ place: { ...place, ...change }, at: key })] as const
}
