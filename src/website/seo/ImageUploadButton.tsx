/*
 * Uploads one chosen picture and hands its address to the caller. The file goes to the media
 * library, the answer is reduced to a usable address, and `onUploaded` receives it. An answer
 * without such an address counts as a failure, so the caller's field keeps its value.
 */
import { FileButton } from '@/core/files/FileButton'
import { UserError } from '@/core/http/errorMessage'
import { useAction } from '@/core/http/useAction'
import { seoTexts } from '@/core/i18n/resources/en/management.domainSettings.seo'
import { seoCardTexts } from '@/core/i18n/resources/en/management.website.seo'
import { useTexts } from '@/core/i18n/useTexts'
import { websiteBuilderApi } from '../shared/websiteBuilderApi'
import { httpUrlOrEmpty, imageAddress } from './webAddresses'

interface Props {
  companyId: number
  label: string
  accept?: string
  disabled?: boolean
  successText: string
  failureText: string
  /**
   * Runs only after a successful upload, and never with an empty address.
   */
  onUploaded: (address: string) => void
}

/** Puts a picture into the media library. Its address only fills a field, and is stored with the card's next save. */
export function ImageUploadButton(props: Props) {
  const { companyId, label, accept = 'image/*', disabled, successText, failureText, onUploaded } = props
  const { buttons } = useTexts(seoTexts)
  const { noAddress } = useTexts(seoCardTexts).images
  const upload = useAction({
    async mutationFn(file: File) {
      const { data } = await websiteBuilderApi.mediaUpload(companyId, file)
      // An answer with no items or no address becomes an empty string here instead of raising a
      // type error, so the check below handles both cases.
      const address = httpUrlOrEmpty(imageAddress(data.items[0]?.url ?? ''))
      // Throwing makes the action fail, which keeps the success text and `onUploaded` from
      // running.
      if (!address) throw new UserError(noAddress)
      return address
    },
    successText,
    onSuccess: (address) => onUploaded(address),
    failureText,
  })

  // The button is disabled while an upload runs, so a second one cannot start and overtake the
  // first. Only the first of the chosen files is taken.
  return (
    <FileButton
      label={label}
      accept={accept}
      disabled={disabled || upload.isPending}
      onFiles={([file]) => upload.run(file)}
      sx={{ minHeight: 40 }}
    >
      {upload.isPending ? buttons.uploading : label}
    </FileButton>
  )
}
