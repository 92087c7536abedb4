import type { MediaItem } from '@/core/http/endpoints/mediaItem'
import { errorMessage, errorStatus, UserError } from '@/core/http/errorMessage'
import type { CompanyId } from '@/core/http/requestParts'
import { useAction } from '@/core/http/useAction'
import { websiteContentApi } from '@/website/shared/websiteContentApi'
import { imageKind } from '../fields/media/mediaKinds'
import { uploading } from '../fields/media/runningUploads'
import type { ChromePart } from './siteBranding'

const FAILED = 'Upload failed. Try a smaller image or check your connection.'

async function uploadChromeLogo(file: File, companyId: CompanyId): Promise<MediaItem> {
  if (file.size > imageKind.maxBytes) throw new UserError(imageKind.tooLarge)
  const [item] = (await websiteContentApi.uploadMedia(file, { companyId })).items
  if (!item?.url) throw new UserError('Upload failed')
  return item
}

const failureText = (failure: unknown) =>
  errorStatus(failure) === 413 ? imageKind.tooLarge : errorMessage(failure, FAILED)

/** Uploads one logo at a time, for header or footer. */
export function useLogoUpload(companyId: CompanyId, onUploaded: (part: ChromePart, item: MediaItem) => void) {
  const upload = useAction({
    mutationFn: ({ part, file }: { part: ChromePart; file: File }) =>
      uploading(async () => onUploaded(part, await uploadChromeLogo(file, companyId))),
  })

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
