/*
 * Builds the requests that create, change and delete catalog records, one set per path, and names
 * the queries that such a write makes stale. Whether a save creates or updates depends on the id
 * alone. Images and service categories have calls of their own.
 */
import { apiClient } from '@/core/http/apiClient'
import { pathSegment } from '@/core/http/requestParts'
import { serviceAssignmentsQuery } from '../common/serviceAssignment'
import type { CategoryEntry } from '../shared/categories'
import { categoriesAt } from '../shared/categoriesApi'

/** For `invalidates`: the catalog's lists name each other's records. */
export const catalogQueries = [{ queryKey: ['catalog'] }, serviceAssignmentsQuery]

function writes(path: string, update: 'put' | 'patch' = 'put') {
  const one = (id: number | undefined) => `${path}/${pathSegment(id ?? '')}`
  return {
    // A record without an id is posted to the collection; with an id, say 7, it goes to the path
    // ending in /7 by the verb that the set was made with.
    save: (id: number | undefined, body: object) =>
      id ? apiClient[update](one(id), body) : apiClient.post(path, body),
    remove: (id: number | undefined) => apiClient.delete(one(id)),
    one,
  }
}

export const serviceWrites = writes('/booking/services')
export const packageWrites = writes('/booking/packages', 'patch')
export const addonWrites = writes('/manager/addons')
export const resourceWrites = writes('/booking/resources')
export const assignmentWrites = writes('/booking/employee-services')

/** The upload and the removal of one item's images. */
export const imageWrites = (itemPath: string, imagesPath: string) => ({
  upload(file: File) {
    // The file travels as multipart form data under the field name `file`.
    const form = new FormData()
    form.append('file', file)
    return apiClient.post(`${itemPath}/images`, form)
  },
  remove: (imageId: number) => apiClient.delete(`${imagesPath}/${pathSegment(imageId)}`),
})

export const serviceCategoriesApi = categoriesAt<CategoryEntry | string>('/booking/service-categories')
