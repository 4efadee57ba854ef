/*
 * Returns references to the player's records, or to static default records while none are known,
 * so callers needn't check for null.
 */
#include "data/lord.h"

#include "data/UserDataManagerClient.h"

const CLS_Info_Base& lord() {
  static const CLS_Info_Base nobody;
  const auto* known = UserDataManagerClient::GetUserInfoBase();
  return known ? *known : nobody;
}

const CLS_Info_Misc& lordMisc() {
  static const CLS_Info_Misc none;
  const auto* known = UserDataManagerClient::GetUserInfoMisc();
  return known ? *known : none;
}
