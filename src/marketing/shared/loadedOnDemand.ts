/** For long texts that load with their page: the same promise for the same key, as React's `use` needs it. */
export function loadedOnDemand<Key, Texts>(load: (key: Key) => Promise<Texts>) {
  const requests = new Map<Key, Promise<Texts>>()
  return (key: Key): Promise<Texts> => {
    const request = requests.get(key) ?? load(key)
    requests.set(key, request)
    return request
  }
}
