/*
 * Supplies the Simplified Chinese title of the theme list and a display name for each theme key.
 */
import type { Translation } from '../../section'
import type { themeTexts } from '../en/landing.themes'

/**
 * Keys identify the themes and stay as they are; the values are free translations that have to
 * remain distinct from one another. That is why close neighbours get different words, such as 石板灰
 * for slate and 石板暮色 for slateDusk, or 冷蓝 for cool and 灰蓝 for cinderBlue.
 */
export default {
  title: '主题',
  names: {
    sunset: '日落',
    emeraldNight: '翡翠之夜',
    dark: '深色',
    cool: '冷蓝',
    navy: '藏青之夜',
    aqua: '水蓝',
    forest: '森林',
    rose: '玫瑰',
    slate: '石板灰',
    gold: '金色',
    sky: '天空',
    lavender: '薰衣草',
    mint: '薄荷',
    coral: '珊瑚',
    crimson: '绯红',
    charcoal: '炭黑',
    coffee: '咖啡',
    sunflower: '向日葵',
    eggplant: '茄紫',
    slateDusk: '石板暮色',
    tealTwilight: '青色暮光',
    cinderBlue: '灰蓝',
    amberSmoke: '琥珀烟',
    plumMist: '梅紫薄雾',
  },
} satisfies Translation<typeof themeTexts>
