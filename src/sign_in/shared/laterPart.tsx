import { type ComponentType, lazy, Suspense } from 'react'

interface Parts<P> {
  /** Keeps the part's place in the meantime. */
  Placeholder: ComponentType<P>
  /** Serves for good when the part cannot be loaded, so that nothing typed into the form is lost. */
  StandIn: ComponentType<P>
}

/** The visitor's first move on the page, or a second without any. */
const firstMove = () =>
  new Promise((resolve) => {
    setTimeout(resolve, 1000)
    for (const move of ['pointermove', 'keydown', 'input']) window.addEventListener(move, resolve, { once: true })
  })

/** A part of a form that loads after the form itself shows and can be typed into. */
export function laterPart<P extends object>(
  load: () => Promise<ComponentType<P>>,
  { Placeholder, StandIn }: Parts<P>,
): ComponentType<P> {
  const Part = lazy(async () => {
    await firstMove()
    return { default: await load().catch(() => StandIn) }
  })
  return (props) => (
    <Suspense fallback={<Placeholder {...props} />}>
      <Part {...props} />
    </Suspense>
  )
}
