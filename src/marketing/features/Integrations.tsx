/*
 * Shows the automation picture beside a heading, a list of integration points and two small cards
 * for payments and compliance. The points are drawn in the order of integrationPointKeys and their
 * words are looked up by key, so the order does not depend on the texts. The accent colors the
 * round icon tiles and changes with the page's active capability.
 */
import BoltOutlined from '@mui/icons-material/BoltOutlined'
import VerifiedOutlined from '@mui/icons-material/VerifiedOutlined'
import Stack from '@mui/material/Stack'
import { CardGrid } from '../shared/blocks/CardGrid'
import { CheckListItem, PlainList } from '../shared/blocks/CheckListItem'
import { Columns } from '../shared/blocks/Columns'
import { IconTile } from '../shared/blocks/IconTile'
import { MarketingCard } from '../shared/blocks/MarketingCard'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import { ProductPicture } from '../shared/blocks/ProductPicture'
import { productPicture } from '../shared/blocks/productPictures'
import { Reveal, type RevealPreset } from '../shared/blocks/Reveal'
import { BodyText, SectionHeader } from '../shared/blocks/SectionHeader'
import { type FeaturesTexts, integrationPointKeys } from './featuresPageData'

/**
 * The starting transform puts the picture 32 pixels left of its place. Kept outside the component,
 * so that a change of accent, which renders it again, passes the same object.
 */
const slideIn: RevealPreset = { from: 'translateX(-32px)', seconds: 0.6, amount: 0.4 }

/**
 * Both cards take exactly two items from their texts: the first gets the list's default mark, the
 * second the verified icon. A third item would not appear without a change here. Block titles
 * serve as React keys, so the two must differ.
 */
export const Integrations = ({ texts, accent }: { texts: FeaturesTexts['integrations']; accent: string }) => (
  <MarketingSection>
    <Columns>
      <Reveal preset={slideIn}>
        <ProductPicture {...productPicture('automation-journey', texts.mediaAlt)} />
      </Reveal>
      <Stack sx={{ gap: 3 }}>
        <SectionHeader title={texts.title} subtitle={texts.subtitle} align="start" />
        <PlainList>
          {integrationPointKeys.map((key) => (
            <Stack key={key} component="li" direction="row" sx={{ alignItems: 'center', gap: 1.5 }}>
              <IconTile round size={36} color={accent}>
                <BoltOutlined fontSize="small" />
              </IconTile>
              <BodyText small>{texts.points[key]}</BodyText>
            </Stack>
          ))}
        </PlainList>
        <CardGrid columns={{ sm: 2 }}>
          {[texts.blocks.payments, texts.blocks.compliance].map(({ title, items: [first, second] }) => (
            <MarketingCard key={title} title={title} sx={{ p: { xs: 2.5, md: 2.5 } }}>
              <PlainList>
                <CheckListItem text={first} />
                <CheckListItem text={second} icon={<VerifiedOutlined />} />
              </PlainList>
            </MarketingCard>
          ))}
        </CardGrid>
      </Stack>
    </Columns>
  </MarketingSection>
)
