/*
 * Russian names for the colour themes, with the title above them.
 */
import type { Translation } from '../../section'
import type { themeTexts } from '../en/landing.themes'

/**
 * The keys identify the themes, so only the values are translated. Adjectives standing alone, such
 * as "Тёмная" and "Малиновая", are feminine to agree with the word "тема"; a new one should follow
 * that, while nouns such as "Лес" keep their own gender.
 */
export default {
  title: 'Темы',
  names: {
    sunset: 'Закат',
    emeraldNight: 'Изумрудная ночь',
    dark: 'Тёмная',
    cool: 'Холодная синяя',
    navy: 'Синяя ночь',
    aqua: 'Аквамарин',
    forest: 'Лес',
    rose: 'Роза',
    slate: 'Сланец',
    gold: 'Золото',
    sky: 'Небо',
    lavender: 'Лаванда',
    mint: 'Мята',
    coral: 'Коралл',
    crimson: 'Малиновая',
    charcoal: 'Уголь',
    coffee: 'Кофе',
    sunflower: 'Подсолнух',
    eggplant: 'Баклажан',
    slateDusk: 'Сланцевые сумерки',
    tealTwilight: 'Бирюзовые сумерки',
    cinderBlue: 'Пепельно-синяя',
    amberSmoke: 'Янтарный дым',
    plumMist: 'Сливовый туман',
  },
} satisfies Translation<typeof themeTexts>
