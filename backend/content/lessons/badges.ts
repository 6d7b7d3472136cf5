/** Each badge by its picture; a lesson that names it awards it. */
export const badges = {
  'first-steps': { name: 'First Steps', how: 'Complete “The First Hello”.', praise: 'You know how to open a conversation.' },
  'colour-artist': { name: 'Colour Artist', how: 'Complete “Finding the Right Red”.', praise: 'You find the right red for everyone.' },
  'skincare-expert': { name: 'Skincare Expert', how: 'Complete “Skin, Day and Night”.', praise: 'You explain skin in two sentences.' },
  'fragrance-nose': { name: 'Fragrance Nose', how: 'Complete “Telling Scent Stories”.', praise: 'You put perfume into words.' },
  'service-star': { name: 'Service Star', how: 'Complete “The Second Visit”.', praise: 'People come back to you.' },
  storyteller: { name: 'Storyteller', how: 'Write ten posts in the community.', praise: 'Your colleagues read you.' },
  'event-guest': { name: 'Event Guest', how: 'Join three events.', praise: 'You are there when it happens.' },
  'top-of-the-month': { name: 'Top of the Month', how: 'Lead the leaderboard for a month.', praise: 'Nobody learned more this month.' },
};

export type BadgeKey = keyof typeof badges;
