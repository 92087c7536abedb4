import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { countOf } from '@/core/format'
import { errorBody, errorMessage, isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { saySuccess } from '../../frame/messages'
import { captureLocationEvidence } from '../clock/locationEvidence'
import { allMyTimeQueries } from '../timeClockApi'
import { type BatchOutcome, batchSummary } from './shiftPhotos'
import { uploadShiftPhoto } from './shiftPhotosApi'

/** The photos chosen for a shift, sent one by one with one location. Those that fail stay chosen. */
export function usePhotoBatch(shiftId: number) {
  const client = useQueryClient()
  const [files, setFiles] = useState<File[]>([])
  const [note, setNote] = useState('')
  const [progress, setProgress] = useState('')

  async function sendAll(): Promise<BatchOutcome> {
    setProgress(`Preparing ${countOf(files.length, 'photo')}...`)
    const evidence = await captureLocationEvidence(client)
    const failures: BatchOutcome['failures'] = []
    for (const [index, file] of files.entries()) {
      setProgress(`Uploading ${index + 1} of ${files.length}`)
      await uploadShiftPhoto(shiftId, file, note, evidence).catch((error) =>
        failures.push({ file, error, message: errorMessage(error, 'Upload failed.') }),
      )
    }
    return { uploaded: files.length - failures.length, failures }
  }

  const upload = useAction({
    once: true,
    async mutationFn() {
      if (!files.length) throw new UserError('Choose one or more photos to upload.')
      const outcome = await sendAll()
      void client.invalidateQueries(allMyTimeQueries)
      if (!outcome.failures.length) return saySuccess(batchSummary(outcome))
      setFiles(outcome.failures.map(({ file }) => file))
      // One that may have arrived is asked about before it is sent again.
      const cause = outcome.failures
        .map(({ error }) => error)
        .find((error) => isOutcomeUnknown(error) && !errorBody(error).error)
      throw new UserError(batchSummary(outcome), { cause })
    },
  })

  return { files, setFiles, note, setNote, progress, upload }
}
