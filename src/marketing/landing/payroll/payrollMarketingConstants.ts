/*
 * Keeps the closing call to action and the cross-links that the payroll page configs share by
 * reference, so one edit reaches each page that uses them.
 */
import { type ClosingRecord, link } from '../landingRecords'

export const payrollDocsPath = '/docs#payroll-coverage'

export const payrollMarketingClosingCta: ClosingRecord = {
  overline: 'Payroll + HR in one hub',
  title: 'Run payroll, issue slips and open the portal in minutes',
  body: 'Korvanta keeps payroll calculations, compliance exports and your employees’ own payslips on one dashboard.',
  primary: link('Start free', '/register'),
  secondary: link('Talk to us', '/contact'),
}

/**
 * The list is not fitted to the page that shows it: the T4 config, for example, passes it with the
 * T4 address still included.
 */
export const payrollRelatedLinks = [
  link('Canada payroll', '/payroll/canada'),
  link('USA payroll', '/payroll/usa'),
  link('ROE generator', '/payroll/tools/roe'),
  link('T4 generator', '/payroll/tools/t4'),
  link('W-2 generator', '/payroll/tools/w2'),
  link('Employee payslips', '/payslips'),
]
