import { Children, type ComponentProps, isValidElement, type ReactNode, useDeferredValue } from 'react'

const FIRST_SCREENFUL = 20

const isChosen = (option: ReactNode) =>
  isValidElement<ComponentProps<'li'>>(option) && Boolean(option.props['aria-selected'])

/** The open list of a search field. The options below its fold are drawn after the key or click has been painted. */
export function OptionList({ children, ...list }: ComponentProps<'ul'>) {
  const options = Children.toArray(children)
  // The list opens scrolled to what is chosen, which must be there from the start.
  const drawn = useDeferredValue(Number.POSITIVE_INFINITY, options.some(isChosen) ? options.length : FIRST_SCREENFUL)
  return <ul {...list}>{options.slice(0, drawn)}</ul>
}
