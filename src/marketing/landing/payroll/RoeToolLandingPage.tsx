/*
 * Supplies the content of the page about creating a Record of Employment and passes it to the
 * shared payroll layout. The text follows one sequence: choose an employee, complete the record,
 * approve it, then download it. The structured data is made by payrollProductSchema when the
 * module loads, from the same path as the metadata. The closing block and related links are shared
 * with the other payroll pages.
 */
import { link } from '../landingRecords'
import { PayrollMarketingPage } from './PayrollMarketingPage'
import type { PayrollMarketingConfig } from './payrollMarketingConfig'
import { payrollMarketingClosingCta, payrollRelatedLinks } from './payrollMarketingConstants'
import { payrollProductSchema } from './payrollStructuredData'

/**
 * The Canadian page links here twice with this path written out, once for creating ROEs and once
 * for the generator. Those links need the same edit if the path changes.
 */
const path = '/payroll/tools/roe'
/**
 * Serves both og and twitter, while meta.title carries the longer wording with the abbreviation.
 */
const sharingTitle = 'Record of Employment Generator | Korvanta'

/**
 * That approval comes before download is stated in the meta description, the Workflow feature and
 * the last step, so a change to that rule means editing each. PDF and XML are likewise named
 * together in several blocks. The steps title promises three steps and the array holds three.
 */
const roeConfig: PayrollMarketingConfig = {
  meta: {
    title: 'ROE Generator (Record of Employment) – Canada | Korvanta',
    description:
      'Create a Record of Employment from an employee’s payroll details, approve it, and download it as PDF or XML.',
    path,
    image: '/images/payroll-roe-preview.png',
    og: {
      title: sharingTitle,
      description: 'Prepare a Record of Employment without digging through old payslips.',
    },
    twitter: {
      title: sharingTitle,
      description: 'Korvanta keeps each ROE with its approval and its audit trail.',
    },
  },
  schema: payrollProductSchema({
    name: 'Korvanta ROE Generator',
    path,
    crumb: 'ROE generator',
    currency: 'CAD',
    featureList: ['Last pay details', 'Approval workflow', 'PDF and XML export', 'Audit trail'],
  }),
  hero: {
    badge: 'Record of Employment',
    title: 'An ROE, ready when someone leaves',
    subtitle: 'Pick the employee, confirm the details of their last pay, and download the record.',
    bullets: [
      'Last pay details come from payroll.',
      'A manager approves or rejects each record.',
      'Download it as PDF or XML.',
    ],
    primaryCta: link('Generate an ROE', '/register'),
    secondaryCta: link('Talk to compliance', '/contact'),
  },
  featuresHeading: 'Capabilities',
  featuresTitle: 'From the last shift to the finished record',
  featuresIntro: 'The form stands beside the payroll that it reports on.',
  features: [
    {
      icon: 'document',
      label: 'Prefill',
      title: 'The last pay at hand',
      description: 'Choose an employee, and see what payroll knows of their last pay before you fill in the rest.',
    },
    {
      icon: 'timeline',
      label: 'Workflow',
      title: 'Checked before it leaves',
      description: 'A new record waits for approval. Only an approved one can be downloaded.',
    },
    {
      icon: 'compliance',
      label: 'Export',
      title: 'PDF and XML',
      description: 'Preview the PDF for your files, and download the XML.',
    },
  ],
  highlights: [
    {
      overline: 'Audit trail',
      title: 'Who did what, and when',
      body: 'Each record keeps its history, and you open it from the list.',
    },
  ],
  stepsHeading: 'Workflow',
  stepsTitle: 'Three steps to an ROE',
  steps: [
    { title: 'Select the employee', description: 'Archived employees can be chosen too.' },
    {
      title: 'Complete the record',
      description: 'Enter the last day, total hours, total pay and the reason.',
    },
    {
      title: 'Approve and download',
      description: 'Approve the record, then take the PDF or the XML.',
    },
  ],
  callouts: [
    {
      icon: 'document',
      label: 'Related tools',
      title: 'T4 slips at year-end',
      body: 'The same payroll history fills each employee’s T4.',
      links: [link('Generate T4s', '/payroll/tools/t4')],
    },
  ],
  faqTitle: 'ROE questions',
  faq: [
    {
      question: 'Does Korvanta send the ROE to Service Canada?',
      answer: 'No. It makes the PDF and the XML, and you submit the record.',
    },
    { question: 'What if a record is wrong?', answer: 'Reject or delete it and create a new one.' },
  ],
  cta: payrollMarketingClosingCta,
  secondaryLinks: payrollRelatedLinks,
}

/**
 * Needs no props, since the whole page is described by the constant above.
 */
export const RoeToolLandingPage = () => <PayrollMarketingPage config={roeConfig} />
