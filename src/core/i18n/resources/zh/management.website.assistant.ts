/*
 * Supplies the Chinese wording for a website chat assistant's settings form, from load and save
 * messages to field labels and sample questions.
 */
import type { Translation } from '../../section'
import type { chatbotTexts } from '../en/management.website.assistant'

/**
 * Names in double braces are slots filled at display time and must keep their spelling: with
 * length 120 and max 500 the counter reads "120/500 个字符". The satisfies clause makes the compiler
 * check these keys against the shape derived from chatbotTexts.
 */
export default {
  title: '聊天助手',
  description: '设置在公开网站上回答访客问题的助手。',
  loadFailed: '聊天助手设置加载失败',
  save: '保存聊天助手设置',
  saving: '正在保存…',
  saved: '聊天助手设置已保存',
  saveFailed: '聊天助手设置保存失败',
  enabled: '在网站上启用聊天助手',
  fields: {
    name: { label: '助手名称', placeholder: 'Acme 工作室助手' },
    greeting: { label: '欢迎语', placeholder: '我可以解答预约、服务和规定方面的问题。' },
    primaryLabel: { label: '主按钮文字', placeholder: '立即预约' },
    primaryLink: { label: '主按钮链接', placeholder: '/book' },
    secondaryLabel: { label: '次按钮文字', placeholder: '查看服务' },
    secondaryLink: { label: '次按钮链接', placeholder: '/services' },
    knowledge: { label: '商家信息', placeholder: '介绍您的商家、服务、营业时间、规定和常见问题。' },
  },
  quickReplies: '快捷提问（每行一个，最多 {{max}} 个）',
  sampleReplies: ['介绍一下你们', '你们有哪些服务？', '怎么预约？'],
  length: '{{length}}/{{max}} 个字符',
  updated: '上次更新：{{time}}',
} satisfies Translation<typeof chatbotTexts>
