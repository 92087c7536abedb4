/*
 * Shows the page list beside a single form that serves for creating and editing. `edited` decides
 * which: undefined means a new page, otherwise the form belongs to that page. The parent owns the
 * list and passes its query, its refresh and a `change` function, through which saved and deleted
 * pages are put into it or taken out. Pressing a row fills the form, after a question if there are
 * unsaved edits, and a successful save empties it for the next new page.
 */
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import MuiLink from '@mui/material/Link'
import Stack from '@mui/material/Stack'
import { startTransition, useEffect, useState } from 'react'
import { useForm } from 'react-hook-form'
import { Link } from 'react-router'
import { withReason } from '@/core/http/errorMessage'
import { websiteManagerTexts } from '@/core/i18n/resources/en/management.website'
import { websiteToolTexts } from '@/core/i18n/resources/en/management.website.tools'
import { TaggedText } from '@/core/i18n/TaggedText'
import { useTexts } from '@/core/i18n/useTexts'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { Loaded } from '@/core/ui/Loaded'
import { Row } from '@/core/ui/layout/Row'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { notify } from '@/core/ui/notify'
import type { EditedPage } from '@/public_site/shared/sitePages'
import { useToolPaths } from '../common/useToolPaths'
import { besidePageForm } from '../pages/besidePageForm'
import { DeletePageDialog } from '../pages/DeletePageDialog'
import { PageFormFields } from '../pages/PageFormFields'
import { type PageFormValues, pageBody, pageFormValues } from '../pages/pageForm'
import { replacePage, usePageSave } from '../pages/usePageSave'
import { useUnsavedPage } from '../pages/useUnsavedPage'
import { PageRows } from './PageRows'
import type { usePageList } from './usePageList'

