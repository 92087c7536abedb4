/*
 * Holds the English text of the documentation page, from metadata and quick links to the guides,
 * integrations, FAQ, change log and footer. Parts that other code can address by name are keyed
 * objects, such as the quick links, the integrations and the two accounting guides. Running
 * content is kept in ordered lists, such as cards, steps and questions. The QuickBooks and Xero
 * guides share one shape: labels, a summary, and sections that each pair a heading with its items.
 * Several sentences refer to other parts of the same object, so a change in one place often needs
 * a matching one elsewhere.
 */
import { section } from '../../section'

/**
 * Step numbers are typed into the guide headings, and each quickLinkDescription states the total:
 * ten for QuickBooks, nine for Xero, with “Before you begin” not counted. Adding a step means
 * renumbering the later headings and changing that total. The quick link userGuides belongs to the
 * branch named productGuides. The Zapier question stands in both faq.items and faq.schema, so edit
 * both copies. “Lock exports before” takes the first open day: with books closed through the 31st,
 * enter the 1st. In footer.helpText, keep the supportLink and supportEmail tags paired around
 * their words.
 */
export const docsPageTexts = section('landing.docsPage', {
  meta: {
    title: 'Korvanta Documentation | Guides and Integrations',
    description:
      'Set up Korvanta step by step: booking, scheduling, payroll, your website, and the QuickBooks, Xero and Zapier integrations.',
    og: { title: 'Korvanta Documentation', description: 'Guides for setting up and running Korvanta.' },
  },
  hero: {
    eyebrow: 'Documentation',
    title: ['Set up Korvanta,', 'one step at a time.'],
    subtitle: 'Short guides for your first week, for each part of the product and for your accounting system.',
    primaryCta: { label: 'Find a guide' },
    secondaryCta: { label: 'API roadmap' },
    badge: { overline: 'Guides', title: 'From the first service to the first payroll' },
    mediaAlt: 'The steps from a booking to its follow-up',
  },
  quickLinks: {
    eyebrow: 'Quick links',
    title: 'Go straight to what you need',
    subtitle: 'Each card leads to a section of this page.',
    ctaLabel: 'Open section',
    items: {
      gettingStarted: { label: 'Getting started', description: 'Your company, your team and your first booking.' },
      userGuides: { label: 'User guides', description: 'The everyday steps in each part of the product.' },
      apiReference: { label: 'API reference', description: 'What is planned for the public API and single sign-on.' },
      integrations: { label: 'Integrations', description: 'What connects today, and what is still to come.' },
      faq: { label: 'FAQ', description: 'Short answers to the questions that come up first.' },
      changelog: { label: 'Change log', description: 'What each release brought.' },
    },
  },
  search: { title: 'Search the docs', placeholder: 'Search guides and topics', commonTopicsLabel: 'Common topics:' },
  gettingStarted: {
    title: 'Getting started',
    cards: [
      {
        title: 'Set up your company',
        items: [
          'Create your account and confirm the sign-in code.',
          'Fill in the company profile.',
          'Add a department for each location or team.',
          'Connect with Stripe in the Stripe Hub to take card payments.',
        ],
      },
      {
        title: 'Bring in your team',
        items: [
          'Add each employee, with a department and an hourly rate.',
          'Choose who may manage shifts, onboarding and payroll.',
          'Ask everybody to set their availability.',
        ],
      },
      {
        title: 'Take your first booking',
        items: [
          'Create a service with its duration and price.',
          'Assign it to the people who provide it.',
          'Open the hours that clients can book, under “Employee Availability”.',
          'Publish your website.',
          'Open it as a client would, and book.',
        ],
      },
    ],
  },
  productGuides: {
    title: 'User guides',
    cards: [
      {
        title: 'Website builder',
        highlights: [
          'Start from a template or an empty page.',
          'Add sections, and edit them in the inspector.',
          'Set each page’s title and description for search engines.',
          'Your edits stay a draft until you publish.',
          'Your site’s address is under “Public URL” in the website manager.',
        ],
      },
      {
        title: 'Booking and checkout',
        highlights: [
          'Offer one-to-one or group services.',
          'Add packages, add-ons and coupons.',
          'Choose whether clients pay online.',
          'Set the cancellation policy.',
          'Collect payments and make refunds from the bookings table.',
        ],
      },
      {
        title: 'Scheduling',
        highlights: [
          'Plan shifts on the calendar, or from templates.',
          'Give a shift a fixed, windowed or staggered break.',
          'Review the planner’s suggestions before applying them.',
          'Approve the swaps that employees agree on.',
        ],
      },
      {
        title: 'Time and leave',
        highlights: [
          'Employees clock in and out in My Time.',
          'Approve, correct or reject each time entry.',
          'Define leave types and how they accrue.',
          'Decide requests with the balance in view.',
        ],
      },
      {
        title: 'Payroll',
        highlights: [
          'Choose an employee and a pay period.',
          'Add tips, commission and premiums.',
          'Read the preview, then finalize.',
          'Prepare T4, W-2 and ROE forms from finalized payrolls.',
        ],
      },
      {
        title: 'Campaigns and analytics',
        highlights: [
          'Pick a campaign, such as win-back or anniversary.',
          'Preview who would receive it.',
          'Try it as a dry run.',
          'Send to the selected clients, or to all.',
          'Follow segments and churn risk in client analytics.',
        ],
      },
    ],
  },
  apiReference: {
    title: 'API reference',
    tableHeaders: { category: 'Category', method: 'Method', path: 'Path', summary: 'Summary' },
    tip: 'Treat an API key like a password, and revoke any that you no longer use.',
    comingSoon: 'Public API and SSO documentation will be published closer to launch.',
  },
  integrations: {
    title: 'Integrations',
    description:
      'Zapier, QuickBooks and Xero carry bookings, shifts, time-clock events, payroll and revenue into your other tools. Stripe and your own domain are connected in the settings and the website manager.',
    statusLabels: { available: 'Available', beta: 'Beta', comingSoon: 'Coming soon' },
    items: {
      zapier: {
        name: 'Zapier',
        details:
          'Send events such as a new booking or a finalized payroll to your Zaps, and let them create bookings and attach documents.',
      },
      accounting: {
        name: 'QuickBooks Online and Xero',
        details: 'Post payroll and revenue as balanced journals, to the accounts that you choose.',
      },
      calendar: { name: 'Google Calendar', details: 'Employees connect their own calendar from their workspace.' },
      api: { name: 'Public API', details: 'Not available yet. Until it is, Zapier is the way to automate.' },
      singleSignOn: {
        name: 'Single sign-on',
        details: 'Not available yet. Staff sign in with a password and a one-time code.',
      },
      regions: {
        name: 'Payroll for further regions',
        details: 'Not available yet. Approved hours can be exported for another payroll provider.',
      },
    },
  },
  faq: {
    title: 'Frequently asked questions',
    items: [
      {
        question: 'Can I use my own domain?',
        answer:
          'Yes. Add one TXT and one CNAME record, automatically or by hand, and a certificate is issued once they are verified.',
      },
      {
        question: 'Where can Korvanta finalize payroll?',
        answer:
          'In Canada outside Québec, and in the U.S. states that have no income tax on wages. Payroll coverage, above, lists them.',
      },
      {
        question: 'Do I have to take payment online?',
        answer: 'No. Clients can book without paying, and you collect at the visit or send a payment link.',
      },
      { question: 'Do I need Zapier for QuickBooks or Xero?', answer: 'No. Both accounting exports are built in.' },
    ],
    schema: [
      {
        question: 'What does the Korvanta documentation cover?',
        answer:
          'Getting started, guides to each part of the product, payroll coverage, and connecting QuickBooks Online or Xero.',
      },
      { question: 'Do I need Zapier for QuickBooks or Xero?', answer: 'No. Both accounting exports are built in.' },
      {
        question: 'Does Korvanta have a public API?',
        answer: 'Not yet. Automations are built with Zapier keys and event hooks.',
      },
    ],
  },
  changelog: {
    title: 'Change log',
    releases: {
      accounting: [
        'Payroll and revenue journals for QuickBooks Online and Xero.',
        'Invoices built from finalized payroll.',
        'Job postings, with scanned résumé uploads.',
      ],
      websites: [
        'Custom domains with automatic certificates.',
        'Checkpoints in the website builder.',
        'E-mail campaigns with preview and dry run.',
      ],
      foundation: [
        'Online booking and checkout.',
        'Shifts, time tracking and leave.',
        'Payroll for Canada and the United States.',
      ],
    },
  },
  accountingGuides: {
    title: 'Accounting guides',
    subtitle: 'Connect your ledger once, and check the first journal before you post it.',
    guides: {
      quickbooks: {
        eyebrow: 'QuickBooks Online',
        title: 'QuickBooks onboarding',
        summary: 'Connect your company, map its accounts, and post payroll and revenue.',
        quickLinkLabel: 'QuickBooks onboarding',
        quickLinkDescription: 'Ten steps from connecting to your first journal.',
        sections: [
          {
            heading: 'Before you begin',
            items: [
              'A QuickBooks Online company to which you may connect apps.',
              'A Korvanta manager account that may manage integrations.',
              'One saved payroll to try the export with.',
            ],
          },
          {
            heading: '1. Connect',
            items: [
              'Open Settings, choose “Integration activity”, then QuickBooks, and start the connection.',
              'Approve it in QuickBooks. The tab then shows “Connected” and your company’s name.',
            ],
          },
          {
            heading: '2. Choose a preset',
            items: [
              'Pick the preset nearest to your industry.',
              'A preset changes no data. It only suggests what kind of account fits each row.',
            ],
          },
          {
            heading: '3. Map the payroll accounts',
            items: [
              'Choose expense accounts for wages, vacation, tips and commission.',
              'Choose liability accounts for income tax, and for CPP and EI or FICA and Medicare.',
              'Choose the bank account from which net pay is paid.',
            ],
          },
          {
            heading: '4. Map the revenue accounts',
            items: [
              'Choose income accounts for services and products.',
              'Choose liability accounts for sales tax collected and tips payable.',
            ],
          },
          {
            heading: '5. Set the default references',
            items: ['Choose the Class, Location, Item and Customer to use when an export has none of its own.'],
          },
          {
            heading: '6. Map your departments',
            items: [
              'Give each department a Class, a Location or both.',
              'Clear both to remove a department’s mapping.',
            ],
          },
          {
            heading: '7. Protect closed periods',
            items: [
              'Set “Lock exports before” to the day after your last closed period.',
              'Allow backdated exports only when your accountant asks for it.',
            ],
          },
          {
            heading: '8. Check and preview',
            items: [
              '“Mapping status” names every category that still lacks an account.',
              'Choose “Preview payroll journal” and enter a payroll’s ID to see its debits and credits.',
            ],
          },
          {
            heading: '9. Export',
            items: ['Sync a saved payroll from the payroll page.', 'Export revenue from Analytics.'],
          },
          {
            heading: '10. Confirm the result',
            items: [
              'Find the journal in QuickBooks and compare it with the preview.',
              'If it is missing, look at the integration activity in Settings for the reason.',
            ],
          },
        ],
        ctaLabel: 'Open QuickBooks settings',
      },
      xero: {
        eyebrow: 'Xero',
        title: 'Xero onboarding',
        summary: 'Connect your organization, map accounts and tracking, and post payroll and revenue.',
        quickLinkLabel: 'Xero onboarding',
        quickLinkDescription: 'Nine steps from connecting to your first journal.',
        sections: [
          {
            heading: 'Before you begin',
            items: [
              'A Xero organization to which you may connect apps.',
              'A Korvanta manager account that may manage integrations.',
              'Tracking categories in Xero, if you want costs by department.',
            ],
          },
          {
            heading: '1. Connect',
            items: [
              'Open Settings, choose “Integration activity”, then Xero, then “Connect Xero”.',
              'Approve it in Xero. The tab then shows “Connected” and your organization’s name.',
            ],
          },
          {
            heading: '2. Choose a preset',
            items: [
              'Pick the preset nearest to your industry.',
              'A preset changes no data. It only suggests what kind of account fits each row.',
            ],
          },
          {
            heading: '3. Map the payroll accounts',
            items: [
              'Choose expense accounts for wages, vacation, tips and commission.',
              'Choose accounts for each tax that you withhold, and for net pay.',
            ],
          },
          {
            heading: '4. Map the revenue accounts',
            items: [
              'Choose income accounts for services and products.',
              'Choose liability accounts for sales tax collected and tips payable.',
            ],
          },
          {
            heading: '5. Map your departments',
            items: ['Give each department a tracking category and one of its options.'],
          },
          {
            heading: '6. Set the defaults',
            items: [
              'Choose the tracking to use when an export has none of its own.',
              'Set “Lock exports before” to keep exports out of closed periods.',
            ],
          },
          {
            heading: '7. Check and preview',
            items: [
              '“Mapping status” names every category that still lacks an account.',
              'Choose “Preview payroll journal” and enter a payroll’s ID to see its debits and credits.',
            ],
          },
          {
            heading: '8. Export',
            items: ['Choose “Sync to Xero” on a saved payroll.', 'Export revenue from Analytics.'],
          },
          {
            heading: '9. Confirm the result',
            items: [
              'Find the journal in Xero and compare it with the preview.',
              'If it is missing, look at the integration activity in Settings for the reason.',
            ],
          },
        ],
        ctaLabel: 'Open Xero settings',
      },
    },
  },
  footer: {
    helpText:
      'Need more help? Visit the <supportLink>Help Center</supportLink> or write to <supportEmail>{{email}}</supportEmail>.',
    links: { status: 'Status', privacy: 'Privacy', terms: 'Terms' },
  },
})
