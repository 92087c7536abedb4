import { section } from '../../section'

/** What the footer says itself. The pages that the header's menus hold, too, are named in `landing.nav`. */
export const footerTexts = section('landing.footer', {
  showLinks: 'Show footer links',
  hideLinks: 'Hide footer links',
  changeTheme: 'Change theme',
  copyright: '© {{year}} {{company}} All rights reserved.',
  company: 'Company',
  compare: 'Compare',
  legal: 'Legal',
  versus: 'Korvanta vs {{vendor}}',
  pages: {
    about: 'About',
    careers: 'Careers (coming soon)',
    press: 'Press',
    compareHub: 'Compare hub',
    alternatives: 'Alternatives hub',
    terms: 'Terms of Service',
    userAgreement: 'User Agreement',
    privacy: 'Privacy Policy',
    accountDeletion: 'Account deletion',
    cookies: 'Cookie Policy',
    acceptableUse: 'Acceptable Use Policy',
    dataProcessing: 'Data Processing Addendum',
    security: 'Security',
  },
})
