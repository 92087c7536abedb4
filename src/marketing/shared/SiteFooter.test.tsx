/*
 * Runs the whole application at a path and checks its footer: that there is one, that the theme
 * choice works, that links fold in a narrow window, and that it follows the language. Each test
 * goes through `renderApp` and finds elements by role and visible name, so a changed text or label
 * breaks it.
 */
import { screen, waitFor, within } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { changeLanguage } from '@/core/i18n/changeLanguage'
import { themePalettes } from '@/core/theme/palettes'
import { renderApp } from '@/testing/renderApp'

// The language outlives a single test, and the other tests look for English names.
afterEach(() => changeLanguage('en'))

test.each(['/features', '/alternatives'])('%s has exactly one footer', async (path) => {
  await renderApp(path)
  expect(await screen.findAllByRole('contentinfo')).toHaveLength(1)
})

test('a chosen theme redraws the page and is kept', async () => {
  const { user } = await renderApp('/about')
  await user.click(await screen.findByRole('button', { name: 'Change theme' }))
  const menu = within(await screen.findByRole('menu'))
  // The list is built from the translated names, so this fails if a palette has no name or a name
  // has no palette.
  expect(menu.getAllByRole('menuitem')).toHaveLength(Object.keys(themePalettes).length)
  await user.click(menu.getByRole('menuitem', { name: 'Emerald Night' }))

  await waitFor(() => expect(document.body).toHaveStyle({ backgroundColor: themePalettes.emeraldNight[3] }))
  // What is stored is the palette's key, not the name shown in the menu.
  expect(localStorage.getItem('theme')).toBe('emeraldNight')
})

test('a narrow window shows the links on request', async () => {
  // Kept before the spy replaces it, since the mock asks the real function and would otherwise
  // call itself without end.
  const wide = window.matchMedia
  // Queries for a minimum width of 600 to 999 pixels fail, so a query for 600 is false while one
  // for 1200 still gets its usual answer.
  vi.spyOn(window, 'matchMedia').mockImplementation((query) => ({
    ...wide(query),
    matches: !/min-width:\s*[6-9]\d\d/.test(query) && wide(query).matches,
  }))
  const { user } = await renderApp('/about')
  const toggle = await screen.findByRole('button', { name: 'Show footer links' })
  expect(screen.queryByRole('link', { name: 'Careers (coming soon)' })).toBeNull()
  await user.click(toggle)
  expect(screen.getByRole('link', { name: 'Careers (coming soon)' })).toHaveAttribute('href', '/about#careers')
  expect(screen.getByRole('button', { name: 'Hide footer links' })).toBeVisible()
})

test('what stands around a translated screen speaks its language', async () => {
  await changeLanguage('ru')
  const { user } = await renderApp('/manager/dashboard', { as: 'manager' })
  expect(await screen.findByRole('link', { name: 'Перейти к содержимому' })).toBeInTheDocument()
  // The application's own pages fold the links even in a wide window, so they must be opened
  // before the legal ones exist.
  await user.click(await screen.findByRole('button', { name: 'Показать ссылки внизу страницы' }))
  const legal = within(await screen.findByRole('navigation', { name: 'Документы' }))
  expect(legal.getByRole('link', { name: 'Политика конфиденциальности' })).toHaveAttribute('href', '/privacy')
  await user.click(screen.getByRole('button', { name: 'Сменить тему' }))
  expect(await screen.findByRole('menuitem', { name: 'Изумрудная ночь' })).toBeVisible()
})
