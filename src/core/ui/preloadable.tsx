import { type ComponentType, lazy, useState } from 'react'

export type Preloadable<Props> = ComponentType<Props> & { preload: () => Promise<unknown> }

/** A lazy component that does not suspend once `preload` is over: React holds back what has suspended for 300 ms. */
export function preloadable<Props extends object>(load: () => Promise<ComponentType<Props>>): Preloadable<Props> {
  let loading: Promise<ComponentType<Props>> | undefined
  let Loaded: ComponentType<Props> | undefined
  const preload = async () => {
    loading ??= load()
    Loaded = await loading
    return Loaded
  }
  const Lazy = lazy(async () => ({ default: await preload() }))

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each component, like `lazy`
  function Component(props: Props) {
    const [Shown] = useState<ComponentType<Props>>(() => Loaded ?? Lazy)
    return <Shown {...props} />
  }
  return Object.assign(Component, { preload })
}
