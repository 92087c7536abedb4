import { useEffect, useRef, useState } from 'react'
import { isOutcomeUnknown } from '@/core/http/errorMessage'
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
        topic: 'communication-upload',
        // At the foot it would cover the very button that it names.
        anchorOrigin: { vertical: 'top', horizontal: 'center' },
      })
    },
  })

  /**
   * The file belongs to the save from the moment that it is sent, since the browser's Back can take the editor away
   * meanwhile. Only a clear refusal makes it pending again.
   */
  async function handTo(save: () => Promise<unknown>) {
    const { pendingId } = editor
    editor.pendingId = 0
    try {
      await save()
    } catch (failure) {
      if (!isOutcomeUnknown(failure)) editor.pendingId = pendingId
      if (!editor.isOpen) discard()
      throw failure
    }
  }

  return { upload, percent, discard, handTo }
}
