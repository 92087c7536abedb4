/*
 * Edits a list of pictures whose entries may be bare addresses or records. EntryList supplies the
 * rows and their bound updates, and the picture field of a row, with its alternative text where
 * offered, writes through those. An upload that ends late therefore still reaches its own row, or
 * none once the row is gone.
 */
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { ImageUploadField } from '../fields/ImageUploadField'
import { TextBox } from '../fields/TextBox'
import { textOf, withValues } from '../schemas/fieldValues'
import { EntryBox } from './EntryBox'
import { EntryList, type ListProps, type ListRow } from './EntryList'
import { imageAddressOf, readRecordEntry, withImageAddress } from './listEntries'

interface Props extends ListProps {
  /** Offers an alternative text for each picture; an edited entry is then stored as a record. */
  hasAltTexts?: boolean
}

/**
 * 'a.png' becomes { url: 'a.png', alt: '' }; a record comes back as the same object, without a
 * missing `alt` being added.
 */
const asRecord = (entry: unknown) => (typeof entry === 'string' ? { url: entry, alt: '' } : readRecordEntry(entry, {}))

/** A list of pictures. Clearing one removes its row. */
export function ImageListControl({ hasAltTexts = false, ...list }: Props) {
  const texts = useTexts(inspectorTexts).lists

  // Without alternative texts a bare address is replaced by a bare address, and a record stays a
  // record.
  function replace(row: ListRow, address: string) {
    if (!address) return row.remove()
    row.update((entry) => withImageAddress(hasAltTexts ? asRecord(entry) : entry, address))
  }

  return (
    <EntryList {...list} addLabel={texts.addImage} newEntry={hasAltTexts ? asRecord('') : ''}>
      {(row) => (
        <EntryBox label={list.label} row={row} removeWith="text">
          <ImageUploadField
            label={fill(texts.image, { number: row.number })}
            value={imageAddressOf(row.entry)}
            onChange={(address) => replace(row, address)}
          />
          {hasAltTexts && (
            <TextBox
              label={texts.altText}
              value={textOf(asRecord(row.entry).alt)}
              onChange={(alt) => row.update((entry) => withValues(asRecord(entry), { alt }))}
            />
          )}
        </EntryBox>
      )}
    </EntryList>
  )
}
