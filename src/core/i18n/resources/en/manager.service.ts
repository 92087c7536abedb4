/*
 * Supplies the English wording for managing services, from the list and edit dialog to booking
 * rules, package redemption, deletion warnings and a help guide. Some texts are complete as they
 * stand, while others carry `{{...}}` placeholders that need a value when shown. The help guide is
 * ordered data, a list of titled sections whose `text` is a list of lines, so the order here is
 * the reading order.
 */
import { section } from '../../section'

/**
 * With `sign` as "$", `columns.price` reads "Price ($)" and `dialog.price` reads "Base Price ($)".
 * `{{names}}` stands inside full sentences, so it needs a ready-joined list, and the sentence
 * makes no sense with an empty one. The keys of `booking.modes` are identifiers and stay as they
 * are in translation; only their labels change. In the help example a package of 5 credits at 1
 * credit a booking covers 5 bookings, so after 2 bookings 3 credits are left. Keep `text` a list
 * even for one line, as "Default capacity" does.
 */
export const serviceTexts = section('manager.service', {
  title: 'Service Management',
  buttons: { add: 'Add Service', packages: 'Packages' },
  table: {
    empty: 'No services found',
    group: 'Group',
  },
  columns: {
    name: 'Name',
    duration: 'Min',
    mode: 'Booking type',
    capacity: 'Capacity',
    price: 'Price ({{sign}})',
  },
  dialog: {
    editTitle: 'Edit Service',
    duration: 'Duration (minutes)',
    price: 'Base Price ({{sign}})',
    ownTerms: 'Stays the same for {{names}}.',
    description: 'Description',
    confirmDelete: 'Delete this service?',
  },
  deletion: {
    packages: 'These packages are then no longer sold: {{names}}.',
    credits: 'Credits that clients have bought for it can then no longer be used.',
  },
  booking: {
    title: 'Booking settings',
    titleHelp: 'Choose how this service is booked and whether packages can be used.',
    modes: { one_to_one: 'One-to-one', group: 'Group / Class' },
    modeHelp:
      'One-to-one is a single client per time slot. Group/Class allows multiple clients up to the slot capacity.',
    capacity: 'Default capacity',
    capacityHelp: 'Maximum seats available per slot for this group service.',
  },
  packages: {
    allow: 'Allow package redemption',
    allowHelp: 'Lets clients book this service using a prepaid package balance.',
    on: 'Clients can redeem prepaid packages for this service.',
    off: 'Clients will pay normally. Packages won’t be usable for this service.',
    manage: 'Manage packages',
    missing: 'No package template exists for this service yet. Create one in Packages.',
  },
  help: {
    title: 'Service setup help',
    intro: 'Use services for appointments, classes, and workshops. Keep each service clear and easy to book.',
    sections: [
      {
        title: 'Quick start',
        text: [
          '1) Add a service name and category your clients understand.',
          '2) Set the duration and base price shown in booking.',
          '3) Choose booking type and save.',
        ],
      },
      {
        title: 'Booking type',
        text: [
          'One-to-one: one client per time slot.',
          'Group/Class: multiple clients can book the same slot up to capacity.',
        ],
      },
      { title: 'Default capacity', text: ['For group services, set how many seats are available per time slot.'] },
      {
        title: 'Allow package redemption',
        text: [
          'Lets clients book using a prepaid package balance instead of paying each time.',
          'Example: A “5 facials for $400” package gives 5 credits. Each booking uses 1 credit.',
        ],
      },
      {
        title: 'Images & description',
        text: ['Add 1–3 images and a short description so clients know what to expect.'],
      },
    ],
  },
  images: {
    title: 'Service images',
    empty: 'No images yet',
  },
  unassigned: {
    text: 'No employee gives these services yet, so clients cannot book them: {{names}}.',
    assign: 'Assign Services',
  },
  messages: {
    loadError: 'Error loading services',
    added: 'Service added',
    updated: 'Service updated',
    deleted: 'Service deleted',
  },
})
