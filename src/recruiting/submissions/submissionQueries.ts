/*
 * Defines the queries for submission lists and for one submission's files, and keeps the two in
 * step. The same file list is cached in both places, so loading the files or storing a new one
 * also rewrites the matching row in the lists.
 */
import { type QueryClient, queryOptions } from '@tanstack/react-query'
import { candidateIntakeApi } from '../forms/candidateIntakeApi'
import { type FormSubmission, type QuestionnaireFile, withUploadedFile } from '../forms/formSubmission'

/**
 * React Query matches keys by their beginning, so this one reaches the lists of all filters at
 * once.
 */
export const submissionLists = { queryKey: ['form-submissions'] }

export const submissionsQuery = (filter: { status: string; profession: string }) =>
  queryOptions({
    queryKey: [...submissionLists.queryKey, filter],
    queryFn: () => candidateIntakeApi.listSubmissions(filter),
  })

function changeListedFiles(
  client: QueryClient,
  id: number,
  change: (files: QuestionnaireFile[]) => QuestionnaireFile[],
) {
  // A list that has no data yet stays undefined; in the others only the row with this id is
  // replaced.
  client.setQueriesData<FormSubmission[]>(submissionLists, (rows) =>
    rows?.map((row) => (row.id === id ? { ...row, files: change(row.files ?? []) } : row)),
  )
}

/** A submission's questionnaires, files and limits. Its row in the list learns the files too. */
export const submissionFilesQuery = ({ id, intake_token, files: listed }: FormSubmission) =>
  queryOptions({
    queryKey: ['submission-files', id],
    async queryFn({ client }) {
      const { questionnaires, storage, submission } = await candidateIntakeApi.get(intake_token ?? '', listed)
      const { files } = submission
      changeListedFiles(client, id, () => files)
      return { questionnaires, storage, files }
    },
  })

/** Shows a stored file wherever its submission stands, whichever dialog is open by now. */
export function showUploadedFile(client: QueryClient, submission: FormSubmission, file: QuestionnaireFile) {
  // If the files were never loaded, the updater returns undefined and React Query leaves the cache
  // alone.
  client.setQueryData(
    submissionFilesQuery(submission).queryKey,
    (loaded) => loaded && { ...loaded, files: withUploadedFile(loaded.files, file) },
  )
  changeListedFiles(client, submission.id, (files) => withUploadedFile(files, file))
}
