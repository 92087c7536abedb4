/*
 * Checks the small rules behind the kiosk and the meeting links as tables of input and expected
 * result, without rendering a page. The functions are called directly with amounts, tokens, links
 * or query strings, so a new case is just another row. Several rows hold unusable input, for which
 * a fallback value is expected instead of an exception.
 */
import { describe, expect, test } from 'vitest'
import { type KioskAmounts, kioskTotal, readKioskToken } from '../shared/kioskMoney'
import type { TipChoice } from '../shared/tipChoices'
import { meetFlags, meetVideoEmbedUrl } from './meetAddress'
import { reviewPlatformLabel } from './reviewPlatform'

describe('the device at the counter', () => {
  const visit: KioskAmounts = { base: 5000, extra: 1000, currency: 'CAD', tipsOffered: true }
  // The columns are amounts, choice, typed tip, then expected tip and total in cents. 15% of 3333
  // is 499.95 and rounds to 500; a typed 12.5 means 1250 cents; a negative tip counts as 0, so it
  // can't lower the total.
  test.each<[KioskAmounts, TipChoice, number | null, number, number]>([
    [visit, '0', null, 0, 6000],
    [visit, '15', null, 900, 6900],
    [{ ...visit, base: 3333, extra: 0 }, '15', null, 500, 3833],
    [visit, 'custom', 12.5, 1250, 7250],
    [visit, 'custom', -80, 0, 6000],
  ])('%o with a tip of %s %s', (amounts, choice, typed, tip, total) =>
    expect(kioskTotal(amounts, choice, typed)).toEqual({ tip, total }),
  )

  // The second payload names neither amounts nor currency, so zeros and USD are expected. Tips
  // count as offered unless the token says otherwise, as the first row shows.
  test.each([
    [{ base_cents: 5000, extra_cents: 1000, currency: 'cad' }, visit],
    [{ include_tip_checkout: false }, { base: 0, extra: 0, currency: 'USD', tipsOffered: false }],
  ])('reads %o from a token', (payload, amounts) =>
    expect(readKioskToken(`${Buffer.from(JSON.stringify(payload)).toString('base64url')}.signature`)).toEqual(amounts),
  )
  // The first two have no dot, "abc" decodes to something that is not JSON, and the last has
  // nothing before its dot.
  test.each(['', 'abc', 'abc.def', '.'])('cannot read "%s"', (token) => expect(readKioskToken(token)).toBeNull())
})

test.each([
  ['https://www.google.com/maps/place/1', 'Review on Google'],
  ['https://m.yelp.ca/biz/1', 'Review on Yelp'],
  ['https://WWW.Facebook.com/acme/reviews', 'Review on Facebook'],
  ['https://www.salons.test/acme', 'Review on salons.test'],
  ['our reviews', 'External Review'],
])('%s is called "%s"', (link, label) => expect(reviewPlatformLabel(link)).toBe(label))

// An id needs at least six characters, so "abc" gives no player. Embed links keep their query,
// while ids taken from other links lose theirs, such as "t=9".
test.each([
  ['https://youtu.be/abc-DEF_123?t=9', 'https://www.youtube.com/embed/abc-DEF_123'],
  [' https://www.youtube.com/watch?v=abcdef1&list=x ', 'https://www.youtube.com/embed/abcdef1'],
  ['https://www.youtube.com/embed/abcdef1?start=5', 'https://www.youtube.com/embed/abcdef1?start=5'],
  ['https://youtu.be/abc', ''],
  ['https://films.test/abcdef1', ''],
  ['abcdef1', ''],
  [null, ''],
])('the player of %s is "%s"', (link, player) => expect(meetVideoEmbedUrl(link)).toBe(player))

// Asking for just the scheduler also hides the video, as does embedding. Values are compared in
// lower case, and "no" or "0" leaves a flag off.
test.each([
  ['', 'meet', false, false],
  ['?page=Team&hide_video=1', 'team', false, true],
  ['?embed=1', 'meet', false, true],
  ['?focus=Scheduler', 'meet', true, true],
  ['?hideVideo=no&scheduler_only=0', 'meet', false, false],
])(
  '"%s" asks for the look of %s, only the scheduler: %s, no video: %s',
  (search, pageKey, schedulerOnly, hideIntroVideo) =>
    expect(meetFlags(search)).toEqual({ pageKey, schedulerOnly, hideIntroVideo }),
)
