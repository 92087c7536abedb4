/*
 * Draws the list of a site's pages, one row each, with a button to edit and one to delete. The
 * rows hold no state: the page being edited and the lock on the buttons come in as props, and a
 * click hands the whole page object back to the caller. With no pages at all a note takes the
 * place of the list.
 */
import Button from '@mui/material/Button'
import List from '@mui/material/List'
import ListItem from '@mui/material/ListItem'
import ListItemText from '@mui/material/ListItemText'
import { websiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { websiteToolTexts } from '@/core/i18n/resources/en/management.website.tools'
import { fill, useTexts } from '@/core/i18n/useTexts'
import { EmptyState } from '@/core/ui/EmptyState'
import type { EditedPage } from '@/public_site/shared/sitePages'
import { inMenuOrder, pageName } from '../pages/sitePagesQuery'

interface Props {
  pages: readonly EditedPage[]
  /**
   * May be `undefined`, as the id of a page can be; then no row is marked.
   */
  editedId: EditedPage['id']
  disabled: boolean
  onEdit: (page: EditedPage) => void
  onDelete: (page: EditedPage) => void
}

export function PageRows({ pages, editedId, disabled, onEdit, onDelete }: Props) {
  const { buttons, labels, pageSecondary, pageStatus, sections } = useTexts(websiteManagerTexts)
  const tools = useTexts(websiteToolTexts)
  if (!pages.length) return <EmptyState>{sections.pages.empty}</EmptyState>

  function row(page: EditedPage, index: number) {
    const name = pageName(page, tools.pages)
    const status = page.published ? pageStatus.published : pageStatus.draft
    // Without the first test, a page that has no id would match an `editedId` of `undefined` and
    // be marked as well.
    const isEdited = page.id !== undefined && page.id === editedId
    // What both buttons of a row share. The page's name goes into the accessible label, as in
    // "Edit Us", because the visible word is the same in every row. A page without an id stays
    // locked even when the list is not, since there is nothing to address a save or a deletion to.
    const action = (label: string) => ({
      'aria-label': `${label} ${name}`,
      disabled: disabled || page.id === undefined,
      children: label,
    })
    return (
      <ListItem
        key={page.id ?? page.slug}
        divider={index < pages.length - 1}
        sx={{ px: 1, py: 0.5, bgcolor: isEdited ? 'action.hover' : undefined }}
      >
        <ListItemText
          primary={page.is_homepage ? fill(labels.homePage, { name }) : name}
          secondary={fill(pageSecondary, { slug: page.slug, order: page.sort_order, status })}
          slotProps={{ primary: { sx: { fontWeight: 600 } } }}
          sx={{ overflowWrap: 'anywhere' }}
        />
        <Button size="small" {...action(buttons.edit)} onClick={() => onEdit(page)} />
        <Button size="small" color="error" {...action(buttons.delete)} onClick={() => onDelete(page)} />
      </ListItem>
    )
  }

  return (
    <List disablePadding aria-label={sections.pages.title} sx={{ '& button': { flex: 'none' } }}>
      {inMenuOrder(pages).map(row)}
    </List>
  )
}
