export const DEAL_PLANS = { starter: 'Starter', pro: 'Pro', business: 'Business' } as const

export type PlanKey = keyof typeof DEAL_PLANS

/** A rep is bringing one prospect to the platform. Its plan is a label for reports, never a price. */
export interface SalesDeal {
  id: number
  sales_rep_id: number
  plan_key?: PlanKey | null
  prospect_name?: string | null
  prospect_email?: string | null
  status: string
  /** The tenant that the deal produced. */
  company_id?: number | null
  deal_type?: string | null
  invite_sent_count?: number
  invite_sent_at?: string | null
}

export interface SalesRepSummary {
  invited: number
  activated: number
  paying: number
  mrr_cents: number
  total_commission_cents: number
}

export const PLAN_IS_FOR_TRACKING =
  'Plan selection is for tracking and reporting. Billing is handled in Stripe. Discounts and promotions may change the final amount paid and commission base.'
