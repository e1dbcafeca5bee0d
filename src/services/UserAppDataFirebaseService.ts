import type { UserAppData } from '@tavrel/models';
import {
  isUserAppDataSchema,
  UserAppDataCollection,
  UserAppDataDefaults,
} from '@tavrel/models/userAppData';
import { getDocument, mergeDocument, onDocument } from '#/platform/cloudDocuments';

/** Whoever holds the push token can send to this device: it stays out of the console. */
const toLogText = (data: unknown) =>
  JSON.stringify(data, (key, value) => (key === 'fcmToken' ? 'present' : value));

const parse = (data: unknown): UserAppData => {
  if (!data) return UserAppDataDefaults;
  if (isUserAppDataSchema(data)) return data;
  console.error({ message: "Couldn't parse user app data document", data: toLogText(data) });
  return UserAppDataDefaults;
};

const getUserAppData = async (userId: string): Promise<UserAppData> => {
  try {
    return parse((await getDocument(UserAppDataCollection, userId)).data);
  } catch (error) {
    console.log('[UserAppDataFirebaseService:getUserAppData] error = ', error);
    return UserAppDataDefaults;
  }
};

/** Answers the function that ends the listening. */
const subscribe = (userId: string, onData: (data: UserAppData) => void): (() => void) =>
  onDocument(
    UserAppDataCollection,
    userId,
    (snapshot) => {
      const data = parse(snapshot.data);
      if (snapshot.exists) {
        console.log(`[UserAppDataFirebaseService:onSnapshot] documentData = ${toLogText(data)}`);
      }
      onData(data);
    },
    (error) => {
      console.log('[UserAppDataFirebaseService:onSnapshot] error = ', error);
      onData(UserAppDataDefaults);
    },
  );

const updateUserAppDataInStore = ({
  userId,
  data,
}: {
  userId: string;
  data: UserAppData;
}): Promise<void> => mergeDocument(UserAppDataCollection, userId, { ...data });

/** The document of small facts that the app keeps for a learner across devices. */
export const UserAppDataFirebaseService = {
  getUserAppData,
  subscribe,
  updateUserAppDataInStore,
};
