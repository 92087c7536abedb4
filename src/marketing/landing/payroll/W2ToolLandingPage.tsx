/*
 * Holds the content of the W-2 page and passes it to the shared payroll page component. The data
 * flows one way: constants and the schema helper fill the config at module load, and the component
 * hands it over unchanged. Sections are chosen by what the config contains, because the payroll
 * sections render nothing for a list that is absent or empty. To drop a section, it is therefore
 * enough to remove its list here.
 */
import { link } from '../landingRecords'
import { PayrollMarketingPage } from './PayrollMarketingPage'
import type { PayrollMarketingConfig } from './payrollMarketingConfig'
import { payrollMarketingClosingCta, payrollRelatedLinks } from './payrollMarketingConstants'
import { payrollProductSchema } from './payrollStructuredData'

/**
 * One constant feeds the metadata, the application's url and the breadcrumb, so these three agree.
 * The U.S. payroll page links here from a feature and from a callout, and the related links do so
 * as well, each with the address written out; they must change together with this value and the
 * route.
 */
const path = '/payroll/tools/w2'
const sharingTitle = 'W-2 Generator for U.S. Year-End | Korvanta'

/**
 * The application record carries an offer of 0.00 USD and comes before the breadcrumb, whose last
 * step is "W-2 generator"; the product page test checks that order. The faq list matters to that
 * test too, which expects an FAQPage record after these two. The three steps are numbered 1 to 3
 * from their place in the array, so moving one renumbers it.
 */
const w2Config: PayrollMarketingConfig = {
  meta: {
    title: 'W-2 Generator – US Year-End (IRS Fillable PDF & EFW2) | Korvanta',
    description:
      'Prefill W-2 forms from finalized payroll, edit state and locality rows, and download PDFs and the EFW2 file.',
    path,
    image: '/images/payroll-w2-preview.png',
    og: {
      title: sharingTitle,
      description: 'Make each employee’s W-2 from the payroll that you already ran.',
    },
    twitter: {
      title: sharingTitle,
      description: 'Korvanta prefills W-2 forms and exports them as PDF and EFW2.',
    },
  },
  schema: payrollProductSchema({
    name: 'Korvanta W-2 Generator',
    path,
    crumb: 'W-2 generator',
    currency: 'USD',
    featureList: [
      'Forms from finalized payroll',
      'Box 12D for 401(k) deferrals',
      'State and locality rows',
      'PDF and EFW2 export',
      'Audit trail',
    ],
  }),
  hero: {
    badge: 'Year-end payroll',
    title: 'W-2 forms, prefilled from your payroll',
    subtitle: 'Check each employee’s figures, approve the form, and download the year in one go.',
    bullets: [
      'Wages and withheld taxes are filled for you.',
      '401(k) deferrals appear as Box 12D.',
      'Download the PDFs as one ZIP, and the year as an EFW2 file.',
    ],
    primaryCta: link('Generate W-2 forms', '/register'),
    secondaryCta: link('Request onboarding', '/contact'),
  },
  featuresHeading: 'Capabilities',
  featuresTitle: 'The year’s figures in the right boxes',
  features: [
    {
      icon: 'document',
      label: 'Prefill',
      title: 'See the totals first',
      description: 'Look at an employee’s prefilled figures, then create the form from them.',
    },
    {
      icon: 'compliance',
      label: 'Compliance',
      title: 'Approved, then issued',
      description: 'Each form moves through approval and keeps a history of its changes.',
    },
    {
      icon: 'timeline',
      label: 'Multi-state',
      title: 'State and locality rows',
      description: 'Add or edit a row for each state and locality that the form must report.',
    },
  ],
  highlights: [
    {
      overline: 'Ready for SSA',
      title: 'One EFW2 file for the year',
      body: 'Download the electronic filing file as text. You check it and submit it to the Social Security Administration.',
    },
  ],
  stepsHeading: 'Process',
  stepsTitle: 'Three steps to your W-2 forms',
  steps: [
    {
      title: 'Choose the year and the employee',
      description: 'Korvanta shows the figures from finalized payroll.',
    },
    {
      title: 'Create and review the form',
      description: 'Edit its boxes and its state and locality rows.',
    },
    {
      title: 'Issue and download',
      description: 'Approve and issue it, then take the PDFs and the EFW2 file.',
    },
  ],
  callouts: [
    {
      icon: 'document',
      label: 'Connected tools',
      title: 'It begins with the pay run',
      body: 'Every period that you finalize adds to the year’s W-2.',
      links: [link('Run US payroll', '/payroll/usa')],
    },
  ],
  faqTitle: 'W-2 generator questions',
  faq: [
    {
      question: 'Which year does a period that crosses New Year belong to?',
      answer: 'The year of its end date. A period that ends in January appears on the new year’s W-2.',
    },
    {
      question: 'Does Korvanta file the forms for me?',
      answer: 'No. It makes the PDFs and the EFW2 file, and you file them.',
    },
  ],
  cta: payrollMarketingClosingCta,
  secondaryLinks: payrollRelatedLinks,
}

export const W2ToolLandingPage = () => <PayrollMarketingPage config={w2Config} />
