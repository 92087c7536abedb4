/*
 * Checks the links made from contact details and which of two possible maps is shown.
 */
import { screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderSection } from '@/testing/renderSection'

test('phone and e-mail can be tapped, and the address has a map unless the owner chose another', async () => {
  // The phone number is in Persian digits: it is shown as stored, but the link needs plain digits
  // without spaces.
  const contact = { email: 'hi@acme.test', phone: '+۱ ۴۱۶ ۵۵۵ ۰۱۳۴', address: '1 Main St' }
  const { section } = await renderSection('contact', contact)
  expect(screen.getByText('hi@acme.test')).toHaveAttribute('href', 'mailto:hi@acme.test')
  expect(screen.getByText(contact.phone)).toHaveAttribute('href', 'tel:+14165550134')
  expect(section.querySelector('iframe')?.src).toContain('q=1%20Main%20St')
  // The address is still given here, so this shows that the chosen map comes first.
  const chosen = await renderSection('contact', { ...contact, mapEmbedUrl: 'https://maps.test/x' })
  expect(chosen.section.querySelector('iframe')?.src).toBe('https://maps.test/x')
})
