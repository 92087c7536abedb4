/** How the renderers read a section's stored values, for the editors, which must show what is drawn. */
export { clampNumber } from '../kit/clampNumber'
export { USUAL_GUTTER } from '../kit/gutter'
export { parseJsonArray } from '../kit/lists'
export { buildImageCdnUrl } from '../kit/pictures'
export { type TextAlign, textAlign } from '../kit/textAlign'
export { defaultFields as defaultContactFields } from '../sections/contact/contactFields'
export { tileColumns } from '../sections/media/mediaTiles'
export { numberOr } from '../sections/parts/stored'
