import { queryOptions, useQuery } from '@tanstack/react-query'
import { apiClient } from '../http/apiClient'
import { bodyOf } from '../http/requestParts'
import { localStore } from '../storage'
import { roleAudience } from './roles'
import { sessionToken } from './storedSession'

const ACCESS_FLAGS = [
  'is_manager',
  'can_manage_onboarding',
  'can_manage_onboarding_limited',
  'can_manage_shifts',
  'can_collect_payments_self',
  'can_manage_payroll',
] as const

export type StaffAccessFlags = Record<(typeof ACCESS_FLAGS)[number], boolean>

/** The signed-in user as `/auth/me` tells it. */
export interface CurrentUser extends Partial<StaffAccessFlags> {
  id: number
  role?: string
  email?: string
  first_name?: string
  last_name?: string
  full_name?: string
  name?: string
  timezone?: string
  company_id?: number | null
  department_id?: number | null
  profile_image_url?: string
  company?: { id: number; slug?: string; name?: string; currency?: string; timezone?: string }
}

/** Asked once for all that is on screen; another session is another query. */
export function currentUserQuery() {
  const token = sessionToken()
  return queryOptions({
    queryKey: ['current-user', token],
    queryFn: () => bodyOf(apiClient.get<CurrentUser>('/auth/me')),
    enabled: Boolean(token),
    staleTime: Number.POSITIVE_INFINITY,
  })
}

/** Without the back end's answer, the role stored at sign-in decides who is a manager, and nobody has a further right. */
export function accessOf(user: CurrentUser | undefined): StaffAccessFlags {
  const flags = Object.fromEntries(ACCESS_FLAGS.map((flag) => [flag, Boolean(user?.[flag])])) as StaffAccessFlags
  const role = user ? user.role : localStore.get('role')
  return { ...flags, is_manager: flags.is_manager || (Boolean(role) && roleAudience(role) === 'manager') }
}

/** Who is signed in and what they may do. The flags only shape the screen: the back end enforces them. */
export function useCurrentUser() {
  const { data: user, isLoading, error, refetch } = useQuery(currentUserQuery())
  const access = accessOf(user)
  return { user, access, isManager: access.is_manager, isLoading, error, refetch }
}
