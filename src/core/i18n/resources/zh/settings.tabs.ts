/*
 * Holds the Chinese names of the settings tabs; help texts elsewhere quote some, such as “结账与付款”.
 */
import type { Translation } from '../../section'
import type { settingsTabTexts } from '../en/settings.tabs'

export default {
  settings: '设置',
  workspace: '工作区',
  profession: '行业',
  embed: '嵌入网站',
  reviews: '评价与小费',
  artistVisibility: '员工可见内容',
  clientVideo: '客户视频通话',
  billing: '收款',
  integrations: '集成',
  stripe: 'Stripe 中心',
  checkout: '结账与付款',
} satisfies Translation<typeof settingsTabTexts>
