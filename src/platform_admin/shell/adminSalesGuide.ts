/*
 * Supplies the sales handbook for admins as one long string, written in plain text rather than
 * JSX. The part on plans and commissions comes from a shared module and is inserted near the end,
 * between the AI caller and the troubleshooting list, so a change there shows up here as well.
 * Nothing in this module computes or enforces the rules that the text describes. A change to
 * payouts, the ledger or the AI caller therefore leaves the wording as it is until somebody edits
 * it by hand.
 */
import { plansAndCommissionsGuide } from '../shared/plansAndCommissionsGuide'

/**
 * Inside a template literal every line break, blank line and leading space belongs to the value,
 * so the text has to stay at the left margin: indenting it like code would indent the guide. A
 * backtick in the text would end the string and a dollar sign followed by a brace would start an
 * expression, so both need a backslash; ordinary quotes do not. The insertion is evaluated once,
 * when the module loads. Headings, bullets and numbered steps are mere characters here, so new
 * sections should copy the existing pattern of capitals, emoji, hyphens and "1)".
 */
export const adminSalesGuide = `🎯 PURPOSE

The sales system answers three questions:
- Who brought this customer in? A deal and its invitation link attribute the tenant to one rep.
- What has that rep earned? Commissions are computed automatically from the customer's paid invoices.
- What have we paid? Reps are paid by hand, outside Korvanta, and each payment is recorded in a payout batch.

Deal → invitation → paid invoice → ledger entry → payout batch → recorded payment

YOUR DUTIES AS AN ADMIN

- Create reps, and deactivate those who leave.
- Keep one commission rule active.
- Keep the leads assigned and the AI caller under watch.
- Once a month, generate, check and pay the payout batches.
- Record the method and the reference of every payment.

👤 CREATING A SALES REP

1) Open Sales Reps and choose "Create Sales Rep".
2) Enter the full name and the email address. The phone is optional; only bridge calls need it.
3) Switch on "AI SDR rep" only for an automated caller.
4) Choose "Create". The system emails the rep a link for setting a password.

Admins never set or see a rep's password.

If the email did not arrive or its link has expired, use "Send password reset" in the list, or "Send invite email" on the rep's profile. Both send a fresh link.

THE REP PROFILE

"View profile" shows one rep at a glance:
- invited, activated and paying prospects, and the estimated monthly revenue
- the latest deals and customers
- buttons to edit, activate or deactivate the rep, and to pause or resume an AI rep
- a shortcut for generating the rep's batch of a month, and one to all of the rep's batches

A deactivated rep cannot log in. Their deals, ledger entries and batches stay.

📒 THE COMMISSION LEDGER

The ledger is the source of truth for what reps have earned. An entry is created when Stripe reports a customer's invoice as paid, under the rule that is active at that moment.
- close_bonus: earned once, on the first paid invoice
- recurring: earned on each paid invoice, for as many months as the rule allows
- adjustment: a correction that counts against earnings, for example after a refund

An entry marked "Held dispute" is not paid out while its dispute is open. An entry is earned commission, not yet money that has left the bank. A new rule never recalculates existing entries.

💸 MONTHLY PAYOUT BATCHES

A batch gathers one rep's payable entries for one calendar month. There is one batch per rep and month.

Sales Payouts filters by rep, year, month and status, and remembers your filters in this browser. "Export CSV (filtered)" saves exactly the batches that you see.

Lifecycle: draft → approved → paid
A draft can also become void. An approved or paid batch cannot.

1) Choose "Generate batch" for one rep, or "Generate for all active reps" for the month in the filters.
2) Open the draft and check its entries and its total.
3) Choose "Approve". This checkpoint is optional, but tells colleagues that the figures were checked.
4) Pay the rep through your bank or payment service.
5) Choose "Mark Paid" and enter the method and the reference of that payment.

When no batch is generated:
- no_payable_entries: the rep has nothing payable in that month.
- batch_exists: the rep already has a batch for that month. Find it in the list.
- Adjustments outweigh earnings: nothing is paid now, and the entries carry forward.

Voiding a draft detaches its entries, so that they can go into another batch.

THE AUDIT LOG

Generating, approving, paying and voiding a batch are each written to Audit Logs, with who did it and when. Search for "payout" to see them.

🤖 THE AI CALLER

Ownership
An AI rep is a rep like any other: it calls only the leads assigned to it. Leads in the admin pool and leads of human reps are left alone. To hand a lead back to a person, reassign it.

Controls
- Run once: the AI rep takes its next eligible lead. Nothing runs on a schedule from this button.
- Pause: stops one AI rep's calling without deactivating the account.
- Exclude: keeps one lead away from the AI caller, whoever owns it.
- Start call: starts an AI call for the open lead.
- Apply result: records how a call ended and updates the lead.

Stopping and resuming
- To stop one rep, pause it. "Resume AI" lets it go on with the leads that it still owns.
- To stop calls to one lead, exclude the lead. Remove the exclusion to make it eligible again.
- Leads that are converted, suppressed, duplicates or marked do-not-call are not called.

The AI tab of a lead
The lead drawer's AI tab lists the lead's AI calls with their status and result, and holds the controls for that one lead.

Results and outcomes
Each call result maps to one CRM outcome. The mapping is fixed, so an AI call and a human call are counted in the same way in the lead's history and in the summaries.

A safe order of operation
1) Create the AI rep and check that telephony is ready.
2) Assign it a few leads.
3) Exclude the leads that a person should call.
4) Run once.
5) Read the call and apply its result.
6) Only then assign more. Pause the rep whenever something looks wrong.

If the AI caller does nothing
- Is the rep active, of the type AI rep, and not paused?
- Does it own a lead that has a phone number and is not excluded?
- Has the lead reached its attempt limit, or is it waiting out a retry cooldown?

${plansAndCommissionsGuide}

🛠 TROUBLESHOOTING

- A rep cannot log in → check that the rep is active, then send a password reset.
- A customer is missing from a rep's list → they may have signed up without the deal's invitation link.
- A commission is missing → check that the invoice is paid, that a rule was active, and that the months cap is not used up.
- A commission is lower than expected → look for a discount or proration on the invoice.
- A batch is missing from the list → clear the filters and check the year and the month.
- A draft is wrong → void it and generate it again.
- You need to know who changed a batch → open Audit Logs.`
