/*
 * Draws a banner with one backdrop and one text on it. The same stored props go to HeroBanner for
 * size and colors, to BannerBackdrop for the picture and its veils, and to HeroContent for the
 * texts.
 */
import { HeroContent, type HeroTexts } from '../../kit/HeroContent'
import { bannerAlign, picturePosition } from './bannerPlacement'
import { BannerBackdrop, type BannerSettings, BannerText, HeroBanner } from './HeroBanner'

interface Props extends HeroTexts, BannerSettings {
  backgroundUrl?: unknown
  image?: unknown
  backgroundVideo?: unknown
  backgroundPosition?: unknown
  backgroundPositionY?: unknown
  gutterX?: unknown
}

/**
 * backgroundUrl wins over image when both are stored, and any of the three sources makes the
 * banner count as having a picture.
 */
export const HeroSection = (props: Props) => (
  <HeroBanner {...props} hasPicture={Boolean(props.backgroundUrl || props.image || props.backgroundVideo)}>
    <BannerBackdrop
      {...props}
      image={props.backgroundUrl || props.image}
      video={props.backgroundVideo}
      position={picturePosition(props.backgroundPosition, props.backgroundPositionY)}
    />
    <BannerText contentMaxWidth={props.contentMaxWidth} gutterX={props.gutterX}>
      <HeroContent {...props} textAlign={bannerAlign(props.align)} />
    </BannerText>
  </HeroBanner>
)
