/*
 * Holds a guide, as static sections, to three employment forms, with one section for each and
 * their tool pages at the end.
 */
import type { BlogSection } from '../blogPosts'

/**
 * The W-2 section says that it "does the same", which makes sense only while the T4 section stands
 * directly before it. The ROE comes first and is tied to the end of earnings, not to the end of
 * the year.
 */
export default [
  {
    heading: 'Record of Employment',
    paragraphs: [
      "A Canadian employer issues an ROE when an employee's earnings stop, which can be at any time of year. Choose the employee, check the last pay, and download the form as PDF or XML.",
    ],
  },
  {
    heading: 'T4',
    paragraphs: [
      "The T4 reports a Canadian employee's income and withholdings for the year. Generate the year's slips together, validate and approve each one, then download the XML file and the PDFs.",
    ],
  },
  {
    heading: 'W-2',
    paragraphs: [
      'The W-2 does the same in the United States. Create each form from the prefilled figures, review its boxes, then download the electronic filing file and the PDFs. Filing on time remains your job.',
    ],
  },
  {
    heading: 'Read on',
    paragraphs: [
      'Each form has a page of its own under /payroll/tools: /payroll/tools/roe, /payroll/tools/t4 and /payroll/tools/w2.',
    ],
  },
] satisfies BlogSection[]
