/*
 * Brings together the list of form templates, the list of submissions and the dialog that edits a
 * template. The company's profession is loaded first, as it provides the starting filter of both
 * lists; their queries wait until that has settled. Each list then has its own filter, while both
 * share what is known of professions. Creating, from a button here or through the ref from a
 * parent, runs through one function that picks the profession and opens the dialog.
 */
import Divider from '@mui/material/Divider'
import { useQuery } from '@tanstack/react-query'
import { type Ref, useImperativeHandle, useState } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { formTemplatesQuery } from '../forms/formTemplatesApi'
import { SubmissionsCard } from '../submissions/SubmissionsCard'
import { submissionsQuery } from '../submissions/submissionQueries'
import { useCompanyProfession } from './companyProfession'
import type { ListFilter } from './ListFilters'
import { TemplateDialog, type TemplateToEdit } from './TemplateDialog'
import { TemplatesCard, type TemplatesFilter } from './TemplatesCard'

export interface FormTemplatesHandle {
  /**
   * Without a key, the profession is taken from the filter or the company, as for the button in
   * the list.
   */
  openCreateTemplateForProfession: (professionKey?: string) => void
}

/** What the user has chosen, over the values with which the filter starts, which may still be on their way. */
function useFilter<Filter>(start: Filter) {
  // Holds only what was changed, not a copy of start. A profession that arrives late therefore
  // still takes effect after the user has changed just the status.
  const [chosen, setChosen] = useState<Partial<Filter>>({})
  // A chosen empty string counts as a choice: picking "All Professions" overrides the starting
  // profession and is not replaced by it later.
  return [{ ...start, ...chosen }, (changes: Partial<Filter>) => setChosen({ ...chosen, ...changes })] as const
}

/** The intake form templates, and what candidates have handed in on them. */
export function FormTemplatesManager({ ref }: { ref?: Ref<FormTemplatesHandle> }) {
  const company = useCompanyProfession()
  const profession = company.startKey
  const [templatesFilter, filterTemplates] = useFilter<TemplatesFilter>({
    status: '',
    profession,
    includeArchived: false,
  })
  const [submissionsFilter, filterSubmissions] = useFilter<ListFilter>({ status: 'submitted', profession })
  // Without this wait the lists would first be fetched for a profession that may change a moment
  // later.
  const templates = useQuery({ ...formTemplatesQuery(templatesFilter), enabled: company.isSettled })
  const submissions = useQuery({ ...submissionsQuery(submissionsFilter), enabled: company.isSettled })
  // Holds an id for an existing template or a professionKey for a new one; undefined keeps the
  // dialog closed.
  const [editing, setEditing] = useState<TemplateToEdit>()

  // Taken from the rows loaded under the current filters, so it may repeat keys and is empty until
  // a list arrives.
  const keysInUse = [...(templates.data ?? []), ...(submissions.data ?? [])].map((row) => row.profession_key)
  const professions = { defaultKey: company.defaultKey, keysInUse }

  function openCreateTemplateForProfession(professionKey = '') {
    // Only an unset filter follows the given profession. With "nurse" given and no filter, the
    // list narrows to nurse; with the filter on "driver" it stays there, though the new template
    // is still for nurse.
    if (professionKey && !templatesFilter.profession) filterTemplates({ profession: professionKey })
    // The given key wins, then the filter, then the company's effectiveKey.
    setEditing({ professionKey: professionKey || templatesFilter.profession || company.effectiveKey })
  }
  // Has no dependency list, so the handle is renewed on each render and a parent's call sees the
  // current filter.
  useImperativeHandle(ref, () => ({ openCreateTemplateForProfession }))

  // Handed to the templates card to show, so a failure to load the default does not replace the
  // lists.
  const warning = company.error && (
    <FailureAlert of={company} fallback="Unable to load company default profession." onRetry={company.refetch} />
  )

  return (
    <>
      <Divider />
      <TemplatesCard
        templates={templates}
        filter={templatesFilter}
        onFilter={filterTemplates}
        professions={professions}
        warning={warning}
        onCreate={() => openCreateTemplateForProfession()}
        onEdit={(id) => setEditing({ id })}
      />
      <Divider />
      <SubmissionsCard
        submissions={submissions}
        templates={templates.data}
        filter={submissionsFilter}
        onFilter={filterSubmissions}
        professions={professions}
      />
      {editing && (
        <TemplateDialog template={editing} professionKeysInUse={keysInUse} onClose={() => setEditing(undefined)} />
      )}
    </>
  )
}
