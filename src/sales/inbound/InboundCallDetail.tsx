/*
 * Shows one inbound call in a drawer: its state, times, matched record, recordings and a summary
 * of its metadata. InboundCallDetail loads the call by id and hands it to CallFacts, which does
 * the formatting. The drawer changes nothing itself; closing it and opening a matched lead are
 * left to the callbacks of its owner.
 */
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { formatInZone } from '@/core/dates/formatInZone'
import { resolveTimezone } from '@/core/dates/zones'
import { formatDuration, humanizeCode } from '@/core/format'
import { Chips } from '@/core/ui/Chips'
import { DetailDrawer } from '@/core/ui/dialogs/DetailDrawer'
import { ExternalLink } from '@/core/ui/ExternalLink'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { FactList } from '@/platform_admin/shared/FactList'
import { Lines } from '@/platform_admin/shared/Lines'
import { EntryList } from '../common/EntryList'
import { prefixed } from '../common/prefixed'
import { inboundCallQuery } from './inboundApi'
import type { InboundCall } from './inboundCall'
import { callerOf, DASH, describeCallMeta, matchName, repOfCall } from './inboundCall'

interface Props {
  callId: number
  onOpenLead: (id: number) => void
  onClose: () => void
}

export function InboundCallDetail({ callId, onOpenLead, onClose }: Props) {
  // The id is part of what is asked for, so a new callId shows another call without the drawer
  // being closed first.
  const query = useQuery(inboundCallQuery(callId))
  // A finished load can still hold no call, so that case gets a hint of its own instead of an
  // empty drawer.
  return (
    <DetailDrawer
      width={460}
      title="Inbound Call Detail"
      subtitle="Review the call session, routing result, matched CRM record, and recording metadata."
      onClose={onClose}
    >
      <Loaded query={query} what="inbound call detail">
        {({ call }) =>
          call ? (
            <CallFacts call={call} onOpenLead={onOpenLead} />
          ) : (
            <Muted>Select an inbound call to view details.</Muted>
          )
        }
      </Loaded>
    </DetailDrawer>
  )
}

/**
 * Being a separate component, it is mounted only once there is a call, so its body needs no checks
 * for a missing one.
 */
function CallFacts({ call, onOpenLead }: { call: InboundCall } & Pick<Props, 'onOpenLead'>) {
  // The function is passed without being called, so React runs it on the first render only and the
  // start, answer and end times share one zone while the details stay mounted.
  const [zone] = useState(resolveTimezone)
  const match = call.matched_preview
  // Worked out ahead of the markup because its length decides whether the summary section, heading
  // included, appears at all.
  const meta = describeCallMeta(call)

  // Texts fall back with || rather than ??, so an empty status or number is replaced just like a
  // missing one. The Open lead button depends on the type of the match, because its id names a
  // lead only when that type is sales_lead; any other record gets its title and number alone. A
  // call without a recordings list is treated as having none, and a recording without a source
  // type is titled as a call recording.
  return (
    <>
      <Chips
        chips={[
          { label: call.status || 'unknown', color: 'primary' },
          prefixed('Dept: ', call.department_key),
          call.is_voicemail_left && { label: 'Voicemail left', color: 'warning' },
          prefixed('Route: ', call.route_result),
        ]}
      />
      <FactList
        placeholder={DASH}
        facts={{
          Caller: callerOf(call),
          'Dialed number': call.to_phone || call.to_phone_normalized,
          'Assigned rep': repOfCall(call),
          Started: formatInZone(call.started_at, zone),
          Answered: formatInZone(call.answered_at, zone),
          Ended: formatInZone(call.ended_at, zone),
          Wait: formatDuration(call.wait_seconds),
          Duration: formatDuration(call.duration_seconds),
          'Call SID': call.twilio_call_sid,
        }}
      />
      <Divider />
      <Section title="Matched CRM Record">
        {match ? (
          <Row justify="between">
            <Lines title={matchName(match, 'Matched record')} details={[`${humanizeCode(match.type)} #${match.id}`]} />
            {match.type === 'sales_lead' && (
              <Button variant="outlined" size="small" onClick={() => onOpenLead(match.id)}>
                Open lead
              </Button>
            )}
          </Row>
        ) : (
          <Muted>No matched CRM entity.</Muted>
        )}
      </Section>
      <Divider />
      <Section title="Recordings">
        <EntryList entries={call.recordings ?? []} emptyText="No recordings attached.">
          {(recording) => (
            <>
              <Lines
                title={`${humanizeCode(recording.source_type || 'call')} recording`}
                details={[
                  recording.recording_sid || 'No SID',
                  `Status: ${recording.status || 'unknown'} · Duration: ${formatDuration(recording.duration_seconds)}`,
                ]}
              />
              <ExternalLink href={recording.recording_url}>Open recording</ExternalLink>
            </>
          )}
        </EntryList>
      </Section>
      {meta.length > 0 && (
        <Section title="Meta Summary">
          <Lines details={meta} />
        </Section>
      )}
    </>
  )
}
