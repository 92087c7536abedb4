/*
 * Supplies the wording of the U.S. payroll page and renders it through the shared payroll page
 * component. The names of the states that can be finalized are not typed here: the list and the
 * small print come from usCoverage, which reads the payroll code's own set, so page and set name
 * the same states. Everything is assembled at module load, and the component only passes the
 * finished object on. A feature card and a callout lead to the W-2 page, which links back here.
 */
import { link } from '../landingRecords'
import { PayrollMarketingPage } from './PayrollMarketingPage'
import type { PayrollMarketingConfig } from './payrollMarketingConfig'
import { payrollMarketingClosingCta, payrollRelatedLinks } from './payrollMarketingConstants'
import { payrollProductSchema } from './payrollStructuredData'
import { finalizeStates, usCoverageNotice } from './usCoverage'

/**
 * Goes into the metadata and, made absolute, into the application record and the last step of the
 * breadcrumb. The related links and a callout on the W-2 page repeat this address as a literal, so
 * a new path has to be entered there and in the route too.
 */
const path = '/payroll/usa'
/**
 * Used for both the Open Graph and the Twitter preview, so the two cannot drift apart; meta.title
 * is a separate, longer text.
 */
const sharingTitle = 'USA Payroll Software | Korvanta'

/**
 * The star after the state list in the last hero bullet refers to notice, whose lines begin with a
 * star, so neither should go without the other. The bullet and the notice follow
 * noIncomeTaxStates, but the words "nine states" in the descriptions, the feature list, the
 * callout and the FAQ are fixed text. If a tenth state joined the set, the list would grow by
 * itself while the count would have to be changed by hand. Setting namesProvider adds the Korvanta
 * organization to the application record as its provider.
 */
const usaConfig: PayrollMarketingConfig = {
  meta: {
    title: 'USA Payroll Calculator (Federal, FICA/Medicare, Supported State Finalize) | Korvanta',
    description:
      'U.S. payroll with federal tax, Social Security, Medicare, employer FUTA and SUTA, 401(k) deferrals and W-2 forms, finalized in nine states.',
    path,
    image: '/images/payroll-usa-preview.png',
    og: {
      title: sharingTitle,
      description: 'Turn approved hours into U.S. payslips and W-2 forms in the nine states without a wage income tax.',
    },
    twitter: {
      title: sharingTitle,
      description: 'Korvanta works out federal tax, FICA and employer unemployment taxes.',
    },
  },
  schema: payrollProductSchema({
    name: 'Korvanta USA Payroll',
    path,
    crumb: 'USA payroll',
    currency: 'USD',
    featureList: [
      'Federal income tax',
      'Social Security and Medicare',
      'Employer FUTA and SUTA',
      'Finalize in nine states',
      'Raw preview in other states',
      '401(k) deferrals',
      'PDF payslips',
      'W-2 forms',
    ],
    namesProvider: true,
  }),
  hero: {
    badge: 'Federal + FICA + employer unemployment',
    title: 'U.S. payroll for teams paid by the hour',
    subtitle:
      'Run the full payroll in the nine states that have no income tax on wages, from the hours that you approved.',
    bullets: [
      'Federal income tax, Social Security and Medicare.',
      'Employer FUTA and SUTA, reported and never taken from net pay.',
      '401(k) deferrals that stop at the annual limit.',
      `Finalize in ${finalizeStates}.*`,
    ],
    primaryCta: link('Run US payroll', '/register'),
    secondaryCta: link('See a live demo', '/contact'),
  },
  notice: usCoverageNotice,
  featuresHeading: 'Features',
  featuresTitle: 'From gross pay to the W-2',
  featuresIntro: 'Employee taxes and employer taxes are kept apart, so both figures are plain to read.',
  features: [
    {
      icon: 'compliance',
      label: 'Tax engine',
      title: 'Federal and FICA',
      description:
        'Federal income tax, Social Security and Medicare are withheld. FUTA and SUTA are shown as the employer’s cost.',
    },
    {
      icon: 'retirement',
      label: 'Enterprise Retirement (U.S. 401(k))',
      title: 'Plan defaults and elections',
      description:
        'Set the company’s plan once and override it for each employee. Contributions resume in the new year after reaching the limit.',
    },
    {
      icon: 'timeline',
      label: 'Workflow',
      title: 'Hours and PTO included',
      description: 'Approved time, leave and shift premiums are in the preview when you open it.',
    },
    {
      icon: 'document',
      label: 'Exports',
      title: 'Files for the books and for year-end',
      description: 'Export payroll as PDF, CSV or Excel, and make W-2 forms from it.',
      link: link('Open the W-2 generator', '/payroll/tools/w2'),
    },
  ],
  highlights: [
    {
      overline: 'Preview',
      title: 'See it before it counts',
      body: 'Every run begins as a preview.',
      points: [
        'Adjust earnings and deductions, and see net pay follow.',
        'A state that cannot be finalized is flagged with a warning.',
      ],
    },
    {
      overline: 'Delivery',
      title: 'Payslips in the portal',
      body: 'Finalizing stores a payslip for the employee.',
      points: ['Send an email notice that it is ready.', 'Employees download the PDF themselves.'],
      links: [link('See employee portal', '/payslips')],
    },
  ],
  stepsHeading: 'Process',
  stepsTitle: 'A pay run in three steps',
  stepsIntro: 'Each period starts fresh, and is stored as its own snapshot.',
  steps: [
    {
      title: 'Choose the employee and the period',
      description: 'The state and rate come from the employee’s profile.',
    },
    {
      title: 'Review the preview',
      description: 'Check withholding, 401(k) deferrals and employer taxes.',
    },
    { title: 'Finalize and send', description: 'Store the payslip and let the employee know.' },
  ],
  callouts: [
    {
      icon: 'compliance',
      label: 'Limitations',
      title: 'What is handled outside',
      body: 'Local and city taxes, WA PFML and WA Cares are not calculated. Garnishments are flat deductions without a workflow. Outside the nine states, finalize is blocked.',
    },
    {
      icon: 'document',
      label: 'Year-end filing',
      title: 'W-2 forms from the same figures',
      body: 'Prefill each form from finalized payroll, and download the PDFs and the EFW2 file.',
      links: [link('Generate W-2s', '/payroll/tools/w2')],
    },
  ],
  faqTitle: 'US payroll questions',
  faqIntro: 'Check these before you move your payroll.',
  faq: [
    {
      question: 'What if my state is not one of the nine?',
      answer:
        'You can run a raw preview, which shows warnings. Finalize is blocked, so you will need another way to run that payroll.',
    },
    {
      question: 'Are FUTA and SUTA deducted from employees?',
      answer: 'No. They are the employer’s taxes: Korvanta reports them and never takes them from net pay.',
    },
    {
      question: 'Does Korvanta file or deposit taxes?',
      answer: 'No. It calculates the amounts and prepares the forms. Deposits and filings are yours to make.',
    },
  ],
  cta: payrollMarketingClosingCta,
  secondaryLinks: payrollRelatedLinks,
}

/**
 * The config stays outside the component, so rendering again neither rebuilds the structured data
 * nor gives the page a new object.
 */
export const UsaPayrollLandingPage = () => <PayrollMarketingPage config={usaConfig} />
