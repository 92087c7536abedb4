/*
 * Gathers the wording, links and pictures that belong to the spa page alone and passes them as one
 * config to the BookingLandingPage component. The config is built once, when the module loads:
 * link and productPicture turn their arguments into records, and freeApplicationSchema derives the
 * structured data from a name, the path and a sentence. Nothing here holds state or reacts to the
 * visitor, so changing the page's own text means editing the config.
 */
import { productPicture } from '../../shared/blocks/productPictures'
import { bookingDemoServicesPath } from '../../shared/demoTenants'
import { freeApplicationSchema } from '../freeApplicationSchema'
import { link } from '../landingRecords'
import { BookingLandingPage } from './BookingLandingPage'
import type { BookingLandingConfig } from './bookingLandingConfig'
import { bookingRegisterPath } from './bookingSharedSections'

/**
 * Feeds both meta.path and the structured data, whose url freeApplicationSchema builds with
 * publicWebUrl(path). Keeping one constant stops the two from naming different addresses.
 */
const path = '/booking/spa'
/**
 * Shared by the og and twitter cards so that both show the same headline. The longer meta.title is
 * separate, and changing one leaves the other as it was.
 */
const sharingTitle = 'Spa Booking & Staff Scheduling | Korvanta'

/**
 * The BookingLandingConfig annotation makes the compiler reject a missing or misspelled key. Every
 * highlight must carry an image, while featuresIntro may be left out, as it is here. The order of
 * features and highlights is the order in which the page component receives them. Both hero
 * targets are imported constants, so a new registration or demo address is set where they are
 * defined.
 */
const spaBookingConfig: BookingLandingConfig = {
  meta: {
    title: 'Spa Booking Software with Memberships & Payments | Korvanta',
    description:
      'Spa booking with therapist availability, rooms, wellness questionnaires, prepaid packages and deposits.',
    path,
    image: '/images/booking-spa-preview.png',
    og: {
      title: sharingTitle,
      description: 'Guests book a treatment and a therapist online, and regulars prepay with packages.',
    },
    twitter: {
      title: sharingTitle,
      description: 'Korvanta brings spa bookings, intake and payments into one calm workspace.',
    },
  },
  schema: freeApplicationSchema(
    'Korvanta Spa Booking',
    path,
    'Online booking, intake forms and prepaid packages for spas.',
  ),
  hero: {
    badge: 'Spa scheduling',
    title: 'A calm start, before the guest walks in',
    subtitle:
      'Guests choose a treatment and a therapist, and settle payment online. Your front desk only has to welcome them.',
    bullets: [
      'Keep therapists, rooms and equipment in one workspace.',
      'Send wellness questionnaires ahead of the visit.',
      'Turn regulars into members with prepaid packages.',
    ],
    primaryCta: link('Start free', bookingRegisterPath),
    secondaryCta: link('Preview a spa booking', bookingDemoServicesPath),
  },
  featuresHeading: 'Spa-friendly features',
  featuresTitle: 'Less paperwork at the front desk',
  features: [
    {
      icon: 'availability',
      label: 'Therapists',
      title: 'Therapists and rooms',
      description:
        'Assign treatments to the therapists who give them, and record the rooms and equipment that they need.',
    },
    {
      icon: 'form',
      label: 'Intake',
      title: 'Wellness questionnaires',
      description: 'Ask about allergies, pressure and preferences before the visit, in a form of your own.',
    },
    {
      icon: 'payment',
      label: 'Checkout',
      title: 'Deposits, packages and tips',
      description: 'Take a deposit, sell a series of treatments and let guests tip by card.',
    },
  ],
  highlights: [
    {
      overline: 'Guest experience',
      title: 'Times that leave room to reset',
      body: 'Guests see only the times that a therapist has open. A cooling time after each treatment keeps the room free for turning over.',
      image: productPicture('booking-slots', 'A calendar with open times for one provider'),
    },
    {
      overline: 'Operations',
      title: 'Rooms and therapists under control',
      body: 'Keep your rooms and equipment as resources, close the hours that you cannot staff, and see the day on one calendar.',
      image: productPicture('team-calendar', 'A team calendar with bookings, shifts and time off'),
    },
  ],
  faqTitle: 'Spa booking questions',
  faq: [
    {
      question: 'Can I sell memberships?',
      answer:
        'You can sell prepaid packages: a number of sessions with an optional expiry. Guests spend one credit at each booking.',
    },
    {
      question: 'Can guests add extras to a treatment?',
      answer: 'Yes. Attach add-ons to a service, and guests pick them before they pay.',
    },
  ],
}

/**
 * The config lives outside the component, so each render passes the same object instead of
 * building a new one.
 */
export const SpaBookingPage = () => <BookingLandingPage config={spaBookingConfig} />
