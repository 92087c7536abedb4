/*
 * Shows the campaign guide in a drawer, built from translated texts. Entries about campaigns are
 * first flattened by describe into the sections that Guide takes; the other topics already have
 * that form or nearly so. All topics then go through one loop, in the order of the list.
 */
import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { campaignGuideTexts } from '@/core/i18n/resources/en/help.marketing'
import { useTexts } from '@/core/i18n/useTexts'
import { DetailDrawer } from '@/core/ui/dialogs/DetailDrawer'
import { Guide, type GuideSection } from '@/core/ui/dialogs/HelpDrawer'
import { Section } from '@/core/ui/layout/SectionCard'
import { Muted } from '@/core/ui/Muted'

interface CampaignEntry {
  title: string
  goal: string
  audience?: string[]
  highlights: string[]
  bestUse?: string
  note?: string
}

export function CampaignGuideDrawer({ onClose }: { onClose: () => void }) {
  const texts = useTexts(campaignGuideTexts)
  const { labels } = texts
  // Makes two to four sections of one entry: goal and highlights always, audience and the closing
  // line only if given. A note takes the place of bestUse, so an entry with both shows just the
  // note.
  const describe = ({ title, goal, audience, highlights, bestUse, note }: CampaignEntry): GuideSection[] => [
    { title, text: `<strong>${labels.goal}</strong> ${goal}` },
    ...(audience ? [{ text: `<strong>${labels.audience}</strong>`, points: audience }] : []),
    { text: `<strong>${labels.highlights}</strong>`, points: highlights },
    ...(bestUse || note ? [{ text: note ?? `<em>${labels.bestUse}</em> ${bestUse}` }] : []),
  ]
  // The title becomes the topic's heading; the remainder is its single section, which would
  // otherwise repeat the title.
  const { title: customizeTitle, ...customize } = texts.customize
  // Titles also serve as React keys below, so no two topics may share one within a language.
  const topics: { title: string; items: GuideSection[] }[] = [
    { title: texts.quickStartTitle, items: [{ steps: texts.quickStartSteps }, { text: texts.quickStartTip }] },
    { title: customizeTitle, items: [customize] },
    { title: texts.primaryTitle, items: texts.primary.flatMap(describe) },
    { title: texts.optionalTitle, items: texts.optional.flatMap(describe) },
    ...texts.topics,
  ]
  return (
    <DetailDrawer
      title={texts.title}
      width={720}
      onClose={onClose}
      actions={
        <Button variant="contained" onClick={onClose}>
          {texts.closeGuide}
        </Button>
      }
    >
      <Typography>{texts.intro}</Typography>
      {topics.map(({ title, items }) => (
        <Section key={title} title={title}>
          <Guide sections={items} />
        </Section>
      ))}
      <Muted variant="caption">{texts.editorTip}</Muted>
    </DetailDrawer>
  )
}
