/*
 * Draws a short list of rooms through `DataTable` and checks what a user would meet: order, pages,
 * selection, focus, cards and the words for loading and failure. The tests share `table` and
 * `rooms` and leave them unchanged, spreading, slicing or filtering copies instead. The order is
 * read back from the drawn cells, so sorting and paging are checked together. Selection and
 * deletion need an owner, since the table reports changes but keeps neither the selected ids nor
 * the rows, so two small components hold that state.
 */
import Dialog from '@mui/material/Dialog'
import { screen, waitFor } from '@testing-library/react'
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { renderControl } from '@/testing/renderControl'
import { NO_VALUE } from '../../format'
import { type Column, DataTable } from './DataTable'

interface Room {
  id: number
  name: string
  seats: number | null
}

/**
 * The given order matches no sorted one, so a sort that did nothing would show. Compared letter by
 * letter, "Room 10" would come before "Room 9"; the null seats test where empty cells go.
 */
const rooms: Room[] = [
  { id: 1, name: 'Room 10', seats: 4 },
  { id: 2, name: 'Room 9', seats: null },
  { id: 3, name: 'Attic', seats: 12 },
]

const columns: Column<Room>[] = [
  { label: 'Name', cell: ({ name }) => name, sortBy: ({ name }) => name },
  { label: 'Seats', cell: ({ seats }) => seats, sortBy: ({ seats }) => seats },
]

const table = { label: 'Rooms', columns, rows: rooms, emptyText: 'No rooms.' }
/**
 * Reads the drawn rows in document order, so with a page size it lists the current page and not
 * the whole list.
 */
const names = () => [...document.querySelectorAll('td[data-label=Name]')].map((cell) => cell.textContent)

test('texts sort with their numbers, and empty cells stay last in both directions', async () => {
  const { user } = await renderControl(<DataTable {...table} />)
  await user.click(screen.getByText('Name'))
  expect(names()).toEqual(['Attic', 'Room 9', 'Room 10'])
  await user.click(screen.getByText('Seats'))
  expect(names()).toEqual(['Room 10', 'Attic', 'Room 9'])
  await user.click(screen.getByText('Seats'))
  // The second click turns the order round to 12, 4, and the null still comes last instead of
  // moving to the top.
  expect(names()).toEqual(['Attic', 'Room 10', 'Room 9'])
})

test('a new order starts on the first page, and a page that is gone gives way to the last', async () => {
  const { user, rerender } = await renderControl(<DataTable {...table} pageSize={2} />)
  await user.click(screen.getByLabelText('Go to next page'))
  expect(names()).toEqual(['Attic'])
  await user.click(screen.getByText('Name'))
  expect(names()).toEqual(['Attic', 'Room 9'])
  await user.click(screen.getByLabelText('Go to next page'))
  // Two rows at two a page leave one page, so the wanted page 2 is cut to 1. The order by name
  // outlasts the change of rows.
  rerender(<DataTable {...table} rows={rooms.slice(0, 2)} pageSize={2} />)
  expect(names()).toEqual(['Room 9', 'Room 10'])
})

test('another search starts on the first page', async () => {
  const { user, rerender } = await renderControl(<DataTable {...table} pageSize={1} filters="" />)
  await user.click(screen.getByLabelText('Go to next page'))
  // Two rows at one a page still have a page 2, which would show Room 9. Room 10 therefore proves
  // that the changed `filters` reset the page, not that the page ran out.
  rerender(<DataTable {...table} rows={rooms.slice(0, 2)} pageSize={1} filters="room" />)
  expect(names()).toEqual(['Room 10'])
})

test('a page that the back end no longer has is given up for its last', async () => {
  const onPageChange = vi.fn()
  // 30 records at 10 a page make 3 pages, so page 4 is answered with 3. The rows are empty but
  // defined, as the pager is not drawn for undefined rows.
  await renderControl(<DataTable {...table} rows={[]} paging={{ page: 4, pageSize: 10, total: 30, onPageChange }} />)
  expect(onPageChange).toHaveBeenCalledWith(3)
})

test('a page of a longer list is not sorted by itself', async () => {
  const paging = { page: 1, pageSize: 3, total: 3, onPageChange: () => {} }
  const { user, rerender } = await renderControl(<DataTable {...table} paging={paging} />)
  await user.click(screen.getByText('Name'))
  expect(names()[0]).toBe('Attic')
  // With a total of 4 and 3 rows here, the list is only a part: the order chosen before is ignored
  // and the head loses its sort button.
  rerender(<DataTable {...table} paging={{ ...paging, total: 4 }} />)
  expect(names()[0]).toBe('Room 10')
  expect(screen.queryByRole('button', { name: 'Name' })).toBeNull()
})

