import { type RouteEntry, screen } from './entries'

/** The manager's website tools that have addresses of their own. */
export const websiteRoutes: RouteEntry[] = [
  screen(
    '/manager/website/templates',
    'WebsiteTemplatesPage',
    () => import('@/website/templates/WebsiteTemplatesPage'),
  ),
  screen('/manager/website/inline', 'InlineSiteEditorPage', () => import('@/website/suite/InlineSiteEditorPage')),
  screen('/manage/website/builder', 'WebsiteBuilderEntry', () => import('@/builder/WebsiteBuilderEntry')),
  screen('/manager/website', 'WebsiteManagerPage', () => import('@/website/manager/WebsiteManagerPage')),
  screen('/manager/website/editor', 'WebsiteEditorPage', () => import('@/website/editor/WebsiteEditorPage')),
  screen('/manage/website/layout-lab', 'LayoutLabPage', () => import('@/builder/lab/screen/LayoutLabPage')),
]
