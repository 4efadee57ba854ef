/*
 * Compiles the codecs for friend lists, friend requests, stamina gifts, blocking and invitations.
 */
#include "protocol/social/Friend.h"

#include "protocol/codec.h"

template struct Codec<C2G_Friend_List>;
template struct Codec<G2C_Friend_List>;
template struct Codec<C2G_Friend_ListApply>;
template struct Codec<G2C_Friend_ListApply>;
template struct Codec<C2G_Friend_ListRecommend>;
template struct Codec<G2C_Friend_ListRecommend>;
// Sends a friend request, while C2G_Friend_Add accepts or refuses one that was received.
template struct Codec<C2G_Friend_Apply>;
template struct Codec<G2C_Friend_Apply>;
template struct Codec<C2G_Friend_Add>;
template struct Codec<G2C_Friend_Add>;
template struct Codec<C2G_Friend_Remove>;
template struct Codec<G2C_Friend_Remove>;
template struct Codec<C2G_Friend_Give>;
// Returns just a total, like G2C_Friend_Receive, and doesn't say which friends were involved.
template struct Codec<G2C_Friend_Give>;
template struct Codec<C2G_Friend_Receive>;
template struct Codec<G2C_Friend_Receive>;
template struct Codec<C2G_Friend_Screen>;
template struct Codec<G2C_Friend_Screen>;
template struct Codec<C2G_Friend_Open>;
template struct Codec<G2C_Friend_Open>;
template struct Codec<C2G_Friend_Invite>;
template struct Codec<G2C_Friend_Invite>;
