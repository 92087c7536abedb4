/*
 * Drives the whole nav style editor through clicks and typing, and reads the result from the
 * pressed chips and the saved value. One test has a host that feeds each edit back; the other has
 * none, so the editor must keep the edits itself.
 */
import { screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { normalizeNavStyle } from '@/public_site/shared/navStyle'
import { renderControl } from '@/testing/renderControl'
import { NavMenuStyleEditor } from '../shared/NavMenuStyleEditor'
import { TestHost } from '../style_parts/TestHost'

/**
 * In document order: presets, palettes, then the shadow and variant chips.
 */
const chosenChips = () => [...document.querySelectorAll('[aria-pressed="true"]')].map((chip) => chip.textContent)

test('a preset replaces the style, a palette only its colors, and the chips follow', async () => {
  const onSave = vi.fn()
  const { user } = await renderControl(
    <TestHost initial={normalizeNavStyle({ brand_font_size: 40 })}>
      {(nav_style, change) => (
        <NavMenuStyleEditor companyId={12} value={{ nav_style }} onChange={change} onSave={onSave} />
      )}
    </TestHost>,
  )

  await user.click(screen.getByText('Soft Ghost'))
  expect(chosenChips()).toEqual(['Soft Ghost', 'No shadow', 'Outline / Ghost'])
  await user.click(screen.getByText('Rose'))
  expect(chosenChips()).toEqual(['Rose', 'No shadow', 'Outline / Ghost'])

  // Without its background the style no longer matches Rose, and the typed shadow equals no chip,
  // so only the variant stays pressed.
  await user.clear(screen.getByLabelText('Background color'))
  await user.clear(screen.getByLabelText('Custom shadow'))
  await user.keyboard('0 2px red')
  expect(chosenChips()).toEqual(['Outline / Ghost'])

  await user.click(screen.getByText('Save'))
  // The size is 20, not the initial 40, because Soft Ghost names none; `bg_hover` is still the one
  // from Rose.
  const nav_style = { variant: 'ghost', bg: null, bg_hover: '#E11D48', shadow: '0 2px red', brand_font_size: 20 }
  expect(onSave.mock.calls).toMatchObject([[{ settings: { nav_style } }]])
})

test('without a host that takes the edits they are kept until another style is loaded', async () => {
  const editor = (variant?: 'link' | 'text') => (
    <NavMenuStyleEditor value={variant && { settings: { nav_style: { variant } } }} />
  )
  const { user, rerender } = await renderControl(editor())
  expect(screen.getByText('Loading navigation settings…')).toBeVisible()

  rerender(editor('link'))
  await user.click(screen.getByText('Reset style'))
  // An equal style in a new object must not bring back what the reset removed.
  rerender(editor('link'))
  expect(chosenChips()).toEqual(['Brand Pill', 'Pill / Filled'])
  rerender(editor('text'))
  expect(chosenChips()).toEqual(['Plain text'])
})
