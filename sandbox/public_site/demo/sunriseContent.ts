/*
 * Supplies the words, prices, people and pictures that the demo site and the section gallery have
 * in common, as one object of plain lists. Picture names are turned into addresses by the function
 * passed in, and post dates are counted back from the given moment, so the same arguments give the
 * same content. Callers take the lists they need and rename the fields to suit a section; the
 * lists themselves know nothing of layouts. Their order carries meaning, because callers slice
 * them and pick by index. Texts that hold markup are ready-made HTML, while the others are plain
 * strings.
 */
import type { DateTime } from 'luxon'
import { type Picture, paragraphs } from './pageParts'

/** What Sunrise Studio says about itself in more than one place. */
export function sunriseContent(picture: Picture, now: DateTime) {
  // Counts back from now, so the posts keep their age whenever the demo is opened: on the 20th of
  // a month, day(6) gives the 14th. Luxon values are immutable, so minus leaves now untouched. The
  // result is a date without a time, or null if now is an invalid DateTime.
  const day = (daysAgo: number) => now.minus({ days: daysAgo }).toISODate()

  // price and meta are text for display, with words such as 'from' in them, and cannot be added up
  // or sorted as numbers. The order counts: the section gallery takes the first two, three or four
  // and marks the second as featured. The names return as source in the reviews, so rename both
  // together. The home page speaks of six things, which is the length of this list.
  const services = [
    {
      name: 'Cut and finish',
      description: 'A proper conversation, a precise cut, and a finish you can repeat at home.',
      price: 'from $68',
      meta: '60 min',
      image: picture('treatment-haircut-sunrise'),
    },
    {
      name: 'Soft colour',
      description: 'Balayage, gloss or full colour that grows out gracefully.',
      price: 'from $145',
      meta: '2 h',
      image: picture('treatment-colour-sage'),
    },
    {
      name: 'Daylight facial',
      description: 'Cleanse, gentle exfoliation and a mask mixed for your skin that day.',
      price: '$95',
      meta: '50 min',
      image: picture('treatment-facial-lake'),
    },
    {
      name: 'Slow massage',
      description: 'Firm, unhurried work on back, neck and shoulders.',
      price: '$110',
      meta: '60 min',
      image: picture('treatment-massage-blush'),
    },
    {
      name: 'Morning Pilates',
      description: 'Eight mats, one teacher, and the harbour waking up outside.',
      price: '$24',
      meta: '45 min',
      image: picture('treatment-movement-sunrise'),
    },
    {
      name: 'Hands and nails',
      description: 'Shape, care and a polish that lasts longer than your week.',
      price: '$48',
      meta: '40 min',
      image: picture('treatment-nails-blush'),
    },
  ]

  // Eight members, a number that is also written out in headings, figures and descriptions on the
  // home and team pages; adding or removing one means changing those texts too. Just the first
  // entry has an email, so the field is optional in the inferred type and readers must allow for
  // its absence. The first five portraits also serve as avatars beside the five reviews in the
  // section gallery.
  const team = [
    {
      name: 'Maya Okafor',
      role: 'Founder and colourist',
      image: picture('portrait-woman-curly-dark-sunrise-maya'),
      email: 'maya@sunrise-studio.test',
    },
    { name: 'Elias Berg', role: 'Massage therapist', image: picture('portrait-man-quiff-beard-fair-sage-elias') },
    { name: 'Sofia Marin', role: 'Senior stylist', image: picture('portrait-woman-long-blush-sofia') },
    { name: 'Amira Haddad', role: 'Skin therapist', image: picture('portrait-woman-scarf-lake-amira') },
    { name: 'Jun Tanaka', role: 'Cutting specialist', image: picture('portrait-man-crop-black-fair-sunrise-jun') },
    { name: 'Priya Raman', role: 'Pilates and yoga teacher', image: picture('portrait-woman-ponytail-sage-priya') },
    { name: 'Theo Laurent', role: 'Barber', image: picture('portrait-man-crop-grey-glasses-lake-theo') },
    { name: 'Nora Feld', role: 'Front desk', image: picture('portrait-woman-bob-fair-blush-nora') },
  ]

  // Unlike the dates of the posts, ago is fixed text and does not move with now. source repeats
  // the name of a service letter for letter, but nothing checks the match. The ratings here
  // average 4.8 (24 divided by 5); the figure on the home page is written by hand and is not
  // worked out from them. Some texts mention team members by first name, so a change in the team
  // list may need one here.
  const reviews = [
    {
      name: 'Hannah W.',
      rating: 5,
      source: 'Soft colour',
      ago: '2 weeks ago',
      text: 'Maya asked more questions than my doctor, and it shows. Four months on, the colour still looks deliberate.',
    },
    {
      name: 'Marcus D.',
      rating: 5,
      source: 'Slow massage',
      ago: 'last month',
      text: 'I came in shaped like my desk chair and left shaped like a person. Elias is worth every minute.',
    },
    {
      name: 'Leila K.',
      rating: 5,
      source: 'Morning Pilates',
      ago: 'last month',
      text: 'Small class, real corrections, coffee afterwards. The only 7 a.m. appointment I have ever kept.',
    },
    {
      name: 'Owen P.',
      rating: 4,
      source: 'Cut and finish',
      ago: '2 months ago',
      text: 'Booked from the streetcar, in the chair twenty minutes later. Jun remembered exactly what we did last time.',
    },
    {
      name: 'Beatriz S.',
      rating: 5,
      source: 'Daylight facial',
      ago: '3 months ago',
      text: 'No sales talk, no twelve-step routine. Amira told me to stop using two things, and my skin calmed down.',
    },
  ]

  // Written from newest to oldest, 6, 19, 33 and 52 days back. Nothing here sorts them, and the
  // home page takes the first three as the latest, so a new post belongs at its place by age. In
  // the bodies, subheadings and lists stand between calls of paragraphs(), because each argument
  // becomes a paragraph of its own and such elements may not be nested in one. The home page links
  // to the third post by its slug, so that slug must change in both places.
  const posts = [
    {
      slug: 'colour-that-grows-out-gracefully',
      title: 'Colour that grows out gracefully',
      date: day(6),
      coverImage: picture('treatment-colour-sunrise'),
      excerpt: 'The best colour appointment is the one you can skip. How we plan for month four on day one.',
      body: `${paragraphs(
        'Most people come to us with a picture of day one. We like to begin with month four: where will the light sit when the roots have moved, and will you still like what you see in the lift mirror?',
        'Three things decide that, and none of them is the brand on the tube.',
      )}<h3>Start where the sun would</h3>${paragraphs(
        'Hair lightens around the face and on the outer layers first. When we follow that pattern, the regrowth looks like summer ending, not like an appointment missed.',
      )}<h3>Stay within two shades</h3>${paragraphs(
        'Every step away from your own colour shortens the time until the edge shows. Two shades give you brightness and four quiet months.',
      )}<h3>Book a gloss, not a redo</h3>${paragraphs(
        'After ten weeks a 30-minute gloss brings back the shine and softens the line. It costs a third of a full colour, and your hair will thank you.',
        'Unsure what suits you? Ask for a free ten-minute colour talk when you book.',
      )}`,
    },
    {
      slug: 'your-first-facial',
      title: 'What to expect at your first facial',
      date: day(19),
      coverImage: picture('treatment-facial-sage'),
      excerpt: 'Nobody will judge your pores. A minute-by-minute guide for the slightly nervous.',
      body: `${paragraphs(
        'If you have never had a facial, the unknown part is rarely the mask. It is the small print: what do I wear, do I talk, will I look red at lunch?',
      )}<ul><li><strong>Minute 0.</strong> Amira looks at your skin in daylight and asks what it has been through lately.</li><li><strong>Minute 10.</strong> Two cleanses and a soft exfoliation. Nothing that stings.</li><li><strong>Minute 25.</strong> A mask, a warm towel and permission to fall asleep.</li><li><strong>Minute 45.</strong> Serum, sun protection, and one recommendation. Just one.</li></ul>${paragraphs(
        'You leave a little rosy and very calm. Make-up can go back on after two hours, although most people forget about it.',
      )}`,
    },
    {
      slug: 'why-pilates-before-nine',
      title: 'Why we teach Pilates before nine',
      date: day(33),
      coverImage: picture('interior-movement-lake'),
      excerpt: 'Priya on small classes, honest corrections and the best light of the day.',
      body: paragraphs(
        'The movement room faces east. At seven the sun comes over the harbour, crosses the eight mats one after the other, and is gone by nine. It would be a shame to waste it on storage.',
        '“In the morning nobody has had time to become stiff or important,” says Priya, who teaches on weekdays. “People try things. They laugh when they fall over.”',
        'Eight is the limit because Priya wants to see every back. If you are new, come ten minutes early and she will show you the two positions that make the other twenty easier.',
      ),
    },
    {
      slug: 'meet-elias',
      title: 'Meet Elias, who listens with his hands',
      date: day(52),
      coverImage: picture('interior-treatment-sunrise'),
      excerpt: 'Our massage therapist on long-distance cycling, silence, and the shoulder everyone has.',
      body: paragraphs(
        'Elias Berg spent six years with a cycling team before he decided that office workers were the tougher athletes. He has been with us since the spring.',
        '“There is a shoulder I call the laptop shoulder,” he says. “Everybody has it, always on the mouse side.” He starts there, slowly, and asks two questions: too much, or not enough?',
        'He does not mind silence. He does mind cold rooms, so the treatment room is the warmest in the house.',
      ),
    },
  ]

  // Questions are plain text and answers are HTML, even when they have a single paragraph. The 24
  // hours in the first answer are stated again in the figures on the home page and in the studio
  // policies; keep the three in step. The first entry is the one that the narrow sample in the
  // section gallery shows alone.
  const questions = [
    {
      question: 'How do I change or cancel an appointment?',
      answer: paragraphs(
        'Use the link in your confirmation e-mail, or sign in and open “My Bookings”. Up to 24 hours before your visit it costs nothing.',
      ),
    },
    {
      question: 'I am not sure what to book. Can I just ask?',
      answer: paragraphs(
        'Please do. Write to us or call, and we will suggest something that fits your hair, your skin and your afternoon.',
      ),
    },
    {
      question: 'Is the studio accessible?',
      answer: paragraphs(
        'Yes. There is a ramp at the Harbour Lane entrance, every room is on one level, and two of our chairs move aside for a wheelchair.',
      ),
    },
    {
      question: 'Do you sell gift cards?',
      answer: paragraphs('We do, at the front desk and by e-mail. They never expire.'),
    },
  ]

  // Each pair is the picture name followed by its alt text. TypeScript sees the inner arrays as
  // lists of strings of unknown length, not as pairs, so name has a default to remain a string
  // under strict index checks; no entry here makes use of it. Nine pictures fill three full rows
  // in the three-column layout of the gallery page.
  const gallery = [
    ['interior-salon-sunrise', 'Three salon chairs in front of arched mirrors'],
    ['treatment-colour-sage', 'Colour being mixed beside five strands of hair'],
    ['interior-movement-sage', 'The movement room in the morning'],
    ['treatment-massage-sunrise', 'Warm stones and folded towels'],
    ['interior-reception-sunrise', 'The front desk under the studio’s sun'],
    ['treatment-movement-lake', 'Morning class'],
    ['interior-treatment-sage', 'The treatment room with a view of the hills'],
    ['treatment-haircut-lake', 'Comb, scissors and dryer'],
    ['treatment-nails-sunrise', 'Freshly polished nails'],
  ].map(([name = '', alt]) => ({ url: picture(name), alt }))

  // Here the title comes first and the picture name second, the reverse of the gallery pairs
  // above. All four products share one link text and one link, which leads to the shop as a whole
  // and not to a single product. Four is also the number that the home page shows side by side on
  // a desktop.
  const products = [
    ['Everyday shampoo', 'product-shampoo-sunrise'],
    ['Daylight serum', 'product-serum-sage'],
    ['Harbour candle', 'product-candle-blush'],
    ['Studio mat', 'product-mat-lake'],
  ].map(([title, name = '']) => ({ title, image: picture(name), linkText: 'See in the shop', link: '/products' }))

  // These keys are the contract with the callers, which destructure them by name. A new list has
  // to be added here before any page can use it.
  return { services, team, reviews, posts, questions, gallery, products }
}

/**
 * Derived from the return value, so it follows each change to the lists without being edited.
 * Renaming or removing a list makes the page builders that destructure it fail to compile, instead
 * of drawing an empty section.
 */
export type SunriseContent = ReturnType<typeof sunriseContent>
