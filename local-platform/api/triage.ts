import type { PlatformFile, TriageSection } from '@/core/api/types';
import { fieldsOf } from '../http';
import { ownState } from '../ownState';
import { newToken } from '../sessions';
import type { Patient } from '../world';
import { forPatients, ok, refuse } from './answers';
import { symptoms } from './health';

type Section = TriageSection | 'NPS_TRIAGEM';
type Fields = Record<string, unknown>;

type Triage = {
  type: string;
  /** The latest content of each section. */
  sections: Partial<Record<Section, Fields>>;
  files: Map<string, PlatformFile & { tipoAnexo: string; date?: string }>;
};

/** The patient's triages (reports before a consultation), by id. */
export const triagesOf = ownState((_: Patient) => new Map<string, Triage>());

const fileKinds = ['Exame', 'Foto', 'Planilha', 'Receita médica', 'Outros', 'Documento'];
const extensions = ['pdf', 'docx', 'doc', 'xls', 'xlsx', 'jpg', 'jpeg', 'png'];
/** In bytes: 7 MB. */
const largestFile = 7 * 1_048_576;

const unknownTriage = 'Não encontramos esta triagem.';

const listOf = (value: unknown) => (Array.isArray(value) ? value.map(fieldsOf) : []);
const allergyAnswers = ['', undefined, 'SIM', 'NAO', 'NAO_SEI'];

/** The field of the request that contains each section, and the check of its content. */
const sections: Record<Section, [field: string, isValid: (content: Fields) => boolean]> = {
  DADOS_CADASTRO: ['dadosPessoaisTriagem', ({ celular, email }) => [celular, email].every(isText)],
  SINTOMAS: [
    'sintomaTriagem',
    ({ sintomas, intensidadeSintomas }) =>
      listOf(sintomas).every(({ id }) => symptoms.some((symptom) => symptom.id === id)) &&
      ['', 'LEVE', 'MODERADA', 'GRAVE'].includes(String(intensidadeSintomas)),
  ],
  DOENCAS_CRONICAS_MEDICAMENTOS: [
    'doencaMedicamentoTriagem',
    ({ medicamentos }) => listOf(medicamentos).every(({ medicamentoId, dose }) => medicamentoId && dose),
  ],
  ALERGIAS_MEDICAMENTO: [
    'alergiaTriagem',
    (content) =>
      [content.temAlergiaMedicamentos, content.temAlergiaContrasteIodo, content.temAlergiaFrutosDoMar].every(
        (answer) => allergyAnswers.includes(answer as string),
      ),
  ],
  NPS_TRIAGEM: ['npsTriagem', ({ nota }) => [1, 2, 3, 4, 5].includes(Number(nota))],
};

const isText = (value: unknown) => typeof value === 'string';

export const routes = forPatients({
  'GET P/util/sintoma/listar/:type': () => ok(symptoms),

  'POST P/triagem/:type': ({ patient, params: { type = '' } }) => {
    if (!/^[A-Z_]+$/.test(type)) return refuse(400, 'Escolha o tipo de profissional.');
    const id = newToken();
    triagesOf(patient).set(id, { type, sections: {}, files: new Map() });
    return ok({ id });
  },

  'PUT P/triagem/:triage': ({ patient, params, body }) => {
    const triage = triagesOf(patient).get(params.triage ?? '');
    if (!triage) return refuse(404, unknownTriage);
    const name = String(fieldsOf(body).etapaTriagem) as Section;
    const [field, isValid] = sections[name] ?? [];
    const content = fieldsOf(fieldsOf(body)[field ?? '']);
    if (!isValid?.(content)) return refuse(400, 'Não foi possível salvar esta parte da triagem.');
    triage.sections[name] = content;
    return ok(null);
  },

  'POST P/triagem/upload-anexo/:triage': ({ patient, params, body }, platform) => {
    const triage = triagesOf(patient).get(params.triage ?? '');
    if (!triage) return refuse(404, unknownTriage);
    const { idAnexo, conteudoBase64, legenda, nomeExtensao, tipoAnexo, date } = fieldsOf(body);
    if (!idAnexo || !conteudoBase64 || !legenda) return refuse(400, 'Escolha um arquivo e dê um nome a ele.');
    if (!fileKinds.includes(String(tipoAnexo))) return refuse(400, 'Diga o que é este arquivo.');
    if (!extensions.includes(String(nomeExtensao).toLowerCase())) return refuse(400, 'Formato não aceito.');
    if (Buffer.byteLength(String(conteudoBase64), 'base64') > largestFile) {
      return refuse(413, 'O arquivo é grande demais.');
    }
    const file = {
      idAnexo: String(idAnexo),
      legenda: String(legenda),
      nomeExtensao: String(nomeExtensao),
      tipoAnexo: String(tipoAnexo),
      date: date ? String(date) : undefined,
      urlDownload: platform.files.keep(conteudoBase64, nomeExtensao),
    };
    triage.files.set(file.idAnexo, file);
    return ok(file.idAnexo);
  },

  'DELETE P/triagem/:triage/anexo/excluir/:file': ({ patient, params }) => {
    const triage = triagesOf(patient).get(params.triage ?? '');
    if (!triage) return refuse(404, unknownTriage);
    return triage.files.delete(params.file ?? '') ? ok(null) : refuse(404, 'Não encontramos este arquivo.');
  },
});
