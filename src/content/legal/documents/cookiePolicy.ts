/*
 * Holds the cookie policy's text for LegalPage, with the contact address taken from
 * companyDetails.
 */
import { contactEmailAddress } from '@/marketing/shared/companyDetails'
import type { LegalDocument } from '../legalDocument'

/**
 * The date is free text that is printed as written after "Last updated:", so a month and year
 * without a day will do. It does not follow edits and has to be changed by hand. What section 2
 * says about kinds of cookies describes behavior set elsewhere, so a change in what the
 * application stores calls for a change here.
 */
export const cookiePolicy: LegalDocument = {
  path: '/cookie',
  headTitle: 'Korvanta Cookie Policy',
  description: 'Which cookies and similar browser storage Korvanta uses, and how to manage them.',
  title: 'Cookie Policy',
  lastUpdated: 'October 2025',
  sections: [
    {
      title: '1. What are cookies?',
      paragraphs: [
        'Cookies are small pieces of data that a website keeps in your browser. In this policy the word also covers similar storage, such as the browser’s local storage.',
      ],
    },
    {
      title: '2. Cookies we use',
      paragraphs: [
        'Strictly necessary cookies keep you signed in. Preference cookies remember your language and time zone. Analytics cookies, set through Google Analytics, tell us which pages are visited. Marketing cookies are used only after you opt in.',
      ],
    },
    {
      title: '3. Managing cookies',
      paragraphs: [
        'Your browser’s settings let you see, block and delete cookies. If you block the necessary ones, you will not be able to stay signed in.',
      ],
    },
    {
      title: '4. Updates',
      paragraphs: [
        `We update this policy when our use of cookies changes. Send any questions to ${contactEmailAddress}.`,
      ],
    },
  ],
}
