#pragma once
// Reads the player's data. Before the snapshot has come, numbers are 0 and lists are empty.
#include "data/UserDataManager.h"

enum class EUserInfoMiscFlag;

enum class EBuildingType;

namespace UserDataManagerClient {

const CLS_Info_Base* GetUserInfoBase();  // none before the snapshot
const CLS_Info_Misc* GetUserInfoMisc();
std::int64_t GetPuid();
std::int32_t GetUserLevel();
std::int64_t GetUserGem();  // ingots
std::int64_t GetUserGold();
bool GetWhetherVIP();
bool IsInClan();
std::int32_t GetCombatPower();
DateTime GetSeverOpenTime();

// --- what the client had the server keep for it
std::int32_t GetFlagValue(std::int32_t key);
std::int32_t GetFlagValue(EUserInfoMiscFlag type, std::int32_t index);
EUserInfoMiscFlag GetFlagType(std::int32_t key);
OrderedMap<std::int32_t, std::int32_t> GetFlagDict(EUserInfoMiscFlag type);  // 地图收藏: the marked cities by their keys

// --- belongings
const std::vector<CLS_ItemInfo>& GetBagInfo();
std::int32_t GetItemNumer(std::int32_t id);
std::int32_t GetNumerById(std::int32_t id);  // knows the item that stands for silver, too
const WarriorList& GetWarriorData();
const OrderedMap<std::int64_t, Equip>& GetWarriorEquipInfos();

// --- the fief
const OrderedMap<std::int32_t, Building>& GetFiefBuildingData();
Building GetBuildingInfo(EBuildingType type);
std::int32_t GetBuildingLevel(EBuildingType type);   // 0 where there is none
std::int32_t GetIndexBuildType(EBuildingType type);  // its place in the fief, -1 without one
const OrderedMap<std::int32_t, CLS_ScienceInfo>& GetFiefScienceData();

void updateBuildTime();  // a second has passed

// --- clan and title
const G2C_Guild_ListDetails& GetClanDetail();
void SetClanDetail(G2C_Guild_ListDetails clanDetail);
bool GetJueweiUp();
void SetJueweiUp();  // it has been shown

// --- the login
std::string GetNotice();
std::int64_t GetUserUUID();
std::int64_t GetUserCode();
std::string GetUserAccounts();
std::string GetUserPassword();
std::int64_t GetPin();  // every login request carries it
void Clear();           // logout: all that belongs to the account goes

}  // namespace UserDataManagerClient
