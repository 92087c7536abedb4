/*
 * Checks how raw signals become metrics and sentences, calling the functions directly without
 * rendering. The inputs leave out most signals, and a signal left out counts as failed, so its
 * figures are expected to be NaN. toMatchObject compares just the fields that a test is about.
 */
import { expect, test } from 'vitest'
import { hasWeekFigures, insightsOf, overviewMetrics } from './overviewMetrics'

test('today’s rows are counted under whichever names they come', () => {
  // The first row has hours_week 0 and so falls through to hours, 4.5; with the 8 of the second
  // row that makes 12.5. It is also approved in one field and not in the other, so it counts on
  // both sides: 1 approved, 2 unapproved, hence 33%.
  const statuses = [
    { status: 'Working', approved: true, punch_approved: false, hours_week: 0, hours: 4.5, anomaly_count: 2 },
    { status: 'late', ot_risk: true, hours_this_week: 8 },
    { status: 'missing' },
    { status: 'missed_break', break_missed: true, approved: false },
  ]
  const metrics = overviewMetrics({ statuses, pendingLeaves: 0 }, 'today')
  expect(metrics).toMatchObject({
    clockedIn: 1,
    missing: 2,
    complianceTotal: 5,
    approved: 1,
    unapproved: 2,
    hours: 12.5,
  })
  expect(insightsOf(metrics).map(({ label }) => label)).toEqual([
    '1 missing break need review',
    '0 pending leave requests',
    '2 anomaly alerts',
    '33% payroll-ready approval mix',
  ])
})

test('what failed to load is unknown, in every sum too, and never good news', () => {
  const metrics = overviewMetrics({ pendingSwaps: 1, acceptedSwaps: 0, orders: { total: 0, received: [] } }, 'today')
  expect(metrics).toMatchObject({ pendingSwaps: 1, pendingTotal: Number.NaN, productRisk: Number.NaN })
  expect(insightsOf(metrics)).toEqual(Array(4).fill({ label: expect.stringMatching(/^— /), color: 'default' }))
  // A list that loaded but is empty has nothing left to approve, which gives 100 and not NaN.
  expect(overviewMetrics({ statuses: [] }, 'today').approvalPercent).toBe(100)
})

test('the product risk adds low stock, backorders, stock problems and untracked deliveries', () => {
  const received = [
    { delivery_method: 'shipping' },
    { delivery_method: 'local_delivery', tracking_url: 'https://post.test/1' },
    { inventory_action_required: true, delivery_method: 'pickup' },
  ]
  // 2 low in stock, 1 backorder, 1 stock problem and 1 untracked shipment make 5; the local
  // delivery has a link and a pickup needs none.
  const metrics = overviewMetrics({ lowStock: 2, backorders: 1, orders: { total: 250, received } }, 'today')
  expect(metrics).toMatchObject({ orders: 250, productRisk: 5, paidOrders: Number.NaN })
})

test('the week changes the coverage, not today’s low availability', () => {
  const availability = { ok: 3, low: 1, week_ok: 20, week_gaps: null }
  expect(overviewMetrics({ availability }, 'week')).toMatchObject({
    coverageOk: 20,
    coverageGaps: 0,
    lowAvailability: 1,
  })
  const summaries = [{ week_gaps: null }, { ...availability, week_is_placeholder: true }, { ok: 3 }]
  expect(summaries.map(hasWeekFigures)).toEqual([true, false, false])
})
