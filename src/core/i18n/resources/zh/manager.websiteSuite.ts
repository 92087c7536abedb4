/*
 * Provides the Chinese wording for a website tool hub whose tools open in dialogs.
 */
import type { Translation } from '../../section'
import type { websiteSuiteTexts } from '../en/manager.websiteSuite'

/**
 * The label and dialogTitle of a tab are equal here but remain separate entries, so change both
 * when renaming a tool.
 */
export default {
  title: '网站与页面',
  subtitle: '搭建公开网站、管理页面和主题、连接自定义域名并启用模板。',
  hint: '请在上方选择工具。工具会在弹窗中打开，关闭后返回此处。',
  tabs: {
    manager: { label: '网站管理', dialogTitle: '网站管理' },
    editor: { label: '编辑器', dialogTitle: '编辑器' },
    templates: { label: '网站模板', dialogTitle: '网站模板' },
    builder: { label: '可视化建站工具', dialogTitle: '可视化建站工具' },
  },
} satisfies Translation<typeof websiteSuiteTexts>
