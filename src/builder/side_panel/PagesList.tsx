/*
 * Lists the pages of the site, each with a tick box, a button that opens it and a menu of quick
 * settings. Ticks live in the builder's selectedPageIds, where the page settings card reads them
 * too, and opening a page changes the draft that the other cards edit. The list is built from the
 * working pages and so is not limited to what is stored.
 */
import Button from '@mui/material/Button'
import Checkbox from '@mui/material/Checkbox'
import List from '@mui/material/List'
import ListItem from '@mui/material/ListItem'
import ListItemButton from '@mui/material/ListItemButton'
import ListItemText from '@mui/material/ListItemText'
import { builderPageTexts } from '@/core/i18n/resources/en/manager.visualBuilder.pages'
import { builderTexts } from '@/core/i18n/resources/en/manager.visualBuilder.workspace'
import { fill, useTexts } from '@/core/i18n/useTexts'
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

export function PagesList() {
  const builder = useBuilder()
  const { seoPrompt } = useTexts(builderPageTexts)
  const { pages: texts, cards } = useTexts(builderTexts)
  const tickedCount = useBuilderState(({ selectedPageIds }) => selectedPageIds.length)
  // A page without an id is left out, since the row key, the ticks and all the row's operations
  // need one. Returning an empty array from flatMap drops the page and also narrows the id's type
  // for ListedPage.
  const pages = useBuilderState((state) =>
    workingPages(state).flatMap((page) => (page.id === undefined ? [] : { id: page.id, ...pageSettingsOf(page) })),
  )
  return (
    <>
      <div>
        <Row justify="between">
          <Muted variant="caption">
            {tickedCount ? fill(texts.selected, { count: tickedCount }) : texts.selectHint}
          </Muted>
          <Button size="small" disabled={!tickedCount} onClick={() => builder.set({ selectedPageIds: [] })}>
            {texts.clearSelection}
          </Button>
        </Row>
        <List dense disablePadding aria-label={cards.pages}>
          {pages.map((page) => (
            <PageRow key={page.id} page={page} />
          ))}
        </List>
      </div>
      <WebsiteManagerNote text={texts.newPage} />
      <WebsiteManagerNote text={seoPrompt} />
    </>
  )
}

function PageRow({ page }: { page: ListedPage }) {
  const { id, slug, published, show_in_menu, is_homepage } = page
  const builder = useBuilder()
  const busy = useIsBusy()
  const texts = useTexts(builderTexts).pages
  const isOpen = useBuilderState((state) => draftOf(state).id === id)
  const isTicked = useBuilderState(({ selectedPageIds }) => selectedPageIds.includes(id))
  // The builder's autosave flag counts only for the open page. With that flag off and the page's
  // own on, the row shows autosave as off while the page is open and as on once another is opened.
  const autosaves = useBuilderState(({ autosaveEnabled }) => page.autosave && (autosaveEnabled || !isOpen))
  // A page without a title goes by its slug, in the row as well as in the labels of its tick box
  // and menu.
  const name = page.title || slug
  const setting = (label: string, flags: PageFlags) => ({ label, onClick: () => updatePageInList(builder, id, flags) })

  // Each setting's label names what the click will do, and its flag is the opposite of the present
  // one. Autosave flips the combined value from above, so an open page whose own flag is on but
  // whose builder flag is off offers to enable it and sends true. Only duplicating waits while the
  // builder is busy.
  const actions = [
    setting(published ? texts.unpublish : texts.publish, { published: !published }),
    setting(show_in_menu ? texts.hideFromMenu : texts.showInMenu, { show_in_menu: !show_in_menu }),
    setting(is_homepage ? texts.unsetHomepage : texts.setHomepage, { is_homepage: !is_homepage }),
    setting(autosaves ? texts.disableAutosave : texts.enableAutosave, { autosave: !autosaves }),
    { label: texts.duplicate, disabled: busy, onClick: () => duplicatePages(builder, [id]) },
  ]

  // The tick box stands beside the row's button and not inside it, so ticking a page for
  // duplication does not open it.
  return (
    <ListItem disablePadding sx={{ gap: 0.5 }}>
      <Checkbox
        size="small"
        edge="start"
        checked={isTicked}
        onChange={({ target }) => tickPage(builder, id, target.checked)}
        slotProps={{ input: { 'aria-label': fill(texts.select, { page: name }) } }}
      />
      <ListItemButton
        selected={isOpen}
        aria-current={isOpen}
        onClick={() => openPage(builder, id)}
        sx={{ gap: 0.5, px: 1, minWidth: 0, borderRadius: '8px' }}
      >
        <ListItemText primary={name} secondary={slug} sx={{ my: 0, overflowWrap: 'anywhere' }} />
        {is_homepage && <StatusChip color="primary" label={texts.homepage} />}
        {!published && <StatusChip label={texts.unpublished} />}
      </ListItemButton>
      <RowMenu label={fill(texts.actions, { page: name })} actions={actions} />
    </ListItem>
  )
}
