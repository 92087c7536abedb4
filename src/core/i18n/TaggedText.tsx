import { cloneElement, type ReactElement, type ReactNode } from 'react'

const EMPHASIS: Record<string, ReactElement> = {
  strong: <strong />,
  bold: <strong />,
  em: <em />,
  code: <code dir="ltr" />,
}

interface Props {
  text: string
  /** The element for each further tag, such as `{ seoLink: <Link to="…" /> }`. */
  tags?: Record<string, ReactElement>
}

/** A text whose `<tagged>` spans become elements. It is never read as HTML: an unknown tag shows as written. */
export function TaggedText({ text, tags }: Props): ReactNode {
  const elements = { ...EMPHASIS, ...tags }
  // Splitting on the two groups gives: plain text, tag, its content, plain text, …
  const pieces = text.split(new RegExp(`<(${Object.keys(elements).join('|')})>(.*?)</\\1>`, 's'))
  return pieces.map((piece, index) => {
    if (index % 3 === 0) return piece
    const element = index % 3 === 1 && elements[piece]
    return element && cloneElement(element, { key: index }, <TaggedText text={pieces[index + 1] ?? ''} tags={tags} />)
  })
}
