/**
 * Holds the fixed texts of the marketing home page as plain arrays, with no logic of their own.
 * The sections in `homeLandingSections` map over the names, features, plans and testimonials in
 * array order, so moving an entry here moves it on the page. An anchor works while some element on
 * the page has the same id without the `#`: `#pricing` finds the section to which `PricingSection`
 * gives the id `pricing`.
 */
export const homeAnchorLinks = [
  { href: '#features', label: 'Features' },
  { href: '#pricing', label: 'Pricing' },
  { href: '#testimonials', label: 'Testimonials' },
  { href: '#faq', label: 'FAQ' },
]

/**
 * Each name is also its React key in `TrustedBySection`, so a name may stand here once.
 */
export const trustedByNames = ['Maplewood', 'Northlight', 'Tidepool', 'Juniper & Co', 'Brightside', 'Oakline']

/**
 * A closed set, so a misspelt icon in `features` fails the type check instead of reaching
 * `FeatureIcon`.
 */
export type FeatureIconName = 'calendar' | 'cash' | 'rocket' | 'chart' | 'users' | 'shield'

/**
 * The written type keeps `icon` a `FeatureIconName`; inferred, it would widen to `string`. `title`
 * is the React key and must be unique. The subheading of `FeaturesSection` speaks of six tools, so
 * adding or removing an entry means changing that text too.
 */
export const features: { title: string; body: string; icon: FeatureIconName }[] = [
  {
    title: 'Unified scheduling',
    body: 'Shifts, bookings and time off share one calendar, so nobody is promised twice.',
    icon: 'calendar',
  },
  {
    title: 'Payroll automation',
    body: 'Approved hours turn into payslips with taxes worked out for Canada and the United States.',
    icon: 'cash',
  },
  {
    title: 'Booking website',
    body: 'Publish a site in your own colours where clients book and pay at any hour.',
    icon: 'rocket',
  },
  {
    title: 'Team productivity',
    body: 'See hours, utilisation and sales side by side, and act before a week gets away from you.',
    icon: 'chart',
  },
  {
    title: 'Customer lifecycle',
    body: 'Follow every client from the first visit to the tenth, with reminders that bring them back.',
    icon: 'users',
  },
  {
    title: 'Enterprise controls',
    body: 'Roles, approvals and an audit trail keep several locations in step.',
    icon: 'shield',
  },
]

/**
 * `price` is display text, not a number. `PricingSection` adds "/mo" unless it is exactly
 * `Custom`, so `$29` shows as "$29/mo" and `Custom` stands alone. Each plan with `highlighted` set
 * gets the "Most Popular" badge, so keep it to one.
 */
export const plans = [
  {
    name: 'Starter',
    price: '$29',
    desc: 'For a small team that is leaving spreadsheets behind.',
    features: ['Team calendar', 'Basic booking page', 'Core payroll sync'],
    highlighted: false,
  },
  {
    name: 'Growth',
    price: '$79',
    desc: 'For busy businesses that add people and services.',
    features: ['Advanced automations', 'Role permissions', 'Analytics dashboard'],
    highlighted: true,
  },
  {
    name: 'Enterprise',
    price: 'Custom',
    desc: 'For groups with many locations and their own rules.',
    features: ['Dedicated onboarding', 'Priority support', 'Enterprise controls'],
    highlighted: false,
  },
]

/**
 * Quotes are stored without quotation marks, because `TestimonialsSection` adds them. `name` is
 * the React key.
 */
export const testimonials = [
  {
    quote: 'Payroll used to take my whole Friday. Now I check it over coffee and press send.',
    name: 'Marta Lindqvist',
    role: 'Operations manager',
  },
  {
    quote: 'Clients book at midnight and my team sees it at breakfast. We stopped playing phone tag.',
    name: 'Devon Achterberg',
    role: 'Studio owner',
  },
  {
    quote: 'Three locations, one schedule. I finally know who is working where without asking.',
    name: 'Priya Ramanathan',
    role: 'General manager',
  },
]

/**
 * The onboarding answer names Growth and Enterprise as plain text, so renaming a plan in `plans`
 * means editing it here as well.
 */
export const faqItems = [
  {
    q: 'Can I run several locations in one account?',
    a: 'Yes. Each location has its own team, services and hours, and you see them together or one at a time.',
  },
  {
    q: 'Can clients book and pay online?',
    a: 'Yes. Your booking page shows real availability and takes deposits or full payments at checkout.',
  },
  {
    q: 'How do I move over from the tools I use today?',
    a: 'Import your clients, services and staff from spreadsheets, and run both systems side by side until you are ready.',
  },
  {
    q: 'Do you help with onboarding?',
    a: 'The Growth and Enterprise plans include guided onboarding with a specialist who sets things up with you.',
  },
]