/** The site's pages beside the form that creates one, or edits one of them. */
export function ManagedPages({ companyId, list }: { companyId: number; list: ReturnType<typeof usePageList> }) {
  const texts = useTexts(websiteManagerTexts)
  const { alerts, buttons, errors, sections } = texts
  const { list: what } = useTexts(websiteToolTexts).pages
  const { query, refreshing, change } = list
  const saving = usePageSave(companyId, texts.messages)
  const form = useForm<PageFormValues>({ defaultValues: pageFormValues() })
  const [edited, setEdited] = useState<EditedPage>()
  // Counts the presses on "edit". The page itself would not do as a signal, since editing the same
  // page again should move the focus again.
  const [editCount, setEditCount] = useState(0)
  const [toDelete, setToDelete] = useState<EditedPage>()
  const mayLeave = useUnsavedPage(form, texts)
  const isNew = !edited
  // False while the list is still loading, so the form can already be filled in then.
  const isReadOnly = Boolean(query.data?.isReadOnly)

  // Called without a page, it turns the form back into the one for a new page; saving and "Cancel"
  // both use that.
  function fillForm(page?: EditedPage) {
    // Clears the failure of the previous save, which would otherwise stand under a page it has
    // nothing to do with.
    saving.reset()
    setEdited(page)
    // The values also become the new defaults, so the form counts as unedited right after being
    // filled.
    form.reset(pageFormValues(page), { keepFieldsRef: true })
  }
  async function edit(page: EditedPage) {
    // The question is asked only when there is something to lose, and it comes before any change:
    // a refusal leaves form and page as they are.
    if (form.formState.isDirty && !(await mayLeave())) return
    // A long page takes a while to lay out as JSON, so the press is painted first.
    startTransition(() => {
      // Filling and counting belong to one transition, so the focus effect runs when the form
      // already holds the new page.
      fillForm(page)
      setEditCount((count) => count + 1)
    })
  }
  // On a phone the form stands below the list, out of sight. It gets the focus once it shows the page, never before.
  useEffect(() => {
    // Zero on the first render, so opening the screen does not pull the focus into the form.
    // "Cancel" does not raise the count and moves no focus either.
    if (editCount) form.setFocus('slug')
  }, [editCount, form])

  function takeSaved(saved: EditedPage) {
    // replacePage is given a list that already contains the page: a new one is appended first, an
    // edited one is there from before. `isNew` still fits the page being saved, as rows and
    // "Cancel" are disabled meanwhile.
    change((pages) => replacePage(isNew ? [...pages, saved] : pages, saved))
    // Comes after the list update and ends the editing, so a further submit would create another
    // page.
    fillForm()
  }
  function takeDeleted({ id }: EditedPage) {
    change((pages) => pages.filter((page) => page.id !== id))
    // Deleting the page that is open in the form turns the form into one for a new page. Its text
    // is left alone and can still be saved that way; deleting another page does not touch the
    // form.
    if (id === edited?.id) setEdited(undefined)
  }
  // The first function runs with valid values, the second with the problems found. Only a missing
  // slug or title raises the notice, and nothing is sent in either case of failure.
  const submit = form.handleSubmit(
    (values) => saving.run({ before: edited, body: pageBody(values) }, { onSuccess: takeSaved }),
    (problems) => (problems.slug || problems.title) && notify(alerts.slugTitleRequired, { variant: 'warning' }),
  )

  const refresh = (
    <Button size="small" loading={refreshing.isPending} onClick={() => refreshing.run()}>
      {buttons.refresh}
    </Button>
  )
  // Adds the heading and the slug hint, which are kept elsewhere among the texts, to the set that
  // the fields receive.
  const formTexts = { ...texts, seoHeading: sections.seo, slugPlaceholder: texts.placeholders.slug }

  return (
    <Box sx={besidePageForm}>
      <SectionCard title={sections.pages.title} actions={refresh}>
        <FailureAlert of={refreshing} fallback={errors.refresh} words="fixed" />
        {isReadOnly && <ReadOnlyNotice companyId={companyId} text={alerts.publicSnapshot} />}
        <Loaded query={query} what={what} failureText={errors.pageLoad} words="fixed">
          {({ pages }) => (
            <PageRows
              pages={pages}
              editedId={edited?.id}
              disabled={isReadOnly || saving.isPending}
              onEdit={edit}
              onDelete={setToDelete}
            />
          )}
        </Loaded>
      </SectionCard>

      <SectionCard title={isNew ? sections.form.newTitle : sections.form.editTitle}>
        {isReadOnly ? (
          <ReadOnlyNotice companyId={companyId} text={alerts.readOnlyMode} />
        ) : (
          <Stack component="form" noValidate useFlexGap spacing={2} onSubmit={submit}>
            <PageFormFields control={form.control} texts={formTexts} requiresNames contentRows={6} />
            <FailureAlert of={saving} fallback={withReason(errors.pageSave, saving.error)} words="fixed" />
            <Row>
              <Button type="submit" variant="contained" loading={saving.isPending}>
                {isNew ? buttons.create : buttons.save}
              </Button>
              {!isNew && (
                <Button disabled={saving.isPending} onClick={() => fillForm()}>
                  {buttons.cancel}
                </Button>
              )}
            </Row>
          </Stack>
        )}
      </SectionCard>

      {toDelete && (
        <DeletePageDialog
          companyId={companyId}
          page={toDelete}
          texts={texts}
          onDeleted={takeDeleted}
          onClose={() => setToDelete(undefined)}
        />
      )}
    </Box>
  )
}

/**
 * Used twice in a read-only list: above the rows and in place of the form.
 */
function ReadOnlyNotice({ companyId, text }: { companyId: number; text: string }) {
  // Handed over without any words of its own, under the tag name `builderLink`; the translated
  // text determines where in the sentence the link stands.
  const builderLink = <MuiLink component={Link} to={useToolPaths(companyId).builder} color="inherit" />
  return (
    <Alert severity="info">
      <TaggedText text={text} tags={{ builderLink }} />
    </Alert>
  )
}
