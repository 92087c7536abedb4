/*
 * Holds the privacy policy's text for LegalPage. The company name and contact details are filled
 * in from shared constants as the module loads, so a change of name reaches the introduction and
 * the page's description together. The rest is fixed wording, in which each string of a section
 * becomes a paragraph of its own. Its statements on retention, logging and telemetry are only
 * text: no setting is read from them or written by them, so they have to be edited when the
 * behavior they describe changes.
 */
import { companyName, contactEmailAddress } from '@/marketing/shared/companyDetails'
import { type LegalDocument, legalContactLine } from '../legalDocument'

/**
 * The path is also the target of the privacyLink in LegalPage, so the two must change together.
 * Section 12 tells readers that the date above changes with the policy; that date is lastUpdated,
 * which is set by hand with each edit. Section 3A stands between 3 and 4, which lets 4 to 12 keep
 * their numbers. Section 9 names the Cookie Policy without a link, as LegalPage has no tag for it.
 * The contact line in section 12 comes from legalDocument, while section 8 uses the bare address.
 */
export const privacyPolicy: LegalDocument = {
  path: '/privacy',
  headTitle: 'Korvanta Privacy Policy',
  description: `How ${companyName} collects, uses and protects personal information in Korvanta.`,
  title: 'Privacy Policy',
  lastUpdated: 'March 2, 2026',
  sections: [
    {
      title: '1. Introduction',
      paragraphs: [
        `This policy explains how ${companyName} handles personal information when you use Korvanta. Where a business uses Korvanta to serve or employ you, that business decides how your information is used, and we process it on its behalf.`,
      ],
    },
    {
      title: '2. Information we collect',
      paragraphs: [
        'We collect what you or a business enter: account and contact details, bookings, orders, schedules, time and payroll records, and uploaded files. Where an employer turns it on, a clock-in may include a location or a photo. We also receive technical details about your device. Card numbers go to our payment provider.',
      ],
    },
    {
      title: '3. How we use information',
      paragraphs: [
        'We use information to provide the Services, send the messages that they produce, bill for them, answer requests for support, keep them secure and improve them.',
      ],
    },
    {
      title: '3A. Security, fraud prevention, and account integrity',
      paragraphs: [
        'We use signals such as sign-in attempts, device details and payment outcomes to detect fraud and misuse.',
        'Our logs hold IP addresses. They are masked where that is enough, and kept in full where a security investigation needs them.',
        'We may derive an approximate location from an IP address in order to notice unusual activity.',
        'Administrative actions, including those of our own staff, are recorded in audit logs.',
      ],
    },
    {
      title: '4. Legal bases',
      paragraphs: [
        'We process information to perform our contract with you, to meet legal obligations, for our legitimate interest in running a secure service, and with your consent where the law requires it.',
      ],
    },
    {
      title: '5. Sharing data',
      paragraphs: [
        'We share information with the providers that host and support the Services, with services that you choose to connect, and with authorities when the law requires it. We do not sell personal information.',
      ],
    },
    {
      title: '6. International transfers',
      paragraphs: [
        'Information may be processed outside the country where you live. Where the law requires safeguards for such a transfer, we put them in place by contract.',
      ],
    },
    {
      title: '7. Data retention',
      paragraphs: [
        'We keep information for as long as the purpose for which it was collected, or the law, requires.',
        'Security and fraud records may be kept after an account closes, to settle disputes and prevent repeated abuse.',
        'By default, operational logs are kept for roughly 30 to 180 days, depending on their kind.',
      ],
    },
    {
      title: '8. Your rights',
      paragraphs: [
        `Depending on where you live, you may ask to see, correct, export or delete your information, object to its use, or withdraw consent. Write to ${contactEmailAddress}.`,
      ],
    },
    {
      title: '9. Cookies & tracking',
      paragraphs: [
        'We use cookies and similar browser storage to keep you signed in, remember your preferences and measure visits. Our Cookie Policy has the details.',
        'When staff are signed in, the application also sends us its own operational telemetry, which we use for reliability and account security.',
      ],
    },
    {
      title: '10. Security',
      paragraphs: [
        'We protect information with technical and organizational measures, including encrypted connections and access by role. No system is perfectly secure, so tell us at once if you suspect misuse.',
      ],
    },
    {
      title: '11. Children',
      paragraphs: [
        'Korvanta is not meant for children under 16, and we do not knowingly collect information from them.',
      ],
    },
    {
      title: '12. Updates',
      paragraphs: [
        'When this policy changes, we publish the new version here and change the date above.',
        `Contact: ${legalContactLine}`,
      ],
    },
  ],
}
