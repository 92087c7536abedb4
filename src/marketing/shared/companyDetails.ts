import { fill } from '@/core/i18n/section'
import { buildSettings } from '@/core/settings'

/** The company behind the product, as the site names it. Its address and numbers are samples from reserved ranges. */
export const companyName = 'Quendrick Corp.'

export const headquartersAddress = {
  streetAddress: '100 Example Street, Suite 400',
  addressLocality: 'Vancouver',
  addressRegion: 'BC',
  postalCode: 'A1A 1A1',
  addressCountry: 'CA',
}

export const homeProvince = 'British Columbia'

const { streetAddress, addressLocality, addressRegion, postalCode } = headquartersAddress

export const postalAddress = `${streetAddress}, ${addressLocality}, ${homeProvince} ${postalCode}, Canada`
export const shortPostalAddress = `${streetAddress}, ${addressLocality}, ${addressRegion} ${postalCode}`

export const contactPhone = '+1-604-555-0142'
export const salesPhone = '+1-604-555-0143'

export const contactEmailAddress = buildSettings.administrationEmail

export const administrationMailLink = `mailto:${contactEmailAddress}`

/** One of the company's other mailboxes, which lie on the domain of the administration's. */
export const mailbox = (name: 'sales' | 'support' | 'security' | 'status') =>
  `${name}@${contactEmailAddress.split('@').at(-1)}`

export const socialProfiles = {
  linkedIn: 'https://www.linkedin.com/company/korvanta',
  instagram: 'https://www.instagram.com/korvanta',
  youTube: 'https://www.youtube.com/@korvanta',
}

export const copyrightLine = (text = '© {{year}} {{company}} All rights reserved.') =>
  fill(text, { year: new Date().getFullYear(), company: companyName })
