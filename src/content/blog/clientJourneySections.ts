/*
 * Supplies the text of a six-part guide that follows a client from the first look at a website to
 * the pay of the person who served them. It is data only: one array, built when the module loads,
 * with a heading and a list of paragraphs for each part. The parts lean on what comes before them,
 * so their order carries the argument.
 */
import type { BlogSection } from './blogPosts'

/**
 * The numbers are typed into the headings and are not derived from the position in the array. A
 * new part between 2 and 3 therefore means renaming the old 3 to 6 as 4 to 7. Part 5 speaks of
 * "each step so far" and part 6 of where the journey ends, so both have to stay behind the others.
 * The array is annotated with its type, so importers see plain BlogSection items and not the
 * literal strings.
 */
export const clientJourneySections: BlogSection[] = [
  {
    heading: '1. First impressions start with your website',
    paragraphs: [
      'Most clients meet your website before they meet you. Start from a template, put in your own pictures and words, and publish on your own domain, where a certificate is issued for you.',
      'Then follow every button on the site. Each should end at a service that can be booked, because a visitor who has to call will often decide to call later.',
    ],
  },
  {
    heading: '2. Turn interest into a confirmed booking',
    paragraphs: [
      'Let clients choose the location, the provider and a free time, add an extra, and put several services into one basket. Every question that the page answers is one that your front desk is spared.',
      'A reminder before the visit and a card on file make the booking something that both sides can count on.',
    ],
  },
  {
    heading: '3. Deliver the visit',
    paragraphs: [
      'A good visit needs the right person, rested and on time. Plan shifts and breaks around the bookings, and let staff see their day on their phones.',
      'As the owner, watch a few figures for each provider. They show who is overbooked and who has room long before a review does.',
    ],
  },
  {
    heading: '4. Follow up, and earn loyalty',
    paragraphs: [
      'The weeks after a visit decide whether there is another. Win-back, VIP, no-show and anniversary campaigns each find their own recipients, and you preview them before they go.',
      'Before you write to somebody in person, open their 360° view. Their visits and their spending are on one page.',
    ],
  },
  {
    heading: '5. Automate the back office',
    paragraphs: [
      'Each step so far leaves an event behind. With Zapier, a new booking can add a row to a sheet or a message to the team’s channel.',
      'Revenue goes to QuickBooks or Xero as a balanced journal, with services, products, tax and tips already apart.',
    ],
  },
  {
    heading: '6. Close the loop with payroll and compliance',
    paragraphs: [
      'The journey ends when the person who gave the service is paid for it. Approved time becomes a payroll that you preview and finalize.',
      'T4 slips, W-2 forms and Records of Employment are prepared from those payrolls, so the end of the year holds no surprises.',
    ],
  },
]
