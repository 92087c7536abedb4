/*
 * Provides the Chinese labels for the property forms of builder blocks, such as page style,
 * pricing table and testimonials, along with shared layout fields.
 */
import type { Translation } from '../../section'
import type { schemaTexts } from '../en/manager.visualBuilder.schemas'

/**
 * Field keys match property names and stay in English. The bracketed units tell the user what to
 * type: px fields such as cardRadius expect a length in pixels, while CSS fields such as
 * cardShadow expect a CSS value, so keep those hints when shortening labels.
 */
export default {
  pageStyle: {
    note: '提示：请将此版块置于首位。它用于设置整页的背景颜色或图片，并可添加遮罩。',
    fields: {
      backgroundImage: '背景图片',
      overlayColor: '遮罩颜色',
      backgroundColor: '背景颜色',
      backgroundRepeat: '平铺',
      backgroundSize: '大小',
      backgroundPosition: '位置',
      backgroundAttachment: '滚动方式',
      headingColor: '标题颜色',
      bodyColor: '正文颜色',
      linkColor: '链接颜色（含社交图标）',
      headingFont: '标题字体（可选）',
      bodyFont: '正文字体（可选）',
      heroHeadingShadow: '首屏标题文字阴影（CSS）',
      cardBg: '卡片背景（CSS 颜色或 rgba()）',
      cardRadius: '卡片圆角（px）',
      cardBlur: '卡片模糊（px）',
      cardShadow: '卡片阴影（CSS）',
      btnBg: '按钮背景（CSS）',
      btnColor: '按钮文字颜色（CSS）',
      btnRadius: '按钮圆角（px）',
    },
  },
  shared: {
    contentAlignment: '内容对齐',
    innerContentMaxWidth: '内容最大宽度',
    innerGutter: '内边距（px）',
    maxWidth: '最大宽度',
  },
  bookingCtaBar: { fields: { buttonText: '按钮文字', buttonLink: '按钮链接', text: '文字' } },
  pricingTable: { fields: { ctaText: '行动按钮文字', ctaLink: '行动按钮链接' }, plans: '方案' },
  testimonials: { fields: { title: '标题' }, items: '客户评价' },
  array: { addValue: '添加', addItem: '添加条目' },
} satisfies Translation<typeof schemaTexts>
