import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';
import { selectTriage, storeUserData } from '@/store/slices/triage';
import { getUserDetails, selectUserDetails } from '@/store/slices/userDetails';

/** Where the professional reaches the patient: what is on file at first, then what she has corrected. */
export function useContactData() {
  const dispatch = useAppDispatch();

  useFocusEffect(
    useCallback(() => {
      const state = store.getState();
      dispatch(getUserDetails(selectPatientId(state), selectClinicToken(state)));
    }, [dispatch]),
  );

  useEffect(() => {
    if (!selectTriage(store.getState()).userData.email) dispatch(storeUserData(dataOnFile()));
  }, [dispatch]);

  return useAppSelector((state) => selectTriage(state).userData);
}

function dataOnFile() {
  const details = selectUserDetails(store.getState());
  const { complemento = '', bairro = '', cep = '', cidade = '', endereco = '' } = details;
  const { numeroLogradouro = '', uf = '', telefoneCelular: celular = '', usuarioLogin: email = '' } = details;
  return { complemento, bairro, celular, cep, cidade, email, endereco, numeroLogradouro, uf };
}
