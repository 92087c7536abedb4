import { apiClient } from '@/core/http/apiClient'
import { bodyOf, pathSegment } from '@/core/http/requestParts'
import { serviceAssignmentsQuery } from '../common/serviceAssignment'

/** For `invalidates`: the catalog's lists name each other's records. */
export const catalogQueries = [{ queryKey: ['catalog'] }, serviceAssignmentsQuery]

function writes(path: string, update: 'put' | 'patch' = 'put') {
  const one = (id: number | undefined) => `${path}/${pathSegment(id ?? '')}`
  return {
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
    const form = new FormData()
    form.append('file', file)
    return apiClient.post(`${itemPath}/images`, form)
  },
  remove: (imageId: number) => apiClient.delete(`${imagesPath}/${pathSegment(imageId)}`),
})

type Moved = { new_name?: string; affected_count?: number } | null
const CATEGORIES = '/booking/service-categories'

export const categoriesApi = {
  list: () => bodyOf(apiClient.get<unknown>(CATEGORIES)),
  rename: (old: string, name: string) => bodyOf(apiClient.patch<Moved>(`${CATEGORIES}/${pathSegment(old)}`, { name })),
  remove: (name: string) => bodyOf(apiClient.delete<Moved>(`${CATEGORIES}/${pathSegment(name)}`)),
}
