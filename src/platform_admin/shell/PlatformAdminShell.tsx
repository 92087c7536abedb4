import { useQuery } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { errorStatus } from '@/core/http/errorMessage'
import { browser } from '@/core/platform/browser'
import { appendQueryParams } from '@/core/session/landing'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { managesStaff } from '../common/platformAdminUser'
import { adminUserQuery } from '../common/useAdminUser'
import { ConsoleFrame } from '../shared/ConsoleFrame'
import { adminToken } from '../shared/platformAdminApi'
import { ADMIN_NAV_ITEMS } from './adminNavItems'
import { adminSalesGuide } from './adminSalesGuide'

const guide = { title: 'Korvanta Sales System — Admin Guide', content: adminSalesGuide, event: 'admin:help' } as const

/** The console's frame. It checks the staff session; its pages do not wait for that. */
export function PlatformAdminShell() {
  const navigate = useNavigate()
  const { pathname, search } = useLocation()
  const { data: user, error, refetch } = useQuery(adminUserQuery)
  // Only the back end's refusal ends the session: a bad connection must not sign anybody out.
  const isRefused = [401, 403].includes(errorStatus(error) ?? 0)

  function logOut(path = '/admin/login') {
    adminToken.end()
    browser.replace(path)
  }

  /** Whoever signs in goes on where they were, or where a link led them. */
  const leave = useEffectEvent(() => {
    const signIn = appendQueryParams('/admin/login', { next: pathname + search })
    if (adminToken.get()) logOut(signIn)
    else void navigate(signIn, { replace: true })
  })
  useEffect(() => {
    if (isRefused) leave()
  }, [isRefused])

  return (
    <ConsoleFrame
      title="Platform Command Center"
      account={user?.email}
      navigation={ADMIN_NAV_ITEMS.filter(({ forStaffManagers }) => !forStaffManagers || managesStaff(user))}
      guide={guide}
      onLogout={() => logOut()}
      notice={
        error &&
        !isRefused && (
          <FailureAlert error={error} fallback="Unable to check your session." words="fixed" onRetry={refetch} />
        )
      }
    />
  )
}
