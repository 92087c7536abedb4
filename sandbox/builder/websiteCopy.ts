/*
 * Drafts website copy from a free description without calling any service: word patterns choose
 * the trade, a second pattern finds the town, and both go into fixed sentences. The same input
 * gives the same copy.
 */
import type { WebsiteCopy } from '@/builder/guide/websiteCopyApi'

/**
 * The first match wins, so a massage school counts as a spa. The `\b` keeps "space" from counting
 * as one.
 */
const trades = [
  { words: /barber|hair|salon|stylist/i, name: 'salon', promise: 'Leave looking like yourself on your best day' },
  { words: /spa\b|massage|facial|wellness/i, name: 'spa', promise: 'An hour that belongs to you alone' },
  { words: /tutor|school|lesson|class/i, name: 'school', promise: 'Learn at the pace that suits you' },
  { words: /clinic|physio|dent|doctor/i, name: 'clinic', promise: 'Care that takes the time to listen' },
]
const anyTrade = { name: 'studio', promise: 'Good work, on time, every time' }

/** Stands in for a language model: fills a pattern with the trade and the town that the description names. */
export function draftWebsiteCopy(description: string, business: string): WebsiteCopy {
  const { name, promise } = trades.find(({ words }) => words.test(description)) ?? anyTrade
  // "A salon in New Haven" gives " in New Haven". The leading space belongs to the match, so an
  // empty place leaves no gap. A town in lower case isn't found.
  const place = description.match(/ in( \p{Lu}[\p{L}-]+)+/u)?.[0] ?? ''
  const summary = `${business} is your ${name}${place}. Choose a time that suits you and book online.`
  return {
    hero: { title: promise, subtitle: summary, primary_cta: 'Book now', secondary_cta: 'See our services' },
    sections: [
      { key: 'about', headline: `Welcome to ${business}`, body: description.trim() },
      { key: 'booking', headline: 'Booked in a minute', body: 'See who is free, pick a time, and get a reminder.' },
    ],
    faq: [
      { q: 'Do I need an appointment?', a: 'We recommend one. You can book online at any hour.' },
      { q: 'Can I change my booking?', a: 'Yes. Use the link in your confirmation to move or cancel it.' },
    ],
    seo: { title: `${business} | Your ${name}${place}`, meta_description: summary },
  }
}
