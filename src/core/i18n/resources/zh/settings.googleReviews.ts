/*
 * Holds the Chinese texts for the link to a business's Google reviews and for the switches that
 * show it to visitors. `cards` is keyed by setting names such as `google_review_cta_enabled`,
 * which must not be translated.
 */
import type { Translation } from '../../section'
import type { googleReviewTexts } from '../en/settings.googleReviews'

export default {
  title: 'Google 评价',
  configured: '已设置',
  notConfigured: '未设置',
  open: '打开链接',
  openHelp: '无需 Google API，直接打开您在 Google 上的评价页面。',
  link: {
    label: 'Google 评价链接',
    about: '评价链接',
    help: '粘贴 Google 商家资料中的评价链接。访客和客户可以通过它在 Google 上公开评价。',
  },
  cards: {
    google_review_cta_enabled: {
      label: '在网站上显示 Google 评价按钮',
      help: '填写评价链接后，网站页面上会显示一张可关闭的小卡片，邀请访客评价。',
    },
    google_review_page_cta_enabled: {
      label: '在评价页显示 Google 评价卡片',
      help: '填写评价链接后，Google 评价卡片会显示在 Korvanta 评价的上方。',
    },
  },
  button: { label: 'Google 评价按钮文字', about: '按钮文字', help: '默认：{{text}}' },
} satisfies Translation<typeof googleReviewTexts>
