import { publicWebOrigin } from '@/core/hosts/origins'

export type StructuredData = Record<string, unknown>

export interface FaqEntry {
  question: string
  answer: string
}

/** A record of the schema.org vocabulary, for `PageMeta`. */
export const schemaRecord = (type: string, members: StructuredData): StructuredData => ({
  '@context': 'https://schema.org',
  '@type': type,
  ...members,
})

export const faqSchema = (entries: readonly FaqEntry[]) =>
  schemaRecord('FAQPage', {
    mainEntity: entries.map(({ question, answer }) => ({
      '@type': 'Question',
      name: question,
      acceptedAnswer: { '@type': 'Answer', text: answer },
    })),
  })

/** Each `href` is an absolute address. */
export const breadcrumbSchema = (items: readonly { name: string; href: string }[]) =>
  schemaRecord('BreadcrumbList', {
    itemListElement: items.map(({ name, href }, index) => ({
      '@type': 'ListItem',
      position: index + 1,
      name,
      item: href,
    })),
  })

export const offer = (price: string, priceCurrency: string) => ({ '@type': 'Offer', price, priceCurrency })

export const korvantaOrganization = { '@type': 'Organization', name: 'Korvanta', url: publicWebOrigin }

/** Korvanta or a part of it as a business application on the web. */
export const applicationSchema = (name: string, members: StructuredData, type = 'SoftwareApplication') =>
  schemaRecord(type, { name, applicationCategory: 'BusinessApplication', operatingSystem: 'Web', ...members })
