#pragma once
// Stores player data from the server and notifies listeners of changes (player_news.h). Mostly called by message handlers.
#include "data/UserDataManager.h"
#include "protocol/core/Info.h"

namespace UserDataManagerServer {

void SetNotice(std::string notice);

// --- the login
void SetUserUUID(std::int64_t uuid);
void SetUserCode(std::int64_t code);
void SetUserAccounts(std::string account);
void SetUserPassword(std::string password);

// --- the lord
void SetUserInfoGetAll(const G2C_Info_GetAll& all);
void SetUserInfoBase(const CLS_Info_Base& info);  // also changes the chat room if the player has joined or left a clan
void SetUserInfoMisc(const CLS_Info_Misc& info);
void ModifyMiscValue(std::int32_t key, std::int32_t value);  // changes the local copy of a flag that is stored on the server
void SetUserLive(std::int32_t level);
void SetUserExp(std::int32_t exp);
void ModifyUserName(std::string name);

// --- the bag
void SetUserBagData(std::vector<CLS_ItemInfo> bag);
void UpdateBagItem(const CLS_UpdateInfoItem& change);
void SetWarriorEquip(const OrderedMap<std::int64_t, CLS_EquipInfo>& unworn);  // ignores equipment that isn't for generals
void AddWarriorEquip(const OrderedMap<std::int64_t, CLS_EquipInfo>& unworn);
void UpdateWarriorEquip(const CLS_UpdateInfoEquip& change);  // for both worn and unworn equipment

// --- generals
void SetCombatPower(std::int32_t combatPower);
void SetWarriorData(const std::vector<CLS_WarriorInfo>& all);
void AddWarriorData(const CLS_WarriorInfo& warrior);
void UpdateWarriorData(const CLS_WarriorInfo& warrior);
void RemoveWarriorData(std::int64_t id);

// --- the fief
void SetFiefBuildingData(const OrderedMap<std::int32_t, CLS_BuildingPlayerInfo>& all);
void SetFiefBuildingItemData(const CLS_BuildingPlayerInfo& building);
void SetFiefBuildingItemRecruitInfo(const CLS_RecruitInfo& recruiting);
void SetFiefScienceInfoData(const CLS_ScienceInfo& science);
void RefreshFiefBuildingItemData(const OrderedMap<std::int32_t, CLS_BuildingPlayerInfoSimple>& stocks);

}  // namespace UserDataManagerServer
