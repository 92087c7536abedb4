/*
 * Checks which language the kit's own words come in: the user's choice in the back office, English
 * in the client portal. The first two tests render whole screens and read what stands there; the
 * last watches the values that useLanguage returns from one render to the next. The chosen
 * language and the page's English flag live in module variables of currentLanguage, so each test
 * sets what it relies on before it renders.
 */
import { act, renderHook, screen, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderApp } from '@/testing/renderApp'
import { setCurrentLanguage, setPageEnglish, useLanguage } from './currentLanguage'
import { loadKitTexts } from './readyTexts'

test('the kit asks and answers in the chosen language from the first screen on', async () => {
  // This only records the choice and tells the listeners; it loads no texts itself.
  setCurrentLanguage('ru')
  const { user } = await renderApp('/manager/service-management', { as: 'manager' })
  // The table's foot is the kit's own text, so finding it in Russian shows that the translation
  // was there for the first screen.
  expect(await screen.findByText('1–10 из 14')).toBeVisible()
  const [row] = screen.getAllByRole('row', { name: /^Cut and finish/ })
  // The last button of the row is the one that asks before deleting.
  await user.click(
    within(row as HTMLElement)
      .getAllByRole('button')
      .at(-1) as HTMLElement,
  )
  const question = within(await screen.findByRole('dialog'))
  expect(question.getByRole('button', { name: 'Удалить' })).toBeVisible()
  expect(question.getByRole('button', { name: 'Отмена' })).toBeVisible()
})

test('a client has chosen no language: the portal speaks English, and runs left to right', async () => {
  // With the Farsi texts loaded beforehand, English on the portal cannot come from a translation
  // that is merely late.
  await loadKitTexts('fa')
  setCurrentLanguage('fa')
  const { user } = await renderApp('/dashboard?site=sunrise-studio#bookings', { as: 'client' })
  // The tab is found by its English name although Farsi is the stored choice.
  await user.click(await screen.findByRole('tab', { name: 'Orders' }))
  expect(await screen.findByRole('button', { name: 'Go to next page' })).toBeVisible()
  expect(document.documentElement).toHaveAttribute('lang', 'en')
  expect(document.body).toHaveAttribute('dir', 'ltr')
})

test('the page after an English one never stands in English first', () => {
  setCurrentLanguage('fa')
  // Set before the hook first renders, so that its first value is the English of the page while
  // the deferred choice behind it is already "fa".
  setPageEnglish(true)
  const seen: string[] = []
  renderHook(() => seen.push(useLanguage()))
  act(() => setPageEnglish(false))
  // The whole list is compared: a second "en" would mean that the deferred value lagged behind and
  // the new page showed English for a moment.
  expect(seen).toEqual(['en', 'fa'])
})
