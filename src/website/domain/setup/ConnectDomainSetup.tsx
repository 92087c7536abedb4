/*
 * Draws the automatic way of connecting a domain: the field with its actions, then notices on how
 * the connection stands. Everything shown is read from `card`, and the buttons call back into it,
 * so this component keeps no state. The notices depend on separate parts of the state, the
 * authorization address and the session, and can appear together.
 */
import Button from '@mui/material/Button'
import Link from '@mui/material/Link'
import Stack from '@mui/material/Stack'
import { TaggedText } from '@/core/i18n/TaggedText'
import { fill } from '@/core/i18n/useTexts'
import { inNewTab } from '@/core/ui/ExternalLink'
import { Muted } from '@/core/ui/Muted'
import { DomainField } from '../DomainField'
import { RefreshDomainButton } from '../domainButtons'
import { formatDomainTimestamp } from '../domainFormats'
import { Notice } from '../Notice'
import type { DomainCardProps } from '../useDomainCard'

/** The registrar sets the records itself, once the manager has agreed on its page. */
export function ConnectDomainSetup({ card }: DomainCardProps) {
  const { state, texts, domain } = card
  const { connect } = texts
  const hint = fill(connect.registrarDetected, { registrar: state.registrarHint })
  // Enter in the field and the start button run the same card.connect. The button spins just for
  // 'connect_start' but is disabled during any processing, while switching to the manual tab stays
  // possible.
  return (
    <Stack useFlexGap spacing={2}>
      <Muted>{connect.description}</Muted>
      <DomainField card={card} hint={hint} onEnter={card.connect}>
        <Button
          variant="contained"
          loading={domain.action === 'connect_start'}
          disabled={domain.processing}
          onClick={card.connect}
        >
          {connect.start}
        </Button>
        <Button onClick={() => card.setTab('manual')}>{connect.switchManual}</Button>
        <RefreshDomainButton card={card} variant="outlined" />
      </DomainField>
      {state.connectAuthorizationUrl && (
        <Notice severity="info">
          <div>
            <TaggedText
              text={connect.popup}
              tags={{ link: <Link color="inherit" {...inNewTab(state.connectAuthorizationUrl)} /> }}
            />
          </div>
        </Notice>
      )}
      <SessionNotice card={card} />
      {state.domainConnectSession?.state === 'completed' && (
        <Notice severity="success" lines={[connect.recordsConfirmed]} />
      )}
    </Stack>
  )
}

/**
 * These names are also the keys of texts.connectState, so a new state needs its texts there.
 */
const connectSessionStates = ['pending', 'verifying', 'completed', 'failed'] as const

function SessionNotice({ card: { state, texts } }: DomainCardProps) {
  const session = state.domainConnectSession
  if (!session) return null
  // A state outside the list, or none at all, counts as 'pending': 'queued' would get the pending
  // texts and the info colour. The lookup below therefore has a known key.
  const stage = connectSessionStates.find((known) => known === session.state) ?? 'pending'
  const { title, description } = texts.connectState[stage]
  // The label for `never` goes along to the formatter, as a session's times may be null or absent.
  const dated = (text: string, at?: string | null) =>
    fill(text, { time: formatDomainTimestamp(at, texts.labels.never) })
  // The creation line is built in any case, the completion line just when the session has such a
  // time. The error is passed on as the back end words it.
  return (
    <Notice
      severity={stage === 'failed' ? 'error' : 'info'}
      title={title}
      lines={[
        description,
        session.error,
        dated(texts.connect.created, session.created_at),
        session.completed_at && dated(texts.connect.updated, session.completed_at),
      ]}
    />
  )
}