function Selecting() {
  const [selected, onChange] = useState(new Set<number>())
  const selection = { selected, onChange, label: ({ name }: Room) => name, canSelect: ({ id }: Room) => id !== 2 }
  return (
    <>
      <DataTable {...table} pageSize={2} selection={selection} />
      <output>{[...selected].join()}</output>
    </>
  )
}

test('"Select all" takes every page, but no row that cannot be selected', async () => {
  const { user } = await renderControl(<Selecting />)
  await user.click(screen.getByLabelText('Select all'))
  // Room 9 has id 2 and is refused by `canSelect`; id 3 is taken although it stands on the second
  // page.
  expect(screen.getByRole('status')).toHaveTextContent('1,3')
  await user.click(screen.getByLabelText('Room 10'))
  // The pattern is anchored because a plain "3" would also match inside "1,3".
  expect(screen.getByRole('status')).toHaveTextContent(/^3$/)
  expect(screen.getByLabelText('Select all')).toBePartiallyChecked()
})

function Deleting({ inDialog }: { inDialog?: boolean }) {
  const [left, setLeft] = useState(rooms)
  const [asked, setAsked] = useState<Room | null>(null)
  // Leaves `asked` as it is, so the dialog stays open after its row has gone until Close is
  // pressed.
  const remove = (room: Room) => setLeft((all) => all.filter((each) => each !== room))
  const cell = (room: Room) => (
    <button type="button" onClick={() => (inDialog ? setAsked(room) : remove(room))}>
      Delete {room.name}
    </button>
  )
  return (
    <>
      <DataTable {...table} columns={[{ label: 'Name', cell }]} rows={left} />
      {asked && (
        <Dialog open>
          <button type="button" onClick={() => remove(asked)}>
            Confirm
          </button>
          <button type="button" onClick={() => setAsked(null)}>
            Close
          </button>
        </Dialog>
      )}
    </>
  )
}

test('the focus of a row that is gone goes to its table', async () => {
  const { user } = await renderControl(<Deleting />)
  for (const name of ['Room 10', 'Room 9']) {
    await user.click(screen.getByText(`Delete ${name}`))
    expect(document.activeElement).toContainElement(screen.getByRole('table'))
  }
  await user.click(screen.getByText('Delete Attic'))
  expect(document.activeElement).toHaveTextContent('No rooms.')
  // The body holds that text too, so the check before would pass even if the focus had been lost
  // to it.
  expect(document.body).not.toHaveFocus()
})

test('so does that of a row whose dialog closes after it', async () => {
  const { user } = await renderControl(<Deleting inDialog />)
  await user.click(screen.getByText('Delete Room 9'))
  // This removes the button that opened the dialog, so on closing there is nothing left to hand
  // the focus back to.
  await user.click(screen.getByText('Confirm'))
  await user.click(screen.getByText('Close'))
  await waitFor(() => expect(document.activeElement).toContainElement(screen.getByText('Delete Attic')))
  expect(document.body).not.toHaveFocus()
})

test('a card is named by the column that names its record, and leaves out what is empty', async () => {
  const named = columns.map((column) => ({ ...column, isHeadline: column.label === 'Name' }))
  // The ID column stands first, so the headline must come from `isHeadline` and not from the place
  // of the column.
  await renderControl(
    <DataTable
      {...table}
      columns={[{ label: 'ID', cell: ({ id }) => id }, ...named, { label: 'Floor', cell: () => NO_VALUE }]}
    />,
  )
  expect([...document.querySelectorAll('td.headline')].map((cell) => cell.textContent)).toEqual(
    rooms.map(({ name }) => name),
  )
  expect(document.querySelector('td.none')).toHaveTextContent(NO_VALUE)
})

test('a failed load does not read as an empty list', async () => {
  const query = { isLoading: false, error: new Error(), refetch: vi.fn() }
  const { user } = await renderControl(<DataTable {...table} rows={[]} query={query} />)
  expect(screen.getByText('Failed to load rooms.')).toBeVisible()
  expect(screen.queryByText('No rooms.')).toBeNull()
  await user.click(screen.getByText('Try again'))
  expect(query.refetch).toHaveBeenCalledOnce()
})

// A capital followed by a small letter is lowered within the sentence; one followed by a digit or
// another capital marks a code and is kept.
test.each([
  ['Meeting rooms', 'Loading meeting rooms'],
  ['T4 slips', 'Loading T4 slips'],
])('while "%s" load, it says "%s"', async (label, told) => {
  const query = { isLoading: true, error: null, refetch: vi.fn() }
  await renderControl(<DataTable {...table} label={label} rows={undefined} query={query} />)
  expect(screen.getByLabelText(told)).toBeVisible()
})
