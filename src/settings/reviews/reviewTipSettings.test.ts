/*
 * Checks how the typed settings become the body that is sent, which tip texts are refused, and
 * that an empty stored list is kept.
 */
import { expect, test } from 'vitest'
import {
  hasMistypedTip,
  type ReviewTipForm,
  type ReviewTipSettings,
  reviewTipBody,
  reviewTipFormOf,
} from './reviewTipSettings'

// Each row is laid over the form of an empty record, so the last one, without edits, shows the
// defaults. In the second, "abc" and the blank piece go, 7.456 is rounded to 7.46 and -2 is raised
// to 0.
test.each<[Partial<ReviewTipForm>, Partial<ReviewTipSettings>]>([
  [{ review_redirect_url: 'g.page/r/sunrise' }, { review_redirect_url: 'https://g.page/r/sunrise' }],
  [{ tip_presets: ' 5, abc, 7.456, -2, , 10' }, { tip_presets: [5, 7.46, 0, 10] }],
  [{ tip_presets: '۳،۵٫۵، ۱۰，12、15' }, { tip_presets: [3, 5.5, 10, 12, 15] }],
  [
    { review_delay_hours: 2.7, review_window_days: 120 },
    { review_delay_hours: 2, review_window_days: 90 },
  ],
  [
    { review_delay_hours: -1, google_review_cta_text: '' },
    { review_delay_hours: 0, google_review_cta_text: 'Leave a Google review' },
  ],
  [
    {},
    {
      review_redirect_url: null,
      email_body_template: null,
      include_tip_checkout: true,
      include_tip_link: false,
      review_window_days: 14,
    },
  ],
])('%j is sent as %j', (typed, sent) => expect(reviewTipBody({ ...reviewTipFormOf({}), ...typed })).toMatchObject(sent))

test('amounts with a sign are asked for again, since none of them would be saved', () =>
  expect(['$5, $10', '5%', '3;5', '3, 5,', '', '۳،۵'].map(hasMistypedTip)).toEqual([
    true,
    true,
    true,
    false,
    false,
    false,
  ]))

// An empty list is a choice, unlike a missing one, which becomes 3, 5, 10.
test('a stored list without presets stays empty', () =>
  expect(reviewTipBody(reviewTipFormOf({ tip_presets: [] })).tip_presets).toEqual([]))
