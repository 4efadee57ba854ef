/*
 * Announces the answer to a redeemed code and stores nothing itself.
 */
#include "handlers/Cdkey.h"

#include "net/Handlers.h"

static const Handlers handlers{on<G2C_Cdkey_Use>("ReciveCdkeyUse").announce("UI_Cdkey_Use")};
