import { notify } from '../ui/notify'

/** The pictures that every browser shows; a phone that asks for these hands over a copy of its own format. */
const SHOWN_PICTURES = ['jpeg', 'png', 'webp', 'gif', 'avif', 'svg+xml'].map((kind) => `image/${kind}`)

const isForPictures = (accept?: string) => accept === 'image/*'

export const acceptedTypes = (accept?: string) => (isForPictures(accept) ? SHOWN_PICTURES.join(',') : accept)

function problemOf({ size, type }: File, accept?: string) {
  if (!size) return 'is empty.'
  return isForPictures(accept) && !SHOWN_PICTURES.includes(type)
    ? 'is no picture that every browser can show. Choose a JPG, PNG or WebP.'
    : undefined
}

/** Leaves out the files that would be stored and be of no use, and says why. */
export function usableFiles(files: Iterable<File>, accept?: string): File[] {
  return [...files].filter((file) => {
    const problem = problemOf(file, accept)
    if (problem) notify(`“${file.name}” ${problem}`, { variant: 'error' })
    return !problem
  })
}
