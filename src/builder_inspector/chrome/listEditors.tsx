/*
 * Draws the three repeating lists of the panel: links, social links and footer columns. All of
 * them hand their rows to `RowList` and supply the fields of one row through a render function,
 * which receives the row and tools such as `set` and `deleteButton`. A column holds a link list of
 * its own, so a change to a link there travels up as a change to its column. No list keeps state
 * here; the rows come in as `items` and leave through `onChange`.
 */
import ArrowDownward from '@mui/icons-material/ArrowDownward'
import ArrowUpward from '@mui/icons-material/ArrowUpward'
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import type { ReactNode } from 'react'
import { brandingTexts } from '@/core/i18n/resources/en/manager.visualBuilder.branding'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { IconAction } from '@/core/ui/IconAction'
import type { FooterColumn, NavItem, SocialLink } from '@/public_site/shared/siteChrome'
import { socialIconOptions } from '@/public_site/shared/socialNetworks'
import { framed } from '../fields/FieldGroup'
import { SelectField } from '../fields/SelectField'
import { TextBox } from '../fields/TextBox'
import { memoField } from '../style_parts/memoField'
import { MAX_COLUMNS, MAX_LABEL_LENGTH, MAX_LINKS } from './chromeChoices'
import { RowList } from './RowList'
import type { EnteredRows } from './useEnteredRows'

/** A field with its row's buttons beside it. */
const Line = ({ children }: { children: ReactNode }) => (
  <Box sx={{ display: 'flex', alignItems: 'center', gap: 0.25, '& > :first-of-type': { mr: 0.5 } }}>{children}</Box>
)

/**
 * The rows and their change handler come from `EnteredRows`; the header menu spreads `rows.menu`
 * straight into these props.
 */
interface LinkListProps extends EnteredRows<NavItem> {
  title: string
  addLabel?: string
  max?: number
  helperText?: string
}

/**
 * Without a `max` a list takes `MAX_LINKS` (6), as the lists inside footer columns do. The header
 * menu passes its own, larger limit.
 */
export const LinkListEditor = memoField(function LinkListEditor({ addLabel, max = MAX_LINKS, ...list }: LinkListProps) {
  const { items, onChange } = list
  const texts = useTexts(brandingTexts).lists

  // Exchanges two rows. Moving B up in A, B, C is `swap(1, 0)`: the first `with` gives A, A, C and
  // the second B, A, C. Each `with` returns a copy, so `items` is not altered.
  function swap(index: number, other: number) {
    const [row, neighbor] = [items[index], items[other]]
    // Moving the first row up or the last one down finds no neighbor and does nothing. The check
    // is needed because `with` counts a negative index from the end, so -1 would overwrite the
    // last row, and an index past the end throws.
    if (row && neighbor) onChange(items.with(index, neighbor).with(other, row))
  }

  // `maxLength` stops typing at 32 characters but does not shorten a longer label that is already
  // stored; `validateHeaderFooter` reports that one. `dir: 'auto'` lets the label's own text
  // decide its direction.
  return (
    <RowList
      {...list}
      addLabel={addLabel ?? texts.addLink}
      max={max}
      rowName={texts.link}
      emptyText={texts.noLinks}
      blank={{ label: '', href: '' }}
    >
      {({ label, href }, { index, name, set, deleteButton }) => (
        <>
          <Line>
            <TextField
              fullWidth
              size="small"
              label={texts.label}
              value={label}
              onChange={({ target }) => set({ label: target.value })}
              slotProps={{ htmlInput: { maxLength: MAX_LABEL_LENGTH, dir: 'auto' } }}
            />
            <IconAction label={fill(texts.moveUp, { row: name })} onClick={() => swap(index, index - 1)}>
              <ArrowUpward fontSize="small" />
            </IconAction>
            <IconAction label={fill(texts.moveDown, { row: name })} onClick={() => swap(index, index + 1)}>
              <ArrowDownward fontSize="small" />
            </IconAction>
            {deleteButton}
          </Line>
          <Box sx={{ pb: 1 }}>
            <TextBox
              label={texts.address}
              placeholder={texts.addressExample}
              value={href}
              onChange={(typed) => set({ href: typed })}
            />
          </Box>
        </>
      )}
    </RowList>
  )
})

/**
 * Built once when the module loads, so the network names do not follow a change of language. The
 * `key` is what gets stored as a link's `icon`.
 */
const networks = socialIconOptions.map(({ key, label }) => ({ value: key, label }))

/**
 * Rows have a `label` as well, but no field for it: a new row starts with an empty one, and just
 * the icon and address can be edited.
 */
export const SocialLinksEditor = memoField(function SocialLinksEditor(
  list: EnteredRows<SocialLink> & { title: string },
) {
  const texts = useTexts(brandingTexts).social
  return (
    <RowList
      {...list}
      rowName={texts.row}
      addLabel={texts.add}
      emptyText={texts.empty}
      max={MAX_LINKS}
      blank={{ icon: 'instagram', href: '', label: '' }}
    >
      {({ icon, href }, { set, deleteButton }) => (
        <>
          <Line>
            <SelectField
              label={texts.icon}
              options={networks}
              value={icon}
              onChange={(chosen) => set({ icon: chosen })}
            />
            {deleteButton}
          </Line>
          <Box sx={{ pb: 1 }}>
            <TextBox
              label="URL"
              placeholder="https://instagram.com/yourbrand"
              value={href}
              onChange={(typed) => set({ href: typed })}
            />
          </Box>
        </>
      )}
    </RowList>
  )
})

/**
 * Columns are limited to `MAX_COLUMNS` (4), and the links within each column are limited
 * separately.
 */
export const FooterColumnsEditor = memoField(function FooterColumnsEditor(list: EnteredRows<FooterColumn>) {
  const { footer: texts, lists } = useTexts(brandingTexts)
  // The inner list gets no state of its own: its `onChange` puts the whole changed link array into
  // the column with `set`, and the outer list then reports the columns.
  return (
    <RowList
      {...list}
      title={texts.columns}
      rowName={texts.column}
      addLabel={texts.addColumn}
      emptyText={texts.noColumns}
      max={MAX_COLUMNS}
      blank={{ title: '', links: [] }}
    >
      {({ title, links }, { set, deleteButton }) => (
        <Stack useFlexGap spacing={1.25} sx={framed}>
          <Line>
            <TextBox label={texts.columnTitle} value={title} onChange={(typed) => set({ title: typed })} />
            {deleteButton}
          </Line>
          <LinkListEditor title={lists.links} items={links} onChange={(changed) => set({ links: changed })} />
        </Stack>
      )}
    </RowList>
  )
})
