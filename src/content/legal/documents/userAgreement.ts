/*
 * Supplies the user agreement as one typed object, with an introduction that makes four other
 * policies part of the contract and sections that use either paragraphs or a list. Company name,
 * addresses, province and contact come from shared constants, and the link to the current version
 * is built by publicWebUrl; all are resolved once, on import. The minimum age of 18, the refund
 * rule, the 12-month liability cap and the separation of website and booking links also appear in
 * the terms of service. An edit to one of these in a single document would leave the two
 * contradicting each other.
 */
import { publicWebUrl } from '@/core/hosts/origins'
import {
  companyName,
  contactEmailAddress,
  homeProvince,
  postalAddress,
  shortPostalAddress,
} from '@/marketing/shared/companyDetails'
import type { LegalDocument } from '../legalDocument'

/**
 * Lists are shown without bullets, so section 16 opens with a plain lead-in line and types "•"
 * into the three items that belong to it. Section 17A is one paragraph string: \n\n separates its
 * blocks and a single \n separates points (a) to (d), which works because line breaks are kept.
 * The path is written twice, here and in the publicWebUrl call of section 22, and both must change
 * together. The introduction gives the full postal address, section 23 the short one. lastUpdated
 * is typed by hand.
 */
export const userAgreement: LegalDocument = {
  path: '/user-agreement',
  headTitle: 'Korvanta User Agreement',
  description: `The agreement between ${companyName} and everyone who uses Korvanta.`,
  title: 'Korvanta User Agreement',
  lastUpdated: 'March 2, 2026',
  introduction: `This User Agreement is between you and ${companyName}, of ${postalAddress}. It incorporates our Terms of Service, Privacy Policy, Cookie Policy and Data Processing Addendum. By creating an account or using Korvanta, you accept all of them.`,
  sections: [
    {
      title: '1. Overview of the Services',
      paragraphs: [
        'Korvanta provides online booking, payments, scheduling, time tracking, payroll, recruiting, marketing and website tools for service businesses (the “Services”).',
      ],
    },
    {
      title: '2. Account Registration',
      list: [
        'You must be at least 18 years old, and authorized to act for any business that you register.',
        'You must give accurate information and keep it current.',
        'You must keep your credentials secret, and tell us promptly if they are misused.',
      ],
    },
    {
      title: '3. Acceptable Use',
      list: [
        'Use the Services only for lawful purposes.',
        'Do not upload malicious software, or content that you have no right to use.',
        'Do not disrupt the Services or try to reach another customer’s data.',
        'Do not send unsolicited messages or pose as somebody else.',
      ],
    },
    {
      title: '4. Subscriptions, Billing & Taxes',
      list: [
        'Subscriptions are billed in advance, and renew until they are canceled.',
        'Fees are not refunded, except where the law requires it.',
        'Taxes on our fees are added where they apply.',
        'We may limit an account whose payments fail, are disputed or appear fraudulent.',
      ],
    },
    {
      title: '5. Payroll & Compliance Disclaimer',
      paragraphs: [
        'Payroll results depend on what you enter, and are available only for the regions that our documentation lists. You are responsible for checking them, and for all filings, remittances and obligations as an employer.',
      ],
    },
    {
      title: '6. Ownership of Content & Intellectual Property',
      list: [
        'You own the content and data that you put into the Services.',
        'You license us to host, process and display them in order to provide the Services.',
        'We own the Services, with their software, templates and marks.',
      ],
    },
    {
      title: '7. Data Protection & Privacy',
      list: [
        'We handle personal information as our Privacy Policy describes.',
        'For data about your clients, staff and candidates, you are the controller and we are the processor.',
        'You must give those people any notice, and obtain any consent, that the law requires.',
        'We keep security logs and operational telemetry to protect the Services.',
      ],
    },
    {
      title: '8. Communications & Consent',
      list: [
        'We may send you messages about your account, its security and its billing.',
        'You may opt out of our marketing messages at any time.',
        'You are responsible for having consent for the messages that you send through the Services.',
      ],
    },
    {
      title: '9. Third-Party Services',
      paragraphs: [
        'Payment, accounting, calendar, automation and other services that you connect are provided by others under their own terms. We are not responsible for what they do or for their availability.',
      ],
    },
    {
      title: '10. Service Availability & Maintenance',
      paragraphs: [
        'The Services may be interrupted for maintenance or by faults. We announce planned maintenance on our status page where we can.',
      ],
    },
    {
      title: '11. No Professional Advice',
      paragraphs: ['Nothing in the Services or their documentation is legal, tax, accounting or employment advice.'],
    },
    {
      title: '12. No Warranties',
      paragraphs: [
        'As far as the law allows, the Services are provided “as is” and “as available”, without any express or implied warranty.',
      ],
    },
    {
      title: '13. Limitation of Liability',
      paragraphs: [
        'As far as the law allows, we are not liable for lost profits or for indirect or consequential loss. Our total liability is limited to the fees that you paid us in the 12 months before the claim arose.',
      ],
    },
    {
      title: '14. Data Loss & System Failures',
      paragraphs: [
        'No system is safe from every failure. Export and keep your own copies of the records that you are required to retain.',
      ],
    },
    {
      title: '15. Force Majeure',
      paragraphs: [
        'Neither of us is liable for a delay or failure caused by events beyond reasonable control, such as natural disasters, strikes, government action or the failure of public networks.',
      ],
    },
    {
      title: '16. Indemnification',
      list: [
        'You will defend and compensate us against claims by others that arise from:',
        '• your content or your use of the Services;',
        '• your breach of this Agreement or of the law;',
        '• your dealings with your clients, staff or candidates.',
      ],
    },
    {
      title: '17. Website Content Responsibility',
      list: [
        'You are responsible for everything that you publish on your website.',
        'You must hold the rights to its texts, pictures and marks.',
        'Your prices, offers and claims must be accurate.',
        'You must publish the policies and notices that the law requires of your business.',
        'We may remove content that breaks this Agreement.',
      ],
    },
    {
      title: '17A. Public Company Pages, URLs, and Domains',
      paragraphs: [
        'Company pages, their addresses and connected domains are created by our customers. We do not review or endorse them.\n\nA slug is yours to use while your account is in good standing. It does not become your property.\n\nPublishing a website and offering public booking links are controlled separately. Switching off one does not switch off the other.\n\nWe may rename or disable a page, an address or a domain connection that:\n(a) poses as Korvanta or as somebody else;\n(b) infringes a trademark or another right;\n(c) is used for fraud or phishing; or\n(d) otherwise breaks this Agreement or the law.\n\nYou keep the ownership of any domain that you connect, and are responsible for renewing it.',
      ],
    },
    {
      title: '18. Beta & Experimental Features',
      list: [
        'Features marked as beta may be incomplete.',
        'We may change or withdraw them without notice.',
        'Do not rely on them for work that cannot tolerate errors.',
      ],
    },
    {
      title: '19. Termination',
      list: [
        'You may cancel your subscription at any time.',
        'We may suspend or close an account that breaks this Agreement.',
        'We may act without notice where there is fraud, a security risk or a legal duty.',
        'We may limit an account while it is under review.',
        'Your access ends when your account closes, so export your data first.',
        'Fees that are owed, and terms that by their nature continue, survive termination.',
      ],
    },
    {
      title: '20. Intellectual Property & Feedback',
      paragraphs: [
        'You may not copy or reverse engineer the Services, except where the law allows it. If you send us suggestions, we may use them without owing you anything.',
      ],
    },
    {
      title: '21. Governing Law & Jurisdiction',
      paragraphs: [
        `This Agreement is governed by the laws of ${homeProvince} and the laws of Canada that apply there. The courts of ${homeProvince} decide any dispute.`,
      ],
    },
    {
      title: '22. Modifications',
      paragraphs: [
        `We may change this Agreement, and will tell you of material changes before they apply. The current version is always at ${publicWebUrl('/user-agreement')}.`,
      ],
    },
    {
      title: '23. Contact',
      paragraphs: [`${companyName}, ${shortPostalAddress} • ${contactEmailAddress}`],
    },
  ],
}
