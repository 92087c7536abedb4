/*
 * Shows the commission rules as cards, the active one on top, and opens the dialog that adds a
 * version. The page and the dialog share one query: its rows fill the cards and also supply the
 * terms that the dialog starts from. A created rule comes back through that query, which the
 * dialog invalidates, and not through local state.
 */
import Button from '@mui/material/Button'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { formatDateTime } from '@/core/dates/formatDate'
import { NO_VALUE } from '@/core/format'
import { EmptyState } from '@/core/ui/EmptyState'
import { Loaded } from '@/core/ui/Loaded'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { StatusChip } from '@/core/ui/StatusChip'
import { ConsolePage } from '@/platform_admin/shared/ConsolePage'
import { type CommissionRule, sortRules, termsText } from './commissionRule'
import { commissionRulesQuery } from './commissionsApi'
import { NewRuleDialog } from './NewRuleDialog'

const notes = (
  <>
    <div>Rules affect future commissions only. Existing ledger entries are not recalculated.</div>
    <div>Only one active rule should be used for future commissions.</div>
  </>
)

export function AdminCommissionRules() {
  const rules = useQuery(commissionRulesQuery)
  const [isCreating, setIsCreating] = useState(false)

  // The form starts from the present terms; from the defaults it would quietly replace them.
  const newRuleButton = (
    <Button variant="contained" disabled={!rules.isSuccess || rules.isFetching} onClick={() => setIsCreating(true)}>
      New Rule
    </Button>
  )
  // The dialog depends on rules.data rather than on the button's condition. Data stays in place
  // during a refetch, so a reload in the background does not unmount the form and lose what was
  // typed.
  return (
    <ConsolePage title="Commission Rules" subtitle={notes} help="admin:help" actions={newRuleButton}>
      <Loaded query={rules} what="commission rules" failureText="Failed to load commission rules">
        {(loaded) =>
          loaded.length ? (
            sortRules(loaded).map((rule) => <RuleCard key={rule.id} rule={rule} />)
          ) : (
            <EmptyState>No commission rules yet.</EmptyState>
          )
        }
      </Loaded>
      {isCreating && rules.data && <NewRuleDialog rules={rules.data} onClose={() => setIsCreating(false)} />}
    </ConsolePage>
  )
}

/**
 * A version of 0 is still printed, as ?? replaces only null and undefined. A rule without
 * is_active gets no chip.
 */
const RuleCard = ({ rule }: { rule: CommissionRule }) => (
  <SectionCard
    title={`Version ${rule.version ?? NO_VALUE}`}
    description={
      <>
        <div>{termsText(rule)}</div>
        <div>Created: {formatDateTime(rule.created_at)}</div>
      </>
    }
    actions={rule.is_active && <StatusChip color="success" label="Active" />}
  />
)
