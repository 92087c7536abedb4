// What the screen tests of the leave page have in common.
import { screen, within } from '@testing-library/react'
import type { UserEvent } from '@testing-library/user-event'
import { renderApp } from './renderApp'
import type { VisitOptions } from './visit'

/**
 * The clock stands at 15:00 UTC, which is 11:00 on 12 June in Toronto, so dates on the page do not
 * depend on the day of the run.
 */
export const openLeavePage = (as = 'manager', prepare?: VisitOptions['prepare']) =>
  renderApp('/manager/leaves', { as, prepare, now: '2026-06-12T15:00:00Z', timezone: 'America/Toronto' })

export async function choose(user: UserEvent, select: string, option: string | RegExp) {
  await user.click(await screen.findByRole('combobox', { name: select }))
  await user.click(await screen.findByRole('option', { name: option }))
}

export const openTab = async (user: UserEvent, name: string) => user.click(await screen.findByRole('tab', { name }))

/** Opens the request whose button's name goes on with these words. */
export async function openRequest(user: UserEvent, words: string) {
  // The words become part of a regular expression, so characters such as brackets or dots need
  // escaping.
  await user.click(await screen.findByLabelText(new RegExp(`^Details: ${words}`)))
  return within(await screen.findByRole('dialog', { name: 'Leave details' }))
}

/**
 * Pasting goes to the focused element, which `clear` has made this field. The text arrives in one
 * go, not key by key.
 */
export async function fill(user: UserEvent, field: HTMLElement | undefined, text: string) {
  await user.clear(field as HTMLElement)
  await user.paste(text)
}
