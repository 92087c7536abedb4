/*
 * Writes demo reviews for visits that are already in the bookings table. It picks up to 26
 * completed bookings of guests at one company, pairs each with the next entry of a fixed list of
 * ratings and comments, and inserts them as rows of visit_reviews. Bookings have to be seeded
 * first, for with none to pick from it inserts nothing.
 */
import { SUNRISE_ID } from '../../../business/companies'
import type { Backend } from '../../../core/backend'
import { iso, minutes } from '../../../core/zoneDay'

const words: [stars: number, comment: string][] = [
  [5, 'I came in with a picture and left with something better.'],
  [5, 'An hour in which nobody asked me anything. Exactly what I needed.'],
  [4, 'Lovely result. The room was a little cold at first.'],
  [5, ''],
  [4.5, 'My shoulders have their own opinion of Elias, and it is a high one.'],
  [5, 'Honest advice: I was told not to colour, and was grateful two weeks later.'],
  [3, 'Good cut, but we started fifteen minutes late.'],
  [5, 'The morning class is the reason why I get out of bed on Tuesdays.'],
  [4, 'Calm, bright, and the tea is real.'],
  [5, 'First hairdresser in years who knows what a cowlick is.'],
  [4, 'A little pricier than my last place, and a good deal better.'],
  [5, 'Amira explained every step, then let me fall asleep.'],
  [5, 'My daughter wants to come back. She is four, and she never wants anything.'],
  [4.5, 'Soft colour that still looks like hair. Thank you, Sofia.'],
  [5, 'Booked on Monday, in the chair on Tuesday.'],
  [2, 'Parking was hopeless, and I was too late for my own massage.'],
  [5, 'Theo gave me the quietest cut of my life.'],
  [4, ''],
  [5, 'The light in the movement room alone is worth the trip.'],
  [5, 'They remembered my name after half a year.'],
  [4, 'Nails lasted three weeks, gardening included.'],
]

/** What other clients have said in the past month. */
export function seedReviews({ store, now }: Backend) {
  const visits = store
    .table('bookings')
    .list(({ id, company_id, status, account_id }) => {
      // Bookings with an account stay out, so a signed-in client's own visits are left unreviewed.
      // Taking ids that divide by 23 scatters the picks over the table.
      return company_id === SUNRISE_ID && status === 'completed' && account_id === null && id % 23 === 0
    })
    .slice(0, 26)
  visits.forEach(({ id: booking_id, end }, index) => {
    // The list has 21 entries, so picks 22 to 26 start again with the first five.
    const [rating, comment] = words[index % words.length] as (typeof words)[number]
    // The delay grows by an hour with each pick: 3 hours after the end for the first, 28 for the
    // twenty-sixth. The cap at the present keeps a review of a very recent visit from lying in the
    // future.
    const created_at = iso(Math.min(Date.parse(end) + minutes(60 * (3 + index)), now().toMillis()))
    store.table('visit_reviews').insert({ company_id: SUNRISE_ID, booking_id, rating, comment, created_at })
  })
}
