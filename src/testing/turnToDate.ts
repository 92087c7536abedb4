import { act, screen, within } from '@testing-library/react'

/** The parts of a date field. A range shows its dates as text until somebody turns to them. */
export async function turnToDate(name: string | RegExp) {
  act(() => screen.queryByRole('textbox', { name })?.focus())
  return within(await screen.findByRole('group', { name }))
}
