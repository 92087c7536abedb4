import { section } from '../../section'

/** What all comparisons share. Of another vendor they say only what to ask it: nobody here can check more. */
export const compareTexts = section('landing.compare', {
  metaTitle: 'Korvanta vs {{competitor}} | Comparison for service teams',
  headers: {
    category: 'Category',
    featureGroup: 'Feature Group',
    feature: 'Feature',
    aspect: 'Aspect',
    hrSafeguards: 'Compliance & HR Safeguards',
    breakSafeguards: 'Break Compliance & Labor Protection',
  },
  askTheVendor: 'Ask the vendor',
  kind: { label: 'Kind of product', korvanta: 'An operations platform for service businesses' },
  topics: {
    booking: {
      label: 'Online booking',
      korvanta: 'One-to-one and group services, add-ons and packages, booked against each provider’s availability',
      competitor: 'Ask the vendor how clients book, and what decides the times they see',
    },
    payments: {
      label: 'Client payments',
      korvanta: 'Card checkout through Stripe, payment links, tips and refunds',
      competitor: 'Ask the vendor which processors you can use, and at what fees',
    },
    website: {
      label: 'Website',
      korvanta: 'A visual builder with templates, on your own domain',
      competitor: 'Ask the vendor whether a full site and your own domain are included',
    },
    marketing: {
      label: 'Client marketing',
      korvanta: 'E-mail campaigns with preview and dry run, and client analytics',
      competitor: 'Ask the vendor how you would win back a lapsed client',
    },
    scheduling: {
      label: 'Staff scheduling',
      korvanta: 'Shifts, templates, break rules and approved swaps',
      competitor: 'Ask the vendor how shifts, breaks and swaps are planned',
    },
    time: {
      label: 'Time tracking',
      korvanta: 'Clock-ins with breaks, flags and a manager’s approval',
      competitor: 'Ask the vendor how hours are recorded and approved',
    },
    leave: {
      label: 'Leave',
      korvanta: 'Policies, accruals, balances and requests',
      competitor: 'Ask the vendor how leave reaches the schedule and the payroll',
    },
    payroll: {
      label: 'Payroll',
      korvanta: 'Canada outside Québec, and the U.S. states without an income tax on wages',
      competitor: 'Ask the vendor about each of your provinces and states',
    },
    yearEnd: {
      label: 'Payroll forms',
      korvanta: 'T4, W-2 and ROE, prepared for you to file',
      competitor: 'Ask the vendor which forms it prepares, and who files them',
    },
    accounting: {
      label: 'Accounting',
      korvanta: 'Payroll and revenue journals for QuickBooks Online and Xero',
      competitor: 'Ask the vendor what reaches your ledger, and in what detail',
    },
    hiring: {
      label: 'Hiring',
      korvanta: 'Job postings, intake forms, interviews and document requests',
      competitor: 'Ask the vendor how an applicant becomes an employee',
    },
    automation: {
      label: 'Automation',
      korvanta: 'Zapier events and actions, with signed hooks',
      competitor: 'Ask the vendor which events you can send to other tools',
    },
    pricing: { label: 'Price', korvanta: 'See our pricing page', competitor: 'Depends on plan' },
    shiftPlanning: {
      label: 'Planning shifts',
      korvanta: ['Reusable shift templates', 'Suggested shifts that you review', 'Swaps with a manager’s approval'],
      competitor: ['Ask the vendor how a week is built', 'Ask who approves a swap'],
    },
    attendance: {
      label: 'Attendance',
      korvanta: ['Clock-ins with location evidence', 'Attestations and field photos', 'A review of unusual punches'],
      competitor: ['Ask the vendor what a punch records', 'Ask how corrections are logged'],
    },
  },
  features: {
    booking: 'Online booking',
    groupBooking: 'Group bookings',
    packages: 'Prepaid packages',
    payments: 'Card payments and tips',
    shop: 'Product shop',
    website: 'Website on your own domain',
    campaigns: 'E-mail campaigns',
    shifts: 'Shift scheduling',
    swaps: 'Shift swaps',
    clock: 'Time clock with approvals',
    leave: 'Leave balances',
    training: 'Staff training',
    hiring: 'Job postings',
    payroll: 'Payroll from approved time',
    forms: 'T4, W-2 and ROE forms',
    invoices: 'Invoices from payroll',
    journals: 'Accounting journals',
    zapier: 'Zapier automation',
    quebec: 'Québec payroll',
    localTaxes: 'U.S. local taxes',
    breakRules: 'Break rules on each shift',
    missedBreaks: 'Flags for missed breaks',
    attestations: 'Employee attestations',
    approvals: 'Approval of time entries',
    auditLog: 'Audit log of finalized payrolls',
  },
  differentiators: {
    oneRecord: {
      title: 'One record from booking to payslip',
      body: 'The appointment, the shift, the clock-in and the pay belong to the same employee in the same system, so nothing is typed twice.',
    },
    website: {
      title: 'A website that takes bookings',
      body: 'Build your site section by section and put it on your own domain. Its services and free times are the ones that you manage.',
    },
    approvedTime: {
      title: 'Payroll from approved time',
      body: 'Managers settle hours during the week. Payroll starts from those hours and from approved leave.',
    },
    twoCountries: {
      title: 'Two countries, one routine',
      body: 'Employees in the supported Canadian and U.S. regions go through the same preview and the same finalize step.',
    },
    breaks: {
      title: 'Breaks that are planned',
      body: 'A shift carries a fixed, windowed or staggered break, and a missed one is flagged for review.',
    },
    ledger: {
      title: 'Your ledger stays yours',
      body: 'Payroll and revenue go to QuickBooks Online or Xero as balanced journals, in the accounts that you choose.',
    },
    selfService: {
      title: 'A workspace for each employee',
      body: 'Staff clock in, set their availability, ask for leave, swap shifts and take their training by themselves.',
    },
    clients: {
      title: 'Clients who come back',
      body: 'See who is overdue for a visit, and send them a campaign that you have previewed first.',
    },
  },
  contextBlock: {
    title: 'Who this is for',
    paragraphs: [
      'This guide is for service teams whose pay depends on shifts, tips and commission, and changes from one period to the next.',
      'If the hard part of your payday is finding out who worked when, Korvanta addresses that part.',
      'It finalizes payroll in Canada outside Québec, and in the U.S. states without an income tax on wages.',
      'It does not calculate local taxes or file for you, and garnishments are flat deductions without a workflow.',
      'If you need any of those, ask {{competitor}} about them and weigh its answer heavily.',
    ],
  },
  bridgeSection: {
    title: 'Why some teams use both',
    paragraphs: [
      'Changing how you schedule does not oblige you to change who runs your payroll.',
      'A team can plan shifts and approve time in Korvanta, then export the hours for its payroll provider.',
      'Ask {{competitor}} which file formats it accepts, and try one pay period before you commit.',
    ],
  },
  both: 'both Korvanta and {{competitor}}',
  exampleAttribution: 'Example quote from an invented {{role}}',
})
