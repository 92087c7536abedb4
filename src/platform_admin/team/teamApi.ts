import { queryOptions } from '@tanstack/react-query'
import { createOrFind } from '@/core/http/createOrFind'
import { listIn } from '@/core/http/listIn'
import { bodyOf } from '@/core/http/requestParts'
import type { PlatformAdminRole } from '../common/platformAdminUser'
import { platformAdminApi } from '../shared/platformAdminApi'
import type { SupportTicket } from '../tickets/supportTicket'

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

const DONE = ['solved', 'published', 'closed']

const loadTeam = async () => listIn<PlatformTeamUser>(await bodyOf(platformAdminApi.get('/team/users')), 'users')

export const teamUsersQuery = queryOptions({
  queryKey: ['platform-admin', 'team'],
  queryFn: loadTeam,
})

const loadCoverage = async (userId: number) =>
  listIn<string>(await bodyOf(platformAdminApi.get(`/team/coverage/${userId}`)), 'subjects')

/** The ticket subjects that a support agent sees. The list of users does not bring them. */
export const coverageQuery = (userId: number) =>
  queryOptions({
    queryKey: ['platform-admin', 'coverage', userId],
    queryFn: () => loadCoverage(userId),
  })

export const teamApi = {
  invite: (user: NewTeamUser) =>
    createOrFind<PlatformTeamUser, unknown>(
      () => platformAdminApi.post('/team/users', user),
      loadTeam,
      ({ email }) => email?.toLowerCase() === user.email.trim().toLowerCase(),
    ),
  setActive: (id: number, is_active: boolean) => platformAdminApi.patch(`/team/users/${id}`, { is_active }),
  /** How many tickets wait for this member of staff, on any subject or on some. */
  async countOpenTickets(id: number, subjects?: readonly string[]) {
    const tickets = listIn<SupportTicket>(await bodyOf(platformAdminApi.get('/tickets')), 'tickets')
    return tickets.filter(
      ({ assigned_admin_id, status, subject }) =>
        assigned_admin_id === id && !DONE.includes(status ?? '') && (subjects?.includes(subject.toLowerCase()) ?? true),
    ).length
  },
  sendPasswordReset: (id: number) => platformAdminApi.post(`/team/users/${id}/reset-password`),
  /** Sends what was ticked or cleared here, and all else as it is stored by now. Gives what was saved. */
  async saveCoverage(id: number, shown: string[], chosen: string[]) {
    const latest = await loadCoverage(id)
    const isOn = (subject: string) =>
      (chosen.includes(subject) === shown.includes(subject) ? latest : chosen).includes(subject)
    const subjects = [...new Set([...chosen, ...latest])].filter(isOn)
    await platformAdminApi.put(`/team/coverage/${id}`, { subjects })
    return subjects
  },
}
