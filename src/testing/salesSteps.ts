import { screen, waitFor, within } from '@testing-library/react'
import type { UserEvent } from '@testing-library/user-event'
import { expect } from 'vitest'

/** Presses the button with this text once it can be pressed; of several, the topmost. */
export async function press(user: UserEvent, text: string) {
  const button = () => screen.getAllByText(text, { selector: 'button' }).at(-1) as HTMLElement
  await waitFor(() => expect(button()).toBeEnabled())
  await user.click(button())
}

export async function choose(user: UserEvent, label: string, option: string, area = document.body) {
  await user.click(await within(area).findByLabelText(label, { selector: '[role=combobox]' }))
  await user.click(await screen.findByText(option, { selector: '[role=option]' }))
}
