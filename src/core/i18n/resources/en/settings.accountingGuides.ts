/*
 * Supplies the English help for connecting accounting services: a general overview, recommended
 * workflows and one step-by-step guide each for Xero and QuickBooks. The workflow texts are shared
 * between the services and take the service name through `{{service}}`, while the guides are
 * written out separately because the two differ in terms and steps. `workflows.events` uses the
 * same keys, `xero` and `quickbooks`, as the guides, so one service key can pick both. Each guide
 * is an ordered list of topics with a `title` and `points`.
 */
import { section } from '../../section'

/**
 * Topic numbers are typed into the titles, so adding, removing or moving a topic means renumbering
 * those after it. Equal numbers do not mean equal topics: 4 is payroll export for Xero but default
 * references for QuickBooks. With the `xero` events, the third workflow point reads "Send
 * timeclock, break-compliance and leave events to your chat or HR system". Some points contain
 * `<strong>` or `<code>` tags, which must stay paired. "Balanced" means, for example, wages of
 * 1000 debited against 200 withheld and 800 net pay credited. Button names quoted here need
 * changing along with the buttons.
 */
export const accountingGuideTexts = section('settings.accountingGuides', {
  overview: {
    title: 'Korvanta integrations overview',
    text: 'Korvanta sits at the center of your operations. Use QuickBooks or Xero for your official accounting, and Zapier for automation, analytics and workflows in over 6,000 apps.',
    points: [
      '<strong>QuickBooks / Xero</strong>: post balanced payroll and revenue journals for accounting.',
      '<strong>Zapier</strong>: automate bookings, timeclock, break compliance and leave, and send detailed payroll data to spreadsheets, BI tools, CRMs and more.',
    ],
  },
  workflows: {
    title: 'Recommended workflows with {{service}} + Zapier',
    text: 'Keep your official accounting in {{service}}, and leave automation and analytics to Zapier.',
    points: [
      'Post balanced payroll and revenue journals into {{service}} with the mappings of this tab.',
      'Send each employee’s payroll row (hours, gross, net, taxes, deductions) to a spreadsheet or BI tool with the Zapier event <code>payroll.details</code>.',
      'Send {{events}} to your chat or HR system for monitoring and audits.',
      'Combine the {{service}} journals with the Zapier exports for reconciliation and reporting.',
    ],
    events: {
      xero: 'timeclock, break-compliance and leave events',
      quickbooks: 'timeclock and break-compliance events',
    },
  },
  xero: [
    {
      title: '1. Why mapping is required',
      points: [
        'Xero accepts a manual journal only when every line points to a real account.',
        'Korvanta builds the debit and credit lines. Once every required category is mapped, the chips turn green and you can sync.',
      ],
    },
    {
      title: '2. How mapping works',
      points: [
        'In the payroll and the revenue mapping, pick an account code from your chart for each category.',
        'If an account is missing, create it in Xero, then reload this page or reconnect.',
        'You can change a mapping at any time. It applies to future exports.',
      ],
    },
    {
      title: '3. Recommended accounts',
      points: [
        'Expenses: wages and salaries, vacation pay, tips, commissions.',
        'Liabilities: income tax, CPP/QPP, EI, FICA and Medicare payable.',
        'Net pay: a payroll clearing account.',
        'Revenue: services and products, with liability accounts for sales tax and tips.',
      ],
    },
    {
      title: '4. Exporting payroll',
      points: [
        'Finalize the payroll, load that run on the payroll page and press “Sync to Xero”.',
        'Xero gets one balanced journal: expenses as debits, withholdings and net pay as credits.',
      ],
    },
    {
      title: '5. Exporting revenue / sales',
      points: [
        'Choose a date range in the revenue export card of Analytics and send it.',
        'The id of the Xero journal is stored for your audit trail.',
      ],
    },
    {
      title: '6. Recommended presets',
      points: [
        'A preset suggests which kind of account fits each category.',
        'It changes only the hints on this page, never your Xero data.',
      ],
    },
    {
      title: '7. Default Xero references (tracking + lock date)',
      points: [
        'The default tracking option is used when no department mapping applies.',
        'Set a lock date and leave backdated exports off to protect closed periods.',
      ],
    },
    {
      title: '8. Departments ↔ Tracking',
      points: [
        'A mapped department’s tracking option goes on its journal lines.',
        'For every other department the defaults apply.',
      ],
    },
    {
      title: '9. Common questions',
      points: [
        'Do I have to create accounts first? Yes: only accounts that exist in Xero can be chosen.',
        'Can I change a mapping later? Yes. Journals that were already sent stay as they are.',
        'A new account does not show? Reload this page, or disconnect and connect again.',
      ],
    },
    {
      title: '10. Adding accounts in Xero',
      points: [
        'In Xero, open the chart of accounts and add an account.',
        'For example: type “Current Liability”, code 2130, name “FICA payable”.',
        'Save it, reload this page and map it.',
      ],
    },
    {
      title: '11. Tracking categories in Xero',
      points: [
        'In Xero’s accounting settings, add a tracking category such as “Department”.',
        'Give it one option for each team or location.',
        'Reload this page and map your departments to the options.',
      ],
    },
  ],
  quickbooks: [
    {
      title: '1. Why mapping is required',
      points: [
        'QuickBooks accepts a journal only when each of its lines names a real account.',
        'Wages, vacation, tips and commission are debited; withholdings and net pay are credited, with a Class and Location if you like.',
        'When the chips are green, the sync is available.',
      ],
    },
    {
      title: '2. How mapping works',
      points: [
        'Choose an account from your chart for each category.',
        'Create a missing account in QuickBooks, then reload this page or reconnect.',
        'Map once: all future exports use it.',
      ],
    },
    {
      title: '3. Recommended accounts',
      points: [
        'Payroll expenses: wages, vacation, tips and commissions.',
        'Payroll liabilities: income tax, CPP/QPP, EI, FICA and Medicare.',
        'Net pay: the bank account that payroll is paid from.',
        'Revenue: service income and product sales, plus sales tax and tips payable.',
      ],
    },
    {
      title: '4. Default QuickBooks references (optional)',
      points: [
        'The default Class is used only when a transaction has none of its own.',
        'The same holds for the default Location.',
        'The default Item and Customer are used on invoices and sales receipts.',
      ],
    },
    {
      title: '5. Cost-center mapping (Departments ↔ Class/Location)',
      points: [
        'Treat your departments as cost centers: teams, studios or branches.',
        'Map each one to a Class, a Location or both.',
        'QuickBooks can then report by department.',
      ],
    },
    {
      title: '6. Exporting payroll',
      points: [
        'Preview the payroll, then finalize and save it.',
        'Press “Sync to QuickBooks” on the finalized run.',
        'QuickBooks gets one journal entry whose debits equal its credits.',
      ],
    },
    {
      title: '7. Exporting revenue / invoices / sales receipts',
      points: [
        'From Analytics, send a summarized revenue journal for a date range.',
        'Or send one invoice or sales receipt for each transaction.',
        'The QuickBooks id is stored with what was sent.',
      ],
    },
    {
      title: '8. Locking periods and backdated exports',
      points: [
        'The lock date blocks journals dated before it, so a closed period stays closed.',
        'It holds while backdated exports are turned off.',
      ],
    },
    {
      title: '9. Integration Activity (audit log)',
      points: [
        'Every export is listed with its time, type, status, external ID and who triggered it.',
        'Filter the list to find one export, or the ones that failed.',
      ],
    },
    {
      title: '10. Common questions',
      points: [
        'Must the accounts exist first? Yes, create them in QuickBooks before you map them.',
        'Can mappings be changed? At any time; earlier exports are left alone.',
        'Do I need customers? Only for invoices.',
        'Why is my customer list empty? The smallest QuickBooks editions may not offer one.',
        'Are Classes and Locations required? No, both are optional.',
      ],
    },
    {
      title: '11. Quick setup checklist',
      points: [
        '✓ Connect QuickBooks.',
        '✓ Map the payroll accounts.',
        '✓ Map the revenue accounts.',
        '✓ Set defaults and department mappings, if you use them.',
        '✓ Preview a journal, sync it, and find it in Integration Activity.',
      ],
    },
  ],
})
