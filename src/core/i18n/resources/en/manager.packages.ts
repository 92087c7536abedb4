/*
 * English wording for prepaid packages of sessions tied to one service. It follows a package from
 * the list and its empty state through the form, the refusals of bad input and the deletion
 * question. A help guide at the end explains the same rules with an example, so a changed rule has
 * to be reworded in the field hints, the refusals and the guide together.
 */
import { section } from '../../section'

/**
 * Two separate limits run through these texts: expiry counts days from the purchase, while the
 * booking window bounds the dates of the bookings, not the purchase. A blank expiry means none,
 * whereas 0 is refused because the least is 1 day; a window ending exactly at its start is refused
 * as well. The price covers the whole package: in the guide's example, 8 sessions of 240 minutes
 * make 32 hours for one payment, at 1 credit a booking. Guide sections vary in shape: title may be
 * absent, and the body is either text, as one string or a list, or points.
 */
export const packageTexts = section('manager.packages', {
  title: 'Package templates',
  subtitle: 'Create prepaid packages tied to a specific service. One package per service.',
  label: 'Packages',
  empty: 'No packages yet.',
  loadFailed: 'Unable to load packages.',
  columns: {
    package: 'Package',
    service: 'Service',
    sessions: 'Sessions',
    price: 'Price',
    expires: 'Expires',
    window: 'Booking window',
  },
  notSold: 'Not sold: allow package redemption in this service first.',
  days: '{{count}} days',
  noExpiry: 'No expiry',
  anyDate: 'Any booking date',
  window: '{{start}} -> {{end}}',
  anyTime: 'Any time',
  openEnded: 'Open-ended',
  fields: {
    name: 'Package name',
    service: 'Service',
    sessions: 'Sessions in package',
    sessionsHelp: 'Number of credits in the package. Each booking uses 1 credit.',
    price: 'Package price',
    priceHelp: 'Total amount the client pays for the full package.',
    expires: 'Expires in (days)',
    expiresHelp: 'Credits expire this many days after purchase. Leave blank for no expiry.',
    expiresHint: 'Leave blank for no expiration.',
    start: 'Booking window starts',
    end: 'Booking window ends',
    windowHint:
      'Optional. Clients can buy the package anytime, but credits can only be redeemed for bookings inside this window. Times use your current timezone when editing.',
  },
  create: 'Create package',
  update: 'Update package',
  saved: 'Package saved.',
  saveFailed: 'Package save failed.',
  refusals: {
    noService: 'Select a service for this package.',
    price: 'Package settings need valid values.',
    expires: 'Expiry must be 1 day or more.',
    window: 'Booking window end must be after the start.',
  },
  deletion: {
    question: 'Delete this package?',
    text: 'It is then no longer sold. Clients who have bought it keep their credits.',
    done: 'Package deleted.',
    failed: 'Package delete failed.',
  },
  help: {
    label: 'How this works',
    title: 'Package help',
    sections: [
      {
        text: 'Use packages when a client pays in advance and then books future appointments from that prepaid balance.',
      },
      {
        title: 'Live example',
        text: [
          'An instructor runs 4-hour sessions and wants one student to reserve 8 sessions in April.',
          'Service duration: 240 minutes',
          'Sessions in package: 8',
          'Booking window: April 1 to April 30',
          'After purchase, the client can book up to 8 separate 4-hour appointments inside that window. Each booking uses 1 credit.',
        ],
      },
      {
        title: 'If 5 students each need a spot',
        text: 'Packages are tracked per client. If 5 different students each need their own prepaid balance, each student needs their own package purchase or manager grant.',
      },
      {
        title: 'Important rules',
        points: [
          'Package price is the full prepaid amount, not the price per session.',
          'Each future appointment consumes 1 session credit.',
          'Booking window limits when the credits can be used, not when the package can be bought.',
          'Expires in days is separate from the booking window. You can leave expiry blank if the booking window is enough.',
        ],
      },
    ],
  },
})
