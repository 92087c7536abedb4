/** An article that the help centre's search can find. */
export interface HelpArticle {
  /**
   * The heading of the article, and the part that weighs most when it holds the whole query:
   * searchHelp adds 2 for that, against 1 for the description and 1 for the keywords. Articles
   * with equal scores are put in the order of their titles, and articlesFrom sorts its list by
   * title too, so a new wording can move an article in both places.
   */
  title: string
  /**
   * Its words are searched like those of the title, the path and the keywords, and the whole query
   * found in it adds 1. For the built-in "/workforce" article, "approve hours" scores 3 + 3 for
   * the two words, 3 for the built-in path and 1 for the phrase, which makes 10. "hours approve"
   * finds the same words but not the phrase, and stays at 9.
   */
  description: string
  /** A path of the application, with or without a query or a fragment. */
  to: string
  /**
   * Entries may be phrases. The search joins them with the other texts and splits the result into
   * words, so "time tracking" can be found by either word. The entry as a whole matters just for
   * the phrase bonus: "time tracking" lies within one entry and earns 1 more, while "tracking
   * clock" spans two entries and earns nothing there. The bonus is given once, however many
   * entries hold the query.
   */
  keywords: string[]
}

/**
 * Builds an article from four strings, which the compiler cannot tell apart, so swapped arguments
 * pass unnoticed: the path comes first, then the title, the keywords and the description. Keywords
 * are split at a comma followed by a space. "domain, dns" gives two entries, whereas "domain,dns"
 * would stay one, and an empty string would give one empty entry, not an empty list.
 */
const article = (to: string, title: string, keywords: string, description: string): HelpArticle => ({
  to,
  title,
  keywords: keywords.split(', '),
  description,
})

/**
 * The built-in articles, which loadHelpArticles returns as they are when the site map cannot be
 * had. Their paths also form priorityRoutes in the search, so an entry here lifts its path by 3
 * points, even when the article itself came from the site map. In articlesFrom the site map's
 * article replaces the one here with the same path, without merging the two. Paths with a query or
 * a fragment, such as "/docs#integrations", are not replaced, because site map addresses are cut
 * down to their pathname. Keep each path unique: articlesFrom drops repeats, and the tests count
 * on this list's length.
 */
export const helpSearchCatalog: HelpArticle[] = [
  article(
    '/docs?topic=quickbooks-onboarding',
    'Xero & QuickBooks onboarding guide',
    'xero, quickbooks, onboarding, accounting, export',
    'Connect Korvanta to either accounting service, sync payroll journals and check your exports.',
  ),
  article(
    '/help/domains',
    'Custom domain walkthrough',
    'domain, dns, godaddy, ssl',
    'Forward a GoDaddy domain or connect DNS records for a booking site under your own name.',
  ),
  article(
    '/compare/deputy',
    'Korvanta vs Deputy',
    'deputy, comparison, workforce',
    'See what one tool for booking and payroll changes for your team.',
  ),
  article(
    '/compare/humi',
    'Korvanta vs Humi',
    'humi, comparison, hr',
    'Compare a full operations suite with an HR-only toolkit.',
  ),
  article(
    '/compare/xero',
    'Korvanta vs Xero',
    'xero, comparison, accounting',
    'Learn how Korvanta complements your accounting service.',
  ),
  article(
    '/workforce',
    'Workforce command center',
    'workforce, time tracking, clock, payroll',
    'Clock in and out, approve hours and prepare exports for payroll.',
  ),
  article(
    '/payroll/canada',
    'Canadian payroll coverage',
    'canada, payroll, cpp, ei',
    'CPP, EI and provincial tax logic, with tools for ROE and T4 forms.',
  ),
  article(
    '/marketing/analytics-dashboard',
    'Marketing analytics dashboard',
    'analytics, marketing, dashboard',
    'Follow campaign performance, churn and client segments.',
  ),
  article(
    '/docs#integrations',
    'Zapier & webhooks preview',
    'zapier, webhooks, integrations, automations',
    'A first look at the coming Zapier and webhook integrations.',
  ),
  article(
    '/website-builder',
    'Website builder tips',
    'website, builder, themes, seo',
    'Layouts, navigation, galleries and search settings for your site.',
  ),
  article(
    '/features',
    'Stripe checkout and eCommerce',
    'stripe, checkout, ecommerce, payments',
    'Sell products, take deposits and refund payments on your own storefront.',
  ),
  article(
    '/payroll/tools/roe',
    'ROE, T4, and W-2 tools',
    'roe, t4, w2, payroll forms',
    'Generate government forms from your payroll exports.',
  ),
  article(
    '/blog',
    'Growth stories from the blog',
    'blog, stories, growth',
    'How service teams grow their bookings and revenue.',
  ),
]

