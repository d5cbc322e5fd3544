import { fieldsOf } from '../http';
import { forPatients, ok } from './answers';

export const routes = forPatients({
  'POST P/usuario/update-token-dispositivo': ({ account, body }, platform) => {
    platform.push.register(String(fieldsOf(body).token), account);
    return ok(null);
  },
  'PUT P/usuario/remover-token-dispositivo': ({ account }, platform) => {
    platform.push.unregister(account);
    return ok(null);
  },
});
