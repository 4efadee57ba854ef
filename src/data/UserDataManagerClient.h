#pragma once
// Reads the player's data. Numbers are 0 and lists are empty until the server has sent the data.
#include "data/UserDataManager.h"

enum class EUserInfoMiscFlag;

enum class EBuildingType;

namespace UserDataManagerClient {

const CLS_Info_Base* GetUserInfoBase();  // null until the game server has sent the player's data
const CLS_Info_Misc* GetUserInfoMisc();
std::int64_t GetPuid();
std::int32_t GetUserLevel();
std::int64_t GetUserGem();  // the player's ingots
std::int64_t GetUserGold();
bool GetWhetherVIP();
bool IsInClan();
std::int32_t GetCombatPower();
DateTime GetSeverOpenTime();

// --- flags that the client stores on the server
std::int32_t GetFlagValue(std::int32_t key);
std::int32_t GetFlagValue(EUserInfoMiscFlag type, std::int32_t index);
EUserInfoMiscFlag GetFlagType(std::int32_t key);
// Returns the flags of one type, with their keys. For 地图收藏 (bookmarked cities), the values are the ids of the
// cities, and removed bookmarks are omitted.
OrderedMap<std::int32_t, std::int32_t> GetFlagDict(EUserInfoMiscFlag type);

// --- belongings
const std::vector<CLS_ItemInfo>& GetBagInfo();
std::int32_t GetItemNumer(std::int32_t id);
std::int32_t GetNumerById(std::int32_t id);  // like GetItemNumer, but also works for silver
// Returns the player's generals, except those that AddNoShowWarData() has removed, for example because they are offered for sale.
const WarriorList& GetWarriorData();
const OrderedMap<std::int64_t, Equip>& GetWarriorEquipInfos();

// --- the fief
const OrderedMap<std::int32_t, Building>& GetFiefBuildingData();
Building GetBuildingInfo(EBuildingType type);
std::int32_t GetBuildingLevel(EBuildingType type);   // 0 if there is no such building
std::int32_t GetIndexBuildType(EBuildingType type);  // site of this building in the fief (ConfigBuildingPlayer::Id); -1: none
const OrderedMap<std::int32_t, CLS_ScienceInfo>& GetFiefScienceData();

void updateBuildTime();  // reduces the remaining building and research times by one second

// --- clan and title
const G2C_Guild_ListDetails& GetClanDetail();
void SetClanDetail(G2C_Guild_ListDetails clanDetail);
bool GetJueweiUp();
void SetJueweiUp();  // sets isJueweiUp to false

// --- the login
std::string GetNotice();
std::int64_t GetUserUUID();
std::int64_t GetUserCode();
std::string GetUserAccounts();
std::string GetUserPassword();
std::int64_t GetPin();  // constant number in the header of login requests (MessageHeader::Pin)
void Clear();           // deletes the account's data from memory; called at logout

}  // namespace UserDataManagerClient
