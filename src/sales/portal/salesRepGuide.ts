/*
 * Supplies the help text of the sales rep portal as one string, from signing in to
 * troubleshooting. The section on plans and commissions comes from a shared guide and is put in
 * when the module loads, so a change to that wording belongs there and reaches this text too.
 */
import { plansAndCommissionsGuide } from '@/platform_admin/shared/plansAndCommissionsGuide'

/**
 * Everything between the backticks is part of the text, blank lines and leading dashes included: a
 * code comment or indentation added inside would become part of the guide. A backtick would end
 * the string, and a dollar sign followed by a brace would start a substitution. Paths, button
 * labels and status names are plain words that no type check ties to the code. The sign-in path,
 * for one, repeats the value of `REP_LOGIN_PATH`, so a change there needs the same change here.
 */
export const salesRepGuide = `🎯 PURPOSE

This portal shows your deals, the commission that you have earned, and what has been paid out to you. Commissions are computed automatically: you never enter an amount.

🔐 SIGNING IN

- Sign in at /sales/login. Your user name is your email address.
- The first time, choose a password through the invitation or reset link that was emailed to you.
- If you forget it, use "Forgot password?" on the sign-in page.
- When the rep agreement changes, you are asked to accept the new version before you go on.

🤝 DEALS AND CUSTOMERS

A deal records that you are bringing one prospect to Korvanta.

1) Open Deals, choose the plan that you expect them to take, and enter their name and email.
2) Generate the invite link and copy it, or send the invite email.
3) The prospect signs up through that link. This is what makes the customer yours.
4) Once they subscribe, they appear under Customers with the state of their subscription.

A company belongs to the rep who acquired it. When a customer of yours returns, the deal is a reactivation.

📒 LEDGER

The ledger lists what you have earned. An entry is written when Stripe reports an invoice of one of your customers as paid, and each entry names that invoice.

- Close bonus: earned once, on the customer's first paid invoice.
- Recurring: earned month by month while the customer pays, up to the cap of the commission rule.
- Adjustment: a correction, for example after a refund.
- Held dispute: the payment is disputed, and the entry waits until that is settled.

A ledger entry is earned commission. It is not yet money in your account.

💸 PAYOUTS

Admins gather your payable entries into one batch a month, pay it, and record the payment. Each batch shows its period, total, status, paid date and reference.

- draft: the batch is prepared, and not paid yet.
- approved: the batch has been checked, and is not paid yet.
- paid: the money was sent, and the payment is recorded.

${plansAndCommissionsGuide}

🛠 TROUBLESHOOTING

- You cannot sign in → ask for a reset link. If none arrives, ask an admin whether your account is active.
- A customer is missing → they may have signed up without your invite link. Tell an admin.
- A commission is missing → the invoice may not be paid yet, or the customer is still on a trial.
- A commission is lower than expected → the invoice probably carried a discount or proration.
- A payout is missing → clear the year, month and status filters on the Payouts page.`
