/*
 * Supplies the texts, links and pictures of the general booking page and leaves the whole layout
 * to `BookingLandingPage`. The config is built once, when the module loads, and `link`,
 * `productPicture` and `freeApplicationSchema` run at that moment rather than on each render. It
 * holds what is particular to this page; the steps, manager controls, invitations, checkout and
 * closing panel come from `bookingSharedSections`, so an edit there also changes the doctor and
 * salon pages.
 */
import { productPicture } from '../../shared/blocks/productPictures'
import { bookingDemoServicesPath } from '../../shared/demoTenants'
import { freeApplicationSchema } from '../freeApplicationSchema'
import { link } from '../landingRecords'
import { BookingLandingPage } from './BookingLandingPage'
import type { BookingLandingConfig } from './bookingLandingConfig'
import { bookingRegisterPath } from './bookingSharedSections'

/**
 * Feeds both the page metadata and the application schema, so the two name the same page. The
 * "Explore booking features" link below, and one on the salon page, spell out `/booking`
 * themselves and must be changed along with it.
 */
const path = '/booking'
/**
 * Shared by the `og` and `twitter` blocks so that both previews carry one title. `meta.title`
 * repeats the same words as its own literal, so editing this constant leaves the page title as it
 * was.
 */
const sharingTitle = 'Online Booking & Team Scheduling with Payments | Korvanta'

/**
 * The order of `features` and `highlights` is the order on the page. Their titles serve as React
 * keys and must be unique within each list, while labels and icons may repeat, as `payment` does.
 * An `icon` should be a key of `bookingFeatureIcons`; it is a plain lookup with a general sign as
 * fallback. Pictures alternate by position: of the five highlights, the first, third and fifth
 * have theirs on the right, the second and fourth on the left on wide screens. Inserting one in
 * the middle therefore flips the side of those after it.
 */
