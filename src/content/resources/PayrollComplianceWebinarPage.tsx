/*
 * Renders the payroll webinar page by handing its resource object to the shared resource frame and
 * passing two cards as children: the topics as a bullet list and the audience as tags. The frame
 * draws the hero, introduction, prose cards, FAQ and closing band from the same object, so only
 * what is particular to this page is laid out here.
 */
import Groups from '@mui/icons-material/Groups'
import Schedule from '@mui/icons-material/Schedule'
import School from '@mui/icons-material/School'
import Box from '@mui/material/Box'
import Stack from '@mui/material/Stack'
import { BulletList } from '@/marketing/shared/BulletList'
import { IconTile } from '@/marketing/shared/blocks/IconTile'
import { MarketingCard } from '@/marketing/shared/blocks/MarketingCard'
import { BodyText } from '@/marketing/shared/blocks/SectionHeader'
import { Tag } from '@/marketing/shared/blocks/Tag'
import { payrollComplianceWebinar, webinarAudience, webinarTopics } from './payrollComplianceWebinar'
import { ResourcePage } from './ResourcePage'

/**
 * Built once when the module loads and reused on every render, which is fine because React
 * elements are immutable and these take no props from the page.
 */
const icons = {
  topics: (
    <IconTile>
      <School />
    </IconTile>
  ),
  audience: (
    <IconTile>
      <Groups />
    </IconTile>
  ),
}

/**
 * The grid sets columns only from the md breakpoint up, where 7fr and 5fr give the topics 7/12 of
 * the width left after the gap; below it the cards stack in one column. Each audience string
 * doubles as its React key, so the entries must differ from one another. The session length is
 * typed here and not in the resource data, so a new running time is changed in this component.
 */
export const PayrollComplianceWebinarPage = () => (
  <ResourcePage resource={payrollComplianceWebinar}>
    <Box sx={{ display: 'grid', gridTemplateColumns: { md: '7fr 5fr' }, gap: 3 }}>
      <MarketingCard level="h2" icon={icons.topics} title="What you will learn">
        <BulletList items={webinarTopics} />
      </MarketingCard>
      <MarketingCard level="h2" icon={icons.audience} title="Who it is for">
        {webinarAudience.map((audience) => (
          <Tag key={audience}>{audience}</Tag>
        ))}
        <Stack direction="row" sx={{ alignItems: 'center', gap: 1 }}>
          <Schedule color="action" />
          <BodyText small>25-minute session + live workflow tour</BodyText>
        </Stack>
      </MarketingCard>
    </Box>
  </ResourcePage>
)
