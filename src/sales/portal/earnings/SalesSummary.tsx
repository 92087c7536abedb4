/*
 * Shows the rep's summary figures once they have loaded. The total commission, which is held in
 * cents, is added as a card of this page's own inside RepFigures, which receives the whole
 * summary.
 */
import { useQuery } from '@tanstack/react-query'
import { StatCard } from '@/core/ui/figures/StatCard'
import { Loaded } from '@/core/ui/Loaded'
import { ConsolePage } from '@/platform_admin/shared/ConsolePage'
import { formatShortAmount } from '../../commissions/commissionLedger'
import { RepFigures } from '../../deals/RepFigures'
import { repSummaryQuery } from './earningsApi'

export function SalesSummary() {
  const summary = useQuery(repSummaryQuery)
  return (
    <ConsolePage title="Summary">
      <Loaded query={summary} what="summary" rows={2}>
        {(figures) => (
          <RepFigures summary={figures}>
            <StatCard label="Total commission" value={formatShortAmount(figures.total_commission_cents)} />
          </RepFigures>
        )}
      </Loaded>
    </ConsolePage>
  )
}
