/*
 * Offers the website tools as a strip of tabs and opens the chosen one in a dialog over it. A
 * click on another tab does two things: the strip's change handler sets which tool is shown, and
 * the click handler opens the dialog. The `builder` ref goes to the visual builder alone; the
 * other tools leave it empty, so their dialog closes without asking.
 */
import Fullscreen from '@mui/icons-material/Fullscreen'
import FullscreenExit from '@mui/icons-material/FullscreenExit'
import LanguageOutlined from '@mui/icons-material/LanguageOutlined'
import { lazy, type MouseEvent, useState } from 'react'
import { VisualSiteBuilder } from '@/builder/shared/VisualSiteBuilder'
import { websiteSuiteTabKeys } from '@/builder/shared/websiteSuiteTabKeys'
import { websiteToolTexts } from '@/core/i18n/resources/en/management.website.tools'
import { websiteSuiteTexts } from '@/core/i18n/resources/en/manager.websiteSuite'
import { useTexts } from '@/core/i18n/useTexts'
import { EmptyState } from '@/core/ui/EmptyState'
import { IconAction } from '@/core/ui/IconAction'
import { TabStrip } from '@/core/ui/layout/TabStrip'
import { WorkspacePageHero } from '@/core/ui/layout/WorkspacePageHero'
import { SupportSessionNotice } from '../shared/SupportSessionNotice'
import { ToolDialog } from './ToolDialog'

/**
 * The keys come from the shared list. A key added there also needs texts under its name and a
 * branch in the dialog below, without which the dialog opens empty.
 */
type ToolKey = (typeof websiteSuiteTabKeys)[number]

/**
 * `lazy` wants a default export and these modules export by name, so each import is wrapped. The
 * code of a tool is loaded when it first renders, while the builder is imported directly above.
 */
const WebsiteManager = lazy(async () => ({ default: (await import('../manager/WebsiteManagerPage')).WebsiteManager }))
const SiteOverview = lazy(async () => ({ default: (await import('./InlineSiteEditorPage')).SiteOverview }))
const TemplateGallery = lazy(async () => ({
  default: (await import('../templates/WebsiteTemplatesPage')).TemplateGallery,
}))

/** The dashboard's way into the website tools: each tab opens one of them in a dialog. */
export function WebsiteSuite() {
  const texts = useTexts(websiteSuiteTexts)
  const { dialog } = useTexts(websiteToolTexts)
  const [tool, setTool] = useState<ToolKey>(websiteSuiteTabKeys[0])
  const [isOpen, setIsOpen] = useState(false)
  const [isFullScreen, setIsFullScreen] = useState(true)

  /** On the click, not on the change: the tab that is already selected opens too. */
  function openTool({ target }: MouseEvent) {
    // The handler hears clicks on the whole strip, scroll buttons included, and the target may be
    // an element inside a tab. `closest` looks upward for the tab, and a click outside one opens
    // nothing.
    if (!(target as Element).closest('[role=tab]')) return
    // The size is kept here and outlives the dialog, so it must be set again: a dialog that was
    // made smaller before still opens at full screen.
    setIsFullScreen(true)
    setIsOpen(true)
  }

  const sizeToggle = (
    <IconAction
      label={dialog.toggleSize}
      hint={isFullScreen ? dialog.leaveFullScreen : dialog.fullScreen}
      onClick={() => setIsFullScreen(!isFullScreen)}
    >
      {isFullScreen ? <FullscreenExit /> : <Fullscreen />}
    </IconAction>
  )

  return (
    <WorkspacePageHero title={texts.title} subtitle={texts.subtitle}>
      <SupportSessionNotice />
      <TabStrip
        label={texts.title}
        tabs={websiteSuiteTabKeys.map((key) => ({ key, label: texts.tabs[key].label }))}
        value={tool}
        onChange={setTool}
        tabsProps={{ onClick: openTool, allowScrollButtonsMobile: true }}
      >
        <EmptyState icon={<LanguageOutlined />}>{texts.hint}</EmptyState>
      </TabStrip>
      {isOpen && (
        <ToolDialog
          title={texts.tabs[tool].dialogTitle}
          fullScreen={isFullScreen}
          headerActions={sizeToggle}
          onClose={() => setIsOpen(false)}
        >
          {(builder) => (
            <>
              {tool === 'manager' && <WebsiteManager />}
              {tool === 'editor' && <SiteOverview />}
              {tool === 'templates' && <TemplateGallery />}
              {tool === 'builder' && <VisualSiteBuilder ref={builder} />}
            </>
          )}
        </ToolDialog>
      )}
    </WorkspacePageHero>
  )
}
