/*
 * Renders four sections of the website builder page: capabilities, industries, launch steps and
 * FAQ. The components take no props and keep no state; their lists come from the page data module,
 * and their headings are mostly written here. Changing a list therefore changes its section
 * without touching the markup, except where a heading states a count.
 */
import HelpOutlineOutlined from '@mui/icons-material/HelpOutlineOutlined'
import Divider from '@mui/material/Divider'
import MuiLink from '@mui/material/Link'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { Link } from 'react-router'
import { TaggedText } from '@/core/i18n/TaggedText'
import { PictureRow } from '../landing/TextColumn'
import { TintedPanel } from '../landing/TintedPanel'
import { CheckListItem, PlainList } from '../shared/blocks/CheckListItem'
import { Columns } from '../shared/blocks/Columns'
import { FaqList } from '../shared/blocks/FaqList'
import { IconTile } from '../shared/blocks/IconTile'
import { cardTitleLook } from '../shared/blocks/looks'
import { MarketingSection } from '../shared/blocks/MarketingSection'
import { productPicture } from '../shared/blocks/productPictures'
import { BodyText, SectionHeader } from '../shared/blocks/SectionHeader'
import { Tag } from '../shared/blocks/Tag'
import {
  websiteBuilderCapabilities,
  websiteBuilderFaq,
  websiteBuilderLaunchSteps,
  websiteBuilderQuickLinks,
  websiteBuilderVerticals,
} from './websiteBuilderPageData'

/**
 * The outer array gives the columns and the inner one the entries of a column, with a divider
 * between neighbours. A column has no name of its own, so its index is the key, which is fine
 * while the list is fixed. The texts contain strong tags; passed as bare strings, React would
 * print those tags as characters.
 */
export const BuilderCapabilities = () => (
  <MarketingSection tone="paper">
    <Columns align="start">
      {websiteBuilderCapabilities.map((column, index) => (
        <Stack key={index} divider={<Divider />} sx={{ gap: 3.5 }}>
          {column.map(({ title, text }) => (
            <SectionHeader key={title} title={title} subtitle={<TaggedText text={text} />} align="start" small />
          ))}
        </Stack>
      ))}
    </Columns>
  </MarketingSection>
)

const industries = {
  overline: 'Industries we serve',
  title: 'For businesses that run on appointments',
  body: 'Whatever you offer, the site leads visitors to a time that they can book.',
  links: websiteBuilderQuickLinks,
}

/**
 * From the sm breakpoint up the links stand in two equal columns, so six verticals fill three
 * rows. Rendering MuiLink as the router's Link keeps the MUI look while a click changes the route
 * without reloading the page.
 */
export const BuilderIndustries = () => (
  <PictureRow block={industries} image={productPicture('site-templates', 'A website template on a laptop and a phone')}>
    <PlainList sx={{ gridTemplateColumns: { sm: '1fr 1fr' } }}>
      {websiteBuilderVerticals.map(({ label, href }) => (
        <CheckListItem
          key={href}
          text={
            <>
              <MuiLink component={Link} to={href} underline="hover" sx={{ color: 'primary.text', fontWeight: 600 }}>
                {label}
              </MuiLink>
              <Typography sx={{ fontSize: '0.8125rem' }}>Booking and payments built in</Typography>
            </>
          }
        />
      ))}
    </PlainList>
  </PictureRow>
)

/**
 * The list is a real ol, so its order reaches assistive technology. Stack lays each li out as a
 * flex row, which removes the browser's own marker, and IconTile shows the number instead: "Pick a
 * template" has index 1 and gets 2, the same as its position in the HowTo schema.
 */
export const BuilderSteps = () => (
  <MarketingSection>
    <TintedPanel>
      <Columns ratio={[2, 3]} align="start">
        <SectionHeader
          eyebrow="How it works"
          title="Online in five steps"
          subtitle="Do them in one sitting, or come back to your draft when you have time."
          align="start"
          small
        />
        <Stack component="ol" sx={{ gap: 3, m: 0, p: 0 }}>
          {websiteBuilderLaunchSteps.map(({ title, text }, index) => (
            <Stack key={title} component="li" direction="row" sx={{ gap: 2 }}>
              <IconTile filled round size={44}>
                {index + 1}
              </IconTile>
              <div>
                <Typography component="h3" sx={cardTitleLook}>
                  {title}
                </Typography>
                <BodyText small>{text}</BodyText>
              </div>
            </Stack>
          ))}
        </Stack>
      </Columns>
    </TintedPanel>
  </MarketingSection>
)

/**
 * The icon and label are passed as an element in the eyebrow, where BuilderSteps passes a plain
 * string.
 */
export const BuilderFaq = () => (
  <MarketingSection compact>
    <Columns ratio={[5, 7]} align="start">
      <SectionHeader
        eyebrow={<Tag icon={<HelpOutlineOutlined />}>Website Builder FAQs</Tag>}
        title="Frequently asked questions"
        subtitle="What owners want to know before they start."
        align="start"
        small
      />
      <FaqList entries={websiteBuilderFaq} />
    </Columns>
  </MarketingSection>
)
