export const professionalTypesID = {
  MED: 'MEDICO',
  ENF: 'ENFERMEIRO',
  PSICO: 'PSICOLOGO',
  NUTRI: 'NUTRICIONISTA',
  DENT: 'DENTISTA',
  FISIO: 'FISIOTERAPEUTA',
  FONO: 'FONOAUDIOLOGO',
  ASSIS_SOC: 'ASSISTENTE_SOCIAL',
  ORIENT_ACAD: 'ACADEMICO',
} as const;

/**
 * Doctors and nurses need a triage before an immediate consultation. All others ask the patient during
 * the consultation.
 */
export const hasTriage = (typeId?: string) =>
  typeId === professionalTypesID.MED || typeId === professionalTypesID.ENF;

/** The platform's ids of medical specialties. An empty text means that the id is unknown. It matches no id. */
export const specialtiesID = {
  ALERG_IMUNO_PED: 77,
  ANESTESIO: 20,
  CARDIO: 1,
  CIRURG_GERAL: 29,
  CIRURG_PLAST: '',
  CLINICA_GERAL: 2,
  DERMATOLOGIA: 11,
  ENDOCRINO: '',
  GASTROENT: 4,
  GASTROENT_PED: 69,
  GINEC_OBSTET: 6,
  INFECTO_PED: '',
  MASTOLOGIA: 31,
  NEUROCIRURG: 33,
  NEUROLOG: 3,
  NEUROLOG_PED: '',
  OFTALMOLOGIA: 14,
  ORTOPEDIA: '',
  OTORRINO: 15,
  PEDIATRIA: 5,
  PNEUMOLOGIA: 7,
  PSIQUIATRIA: 17,
  UROLOGIA: '',
} as const;
