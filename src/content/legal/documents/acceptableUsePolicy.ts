/*
 * Holds the acceptable use policy as plain data, which LegalPage draws in the order given. The
 * contact address is filled in from companyDetails when the module loads.
 */
import { contactEmailAddress } from '@/marketing/shared/companyDetails'
import type { LegalDocument } from '../legalDocument'

/**
 * There is no lastUpdated, so the page shows no date. Section numbers are typed into the titles,
 * so a section put in the middle means renumbering the ones after it. The address in section 3 has
 * no mailLink tag around it and therefore appears as text, not as one of LegalPage's links.
 */
export const acceptableUsePolicy: LegalDocument = {
  path: '/acceptable-use',
  headTitle: 'Korvanta Acceptable Use Policy',
  description: 'What may not be published or done with Korvanta, and how violations are handled.',
  title: 'Acceptable Use Policy',
  sections: [
    {
      title: '1. Prohibited content',
      paragraphs: [
        'Do not store, publish or send content that is unlawful, deceptive, hateful or harassing, that exploits children, that infringes the rights of others, or that contains malicious software.',
      ],
    },
    {
      title: '2. Prohibited behavior',
      paragraphs: [
        'Do not overload or probe our systems, bypass access controls, collect other people’s data without permission, or send e-mail to people who have not agreed to receive it.',
        'Do not test stolen cards, create false bookings or charges, launder money, or abuse refunds and chargebacks.',
      ],
    },
    {
      title: '3. Violations',
      paragraphs: [
        `We may remove content or suspend an account that breaks this policy. To report a violation, write to ${contactEmailAddress}.`,
        'While we investigate, we may put an account on review hold or suspend it.',
      ],
    },
    {
      title: '4. Enforcement',
      paragraphs: [
        'We weigh how serious a violation is and whether it was repeated. We may warn, restrict or close the account, and inform the authorities where the law requires it.',
      ],
    },
  ],
}
