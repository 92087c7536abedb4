/*
 * Shows the support session of a ticket and offers the steps that fit its stage. `sessionStage`
 * reduces the session to one stage, which picks both the buttons and the colour of the status
 * chip. The buttons share one action; the session in its answer goes to `onChange`, and the ticket
 * passed back in from the parent then decides the next stage.
 */
import OpenInNew from '@mui/icons-material/OpenInNew'
import Button from '@mui/material/Button'
import type { ReactNode } from 'react'
import { formatInZone } from '@/core/dates/formatInZone'
import { humanizeCode } from '@/core/format'
import { useAction } from '@/core/http/useAction'
import { inNewTab } from '@/core/ui/ExternalLink'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { StatusChip, type StatusColor } from '@/core/ui/StatusChip'
import { isSupportAgent } from '../common/platformAdminUser'
import { useAdminUser } from '../common/useAdminUser'
import { type SessionStage, sessionStage } from '../tickets/supportTicket'
import { deskApi, type SessionStep } from './deskApi'
import type { TicketPanelProps } from './TicketHeader'

/**
 * Two entries share a path, so the label serves as the React key and must stay unique.
 */
const TENANT_TOOLS = [
  { label: 'Open Website Manager', path: '/manager/website' },
  { label: 'Open Visual Builder', path: '/manage/website/builder' },
  // The domain's card stands on the website manager's page.
  { label: 'Open Domain Connect', path: '/manager/website' },
]

/**
 * The stages `none` and `over` have no entry, so their chip gets no colour of its own.
 */
const TONES: Partial<Record<SessionStage, StatusColor>> = {
  awaiting_approval: 'warning',
  approved: 'info',
  active: 'success',
}

/** Takes a support session from its request to its end. Whoever shows it begins anew with each stage. */
export function SupportSessionPanel({ ticket, onChange }: TicketPanelProps) {
  const { user, zone } = useAdminUser()
  const session = ticket.support_session
  const stage = sessionStage(session)
  // One action serves all steps, so while a step is pending each step button shows as loading and
  // cannot be clicked, which prevents a second step from overlapping it.
  const step = useAction({
    mutationFn: (name: SessionStep) => deskApi.moveSession(ticket.id, name),
    // An answer without a session leaves the ticket as it is.
    onSuccess: (answer) => answer?.support_session && onChange({ support_session: answer.support_session }),
    // Only a request gets a success text, because its result waits on the manager; the other steps
    // return an empty one.
    successText: (_, name) => (name === 'request' ? 'The manager has been asked to approve access.' : ''),
  })
  const stepButton = (name: SessionStep, label: string, variant: 'contained' | 'outlined' = 'contained') => (
    <Button
      variant={variant}
      color={name === 'end' ? 'error' : 'primary'}
      loading={step.isPending}
      onClick={() => step.run(name)}
    >
      {label}
    </Button>
  )
  // Used for both `none` and `over`: after a session has ended, the next one begins with a new
  // request.
  const request = stepButton('request', 'Request website access')
  // Session 7 of company 42 gives "support_session=7&company_id=42". It is built in every stage,
  // and a missing id would become the text "undefined", so the tool links are disabled unless both
  // ids are present.
  const toolQuery = new URLSearchParams({ support_session: String(session?.id), company_id: String(ticket.company_id) })

  // The Record type demands an entry for each SessionStage, so a newly added stage fails to
  // compile until its actions are given here. In `approved`, the hint appears for a support agent
  // to whom the ticket is not assigned.
  const actions: Record<SessionStage, ReactNode> = {
    none: request,
    awaiting_approval: (
      <>
        <Button variant="outlined" disabled>
          Awaiting manager approval
        </Button>
        {stepButton('request', 'Ask again', 'outlined')}
      </>
    ),
    approved: (
      <>
        {stepButton('start', 'Start support session')}
        {isSupportAgent(user) && user?.id !== ticket.assigned_admin_id && (
          <>
            <Muted variant="caption">Assign the ticket to yourself before starting the session.</Muted>
            <Muted variant="caption">A platform owner or admin can do that for you.</Muted>
          </>
        )}
      </>
    ),
    active: (
      <>
        {TENANT_TOOLS.map(({ label, path }) => (
          <Button
            key={label}
            component="a"
            variant="outlined"
            endIcon={<OpenInNew />}
            disabled={!session?.id || !ticket.company_id}
            {...inNewTab(`${path}?${toolQuery}`)}
          >
            {label}
          </Button>
        ))}
        {stepButton('end', 'End session')}
      </>
    ),
    over: request,
  }

  // The line with the end time needs both an approval and an expiry. `step.variables` holds the
  // step last run, so a failed start falls back to "Unable to start support session."
  return (
    <SectionCard
      title="Website support session"
      actions={
        <>
          <StatusChip color={TONES[stage]} label={session ? humanizeCode(session.status) : 'No session'} />
          {session?.scope && <StatusChip label={humanizeCode(session.scope)} />}
        </>
      }
    >
      <Row>{actions[stage]}</Row>
      {session?.approved_at && session.expires_at && (
        <Muted>Approved until {formatInZone(session.expires_at, zone)}</Muted>
      )}
      <FailureAlert error={step.error} fallback={`Unable to ${step.variables} support session.`} />
    </SectionCard>
  )
}
