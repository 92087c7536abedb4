import ArrowDownward from '@mui/icons-material/ArrowDownward'
import ArrowUpward from '@mui/icons-material/ArrowUpward'
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import TextField from '@mui/material/TextField'
import type { ReactNode } from 'react'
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

interface LinkListProps extends EnteredRows<NavItem> {
  title: string
  addLabel?: string
  max?: number
  helperText?: string
}

export const LinkListEditor = memoField(function LinkListEditor({
  addLabel = 'Add link',
  max = MAX_LINKS,
  ...list
}: LinkListProps) {
  const { items, onChange } = list

  function swap(index: number, other: number) {
    const [row, neighbor] = [items[index], items[other]]
    if (row && neighbor) onChange(items.with(index, neighbor).with(other, row))
  }

  return (
    <RowList
      {...list}
      addLabel={addLabel}
      max={max}
      noun="link"
      emptyText="No links yet."
      blank={{ label: '', href: '' }}
    >
      {({ label, href }, { index, name, set, deleteButton }) => (
        <>
          <Line>
            <TextField
              fullWidth
              size="small"
              label="Label"
              value={label}
              onChange={({ target }) => set({ label: target.value })}
              slotProps={{ htmlInput: { maxLength: MAX_LABEL_LENGTH, dir: 'auto' } }}
            />
            <IconAction label={`Move ${name} up`} onClick={() => swap(index, index - 1)}>
              <ArrowUpward fontSize="small" />
            </IconAction>
            <IconAction label={`Move ${name} down`} onClick={() => swap(index, index + 1)}>
              <ArrowDownward fontSize="small" />
            </IconAction>
            {deleteButton}
          </Line>
          <Box sx={{ pb: 1 }}>
            <TextBox
              label="Href"
              placeholder="/about or https://example.com"
              value={href}
              onChange={(typed) => set({ href: typed })}
            />
          </Box>
        </>
      )}
    </RowList>
  )
})

const networks = socialIconOptions.map(({ key, label }) => ({ value: key, label }))

export const SocialLinksEditor = memoField((list: EnteredRows<SocialLink> & { title: string }) => (
  <RowList
    {...list}
    noun="social link"
    addLabel="Add social link"
    emptyText="No social links configured."
    max={MAX_LINKS}
    blank={{ icon: 'instagram', href: '', label: '' }}
  >
    {({ icon, href }, { set, deleteButton }) => (
      <>
        <Line>
          <SelectField label="Icon" options={networks} value={icon} onChange={(chosen) => set({ icon: chosen })} />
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
))

export const FooterColumnsEditor = memoField((list: EnteredRows<FooterColumn>) => (
  <RowList
    {...list}
    title="Footer Columns"
    noun="column"
    addLabel="Add column"
    emptyText="No columns yet."
    max={MAX_COLUMNS}
    blank={{ title: '', links: [] }}
  >
    {({ title, links }, { set, deleteButton }) => (
      <Stack useFlexGap spacing={1.25} sx={framed}>
        <Line>
          <TextBox label="Column title" value={title} onChange={(typed) => set({ title: typed })} />
          {deleteButton}
        </Line>
        <LinkListEditor title="Links" items={links} onChange={(changed) => set({ links: changed })} />
      </Stack>
    )}
  </RowList>
))
