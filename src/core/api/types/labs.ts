/** The state of the patient's connection to the laboratories. "EMPTY": none is connected yet. */
export type LabIntegrationStatus = 'EMPTY' | 'HOLDING' | 'ERROR' | 'UNAUTHORIZED' | 'SUCCESS';

export type PartnerLab = { code: string; name: string };

export type LabExam = {
  code: string;
  /** The name of the laboratory. Its spelling varies. */
  laboratorioExame?: string;
  descricaoExame?: string;
  /** "yyyy-MM-ddTHH:mm:ss" in the laboratory's time zone. */
  dataHoraExame?: string;
  pathS3DownloadFile?: string;
};
