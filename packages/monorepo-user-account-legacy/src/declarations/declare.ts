import {
  createUserDeclaration,
  getUserDeclaration,
  sendOnce,
  type UserDeclarationPayload,
} from '@frontend/zweb-internal-handlers';
import { requestOptions as options } from '../requestOptions';

async function isDeclared({
  eligible_contract_participant: participant,
  permitted_client_canada: client,
}: UserDeclarationPayload): Promise<boolean> {
  const declared = (await getUserDeclaration({ options })).data.result;
  return (
    (!participant || declared.eligible_contract_participant?.declaration === participant) &&
    (!client || declared.permitted_client_canada?.declaration === client.selection)
  );
}

export const declare = (payload: UserDeclarationPayload) =>
  sendOnce(
    () => createUserDeclaration({ payload, options }),
    () => isDeclared(payload),
  );
