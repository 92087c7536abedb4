import Checkbox from '@mui/material/Checkbox'

interface Props {
  ids: readonly number[]
  selected: ReadonlySet<number>
  onChange: (selected: Set<number>) => void
  /** Its name, where no label stands beside it. */
  name?: string
}

/** Selects or unselects several shifts, and is half ticked while only some of them are selected. */
export function ShiftsCheckbox({ ids, selected, onChange, name }: Props) {
  const count = ids.filter((id) => selected.has(id)).length
  const isAll = count > 0 && count === ids.length
  function toggle() {
    const next = new Set(selected)
    for (const id of ids) next[isAll ? 'delete' : 'add'](id)
    onChange(next)
  }
  return (
    <Checkbox
      size="small"
      checked={isAll}
      indeterminate={count > 0 && !isAll}
      onChange={toggle}
      slotProps={{ input: { 'aria-label': name } }}
    />
  )
}
