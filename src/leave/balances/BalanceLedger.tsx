/*
 * Shows the ledger entries of a leave balance, folded away at first and five to a page once
 * opened. The parent owns the query, and this code goes through its states in turn: nothing on an
 * error, a loading line without data, the empty text, then the pages or the collapsed text.
 * Opening the ledger fetches nothing, as the entries came with the balances.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useState } from 'react'
import { countOf } from '@/core/format'
import { Row } from '@/core/ui/layout/Row'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { usePaging } from '@/core/ui/table/Pager'
import { formatLeaveTimestamp } from '../requests/managedLeave'
import { PageLine } from '../requests/PageLine'
import type { LeaveLedgerEntry } from '../shared/leaveBalances'
import { formatLeaveHours } from '../shared/leaveNumbers'
import type { BalancesQuery } from './BalanceTiles'

const PAGE_SIZE = 5

interface Props {
  balances: BalancesQuery
  emptyText: string
  collapsedText: string
}

export function BalanceLedger({ balances, emptyText, collapsedText }: Props) {
  const [isOpen, setIsOpen] = useState(false)
  // Undefined until the balances load, which is not the same as an empty ledger.
  const entries = balances.data?.ledger
  // The tiles above say why.
  if (balances.isError) return null

  function content() {
    if (!entries) return <Muted>Loading ledger...</Muted>
    if (!entries.length) return <Muted>{emptyText}</Muted>
    return isOpen ? <LedgerPages entries={entries} /> : <Muted>{collapsedText}</Muted>
  }

  return (
    <Section
      title="Recent balance ledger"
      description={entries && countOf(entries.length, 'ledger entry', 'ledger entries')}
      actions={
        <Button aria-expanded={isOpen} disabled={!entries?.length} onClick={() => setIsOpen(!isOpen)}>
          {isOpen ? 'Hide ledger' : 'Show ledger'}
        </Button>
      }
    >
      {content()}
    </Section>
  )
}

const listSx = {
  m: 0,
  p: 0,
  listStyle: 'none',
  typography: 'body2',
  '& > li': { py: 1, borderTop: 1, borderColor: 'divider', overflowWrap: 'anywhere' },
}

/**
 * A blank reason becomes "No reason", and a missing author is dropped together with its separator.
 * An entry without an id is keyed by its place on the page.
 */
function LedgerPages({ entries }: { entries: LeaveLedgerEntry[] }) {
  const { shown, paging } = usePaging(entries, PAGE_SIZE)
  // 11 entries make 3 pages: 11 / 5 is 2.2, rounded up. The size must be the one given to
  // usePaging, or the count would not fit the pages shown.
  const pages = Math.ceil(entries.length / PAGE_SIZE)
  return (
    <>
      <Box component="ul" aria-label="Ledger entries" sx={listSx}>
        {shown.map((entry, index) => (
          <li key={entry.id ?? index}>
            <Row justify="between">
              <strong>
                {entry.label} · {formatLeaveHours(entry.delta_hours)}
              </strong>
              <Muted variant="caption">{formatLeaveTimestamp(entry.created_at)}</Muted>
            </Row>
            <Muted>{[entry.reason || 'No reason', entry.created_by_name].filter(Boolean).join(' · ')}</Muted>
          </li>
        ))}
      </Box>
      <PageLine label="Pages of the ledger" page={paging.page} pages={pages} onChange={paging.onPageChange}>
        Page {paging.page} of {pages}
      </PageLine>
    </>
  )
}
