import { useMemo } from 'react';
import { isRecord } from '@mavlin/vorsa-io';
import type { User } from 'mavlin.auth';
import { ItemsMap, regionAround } from 'mavlin.cms';
import { getUserProfileSchema } from 'mavlin.user-profile';
import { useSelector } from 'react-redux';
import { getWholeName } from '../../services/socialUser';
import { MemberView } from './MemberView';

const numberOf = (value: unknown): number => Number(value ?? NaN);

/** Members with the places that they have given in one of these fields of their profiles. */
const locate = (users: readonly User[], fields: readonly string[]) => users.map((user) => {
  const { id, type, profile = {} } = user, value = fields.map((field) => profile[field]).find((place) => isRecord(place) && isRecord(place['location']));
  const { lat, lng } = (value as { location: { lat?: unknown; lng?: unknown } } | undefined)?.location ?? {};
  return { id, type, user, name: profile.nick || getWholeName(user), location: { latitude: numberOf(lat), longitude: numberOf(lng) } };
});

/** Where members live, as far as they want it known. */
export function UsersMap({ data }: { data: readonly User[] }) {
  const form = useSelector(getUserProfileSchema);
  const items = useMemo(() => locate(data, form.filter(({ kind }) => kind === 'place').map(({ name }) => name)), [data, form]);
  // A new search is a new map.
  return <ItemsMap key={data.map(({ id }) => id).join()} items={items} regionOf={regionAround} renderItem={({ user }) => <MemberView user={user} />} />;
}
