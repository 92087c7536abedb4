/*
 * Tests the manager's first page through the whole app at phone width, for its greeting, a
 * shortcut and its translation, and tests the fallbacks of `greetedName` directly.
 */
import { screen, waitFor } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'
import { changeLanguage } from '@/core/i18n/changeLanguage'
import { renderApp } from '@/testing/renderApp'
import { greetedName } from './greetedName'

// The language outlasts a single test, so without this reset the English texts sought by another
// test could be missing.
afterEach(() => changeLanguage('en'))

test('on a phone a manager is greeted by the hour, and a shortcut opens its view', async () => {
  // Months count from 0, so this is 2 March at 18:00 local time. Building it from local parts
  // keeps the hour at 18 in whatever time zone the test runs.
  const now = new Date(2026, 2, 2, 18).toISOString()
  const { user } = await renderApp('/manager/dashboard', { as: 'blank', width: 360, now })
  await screen.findByText('Good evening')
  expect(await screen.findByText('Bruno Weiss')).toBeVisible()
  await user.click(screen.getByText('Pending Leaves'))
  await waitFor(() => expect(location.pathname).toBe('/manager/leaves'))
})

test.each(['ru', 'fa', 'zh'])('nothing on a phone’s first page stays English in %s', async (language) => {
  await changeLanguage(language)
  await renderApp('/manager/dashboard', { as: 'blank', width: 360 })
  await screen.findByText('Bruno Weiss')
  // The name is data and stays in Latin letters, so it is removed first; any Latin letter left
  // over then points to an untranslated text.
  expect(screen.getByRole('main').textContent?.replace('Bruno Weiss', '')).not.toMatch(/[a-z]/i)
})

test('without a name the greeting takes the start of the e-mail address, and then the role', () => {
  expect([greetedName({ email: 'dana@shop.test' }), greetedName()]).toEqual(['dana', 'Manager'])
})
