/*
 * Shows one staff account with its role, status and coverage and, for those who may manage staff,
 * the controls to change it. Activation runs from the card itself, while coverage and password
 * reset each open a dialog. The coverage shown comes from the query cache that the coverage dialog
 * fills, so the two share data without passing it through props.
 */
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { countOf, humanizeCode } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { ConfirmAction } from '@/core/ui/dialogs/ConfirmAction'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { isSupportAgent } from '../common/platformAdminUser'
import { adminUserQuery } from '../common/useAdminUser'
import { TICKET_SUBJECTS } from '../tickets/supportTicket'
import { CoverageDialog } from './CoverageDialog'
import { coverageQuery, type PlatformTeamUser, teamApi, teamUsersQuery } from './teamApi'

export function TeamUserCard({ user, canManage }: { user: PlatformTeamUser; canManage: boolean }) {
  const { id, email, role, is_active } = user
  // One value for both dialogs means that they cannot be open together. A dialog is mounted only
  // while it is named here, so closing the coverage dialog also throws away unsaved changes.
  const [dialog, setDialog] = useState<'reset' | 'coverage' | null>(null)
  const closeDialog = () => setDialog(null)
  const activation = useAction({
    mutationFn: (isActive: boolean) => teamApi.setActive(id, isActive),
    // Activating needs no question, so it skips the request. Deactivating counts the open tickets
    // of the account in all subjects, as no list is passed: 1 ticket brings up the question, 0
    // goes straight ahead. A failed count also becomes 0, so an outage of the count does not
    // prevent a deactivation.
    async questionBefore(isActive) {
      const count = isActive ? 0 : await teamApi.countOpenTickets(id).catch(() => 0)
      if (!count) return null
      const text = `Nobody will answer their ${countOf(count, 'open ticket')} until somebody else is assigned.`
      return { title: `Deactivate ${email}?`, text, confirmLabel: 'Deactivate', isDangerous: true }
    },
    invalidates: [teamUsersQuery, adminUserQuery],
    // The second argument is the value given to run. The text relies on that because is_active in
    // the props may still be the old state.
    successText: (_, isActive) => (isActive ? 'User activated.' : 'User deactivated.'),
  })

  // The label makes the card a named group, so assistive technology can tell apart buttons that
  // read the same on every card. Either Activate or Deactivate is enabled, depending on the
  // status, and both are locked while a change is running. Coverage can be edited for support
  // agents; for other roles the card states that they cover everything.
  return (
    <SectionCard role="group" aria-label={email} title={email} sx={{ overflowWrap: 'anywhere' }}>
      <Stack spacing={0.75} sx={{ typography: 'body2' }}>
        <div>Role: {humanizeCode(role)}</div>
        <Row>
          Status: <StatusChip color={is_active ? 'success' : 'default'} label={is_active ? 'Active' : 'Inactive'} />
        </Row>
        <Row sx={{ gap: 0.5, minHeight: 24 }}>
          Coverage: {isSupportAgent(user) ? <Coverage userId={id} /> : 'All (implicit)'}
        </Row>
      </Stack>
      {canManage && (
        <Row sx={{ gap: 0.5, mx: -0.5 }}>
          <Button
            size="small"
            color="error"
            disabled={!is_active || activation.isPending}
            onClick={() => activation.run(false)}
          >
            Deactivate
          </Button>
          <Button size="small" disabled={is_active || activation.isPending} onClick={() => activation.run(true)}>
            Activate
          </Button>
          <Button size="small" onClick={() => setDialog('reset')}>
            Reset password
          </Button>
          {isSupportAgent(user) && (
            <Button size="small" onClick={() => setDialog('coverage')}>
              Edit coverage
            </Button>
          )}
        </Row>
      )}
      <FailureAlert of={activation} fallback="Failed to update user." />
      {dialog === 'coverage' && <CoverageDialog user={user} onClose={closeDialog} />}
      {dialog === 'reset' && (
        <ConfirmAction
          title="Reset password"
          confirmLabel="Send"
          action={{ mutationFn: () => teamApi.sendPasswordReset(id), successText: 'Reset email sent.' }}
          failureText="Failed to send reset email."
          onClose={closeDialog}
        >
          {`Send password reset to ${email}?`}
        </ConfirmAction>
      )}
    </SectionCard>
  )
}

/** What the coverage dialog has loaded or saved during this visit; the card asks for nothing itself. */
function Coverage({ userId }: { userId: number }) {
  // With enabled set to false the query never fetches on its own, but still follows the cache
  // entry and renders again when the dialog loads or saves. This spares a request for each agent
  // on the page.
  const subjects = useQuery({ ...coverageQuery(userId), enabled: false }).data
  // Undefined means unknown, an empty list means known to be none. An empty array is truthy in
  // JavaScript, so it passes this line and is caught by the next.
  if (!subjects) return 'Not loaded'
  if (!subjects.length) return 'No coverage assigned'
  // A subject without an entry in TICKET_SUBJECTS appears under its raw value instead of
  // vanishing.
  return subjects.map((subject) => (
    <StatusChip key={subject} label={TICKET_SUBJECTS.find(({ value }) => value === subject)?.label ?? subject} />
  ))
}
