/*
 * Draws small sketches of a header mode and a footer look from bars and strips, using nothing but
 * the preset's values.
 */
import type { HeaderModePreset } from '@/builder/shared/presets'
import { Bar, LogoBar, MenuBars, Sketch, Strip } from '../style_parts/sketch'
import type { FooterStylePreset } from './footerStylePresets'

export function HeaderModePreview({ preset: { values } }: { preset: HeaderModePreset }) {
  // The strip turns see-through only when the header both overlays the hero and is transparent on
  // top. The blur needs just `transparent_on_top`, so a mode with that flag alone gets a blurred
  // but opaque strip.
  const isSeeThrough = values.overlay_hero && values.transparent_on_top
  return (
    <Sketch background="linear-gradient(180deg, #eef2f7 0%, #ffffff 100%)">
      <Strip
        height={22}
        justifyContent="center"
        color="#334155"
        background={isSeeThrough ? 'rgba(255,255,255,0.18)' : '#f5f5f5'}
        backdropFilter={values.transparent_on_top ? 'blur(6px)' : undefined}
      >
        <Bar width={22} height={7} opacity={0.8} />
        {values.scroll_cta_enabled ? <Bar width={34} height={10} marginInlineStart="auto" /> : <MenuBars />}
      </Strip>
      <Strip height={26} background={values.scrolled_shadow ? 'rgba(15,23,42,0.08)' : 'rgba(148,163,184,0.08)'}>
        <Bar width="100%" height={8} color="#ffffff" />
      </Strip>
    </Sketch>
  )
}

/**
 * An empty background or text color falls back to a dark strip with white text. An empty link
 * color becomes undefined, so `MenuBars` is given no color at all.
 */
export function FooterStylePreview({ preset: { values } }: { preset: FooterStylePreset }) {
  return (
    <Sketch>
      <Strip minHeight={44} background={values.bg || '#0f172a'} color={values.text_color || '#fff'}>
        <LogoBar />
        <MenuBars color={values.link_color || undefined} />
      </Strip>
    </Sketch>
  )
}
