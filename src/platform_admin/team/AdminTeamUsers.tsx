/*
 * Loads the staff accounts and shows one card for each, sorted by e-mail address. The signed-in
 * user's rights decide whether the create button and the cards' controls appear, and whether new
 * owners can be created. Cards and the create dialog change the data through their own actions,
 * which invalidate the team query, so the list here refreshes without callbacks.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { errorStatus } from '@/core/http/errorMessage'
import { EmptyState } from '@/core/ui/EmptyState'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { managesStaff } from '../common/platformAdminUser'
import { useAdminUser } from '../common/useAdminUser'
import { ConsolePage } from '../shared/ConsolePage'
import { CreateTeamUserDialog } from './CreateTeamUserDialog'
import { TeamUserCard } from './TeamUserCard'
import { type PlatformTeamUser, teamUsersQuery } from './teamApi'

/**
 * Sorts a copy, because sort works in place and would reorder the array in the query cache. An
 * account without an address counts as an empty string and comes first. Being defined outside the
 * component, the function keeps its identity between renders, so React Query need not run it again
 * for unchanged data.
 */
const byEmail = (users: PlatformTeamUser[]) => [...users].sort((a, b) => (a.email ?? '').localeCompare(b.email ?? ''))

/** The platform's staff accounts, and what its support agents cover. */
export function AdminTeamUsers() {
  const { user: me } = useAdminUser()
  const team = useQuery({ ...teamUsersQuery, select: byEmail })
  const [isCreating, setIsCreating] = useState(false)

  // A refusal replaces the whole page, since retrying would not help; other failures keep the page
  // and offer a retry.
  if (errorStatus(team.error) === 403)
    return (
      <ConsolePage title="Team">
        <SectionCard>You don’t have permission to view Team management.</SectionCard>
      </ConsolePage>
    )

  const createButton = (
    <Button variant="contained" onClick={() => setIsCreating(true)}>
      Create user
    </Button>
  )
  return (
    <ConsolePage title="Team" actions={managesStaff(me) && createButton}>
      {team.isLoading && <LoadingRows label="Loading team users" />}
      <FailureAlert of={team} fallback="Failed to load team users." words="fixed" onRetry={team.refetch} />
      {team.data?.length === 0 && <EmptyState>No team users found.</EmptyState>}
      <AutoGrid min={420} keepEmpty>
        {team.data?.map((user) => (
          <TeamUserCard key={user.id} user={user} canManage={managesStaff(me)} />
        ))}
      </AutoGrid>
      <CreateTeamUserDialog
        open={isCreating}
        canCreateOwners={me?.role === 'platform_owner'}
        onClose={() => setIsCreating(false)}
      />
    </ConsolePage>
  )
}
