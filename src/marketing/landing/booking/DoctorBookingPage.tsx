/*
 * Supplies the content of the booking page for clinics, which `BookingLandingPage` turns into the
 * finished page. The config is assembled when the module loads and is not changed afterwards. Only
 * the clinic's own wording stands here; the sections after the highlights, apart from the FAQ, are
 * shared with the hub and the salon page.
 */
import { productPicture } from '../../shared/blocks/productPictures'
import { bookingDemoServicesPath } from '../../shared/demoTenants'
import { freeApplicationSchema } from '../freeApplicationSchema'
import { link } from '../landingRecords'
import { BookingLandingPage } from './BookingLandingPage'
import type { BookingLandingConfig } from './bookingLandingConfig'
import { bookingRegisterPath } from './bookingSharedSections'

/**
 * Used for the metadata and for the application schema, which keeps the two in agreement when the
 * address changes.
 */
const path = '/booking/doctor'
/**
 * The title for shared links in both `og` and `twitter`. It differs from `meta.title`, which
 * speaks of a doctor appointment scheduler, so the two are edited separately.
 */
const sharingTitle = 'Medical Booking with Intake Questionnaires | Korvanta'

/**
 * Leaves out `featuresIntro` and `faqIntro`, so those headers are passed no intro text. The
 * features have no `link`, and their cards therefore get no button; the highlights have no
 * `links`, for which `LinkButtons` renders nothing. With two highlights, the first picture stands
 * on the right and the second on the left on wide screens. The `meeting-link` picture also appears
 * on the hub, here with a description worded for a provider, so replacing that picture affects
 * both pages.
 */
const doctorBookingConfig: BookingLandingConfig = {
  meta: {
    title: 'Doctor Appointment Scheduler with Intake Forms | Korvanta',
    description:
      'Appointment scheduling for clinics, with availability by department and provider, intake questionnaires and card payments.',
    path,
    image: '/images/booking-doctor-preview.png',
    og: {
      title: sharingTitle,
      description: 'Patients book with the right provider and answer your questions before they arrive.',
    },
    twitter: {
      title: sharingTitle,
      description: 'Korvanta gives clinics online appointments, intake forms and payments.',
    },
  },
  schema: freeApplicationSchema(
    'Korvanta Medical Booking',
    path,
    'Appointment scheduling, intake questionnaires and card payments for clinics.',
  ),
  hero: {
    badge: 'Medical scheduling',
    title: 'Appointments and intake, done before the visit',
    subtitle:
      'Patients find an open time with the right provider, and your staff get the answers they need ahead of it.',
    bullets: [
      'Organize providers and services by department.',
      'Mark the questions that must be answered.',
      'Give each staff member only the access that their job needs.',
    ],
    primaryCta: link('Start free', bookingRegisterPath),
    secondaryCta: link('Preview a patient booking', bookingDemoServicesPath),
  },
  featuresHeading: 'Clinic-ready workflows',
  featuresTitle: 'A shorter queue at reception',
  features: [
    {
      icon: 'availability',
      label: 'Providers',
      title: 'Availability by department',
      description: 'Patients narrow the list to a department, then see the open times of its providers.',
    },
    {
      icon: 'form',
      label: 'Intake',
      title: 'Required questionnaires',
      description: 'Attach questionnaires to an invitation, and mark the ones that must come back.',
    },
    {
      icon: 'payment',
      label: 'Checkout',
      title: 'Payments and receipts',
      description: 'Take payment at booking or at the desk. Patients find their payments in their portal.',
    },
  ],
  highlights: [
    {
      overline: 'Intake workflow',
      title: 'No half-filled forms',
      body: 'A form cannot be sent while a required answer is missing, and staff see which forms have come back.',
      image: productPicture('meeting-link', 'A provider’s page with open appointment times'),
    },
    {
      overline: 'Calendars',
      title: 'By department, or by provider',
      body: 'Reception looks at a whole department, and each provider at their own day.',
      image: productPicture('team-calendar', 'A team calendar with bookings, shifts and time off'),
    },
  ],
  faqTitle: 'Medical booking questions',
  faq: [
    {
      question: 'Is Korvanta a medical records system?',
      answer:
        'No. It handles appointments, forms and payments. Check what your privacy rules require before you collect health information with it.',
    },
    {
      question: 'Can reception book for a patient who calls?',
      answer: 'Yes. Staff book on a patient’s behalf from the same availability that the public page shows.',
    },
  ],
}

/**
 * Binds the clinic config to the common layout. It needs no props, so whatever mounts it has
 * nothing to supply.
 */
export const DoctorBookingPage = () => <BookingLandingPage config={doctorBookingConfig} />
