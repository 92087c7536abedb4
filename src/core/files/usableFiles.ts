import { readyTexts } from '../i18n/readyTexts'
import { fileTexts } from '../i18n/resources/en/kit.files'
import { fill } from '../i18n/section'
import { notify } from '../ui/notify'

/** The pictures that every browser shows; a phone that asks for these hands over a copy of its own format. */
const SHOWN_PICTURES = ['jpeg', 'png', 'webp', 'gif', 'avif', 'svg+xml'].map((kind) => `image/${kind}`)

const isForPictures = (accept?: string) => accept === 'image/*'

export const acceptedTypes = (accept?: string) => (isForPictures(accept) ? SHOWN_PICTURES.join(',') : accept)

function problemOf({ size, type }: File, accept?: string) {
  const { isEmpty, noPicture } = readyTexts(fileTexts)
  if (!size) return isEmpty
  return isForPictures(accept) && !SHOWN_PICTURES.includes(type) ? noPicture : undefined
}

/** Leaves out the files that would be stored and be of no use, and says why. */
export function usableFiles(files: Iterable<File>, accept?: string): File[] {
  return [...files].filter((file) => {
    const problem = problemOf(file, accept)
    if (problem) notify(fill(problem, { file: file.name }), { variant: 'error' })
    return !problem
  })
}
