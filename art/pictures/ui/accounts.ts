/** What the parents' pop-ups show. Keys come without "_png". */
export const accountThings: Record<string, string> = {
  sign_friend: "speech-balloon",
  sign_friends: "megaphone",
};
