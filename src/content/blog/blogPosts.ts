/**
 * Holds the details of the posts in one array, which the index, the cards and the post page read.
 * `BlogIndexPage` sorts a copy by date, `PostCard` links to the address from `blogPostPath`, and
 * `BlogPostPage` finds the entry again by its slug before it loads the body. A new post needs an
 * entry here and a file of the same name in `posts/`; a test compares the two. 'client-journey' is
 * the exception, since its body belongs to `ClientJourneyArticle`. Slugs must be unique, because
 * the lookup stops at the first match and the index uses them as keys.
 */
export interface BlogPost {
  /** The last segment of the post's address, and the name of its body's file in `posts/`. */
  slug: string
  /**
   * Serves as the card's link, the h1, the badge's subtitle and the `og` title, and with a suffix
   * as the page title. It has to make sense in each of these places, with or without the
   * description beside it.
   */
  title: string
  /**
   * Appears on the card, as the lead under the h1 and as the page's meta description. Readers meet
   * it before the body or without it, so it cannot rely on anything said there.
   */
  description: string
  /** A calendar date, or an instant in UTC. */
  datePublished: string
  /**
   * A free label, not a key of `blogCategoryConfigs`: 'Hiring' and 'Year-end' have no category
   * page, and a new label needs no entry elsewhere. It is shown as a tag on the card and on the
   * post. It also stands in the badge when `heroOverline` is missing, so 'fix-scheduling-chaos'
   * shows 'Operations' in both places, while 'multi-location-operations' shows 'Multi-location' in
   * the badge and 'Operations' as its tag.
   */
  category: string
  /**
   * The card shows the first three in this order, so the most telling ones belong at the front.
   * Leaving the field out gives a card without tags.
   */
  tags?: string[]
  /** Stands above the title in place of the category. */
  heroOverline?: string
}

/**
 * One block of an article's body. Each file in `posts/` has an array of these as its default
 * export, and `clientJourneySections` is passed to the same layout. Each field is optional, so a
 * block may be text alone or a picture alone. `BlogArticle` draws the parts in a fixed order,
 * heading, picture, paragraphs, whatever the order in the object, and ends each block with a line.
 */
export interface BlogSection {
  /**
   * Without it the block has no h2 and reads as a continuation of the one before, as an opening
   * passage might.
   */
  heading?: string
  /**
   * Drawn when `src` is not empty. `alt` may be left out if the heading describes the picture well
   * enough, because it is used instead; with neither, the text is 'Blog visual'.
   */
  image?: { src: string; alt?: string }
  /**
   * One string for each paragraph, handed on in order and placed below the picture.
   */
  paragraphs?: string[]
}

