import { screen, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { campaignTexts } from '@/core/i18n/resources/en/campaigns'
import { renderControl } from '@/testing/renderControl'
import { savedFiles } from '@/testing/savedFiles'
import { campaignsApi } from './campaignsApi'
import { campaignTypes } from './campaignTypes'
import { EmailCampaigns } from './EmailCampaigns'

const open = () => renderControl(<EmailCampaigns />, { as: 'manager', now: '2026-03-18T16:00:00Z' })

test('a dry run sends nothing; the ticked clients then get the coupon, once', async () => {
  const { user, backend } = await open()
  const mails = () => backend.outbox.to().filter(({ subject }) => subject === 'We have missed you')
  await user.click(await screen.findByText('Win-Back (Likely to Lapse)'))
  await user.type(screen.getByLabelText('Coupon override'), 'SUNRISE10')
  await user.click(screen.getByText('Preview'))
  await screen.findAllByText('SUNRISE10')
  for (const box of [...document.querySelectorAll('tbody input')].slice(0, 2)) await user.click(box)

  await user.click(screen.getByLabelText('Dry-run (OFF = will send)'))
  await user.click(screen.getByText('Send Selected'))
  await screen.findByText('Dry run: nothing was sent. E-mails that would go out: 2')
  expect(mails()).toHaveLength(0)

  await user.click(screen.getByLabelText('Dry-run (ON = do not send)'))
  await user.dblClick(screen.getByText('Send Selected'))
  await screen.findByText('E-mails sent: 2')
  // The form promised 15%, which is more than the coupon gives.
  expect(mails()[0]?.text).toContain('10% off with SUNRISE10')
  expect(mails().map(({ links }) => new URL(links[0]?.href ?? '').searchParams.get('coupon'))).toEqual([
    'SUNRISE10',
    'SUNRISE10',
  ])

  await user.click(screen.getByText('Send All (server preview)'))
  await screen.findByText('Left out because they already got this e-mail: 2')
  await waitFor(() => expect(mails().length).toBeGreaterThan(2))
  expect(new Set(mails().map(({ to }) => to)).size).toBe(mails().length)
})

test.each(['LASTYEAR', 'USEDUP'])(
  '%s, which no checkout takes any more, is called out before it is mailed',
  async (code) => {
    const { user } = await open()
    await user.click(await screen.findByText('VIP (Top Clients)'))
    await user.type(screen.getByLabelText('Coupon override'), code)
    await user.click(screen.getByText('Preview'))
    expect(await screen.findByText(new RegExp(`^Clients cannot use the code ${code}`))).toBeVisible()
  },
)

test('a send without an answer blocks the next, also past a new preview, until somebody has checked', async () => {
  const { user, backend } = await open()
  await user.click(await screen.findByText('VIP (Top Clients)'))
  await user.click(screen.getByText('Preview'))
  await screen.findByLabelText('Select all')
  backend.loseAnswer('POST */vip/send')
  const sendAll = screen.getByText('Send All (server preview)')
  await user.click(sendAll)
  await screen.findByText(/The e-mails may have gone out/)

  await user.click(screen.getByText('Preview'))
  expect(sendAll).toBeDisabled()
  await user.click(screen.getByText('I have checked'))
  expect(sendAll).toBeEnabled()
})

test('a preview that was asked before the last edit is never sent', async () => {
  const { user, backend } = await open()
  await user.click(await screen.findByText('VIP (Top Clients)'))
  const release = backend.holdNext('GET */vip/preview')
  await user.click(screen.getByText('Preview'))
  await user.type(screen.getByLabelText('Coupon prefix'), 'X')
  release()
  await user.click(screen.getByText('Send All (server preview)'))
  expect(await screen.findByText('No preview rows; click Preview first.')).toBeVisible()
  expect(backend.seen('POST */send')).toHaveLength(0)
})

test('every campaign finds clients with its defaults, and the client list downloads', async () => {
  const { user } = await open()
  for (const { key, fields } of campaignTypes(campaignTexts.english, '2026-03-18')) {
    const parameters = Object.fromEntries(
      fields.map((field) => [field.name, field.type === 'service' ? 1 : field.default]),
    )
    const rows = await campaignsApi.preview(key, parameters, new AbortController().signal)
    expect(rows.length, key).toBeGreaterThan(0)
    expect(await campaignsApi.send(key, true, rows)).toEqual({ sent: rows.length, dry_run: true })
  }
  await user.click(await screen.findByText('Download'))
  await waitFor(() => expect(savedFiles().map(({ name }) => name)).toEqual(['clients.csv']))
})
