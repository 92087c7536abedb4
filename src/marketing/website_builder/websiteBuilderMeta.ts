/*
 * Builds the metadata and the structured data for the website builder page. Both are made once, at
 * import, so publicWebUrl has to give its answer by then. Feature keywords, launch steps and FAQ
 * entries come from the page data, which keeps the schema in step with what visitors read.
 */
import { publicWebUrl } from '@/core/hosts/origins'
import type { PageMetadata } from '../shared/blocks/PageMeta'
import { breadcrumbSchema, faqSchema, offer, schemaRecord } from '../shared/blocks/structuredData'
import { websiteBuilderFaq, websiteBuilderFeatures, websiteBuilderLaunchSteps } from './websiteBuilderPageData'

const path = '/website-builder'
const websiteBuilderPageUrl = publicWebUrl(path)
/**
 * Shared by the Open Graph and Twitter cards, while the page title itself is longer and also names
 * hosting.
 */
const sharingTitle = 'Website Builder for Small Business - Korvanta'

export const websiteBuilderMeta: PageMetadata = {
  title: 'Website Builder for Small Business - Free Domain & Hosting | Korvanta',
  description:
    'Build a free business website on a Korvanta address, with booking and payments built in. Connect a custom domain, or have it made by the Website Design Service.',
  path,
  image: '/images/website-builder-preview.png',
  og: {
    title: sharingTitle,
    description: 'Pick a template and publish a site where clients book and pay. Hosting and SSL are free.',
  },
  twitter: { title: sharingTitle, description: 'A free website with booking and Stripe payments, built without code.' },
}

/**
 * Availability is spread in after offer(), so it would win over a value of the same name. HowTo
 * positions count from 1: "Create your account" has index 0 and gets position 1, and "Publish on
 * your domain" gets 5. Breadcrumbs run from the home page down to this page.
 */
export const websiteBuilderSchema = [
  schemaRecord('SoftwareApplication', {
    name: 'Korvanta Website Builder',
    applicationCategory: 'WebsiteBuilder',
    operatingSystem: 'Web',
    description: 'A no-code website builder for service businesses, with online booking, payments and hosting.',
    offers: { ...offer('0.00', 'CAD'), availability: 'https://schema.org/InStock' },
    featureList: websiteBuilderFeatures.map(({ keyword }) => keyword),
    url: websiteBuilderPageUrl,
    brand: { '@type': 'Brand', name: 'Korvanta' },
  }),
  schemaRecord('HowTo', {
    name: 'How to build a website in Korvanta',
    description: 'Go from a new account to a published booking website in five steps.',
    step: websiteBuilderLaunchSteps.map(({ title, text }, index) => ({
      '@type': 'HowToStep',
      position: index + 1,
      name: title,
      text,
    })),
  }),
  faqSchema(websiteBuilderFaq),
  breadcrumbSchema([
    { name: 'Korvanta', href: publicWebUrl('/') },
    { name: 'Website builder', href: websiteBuilderPageUrl },
  ]),
]
