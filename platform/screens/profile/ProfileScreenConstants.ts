export const ProfileScreenConstants = {
  /** Space above the numbers of the standing; cards around them take it off their own padding */
  LEADERBOARD_SECTION_MARGIN_TOP: 24,
} as const;
