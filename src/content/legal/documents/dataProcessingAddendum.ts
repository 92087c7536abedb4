/*
 * Holds the summary of the data processing addendum, which LegalPage draws as numbered sections.
 * Unlike a document made of sections alone, it ends with a closing sentence and a button, both
 * about asking for the full text.
 */
import { administrationMailLink, contactEmailAddress } from '@/marketing/shared/companyDetails'
import type { LegalDocument } from '../legalDocument'

/**
 * The action's link is the administration mail link with a subject added, and %20 stands for a
 * space, so the subject reads "Korvanta DPA Request". Since the question mark is added here,
 * administrationMailLink must not carry a query of its own. The closing is drawn above the button
 * and as plain text, so a link tag in it would show up as typed. With no lastUpdated, the page has
 * no date line.
 */
export const dataProcessingAddendum: LegalDocument = {
  path: '/data-processing',
  headTitle: 'Korvanta Data Processing Addendum',
  description: 'A summary of the terms on which Korvanta processes personal data for its customers.',
  title: 'Data Processing Addendum Summary',
  sections: [
    {
      title: '1. Purpose',
      paragraphs: [
        'The addendum applies when Korvanta processes personal data for a customer. The customer is the controller of that data, and Korvanta is the processor.',
      ],
    },
    {
      title: '2. Scope',
      paragraphs: [
        'It covers data about the customer’s clients, employees and job candidates.',
        'That data includes contact details, bookings, orders, schedules, time and payroll records, and uploaded documents.',
        'It also covers the security logs and operational telemetry that arise from providing the Services.',
      ],
    },
    {
      title: '3. Processor obligations',
      paragraphs: [
        'We process the data only on the customer’s instructions, bind our staff and subprocessors to confidentiality, and protect it with appropriate measures.',
        'We help the customer answer requests from individuals, and tell the customer without undue delay of a breach that affects its data.',
      ],
    },
    {
      title: '4. Controller obligations',
      paragraphs: [
        'The customer must have a lawful basis for the data that it enters, give people the notices that they are owed, and grant access only to those who need it.',
      ],
    },
    {
      title: '5. International transfers',
      paragraphs: [
        'Where data crosses a border and the law requires safeguards, we rely on standard contractual clauses or an equivalent mechanism.',
      ],
    },
    {
      title: '6. Termination',
      paragraphs: [
        'When the Services end, we delete or return the data, as the customer chooses.',
        'Records that the law requires us to keep, and security logs, remain protected by the addendum until they are deleted.',
      ],
    },
  ],
  closing: `The full, signed addendum is available on request from ${contactEmailAddress}.`,
  action: { label: 'Request Full DPA', href: `${administrationMailLink}?subject=Korvanta%20DPA%20Request` },
}
