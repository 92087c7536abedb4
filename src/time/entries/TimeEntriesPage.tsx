/*
 * Renders the tab strip for time tracking and holds the state that has to outlive a single tab.
 * One list state feeds the three tabs, so they share its filters. Only the chosen tab is mounted,
 * which is why the attestation filters are kept here and not in their tab. A history opened from
 * the approvals is drawn outside the strip, as a dialog.
 */
import { useState } from 'react'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import { AttestationsTab } from '../attestations/AttestationsTab'
import { ALL_ATTESTATIONS } from '../attestations/attestationFilters'
import { type ShownHistory, TimeHistoryDialog } from '../history/TimeHistoryDialog'
import { AttendanceAnalyticsTab } from '../insights/AttendanceAnalyticsTab'
import { ApprovalsTab } from './ApprovalsTab'
import { useTimeEntries } from './useTimeEntries'

/**
 * The tab state takes its type from these literal keys. A key added here also needs its own branch
 * in the page, or its tab stays empty.
 */
const TABS = [
  { key: 'approvals', label: 'Approvals' },
  { key: 'insights', label: 'Time Insights' },
  { key: 'attestations', label: 'Attestations' },
] as const

export function TimeEntriesPage() {
  const list = useTimeEntries()
  const [tab, setTab] = useState<(typeof TABS)[number]['key']>('approvals')
  const [attestationFilters, setAttestationFilters] = useState(ALL_ATTESTATIONS)
  const [history, setHistory] = useState<ShownHistory>()

  return (
    <>
      <TabStrip label="Time tracking" tabs={TABS} value={tab} onChange={setTab}>
        {tab === 'approvals' && <ApprovalsTab list={list} onOpenHistory={setHistory} />}
        {tab === 'insights' && <AttendanceAnalyticsTab list={list} />}
        {tab === 'attestations' && (
          <AttestationsTab filters={list.filters} own={attestationFilters} onOwnChange={setAttestationFilters} />
        )}
      </TabStrip>
      {history && <TimeHistoryDialog {...history} onClose={() => setHistory(undefined)} />}
    </>
  )
}
