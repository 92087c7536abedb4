import { useIsMutating } from '@tanstack/react-query'
import { useEffect, useRef } from 'react'
import { errorMessage } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { notify } from '@/core/ui/notify'
import type { TrainingAsset } from '../content/asset'
import { afterAssetChange, libraryApi } from './libraryApi'

export const UPLOAD_FAILURE = 'Unable to upload training document.'

/** An upload may outlive its dialog: it then still reaches its own asset, and says how it ended. */
export function useDocumentUpload(asset: TrainingAsset, onUploaded: () => void) {
  const isShown = useRef(false)
  useEffect(() => {
    isShown.current = true
    return () => {
      isShown.current = false
    }
  }, [])

  const mutationKey = ['training', 'upload', asset.id]
  const { run, error } = useAction({
    mutationKey,
    mutationFn: (file: File) => libraryApi.upload(asset.id, file),
    invalidates: afterAssetChange,
    successText: 'Training document uploaded. It will become available after the security check.',
    onSuccess: onUploaded,
    onError(failure) {
      if (!isShown.current) notify(`${asset.title}: ${errorMessage(failure, UPLOAD_FAILURE)}`, { variant: 'error' })
    },
  })
  // One that an earlier dialog began counts too: were it to arrive last, it would replace the newer file.
  const isRunning = useIsMutating({ mutationKey }) > 0

  return { run, error, isRunning }
}
