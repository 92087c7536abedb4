/*
 * Checks that a half-typed date holds back a save instead of passing as empty. The first two tests
 * go through a react-hook-form with a FormDate and a native datetime-local field, the last one
 * calls focusHalfTyped on a DateField without a form. Between them they cover missing parts,
 * impossible dates, disabled fields and folded ones.
 */
import { render, screen, waitFor } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { useForm } from 'react-hook-form'
import { expect, test, vi } from 'vitest'
import { typeOver } from '@/testing/typeOver'
import { DateField } from '../../dates/DateField'
import { focusHalfTyped } from '../../dates/focusHalfTyped'
import { dateTexts } from '../../i18n/resources/en/kit.dates'
import { FoldedSection } from '../layout/FoldedSection'
import { FormDate } from './FormDate'
import { FormText } from './FormFields'

/**
 * Both fields start as empty strings, which is also what an empty date is saved as.
 */
function CouponForm({ save, isPermanent }: { save: (values: object) => void; isPermanent?: boolean }) {
  const { control, handleSubmit } = useForm({ defaultValues: { expires: '', callback: '' } })
  return (
    <form noValidate onSubmit={handleSubmit((values) => save(values))}>
      <FormDate control={control} name="expires" label="Expires" disabled={isPermanent} />
      <FormText control={control} name="callback" label="Callback" type="datetime-local" />
      <button type="submit">Save</button>
    </form>
  )
}

test('a date of which a part is missing is not saved as none', async () => {
  const user = userEvent.setup()
  const save = vi.fn()
  render(<CouponForm save={save} />)
  const expires = screen.getByLabelText('Expires')
  await user.type(expires, '1/15')
  // The year is missing, but nobody is told so while still typing; the message waits for the save.
  expect(screen.queryByText(dateTexts.english.incomplete)).toBeNull()
  await user.click(screen.getByText('Save'))
  expect(await screen.findByText(dateTexts.english.incomplete)).toBeVisible()
  expect(save).not.toHaveBeenCalled()
  await user.clear(expires)
  // An emptied field is a valid "no date", so the complaint must go.
  await waitFor(() => expect(expires).toBeValid())

  // Complete, but not in the calendar, so it gets a message of its own.
  await typeOver(user, expires, '2/31/2027')
  await user.click(screen.getByText('Save'))
  expect(await screen.findByText(/^There is no such date/)).toBeVisible()
  await typeOver(user, expires, '1/15/2027')
  // The browser's own field has no value either until "AM" or "PM" is chosen.
  const callback = screen.getByLabelText('Callback')
  // Stands in for a browser's half-filled field: its value is empty and only badInput tells it
  // from one left blank.
  const validity = vi.spyOn(callback as HTMLInputElement, 'validity', 'get')
  validity.mockReturnValue({ badInput: true } as ValidityState)
  await user.click(screen.getByText('Save'))
  expect(await screen.findByText(dateTexts.english.incomplete)).toBeVisible()
  expect(callback).toBeInvalid()
  expect(save).not.toHaveBeenCalled()

  // Without this the callback would go on reporting badInput and block the last save.
  validity.mockRestore()
  await user.click(screen.getByText('Save'))
  // The date typed as 1/15/2027 arrives as yyyy-MM-dd.
  expect(save).toHaveBeenCalledWith({ expires: '2027-01-15', callback: '' })
})

test('a date that is no longer asked for holds nothing back, although it was begun', async () => {
  const user = userEvent.setup()
  const save = vi.fn()
  const { rerender } = render(<CouponForm save={save} />)
  await user.type(screen.getByLabelText('Expires'), '1/15')
  // Disabling the field after typing must lift its check, and the begun "1/15" is saved as an
  // empty string.
  rerender(<CouponForm save={save} isPermanent />)
  await user.click(screen.getByText('Save'))
  expect(save).toHaveBeenCalledWith({ expires: '', callback: '' })
})

test('a half-typed date that is folded away is shown to whoever saves', async () => {
  const user = userEvent.setup()
  render(
    <>
      <FoldedSection title="More">
        <DateField label="Since" value="" />
      </FoldedSection>
      <button type="button" onClick={() => focusHalfTyped()}>
        Save
      </button>
    </>,
  )
  await user.click(screen.getByText('More'))
  await user.type(screen.getByRole('textbox', { name: 'Since' }), '1/15')
  await user.click(screen.getByText('More'))
  // A query by role passes over hidden elements, so null shows that the section is folded, not
  // that the field is gone.
  expect(screen.queryByRole('textbox', { name: 'Since' })).toBeNull()
  await user.click(screen.getByText('Save'))
  // Focus can land only once the section has unfolded, hence the wait.
  await waitFor(() => expect(screen.getByRole('textbox', { name: 'Since' })).toHaveFocus())
})
