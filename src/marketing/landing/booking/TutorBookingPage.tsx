/*
 * Describes the tutor variant of the booking landing pages as plain data and renders it through
 * BookingLandingPage, the same component that the spa page uses. Only the content differs between
 * the two: search and sharing texts, hero, three features, two highlights and the questions.
 * Helper calls inside the config run at import, so path and sharingTitle have to be declared above
 * it.
 */
import { productPicture } from '../../shared/blocks/productPictures'
import { bookingDemoServicesPath } from '../../shared/demoTenants'
import { freeApplicationSchema } from '../freeApplicationSchema'
import { link } from '../landingRecords'
import { BookingLandingPage } from './BookingLandingPage'
import type { BookingLandingConfig } from './bookingLandingConfig'
import { bookingRegisterPath } from './bookingSharedSections'

/**
 * Goes into meta.path and, through freeApplicationSchema, into the url of the structured data. The
 * list bookingSecondaryLinks writes '/booking/tutor' out by hand, so a change here has to be
 * repeated there or that link leads to the old address.
 */
const path = '/booking/tutor'
/**
 * One headline for the og and twitter cards. Their descriptions are written separately below, so
 * only the title is kept in step by this constant.
 */
const sharingTitle = 'Tutor Scheduling & Payment in One Place | Korvanta'

/**
 * The curly apostrophes in texts such as “student’s name” are deliberate characters: a straight
 * one would end the single-quoted string. The feature icons are plain string keys; FeatureRecord
 * types them as string, so a misspelled key still compiles. The picture 'booking-slots' is also
 * used by the spa page, with the same description, so a change to that picture shows on both.
 */
const tutorBookingConfig: BookingLandingConfig = {
  meta: {
    title: 'Tutor Scheduling & Booking App with Payments | Korvanta',
    description:
      'Tutor scheduling with your own availability, personal invitations, questionnaires and payment up front or by card on file.',
    path,
    image: '/images/booking-tutor-preview.png',
    og: {
      title: sharingTitle,
      description: 'Students book the hours you open, pay when they book and reschedule without an email thread.',
    },
    twitter: {
      title: sharingTitle,
      description: 'Korvanta gives tutors one place for lessons, invitations and payments.',
    },
  },
  schema: freeApplicationSchema(
    'Korvanta Tutor Scheduling',
    path,
    'Lesson scheduling, invitations and card payments for tutors.',
  ),
  hero: {
    badge: 'Tutor scheduling',
    title: 'Spend your hours teaching, not arranging',
    subtitle: 'Open the times that suit you. Students book, pay and move their lessons without a chain of messages.',
    bullets: [
      'You decide which hours can be booked.',
      'Invite new students with a personal link and a questionnaire.',
      'Be paid up front, by package or from a card on file.',
    ],
    primaryCta: link('Start free', bookingRegisterPath),
    secondaryCta: link('Preview booking flow', bookingDemoServicesPath),
  },
  featuresHeading: 'Why tutors love Korvanta',
  featuresTitle: 'The admin of tutoring, taken care of',
  features: [
    {
      icon: 'availability',
      label: 'Availability',
      title: 'A schedule that you control',
      description: 'Open single slots or recurring hours, and close them again when exams or holidays come.',
    },
    {
      icon: 'form',
      label: 'Invitations',
      title: 'Personal invitations',
      description:
        'Send a booking link with a questionnaire about goals and level, and come to the first lesson prepared.',
    },
    {
      icon: 'payment',
      label: 'Payments',
      title: 'Paid without asking twice',
      description: 'Take payment at booking, or keep a card on file and charge it after the lesson.',
    },
  ],
  highlights: [
    {
      overline: 'Invitations',
      title: 'Write the invitation once',
      body: 'Keep a template for new students. Each invitation goes out with the student’s name and a link of their own.',
      image: productPicture('meeting-link', 'A tutor’s page with open lesson times'),
    },
    {
      overline: 'Rescheduling',
      title: 'Students move their own lessons',
      body: 'The confirmation email has a link to reschedule. The student picks another open time, within the policy that you set.',
      image: productPicture('booking-slots', 'A calendar with open times for one provider'),
    },
  ],
  faqTitle: 'Tutor scheduling questions',
  faq: [
    {
      question: 'Can I sell a block of lessons?',
      answer: 'Yes. Create a package, and each lesson that the student books uses one of its credits.',
    },
    {
      question: 'Can I teach small groups?',
      answer: 'Yes. Make the service a group booking and give it a capacity.',
    },
  ],
}

/**
 * Takes no props, because everything specific to this page is already in the constant above.
 */
export const TutorBookingPage = () => <BookingLandingPage config={tutorBookingConfig} />
