/*
 * Describes the visual builder's design presets in Chinese, grouped into packs, themes, buttons,
 * headers and footers. The preset's identifier is the key, so its description can be looked up
 * directly within its group.
 */
import type { Translation } from '../../section'
import type { presetTexts } from '../en/manager.visualBuilder.presets'

/**
 * Keys are identifiers and must not be translated or respelled; those with a hyphen need quotes,
 * while pill does not. The singular header and button entries are templates rather than presets: a
 * name of 经典 gives 页眉：经典.
 */
export default {
  packs: {
    'medspa-beauty': '腮红色调，首屏透明页眉，柔和圆角按钮。',
    'luxury-boutique': '香槟色调，搭配高级感的矩形按钮。',
    'wellness-spa': '鼠尾草与苔藓绿，柔和立体的页眉。',
    'medical-aesthetic': '清爽蓝色，搭配端正的纯色页眉。',
    'premium-noir': '深色奢华配色，紧凑页眉带行动按钮。',
    'minimal-corporate': '浅色中性配色，简洁页眉与利落按钮。',
    'editorial-beauty': '莓果色调，搭配柔和的高级按钮。',
    'lifestyle-service': '温暖日落色调，亲切现代的首屏页眉。',
  },
  themes: {
    'blush-spa': '象牙、腮红与玫瑰色，适合美容与美发品牌。',
    'champagne-luxe': '温暖象牙与香槟色，点缀高级中性色。',
    'forest-calm': '鼠尾草与苔藓绿，适合养生与按摩品牌。',
    'ocean-clean': '柔白、雾蓝与青色，适合医美品牌。',
    'modern-noir': '炭灰与暖金，适合高端品牌。',
    'soft-minimal': '中性白与石色，适合简洁的企业网站。',
    'berry-editorial': '莓果、腮红与梅子色，适合精品美妆与生活方式品牌。',
    'sunset-glow': '蜜桃、沙色与珊瑚色，适合生活服务品牌。',
  },
  buttons: {
    'soft-rounded': '亲切的圆角按钮，适合美容与养生网站。',
    'luxury-rectangle': '线条利落的高级按钮，圆角克制。',
    pill: '全圆角胶囊按钮，风格柔和。',
    'sharp-minimal': '小圆角按钮，适合企业与法律网站。',
  },
  headers: {
    'classic-solid': '传统纯色页眉，不覆盖首屏。',
    'transparent-hero': '页眉覆盖首屏，滚动后变为纯色。',
    'compact-cta': '页眉覆盖首屏，滚动后收起并显示行动按钮。',
    'minimal-solid': '始终为纯色的固定页眉，滚动后有淡阴影。',
  },
  footers: {
    'soft-medspa': '轻盈的腮红色页脚，文字柔和。',
    'minimal-light': '干净的浅色页脚，适合现代品牌。',
    'editorial-dark': '高对比深色页脚，适合高端网站。',
    'corporate-dense': '条理分明的深色页脚，对比适中。',
  },
  header: '页眉：{{name}}',
  button: '按钮：{{name}}',
} satisfies Translation<typeof presetTexts>
