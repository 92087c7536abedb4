import { queryOptions } from '@tanstack/react-query'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import type { PlatformAdminRole } from '../common/platformAdminUser'
import { platformAdminApi } from '../shared/platformAdminApi'

export interface PlatformTeamUser {
  id: number
  email?: string
  role: PlatformAdminRole
  is_active: boolean
}

export interface NewTeamUser {
  email: string
  role: PlatformAdminRole
}

export const teamUsersQuery = queryOptions({
  queryKey: ['platform-admin', 'team'],
  queryFn: async () => listIn<PlatformTeamUser>(await bodyOf(platformAdminApi.get('/team/users')), 'users'),
})

/** The ticket subjects that a support agent sees. The list of users does not bring them. */
export const coverageQuery = (userId: number) =>
  queryOptions({
    queryKey: ['platform-admin', 'coverage', userId],
    queryFn: async () => listIn<string>(await bodyOf(platformAdminApi.get(`/team/coverage/${userId}`)), 'subjects'),
  })

export const teamApi = {
  invite: (user: NewTeamUser) => platformAdminApi.post('/team/users', user),
  setActive: (id: number, is_active: boolean) => platformAdminApi.patch(`/team/users/${id}`, { is_active }),
  sendPasswordReset: (id: number) => platformAdminApi.post(`/team/users/${id}/reset-password`),
  saveCoverage: (id: number, subjects: string[]) => platformAdminApi.put(`/team/coverage/${id}`, { subjects }),
}
