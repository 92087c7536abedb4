/*
 * Shows either the calendar or the availability forms, as the `tab` parameter of the address asks.
 * The forms need a user request that succeeded and HR access; any other value falls back to the
 * calendar. When the address and the shown tab differ, a redirect goes to the page that the asked
 * tab has of its own, or else corrects the parameter. It waits until the user request is no longer
 * loading, so a link to the forms is not turned away too early. On the side, the profile's time
 * zone is copied to local storage.
 */
import { useQuery } from '@tanstack/react-query'
import { useEffect } from 'react'
import { Navigate, useSearchParams } from 'react-router'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import { localStore } from '@/core/storage'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { EmployeePage } from '../shared/EmployeePage'
import { useWorkspaceAccess, workspaceUserQuery } from '../shared/useWorkspaceAccess'
import { AvailabilityCalendar } from './AvailabilityCalendar'
import { AvailabilityForms } from './AvailabilityForms'

/** Tabs that have a page of their own, and that links still ask of the dashboard. */
const OWN_PAGES = new Map([
  ['invitations', '/employee/invitations'],
  ['candidate-forms', '/employee/invitations?section=forms'],
  ['upcoming-meetings', '/employee/upcoming-meetings'],
  ['candidate-search', '/employee/candidate-search'],
])

/** The rest of the application reads the user's zone from storage. */
function useStoredTimezone() {
  const { data, error } = useQuery({
    queryKey: ['own-timezone'],
    queryFn: () => bodyOf(apiClient.get<{ timezone?: string }>('/profile')),
  })
  useEffect(() => {
    // A profile without a zone is stored as UTC. Until the profile arrives, or if it fails, the
    // stored value is left alone.
    if (data) localStore.set('timezone', data.timezone || 'UTC')
  }, [data])
  useEffect(() => {
    if (error) console.error('Profile load failed:', error.message)
  }, [error])
}

export function EmployeeDashboard() {
  useStoredTimezone()
  // The access that an earlier visit stored shapes the tab bar, but opens no tab.
  const { isLoading, isSuccess } = useQuery(workspaceUserQuery())
  const { allowHrAccess } = useWorkspaceAccess()
  const [query, setQuery] = useSearchParams()
  // An address without a tab gives '', which differs from `calendar`, so it too is redirected and
  // ends with `?tab=calendar`.
  const asked = query.get('tab') ?? ''
  const tab = asked === 'availability' && isSuccess && allowHrAccess ? asked : 'calendar'
  // Keeps the other parameters and replaces only the tab: `?a=1&tab=x` becomes
  // `?a=1&tab=calendar`.
  const searchFor = (next: string) => `?${new URLSearchParams({ ...Object.fromEntries(query), tab: next })}`
  const content = tab === 'calendar' ? <AvailabilityCalendar /> : <AvailabilityForms />

  function chooseTab(next: string) {
    // Replaces the history entry, so the back button leaves the dashboard instead of stepping
    // through tabs. Choosing the current tab again only scrolls to it.
    if (next !== asked) setQuery(searchFor(next), { replace: true })
    document.getElementById(`tab-${next}`)?.scrollIntoView({ behavior: 'smooth', block: 'start' })
  }

  return (
    <EmployeePage
      tab={tab}
      title="Employee Dashboard"
      subtitle="Manage your availability, bookings, and invites."
      onLocalTabChange={chooseTab}
    >
      {!isLoading && asked !== tab && <Navigate to={OWN_PAGES.get(asked) ?? { search: searchFor(tab) }} replace />}
      <div id={`tab-${tab}`} style={{ scrollMarginTop: 80 }}>
        {isLoading ? <LoadingRows label="Loading calendar…" /> : content}
      </div>
    </EmployeePage>
  )
}
