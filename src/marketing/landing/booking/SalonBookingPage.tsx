/*
 * Supplies the content of the booking page for salons and hands it to `BookingLandingPage` for
 * display. As with the other booking pages, the texts are fixed at module load and the component
 * below adds nothing but the config. Demo links and the sign-up link use imported paths, so a
 * change of those targets is made at their source and not in this text.
 */
import { productPicture } from '../../shared/blocks/productPictures'
import { bookingDemoServicesPath } from '../../shared/demoTenants'
import { freeApplicationSchema } from '../freeApplicationSchema'
import { link } from '../landingRecords'
import { BookingLandingPage } from './BookingLandingPage'
import type { BookingLandingConfig } from './bookingLandingConfig'
import { bookingRegisterPath } from './bookingSharedSections'

/**
 * Goes into the metadata and the schema alike. The hub page links here three times with
 * `/booking/salon` written out, so a new address has to be entered there too.
 */
const path = '/booking/salon'
/**
 * One title for both the `og` and the `twitter` preview; `meta.title` has its own wording about
 * online payments.
 */
const sharingTitle = 'Salon Booking & Staff Scheduling | Korvanta'

/**
 * A feature's `link` is optional: the stylist and checkout cards have one, the calendar card does
 * not and shows no button. Each `icon` is a key of `bookingFeatureIcons`, for example
 * `availability` for `EventAvailableOutlined`. The two highlights put their pictures right and
 * then left on wide screens, and a third would be on the right again. Feature and highlight titles
 * double as React keys, so keep them distinct within their list.
 */
const salonBookingConfig: BookingLandingConfig = {
  meta: {
    title: 'Salon Booking Software with Online Payments | Korvanta',
    description:
      'Salon booking with live stylist availability, deposits, add-ons and tips, and a team calendar for shifts and leave.',
    path,
    image: '/images/booking-salon-preview.png',
    og: {
      title: sharingTitle,
      description: 'Clients pick their stylist and pay a deposit; you see every chair’s day at a glance.',
    },
    twitter: {
      title: sharingTitle,
      description: 'Korvanta keeps salon bookings, stylist schedules and payments together.',
    },
  },
  schema: freeApplicationSchema(
    'Korvanta Salon Booking',
    path,
    'Online booking, staff scheduling and card payments for salons.',
  ),
  hero: {
    badge: 'Salon scheduling',
    title: 'Keep every chair busy, and the phone quiet',
    subtitle: 'Clients book their stylist online at any hour, while your team keeps its hands on the work.',
    bullets: [
      'Each stylist has their own services and hours.',
      'Deposits and cards on file back up your cancellation policy.',
      'Add-ons and tips are part of checkout.',
    ],
    primaryCta: link('Start free', bookingRegisterPath),
    secondaryCta: link('View a live service page', bookingDemoServicesPath),
  },
  featuresHeading: 'Salon-ready features',
  featuresTitle: 'Made for the way a salon day runs',
  features: [
    {
      icon: 'availability',
      label: 'Stylists',
      title: 'Live stylist availability',
      description: 'Clients see when their stylist is free, with the right length for a cut, a color or both.',
      link: link('See stylist picker', bookingDemoServicesPath),
    },
    {
      icon: 'calendar',
      label: 'Chairs',
      title: 'The whole floor on one calendar',
      description: 'See who is booked, who is free and who is off, so a walk-in gets a quick answer.',
    },
    {
      icon: 'payment',
      label: 'Checkout',
      title: 'Deposits, add-ons and tips',
      description: 'Ask for a deposit, offer a treatment on top and let clients tip by card.',
      link: link('See full booking flow', '/booking'),
    },
  ],
  highlights: [
    {
      overline: 'Stylist picker',
      title: 'Regulars find their stylist first',
      body: 'Each service lists the stylists who offer it, with their open times. A client who does not mind who can take the earliest.',
      image: productPicture('booking-slots', 'A calendar with open times for one provider'),
    },
    {
      overline: 'Operations',
      title: 'Chairs, shifts and leave together',
      body: 'Plan shifts, approve time off and set the hours that each stylist can be booked, all from the manager’s workspace.',
      image: productPicture('team-calendar', 'A team calendar with bookings, shifts and time off'),
    },
  ],
  faqTitle: 'Salon booking questions',
  faq: [
    {
      question: 'Can stylists offer different services?',
      answer: 'Yes. You assign each service to the stylists who provide it, and only they can be booked for it.',
    },
    {
      question: 'Can I leave time to clean up between clients?',
      answer: 'Yes. Give a service a cooling time, and the next booking starts after it.',
    },
  ],
}

/**
 * Joins the salon config to the common layout; a section wanted for salons alone would need a new
 * field in the config type, since the layout sees nothing else.
 */
export const SalonBookingPage = () => <BookingLandingPage config={salonBookingConfig} />
