/*
 * Labels the editable properties of website builder blocks in Russian. The page style block has
 * the longest list, from background and fonts to cards and buttons, while smaller groups cover the
 * booking bar, pricing table and testimonials. Shared layout labels and the generic buttons for
 * adding list entries are kept apart from the blocks.
 */
import type { Translation } from '../../section'
import type { schemaTexts } from '../en/manager.visualBuilder.schemas'

/**
 * The suffix in brackets tells the user what to type: px fields take a size in pixels, while CSS
 * fields take a CSS value such as a colour or a shadow. Dropping it would hide that difference,
 * because «Тень карточек» alone doesn't suggest a syntax. In pricingTable and testimonials, the
 * list titles plans and items stand beside fields, not inside it.
 */
export default {
  pageStyle: {
    note: 'Совет: оставьте этот блок первым. Он задаёт цвет или изображение фона всей страницы, при желании с затемнением.',
    fields: {
      backgroundImage: 'Фоновое изображение',
      overlayColor: 'Цвет затемнения',
      backgroundColor: 'Цвет фона',
      backgroundRepeat: 'Повтор',
      backgroundSize: 'Размер',
      backgroundPosition: 'Положение',
      backgroundAttachment: 'Закрепление',
      headingColor: 'Цвет заголовков',
      bodyColor: 'Цвет текста',
      linkColor: 'Цвет ссылок и значков соцсетей',
      headingFont: 'Шрифт заголовков (необязательно)',
      bodyFont: 'Шрифт текста (необязательно)',
      heroHeadingShadow: 'Тень заголовка обложки (CSS)',
      cardBg: 'Фон карточек (цвет CSS или rgba())',
      cardRadius: 'Скругление карточек (px)',
      cardBlur: 'Размытие карточек (px)',
      cardShadow: 'Тень карточек (CSS)',
      btnBg: 'Фон кнопок (CSS)',
      btnColor: 'Цвет текста кнопок (CSS)',
      btnRadius: 'Скругление кнопок (px)',
    },
  },
  shared: {
    contentAlignment: 'Выравнивание',
    innerContentMaxWidth: 'Макс. ширина содержимого',
    innerGutter: 'Внутренний отступ (px)',
    maxWidth: 'Наибольшая ширина',
  },
  bookingCtaBar: { fields: { buttonText: 'Текст кнопки', buttonLink: 'Ссылка кнопки', text: 'Текст' } },
  pricingTable: { fields: { ctaText: 'Текст кнопки', ctaLink: 'Ссылка кнопки' }, plans: 'Тарифы' },
  testimonials: { fields: { title: 'Заголовок' }, items: 'Отзывы' },
  array: { addValue: 'Добавить', addItem: 'Добавить элемент' },
} satisfies Translation<typeof schemaTexts>
