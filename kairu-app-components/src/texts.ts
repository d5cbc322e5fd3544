/** The package's own texts, most of them for screen readers. */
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

/** The app sets the texts in the patient's language. */
export function setTexts(words: Partial<typeof texts>) {
  Object.assign(texts, words);
}
