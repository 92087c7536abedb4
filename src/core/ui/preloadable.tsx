import { type ComponentType, lazy, useState } from 'react'

export type Preloadable<Props> = ComponentType<Props> & { preload: () => Promise<unknown> }

/** React draws what has suspended from its start: a new attempt at once would never let it say that the last one failed. */
const RETRY_MS = 1000

/**
 * A lazy component that does not suspend once `preload` is over: React holds back what has suspended for 300 ms. When its
 * code does not come, `instead` stands in its place, and the next one to need the component asks for the code anew.
 */
export function preloadable<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  instead?: ComponentType<Props>,
): Preloadable<Props> {
  let loading: Promise<ComponentType<Props>> | undefined
  let Loaded: ComponentType<Props> | undefined
  async function preload() {
    loading ??= load().catch((error) => {
      setTimeout(startAnew, RETRY_MS)
      throw error
    })
    Loaded = await loading
    return Loaded
  }
  const loadOrReplace = () =>
    preload().catch((error) => {
      if (instead) return instead
      throw error
    })
  const attempt = () => lazy(async () => ({ default: await loadOrReplace() }))
  let Lazy = attempt()
  function startAnew() {
    loading = undefined
    Lazy = attempt()
  }

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each component, like `lazy`
  function Component(props: Props) {
    const [Shown] = useState<ComponentType<Props>>(() => Loaded ?? Lazy)
    return <Shown {...props} />
  }
  return Object.assign(Component, { preload })
}
