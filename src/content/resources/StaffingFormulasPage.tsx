/*
 * Renders the staffing formulas guide: the shared resource frame draws the common parts from the
 * resource object, and this page adds a grid with one card for each formula group. Titles, items
 * and order come from the group data, while the icons are matched to the groups here by key.
 */
import FactCheck from '@mui/icons-material/FactCheck'
import Groups from '@mui/icons-material/Groups'
import Insights from '@mui/icons-material/Insights'
import Payments from '@mui/icons-material/Payments'
import { BulletList } from '@/marketing/shared/BulletList'
import { CardGrid } from '@/marketing/shared/blocks/CardGrid'
import { IconTile } from '@/marketing/shared/blocks/IconTile'
import { MarketingCard } from '@/marketing/shared/blocks/MarketingCard'
import { TitledSection } from '@/marketing/shared/TitledSection'
import { ResourcePage } from './ResourcePage'
import { staffingFormulaGroups, staffingFormulas } from './staffingFormulas'

/**
 * The keys must match those in staffingFormulaGroups. That array is declared as const, so its keys
 * are literal types, and under strict checking a new group without an icon here fails to compile
 * instead of showing an empty tile.
 */
const groupIcons = { coverage: <Groups />, cost: <Payments />, compliance: <FactCheck />, agencies: <Insights /> }

/**
 * Four groups in two columns make two rows from the md breakpoint up. The group key is also the
 * React key, so it has to be unique.
 */
export const StaffingFormulasPage = () => (
  <ResourcePage resource={staffingFormulas}>
    <TitledSection title="What is included">
      <CardGrid columns={{ md: 2 }}>
        {staffingFormulaGroups.map(({ key, title, items }) => (
          <MarketingCard key={key} icon={<IconTile>{groupIcons[key]}</IconTile>} title={title}>
            <BulletList items={items} />
          </MarketingCard>
        ))}
      </CardGrid>
    </TitledSection>
  </ResourcePage>
)
