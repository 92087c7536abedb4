/** A member as it was before any test file replaced it: the page outlives a file, and its setup runs for each. */
export function original<Owner extends object, Key extends keyof Owner & string>(owner: Owner, key: Key): Owner[Key] {
  const kept = Symbol.for(`original ${key}`)
  if (!Object.hasOwn(owner, kept)) Object.defineProperty(owner, kept, { value: owner[key] })
  return Reflect.get(owner, kept) as Owner[Key]
}
