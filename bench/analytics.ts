/*
 * Describes three manager screens under heavy data as benchmark cases: a client finder, a campaign
 * preview and a report of a year by the day. A case pairs a path with the clicks that bring the
 * heavy view up, a locator for the content that marks it as shown, and named interactions to
 * perform there.
 */
import type { BenchCase } from '../scripts/benchCase'

export const cases: BenchCase[] = [
  {
    name: 'the client finder over 10,000 clients',
    path: '/manager/analytics',
    async open(page) {
      await page.getByRole('tab', { name: 'Clients 360' }).click()
      await page.getByLabel('Search client (name, email, phone)').click()
    },
    shows: (page) => page.locator('[role=option]'),
    interactions: { 'type a name': (page) => page.keyboard.type('rosa k', { delay: 150 }) },
  },
  {
    name: 'a campaign preview of 500 recipients',
    path: '/manager/advanced-management',
    async open(page) {
      await page.getByRole('tab', { name: 'Campaigns' }).click()
      await page.getByText('Broadcast (Simple Announcement)').click()
      // The exact name keeps out a button whose name merely contains the word.
      await page.getByRole('button', { name: 'Preview', exact: true }).click()
    },
    shows: (page) => page.getByLabel('Select all'),
    interactions: { 'tick all': (page) => page.getByLabel('Select all').check() },
  },
  {
    name: 'a year by the day',
    path: '/manager/analytics',
    async open(page) {
      await page.getByRole('button', { name: 'YTD' }).click()
      await page.getByRole('combobox', { name: 'Group' }).click()
      await page.getByRole('option', { name: 'Day' }).click()
      await page.getByRole('button', { name: 'Refresh', exact: true }).click()
    },
    // The pattern is anchored at both ends, so a cell reading Jan 10 doesn't pass for Jan 1.
    shows: (page) => page.locator('td', { hasText: /^Jan 1$/ }),
    interactions: { 'next page': (page) => page.getByLabel('Go to next page').first().click() },
  },
]
