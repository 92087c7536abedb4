/*
 * Supplies the content of the payroll overview page, which leads on to the country pages, the form
 * tools, the payslip portal and the docs. Most of it is literal text, but the coverage notice, the
 * list of states, the docs path and the closing links come from shared modules, so that those
 * facts are kept in one place. Everything is put together once, when the module loads, and then
 * passed unchanged to the shared payroll layout. Unlike the country and tool pages, it builds its
 * main structured data record here instead of calling payrollProductSchema.
 */
import { publicWebUrl } from '@/core/hosts/origins'
import { korvantaOrganization, offer, schemaRecord } from '../../shared/blocks/structuredData'
import { link } from '../landingRecords'
import { PayrollMarketingPage } from './PayrollMarketingPage'
import type { PayrollMarketingConfig } from './payrollMarketingConfig'
import { payrollDocsPath, payrollMarketingClosingCta, payrollRelatedLinks } from './payrollMarketingConstants'
import { payrollBreadcrumbTrail } from './payrollStructuredData'
import { finalizeStates, usCoverageNotice } from './usCoverage'

/**
 * Goes into the metadata as a bare path and into the structured data through publicWebUrl, which
 * is given the path to build the record's url. Both follow a change made here. The breadcrumb
 * trail is called without arguments, so it does not receive this value and has to be checked
 * separately. Sibling paths such as '/payroll/canada' and '/payslips' are written out in the links
 * below and do not depend on this constant.
 */
const path = '/payroll'
/**
 * Used for the og record alone. The twitter record has a title of its own, and meta.title is a
 * third wording, so renaming the page means looking at all three. The Canadian, payslip and ROE
 * pages differ here: they use one sharing title for both og and twitter.
 */
const sharingTitle = 'Payroll for Canada and the U.S. | Korvanta'

/**
 * The states where payroll can be finalized are inserted from finalizeStates in a highlight and in
 * an FAQ answer, but their number is typed as nine in the meta description and in a hero bullet.
 * When the list changes, those two need editing by hand. The inserted text must read well both in
 * mid-sentence, after 'finalize in', and at the start of the answer. The steps title says six,
 * matching the six entries. The related links are spread after the three links specific to this
 * page, so they come last in the array.
 */
