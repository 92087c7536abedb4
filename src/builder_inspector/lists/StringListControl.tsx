/*
 * Shows a stored list of texts as one text box with a delete button for each row.
 */
import Stack from '@mui/material/Stack'
import { schemaTexts } from '@/core/i18n/resources/en/manager.visualBuilder.schemas'
import { useTexts } from '@/core/i18n/useTexts'
import { TextBox } from '../fields/TextBox'
import { textOf } from '../schemas/fieldValues'
import { DeleteRowButton } from './EntryBox'
import { EntryList, type ListProps } from './EntryList'
import { readTextList } from './listEntries'

/** A list of short texts, each stored as it is typed. */
export function StringListControl(list: ListProps) {
  const texts = useTexts(schemaTexts)
  // `readTextList` serves the drawing and every update alike, so both see the same rows: a stored
  // 'a, b' opens as two, and typing 'c' into the second passes on ['a', 'c'] in place of the text.
  return (
    <EntryList {...list} addLabel={texts.array.addValue} newEntry="" readList={readTextList}>
      {(row) => (
        <Stack direction="row" spacing={0.5} sx={{ alignItems: 'center' }}>
          <TextBox
            hidesLabel
            label={`${list.label} ${row.number}`}
            value={textOf(row.entry)}
            onChange={(text) => row.update(() => text)}
          />
          <DeleteRowButton label={list.label} row={row} />
        </Stack>
      )}
    </EntryList>
  )
}
