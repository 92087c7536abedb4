/*
 * Describes the T4 page as one object of texts, links and structured data, and hands it to the
 * page component that the payroll pages share. The object is built once, when the module loads, so
 * a render computes nothing and passes the same reference again. The payroll sections look up
 * icons by name and use card titles as React keys, so an icon must be a key of their icon table
 * and titles must differ within a list. The closing call to action and the related links are
 * shared constants; an edit to those belongs in their own module.
 */
import { link } from '../landingRecords'
import { PayrollMarketingPage } from './PayrollMarketingPage'
import type { PayrollMarketingConfig } from './payrollMarketingConfig'
import { payrollMarketingClosingCta, payrollRelatedLinks } from './payrollMarketingConstants'
import { payrollProductSchema } from './payrollStructuredData'

/**
 * Site-relative address for the metadata and the structured data, where payrollProductSchema makes
 * it absolute. It must equal the path of the route: the product page test finds the page by that
 * path, then expects the canonical link and the first record's url to match it.
 */
const path = '/payroll/tools/t4'
const sharingTitle = 'T4 Generator for Canadian Year-End | Korvanta'

/**
 * The schema call returns two records in a fixed order: the application with an offer of 0.00 CAD,
 * then the breadcrumb Home, Payroll, T4 generator. Without namesProvider the application gets an
 * undefined provider. There is no nextSteps, so PayrollNextStepsSection renders nothing for this
 * config, and the single highlight still gets a grid of two columns.
 */
const t4Config: PayrollMarketingConfig = {
  meta: {
    title: 'T4 Generator – Canada Year-End Slips (PDF & XML) | Korvanta',
    description:
      'Generate a year’s T4 slips from finalized payroll, validate and issue them, and download PDFs and the XML file.',
    path,
    image: '/images/payroll-t4-preview.png',
    og: {
      title: sharingTitle,
      description: 'Make every employee’s T4 from the payroll that you already ran.',
    },
    twitter: { title: sharingTitle, description: 'Korvanta fills, validates and exports T4 slips.' },
  },
  schema: payrollProductSchema({
    name: 'Korvanta T4 Generator',
    path,
    crumb: 'T4 generator',
    currency: 'CAD',
    featureList: ['Slips from finalized payroll', 'Editable boxes', 'Validation', 'PDF and XML export', 'Audit trail'],
  }),
  hero: {
    badge: 'Year-end payroll',
    title: 'T4 slips from the payroll you already ran',
    subtitle: 'Generate the whole year’s slips at once, check them, and download what you need to file.',
    bullets: [
      'Boxes 14, 16, 18, 22, 24, 26, 40 and 44 are filled for you.',
      'Validate each slip before you issue it.',
      'Download the PDFs as one ZIP, and the year as XML.',
    ],
    primaryCta: link('Generate T4 slips', '/register'),
    secondaryCta: link('Get help with filings', '/contact'),
  },
  featuresHeading: 'Capabilities',
  featuresTitle: 'Year-end without the spreadsheet',
  features: [
    {
      icon: 'document',
      label: 'Prefill',
      title: 'Totals added up for you',
      description: 'Employment income, CPP, EI and tax come from the year’s finalized payroll.',
    },
    {
      icon: 'compliance',
      label: 'Compliance',
      title: 'Validation before issue',
      description: 'Run the checks on a slip, and see what needs correcting.',
    },
    {
      icon: 'timeline',
      label: 'Workflow',
      title: 'Draft, approved, issued',
      description: 'Each slip shows where it stands, and keeps a history of its changes.',
    },
  ],
  highlights: [
    {
      overline: 'Prefill accuracy',
      title: 'The same figures as the payslips',
      body: 'Slips are summed from finalized pay periods. If something was paid outside Korvanta, edit the box before you approve.',
    },
  ],
  stepsHeading: 'Process',
  stepsTitle: 'Three steps to your T4 slips',
  steps: [
    { title: 'Choose the tax year', description: 'Generate the slips of all employees in one go.' },
    {
      title: 'Review and validate',
      description: 'Open a slip, correct its boxes and run the checks.',
    },
    {
      title: 'Issue and download',
      description: 'Approve and issue the slips, then take the PDFs and the XML.',
    },
  ],
  callouts: [
    {
      icon: 'document',
      label: 'Connected tools',
      title: 'When someone leaves mid-year',
      body: 'Make their Record of Employment from the same payroll.',
      links: [link('Open ROE generator', '/payroll/tools/roe')],
    },
  ],
  faqTitle: 'T4 generator questions',
  faq: [
    {
      question: 'Does Korvanta file the slips with the CRA?',
      answer: 'No. It makes the PDFs and the XML file, and you file them.',
    },
    {
      question: 'Can I change a box by hand?',
      answer: 'Yes. Edit the slip’s boxes, then validate it again.',
    },
  ],
  cta: payrollMarketingClosingCta,
  secondaryLinks: payrollRelatedLinks,
}

export const T4ToolLandingPage = () => <PayrollMarketingPage config={t4Config} />