/** Every post without its body, which loads with the post's page. */
export const blogPosts: BlogPost[] = [
  {
    slug: 'secure-hiring-resume-upload-onboarding',
    title: 'From job posting to first shift: hiring and onboarding in one place',
    description:
      'Post a job, receive scanned résumés, collect signed documents and turn the candidate into an employee, without a single attachment in your inbox.',
    datePublished: '2025-12-22T12:00:00Z',
    category: 'Hiring',
    tags: ['hiring', 'onboarding', 'resume upload', 'documents', 'security'],
  },
  {
    slug: 'enterprise-payroll-workflows-qb-xero-zapier',
    title: 'Send finalized payroll to QuickBooks, Xero or Zapier',
    description:
      'A finalized payroll can be posted as a balanced journal to QuickBooks or Xero, or sent to your own automations as an event.',
    datePublished: '2025-12-16T12:00:00Z',
    category: 'Product',
    tags: ['payroll', 'quickbooks', 'xero', 'zapier', 'automation'],
  },
  {
    slug: 'smarter-invoice-system-service-businesses',
    title: 'Invoices that start from the payroll you already ran',
    description:
      "Staffing and outsourcing teams bill for the hours that they pay. Korvanta builds the client's invoice from finalized payroll and adds your fee.",
    datePublished: '2025-12-14T12:00:00Z',
    category: 'Product',
    tags: ['invoicing', 'billing', 'payroll', 'outsourcing', 'tax'],
  },
  {
    slug: 'modern-payroll-for-service-businesses',
    title: 'Payroll that begins with the shift',
    description:
      'In a service business, most of payroll is decided before payday. Here is how Korvanta carries a shift through to the payslip, and where its coverage ends.',
    datePublished: '2025-12-12',
    category: 'Payroll',
    tags: ['payroll', 'operations', 'canada', 'usa', 'compliance'],
  },
  {
    slug: 'client-journey',
    title: 'Designing a Client Journey with Korvanta',
    description: 'Six steps that lead a client from the first look at your website to the next appointment.',
    datePublished: '2025-11-04',
    category: 'Growth Playbooks',
    tags: ['client journey', 'automation', 'booking'],
  },
  {
    slug: 'adp-alternative-canada-us-service-teams',
    title: 'Weighing an alternative to ADP for a team in Canada and the U.S.',
    description:
      'ADP is a payroll and HR provider. Korvanta is an operations platform with payroll inside. Three example scenarios help you tell which kind you need.',
    datePublished: '2025-12-10',
    category: 'Payroll',
    tags: ['payroll', 'canada', 'usa', 'comparison'],
  },
  {
    slug: 'fix-scheduling-chaos',
    title: 'How to fix a schedule that lives in five places',
    description:
      'A spreadsheet, a group chat and a note by the till each hold part of the week. Here is how to get back to one schedule.',
    datePublished: '2025-03-01',
    category: 'Operations',
    tags: ['scheduling', 'operations', 'payroll'],
  },
  {
    slug: 'break-enforcement-matters',
    title: 'Break rules are a scheduling tool',
    description: 'A planned break protects the employee, the front desk and the payroll at once.',
    datePublished: '2025-03-02',
    category: 'Scheduling',
    tags: ['breaks', 'compliance', 'coverage'],
  },
  {
    slug: 'payroll-errors-cost',
    title: 'What a payroll error really costs',
    description: 'The wrong amount is the small part. The rest is time, corrections and trust.',
    datePublished: '2025-03-03',
    category: 'Payroll',
    tags: ['payroll', 'compliance', 'operations'],
  },
  {
    slug: 'booking-app-alone',
    title: 'Why a booking app alone is not enough',
    description:
      'A booking is a promise that somebody will be there. The calendar that makes the promise has to know your staff.',
    datePublished: '2025-03-04',
    category: 'Booking',
    tags: ['booking', 'scheduling', 'staffing'],
  },
  {
    slug: 'too-many-tools-cost',
    title: 'The cost of running on too many tools',
    description:
      'Subscriptions are the cost that you can see. The larger one is the work of keeping the tools in agreement.',
    datePublished: '2025-03-05',
    category: 'Operations',
    tags: ['tooling', 'consolidation', 'efficiency'],
  },
  {
    slug: 'multi-location-operations',
    title: 'Running several locations from one schedule',
    description: 'The second location is where managing by walking around stops working.',
    datePublished: '2025-03-06',
    category: 'Operations',
    tags: ['multi-location', 'scheduling', 'staffing'],
    heroOverline: 'Multi-location',
  },
  {
    slug: 'employee-self-service',
    title: 'Self-service gives managers their afternoons back',
    description: 'Most questions that reach a manager are ones that the employee would rather answer alone.',
    datePublished: '2025-03-07',
    category: 'Workforce',
    tags: ['self-service', 'staff', 'booking'],
  },
  {
    slug: 'scheduling-improves-payroll',
    title: 'A better schedule makes a better payroll',
    description: 'When the plan is accurate, checking the hours means looking at the exceptions.',
    datePublished: '2025-03-08',
    category: 'Payroll',
    tags: ['scheduling', 'payroll', 'compliance'],
  },
  {
    slug: 'scheduling-and-booking-together',
    title: 'Booking and scheduling belong together',
    description: 'Clients and managers are asking the same question: who is free, and when?',
    datePublished: '2025-03-09',
    category: 'Booking',
    tags: ['booking', 'scheduling', 'availability'],
    heroOverline: 'Booking + Scheduling',
  },
  {
    slug: 'quickbooks-xero-integration',
    title: 'Less month-end cleanup with QuickBooks and Xero exports',
    description: 'Choose your accounts once, and payroll and revenue arrive in the ledger as balanced journals.',
    datePublished: '2025-03-10',
    category: 'Accounting',
    tags: ['accounting', 'quickbooks', 'xero'],
  },
  {
    slug: 'canada-us-payroll-one-system',
    title: 'Canadian and U.S. payroll in one workflow',
    description:
      'The rules differ at the border. The routine of scheduling, approving and finalizing does not have to.',
    datePublished: '2025-03-11',
    category: 'Payroll',
    tags: ['payroll', 'canada', 'usa', 'compliance'],
    heroOverline: 'Cross-border payroll',
  },
  {
    slug: 'salon-spa-payroll-canada-us',
    title: 'Payroll for salons and spas',
    description: 'Hourly pay, commission and tips on one payslip, from a week that never went as planned.',
    datePublished: '2025-03-12',
    category: 'Payroll',
    tags: ['payroll', 'salon', 'spa', 'beauty'],
    heroOverline: 'Beauty payroll',
  },
  {
    slug: 'shift-premiums-tips-union-dues',
    title: 'Shift premiums, tips, union dues and garnishments',
    description: 'Four lines that make service payroll different, and what Korvanta does with each.',
    datePublished: '2025-03-13',
    category: 'Payroll',
    tags: ['payroll', 'tips', 'union', 'shift-premium'],
    heroOverline: 'Service payroll',
  },
  {
    slug: 'roe-t4-w2-year-end-guide',
    title: 'ROE, T4 and W-2: a short guide to the forms',
    description: 'What each form is for, and how Korvanta prepares it from the payrolls that you finalized.',
    datePublished: '2025-03-14',
    category: 'Year-end',
    tags: ['payroll', 'roe', 't4', 'w2', 'year-end'],
  },
  {
    slug: 'call-center-payroll-night-shifts',
    title: 'Call center payroll when the shift crosses midnight',
    description: 'Nights, overtime and remote agents test a payroll. Most of the answers lie in how time is recorded.',
    datePublished: '2025-03-15',
    category: 'Payroll',
    tags: ['payroll', 'call-center', 'overtime', 'remote-work'],
    heroOverline: 'Call center',
  },
  {
    slug: 'non-taxable-reimbursements-vs-allowances',
    title: 'Reimbursement or allowance? Why the difference matters',
    description: "Both put money in an employee's account. Only one of them repays a cost.",
    datePublished: '2025-03-16',
    category: 'Payroll',
    tags: ['payroll', 'reimbursement', 'allowance', 'tax'],
    heroOverline: 'Reimbursements',
  },
  {
    slug: 'korvanta-vs-gusto',
    title: 'Korvanta and Gusto: which problem are you solving?',
    description:
      'Gusto is a payroll and HR product. Korvanta runs the working day and pays for it. The choice depends on where your trouble begins.',
    datePublished: '2025-03-17',
    category: 'Comparison',
    tags: ['comparison', 'gusto', 'payroll', 'operations'],
    heroOverline: 'Comparisons',
  },
]

/**
 * Gives the address that the cards link to and that the post page reports as its own, so the two
 * agree. The slug goes in without encoding, which is why slugs keep to lowercase letters, digits
 * and hyphens. For 'client-journey' the result equals the path that `ClientJourneyArticle` writes
 * out by hand. Changing the prefix here would leave that path and the links on the index page
 * behind.
 */
export const blogPostPath = ({ slug }: BlogPost) => `/blog/${slug}`
