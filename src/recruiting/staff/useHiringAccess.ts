import { useQuery } from '@tanstack/react-query'
import { workspaceUserQuery } from '@/employee/shared/useWorkspaceAccess'

/** What the user may do in recruiting. Until the back end has told, nothing; when it cannot tell, only look. */
export function useHiringAccess() {
  const { data: user, isLoading } = useQuery(workspaceUserQuery())
  const isManager = Boolean(user?.is_manager)
  const hasFullAccess = isManager || Boolean(user?.can_manage_onboarding)
  return {
    isManager,
    hasFullAccess,
    hasHrAccess: hasFullAccess || Boolean(user?.can_manage_onboarding_limited),
    isViewOnly: !isLoading && !hasFullAccess,
    timezone: user?.timezone,
  }
}