const bookingHubConfig: BookingLandingConfig = {
  meta: {
    title: 'Online Booking & Team Scheduling with Payments | Korvanta',
    description:
      'Online booking for service businesses: live availability by provider, team calendars, packages, group classes and payment at checkout.',
    path,
    image: '/images/booking-hub-preview.png',
    og: {
      title: sharingTitle,
      description: 'Let clients pick a provider and a time, pay online and reschedule by themselves.',
    },
    twitter: {
      title: sharingTitle,
      description: 'Korvanta puts online booking, team calendars and payments in one workspace.',
    },
  },
  schema: freeApplicationSchema(
    'Korvanta Booking & Scheduling',
    path,
    'Online booking with live availability, team scheduling and card payments for service businesses.',
  ),
  hero: {
    badge: 'Real-time availability',
    title: 'Online booking that knows who is free',
    subtitle:
      'Clients choose a service, a provider and a time that is really open. The booking lands on your team’s calendar, paid if you want it to be.',
    bullets: [
      'Open times come from each provider’s own availability.',
      'Take full payment, a deposit or a card on file through Stripe.',
      'Sell packages and fill group classes from the same page.',
    ],
    primaryCta: link('Start booking online', bookingRegisterPath),
    secondaryCta: link('Preview a live service page', bookingDemoServicesPath),
  },
  featuresHeading: 'Why teams choose Korvanta',
  featuresTitle: 'From the first click to the payment',
  featuresIntro: 'The booking page, the calendar and the checkout share one set of records, so nothing is typed twice.',
  features: [
    {
      icon: 'availability',
      label: 'Availability',
      title: 'A live slot picker',
      description:
        'Clients see the open times of each provider, or of everyone at once. A booked time leaves the list.',
      link: link('See live availability', bookingDemoServicesPath),
    },
    {
      icon: 'meeting',
      label: 'Public links',
      title: 'A booking page for each person',
      description:
        'Staff share a personal “book with me” link for consultations and interviews. No payment is asked for.',
      link: link('Open public-link settings', '/recruiter/public-link'),
    },
    {
      icon: 'calendar',
      label: 'Calendars',
      title: 'Manager and team calendars',
      description: 'Managers see the whole team by day, week or month. Employees see their own bookings and shifts.',
      link: link('Explore vertical solutions', '/booking/salon'),
    },
    {
      icon: 'payment',
      label: 'Checkout',
      title: 'Payment at booking',
      description: 'Choose whether clients pay now, leave a deposit or put a card on file.',
      link: link('See payment options', '/booking/tutor'),
    },
    {
      icon: 'payment',
      label: 'Packages',
      title: 'Prepaid packages and credits',
      description: 'Sell several sessions at once. Each booking uses a credit, and clients see what is left.',
      link: link('Preview a live service page', bookingDemoServicesPath),
    },
    {
      icon: 'team',
      label: 'Group booking',
      title: 'Classes with a seat limit',
      description: 'Give a service a capacity. Clients see the seats left, and a full class takes no more bookings.',
      link: link('Explore booking features', '/booking'),
    },
  ],
  highlights: [
    {
      overline: 'Client experience',
      title: 'Their provider, or the first one free',
      body: 'Regulars go straight to the person they like. New clients pick a time first and choose among those who are free.',
      points: [
        'Days without an open time are plain to see on the calendar.',
        'The chosen time is held while the client checks out.',
      ],
      links: [link('Try a demo calendar', bookingDemoServicesPath)],
      image: productPicture('booking-slots', 'A calendar with open times for one provider'),
    },
    {
      overline: 'Meet with me',
      title: 'A personal link for every conversation',
      body: 'Consultations and interviews need a time, not a basket. Staff turn on their own link and share it wherever they like.',
      points: [
        'The link follows the person’s availability.',
        'Visitors book without paying.',
        'A video meeting link can come with the confirmation.',
      ],
      links: [link('Enable public bookings (login required)', '/recruiter/public-link')],
      image: productPicture('meeting-link', 'A personal meeting page with open times'),
    },
    {
      overline: 'Operations',
      title: 'Bookings, shifts and leave in view',
      body: 'Managers plan the week with appointments and time off in front of them.',
      points: [
        'Filter the calendar by department or employee.',
        'Review leave requests and shift swaps in the same workspace.',
      ],
      links: [link('Review team availability tools', '/booking/salon')],
      image: productPicture('team-calendar', 'A team calendar with bookings, shifts and time off'),
    },
    {
      overline: 'Prepaid booking',
      title: 'Packages that count themselves',
      body: 'A client buys a block of sessions once and books them one at a time.',
      points: [
        'Each booking takes one credit from the package.',
        'Give a package an expiry, or none.',
        'Clients see their remaining credits in their portal.',
      ],
      links: [link('See live availability', bookingDemoServicesPath)],
      image: productPicture('packages', 'A package with its used and remaining credits'),
    },
    {
      overline: 'Classes and capacity',
      title: 'Fill the class without overfilling it',
      body: 'Group services take bookings until the last seat is gone.',
      points: [
        'Set the capacity on the service.',
        'Each time shows the seats that are left.',
        'One-to-one and group services share one booking page.',
      ],
      links: [link('Review team availability tools', '/booking/salon')],
      image: productPicture('group-class', 'A group class with taken and free seats'),
    },
  ],
  faqTitle: 'Booking and scheduling questions',
  faqIntro: 'What people ask before they put a booking page online.',
  faq: [
    {
      question: 'Can two clients book the same time?',
      answer:
        'Not for a one-to-one service. If someone else takes the time first, the client is told and picks another.',
    },
    {
      question: 'Do I have to take payment online?',
      answer: 'No. Clients can book without paying, and you collect in person or send a payment link later.',
    },
    {
      question: 'Can clients cancel or reschedule by themselves?',
      answer: 'Yes. The confirmation email has links for both, and you set the cancellation policy that applies.',
    },
    {
      question: 'Can I add booking to the website I already have?',
      answer: 'Yes. Copy the embed snippet from your settings, or build a new site with the website builder.',
    },
    {
      question: 'Does it work for more than one location?',
      answer: 'Yes. Set up each location as a department, with its own people and services.',
    },
  ],
}

/**
 * Takes no props, and passes the same config object on each render. To change how the page is
 * arranged, edit `BookingLandingPage`, bearing in mind that the doctor and salon pages follow; to
 * change what it says, edit the config above.
 */
export const BookingHubPage = () => <BookingLandingPage config={bookingHubConfig} />
