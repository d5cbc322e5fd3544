import { ProfessionalLine, TimeLines } from '@/components/appointment/AppointmentHead';
import { Card } from '@/components/page/Card';
import type { Appointment } from '@/core/api/types';
import { DetailsPage } from './DetailsPage';
import { OQGuidance } from './OQGuidance';

/** All that the app tells patients of "orquilo" about an appointment. */
export const DetailsOQ = ({ appointment }: { appointment: Appointment }) => (
  <DetailsPage>
    <Card>
      <ProfessionalLine
        photo={appointment.urlFoto}
        name={appointment.nomeProfissional}
        specialty={appointment.especialidade}
      />
      <TimeLines at={appointment.dataAtendimentoFmt} />
    </Card>
    <OQGuidance />
  </DetailsPage>
);
