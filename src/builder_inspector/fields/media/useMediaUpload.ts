import { useRef, useState } from 'react'
import { getCompanyId } from '@/core/http/companyId'
import { errorMessage, errorStatus, isOutcomeUnknown } from '@/core/http/errorMessage'
import type { CompanyId } from '@/core/http/requestParts'
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { useTexts } from '@/core/i18n/useTexts'
import { notify } from '@/core/ui/notify'
import { websiteContentApi } from '@/website/shared/websiteContentApi'
import { absoluteMediaAddress } from './mediaAddress'
import type { MediaKind } from './mediaKinds'
import { uploading } from './runningUploads'

async function uploadFile(file: File, companyId: CompanyId): Promise<string> {
  const { items } = await websiteContentApi.uploadMedia(file, { companyId: companyId ?? getCompanyId() })
  const address = absoluteMediaAddress(items[0]?.url ?? '')
  if (!address) throw new Error('The answer names no address.')
  return address
}

const say = (text: string, variant: 'error' | 'warning' = 'error') =>
  notify(text, { variant, closable: true, autoHideDuration: 15_000 })

function sayFailure(error: unknown, { tooLarge, failed }: Record<'tooLarge' | 'failed', string>) {
  // The failure itself holds the request, with the session's token.
  console.error('upload failed', error instanceof Error ? error.message : '')
  const text = errorStatus(error) === 413 ? tooLarge : errorMessage(error, failed, 'fixed')
  say(text, isOutcomeUnknown(error) ? 'warning' : 'error')
}

/**
 * Uploads into the media library. An upload outlives its field, so its failure is told in a notice, and its address goes
 * to the `onUploaded` of the moment at which it began.
 */
export function useMediaUpload(kind: MediaKind, companyId: CompanyId, onUploaded: (address: string) => void) {
  const [running, setRunning] = useState(0)
  const chosen = useRef<File>(undefined)
  const texts = useTexts(inspectorTexts).media
  const { tooLarge } = texts[kind.name]

  async function upload(file: File | undefined) {
    if (!file) return
    if (file.size > kind.maxBytes) return say(tooLarge)
    chosen.current = file
    setRunning((count) => count + 1)
    try {
      await uploading(async () => {
        const address = await uploadFile(file, companyId)
        // A small file that was chosen in place of a large one may be there first.
        if (chosen.current === file) onUploaded(address)
      })
    } catch (error) {
      sayFailure(error, { tooLarge, failed: texts.failed })
    } finally {
      setRunning((count) => count - 1)
    }
  }

  return { upload, isUploading: running > 0 }
}
