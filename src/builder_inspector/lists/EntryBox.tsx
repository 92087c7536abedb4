/*
 * Frames one row of a list, with its controls above a footer that holds the row's number and a
 * remove button. The delete icon is a component of its own, so it can also stand outside this
 * frame. Both forms of the button call the row's own `removeByButton`, so nothing here changes the
 * list itself.
 */
import DeleteOutlined from '@mui/icons-material/DeleteOutlined'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import type { ReactNode } from 'react'
import { useReadyTexts } from '@/core/i18n/readyTexts'
import { kitTexts } from '@/core/i18n/resources/en/kit'
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { IconAction } from '@/core/ui/IconAction'
import { FieldHint } from '../fields/FieldCaption'
import { framed } from '../fields/FieldGroup'
import type { ListRow } from './EntryList'

interface DeleteProps {
  /** The name of the row's list. */
  label: string
  /**
   * Supplies both the number that is shown and the handler that removes the entry.
   */
  row: ListRow
}

export function DeleteRowButton({ label, row }: DeleteProps) {
  const texts = useTexts(inspectorTexts).lists
  // The list and the number go into the name because the icon has no text, and several rows would
  // otherwise have buttons that sound alike.
  const name = fill(texts.deleteEntry, { list: label, number: row.number })
  return (
    <IconAction label={name} hint={useReadyTexts(kitTexts).delete} onClick={row.removeByButton}>
      <DeleteOutlined fontSize="small" />
    </IconAction>
  )
}

interface Props extends DeleteProps {
  /**
   * Changes only the look of the button, as both choices run the same handler.
   */
  removeWith: 'icon' | 'text'
  children: ReactNode
}

/** One entry of a list: its controls, then its number and the button that removes it. */
export function EntryBox({ label, row, removeWith, children }: Props) {
  const texts = useTexts(inspectorTexts).lists
  return (
    <Stack role="group" aria-label={`${label} ${row.number}`} spacing={2} useFlexGap sx={{ ...framed, pt: 2, pb: 0.5 }}>
      {children}
      <Stack direction="row" sx={{ alignItems: 'center', justifyContent: 'space-between', mt: -1.5 }}>
        <FieldHint>#{row.number}</FieldHint>
        {removeWith === 'icon' ? (
          <DeleteRowButton label={label} row={row} />
        ) : (
          <Button size="small" color="error" onClick={row.removeByButton}>
            {texts.remove}
          </Button>
        )}
      </Stack>
    </Stack>
  )
}
