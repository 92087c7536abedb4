/*
 * Builds the requests that list, rename and remove the categories under a given path, where a
 * category is addressed by its name.
 */
import { apiClient } from '@/core/http/apiClient'
import { listIn } from '@/core/http/listIn'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import type { CategoryEntry } from './categories'

type Moved = { new_name?: string; affected_count?: number } | null

/** The categories of services or products; a change reaches every item that carries the category. */
export function categoriesAt<Entry = CategoryEntry>(path: string) {
  // The current name is the only identifier, so after a rename further requests have to use the
  // new one.
  const one = (name: string) => `${path}/${pathSegment(name)}`
  return {
    list: async () => listIn<Entry>(await bodyOf(apiClient.get(path)), 'categories'),
    rename: (name: string, newName: string) => bodyOf(apiClient.patch<Moved>(one(name), { name: newName })),
    remove: (name: string) => bodyOf(apiClient.delete<Moved>(one(name))),
  }
}

/**
 * Leaving out `list` keeps this type independent of `Entry`.
 */
export type CategoriesApi = Pick<ReturnType<typeof categoriesAt>, 'rename' | 'remove'>