/** What a client comes for; these come before all that is for businesses. */
export const clientArticles: HelpArticle[] = [
  article(
    '/dashboard',
    'Move or cancel a visit',
    'move, reschedule, change, cancel, visit, appointment, booking, time',
    'Open the visit under "Bookings", and choose another time or cancel it there.',
  ),
  article(
    '/client/bookings',
    'Get an invoice',
    'invoice, receipt, payment, paid',
    'Each of your bookings has its invoice and what was paid for it.',
  ),
  article('/client/payments', 'Your saved cards', 'card, payment, pay, remove', 'Add a card, or remove an old one.'),
  article(
    '/client/packages',
    'Your prepaid packages',
    'package, credits, sessions, prepaid',
    'See how many sessions are left, and until when.',
  ),
  article('/client/profile', 'Your name, phone and password', 'profile, phone, name, password', 'Change your details.'),
  article('/client/reviews', 'Review a visit', 'review, stars, rating', 'Tell the business how it was.'),
]

/** What the platform's own pages are called and about, where their addresses do not say it well enough. */
export const siteMapPages: Record<string, { title?: string; description?: string; keywords?: string[] } | undefined> = {
  '/': {
    title: 'Korvanta home',
    description: 'The operating system for service businesses.',
    keywords: ['zapier', 'webhooks', 'integrations', 'automation', 'slack'],
  },
  '/features': {
    title: 'Platform features',
    description: 'Every booking, scheduling, payroll and commerce feature in one list.',
    keywords: ['zapier', 'webhooks', 'integrations', 'automation'],
  },
  '/pricing': {
    title: 'Pricing plans',
    description: 'Compare the Starter, Pro, Business and Enterprise plans.',
  },
  '/docs': {
    title: 'Korvanta documentation',
    description: 'Help articles, onboarding guides and integrations.',
    keywords: ['zapier', 'webhooks', 'integrations', 'api'],
  },
  '/blog': {
    title: 'Korvanta blog',
    description: 'Stories on scaling bookings, payroll and automation.',
  },
  '/payroll/canada': { title: 'Canadian payroll coverage' },
  '/payroll/usa': { title: 'US payroll coverage' },
  '/payroll/tools/roe': { title: 'ROE generator guide' },
  '/payroll/tools/t4': { title: 'T4 generator guide' },
  '/payroll/tools/w2': { title: 'W-2 generator guide' },
  '/help/domains': {
    title: 'Custom domain walkthrough',
    description: 'Forward a GoDaddy domain or connect DNS records for a booking site under your own name.',
  },
  '/compare/vagaro': {
    title: 'Korvanta vs Vagaro',
    description: 'How Korvanta stands beside Vagaro for salons and studios.',
  },
  '/compare/quickbooks': {
    title: 'Korvanta vs QuickBooks',
    description: 'How Korvanta stands beside QuickBooks for payroll and invoices.',
  },
  '/compare/humi': {
    title: 'Korvanta vs Humi',
    description: 'How Korvanta stands beside Humi for HR and operations.',
  },
  '/compare/square-appointments': {
    title: 'Korvanta vs Square Appointments',
    description: 'How Korvanta stands beside Square Appointments for online booking.',
  },
  '/compare/xero': {
    title: 'Korvanta vs Xero',
    description: 'How Korvanta stands beside Xero for your accounting.',
    keywords: ['zapier', 'integrations'],
  },
  '/compare/deputy': {
    title: 'Korvanta vs Deputy',
    description: 'How Korvanta stands beside Deputy for shifts and time tracking.',
    keywords: ['zapier', 'integrations'],
  },
  '/marketing': {
    description: 'Campaigns, coupons and retention flows for your clients.',
    keywords: ['zapier', 'campaigns', 'automations'],
  },
  '/marketing/email-campaigns': {
    description: 'Win clients back with targeted e-mail campaigns.',
    keywords: ['zapier', 'automations', 'emails'],
  },
  '/marketing/analytics-dashboard': {
    description: 'Follow campaign performance, churn and client segments.',
  },
  '/marketing/clients-360': {
    description: 'See the whole client journey and plan how to keep them.',
    keywords: ['zapier', 'integrations', 'crm'],
  },
  '/status': { keywords: ['zapier', 'api', 'integrations', 'uptime'] },
  '/workforce': { keywords: ['time tracking', 'clock', 'payroll'] },
}
