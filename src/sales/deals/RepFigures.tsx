/*
 * Shows a rep's prospect counts and estimated monthly revenue as a grid of cards, to which a
 * caller can add its own. The summary may be partial: a missing count shows the placeholder, while
 * a count of 0 is kept and shown as 0.
 */
import type { ReactNode } from 'react'
import { NO_VALUE } from '@/core/format'
import { StatCard, StatGrid } from '@/core/ui/figures/StatCard'
import { formatShortAmount } from '../commissions/commissionLedger'
import type { SalesRepSummary } from './salesDeal'

/**
 * Shown as help on the revenue card alone, since the counts are not estimates.
 */
const ESTIMATE_HELP =
  'Estimated based on selected plan. Actual revenue is determined by Stripe invoices and may differ due to discounts, coupons, or proration.'

/** A rep's prospects and estimated revenue; `children` are further cards. */
export const RepFigures = ({ summary, children }: { summary: Partial<SalesRepSummary>; children?: ReactNode }) => (
  <StatGrid>
    <StatCard label="Invited" value={summary.invited ?? NO_VALUE} />
    <StatCard label="Activated" value={summary.activated ?? NO_VALUE} />
    <StatCard label="Paying" value={summary.paying ?? NO_VALUE} />
    <StatCard label="Estimated MRR" value={formatShortAmount(summary.mrr_cents)} help={ESTIMATE_HELP} />
    {children}
  </StatGrid>
)
