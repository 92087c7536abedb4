/*
 * Shows the DNS records that belong to the domain, as one row per record type with a copy button,
 * and the verification token below them. DnsRecordsToAdd frames the list in a card and puts an
 * empty state in its place while there are no records. DnsRecords is the bare list, which the
 * manual setup embeds as well, and it renders nothing without records. Both take them from the
 * card, which falls back on the ones kept from the last request.
 */
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import { fill } from '@/core/i18n/useTexts'
import { EmptyState } from '@/core/ui/EmptyState'
import { HelpLabel } from '@/core/ui/HelpLabel'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { DomainCopyButton } from '../DomainCopyButton'
import type { DnsRecord } from '../domainStatus'
import type { DomainCardProps } from '../useDomainCard'

/**
 * Sets the order of the rows, TXT before CNAME. `as const` keeps the literal types, so that a
 * row's label can index both the records and the instruction texts.
 */
const RECORD_TYPES = ['TXT', 'CNAME'] as const

export function DnsRecordsToAdd({ card }: DomainCardProps) {
  const { title, description, empty } = card.texts.cards.records
  return (
    <SectionCard title={title} description={description}>
      {card.records ? <DnsRecords card={card} /> : <EmptyState>{empty}</EmptyState>}
    </SectionCard>
  )
}

export function DnsRecords({ card }: DomainCardProps) {
  const { records, state, texts } = card
  if (!records) return null
  // The TXT record's value stands in while the state names no token. The caption is left out when
  // neither is there.
  const token = state.verificationToken || records.TXT?.value
  return (
    <Stack spacing={1} sx={{ overflowWrap: 'anywhere' }}>
      <Box sx={{ typography: 'subtitle2' }}>
        <HelpLabel label={texts.instructions.title} help={texts.instructions.tooltip} />
      </Box>
      {RECORD_TYPES.map(
        (type) => records[type] && <DnsRecordRow key={type} card={card} label={type} {...records[type]} />,
      )}
      {token && <Muted variant="caption">{fill(texts.instructions.token, { token })}</Muted>}
    </Stack>
  )
}

/**
 * Two columns on a narrow screen, where the label spans both on a line of its own; three from `sm`
 * on, where the label takes the fixed 72px column.
 */
const rowSx = {
  display: 'grid',
  gridTemplateColumns: { xs: 'minmax(0, 1fr) auto', sm: '72px minmax(0, 1fr) auto' },
  alignItems: 'center',
  columnGap: 1,
  px: 1.5,
  py: 1,
  borderRadius: 1,
  bgcolor: 'action.hover',
}

// Each line keeps its height when it is empty, and one click selects it whole.
const valuesSx = { font: '0.8125rem/1.6 ui-monospace, monospace', '& > div': { minHeight: '1.6em', userSelect: 'all' } }

interface RowProps extends DomainCardProps, DnsRecord {
  label: (typeof RECORD_TYPES)[number]
}

/**
 * The copied text joins both parts: host `www` and value `sites.example.com` give `www =>
 * sites.example.com`. A missing host leaves its side empty, and a missing value disables the
 * button.
 */
const DnsRecordRow = ({ card: { texts }, label, host, value }: RowProps) => (
  <Box role="group" aria-label={texts.instructions[label]} sx={rowSx}>
    <Box sx={{ typography: 'caption', fontWeight: 700, gridColumn: { xs: '1 / -1', sm: 'auto' } }}>{label}</Box>
    <Box dir="ltr" sx={valuesSx}>
      <div>{host}</div>
      <div>{value}</div>
    </Box>
    <DomainCopyButton
      iconOnly
      label={texts.tooltips.copyRecord}
      what={texts.instructions[label]}
      text={`${host ?? ''} => ${value}`}
      disabled={!value}
    />
  </Box>
)
