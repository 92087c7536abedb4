import type { MouseEvent } from 'react'

/** For a button that means something else once it has worked: a quick answer comes before a double click's second half. */
export const firstClickOnly = (act: () => unknown) => (event: MouseEvent) => {
  if (event.detail <= 1) act()
}
