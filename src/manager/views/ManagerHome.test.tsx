import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { greetedName } from './greetedName'

test('on a phone a manager is greeted by the hour, and a shortcut opens its view', async () => {
  const now = new Date(2026, 2, 2, 18).toISOString()
  const { user } = await renderApp('/manager/dashboard', { as: 'blank', width: 360, now })
  await screen.findByText('Good evening')
  expect(await screen.findByText('Bruno Weiss')).toBeVisible()
  await user.click(screen.getByText('Pending Leaves'))
  await waitFor(() => expect(location.pathname).toBe('/manager/leaves'))
})

test('without a name the greeting takes the start of the e-mail address, and then the role', () => {
  expect([greetedName({ email: 'dana@shop.test' }), greetedName()]).toEqual(['dana', 'Manager'])
})
