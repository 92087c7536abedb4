/*
 * Holds the Chinese texts for a company's default profession. `managersOnly` and `refused` read
 * the same, so a rewording concerns both.
 */
import type { Translation } from '../../section'
import type { professionSettingTexts } from '../en/settings.profession'

export default {
  title: '公司默认行业',
  description: '用于邀请、候选人表单和行业筛选的默认行业。',
  managersOnly: '只有经理可以更改公司默认行业。',
  refused: '只有经理可以更改公司默认行业。',
  label: '默认行业',
  current: '当前默认行业：<strong>{{profession}}</strong>',
  save: '保存默认行业',
  saved: '默认行业已保存。',
  saveFailed: '默认行业保存失败。',
  loadFailed: '无法加载行业设置。',
} satisfies Translation<typeof professionSettingTexts>
