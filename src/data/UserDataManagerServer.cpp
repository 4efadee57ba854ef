#include "data/UserDataManagerServer.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "app/MainManager.h"
#include "app/MessageDispatcher.h"
#include "engine/script/table.h"
#include "sdk/IMManager.h"

namespace {

constexpr std::int32_t academy = 25;  // its place in the fief: sciences are learned there

UserDataManager& store() { return UserDataManager::Instance(); }

template <class T>
std::shared_ptr<T> shared(const T& record) {
  return std::make_shared<T>(record);
}

// Scripts also reach the fields that the game itself has no use for.
template <auto Field>
void set(std::remove_reference_t<decltype(store().*Field)> value) {
  store().*Field = std::move(value);
}

using Store = UserDataManager;

const script::Table<void> writes{"UserDataManagerServer",
                                 {{"SetUserToken", set<&Store::Access_token>},
                                  {"SetPlatformData_Access_token", set<&Store::Access_token>},
                                  {"SetPlatformData_Client_id", set<&Store::Client_id>},
                                  {"SetPlatformData_Open_id", set<&Store::Open_id>},
                                  {"SetPlatformData_UserId", set<&Store::UserId>},
                                  {"SetPlatformData_client_id", set<&Store::client_id>},
                                  {"SetPlatformData_client_token", set<&Store::client_token>},
                                  {"SetPlatformData_refresh_token", set<&Store::refresh_token>},
                                  {"SetPlatformData_token_type", set<&Store::token_type>},
                                  {"SetPlatformData_expires_in", set<&Store::expires_in>},
                                  {"SetLacalAccount", set<&Store::localuseraccount>},
                                  {"SetLacalpassword", set<&Store::localuserpassword>}}};

}  // namespace

void UserDataManagerServer::SetNotice(std::string notice) { store().Notice = std::move(notice); }
void UserDataManagerServer::SetUserUUID(std::int64_t uuid) { store().UUID = uuid; }
void UserDataManagerServer::SetUserCode(std::int64_t code) { store().Code = code; }
void UserDataManagerServer::SetUserAccounts(std::string account) { store().Open_id = std::move(account); }
void UserDataManagerServer::SetUserPassword(std::string password) { store().password = std::move(password); }

// --- the lord -----------------------------------------------------------------------------------------------------------

void UserDataManagerServer::SetUserInfoGetAll(const G2C_Info_GetAll& all) {
  store().UserInfoBase = all.InfoBase;
  store().UserInfoMisc = all.InfoMisc;
}

void UserDataManagerServer::SetUserInfoBase(const CLS_Info_Base& info) {
  const auto before = store().UserInfoBase ? store().UserInfoBase->GuildUid : 0;
  // The chat room bears the name of the stored clan: it is left before that changes, and joined after.
  const bool moves = before != info.GuildUid;
  if (moves && before != 0) MainManager::Im().LeaveGuildeChat();
  store().UserInfoBase = info;
  if (moves && info.GuildUid != 0) MainManager::Im().JoinGuildeChat();
}

void UserDataManagerServer::SetUserInfoMisc(const CLS_Info_Misc& info) { store().UserInfoMisc = info; }

void UserDataManagerServer::ModifyMiscValue(std::int32_t key, std::int32_t value) {
  if (store().UserInfoMisc) store().UserInfoMisc->DictFlagClient[key] = value;
}

void UserDataManagerServer::SetUserLive(std::int32_t level) {
  if (store().UserInfoBase) store().UserInfoBase->Level = level;
}

void UserDataManagerServer::SetUserExp(std::int32_t exp) {
  if (store().UserInfoBase) store().UserInfoBase->Exp = exp;
}

void UserDataManagerServer::ModifyUserName(std::string name) {
  if (store().UserInfoBase) store().UserInfoBase->Name = std::move(name);
}

void UserDataManagerServer::SetUserBagData(std::vector<CLS_ItemInfo> bag) { store().UserBagClsItemInfos = std::move(bag); }

// --- generals -----------------------------------------------------------------------------------------------------------

void UserDataManagerServer::SetCombatPower(std::int32_t combatPower) {
  store().CombatPower = combatPower;
  MessageDispatcher::SendMessage(DispatcherName::UI_RefreshCombatPower);
}

void UserDataManagerServer::SetWarriorData(const std::vector<CLS_WarriorInfo>& all) {
  store().WarriorData.clear();
  store().warriors.clear();
  for (const auto& warrior : all)
    if (const auto kept = shared(warrior); store().warriors.insert(warrior.Id, kept)) store().WarriorData.push_back(kept);
  store().warriorsListed();
  for (const auto* event :
       {"RefreshPageCityUiPlayerData", DispatcherName::UI_General_DataCallback, DispatcherName::UI_RefreshWarPack})
    MessageDispatcher::SendMessage(event);
}

void UserDataManagerServer::AddWarriorData(const CLS_WarriorInfo& warrior) {
  if (store().warriors.contains(warrior.Id)) return UpdateWarriorData(warrior);
  store().WarriorData.push_back(store().warriors[warrior.Id] = shared(warrior));
  store().warriorsListed();
}

void UserDataManagerServer::UpdateWarriorData(const CLS_WarriorInfo& warrior) {
  const auto kept = store().warriors[warrior.Id] = shared(warrior);
  for (auto& listed : store().WarriorData)
    if (listed->Id == warrior.Id) listed = kept;
  store().warriorUpdated(kept);
}

void UserDataManagerServer::RemoveWarriorData(std::int64_t id) {
  store().warriors.erase(id);
  std::erase_if(store().WarriorData, [id](const Warrior& warrior) { return warrior->Id == id; });
  store().warriorsListed();
}

// The lord's own pieces and the divine ones aren't kept with those of the generals.
bool UserDataManagerServer::IsForGenerals(const CLS_EquipInfo& piece) {
  return piece.EquipType >= int(EEquipType::武将武器) && piece.EquipType <= int(EEquipType::武将战靴);
}

void UserDataManagerServer::AddWarriorEquip(const OrderedMap<std::int64_t, CLS_EquipInfo>& unworn) {
  for (const auto& [id, piece] : unworn)
    if (IsForGenerals(piece)) store().WarriorEquip[id] = shared(piece);
}

// --- the fief -----------------------------------------------------------------------------------------------------------

void UserDataManagerServer::SetFiefBuildingData(const OrderedMap<std::int32_t, CLS_BuildingPlayerInfo>& all) {
  store().FeifBuilding.clear();
  for (const auto& [id, building] : all) store().FeifBuilding[id] = shared(building);
}

void UserDataManagerServer::SetFiefBuildingItemData(const CLS_BuildingPlayerInfo& building) {
  store().FeifBuilding[building.Id] = shared(building);
}

void UserDataManagerServer::SetFiefBuildingItemRecruitInfo(const CLS_RecruitInfo& recruiting) {
  if (const auto* building = store().FeifBuilding.find(recruiting.Id)) (*building)->RecruitInfo = recruiting;
}

void UserDataManagerServer::SetFiefScienceInfoData(const CLS_ScienceInfo& science) {
  store().ScienceInfo[science.ScienceType] = science;
  if (const auto* building = store().FeifBuilding.find(academy)) (*building)->ScienceInfo = science;
}

void UserDataManagerServer::RefreshFiefBuildingItemData(const OrderedMap<std::int32_t, CLS_BuildingPlayerInfoSimple>& stocks) {
  for (const auto& [id, stock] : stocks)
    if (const auto* building = store().FeifBuilding.find(stock.Id)) (*building)->Stock = stock.Stock;
}
