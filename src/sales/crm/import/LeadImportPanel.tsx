/*
 * Takes a CSV file, a rep and a default source, and creates leads from them in bulk. A chosen file
 * is first passed through the UTF-8 conversion and kept in the form; its bad rows are then listed,
 * and they are taken out of the file before it is sent. After a successful import the form
 * empties, the result appears in a banner and the new batch heads the list of recent imports.
 */
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import TextField from '@mui/material/TextField'
import { useQuery, useQueryClient } from '@tanstack/react-query'
import { memo, useState } from 'react'
import { FileButton } from '@/core/files/FileButton'
import { inUtf8 } from '@/core/files/inUtf8'
import { useAction } from '@/core/http/useAction'
import { useLastLoaded } from '@/core/http/useLastLoaded'
import { SelectField } from '@/core/ui/form/SelectField'
import { AutoGrid } from '@/core/ui/layout/AutoGrid'
import { Section, SectionCard } from '@/core/ui/layout/SectionCard'
import { Lines } from '@/platform_admin/shared/Lines'
import { banner, showBanner } from '../../common/banner'
import { EntryList } from '../../common/EntryList'
import { orNone } from '../../common/options'
import { crmApi } from '../crmApi'
import { crmSettingsQuery, leadData, useCrmReps } from '../crmQueries'
import { BadRows } from './BadRows'
import { CsvStructure } from './CsvStructure'
import type { LeadImportForm } from './leadImport'
import { describeBatch, describeImport, withBatchFirst } from './leadImport'

/**
 * An empty rep id stands for "Keep unassigned". The same object serves as the first state and as
 * the reset after an import.
 */
const EMPTY_FORM: LeadImportForm = { file: null, sales_rep_id: '', source: '' }

export const LeadImportPanel = memo(function LeadImportPanel() {
  const queryClient = useQueryClient()
  const batches = useQuery(crmSettingsQuery).data?.batches ?? []
  const reps = useCrmReps()
  const [form, setForm] = useState(EMPTY_FORM)
  const change = (changes: Partial<LeadImportForm>) => setForm({ ...form, ...changes })
  // Outlasts the import, which empties the form: the bad rows are still to be mended then.
  const lastFile = useLastLoaded(form.file ?? undefined)

  const upload = useAction({
    // The rep and source pass through as chosen; only the file is replaced, by a copy without its
    // bad rows. The CSV code is loaded on demand here, so it does not weigh on opening the page.
    async mutationFn({ file, ...choices }: LeadImportForm) {
      const { withoutBadRows } = await import('./readLeadRows')
      return crmApi.importLeads({ ...choices, file: file && (await withoutBadRows(file)) })
    },
    invalidates: [leadData],
    // Puts the new batch straight into the cached settings, so the list shows it without waiting
    // for a fetch. If the settings are not cached yet, or the reply has no batch, the updater
    // returns a value that leaves the cache as it was.
    onSuccess({ batch }) {
      setForm(EMPTY_FORM)
      showBanner('success', describeImport(batch))
      queryClient.setQueryData(
        crmSettingsQuery.queryKey,
        (known) => known && batch && { ...known, batches: withBatchFirst(known.batches, batch) },
      )
    },
    failureText: 'Failed to import leads.',
    notice: banner,
  })

  // The edition serves as the key of the bad-row list, so a newly chosen file mounts it afresh and
  // is read anew. Import stays disabled without a file and during an upload. Of the known batches
  // the first four are shown.
  return (
    <SectionCard
      title="Import Leads"
      description="Upload a CSV to create leads in bulk. Existing subscribed companies are suppressed automatically and duplicates are marked during import."
      actions={
        <FileButton
          variant="contained"
          label={form.file ? 'Replace CSV' : 'Upload CSV'}
          accept=".csv,text/csv"
          disabled={upload.isPending}
          onFiles={async ([file]) => change({ file: await inUtf8(file) })}
        />
      }
    >
      <AutoGrid min={200}>
        <TextField
          label="Selected file"
          placeholder="Choose a CSV file"
          value={form.file?.name ?? ''}
          slotProps={{ input: { readOnly: true }, inputLabel: { shrink: true } }}
        />
        <SelectField
          label="Assign imported leads to rep"
          value={form.sales_rep_id}
          options={orNone('Keep unassigned', reps.options)}
          onChange={(sales_rep_id) => change({ sales_rep_id })}
        />
        <TextField
          label="Default source"
          value={form.source}
          onChange={({ target }) => change({ source: target.value })}
        />
        <Button variant="outlined" disabled={!form.file || upload.isPending} onClick={() => upload.run(form)}>
          {upload.isPending ? 'Importing...' : 'Import leads'}
        </Button>
      </AutoGrid>
      {lastFile.data && <BadRows key={lastFile.edition} file={lastFile.data} />}
      <Divider />
      <CsvStructure />
      {batches.length > 0 && (
        <Section title="Recent imports">
          <EntryList entries={batches.slice(0, 4)}>
            {(batch) => <Lines title={batch.filename || `Batch #${batch.id}`} details={[describeBatch(batch)]} />}
          </EntryList>
        </Section>
      )}
    </SectionCard>
  )
})
