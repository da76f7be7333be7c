import type { FileRef, Key } from 'ov-mobile-shared/src/api/records';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useRef, useState } from 'react';
import { ask } from '../../../services/ask';
import { ID_CARD_SIDE_IDENTIFIERS } from '../../../services/constants/payments';
import { PaymentService } from '../../../services/PaymentService';
import { ProfileService } from '../../../services/ProfileService';
import type { CheckoutParams } from './params';

export type Side = 'FRONT' | 'BACK';

/** A side of the card: the photo, and its key once it is stored. */
export interface SidePhoto {
  file: FileRef;
  key?: Key;
}

/** The photos of the member's card, and the record that names them. What is stored already is not sent again. */
export function useInsuranceRecord({ insuranceData, selectedInsurance }: CheckoutParams, userId: string) {
  const [photos, setPhotos] = useState<{ [Which in Side]?: SidePhoto }>({});
  const isWritten = useRef(false);

  const store = async (side: Side) => {
    const photo = photos[side];
    if (!photo || photo.key) return photo?.key;
    const name = `${userId}-${ID_CARD_SIDE_IDENTIFIERS[side]}`;
    const { file } = photo;
    const stored = await ask(() =>
      ProfileService.s3Upload({ contentType: file.type, prefix: `idCardImages/${name}`, file: { ...file, name } }),
    );
    const key = stored?.response.key;
    if (key) setPhotos((now) => ({ ...now, [side]: { file, key } }));
    return key;
  };

  const write = async (front: Key, back: Key) => {
    if (!insuranceData) return undefined;
    const [month, day, year] = insuranceData.dateOfBirth.split('/');
    const record = {
      userAccountId: userId,
      status: 'APPROVED',
      rejectionNotes: '',
      patientInsuranceData: {
        primaryInsured: insuranceData.primaryInsuredPerson,
        fullName: insuranceData.fullName,
        dob: `${year}-${month}-${day}`,
        memberId: insuranceData.idCard,
        memberIdPhotoFront: front,
        memberIdPhotoBack: back,
        gender: insuranceData.gender,
        relationshipToPrimarySubscriber: insuranceData.relationshipToClient,
        employerName: insuranceData.employer,
        employerGroupId: insuranceData.employerGroupId,
      },
    } as const;
    return ask<object>(() =>
      selectedInsurance
        ? PaymentService.createInsuranceProfileNode({ ...record, currentInsurance: selectedInsurance._id })
        : PaymentService.updateInsuranceProfileNode(userId, record),
    );
  };

  return {
    photos,
    setPhoto: (side: Side, file: FileRef) => setPhotos((now) => ({ ...now, [side]: { file } })),

    /** Gives what the back end then says of the member's insurance; nothing once they were told what failed. */
    async submit() {
      if (!isWritten.current) {
        const [front, back] = await Promise.all([store('FRONT'), store('BACK')]);
        if (!front || !back) return undefined;
        AlertUtil.showSuccessMessage('Photos uploaded successfully');
        if (!(await write(front, back))) return undefined;
        isWritten.current = true;
      }
      return ask(() => PaymentService.getPatientInsuranceProfile());
    },
  };
}
