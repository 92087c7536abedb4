/** The pictures that link previews show, one for each family of pages; all 1200 by 630 pixels. */
export const sharingPictures = {
  features: '/og/features.jpg',
  booking: '/og/booking.png',
  marketing: '/og/marketing.png',
  payroll: '/og/payroll.png',
  websiteBuilder: '/og/website-builder.png',
}
