/*
 * Lists the reps of a productivity report with their workload figures as chips, and tints the rows
 * of overloaded reps. The rows appear in the order of the report, with nothing sorted or filtered
 * here. The soft cap in the header is for information only: which rep counts as overloaded is read
 * from fairness_state and not worked out from the cap.
 */
import { memo } from 'react'
import { formatInZone } from '@/core/dates/formatInZone'
import { resolveTimezone } from '@/core/dates/zones'
import { type ChipFacts, Chips, type MaybeChip } from '@/core/ui/Chips'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Lines } from '@/platform_admin/shared/Lines'
import { EntryList } from '../../common/EntryList'
import { prefixed } from '../../common/prefixed'
import { DEFAULT_SOFT_CAP } from '../records/salesLead'
import type { RepProductivityReport, RepProductivityRow } from '../records/supervision'

/**
 * A state that is missing or not listed here is shown as Healthy by figuresOf.
 */
const FAIRNESS: Record<string, ChipFacts> = {
  overloaded: { label: 'Overloaded', color: 'warning' },
  underloaded: { label: 'Underloaded', color: 'info' },
  inactive: { label: 'Inactive', color: 'success' },
}

/**
 * The attempts can come under two names, and attempts_today wins. Because ?? passes over only null
 * and undefined, a real 0 is kept: attempts_today 0 with attempted_today 5 shows 0.
 */
const figuresOf = (row: RepProductivityRow): MaybeChip[] => [
  `Active assigned: ${row.active_assigned_count ?? 0}`,
  `Attempts today: ${row.attempts_today ?? row.attempted_today ?? 0}`,
  `Connected: ${row.calls_connected ?? 0}`,
  `Callbacks due: ${row.callbacks_due ?? 0}`,
  `Stale assigned: ${row.stale_assigned ?? 0}`,
  `Score: ${row.productivity_score ?? 0}`,
  FAIRNESS[row.fairness_state ?? ''] ?? { label: 'Healthy', color: 'success' },
]

/**
 * The negative margin cancels the padding, so the tint reaches past the row while its text stays
 * in line with the other rows.
 */
const overloadedSx = { m: -1, p: 1, borderRadius: 1, bgcolor: 'rgb(211 47 47 / 4%)' }

interface Props {
  report: RepProductivityReport
  softCap: number | undefined
}

export const RepProductivityPanel = memo(function RepProductivityPanel({ report, softCap }: Props) {
  // A report without rows hides the whole card, header included.
  if (!report.rep_productivity?.length) return null
  const generated = prefixed('Generated: ', formatInZone(report.generated_at, resolveTimezone()))
  return (
    <SectionCard
      title="Rep Productivity"
      description="Compact operating view for daily attempt volume, connected calls, callback pressure, and stale queues by rep."
      actions={<Chips chips={[`Soft cap: ${softCap ?? DEFAULT_SOFT_CAP} active leads`, generated]} />}
    >
      <EntryList entries={report.rep_productivity}>
        {(row) => (
          <Row justify="between" sx={row.fairness_state === 'overloaded' ? overloadedSx : undefined}>
            <Lines title={row.full_name || `Rep #${row.rep_id}`} details={[row.email || 'No email on file']} />
            <Chips chips={figuresOf(row)} />
          </Row>
        )}
      </EntryList>
    </SectionCard>
  )
})
