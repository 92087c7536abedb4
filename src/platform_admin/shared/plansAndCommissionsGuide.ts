/** The section that the admins' and the reps' guides have in common. */
export const plansAndCommissionsGuide = `🧾 PLANS, PRICING AND COMMISSIONS

1) The plan on a deal is a tracking label. It sets no price.
2) Stripe's invoices decide what the customer is charged.
3) The commission base is the amount actually paid on an invoice.
4) Discounts, coupons and promotions lower that amount, and the commission with it.
5) Proration can make an invoice higher or lower than a usual month.
6) A trial or an unpaid invoice earns nothing until money is paid.
7) Estimated MRR comes from the plans chosen on deals, so it may differ from real revenue.
8) A customer may subscribe to another plan than the deal names. The commission follows the invoice.
9) Reps should tell customers that the final price is the one shown at checkout.
10) Reps should expect their commission in the ledger after an invoice is paid, and their money after that month's batch is paid.`
