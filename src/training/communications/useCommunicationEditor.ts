/*
 * Holds the form of one announcement or file while it is created or edited. A finished upload
 * writes its file into the form, and a save checks the form, merges it with what is stored now and
 * hands the upload over to the item. Choosing a file clears the last save's result, and saving
 * clears the last upload's.
 */
import { useState } from 'react'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { joinEdits } from '@/core/merge/joinEdits'
import { type Communication, type CommunicationKind, fileDisplayName } from './communication'
import { type CommunicationForm, formOf, formProblem, requestBody, savedText } from './communicationForm'
import { allCommunicationQueries, communicationsApi } from './communicationsApi'
import { usePendingUpload } from './usePendingUpload'

/** An editor's form, with its upload and its save. */
export function useCommunicationEditor(
  kind: CommunicationKind,
  row: Communication | undefined,
  onUploaded: () => void,
) {
  // Filled from the row once, on the first render; a later row does not overwrite what has been
  // typed.
  const [form, setForm] = useState(() => formOf(row))
  const change = (changes: Partial<CommunicationForm>) => setForm((current) => ({ ...current, ...changes }))

  const { upload, percent, discard, handTo } = usePendingUpload((file) => {
    const suggestedTitle = kind === 'file' ? fileDisplayName(file, '') : ''
    // A title that is already there stays; only an empty one takes the file's name, and only in
    // the file list.
    setForm((current) => ({ ...current, file, fileId: file.id, title: current.title || suggestedTitle }))
    onUploaded()
  })

  const save = useAction({
    // A new item has no row, so nothing is read and the form is sent as it is.
    read: async () => row && requestBody(kind, formOf(await communicationsApi.read(row))),
    async mutationFn(_, latest) {
      upload.reset()
      // Checked before handTo, so a form with a problem leaves the upload pending for the next
      // attempt.
      const problem = formProblem(kind, form)
      if (problem) throw new UserError(problem)
      const edited = requestBody(kind, form)
      // The row as opened is the base against which the user's edits and the stored state are
      // joined, so that a change made elsewhere meanwhile is taken into account.
      const body = latest ? await joinEdits(requestBody(kind, formOf(row)), edited, latest) : edited
      await handTo(() => communicationsApi.save(kind, body))
    },
    invalidates: [allCommunicationQueries],
    successText: savedText(kind, form),
    once: true,
  })

  function chooseFile(file: File) {
    save.reset()
    upload.run(file)
  }

  // Only an upload not yet saved is deleted here; a file that the item already had merely leaves
  // the form until the next save.
  function removeFile() {
    discard()
    change({ file: null, fileId: null })
  }

  // True only for a file other than the row's own; a removed file does not count.
  const hasUnsavedFile = Boolean(form.file) && form.fileId !== formOf(row).fileId
  return { form, change, save, upload, percent, chooseFile, removeFile, hasUnsavedFile }
}

export type CommunicationEditing = ReturnType<typeof useCommunicationEditor>
