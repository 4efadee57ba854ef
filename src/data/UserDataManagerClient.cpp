/*
 * Answers questions about the logged-in player from the one UserDataManager object, for C++ code
 * and, through the table `reads`, for Lua scripts. Getters that depend on the lord's data return
 * 0, false or null until that data is there. The getters for all buildings and all sciences first
 * bring the countdowns up to real time through updatedStore(); the other getters read the store as
 * it is.
 */
#include "data/UserDataManagerClient.h"

#include <algorithm>
#include <limits>

#include "data/account.h"
#include "data/building_types.h"
#include "data/screen_state.h"
#include "data/tables/buildings.h"
#include "engine/engine.h"
#include "engine/real_time.h"
#include "engine/script/table.h"
#include "protocol/core/player_flags.h"

UserDataManager& UserDataManager::Instance() { return account<UserDataManager>(); }

namespace {

// Item id that stands for silver. GetNumerById() answers it from the lord's Silver field if the
// bag has no such stack.
constexpr std::int32_t silverItem = 69990301;

UserDataManager& store() { return UserDataManager::Instance(); }

// Reads one field of the lord's base data. The result has the field's own type, and is 0 for a
// number while there is no data.
template <class T>
T ofBase(T CLS_Info_Base::* field) {
  const auto& base = store().UserInfoBase;
  return base ? *base.*field : T{};
}

// The pointer leads into the bag's vector, so use it at once: adding or erasing a stack can make
// it invalid.
const CLS_ItemInfo* stackOf(std::int32_t id) {
  const auto& bag = store().UserBagClsItemInfos;
  const auto stack = std::ranges::find(bag, id, &CLS_ItemInfo::Id);
  return stack == bag.end() ? nullptr : &*stack;
}

// Lets Lua scripts read a field of the player's data.
template <auto Field>
auto get() {
  // The return type `auto` drops the reference, so a script gets a copy of the field.
  return store().*Field;
}

using namespace UserDataManagerClient;
using Store = UserDataManager;

// Scripts call these functions by the names given here, so renaming a field in C++ must not change
// its text. The plus sign turns a lambda into a plain function pointer.
const script::Table<void> reads{"UserDataManagerClient",
                                {{"GetUserInfoBase", +[] { return store().UserInfoBase; }},
                                 {"GetUserInfoMisc", +[] { return store().UserInfoMisc; }},
                                 {"GetPlatformData_Access_token", get<&Store::Access_token>},
                                 {"GetPlatformData_Client_id", get<&Store::Client_id>},
                                 {"GetPlatformData_Open_id", get<&Store::Open_id>},
                                 {"GetPlatformData_UserId", get<&Store::UserId>},
                                 {"GetPlatformData_client_id", get<&Store::client_id>},
                                 {"GetPlatformData_client_token", get<&Store::client_token>},
                                 {"GetPlatformData_refresh_token", get<&Store::refresh_token>},
                                 {"GetPlatformData_token_type", get<&Store::token_type>},
                                 {"GetPlatformData_expires_in", get<&Store::expires_in>},
                                 {"GetLocalUserAccount", get<&Store::localuseraccount>},
                                 {"GetLocalUserPassword", get<&Store::localuserpassword>}}};

}  // namespace

// Points at the stored object itself, so later updates show through it. Don't keep the pointer
// past logout, which deletes the store.
const CLS_Info_Base* UserDataManagerClient::GetUserInfoBase() { return store().UserInfoBase ? &*store().UserInfoBase : nullptr; }
const CLS_Info_Misc* UserDataManagerClient::GetUserInfoMisc() { return store().UserInfoMisc ? &*store().UserInfoMisc : nullptr; }
std::int64_t UserDataManagerClient::GetPuid() { return ofBase(&CLS_Info_Base::Puid); }
std::int32_t UserDataManagerClient::GetUserLevel() { return ofBase(&CLS_Info_Base::Level); }
std::int64_t UserDataManagerClient::GetUserGem() { return ofBase(&CLS_Info_Base::Gem); }
std::int64_t UserDataManagerClient::GetUserGold() { return ofBase(&CLS_Info_Base::Gold); }
// A clan id of 0 means no clan, which is also the answer before the data has arrived.
bool UserDataManagerClient::IsInClan() { return ofBase(&CLS_Info_Base::GuildUid) != 0; }
bool UserDataManagerClient::GetWhetherVIP() { return ofBase(&CLS_Info_Base::VipLevel) > 0; }
std::int32_t UserDataManagerClient::GetCombatPower() { return store().CombatPower; }

