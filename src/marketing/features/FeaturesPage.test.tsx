/*
 * Runs the real routes through renderApp and checks two things: how the showcase reacts to pointer
 * and keyboard, and what the page puts in the document head while it is shown.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { publicWebUrl } from '@/core/hosts/origins'
import { renderApp } from '@/testing/renderApp'

test('pointing at a capability, or reaching it with the keyboard, shows its details', async () => {
  const { user } = await renderApp('/features')
  // Queries are limited to the enclosing section, so equal wording elsewhere on the page cannot
  // match.
  const showcase = within((await screen.findByText('Capability 01')).closest('section') as HTMLElement)

  await user.hover(showcase.getByText('eCommerce & Product Sales'))
  expect(showcase.getByText('Capability 04')).toBeVisible()
  expect(showcase.getByText('Offer pickup, shipping or local delivery.')).toBeVisible()

  // The click leaves focus on this capability and Tab moves it to the next, so the tenth is shown
  // by focus alone.
  await user.click(showcase.getByText('Payroll-Linked Invoicing'))
  await user.tab()
  expect(showcase.getByText('Capability 10')).toBeVisible()
  // getByRole throws on several matches, so this also proves that a single button is pressed.
  expect(showcase.getByRole('button', { pressed: true })).toHaveTextContent('Hiring, Resume Uploads, and Onboarding')
})

test('"/platform" is the same page, whose record in the head leaves with it', async () => {
  const { user } = await renderApp('/platform')
  // A function, so that each call searches the head as it is at that moment.
  const headRecords = () => document.head.querySelectorAll('#korvanta-platform-software-jsonld')
  const onward = await screen.findByText('See payroll coverage')

  await waitFor(() => expect(headRecords()).toHaveLength(1))
  expect(document.head.querySelector('link[rel="canonical"]')).toHaveAttribute('href', publicWebUrl('/features'))
  expect(screen.getAllByText(/^Example quote/)).toHaveLength(3)

  await user.click(onward)
  // Waiting for the next page's title makes sure the route has changed before the records are
  // counted.
  await waitFor(() => expect(document.title).toBe('Payroll Software & Payslip Automation | Korvanta'))
  expect(headRecords()).toHaveLength(0)
})
