/*
 * Offers the shared media upload field for videos, with `kind` fixed.
 */
import { MediaUploadField, type MediaUploadFieldProps } from './media/MediaUploadField'
import { videoKind } from './media/mediaKinds'

export const VideoUploadField = (props: MediaUploadFieldProps) => <MediaUploadField {...props} kind={videoKind} />
