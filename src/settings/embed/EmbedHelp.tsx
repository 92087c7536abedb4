import Divider from '@mui/material/Divider'
import { Guide, type GuideSection, TextList } from '@/core/ui/dialogs/HelpDrawer'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'

const WAYS = [
  '<strong>Popup button (Script)</strong> - shows a <em>"Book Now"</em> button. When clicked, your calendar opens as a popup. <em>Use if your builder allows adding scripts</em>.',
  '<strong>Inline embed (Iframe)</strong> - shows your whole booking page directly on your site. <em>Works everywhere (Wix, WordPress, Squarespace, Webflow)</em>.',
]

const SITE_BUILDERS: GuideSection[] = [
  {
    title: 'Wix',
    text: 'Use <strong>"Add -> Embed -> Embed a Site"</strong> and paste the <strong>Iframe</strong> snippet. If you want the popup button instead, use Wix <strong>"Custom Code"</strong> (site settings) to add the script.',
  },
  {
    title: 'WordPress',
    text: 'In the page editor, add a <strong>Custom HTML</strong> block and paste the snippet. If your host blocks scripts, use the <strong>Iframe</strong> option.',
  },
  {
    title: 'Squarespace / Webflow',
    text: 'Use a <strong>Code/Embed</strong> block. If the script is removed, use the <strong>Iframe</strong>.',
  },
]

export const EmbedHelp = () => (
  <FoldedSection title="How to add this to my website?" description="Most managers should choose one of these:">
    <TextList items={WAYS} />
    <Divider />
    <Guide sections={SITE_BUILDERS} />
  </FoldedSection>
)
