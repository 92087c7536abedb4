/*
 * Reads the sandbox's outbox once, without waiting, and keeps the mails whose recipient is exactly
 * the given address.
 */
import type { Page } from '@playwright/test'
import { SANDBOX } from './enterAs'

export interface Mail {
  to: string
  subject: string
  text: string
  links: { label: string; href: string }[]
}

export async function mailsTo(page: Page, address: string) {
  const mails = (await (await page.request.get(`${SANDBOX}/outbox.json`)).json()) as Mail[]
  return mails.filter(({ to }) => to === address)
}
