/*
 * Holds the public security statement as plain data: a single typed object with page metadata and
 * numbered sections of prose. Nothing here renders or enforces the text; it only states
 * commitments, so a change in how the product works has to be carried over by hand. The one
 * computed piece is the reporting contact in the last section, filled in from the shared company
 * details when the module loads. The LegalDocument import is type-only and vanishes at build time.
 */
import { mailbox } from '@/marketing/shared/companyDetails'
import type { LegalDocument } from '../legalDocument'

/**
 * Has no lastUpdated, introduction, closing or action: LegalDocument makes all four optional, so
 * leaving them out still type-checks. The section numbers are typed into the titles rather than
 * derived from the array, so inserting or moving a section means renumbering by hand. Section 5
 * promises breach notice within 72 hours where the law requires it, a figure that appears only
 * inside the sentence. That paragraph is a template literal because it embeds the result of
 * mailbox('security').
 */
export const security: LegalDocument = {
  path: '/security',
  headTitle: 'Security at Korvanta',
  description: 'How Korvanta protects accounts and data, and how to report a security concern.',
  title: 'Security at Korvanta',
  sections: [
    {
      title: '1. Infrastructure',
      paragraphs: [
        'Korvanta is hosted with cloud providers, in networks that keep public services apart from stored data. Data is encrypted in transit and at rest.',
      ],
    },
    {
      title: '2. Application security',
      paragraphs: [
        'Staff sign in with a password and a one-time code, and see only what their role allows. Uploaded documents are scanned before they can be downloaded. Our support staff can edit your website or domain settings only with your approval, and for a limited time.',
      ],
    },
    {
      title: '3. Data protection',
      paragraphs: [
        'Each business’s records are kept apart from those of every other. Card details are entered with our payment provider and are not stored by Korvanta. Finalizing a payroll is recorded in an audit log.',
      ],
    },
    {
      title: '4. Compliance',
      paragraphs: [
        'Our Privacy Policy and Data Processing Addendum describe our commitments on personal data. If your organization has requirements of its own, ask us about them before you sign up.',
      ],
    },
    {
      title: '5. Incident response',
      paragraphs: [
        `We monitor the Services for misuse and investigate every report. Where the law requires it, we give notice of a breach within 72 hours. Report a concern to ${mailbox('security')}.`,
      ],
    },
  ],
}
