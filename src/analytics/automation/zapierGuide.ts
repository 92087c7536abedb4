/*
 * Supplies the text of the Zapier guide as data: an introduction, the setup from key to trigger to
 * action, then payroll automation, template ideas and security notes. The sections are meant to be
 * read in this order, since later ones build on earlier ones; Step 3, for example, refers back to
 * the key of Step 0 by its number. Prose goes into `text`, as one string or as an array of
 * paragraphs, while `steps` holds things to do in sequence and `points` holds loose remarks.
 */
import type { GuideSection } from '@/core/ui/dialogs/HelpDrawer'

/**
 * Nothing here is tied to the code that it describes. The names of cards, fields and buttons, such
 * as “Event hooks” or “Add hook”, are copied by hand, and so are the event keys, the path for
 * payment statuses and the list of status options. The type checker cannot notice when one of them
 * changes elsewhere, so a renamed label or event has to be changed in these strings as well.
 * Emphasis and code are written as inline tags within the strings.
 */
export const zapierGuide: GuideSection[] = [
  {
    text: [
      'Zapier lets you connect Korvanta to 6,000+ apps without custom builds.',
      'There are two sides to the integration:',
    ],
    points: [
      '<strong>Triggers</strong>: Korvanta sends events to Zapier, such as a new booking, a no-show, a clock-in, a published shift or a finalized payroll.',
      '<strong>Actions</strong>: Zapier uses your API key to create a booking or an employee, to create or update shifts, or to attach signed documents.',
    ],
  },
  {
    title: 'Step 0 – Create a Korvanta API key',
    text: 'Create a key in the “Zapier API keys” card of this tab and paste it into Zapier. A key is shown once; to rotate it, create a new one.',
  },
  {
    title: 'Step 1 – Create a Zap trigger in Zapier (Catch Hook)',
    steps: [
      'Create a Zap.',
      'Choose Zapier’s webhook app, and its Catch Hook.',
      'Copy the hook URL that it gives you.',
    ],
  },
  {
    title: 'Step 2 – Tell Korvanta which event to send to that hook',
    steps: [
      'Paste the URL into the “Event hooks” card.',
      'Choose an event, such as <code>booking.created</code>, <code>booking.no_show</code>, <code>timeclock.clock_in</code>, <code>shift.published</code>, <code>payroll.finalized</code>, <code>payroll.details</code> or <code>payroll.payment_requested</code>.',
      'Optionally add a secret, so that payloads are signed with HMAC.',
      'Click “Add hook”, then fire the event once to see its JSON in the Catch Hook.',
    ],
  },
  {
    title: 'Step 3 – Add actions in Zapier (Zapier → Korvanta)',
    steps: [
      'Add an action step and choose the Korvanta app, or your private one.',
      'Connect it with the API key of Step 0.',
      'Pick an action (create a booking, an employee or a shift, attach a document) and map its fields.',
    ],
  },
  {
    title: 'Finance automation (payroll payment_requested)',
    text: [
      '<strong>Send payroll workflow</strong> on the payroll page, with Zapier as its target, emits <code>payroll.payment_requested</code>. A Zap that catches it can post journals, start approvals, export files or trigger payouts, and report back:',
      '<code>POST /integrations/zapier/payroll/payment-status</code>',
      'Headers: Authorization: Bearer <zapier_api_key>',
      'Status options: requested, sent_to_zapier, processing, paid, failed, rejected, canceled.',
    ],
  },
  {
    title: 'Zap templates (examples)',
    text: 'Each starts from the Catch Hook, and may end by posting the payment status.',
    steps: [
      'QuickBooks Online journal entry: gross → wages, deductions → liabilities, net → cash.',
      'Xero manual journal, with debits and credits from gross, deductions and net.',
      'Slack approval with net pay, period and payslip link; the answer posts the payment status.',
      'CSV export, uploaded to a file store or by SFTP.',
    ],
  },
  {
    title: 'Security notes',
    points: [
      'Treat API keys like passwords: rotate them, and revoke those that you no longer use.',
      'For sensitive workflows, set “Secret (optional)” on the hook and verify the HMAC signature.',
      'Advanced: <code>payroll.details</code> streams each employee’s hours, gross, net and taxes to a spreadsheet or reporting tool. Ledgers are best posted by the QuickBooks and Xero integrations.',
    ],
  },
]
