/*
 * Renders a help button and, once it is pressed, a guide drawer whose code is loaded on demand.
 * The assistant's state is created here and handed down, so unmounting the drawer does not drop
 * it. Jump requests from the drawer come back here, where the builder is at hand.
 */
import HelpOutlined from '@mui/icons-material/HelpOutlined'
import { Suspense, useState } from 'react'
import { builderTexts } from '@/core/i18n/resources/en/manager.visualBuilder.workspace'
import { useTexts } from '@/core/i18n/useTexts'
import { IconAction } from '@/core/ui/IconAction'
import { lazyDialog } from '@/core/ui/lazyDialog'
import { jumpToCard } from '../side_panel/jumpToCard'
import { useBuilder } from '../state/useBuilder'
import { useCopyAssistant } from './useCopyAssistant'

const GuideDrawer = lazyDialog(async () => (await import('./WebsiteBuilderGuideDrawer')).WebsiteBuilderGuideDrawer)

/** The toolbar's help button and its guide. The assistant's prompt and draft outlast the closing of the guide. */
export function BuilderGuide() {
  const builder = useBuilder()
  const texts = useTexts(builderTexts).toolbar
  const assistant = useCopyAssistant()
  const [isOpen, setIsOpen] = useState(false)

  // The guide is modal, so it is closed first; left open, it would cover the card that the manager
  // asked for.
  function jump(card: 'pageStyle' | 'navigation') {
    setIsOpen(false)
    jumpToCard(builder, card)
  }

  return (
    <>
      <IconAction label={texts.guide} onClick={() => setIsOpen(true)}>
        <HelpOutlined fontSize="small" />
      </IconAction>
      <Suspense>
        {isOpen && <GuideDrawer assistant={assistant} onJump={jump} onClose={() => setIsOpen(false)} />}
      </Suspense>
    </>
  )
}
