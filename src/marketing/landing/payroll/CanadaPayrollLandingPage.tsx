/*
 * Supplies the wording, links and search metadata of the Canadian payroll page and hands them to
 * the shared payroll layout. All of it sits in one constant that is built once, when the module
 * loads, including the structured data that payrollProductSchema returns. The layout then decides
 * the order of the blocks, so moving a field inside the record does not move anything on the page.
 * The closing call to action and the related links come from shared constants, and a change to
 * those reaches the other payroll pages too.
 */
import { link } from '../landingRecords'
import { PayrollMarketingPage } from './PayrollMarketingPage'
import type { PayrollMarketingConfig } from './payrollMarketingConfig'
import { payrollMarketingClosingCta, payrollRelatedLinks } from './payrollMarketingConstants'
import { payrollProductSchema } from './payrollStructuredData'

/**
 * Used for both the page metadata and the structured data, so the two name the same address. The
 * payroll overview and the payslip page link here with the path written out, and those links must
 * be changed by hand if this value changes.
 */
const path = '/payroll/canada'
/**
 * The shorter title for shared links, used by both the og and twitter records. The title in meta
 * is separate and longer, so a change of wording may be needed in both places.
 */
const sharingTitle = 'Canada Payroll Software | Korvanta'

/**
 * The exclusion of Québec is stated in five places: the meta description, the twitter description,
 * the hero subtitle, the notice and the first FAQ answer. Change them together, or the page
 * contradicts itself. The steps title says three, which must match the number of entries in steps.
 * The faq entries are used twice by the layout, once as visible questions and once as structured
 * data, so an edited answer changes both. Links to the ROE and payslip pages repeat the paths that
 * those pages define for themselves.
 */
const canadaConfig: PayrollMarketingConfig = {
  meta: {
    title: 'Canada Payroll Calculator & Software (CPP, EI, BPA) | Korvanta',
    description:
      'Canadian payroll outside Québec: CPP, EI, the basic personal amount, federal and provincial tax, vacation pay, T4 slips and ROEs.',
    path,
    image: '/images/payroll-canada-preview.png',
    og: {
      title: sharingTitle,
      description: 'Turn approved hours into Canadian payslips, T4 slips and Records of Employment.',
    },
    twitter: {
      title: sharingTitle,
      description: 'Korvanta works out CPP, EI and income tax for every province except Québec.',
    },
  },
  schema: payrollProductSchema({
    name: 'Korvanta Canada Payroll',
    path,
    crumb: 'Canada payroll',
    currency: 'CAD',
    featureList: [
      'CPP and EI with exemptions',
      'Basic personal amount tracking',
      'Federal and provincial income tax',
      'Vacation pay',
      'PDF payslips',
      'T4 and ROE forms',
    ],
    namesProvider: true,
  }),
  hero: {
    badge: 'CPP, EI, BPA tracking',
    title: 'Canadian payroll, worked out from your schedule',
    subtitle:
      'For every province except Québec: statutory deductions, vacation pay and payslips from the hours that you approved.',
    bullets: [
      'CPP and EI, with exemptions and year-to-date ceilings.',
      'Federal and provincial tax with the basic personal amount.',
      'Vacation pay and statutory holiday pay.',
    ],
    primaryCta: link('Run Canadian payroll', '/register'),
    secondaryCta: link('Book a walkthrough', '/contact'),
  },
  notice:
    'Québec payroll is not supported. Provincial programs such as health premiums and workers’ compensation remittances stay outside the payroll engine.',
  featuresHeading: 'Features',
  featuresTitle: 'The deductions, the slips and the trail',
  featuresIntro: 'What a Canadian pay run needs, beside the schedule that it comes from.',
  features: [
    {
      icon: 'compliance',
      label: 'Compliance',
      title: 'Statutory deductions',
      description: 'CPP, EI and income tax follow each employee’s province, exemptions and year-to-date totals.',
    },
    {
      icon: 'document',
      label: 'Payslips',
      title: 'A PDF for each pay period',
      description: 'Payslips list earnings, deductions and net pay, and wait for the employee in the portal.',
      link: link('See the payslip portal', '/payslips'),
    },
    {
      icon: 'timeline',
      label: 'Workflow',
      title: 'Time and leave included',
      description: 'Approved hours and paid or unpaid leave are in the preview when you open it.',
    },
  ],
  highlights: [
    {
      overline: 'Preview and finalize',
      title: 'Check every line first',
      body: 'Nothing is final until you say so.',
      points: [
        'See gross pay, deductions and net pay.',
        'Add union dues, RRSP contributions or a reimbursement.',
        'Finalize, and the period is stored as it was.',
      ],
      links: [link('View payroll workflow', '/payroll/usa')],
    },
    {
      overline: 'Exports',
      title: 'Files for your accountant',
      body: 'Finalized payroll leaves in the form that you need.',
      points: ['PDF, CSV and Excel files.', 'Journals for QuickBooks and Xero.'],
      links: [link('Generate T4 slips', '/payroll/tools/t4'), link('Create ROEs', '/payroll/tools/roe')],
    },
  ],
  stepsHeading: 'Process',
  stepsTitle: 'A pay run in three steps',
  stepsIntro: 'The same steps whether you pay weekly, every two weeks or monthly.',
  steps: [
    {
      title: 'Choose the employee and the period',
      description: 'The province and rate come from the employee’s profile.',
    },
    {
      title: 'Review the preview',
      description: 'Adjust earnings and deductions, and see net pay follow.',
    },
    { title: 'Finalize and send', description: 'Store the payslip and let the employee know.' },
  ],
  callouts: [
    {
      icon: 'compliance',
      label: 'Employee access',
      title: 'Payslips without asking',
      body: 'Employees sign in and download their own payslips.',
      links: [link('See the portal', '/payslips')],
    },
    {
      icon: 'document',
      label: 'Year-end filings',
      title: 'T4 slips and ROEs',
      body: 'Both forms draw on the payroll that you finalized.',
      links: [link('Open the T4 generator', '/payroll/tools/t4'), link('Open the ROE generator', '/payroll/tools/roe')],
    },
  ],
  faqTitle: 'Canadian payroll questions',
  faqIntro: 'Where the engine’s work begins and ends.',
  faq: [
    {
      question: 'Which provinces are covered?',
      answer: 'Every province except Québec. QPP and RQAP are not supported.',
    },
    {
      question: 'What if an employee is exempt from CPP or EI?',
      answer: 'Mark the exemption on their profile, and that deduction is left out.',
    },
    {
      question: 'Does Korvanta remit to the CRA?',
      answer: 'No. It shows the amounts, and you remit them as you do today.',
    },
  ],
  cta: payrollMarketingClosingCta,
  secondaryLinks: payrollRelatedLinks,
}

/**
 * Takes no props, so it can be rendered without knowing about the config. The same config object
 * is passed on every render because it lives outside the component.
 */
export const CanadaPayrollLandingPage = () => <PayrollMarketingPage config={canadaConfig} />
