// Steps that the tests of the account pages share.
import { screen } from '@testing-library/react'
import type { UserEvent } from '@testing-library/user-event'

/** Fills inputs by the beginning of their labels; what an input held is replaced. */
export async function fillIn(user: UserEvent, texts: Record<string, string>) {
  for (const [label, text] of Object.entries(texts)) {
    const input = await screen.findByLabelText(new RegExp(`^${label}`), { selector: 'input' })
    await user.clear(input)
    await user.paste(text)
  }
}

// Looking at hidden elements too spares the test page a look at every style.
const withHidden = (name: string) => ({ name, hidden: true })

export const press = async (user: UserEvent, name: string) =>
  user.click(await screen.findByRole('button', withHidden(name)))

export async function chooseRole(user: UserEvent, role: string) {
  await user.click(await screen.findByRole('combobox', withHidden('Role')))
  await user.click(await screen.findByRole('option', withHidden(role)))
}
