import type { UserEvent } from '@testing-library/user-event'

/** Puts a text in the place of what a field shows. */
export async function typeOver(user: UserEvent, field: HTMLElement, text: string) {
  await user.clear(field)
  await user.type(field, text)
}
