/*
 * Shows a help drawer on setting up Stripe Tax: four topics of steps, a tip, and questions with
 * answers. Its only link to the company's data is whether prices include tax, which picks one of
 * two texts in the first topic.
 */
import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import Divider from '@mui/material/Divider'
import type { ReactNode } from 'react'
import { taxGuideTexts } from '@/core/i18n/resources/en/settings.taxGuide'
import { TaggedText } from '@/core/i18n/TaggedText'
import { useTexts } from '@/core/i18n/useTexts'
import { Guide, type GuideSection, HelpDrawer } from '@/core/ui/dialogs/HelpDrawer'

interface Props {
  pricesIncludeTax: boolean
  onOpenStripe: () => void
  onClose: () => void
  /** Why the dashboard did not open. */
  notice?: ReactNode
}

/**
 * Takes `title` as the heading and the other texts as points, in key order: { title: 'T', a: 'x',
 * b: 'y' } becomes the title 'T' with the points 'x' and 'y'. The order of keys in the text
 * resource is therefore the order on screen.
 */
const topicOf = ({ title, ...points }: Record<string, string>): GuideSection => ({
  title,
  points: Object.values(points),
})

export function StripeTaxGuideDialog({ pricesIncludeTax, onOpenStripe, ...drawer }: Props) {
  const { title, intro, steps, tip, faqs, buttons } = useTexts(taxGuideTexts)
  // Replaces the on/off pair with one string, as `topicOf` needs plain texts. Overwriting a key
  // after the spread keeps its place, so the point doesn't move.
  const app = { ...steps.app, pricesIncludeTax: steps.app.pricesIncludeTax[pricesIncludeTax ? 'on' : 'off'] }
  return (
    <HelpDrawer
      {...drawer}
      width={600}
      title={title}
      subtitle={intro}
      sections={[app, steps.connect, steps.stripe, steps.registrations].map(topicOf)}
      actions={
        <>
          <Button variant="contained" onClick={onOpenStripe}>
            {buttons.openDashboard}
          </Button>
          <Button onClick={drawer.onClose}>{buttons.closeGuide}</Button>
        </>
      }
    >
      <Alert severity="info">
        <TaggedText text={tip} />
      </Alert>
      <Divider />
      <Guide sections={[topicOf(faqs)]} />
    </HelpDrawer>
  )
}
