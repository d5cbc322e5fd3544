import type { TriageSection } from '@/core/api/types';
import type { TriageState } from '@/store/slices/triage';
import { completeContactData } from './contactData';

/** The content of each section, in the form that the platform expects. */
const contents: Record<TriageSection, (triage: TriageState) => object> = {
  DADOS_CADASTRO({ userData }) {
    const { celular, email, endereco, complemento, cep, cidade, ...rest } = completeContactData(userData, {});
    const { bairro, numeroLogradouro, uf } = rest;
    return { celular, email, endereco, complemento, cep, cidade, bairro, numeroLogradouro, uf };
  },

  SINTOMAS: ({ symptoms, strongSymptoms, symptomsIntensity }) => ({
    sintomas: symptoms,
    sintomasEvidentes: strongSymptoms.map(({ descricao }) => descricao),
    // The value is always Portuguese, whatever the patient's language.
    intensidadeSintomas: symptomsIntensity.value?.toUpperCase() ?? '',
  }),

  DOENCAS_CRONICAS_MEDICAMENTOS: ({ illnesses, medications }) => ({
    doencas: illnesses,
    medicamentos: medications.map(({ id, amount }) => ({ medicamentoId: id, dose: amount })),
  }),

  ALERGIAS_MEDICAMENTO: (triage) => ({
    alergiasMedicamentos:
      triage.hasMedicationAllergy.value === 'SIM'
        ? triage.medicationAllergies.map(({ nome, alergia, id, codigoPrincipioAtivo }) => ({
            alergia: nome || alergia,
            codigoPrincipioAtivo: id ?? codigoPrincipioAtivo,
          }))
        : [],
    temAlergiaMedicamentos: triage.hasMedicationAllergy.value?.toUpperCase(),
    temAlergiaContrasteIodo: triage.iodineOrContrastAllergy.value?.toUpperCase(),
    temAlergiaFrutosDoMar: triage.seafoodAllergy.value?.toUpperCase(),
  }),
};

export const contentOf = (section: TriageSection, triage: TriageState) => contents[section](triage);

/** The sections whose content the platform has not accepted yet. */
export function unsavedSections(triage: TriageState): TriageSection[] {
  return (Object.keys(contents) as TriageSection[]).filter((section) => {
    const content = contentOf(section, triage);
    const accepted = triage.accepted[section];
    return accepted === undefined
      ? hasContent(content)
      : JSON.stringify(content) !== JSON.stringify(accepted);
  });
}

const hasContent = (content: object) => Object.values(content).some((value) => value?.length > 0);
