export const PLATFORM_TEAM_ROLES = [
  { value: 'platform_support', label: 'Platform Support' },
  { value: 'platform_admin', label: 'Platform Admin' },
  { value: 'platform_owner', label: 'Platform Owner' },
] as const

export type PlatformAdminRole = (typeof PLATFORM_TEAM_ROLES)[number]['value']

/** The signed-in member of the platform's staff. */
export interface PlatformAdminUser {
  id: number
  email: string
  role: PlatformAdminRole
  timezone?: string | null
}

type HasRole = Pick<PlatformAdminUser, 'role'> | null | undefined

/** Owners and admins keep the team and assign tickets. */
export const managesStaff = (user: HasRole) => user?.role === 'platform_owner' || user?.role === 'platform_admin'

export const isSupportAgent = (user: HasRole) => user?.role === 'platform_support'
