/*
 * Holds the page that tells people how to have an account or personal data deleted. It is text for
 * LegalPage and carries out no deletion itself; the request goes by e-mail.
 */
import { companyName, contactEmailAddress } from '@/marketing/shared/companyDetails'
import type { LegalDocument } from '../legalDocument'

/**
 * The tags in sections 1 and 7 must be names that LegalPage knows: mailLink, privacyLink and
 * contactLink. The address shown and the target of mailLink are two separate constants in
 * companyDetails, so they have to be kept in step. In section 1 the sentence about subjects stays
 * last, because the list is drawn right after the paragraphs. The introduction adds no full stop
 * after companyName, so the sentence ends just as the name does.
 */
export const accountDeletion: LegalDocument = {
  path: '/account-deletion',
  headTitle: 'Korvanta Account and Data Deletion',
  description: 'How to ask for your Korvanta account or personal data to be deleted, and what happens next.',
  title: 'Account and Data Deletion',
  lastUpdated: 'April 23, 2026',
  introduction: `This page explains how to ask for your account or your personal data to be deleted. Korvanta is operated by ${companyName}`,
  sections: [
    {
      title: '1. How to request deletion',
      paragraphs: [
        `Send an e-mail from the address of your account to <mailLink>${contactEmailAddress}</mailLink>.`,
        'Suggested email subjects:',
      ],
      list: ['• Account deletion request', '• Personal data deletion request'],
    },
    {
      title: '2. What to include in your request',
      paragraphs: [
        'Give your full name, the e-mail address of the account and the business that it belongs to, and say whether you want the whole account or only certain data deleted. Never send your password. We may ask you to confirm who you are.',
      ],
    },
    {
      title: '3. What may be deleted',
      paragraphs: [
        'We can delete your profile, sign-in details, preferences, uploaded files and other personal data that nobody is required to keep.',
      ],
    },
    {
      title: '4. What may be retained',
      paragraphs: [
        'Payroll, tax, payment, security and audit records may be kept where the law, or the obligations of the business that you worked for or bought from, require it.',
      ],
    },
    {
      title: '5. Processing timeframe',
      paragraphs: [
        'We normally complete a request within 30 days of confirming it, and tell you if it will take longer.',
      ],
    },
    {
      title: '6. Service impact',
      paragraphs: [
        'Deletion cannot be undone. You will no longer be able to sign in, so download any payslips, receipts or exports that you need first.',
      ],
    },
    {
      title: '7. Related pages',
      paragraphs: [
        'Read our <privacyLink>Privacy Policy</privacyLink>, or reach us through the <contactLink>Contact page</contactLink>.',
      ],
    },
  ],
}
