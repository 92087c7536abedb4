/*
 * Shows the head of a support ticket and lets staff change its status or the person it is assigned
 * to. Both changes run through `useAction`: `questionBefore` may first ask for a confirmation,
 * `mutationFn` then calls `deskApi`, and `onChange` is the success handler of both. The ticket
 * itself is not kept in state here, so the selects show the new value early only while a request
 * is pending. The team list is loaded only for staff managers, and both the assignment select and
 * its checks draw on it.
 */
import Stack from '@mui/material/Stack'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { formatInZone } from '@/core/dates/formatInZone'
import { humanizeCode } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SelectField } from '@/core/ui/form/SelectField'
import { Heading } from '@/core/ui/layout/Heading'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { isSupportAgent, managesStaff } from '../common/platformAdminUser'
import { useAdminUser } from '../common/useAdminUser'
import { unsentDraft } from '../common/useDraft'
import { coverageQuery, teamUsersQuery } from '../team/teamApi'
import { isClosed, type SupportTicket, statusesOf, ticketTitle } from '../tickets/supportTicket'
import { TicketStatusChip } from '../tickets/TicketStatusChip'
import type { TicketConversation } from '../tickets/useTicketThread'
import { deskApi } from './deskApi'
import { BusinessName, useAgentName } from './ticketNames'

export interface TicketPanelProps {
  ticket: SupportTicket
  onChange: TicketConversation['changeTicket']
}

export function TicketHeader({ ticket, draftKey, onChange }: TicketPanelProps & { draftKey: string }) {
  const { id, company_id, created_at, assigned_admin_id } = ticket
  const { user, zone } = useAdminUser()
  const queryClient = useQueryClient()
  // For anybody who does not manage staff the query stays disabled, so `team.data` is not
  // requested here and the assignment select is not rendered either.
  const team = useQuery({ ...teamUsersQuery, enabled: managesStaff(user) })
  const nameOf = useAgentName()
  // Gives undefined for null, for an unknown id and as long as the team has not arrived.
  const memberOf = (staffId: number | null) => team.data?.find((member) => member.id === staffId)
  const status = useAction({
    mutationFn: (next: string) => deskApi.setStatus(id, next),
    // Asks only when both hold: the chosen status counts as closed and a draft is stored under
    // `draftKey`. Returning null lets the change go on without a question.
    questionBefore(next) {
      // A closed ticket takes no further message.
      if (!isClosed({ status: next }) || !unsentDraft(draftKey)) return null
      const text = 'Your reply has not been sent yet. Close the ticket all the same?'
      return { title: 'Close this ticket?', text, confirmLabel: 'Close ticket' }
    },
    onSuccess: onChange,
  })
  // A null `staffId` takes the assignment away. The select cannot hold null, so it uses '' and
  // turns it back into null on choice. While unassigning is pending, `variables` is null and the
  // select shows "Unassigned", not the previous person.
  const assignment = useAction({
    mutationFn: (staffId: number | null) => deskApi.assign(id, staffId),
    async questionBefore(staffId) {
      const obstacle = await obstacleOf(staffId)
      if (!obstacle) return null
      return { title: 'Nobody would answer', text: `${obstacle} Assign it all the same?`, confirmLabel: 'Assign' }
    },
    onSuccess: onChange,
  })

  /** Why a member of staff could not work this ticket. */
  async function obstacleOf(staffId: number | null) {
    const member = memberOf(staffId)
    // Unassigning ends here, as there is nobody to check.
    if (!member) return
    // This stands before the role check because a deactivated account is an obstacle whatever its
    // role.
    if (!member.is_active) return `${member.email} is deactivated and cannot sign in.`
    // Coverage is looked up for support agents only; other active staff are assigned without a
    // question.
    if (!isSupportAgent(member)) return
    // Goes through the shared query cache, and throws if the coverage cannot be loaded, so a
    // failure is not mistaken for full coverage.
    const covered = await queryClient.fetchQuery(coverageQuery(member.id))
    if (!covered.includes(ticket.subject))
      return `${member.email} does not cover ${ticket.subject} tickets and would not see this one.`
  }

  const assignees = (team.data ?? []).map((member) => ({
    value: member.id,
    label: `${member.email} (${humanizeCode(member.role).toLowerCase()})`,
  }))
  return (
    <SectionCard>
      <Row justify="between" sx={{ alignItems: 'flex-start', gap: 2.5 }}>
        <Stack spacing={1} sx={{ flex: '3 1 280px', minWidth: 0 }}>
          <Heading isPageTitle sx={{ fontWeight: 800, overflowWrap: 'anywhere' }}>
            {ticketTitle(ticket)}
          </Heading>
          <Muted>
            <BusinessName id={company_id} /> • Created: {formatInZone(created_at, zone)}
          </Muted>
          <Row>
            <TicketStatusChip ticket={ticket} />
            <StatusChip label={assigned_admin_id ? `Assigned to ${nameOf(assigned_admin_id)}` : 'Unassigned'} />
          </Row>
        </Stack>
        <Stack spacing={2} sx={{ flex: '1 1 240px', minWidth: 220 }}>
          <SelectField
            label="Status"
            options={statusesOf(ticket).map((value) => ({ value, label: humanizeCode(value) }))}
            value={(status.isPending ? status.variables : ticket.status) ?? ''}
            onChange={(next) => status.run(next)}
          />
          {managesStaff(user) && (
            <SelectField<number | ''>
              label="Assign"
              options={[{ value: '', label: 'Unassigned' }, ...assignees]}
              value={(assignment.isPending ? assignment.variables : assigned_admin_id) ?? ''}
              onChange={(staffId) => assignment.run(staffId || null)}
            />
          )}
        </Stack>
      </Row>
      <FailureAlert of={team} fallback="Failed to load team users." words="fixed" onRetry={team.refetch} />
      <FailureAlert of={status} fallback="Unable to update status." words="fixed" />
      <FailureAlert of={assignment} fallback="Unable to assign ticket." words="fixed" />
    </SectionCard>
  )
}
