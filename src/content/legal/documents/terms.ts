/*
 * Supplies the terms of service as one typed object of metadata and numbered sections, each made
 * of paragraphs. Most of the text is literal, while the company name, province, support contact
 * and web host are filled in from shared constants once, when the module is first imported.
 * Changing one of those constants therefore rewords these terms without an edit here. The closing
 * contact section reuses the shared line that joins name, postal address and e-mail address.
 * Several rules are worded again in the user agreement, so the two texts have to be changed
 * together.
 */
import { publicWebOrigin } from '@/core/hosts/origins'
import { companyName, homeProvince, mailbox } from '@/marketing/shared/companyDetails'
import { type LegalDocument, legalContactLine } from '../legalDocument'

/**
 * The description shows only the host of publicWebOrigin: the URL parser drops the scheme and
 * keeps a non-default port, and it throws on import if the origin is not an absolute URL. Section
 * 1 puts no full stop after companyName, so the sentence break there relies on how the name itself
 * ends. Section 12 promises that the date above changes with the terms, yet lastUpdated is a
 * hand-typed string, so every change of wording needs a new date. Numbers live in the titles; 6A
 * sits between 6 and 7 without shifting the later ones.
 */
export const terms: LegalDocument = {
  path: '/terms',
  headTitle: 'Korvanta Terms of Service',
  description: `The terms on which ${companyName} provides Korvanta at ${new URL(publicWebOrigin).host}.`,
  title: 'Terms of Service',
  lastUpdated: 'March 2, 2026',
  sections: [
    {
      title: '1. Overview',
      paragraphs: [
        `These Terms govern your use of the Korvanta websites, applications and related services (the “Services”), which are operated by ${companyName} By creating an account or using the Services you accept these Terms. Our Privacy Policy explains how we handle personal information.`,
      ],
    },
    {
      title: '2. Account registration',
      paragraphs: [
        'You must be at least 18 years old to open an account. Give accurate information and keep it current. Keep your password and sign-in codes secret: you are responsible for what is done with your account.',
      ],
    },
    {
      title: '3. Use of the Services',
      paragraphs: [
        'You may use the Services to run your own business, within the law and the limits of your plan. You may not disrupt them, probe their security, reach data that is not yours, or resell them without our written consent.',
        'You may not pose as Korvanta or as anyone else, or choose a business name, slug, e-mail address or domain that is likely to mislead people about who you are.',
      ],
    },
    {
      title: '4. Subscription and payment',
      paragraphs: [
        'Subscriptions are billed in advance, monthly or annually. Add-ons are billed with the subscription that they belong to. Fees are not refunded, except where the law requires it.',
        'We and our payment provider check payments for signs of fraud. We may decline or delay a payment, or ask you to confirm who you are.',
        'An account with failed, disputed or suspicious payments may be placed in a risk state, in which some or all of the Services are unavailable until the matter is settled.',
      ],
    },
    {
      title: '5. Payroll & taxation',
      paragraphs: [
        'The Services calculate payroll and tax amounts from the information that you enter. We do not guarantee that the results meet your legal obligations. You remain responsible for reviewing them, and for every filing and remittance.',
      ],
    },
    {
      title: '6. Content & intellectual property',
      paragraphs: [
        'You own the content that you put into the Services, and you license us to host, copy and display it as needed to provide them. We own the Services and their software.',
        'We do not guarantee that a search engine will index or rank any page that you publish.',
      ],
    },
    {
      title: '6A. Company Pages, URLs, and Domains',
      paragraphs: [
        'Company pages, their addresses and connected domains are created by our customers, and we do not endorse them. We may disable any that break these Terms or the rights of others.',
        'Publishing a website and offering public booking links are controlled separately. Unpublishing your website does not by itself switch off your booking links.',
      ],
    },
    {
      title: '7. Service availability',
      paragraphs: [
        `We work to keep the Services available, but do not guarantee that they will be uninterrupted or free of errors. To ask for a service-level agreement, write to ${mailbox('support')}.`,
      ],
    },
    {
      title: '8. Third-party services',
      paragraphs: [
        'Services that you connect, such as payment, accounting, calendar and automation services, are provided by others under their own terms. We are not responsible for them.',
      ],
    },
    {
      title: '9. Limitation of liability',
      paragraphs: [
        'As far as the law allows, we are not liable for indirect or consequential loss, and our total liability is limited to the fees that you paid us in the 12 months before the claim arose.',
      ],
    },
    {
      title: '10. Indemnification',
      paragraphs: [
        'You will defend and compensate us against claims by others that arise from your content, your use of the Services or your breach of these Terms.',
      ],
    },
    {
      title: '11. Termination',
      paragraphs: [
        'You may cancel at any time. Your subscription then ends with the period that you have paid for.',
        'We may suspend or close an account at once and without notice if it breaks these Terms, endangers others, or if the law requires us to.',
        'While we investigate a security concern, we may place an account under review and limit what it can do.',
      ],
    },
    {
      title: '12. Changes to Terms',
      paragraphs: [
        'We may change these Terms, and will then change the date above. We will tell you of material changes before they apply. Using the Services afterward means that you accept them.',
      ],
    },
    {
      title: '13. Governing law',
      paragraphs: [
        `These Terms are governed by the laws of ${homeProvince} and the laws of Canada that apply there. The courts of ${homeProvince} decide any dispute.`,
      ],
    },
    {
      title: '14. Contact',
      paragraphs: [`${legalContactLine}`],
    },
  ],
}
