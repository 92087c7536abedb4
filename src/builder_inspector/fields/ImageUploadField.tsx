/*
 * Offers the shared media upload field for images, with `kind` fixed.
 */
import { MediaUploadField, type MediaUploadFieldProps } from './media/MediaUploadField'
import { imageKind } from './media/mediaKinds'

export const ImageUploadField = (props: MediaUploadFieldProps) => <MediaUploadField {...props} kind={imageKind} />
