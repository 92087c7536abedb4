/*
 * Builds the LocalBusiness record of the contact page once, at load, with phone, email, address
 * and profiles taken from the shared company details, so that a change there reaches the record
 * too; the opening hours are written out here.
 */
import { publicWebUrl } from '@/core/hosts/origins'
import { schemaRecord } from '../shared/blocks/structuredData'
import { contactEmailAddress, contactPhone, headquartersAddress, socialProfiles } from '../shared/companyDetails'

export const localBusinessSchema = schemaRecord('LocalBusiness', {
  name: 'Korvanta',
  url: publicWebUrl('/contact'),
  image: publicWebUrl('/og/contact.jpg'),
  telephone: contactPhone,
  email: contactEmailAddress,
  address: { '@type': 'PostalAddress', ...headquartersAddress },
  openingHoursSpecification: [
    {
      '@type': 'OpeningHoursSpecification',
      dayOfWeek: ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday'],
      opens: '09:00',
      closes: '18:00',
    },
  ],
  sameAs: Object.values(socialProfiles),
})
