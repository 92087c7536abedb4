import { useEffect, useRef, useState } from 'react'
import { useAction } from '@/core/http/useAction'
import { notify } from '@/core/ui/notify'
import type { CommunicationFile } from './communication'
import { communicationsApi } from './communicationsApi'

/** An editor's upload until a save keeps it. One that is replaced, removed, or outlives the editor is deleted again. */
export function usePendingUpload(onUploaded: (file: CommunicationFile) => void) {
  const editor = useRef({ isOpen: true, pendingId: 0 }).current
  const [percent, setPercent] = useState(0)

  function discard() {
    if (editor.pendingId) communicationsApi.discardUpload(editor.pendingId)
    editor.pendingId = 0
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: `discard` reads nothing but the editor's own record
  useEffect(() => {
    editor.isOpen = true
    return () => {
      editor.isOpen = false
      discard()
    }
  }, [])

  const upload = useAction({
    mutationFn: (file: File) => communicationsApi.upload(file, setPercent),
    onMutate: () => setPercent(0),
    onSuccess(file) {
      if (!editor.isOpen) return communicationsApi.discardUpload(file.id)
      discard()
      editor.pendingId = file.id
      onUploaded(file)
      notify('File uploaded. Security check is running. Choose an audience and click Save to share it.', {
        variant: 'success',
      })
    },
  })

  /** The back end owns the file from now on. */
  function keep() {
    editor.pendingId = 0
  }

  return { upload, percent, discard, keep }
}

export type PendingUpload = ReturnType<typeof usePendingUpload>
