import { type RouteEntry, screen, unbuilt } from './entries'

/** The manager's website tools that have addresses of their own. */
export const websiteRoutes: RouteEntry[] = [
  unbuilt('/manager/website/templates', 'WebsiteTemplatesPage'),
  unbuilt('/manager/website/inline', 'InlineSiteEditorPage'),
  screen('/manage/website/builder', 'WebsiteBuilderEntry', () => import('@/builder/WebsiteBuilderEntry')),
  unbuilt('/manager/website', 'WebsiteManagerPage'),
  unbuilt('/manager/website/editor', 'WebsiteEditorPage'),
  unbuilt('/manage/website/layout-lab', 'LayoutLabPage'),
]