DateTime UserDataManagerClient::GetSeverOpenTime() {
  const auto* misc = GetUserInfoMisc();
  return misc ? misc->ServerTimeOpen : DateTime(0);
}

// --- flags --------------------------------------------------------------------------------------------------------------

namespace {
// A flag's key holds its type and its index in one number. This factor separates the two.
constexpr auto flagsOfType = std::int32_t(EUserInfoMiscFlag::类型基础数值);
}

std::int32_t UserDataManagerClient::GetFlagValue(std::int32_t key) {
  const auto* misc = GetUserInfoMisc();
  return misc ? misc->DictFlagClient.get(key) : 0;
}

std::int32_t UserDataManagerClient::GetFlagValue(EUserInfoMiscFlag type, std::int32_t index) {
  // If the factor were 1000, type 7 with index 12 would give the key 7012. GetFlagType() divides
  // to get 7 back, and the remainder is 12. The index must be at least 0 and less than the factor,
  // or the key would fall into another type.
  return GetFlagValue(std::int32_t(type) * flagsOfType + index);
}

EUserInfoMiscFlag UserDataManagerClient::GetFlagType(std::int32_t key) { return EUserInfoMiscFlag(key / flagsOfType); }

OrderedMap<std::int32_t, std::int32_t> UserDataManagerClient::GetFlagDict(EUserInfoMiscFlag type) {
  OrderedMap<std::int32_t, std::int32_t> flags;
  const auto* misc = GetUserInfoMisc();
  if (!misc) return flags;
  for (const auto& [key, value] : misc->DictFlagClient) {
    if (GetFlagType(key) != type) continue;
    // A bookmark's city id is the index part of its key, and the value 1 marks it as set. With a
    // factor of 1000, key 7012 with value 1 gives the entry 7012 -> 12, while value 0 gives none.
    // Flags of other types keep their values.
    if (type != EUserInfoMiscFlag::地图收藏) flags[key] = value;
    else if (value == 1) flags[key] = key % flagsOfType;
  }
  return flags;
}

// --- belongings ---------------------------------------------------------------------------------------------------------

const std::vector<CLS_ItemInfo>& UserDataManagerClient::GetBagInfo() { return store().UserBagClsItemInfos; }

std::int32_t UserDataManagerClient::GetItemNumer(std::int32_t id) {
  const auto* stack = stackOf(id);
  return stack ? stack->Count : 0;
}

std::int32_t UserDataManagerClient::GetNumerById(std::int32_t id) {
  if (const auto* stack = stackOf(id)) return stack->Count;
  constexpr std::int64_t most = std::numeric_limits<std::int32_t>::max();
  // Silver is limited to what 32 bits can hold: 3000000000 is returned as 2147483647, and a
  // negative amount as 0. Without the limit, a large amount could turn into a wrong or negative
  // number.
  return id == silverItem ? std::int32_t(std::clamp<std::int64_t>(ofBase(&CLS_Info_Base::Silver), 0, most)) : 0;
}

const WarriorList& UserDataManagerClient::GetWarriorData() { return store().WarriorData; }
const OrderedMap<std::int64_t, Equip>& UserDataManagerClient::GetWarriorEquipInfos() { return store().WarriorEquip; }

// --- the fief -----------------------------------------------------------------------------------------------------------

