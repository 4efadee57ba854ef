/*
 * Generates the codecs for both login steps in this one translation unit. Each explicit
 * instantiation makes the compiler emit the members of Codec for one message. Empty messages need
 * a line too, because each is a type of its own.
 */
#include "protocol/core/Login.h"

#include "protocol/codec.h"

template struct Codec<L2C_Login_Connect>;
template struct Codec<C2L_Login_NoticeSystem>;
template struct Codec<L2C_Login_NoticeSystem>;
template struct Codec<C2L_Login_NoticeActivity>;
template struct Codec<L2C_Login_NoticeActivity>;
template struct Codec<C2L_Login_UserLogin>;
template struct Codec<L2C_Login_UserLogin>;
template struct Codec<C2L_Login_SdkLogin>;
template struct Codec<L2C_Login_SdkLogin>;
// The messages above belong to the login server (ids 800 to 809), those below to the game server
// (from 1000).
template struct Codec<G2C_Login_Connect>;
template struct Codec<C2G_Login_PlayerLogin>;
template struct Codec<G2C_Login_PlayerLogin>;
template struct Codec<C2G_Login_PlayerCreate>;
template struct Codec<G2C_Login_PlayerCreate>;
template struct Codec<G2C_Login_Replaced>;
template struct Codec<G2C_Login_Ban>;
template struct Codec<C2G_Login_ListState>;
template struct Codec<G2C_Login_ListState>;
template struct Codec<C2G_Login_CheckName>;
template struct Codec<G2C_Login_CheckName>;
template struct Codec<C2G_Login_PuidLogin>;
template struct Codec<G2C_Login_PuidLogin>;
template struct Codec<G2C_Login_ServerExit>;
template struct Codec<C2G_Login_PlayerDelete>;
template struct Codec<G2C_Login_PlayerDelete>;
