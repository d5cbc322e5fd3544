/** How far the patient's account at the laboratories is connected; "EMPTY": she has connected none yet. */
export type LabIntegrationStatus = 'EMPTY' | 'HOLDING' | 'ERROR' | 'UNAUTHORIZED' | 'SUCCESS';

export type PartnerLab = { code: string; name: string };

export type LabExam = {
  code: string;
  /** The laboratory's name, in a spelling of its own. */
  laboratorioExame?: string;
  descricaoExame?: string;
  /** "yyyy-MM-ddTHH:mm:ss", where the laboratory is. */
  dataHoraExame?: string;
  pathS3DownloadFile?: string;
};
