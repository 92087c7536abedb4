/*
 * Lists the site's pages as a row of buttons and opens one of them in a form, with buttons to
 * create, save and delete. The query cache holds the list, and the outcome of each of these
 * actions is written into it by hand through `change`, so the buttons follow without waiting for
 * another read. The card's own state is the chosen page and the one whose deletion is being asked
 * about. The form is keyed by page id, so another page gets a new form with state of its own.
 */
import Add from '@mui/icons-material/Add'
import Button from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { withReason } from '@/core/http/errorMessage'
import { websiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { websiteEditorTexts } from '@/core/i18n/resources/en/management.website.editor'
import { websiteToolTexts } from '@/core/i18n/resources/en/management.website.tools'
import { useTexts } from '@/core/i18n/useTexts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { useStoredForm } from '@/core/ui/form/useStoredForm'
import { LoadingRows } from '@/core/ui/LoadingRows'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { mayLeavePage } from '@/core/ui/leaveQuestions'
import { blankPage, type EditedPage } from '@/public_site/shared/sitePages'
import { DeletePageDialog } from '../pages/DeletePageDialog'
import { PageFormFields } from '../pages/PageFormFields'
import { type PageFormValues, pageBody, pageFormValues } from '../pages/pageForm'
import { pageTabLabel, sitePagesQuery } from '../pages/sitePagesQuery'
import { replacePage, usePageSave } from '../pages/usePageSave'
import { useUnsavedPage } from '../pages/useUnsavedPage'
import type { EditedSite } from './useEditedSite'

/**
 * Overrides whatever blankPage says about publishing, so that a page created here starts hidden
 * from visitors.
 */
const newPage = () => ({ ...blankPage(), published: false })

export function PagesCard({ site: { companyId, pages: query, isLocked } }: { site: EditedSite }) {
  const texts = useTexts(websiteManagerTexts)
  const { pages: labels } = useTexts(websiteEditorTexts)
  const { pages: names } = useTexts(websiteToolTexts)
  const queryClient = useQueryClient()
  const creation = usePageSave(companyId, texts.messages)
  const [chosen, setChosen] = useState<EditedPage>()
  const [toDelete, setToDelete] = useState<EditedPage>()
  const pages = query.data ?? []
  // A page that somebody else has deleted stays open: what was typed into its form is not saved anywhere.
  const selected = pages.find(({ id }) => id === chosen?.id) ?? chosen ?? pages[0]
  // Pins the first page as soon as there is one. From then on the choice follows the id: a
  // reordered list or a new first page does not swap the form under the user. Setting state while
  // rendering ends after one more pass, because `chosen` is then filled.
  if (!chosen && selected) setChosen(selected)

  // While no list is held, the updater returns undefined, and the cache stays as it is instead of
  // gaining a list made of one page.
  function change(update: (pages: EditedPage[]) => EditedPage[]) {
    queryClient.setQueryData(sitePagesQuery(companyId).queryKey, (held) => held && update(held))
  }
  async function choose(page: EditedPage) {
    // Pressing the page that is already open asks nothing. `selected` is normally the very object
    // in the list, so comparing references is enough.
    if (page !== selected && (await mayLeavePage())) setChosen(page)
  }
  async function create() {
    // There is no `before` here, since a new page has no earlier state to compare with.
    if (await mayLeavePage()) creation.run({ body: newPage() }, { onSuccess: takeCreated })
  }
  function takeCreated(page: EditedPage) {
    // The new page goes to the front and is chosen by the id the server gave it. The changed id
    // also gives the form a new key, so it starts with the values of the created page.
    change((held) => [page, ...held])
    setChosen(page)
  }

  const createButton = (
    <Button variant="contained" startIcon={<Add />} disabled={isLocked || !query.data} onClick={create}>
      {texts.sections.form.newTitle}
    </Button>
  )

  return (
    <SectionCard title={texts.sections.pages.title} actions={createButton}>
      <FailureAlert of={creation} fallback={withReason(labels.createFailed, creation.error)} words="fixed" />
      {query.isLoading && <LoadingRows label={labels.loading} rows={1} />}
      {pages.length > 0 && (
        <Row role="group" aria-label={texts.sections.pages.title}>
          {pages.map((page, index) => (
            <Button
              key={page.id ?? page.slug}
              size="small"
              variant={page === selected ? 'contained' : 'outlined'}
              aria-pressed={page === selected}
              onClick={() => choose(page)}
            >
              {pageTabLabel(page, index, names)}
            </Button>
          ))}
        </Row>
      )}
      <SelectedPageForm
        key={selected?.id}
        companyId={companyId}
        page={selected}
        isLocked={isLocked}
        onSaved={(saved) => change((held) => replacePage(held, saved))}
        onDelete={() => setToDelete(selected)}
      />
      {toDelete && (
        <DeletePageDialog
          companyId={companyId}
          page={toDelete}
          texts={texts}
          onDeleted={(deleted) => {
            // Both steps are needed. A deleted page that stayed chosen would remain open through
            // the fallback of `selected`; with the choice cleared, the first remaining page opens,
            // or an empty form when none is left.
            change((held) => held.filter(({ id }) => id !== deleted.id))
            setChosen(undefined)
          }}
          onClose={() => setToDelete(undefined)}
        />
      )}
    </SectionCard>
  )
}

interface FormProps {
  companyId: number
  /**
   * Undefined while the list is loading or empty. The form then shows the values of a new page but
   * cannot be sent.
   */
  page: EditedPage | undefined
  isLocked: boolean
  /**
   * Receives the page as stored, to be put into the list.
   */
  onSaved: (page: EditedPage) => void
  /**
   * Only opens the question; the deletion itself is the dialog's.
   */
  onDelete: () => void
}

/**
 * Edits one page for as long as it is mounted. Its initial state is taken from `page` once, so it
 * relies on the caller to give it a key for each page.
 */
function SelectedPageForm({ companyId, page, isLocked, onSaved, onDelete }: FormProps) {
  const texts = useTexts(websiteManagerTexts)
  const { pages: labels } = useTexts(websiteEditorTexts)
  // The list may be read again while the form is open, and what others have changed is then no edit of this form's.
  const [before, setBefore] = useState(page)
  // Computed on the first render only: a list that is read again must not replace the values under
  // the user's hands.
  const [defaultValues] = useState(() => pageFormValues(page ?? newPage()))
  const { form, takeSaved } = useStoredForm<PageFormValues>({ defaultValues })
  useUnsavedPage(form, texts)
  // The list learns of the save also when another page has been chosen meanwhile.
  const saving = usePageSave(companyId, texts.messages, onSaved)
  // A page without an id has nothing on the server to update or delete.
  const disabled = isLocked || page?.id === undefined

  function save(values: PageFormValues) {
    function showSaved(saved: EditedPage) {
      // The stored page becomes the base of the next save. With the old base, edits already saved
      // would count as edits again.
      setBefore(saved)
      // Gets the submitted values besides the stored ones, as the fields may have changed while
      // the save was running.
      takeSaved(pageFormValues(saved), values)
    }
    // Holds a submit to the same lock as the button. `before` is the page these edits started
    // from, not the newest one in the list.
    if (!disabled) saving.run({ before, body: pageBody(values) }, { onSuccess: showSaved })
  }

  return (
    <Stack component="form" noValidate useFlexGap spacing={2} onSubmit={form.handleSubmit(save)} sx={{ pt: 1 }}>
      <PageFormFields
        control={form.control}
        texts={{ fields: texts.fields, helpers: { ...texts.helpers, ...labels.helpers } }}
        titleFirst
        contentRows={10}
      />
      <FailureAlert of={saving} fallback={withReason(texts.errors.pageSave, saving.error)} words="fixed" />
      <Row>
        <Button type="submit" variant="contained" disabled={disabled}>
          {labels.save}
        </Button>
        <Button variant="outlined" color="error" disabled={disabled} onClick={onDelete}>
          {texts.buttons.delete}
        </Button>
      </Row>
    </Stack>
  )
}
