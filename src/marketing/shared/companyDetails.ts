import { buildSettings } from '@/core/settings'

/** The company behind the product, as the site names it. */
export const companyName = 'Korvanta Software Inc.'

export const postalAddress = '1200 Harbour Street, Suite 400, Vancouver, BC V6E 1A1, Canada'

export const administrationMailLink = `mailto:${buildSettings.administrationEmail}`

export const socialProfiles = {
  linkedIn: 'https://www.linkedin.com/company/korvanta',
  instagram: 'https://www.instagram.com/korvanta',
  youTube: 'https://www.youtube.com/@korvanta',
}

export const copyrightLine = () => `© ${new Date().getFullYear()} ${companyName} All rights reserved.`
