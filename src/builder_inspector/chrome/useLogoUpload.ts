/*
 * Gives the header and footer logo fields one shared upload action for a company. Picking a file
 * starts the action with its part, the file is checked and sent, and the resulting media item goes
 * to `onUploaded` together with that part. Both fields read the same pending state, while a
 * failure shows only at the part that started it.
 */
import type { MediaItem } from '@/core/http/endpoints/mediaItem'
import { errorMessage, errorStatus, UserError } from '@/core/http/errorMessage'
import type { CompanyId } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { useTexts } from '@/core/i18n/useTexts'
import { websiteContentApi } from '@/website/shared/websiteContentApi'
import { imageKind } from '../fields/media/mediaKinds'
import { uploading } from '../fields/media/runningUploads'
import type { ChromePart } from './siteBranding'

/** Uploads one logo at a time, for header or footer. */
export function useLogoUpload(companyId: CompanyId, onUploaded: (part: ChromePart, item: MediaItem) => void) {
  const texts = useTexts(inspectorTexts).media
  const { tooLarge } = texts.image

  async function uploadChromeLogo(file: File): Promise<MediaItem> {
    // Checked before sending, so an oversized file costs no request.
    if (file.size > imageKind.maxBytes) throw new UserError(tooLarge)
    const [item] = (await websiteContentApi.uploadMedia(file, { companyId })).items
    // A reply with no item, or an item without a URL, counts as a failed upload, so `onUploaded`
    // never gets a logo that cannot be shown.
    if (!item?.url) throw new UserError(texts.noAddress)
    return item
  }

  const upload = useAction({
    mutationFn: ({ part, file }: { part: ChromePart; file: File }) =>
      uploading(async () => onUploaded(part, await uploadChromeLogo(file))),
  })
  // A 413 reply gets the same text as the local size check, since the server may refuse a file
  // that passed here.
  const failureText = (failure: unknown) =>
    errorStatus(failure) === 413 ? tooLarge : errorMessage(failure, texts.logoFailed)

  return {
    isUploading: upload.isPending,
    /** The props that the logo field of one part takes from the upload. */
    field: (part: ChromePart) => ({
      disabled: !companyId,
      uploading: upload.isPending,
      error: upload.error && upload.variables?.part === part ? failureText(upload.error) : '',
      onUpload: (file: File) => void upload.run({ part, file }),
    }),
  }
}

export type LogoUpload = ReturnType<ReturnType<typeof useLogoUpload>['field']>
