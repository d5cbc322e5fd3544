import { Image } from 'react-native';
import { Checkbox } from '@/components/selection/Checkbox';
import { Text } from '@/components/text/Text';
import type { SymptomRecord } from '@/core/api/types';

type Props = { symptom: SymptomRecord; isSelected: boolean; onToggle: (isSelected: boolean) => void };

/** One symptom. A tap anywhere on its card selects it. */
export const SymptomCheckbox = ({ symptom: { descricao, imagem }, isSelected, onToggle }: Props) => (
  <Checkbox box value={isSelected} setValue={onToggle}>
    {imagem ? <Image source={{ uri: imagem }} style={{ width: 24, height: 24, marginRight: 8 }} /> : null}
    <Text style={{ flex: 1 }}>{descricao}</Text>
  </Checkbox>
);
