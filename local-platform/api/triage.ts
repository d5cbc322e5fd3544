import type { PlatformFile } from '@/core/api/types';
import { fieldsOf } from '../http';
import { ownState } from '../ownState';
import { newToken } from '../sessions';
import type { Patient } from '../world';
import { forPatients, ok, refuse } from './answers';

const symptoms = ['Dor de cabeça', 'Febre', 'Tosse', 'Dor de garganta', 'Dor nas costas', 'Enjoo'];

type Triage = { type: string; files: Map<string, PlatformFile & { tipoAnexo: string; date?: string }> };

/** What patients tell before a consultation, by the token that names it. */
export const triagesOf = ownState((_: Patient) => new Map<string, Triage>());

const kinds = ['Exame', 'Foto', 'Planilha', 'Receita médica', 'Outros', 'Documento'];
const extensions = ['pdf', 'docx', 'doc', 'xls', 'xlsx', 'jpg', 'jpeg', 'png'];
const largestFile = 7 * 1_048_576;

const unknown = 'Não encontramos esta triagem.';

export const routes = forPatients({
  'GET P/util/sintoma/listar/:type': () =>
    ok(symptoms.map((descricao, index) => ({ id: index + 1, descricao }))),

  'POST P/triagem/:type': ({ patient, params: { type = '' } }) => {
    if (!/^[A-Z_]+$/.test(type)) return refuse(400, 'Escolha o tipo de profissional.');
    const id = newToken();
    triagesOf(patient).set(id, { type, files: new Map() });
    return ok({ id });
  },

  'POST P/triagem/upload-anexo/:triage': ({ patient, params, body }, platform) => {
    const triage = triagesOf(patient).get(params.triage ?? '');
    if (!triage) return refuse(404, unknown);
    const { idAnexo, conteudoBase64, legenda, nomeExtensao, tipoAnexo, date } = fieldsOf(body);
    if (!idAnexo || !conteudoBase64 || !legenda) return refuse(400, 'Escolha um arquivo e dê um nome a ele.');
    if (!kinds.includes(String(tipoAnexo))) return refuse(400, 'Diga o que é este arquivo.');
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
    if (!triage) return refuse(404, unknown);
    return triage.files.delete(params.file ?? '') ? ok(null) : refuse(404, 'Não encontramos este arquivo.');
  },
});
