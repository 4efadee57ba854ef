/*
 * Instantiates and registers the codecs of the messages about the player's data, city news and
 * profiles. Codec contains both encode and decode, so requests and answers need the same kind of
 * line.
 */
#include "protocol/core/Info.h"

#include "protocol/codec.h"

// The order of these lines doesn't matter, because codec::add inserts each entry at its sorted
// place. Gaps, such as 1107 to 1109, are allowed.
template struct Codec<C2G_Info_GetAll>;
template struct Codec<G2C_Info_GetAll>;
template struct Codec<G2C_Info_PushAll>;
template struct Codec<G2C_Info_PushItem>;
template struct Codec<G2C_Info_PushEquip>;
template struct Codec<G2C_Info_PushWarrior>;
template struct Codec<G2C_Info_PushStation>;
template struct Codec<G2C_Info_PushUpdate>;
template struct Codec<C2G_Info_ChangeName>;
template struct Codec<G2C_Info_ChangeName>;
template struct Codec<C2G_Info_ChangeFlagClient>;
template struct Codec<G2C_Info_ChangeFlagClient>;
template struct Codec<C2G_Info_ChangeHeadIndex>;
template struct Codec<G2C_Info_ChangeHeadIndex>;
template struct Codec<C2G_Info_ChangeHeadData>;
template struct Codec<G2C_Info_ChangeHeadData>;
template struct Codec<C2G_Info_SubmitBug>;
template struct Codec<G2C_Info_SubmitBug>;
template struct Codec<G2C_Info_NotifyLevelUp>;
template struct Codec<C2G_Info_PlayerData>;
template struct Codec<G2C_Info_PlayerData>;
template struct Codec<C2G_Info_ChangeSignature>;
template struct Codec<G2C_Info_ChangeSignature>;
template struct Codec<G2C_Info_PushGameNotify>;
template struct Codec<G2C_Info_NotifyTitle>;
