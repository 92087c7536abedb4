import { useFetchedTab } from '@/core/files/useFetchedTab'
import { FailureAlert } from '@/core/ui/FailureAlert'
import type { FieldPhoto } from '../fieldPhotos'

const UNAVAILABLE = 'Photo is not available yet.'

/** Opens a photo in a new tab under a fresh address: that of its preview may have expired. */
export function usePhotoDownload(getUrl: (photoId: number) => Promise<string>) {
  const tab = useFetchedTab(getUrl, UNAVAILABLE)
  return {
    buttonFor: (photo: FieldPhoto) => ({
      disabled: !photo.is_download_ready,
      loading: tab.isPending,
      onClick: () => tab.open(photo.id),
    }),
    failure: <FailureAlert of={tab} fallback={UNAVAILABLE} />,
  }
}
