import { screen, within } from '@testing-library/react'
import { expect, test } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { newPackage } from '../shared/catalog'
import { packageBody, packageFormOf } from './packages'
import { ServiceAssignments } from './ServiceAssignments'
import { ServiceManagement } from './ServiceManagement'

test('a new service survives a failed save, is stored once, and gets a package under its own name', async () => {
  const { user, backend } = await renderControl(<ServiceManagement />, { as: 'blank' })
  await user.click(await screen.findByText('Add Service'))
  const editor = within(screen.getByRole('dialog'))
  await user.type(editor.getByLabelText('Name'), 'Facial')
  backend.failNext('POST /booking/services', 500, { error: 'Traceback' })
  await user.click(editor.getByText('Create'))
  await editor.findByText('Save failed')
  await user.dblClick(editor.getByText('Create'))
  await screen.findByLabelText('Edit Facial')
  expect(backend.store.table('services').list(({ name }) => name === 'Facial')).toHaveLength(1)
  await user.click(await screen.findByText('Assign Services'))
  expect(within(await screen.findByRole('dialog')).getByText(/^Facial/)).toBeVisible()
  await user.click(screen.getByText('Cancel'))

  await user.click(screen.getByText('Packages'))
  await user.click(await screen.findByRole('combobox', { name: 'Service' }))
  await user.click(screen.getByRole('option', { name: 'Facial' }))
  await user.click(screen.getByText('Create package'))
  await screen.findByText('Any booking date')
  expect(backend.seen('POST /booking/packages')[0]?.body).toMatchObject({
    name: 'Facial',
    session_qty: 5,
    expires_in: null,
  })
})

test.each([
  [{ service_id: '' as const }, 'Select a service'],
  [{ price: -5 }, 'need valid values'],
  [{ expires_in: 0 }, '1 day or more'],
  [{ start: '2025-04-01T10:00', end: '2025-04-01T10:00' }, 'after the start'],
])('a package with %j is refused', (fields, words) => {
  expect(() => packageBody({ ...packageFormOf(newPackage()), service_id: 1, ...fields }, [])).toThrow(words)
})

test('an employee’s own price stands in the list', async () => {
  const { user } = await renderControl(<ServiceAssignments />, { as: 'manager' })
  const [edit] = await screen.findAllByLabelText(/^Edit /)
  await user.click(edit as HTMLElement)
  await user.tripleClick(screen.getByLabelText(/^Price Override/))
  await user.paste('123.45')
  await user.click(screen.getByText('Update'))
  expect(await screen.findByText(/123\.45/)).toBeVisible()
})
