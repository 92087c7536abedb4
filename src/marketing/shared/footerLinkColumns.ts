import { administrationMailLink } from './companyDetails'

interface FooterLink {
  label: string
  to: string
  /** Opens in a new tab. */
  external?: boolean
}

const COMPARED: [vendor: string, path: string][] = [
  ['Vagaro', 'vagaro'],
  ['QuickBooks', 'quickbooks'],
  ['QuickBooks Payroll', 'quickbooks-payroll'],
  ['Humi', 'humi'],
  ['Square Appointments', 'square-appointments'],
  ['Xero', 'xero'],
  ['Deputy', 'deputy'],
  ['Homebase', 'homebase'],
  ['When I Work', 'when-i-work'],
  ['Acuity Scheduling', 'korvanta-vs-acuity-scheduling'],
  ['Gusto', 'gusto'],
  ['ADP', 'adp'],
  ['Paychex', 'paychex'],
]

/** The site map under every page. */
export const footerLinkColumns: { title: string; links: FooterLink[] }[] = [
  {
    title: 'Company',
    links: [
      { label: 'About', to: '/about' },
      { label: 'Careers (coming soon)', to: '/about#careers' },
      { label: 'Press', to: administrationMailLink, external: true },
    ],
  },
  {
    title: 'Product',
    links: [
      { label: 'Features', to: '/features' },
      { label: 'Workforce', to: '/workforce' },
      { label: 'Booking', to: '/booking' },
      { label: 'Industries', to: '/industries' },
      { label: 'Marketing', to: '/marketing' },
      { label: 'Payroll', to: '/payroll' },
      { label: 'Website Builder', to: '/website-builder' },
      { label: 'Pricing', to: '/pricing' },
      { label: 'Status', to: '/status', external: true },
      { label: 'Roadmap', to: administrationMailLink, external: true },
    ],
  },
  {
    title: 'Resources',
    links: [
      { label: 'Blog', to: '/blog' },
      { label: 'Demo / Test Drive', to: '/demo' },
      { label: 'FAQ', to: '/faq' },
      { label: 'Help Center', to: '/client/support' },
      { label: 'Documentation', to: '/docs' },
      { label: 'Zapier automation', to: '/zapier' },
      { label: 'QuickBooks onboarding', to: '/docs?topic=quickbooks-onboarding' },
      { label: 'Xero onboarding', to: '/docs?topic=xero-onboarding' },
    ],
  },
  {
    title: 'Compare',
    links: [
      { label: 'Compare hub', to: '/compare' },
      { label: 'Alternatives hub', to: '/alternatives' },
      ...COMPARED.map(([vendor, path]) => ({ label: `Korvanta vs ${vendor}`, to: `/compare/${path}` })),
    ],
  },
  {
    title: 'Legal',
    links: [
      { label: 'Terms of Service', to: '/terms' },
      { label: 'User Agreement', to: '/user-agreement' },
      { label: 'Privacy Policy', to: '/privacy' },
      { label: 'Account deletion', to: '/account-deletion' },
      { label: 'Cookie Policy', to: '/cookie' },
      { label: 'Acceptable Use Policy', to: '/acceptable-use' },
      { label: 'Data Processing Addendum', to: '/data-processing' },
      { label: 'Security', to: '/security' },
    ],
  },
]
