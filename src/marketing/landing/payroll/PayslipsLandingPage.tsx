/*
 * Supplies the content of the page about the employee payslip portal and passes it to the shared
 * payroll layout. The record is built once at module load, with its structured data coming from
 * payrollProductSchema. It describes a chain from finalized payroll to an email notice to a
 * download, and the hero, features, steps and FAQ all retell parts of it, so a change in how the
 * portal works touches several of them.
 */
import { link } from '../landingRecords'
import { PayrollMarketingPage } from './PayrollMarketingPage'
import type { PayrollMarketingConfig } from './payrollMarketingConfig'
import { payrollMarketingClosingCta, payrollRelatedLinks } from './payrollMarketingConstants'
import { payrollProductSchema } from './payrollStructuredData'

/**
 * Shared by the metadata and the structured data. The Canadian page and the overview link to
 * '/payslips' as literal text, so they do not follow a change made here.
 */
const path = '/payslips'
/**
 * One title for both og and twitter; the page title in meta is worded separately.
 */
const sharingTitle = 'Employee Payslip Portal | Korvanta'

/**
 * There is no notice, so the layout puts nothing extra inside the hero. The single highlight has
 * neither points nor links, only a title and body. That each employee sees only their own payslips
 * is said in the feature list, the first feature and the first FAQ answer, and these must agree.
 */
const payslipsConfig: PayrollMarketingConfig = {
  meta: {
    title: 'Employee Payslip Portal – Download Payslips Online | Korvanta',
    description: 'Employees sign in, find their payslips by month or date, and download each as a PDF.',
    path,
    image: '/images/payroll-payslip-portal.png',
    og: {
      title: sharingTitle,
      description: 'Give employees their payslips without printing or forwarding anything.',
    },
    twitter: {
      title: sharingTitle,
      description: 'Korvanta keeps every finalized payslip where its employee can fetch it.',
    },
  },
  schema: payrollProductSchema({
    name: 'Korvanta Payslip Portal',
    path,
    crumb: 'Payslip portal',
    currency: 'USD',
    featureList: ['Own payslips for each employee', 'Month and date filters', 'PDF downloads', 'Email notices'],
  }),
  hero: {
    badge: 'Employee experience',
    title: 'Payslips your team can fetch themselves',
    subtitle: 'Every finalized payslip waits in the employee’s portal, so nobody has to ask you for last March.',
    bullets: [
      'Employees sign in with the account that they clock in with.',
      'They filter by month or by date.',
      'Each payslip downloads as a PDF.',
    ],
    primaryCta: link('Enable the portal', '/register'),
    secondaryCta: link('See payroll features', '/payroll/canada'),
  },
  featuresHeading: 'Highlights',
  featuresTitle: 'Less paper, fewer requests',
  features: [
    {
      icon: 'timeline',
      label: 'Access',
      title: 'The whole history',
      description: '“My Payslips” lists every payslip that was saved for the signed-in employee.',
    },
    {
      icon: 'document',
      label: 'Delivery',
      title: 'A notice by email',
      description: 'Select payslips, and tell their employees that they are ready.',
    },
    {
      icon: 'compliance',
      label: 'Controls',
      title: 'Managers keep the archive',
      description: 'Search saved payslips by period, department or employee, and download one or a bundle.',
    },
  ],
  highlights: [
    {
      overline: 'Experience',
      title: 'On the phone they already carry',
      body: 'The portal works in any browser, on a phone as well as at a desk.',
    },
  ],
  stepsHeading: 'Process',
  stepsTitle: 'From pay run to portal',
  steps: [
    { title: 'Finalize payroll', description: 'The payslip is stored with its pay period.' },
    { title: 'Send the notice', description: 'Employees get an email that it is ready.' },
    { title: 'Employees download', description: 'They sign in and save the PDF.' },
  ],
  callouts: [
    {
      icon: 'document',
      label: 'Connected',
      title: 'Part of payroll',
      body: 'There is nothing to upload: the portal shows what payroll finalized.',
      links: [link('Run a payroll preview', '/payroll/canada')],
    },
  ],
  faqTitle: 'Payslip portal questions',
  faq: [
    {
      question: 'Can employees see each other’s payslips?',
      answer: 'No. The portal lists the payslips of the person who is signed in.',
    },
    {
      question: 'Can a manager download a payslip for someone?',
      answer: 'Yes. Saved Payrolls has every employee’s payslips, singly or as a bundle.',
    },
  ],
  cta: payrollMarketingClosingCta,
  secondaryLinks: payrollRelatedLinks,
}

/**
 * The layout does the rendering; this component only binds it to the payslip content.
 */
export const PayslipsLandingPage = () => <PayrollMarketingPage config={payslipsConfig} />
