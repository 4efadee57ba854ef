/*
 * Explicitly instantiates Codec for five C2G messages and their G2C counterparts.
 */
#include "protocol/social/Top.h"

#include "protocol/codec.h"

// The include of codec.h must stay above, because these lines need the template's definition, not
// just a declaration.
template struct Codec<C2G_Top_TopVersion>;
template struct Codec<G2C_Top_TopVersion>;
template struct Codec<C2G_Top_Toplist>;
template struct Codec<G2C_Top_Toplist>;
template struct Codec<C2G_Top_InfoPlayer>;
template struct Codec<G2C_Top_InfoPlayer>;
template struct Codec<C2G_Top_InfoWarrior>;
template struct Codec<G2C_Top_InfoWarrior>;
template struct Codec<C2G_Top_InfoEquip>;
template struct Codec<G2C_Top_InfoEquip>;