const overviewConfig: PayrollMarketingConfig = {
  meta: {
    title: 'Payroll Software & Payslip Automation | Korvanta',
    description:
      'Payroll for service businesses in Canada outside Québec and in nine U.S. states: from approved hours to payslips, year-end forms and accounting exports.',
    path,
    image: '/images/payroll-overview.png',
    og: {
      title: sharingTitle,
      description: 'Approved hours become payslips, year-end forms and accounting exports in one workspace.',
    },
    twitter: {
      title: 'Korvanta Payroll Overview',
      description: 'See what Korvanta payroll covers in Canada and the U.S., and what it leaves to you.',
    },
  },
  schema: [
    schemaRecord('WebApplication', {
      name: 'Korvanta Payroll',
      applicationCategory: 'FinanceApplication',
      operatingSystem: 'Web',
      url: publicWebUrl(path),
      description:
        'Payroll calculations, payslips and year-end forms for service businesses in Canada and the United States.',
      provider: korvantaOrganization,
      offers: offer('0.00', 'USD'),
      areaServed: ['CA', 'US'],
    }),
    payrollBreadcrumbTrail(),
  ],
  hero: {
    badge: 'Scheduling + payroll + docs',
    title: 'Payroll that starts from the hours you approved',
    subtitle:
      'Shifts, time entries and leave are already in Korvanta. Preview the pay period, finalize it, and the payslips are ready.',
    bullets: [
      'Approved time and leave load into each pay run.',
      'Canadian payroll with CPP, EI and provincial tax, outside Québec.',
      'U.S. payroll with federal tax and FICA, finalized in nine states.*',
      'Payslips for employees, and T4, ROE and W-2 forms for you.',
      'Exports to QuickBooks, Xero, PDF, CSV and Excel.',
    ],
    primaryCta: link('See payroll workspace', '/register'),
    secondaryCta: link('Read the docs', payrollDocsPath),
  },
  notice: usCoverageNotice,
  featuresHeading: 'Platform',
  featuresTitle: 'One workspace, from the shift to the slip',
  featuresIntro:
    'Korvanta calculates and documents payroll. Paying employees and remitting taxes stay with you and your bank.',
  features: [
    {
      icon: 'timeline',
      label: 'Workflow',
      title: 'No hours to retype',
      description:
        'A pay run reads the employee’s profile, approved time and approved leave. You adjust what is different this period.',
      link: link('Tour the platform', '/features'),
    },
    {
      icon: 'compliance',
      label: 'Compliance',
      title: 'Deductions by region',
      description:
        'Federal and provincial tax, CPP and EI in Canada; federal tax, Social Security and Medicare in the U.S.',
      link: link('See regional calculators', '/payroll/canada'),
    },
    {
      icon: 'retirement',
      label: 'Enterprise Retirement (U.S. 401(k))',
      title: 'One plan, with room for elections',
      description:
        'Set company defaults and let employees differ. Deferrals stop at the annual limit and appear on the W-2 as Box 12D.',
      link: link('Review U.S. payroll coverage', '/payroll/usa'),
    },
    {
      icon: 'document',
      label: 'Documents',
      title: 'Payslips that employees fetch themselves',
      description: 'Each finalized period leaves a PDF payslip in the employee’s portal.',
      link: link('Open the payslip portal', '/payslips'),
    },
  ],
  highlights: [
    {
      overline: 'Coverage at a glance',
      title: 'Where you can run it',
      body: 'Check your region first.',
      points: [
        'Canada: every province except Québec.',
        `United States: finalize in ${finalizeStates}.`,
        'Other states: raw preview with warnings; finalize is blocked.',
      ],
    },
    {
      overline: 'Documented flows',
      title: 'What it fills in for you',
      body: 'Year-end forms and events come from finalized payroll.',
      points: [
        'T4 boxes 14, 16, 18, 22, 24, 26, 40 and 44.',
        'W-2 wages and taxes, with Box 12D for 401(k) deferrals.',
        'The payroll.finalized and payroll.details events for Zapier.',
      ],
    },
    {
      overline: 'Employee experience',
      title: 'What your team sees',
      body: 'Fewer questions reach the office.',
      points: [
        'An email notice when you say that a payslip is ready.',
        'Their own payslips, by month or by date.',
        'A PDF of each, at any time.',
      ],
    },
  ],
  stepsHeading: 'How payroll runs inside Korvanta',
  stepsTitle: 'Six steps, every pay period',
  stepsIntro: 'The first is done once. The others take as long as you need to check the figures.',
  steps: [
    {
      title: 'Set up employees',
      description: 'Enter each person’s rate, region and recurring deductions.',
    },
    {
      title: 'Approve time and leave',
      description: 'Review clock records and leave requests for the period.',
    },
    {
      title: 'Load the preview',
      description: 'Korvanta works out gross pay, deductions and net pay.',
    },
    {
      title: 'Adjust',
      description: 'Add a bonus, tips or a reimbursement, and change deductions where needed.',
    },
    {
      title: 'Finalize',
      description: 'The period is stored as its own snapshot, with a record of who finalized it.',
    },
    {
      title: 'Send and export',
      description: 'Tell employees that payslips are ready, and pass the figures to your books.',
    },
  ],
  callouts: [
    {
      icon: 'compliance',
      label: 'Coverage & limits',
      title: 'What Korvanta leaves to you',
      body: 'Québec payroll is not supported. Garnishments are flat deductions without a workflow. Employer FUTA and SUTA are reported and never deducted from an employee’s pay.',
    },
    {
      icon: 'analytics',
      label: 'Insights',
      title: 'Labor cost beside revenue',
      body: 'See what your hours cost, and whether leave and time are ready for the next pay run.',
      links: [
        link('Open analytics tour', '/marketing/analytics-dashboard'),
        link('Read payroll help guides', payrollDocsPath),
      ],
    },
    {
      icon: 'schedule',
      label: 'Payroll-ready time data',
      title: 'Hours that were checked once',
      body: 'Clock records carry their breaks and their approver, so payroll starts from time that a manager has already seen.',
    },
  ],
  nextSteps: {
    overline: 'Next steps',
    title: 'Choose where to go next',
    description: 'Look at the plans, your country’s details or the forms.',
    links: [
      {
        label: 'Compare pricing plans',
        description: 'See which plan fits the size of your team.',
        href: '/pricing',
        cta: 'See pricing',
      },
      {
        label: 'Start a Canadian payroll run',
        description: 'Read how CPP, EI and tax are worked out.',
        href: '/payroll/canada',
        cta: 'Canada payroll',
      },
      {
        label: 'Open the docs',
        description: 'Check the coverage for your region in full.',
        href: payrollDocsPath,
        cta: 'Read docs',
      },
      {
        label: 'Download ROE/T4/W-2 templates',
        description: 'See how the forms are filled from your payroll.',
        href: '/payroll/tools/t4',
        cta: 'See tools',
      },
    ],
  },
  faqTitle: 'Payroll overview questions',
  faq: [
    {
      question: 'Does Korvanta pay my employees?',
      answer:
        'No. It calculates payroll and produces payslips and exports. Payments and tax remittances are made outside it.',
    },
    {
      question: 'Which U.S. states can I finalize payroll in?',
      answer: `${finalizeStates}. Every other state runs in raw preview, which shows warnings and blocks finalize.`,
    },
    {
      question: 'Can I run payroll in Québec?',
      answer: 'No. Québec payroll, with QPP and RQAP, is not supported.',
    },
    {
      question: 'Can I correct a period after finalizing it?',
      answer: 'Yes. Finalize it again: exports use the latest version, and the audit shows who overwrote it.',
    },
  ],
  cta: payrollMarketingClosingCta,
  secondaryLinks: [
    link('Docs: payroll preview', payrollDocsPath),
    link('Compare: Korvanta vs Gusto', '/compare/gusto'),
    link('Compare: Korvanta vs ADP', '/compare/adp'),
    ...payrollRelatedLinks,
  ],
}

/**
 * Hands the finished config to the layout and adds nothing of its own. Of the page configs built
 * on this layout here, this is the one that fills nextSteps, so a change to that section shows up
 * on this page first. Its four links each give their own cta, which means the fallback button name
 * is not used. Two FAQ answers and one callout repeat limits that the highlights also state, so
 * check them together when coverage changes.
 */
export const PayrollOverviewLandingPage = () => <PayrollMarketingPage config={overviewConfig} />
