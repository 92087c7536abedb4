/*
 * Fetches a file as a blob and either saves it or shows the address found in a JSON reply, in a
 * tab opened beforehand.
 */
import { openLaterTab } from '@/core/files/laterTab'
import { saveFile } from '@/core/files/saveFile'
import { UserError } from '@/core/http/errorMessage'
import { isSafeLink } from '@/core/safety/links'
import { fileUploadsApi, type UploadContext } from './fileUploadsApi'
import type { QuestionnaireFile } from './formSubmission'

/**
 * Malformed JSON counts the same as a reply without an address.
 */
async function addressIn(body: Blob): Promise<unknown> {
  try {
    return (JSON.parse(await body.text()) as { download?: { url?: unknown } }).download?.url
  } catch {
    return undefined
  }
}

/** Saves a submission's file, or opens the address that the back end names in its place. Call it within the click. */
export async function downloadQuestionnaireFile(
  who: UploadContext,
  file: Pick<QuestionnaireFile, 'id' | 'original_filename'>,
) {
  // Has to come before the first await, since browsers may block a tab opened after the click is
  // over.
  const tab = openLaterTab()
  try {
    const { data, headers } = await fileUploadsApi.download(who, file.id)
    const isJson = headers['content-type']?.includes('application/json')
    const address = isJson ? await addressIn(data) : undefined
    if (isSafeLink(address) && tab.show(address)) return
    // JSON is never saved as if it were the document, nor is an empty body.
    if (isJson || !data.size) throw new UserError('Unable to download the file. Please try again.')
    tab.close()
    saveFile(data, file.original_filename || `questionnaire-${file.id}`)
  } catch (error) {
    tab.close()
    throw error
  }
}
