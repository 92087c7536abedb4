/*
 * Lets the manager pick one of the site's pages and put it under edit in the lab. The list and its
 * refresh come from the query in `requests`, and the choice itself stays in this card. The lab's
 * state changes when the load button is pressed, not when another entry is picked.
 */
import Button from '@mui/material/Button'
import { useState } from 'react'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SelectField } from '@/core/ui/form/SelectField'
import { SectionCard } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'
import { pageLabel } from './labPages'
import type { Lab } from './useLab'
import type { LabRequests } from './useLabRequests'

export function LoadPageCard({ lab, requests }: { lab: Lab; requests: LabRequests }) {
  const { pages } = requests
  const [chosenId, setChosenId] = useState('')
  const list = pages.data ?? []
  // Without a choice, or when a refreshed list has lost the chosen page, the first page stands in.
  // An empty list leaves this undefined, which disables the load button.
  const chosen = list.find(({ id }) => String(id) === chosenId) ?? list[0]

  function choose(id: string) {
    setChosenId(id)
    void pages.refetch()
  }

  function loadPageIntoLab() {
    // Both get the same object: the second is the base that a later save compares the edited page
    // with. The selection is dropped because its index counted the sections of the page shown
    // before.
    lab.setWorkingPage(chosen)
    lab.setLoadedPage(chosen)
    lab.setSelectedIndex(-1)
    requests.clearNotices()
  }

  return (
    <SectionCard
      title="Load live page"
      description="Pick a real page to edit. Your changes will be saved to this page."
      actions={
        <>
          <Button disabled={!pages.isEnabled} onClick={() => pages.refetch()}>
            Refresh list
          </Button>
          <Button variant="contained" disabled={!chosen} onClick={loadPageIntoLab}>
            Load into Lab
          </Button>
        </>
      }
    >
      <FailureAlert of={pages} fallback="Load pages failed" />
      <SelectField
        fullWidth
        label="Page"
        value={String(chosen?.id ?? '')}
        onChange={choose}
        options={list.map((page) => ({ value: String(page.id), label: pageLabel(page) }))}
      />
      {lab.workingPage?.id && (
        <Muted variant="caption">
          Editing: <b>{pageLabel(lab.workingPage)}</b>
        </Muted>
      )}
    </SectionCard>
  )
}
