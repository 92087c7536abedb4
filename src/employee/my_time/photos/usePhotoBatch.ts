/*
 * Holds the photos and note chosen for a shift and sends them in turn. Before the first upload it
 * reads the location and the number of photos already stored; that number later tells whether a
 * photo whose answer was lost did arrive. Failures are collected instead of ending the batch, then
 * put back as the chosen list and thrown as one message.
 */
import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { countOf } from '@/core/format'
import { errorBody, errorMessage, isOutcomeUnknown, UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { saySuccess } from '../../frame/messages'
import { captureLocationEvidence } from '../clock/locationEvidence'
import { allMyTimeQueries } from '../timeClockApi'
import { type BatchOutcome, batchSummary } from './shiftPhotos'
import { getPhotoSummary, uploadShiftPhoto } from './shiftPhotosApi'

const FAILED = 'Upload failed.'

/** The photos chosen for a shift, sent one by one with one location. Those that fail stay chosen. */
export function usePhotoBatch(shiftId: number) {
  const client = useQueryClient()
  const [files, setFiles] = useState<File[]>([])
  const [note, setNote] = useState('')
  const [progress, setProgress] = useState('')

  /** NaN when it cannot be read. */
  const countStored = async () => (await getPhotoSummary(shiftId))?.count ?? Number.NaN

  /** Why a photo is missing; undefined when the shift has as many as it should, and only the answer was lost. */
  async function reasonOf(error: unknown, expected: number) {
    // A reason given by the server is told as it is, even when the kind of error leaves the
    // outcome open.
    if (!isOutcomeUnknown(error) || errorBody(error).error) return errorMessage(error, FAILED)
    // With 3 stored before and 1 uploaded since, the next photo should make 5. If 5 are found,
    // nothing is missing and the photo counts as uploaded; if 4, it failed.
    const missing = expected - (await countStored())
    // NaN from either count, before the batch or now, ends up here, since arithmetic carries it
    // along.
    if (Number.isNaN(missing)) return 'No answer came. Look at the number of photos on the shift’s card.'
    return missing > 0 ? FAILED : undefined
  }

  async function sendAll(): Promise<BatchOutcome> {
    setProgress(`Preparing ${countOf(files.length, 'photo')}...`)
    const [evidence, before] = await Promise.all([captureLocationEvidence(client), countStored()])
    const failures: BatchOutcome['failures'] = []
    let uploaded = 0
    for (const [index, file] of files.entries()) {
      setProgress(`Uploading ${index + 1} of ${files.length}`)
      // Awaited one at a time, because the expected count holds only while no other photo of the
      // batch is under way.
      const message = await uploadShiftPhoto(shiftId, file, note, evidence).then(
        () => undefined,
        (error) => reasonOf(error, before + uploaded + 1),
      )
      if (message) failures.push({ file, message })
      else uploaded++
    }
    return { uploaded, failures }
  }

  const upload = useAction({
    once: true,
    async mutationFn() {
      if (!files.length) throw new UserError('Choose one or more photos to upload.')
      const outcome = await sendAll()
      // Runs after a partial failure too, as some photos may have been stored.
      void client.invalidateQueries(allMyTimeQueries)
      if (!outcome.failures.length) return saySuccess(batchSummary(outcome))
      // Must come before the throw, so that a retry sends the failed photos alone.
      setFiles(outcome.failures.map(({ file }) => file))
      throw new UserError(batchSummary(outcome))
    },
  })

  return { files, setFiles, note, setNote, progress, upload }
}
