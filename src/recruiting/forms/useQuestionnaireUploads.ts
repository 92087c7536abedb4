/*
 * Keeps the progress or failure of each field's upload in React state and tells the caller of the
 * outcome through two callbacks. A started upload goes from zero percent to either a cleared entry
 * or an error, whereas a refusal writes an error without any upload.
 */
import { useState } from 'react'
import { errorMessage } from '@/core/http/errorMessage'
import type { QuestionnaireFile } from './formSubmission'
import { type QuestionnaireUpload, uploadQuestionnaireFile } from './uploadQuestionnaireFile'

export interface QuestionnaireUploadState {
  isUploading: boolean
  percent: number
  error?: string
}

interface Listeners {
  onStored: (file: QuestionnaireFile) => void
  onFailure: (message: string) => void
}

/** The uploads of one submission by field key; several may run at once. */
export function useQuestionnaireUploads({ onStored, onFailure }: Listeners) {
  const [states, setStates] = useState<Record<string, QuestionnaireUploadState | undefined>>({})

  async function start(upload: QuestionnaireUpload) {
    // Builds on the latest state instead of the rendered one, so uploads running side by side keep
    // each other's entries. Called without a state, it clears the field.
    const report = (state?: QuestionnaireUploadState) => setStates((all) => ({ ...all, [upload.fieldKey]: state }))
    const onProgress = (percent: number) => report({ isUploading: true, percent })
    onProgress(0)
    try {
      // The spread comes last, so a field_key in the stored record wins over the local one. An
      // error thrown by onStored ends up in the catch as well.
      onStored({ field_key: upload.fieldKey, ...(await uploadQuestionnaireFile({ ...upload, onProgress })) })
      report()
    } catch (failure) {
      // The upload's error stops here, so callers learn of it from onFailure or the state and not
      // from a rejected start.
      const error = errorMessage(failure, 'Upload failed')
      report({ isUploading: false, percent: 0, error })
      onFailure(error)
    }
  }

  /** Says at a field why its file was not sent. */
  const refuse = (fieldKey: string, error: string) =>
    setStates((all) => ({ ...all, [fieldKey]: { isUploading: false, percent: 0, error } }))

  return { states, isAnyRunning: Object.values(states).some((state) => state?.isUploading), start, refuse }
}
