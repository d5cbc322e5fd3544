/** The few words that the package brings itself. */
export const texts = {
  close: 'Fechar',
  back: 'Voltar',
  progress: 'Progresso',
  rating: 'Avaliação',
  loading: 'Carregando',
  ok: 'OK',
};
