/*
 * Takes the avatar or hero picture of a signed-in user and serves it again by its id. The upload
 * puts the bytes into `state.people.photos` and an image on the user whose `url` is the path of
 * the second route, so the id in both has to be the same.
 */
import { randomUUID } from 'node:crypto';
import { contextFor } from '../context.ts';
import { readForm } from '../form.ts';
import { json, type Route } from '../routes.ts';

const accepted = ['image/jpeg', 'image/png', 'image/webp'];

export const photoRoutes: Route[] = [
  {
    method: 'POST',
    path: '/upload/user-photo',
    handle: async ({ request, state }) => {
      const { user } = contextFor(state, request.headers.get('authorization'));
      if (!user) return json({ message: 'Unauthorized' }, 401);
      const form = await readForm(request);
      const image = form.get('image');
      const type = form.get('type');
      // A missing field is null and a plain text field is a string; neither is a file. All
      // refusals come before the first write, so a refused upload leaves the old picture in place.
      if (!image || typeof image === 'string' || (type !== 'avatar' && type !== 'hero'))
        return json({ message: 'An image and its type are needed' }, 400);
      if (!accepted.includes(image.type)) return json({ message: 'This is not a picture' }, 415);

      // Every upload has an id of its own, or the app would go on showing the picture that it knows.
      const id = randomUUID();
      const url = `/user-photos/${id}`;
      state.people.photos.set(id, { type: image.type, content: await image.arrayBuffer() });
      user[type === 'avatar' ? 'photo' : 'heroImage'] = {
        __typename: 'ImageDTO',
        id,
        type: 'Image',
        url,
        style: { sm: url, md: url, lg: url, xl: url },
      };
      // The user keeps the bare path, while the uploader gets it with the server's address in
      // front.
      return json({ id, url: state.address + url });
    },
  },
  {
    method: 'GET',
    path: '/user-photos/:id',
    handle: ({ params, state }) => {
      const photo = state.people.photos.get(params.id!);
      return photo ? new Response(photo.content, { headers: { 'content-type': photo.type } }) : new Response('Not found', { status: 404 });
    },
  },
];
