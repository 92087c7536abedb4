import { saveFile } from '@/core/files/saveFile'
import { NOTHING_TO_SHOW, useFetchedTab } from '@/core/files/useFetchedTab'
import { UserError } from '@/core/http/errorMessage'
import type { TrainingAsset } from '../content/asset'
import { libraryApi } from './libraryApi'

const UNAVAILABLE = 'Document is not available.'

export const DOWNLOAD_FAILURE = 'Unable to download training document.'

/** Saves a document, or opens it in a new tab when the back end answers with its address. */
export const useDocumentDownload = (asset: TrainingAsset) =>
  useFetchedTab(async () => {
    const { bytes, contentType, url, error } = await libraryApi.fetchDocument(asset)
    if (url) return url
    if (!bytes) throw new UserError(error || UNAVAILABLE)
    saveFile(bytes, asset.file_name || 'training-document', contentType || 'application/octet-stream')
    return NOTHING_TO_SHOW
  }, UNAVAILABLE)
