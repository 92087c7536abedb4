/*
 * Provides the Chinese wording for a website editor, covering the theme, publishing, restore
 * points, the domain, the menu and pages. Several groups pair a success text with a failure text,
 * so the outcome of a request decides which is shown.
 */
import type { Translation } from '../../section'
import type { websiteEditorTexts } from '../en/management.website.editor'

/**
 * A restore point called 春季 turns restoreQuestion into 恢复到“春季”？. The pages slot in restored stands
 * alone in its brackets without a measure word, so the value passed in has to read as a complete
 * phrase. The limit of 20 is plain text: editing it changes the sentence, not the number kept.
 */
export default {
  title: '网站编辑器',
  loadFailed: '网站数据加载失败',
  loaded: '网站数据已加载',
  company: { label: '公司编号', helperText: '根据您的登录自动识别，必要时可修改' },
  address: '您的公开网址以网址标识结尾，网址标识见“公司资料”。',
  more: {
    title: '需要模板或更多编辑功能？',
    templates: '浏览模板',
    builder: '打开可视化建站工具',
    manager: '网站管理',
  },
  theme: {
    title: '主题与发布',
    saved: '主题已保存',
    saveFailed: '主题保存失败',
    unpublish: '取消发布',
    unpublished: '网站已取消发布',
    publishFailed: '发布状态更改失败',
  },
  checkpoints: {
    title: '还原点',
    description: '大幅修改前请先保存还原点，系统不会自动保存。最多保留最近 20 个。',
    saved: '还原点已保存',
    saveFailed: '还原点保存失败',
    restoreQuestion: '恢复到“{{name}}”？',
    replacesDraft: '当前草稿中的页面会被替换。',
    restored: '网站已恢复（{{pages}}）。',
    restoreFailed: '网站恢复失败',
    deleteQuestion: '删除还原点“{{name}}”？',
    deleted: '还原点已删除',
    deleteFailed: '还原点删除失败',
  },
  domain: {
    label: '域名（例如 www.example.com）',
    verify: '验证',
    saved: '域名已保存。请更新 DNS，然后点击“验证”。',
    saveFailed: '域名保存失败',
    verifyFailed: '域名验证失败',
    connected: '域名已连接 ✅',
    notConnected: '域名尚未连接。',
    result: '验证结果',
  },
  navigation: { title: '网站菜单（服务与评价）', saved: '菜单设置已保存', saveFailed: '菜单设置保存失败' },
  pages: {
    save: '保存页面',
    createFailed: '页面创建失败。',
    loading: '正在加载页面',
    helpers: {
      seoKeywords: '此页面的关键词，以英文逗号分隔。',
      canonicalPath: '以 /contact 或 ?page=slug 开头',
      contentJson: '请保持 JSON 格式正确。用可视化建站工具编辑版块更方便。',
    },
  },
} satisfies Translation<typeof websiteEditorTexts>