namespace {

// The moment up to which the countdowns have been reduced. A new object starts at the present
// time, so no earlier time is subtracted.
struct CountedWork {
  double until = realTime();
};

// Returns the player's data after updating the remaining times of buildings and research. These times follow real time, even
// while a battle is paused or the phone sleeps.
UserDataManager& updatedStore() {
  // Takes one step for each full second that has passed. If `until` is 100.0 and the time is
  // 103.4, updateBuildTime() runs three times and `until` becomes 103.0; the remaining 0.4 seconds
  // count at a later call. `until` must be a reference, or the same seconds would be subtracted
  // again.
  for (auto& until = engine().service<CountedWork>().until; until + 1 <= realTime(); ++until) updateBuildTime();
  return store();
}

}  // namespace

const OrderedMap<std::int32_t, Building>& UserDataManagerClient::GetFiefBuildingData() { return updatedStore().FeifBuilding; }
const OrderedMap<std::int32_t, CLS_ScienceInfo>& UserDataManagerClient::GetFiefScienceData() {
  return updatedStore().ScienceInfo;
}

// Doesn't update the countdowns. A caller that needs exact remaining times must call
// GetFiefBuildingData() first.
Building UserDataManagerClient::GetBuildingInfo(EBuildingType type) {
  for (const auto& [id, building] : store().FeifBuilding)
    if (building->BuildingType == std::int32_t(type)) return building;
  return nullptr;
}

std::int32_t UserDataManagerClient::GetBuildingLevel(EBuildingType type) {
  const auto building = GetBuildingInfo(type);
  return building ? building->Level : 0;
}

// Searches the design data, not the player's buildings, so it also finds the site of something
// that isn't built yet.
std::int32_t UserDataManagerClient::GetIndexBuildType(EBuildingType type) {
  const auto& places = ConfigUtil::mConfigBuildingPlayerData;
  const auto* place = std::ranges::find(places, std::int32_t(type), &ConfigBuildingPlayer::BuildingType);
  return place == places.end() ? -1 : place->Id;
}

// updatedStore() calls this once for each second that has passed, so an additional call makes the
// countdowns run ahead.
void UserDataManagerClient::updateBuildTime() {
  // The times are in milliseconds. A countdown of 400 goes to -600 and then stays there, so a
  // finished one must be recognised by <= 0, not by == 0. The records are changed in place, so
  // whoever holds a Building sees its time run.
  for (const auto& [id, building] : store().FeifBuilding)
    for (auto* left : {&building->BuildEndMs, &building->ScienceInfo.LearnEndMs})
      if (*left > 0) *left -= 1000;
  // Research has its own records here besides the copy inside a building. Both are reduced by the
  // same step, so they stay equal.
  for (auto& [type, science] : store().ScienceInfo)
    if (science.LearnEndMs > 0) science.LearnEndMs -= 1000;
}

// --- clan, title, login -------------------------------------------------------------------------------------------------

const G2C_Guild_ListDetails& UserDataManagerClient::GetClanDetail() { return store().ClanDetails; }
void UserDataManagerClient::SetClanDetail(G2C_Guild_ListDetails clanDetail) { store().ClanDetails = std::move(clanDetail); }
bool UserDataManagerClient::GetJueweiUp() { return store().isJueweiUp; }
void UserDataManagerClient::SetJueweiUp() { store().isJueweiUp = false; }

std::string UserDataManagerClient::GetNotice() { return store().Notice; }
std::int64_t UserDataManagerClient::GetUserUUID() { return store().UUID; }
std::int64_t UserDataManagerClient::GetUserCode() { return store().Code; }
std::string UserDataManagerClient::GetUserAccounts() { return store().Open_id; }
std::string UserDataManagerClient::GetUserPassword() { return store().password; }
std::int64_t UserDataManagerClient::GetPin() { return clientPin; }
// Afterwards, references and pointers from the getters above are invalid. The next call of
// Instance() creates an empty store.
void UserDataManagerClient::Clear() {
  forgetAccount();
  UIDataManager::ResetUIName();
  UIDataManager::ResetChargeId();
}
