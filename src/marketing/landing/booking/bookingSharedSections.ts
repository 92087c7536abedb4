/*
 * Holds the content that booking landing pages have in common, so that a page's own config carries
 * only what is particular to it. The register path is defined first and reused by the closing call
 * to action and by the hero of the individual pages. Everything is plain data created once at
 * import and shared by all importers, so it should be read and not changed in place.
 */
import { productPicture } from '../../shared/blocks/productPictures'
import { link } from '../landingRecords'

/**
 * Has to stay above bookingClosingCta, which reads it while the module loads; a const read before
 * its declaration throws. The marketing pages write '/register' themselves, so a change here does
 * not reach them.
 */
export const bookingRegisterPath = '/register'

/**
 * Carries no type annotation, so its shape is inferred. A key that no longer fits is reported
 * where the object is used, not here.
 */
export const bookingClosingCta = {
  overline: 'Booking, payroll, and websites together',
  title: 'Let clients book while you get on with the day.',
  body: 'Publish your services, connect Stripe when you are ready, and keep schedules and pay in the same workspace.',
  primary: link('Start free', bookingRegisterPath),
  secondary: link('Talk to our team', '/contact'),
}

/**
 * These targets are literals that must match the path constants of the pages they point to, such
 * as '/marketing' in the marketing hub and '/booking/tutor' in the tutor page. The compiler cannot
 * notice when they drift apart. None passes a variant, so link leaves that field undefined.
 */
export const bookingSecondaryLinks = [
  link('Website builder', '/website-builder'),
  link('Marketing automation', '/marketing'),
  link('Salon booking', '/booking/salon'),
  link('Tutor scheduling', '/booking/tutor'),
  link('Medical booking', '/booking/doctor'),
]

/** What reads the same on all five booking pages. */
export const bookingSharedSections = {
  howItWorks: {
    overline: 'Process',
    title: 'From a service list to a booked day',
    intro: 'Set it up once. After that, clients do the scheduling themselves.',
    steps: [
      {
        title: 'Publish services and providers',
        description:
          'Give each service a duration and a price, say who provides it, and set the hours they can be booked.',
      },
      {
        title: 'The client picks a time and a provider',
        description:
          'Your page shows only the times that are really open, and holds the chosen one while the client checks out.',
      },
      {
        title: 'Checkout and notifications',
        description:
          'The client pays in the way you chose and gets a confirmation by email, with links to cancel or reschedule.',
      },
    ],
  },
  managerControls: {
    overline: 'Manager controls',
    title: 'Stay in charge of the calendar',
    body: 'Online booking follows your rules, and the front desk can step in at any time.',
    points: [
      'Open or close availability for one person or several at once.',
      'Book on behalf of a client who calls or walks in.',
      'Collect a payment, send a payment link or refund from the booking itself.',
    ],
    image: productPicture('manager-controls', 'A list of bookings with their payment status'),
  },
  invitations: {
    overline: 'Invitations and intake',
    title: 'Invite people, and ask before they arrive',
    body: 'Send a personal invitation with a booking link, and attach the questions you need answered.',
    points: [
      'Templates fill in each recipient’s name and link.',
      'Build intake forms from text, choice, date and file fields.',
      'Answers and uploads are kept with the person’s record.',
    ],
    image: productPicture('intake-form', 'An invitation beside an intake form'),
  },
  checkout: {
    overline: 'Client checkout',
    title: 'One basket for services, packages and products',
    body: 'Card payments run through your own Stripe account. If you would rather be paid in person, clients book without paying.',
    points: [
      'Take the full price or a deposit, or keep a card on file.',
      'Clients add extras, a coupon and a tip before they pay.',
      'Package credits can be spent at checkout.',
    ],
    image: productPicture('checkout', 'A checkout with a service, an add-on and a tip'),
  },
}
