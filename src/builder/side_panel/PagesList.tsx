import Button from '@mui/material/Button'
import Checkbox from '@mui/material/Checkbox'
import List from '@mui/material/List'
import ListItem from '@mui/material/ListItem'
import ListItemButton from '@mui/material/ListItemButton'
import ListItemText from '@mui/material/ListItemText'
import { builderPageTexts } from '@/core/i18n/resources/en/manager.visualBuilder.pages'
import { useTexts } from '@/core/i18n/useTexts'
import { Row } from '@/core/ui/layout/Row'
import { Muted } from '@/core/ui/Muted'
import { StatusChip } from '@/core/ui/StatusChip'
import { RowMenu } from '@/core/ui/table/RowMenu'
import { type PageId, pageSettingsOf } from '../draft/pageChanges'
import { duplicatePages, openPage, type PageFlags, tickPage, updatePageInList } from '../operations/pageList'
import { draftOf, workingPages } from '../state/selectors'
import { useBuilder, useBuilderState, useIsBusy } from '../state/useBuilder'
import { WebsiteManagerNote } from './WebsiteManagerNote'

type ListedPage = ReturnType<typeof pageSettingsOf> & { id: PageId }

const NEW_PAGE_NOTE =
  'Need another page? Visit the <managerLink>Website Manager</managerLink> to create pages, then return here to design them.'

export function PagesList() {
  const builder = useBuilder()
  const texts = useTexts(builderPageTexts)
  const tickedCount = useBuilderState(({ selectedPageIds }) => selectedPageIds.length)
  const pages = useBuilderState((state) =>
    workingPages(state).flatMap((page) => (page.id === undefined ? [] : { id: page.id, ...pageSettingsOf(page) })),
  )
  return (
    <>
      <div>
        <Row justify="between">
          <Muted variant="caption">
            {tickedCount ? `${tickedCount} selected` : 'Select pages to save or duplicate together'}
          </Muted>
          <Button size="small" disabled={!tickedCount} onClick={() => builder.set({ selectedPageIds: [] })}>
            Clear selection
          </Button>
        </Row>
        <List dense disablePadding aria-label="Pages">
          {pages.map((page) => (
            <PageRow key={page.id} page={page} />
          ))}
        </List>
      </div>
      <WebsiteManagerNote text={NEW_PAGE_NOTE} />
      <WebsiteManagerNote text={texts.seoPrompt} />
    </>
  )
}

function PageRow({ page }: { page: ListedPage }) {
  const { id, slug, published, show_in_menu, is_homepage } = page
  const builder = useBuilder()
  const busy = useIsBusy()
  const isOpen = useBuilderState((state) => draftOf(state).id === id)
  const isTicked = useBuilderState(({ selectedPageIds }) => selectedPageIds.includes(id))
  const autosaves = useBuilderState(({ autosaveEnabled }) => page.autosave && (autosaveEnabled || !isOpen))
  const name = page.title || slug
  const setting = (label: string, flags: PageFlags) => ({ label, onClick: () => updatePageInList(builder, id, flags) })

  const actions = [
    setting(published ? 'Unpublish' : 'Publish', { published: !published }),
    setting(show_in_menu ? 'Hide from menu' : 'Show in menu', { show_in_menu: !show_in_menu }),
    setting(is_homepage ? 'Unset homepage' : 'Set as homepage', { is_homepage: !is_homepage }),
    setting(autosaves ? 'Disable autosave' : 'Enable autosave', { autosave: !autosaves }),
    { label: 'Duplicate', disabled: busy, onClick: () => duplicatePages(builder, [id]) },
  ]

  return (
    <ListItem disablePadding sx={{ gap: 0.5 }}>
      <Checkbox
        size="small"
        edge="start"
        checked={isTicked}
        onChange={({ target }) => tickPage(builder, id, target.checked)}
        slotProps={{ input: { 'aria-label': `Select ${name}` } }}
      />
      <ListItemButton
        selected={isOpen}
        aria-current={isOpen}
        onClick={() => openPage(builder, id)}
        sx={{ gap: 0.5, px: 1, minWidth: 0, borderRadius: '8px' }}
      >
        <ListItemText primary={name} secondary={slug} sx={{ my: 0, overflowWrap: 'anywhere' }} />
        {is_homepage && <StatusChip color="primary" label="Homepage" />}
        {!published && <StatusChip label="Unpublished" />}
      </ListItemButton>
      <RowMenu label={`Actions for ${name}`} actions={actions} />
    </ListItem>
  )
}
