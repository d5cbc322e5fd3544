/** The few words that the package says by itself, most of them to screen readers. */
export const texts = {
  close: 'Fechar',
  back: 'Voltar',
  progress: 'Progresso',
  rating: 'Avaliação',
  loading: 'Carregando',
  online: 'Online',
  offline: 'Offline',
  ok: 'OK',
  menu: 'Menu',
  explanation: 'Mais informações',
  confirm: 'Confirmar',
  remove: 'Remover',
  showPassword: 'Mostrar senha',
  hidePassword: 'Ocultar senha',
  required: 'Este campo é obrigatório',
  weak: 'Fraca',
  medium: 'Regular',
  strong: 'Forte',
  select: 'Selecione',
};

/** The host app gives them in the language of the person who uses it. */
export function setTexts(words: Partial<typeof texts>) {
  Object.assign(texts, words);
}
