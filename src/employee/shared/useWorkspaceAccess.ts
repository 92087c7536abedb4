import { useQuery } from '@tanstack/react-query'
import { useEffect, useMemo, useState } from 'react'
import { apiClient } from '@/core/http/apiClient'
import { bodyOf } from '@/core/http/requestParts'
import { isRecord } from '@/core/isRecord'
import { WORKSPACE_ACCESS_KEY } from '@/core/session/storedSession'
import { type CurrentUser, currentUserQuery } from '@/core/session/useCurrentUser'
import { localStore } from '@/core/storage'

/** Who is signed in, asked without the company header: a stale company id must not lock an employee out. */
export const workspaceUserQuery = () => ({
  ...currentUserQuery(),
  queryFn: () => bodyOf(apiClient.get<CurrentUser>('/auth/me', { noCompanyHeader: true })),
})

function flagsOf(user?: Partial<CurrentUser> | null) {
  const flags = {
    isManager: Boolean(user?.is_manager),
    canManageOnboarding: Boolean(user?.can_manage_onboarding),
    canManageOnboardingLimited: Boolean(user?.can_manage_onboarding_limited),
  }
  // It opens the HR-only tabs and pages.
  return { ...flags, allowHrAccess: Object.values(flags).includes(true) }
}

function storedFlags(): ReturnType<typeof flagsOf> | null {
  const copy = localStore.getJson(WORKSPACE_ACCESS_KEY)
  return isRecord(copy) ? { ...flagsOf(), ...copy } : null
}

/** The user's HR access. The last answer is kept in storage, so that the tab bar stands at once on the next visit. */
export function useWorkspaceAccess() {
  const [stored] = useState(storedFlags)
  const { data, isSuccess, isLoading } = useQuery(workspaceUserQuery())
  const answered = useMemo(() => (isSuccess ? flagsOf(data) : null), [isSuccess, data])

  useEffect(() => {
    if (answered) localStore.set(WORKSPACE_ACCESS_KEY, JSON.stringify(answered))
  }, [answered])

  const flags = answered ?? stored ?? flagsOf()
  // Until a stored copy or the back end has told.
  return { ...flags, isLoading: isLoading && !stored }
}
