/*
 * Puts together the landing page of the website builder: metadata, hero, card sections, text
 * sections and a closing call to action. The page itself keeps no state and takes no props; its
 * wording comes mostly from the page data and from the sections, which it only sets in order.
 * Everything, the metadata included, is wrapped in EnglishOnly.
 */
import FormatListNumbered from '@mui/icons-material/FormatListNumbered'
import LockOutlined from '@mui/icons-material/LockOutlined'
import SupportAgentOutlined from '@mui/icons-material/SupportAgentOutlined'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { LandingClosing } from '../landing/LandingClosing'
import { LandingHero } from '../landing/LandingHero'
import { EnglishOnly } from '../shared/blocks/EnglishOnly'
import { ExampleMark } from '../shared/blocks/ExampleMark'
import { PageMeta } from '../shared/blocks/PageMeta'
import { ProductPicture } from '../shared/blocks/ProductPicture'
import { productPicture } from '../shared/blocks/productPictures'
import { Tag } from '../shared/blocks/Tag'
import { BuilderFeatures, BuilderOffers, BuilderResources } from './websiteBuilderCards'
import { websiteBuilderMeta, websiteBuilderSchema } from './websiteBuilderMeta'
import { websiteBuilderClosing, websiteBuilderHero, websiteBuilderQuote } from './websiteBuilderPageData'
import { BuilderCapabilities, BuilderFaq, BuilderIndustries, BuilderSteps } from './websiteBuilderSections'

/**
 * Built once when the module loads, since nothing in it depends on a render. Its `src` and `alt`
 * are spread into ProductPicture below.
 */
const heroPicture = productPicture('site-builder', 'The website builder with a page and its list of sections')

export const WebsiteBuilderLandingPage = () => (
  <EnglishOnly>
    <PageMeta {...websiteBuilderMeta} schema={websiteBuilderSchema} />
    <LandingHero hero={websiteBuilderHero} media={<ProductPicture {...heroPicture} eager />}>
      <ExampleQuote />
    </LandingHero>
    <BuilderFeatures />
    <BuilderOffers />
    <BuilderResources />
    <BuilderCapabilities />
    <BuilderIndustries />
    <BuilderSteps />
    <BuilderFaq />
    <LandingClosing cta={websiteBuilderClosing}>
      <Tag icon={<FormatListNumbered />}>How-to guide included</Tag>
      <Tag icon={<LockOutlined />}>Free hosting & SSL</Tag>
      <Tag icon={<SupportAgentOutlined />}>Live onboarding support</Tag>
    </LandingClosing>
  </EnglishOnly>
)

/**
 * The hero's extra content: a quote beside a small picture, with ExampleMark directly under the
 * words so that the two stay together. The empty alt makes screen readers pass over the picture,
 * which is mere decoration. The page above can use this constant before its definition, because it
 * is read only when the page renders.
 */
const ExampleQuote = () => (
  <Stack direction="row" sx={{ alignItems: 'center', gap: 2, mt: 1 }}>
    <img src="/images/product/shopfront.svg" alt="" width={80} height={80} style={{ borderRadius: 14 }} />
    <Stack sx={{ gap: 1 }}>
      <Typography component="blockquote" variant="body2">
        “{websiteBuilderQuote}”
      </Typography>
      <ExampleMark />
    </Stack>
  </Stack>
)
