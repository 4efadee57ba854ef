#include "data/UserDataManagerServer.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "app/MainManager.h"
#include "app/MessageDispatcher.h"
#include "data/player_news.h"
#include "engine/script/table.h"
#include "protocol/core/player_flags.h"
#include "sdk/IMManager.h"

namespace {

constexpr std::int32_t academy = 25;  // its place in the fief: sciences are learned there

UserDataManager& received() { return UserDataManager::Instance(); }

template <class T>
std::shared_ptr<T> shared(const T& record) {
  return std::make_shared<T>(record);
}

// Scripts also reach the fields that the game itself has no use for.
template <auto Field>
void set(std::remove_reference_t<decltype(received().*Field)> value) {
  received().*Field = std::move(value);
}

using Store = UserDataManager;

const script::Table<void> writes{"UserDataManagerServer",
                                 {{"SetBankStatus",
                                   +[](std::int32_t status) {
                                     if (received().UserInfoMisc)
                                       received().UserInfoMisc->set(EFlagInt::长安夺宝活动状态, status);
                                   }},
                                  {"SetWarriorEquipList", set<&Store::WarriorEquip>},
                                  {"SetUserToken", set<&Store::Access_token>},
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

void UserDataManagerServer::SetNotice(std::string notice) { received().Notice = std::move(notice); }
void UserDataManagerServer::SetUserUUID(std::int64_t uuid) { received().UUID = uuid; }
void UserDataManagerServer::SetUserCode(std::int64_t code) { received().Code = code; }
void UserDataManagerServer::SetUserAccounts(std::string account) { received().Open_id = std::move(account); }
void UserDataManagerServer::SetUserPassword(std::string password) { received().password = std::move(password); }

// --- the lord -----------------------------------------------------------------------------------------------------------

void UserDataManagerServer::SetUserInfoGetAll(const G2C_Info_GetAll& all) {
  received().UserInfoBase = all.InfoBase;
  received().UserInfoMisc = all.InfoMisc;
}

void UserDataManagerServer::SetUserInfoBase(const CLS_Info_Base& info) {
  const auto before = received().UserInfoBase ? received().UserInfoBase->GuildUid : 0;
  // The chat room bears the name of the stored clan: it is left before that changes, and joined after.
  const bool moves = before != info.GuildUid;
  if (moves && before != 0) MainManager::Im().LeaveGuildeChat();
  received().UserInfoBase = info;
  if (moves && info.GuildUid != 0) MainManager::Im().JoinGuildeChat();
}

void UserDataManagerServer::SetUserInfoMisc(const CLS_Info_Misc& info) { received().UserInfoMisc = info; }

void UserDataManagerServer::ModifyMiscValue(std::int32_t key, std::int32_t value) {
  if (received().UserInfoMisc) received().UserInfoMisc->DictFlagClient[key] = value;
}

void UserDataManagerServer::SetUserLive(std::int32_t level) {
  if (received().UserInfoBase) received().UserInfoBase->Level = level;
}

void UserDataManagerServer::SetUserExp(std::int32_t exp) {
  if (received().UserInfoBase) received().UserInfoBase->Exp = exp;
}

void UserDataManagerServer::ModifyUserName(std::string name) {
  if (received().UserInfoBase) received().UserInfoBase->Name = std::move(name);
}

void UserDataManagerServer::SetUserBagData(std::vector<CLS_ItemInfo> bag) { received().UserBagClsItemInfos = std::move(bag); }

// --- generals -----------------------------------------------------------------------------------------------------------

void UserDataManagerServer::SetCombatPower(std::int32_t combatPower) {
  received().CombatPower = combatPower;
  MessageDispatcher::SendMessage(DispatcherName::UI_RefreshCombatPower);
}

void UserDataManagerServer::SetWarriorData(const std::vector<CLS_WarriorInfo>& all) {
  received().WarriorData.clear();
  received().warriors.clear();
  for (const auto& warrior : all)
    if (const auto kept = shared(warrior); received().warriors.insert(warrior.Id, kept)) received().WarriorData.push_back(kept);
  received().warriorsListed();
  for (const auto* event :
       {"RefreshPageCityUiPlayerData", DispatcherName::UI_General_DataCallback, DispatcherName::UI_RefreshWarPack})
    MessageDispatcher::SendMessage(event);
}

void UserDataManagerServer::AddWarriorData(const CLS_WarriorInfo& warrior) {
  if (received().warriors.contains(warrior.Id)) return UpdateWarriorData(warrior);
  received().WarriorData.push_back(received().warriors[warrior.Id] = shared(warrior));
  received().warriorsListed();
}

void UserDataManagerServer::UpdateWarriorData(const CLS_WarriorInfo& warrior) {
  const auto kept = received().warriors[warrior.Id] = shared(warrior);
  for (auto& listed : received().WarriorData)
    if (listed->Id == warrior.Id) listed = kept;
  received().warriorUpdated(kept);
}

void UserDataManagerServer::RemoveWarriorData(std::int64_t id) {
  received().warriors.erase(id);
  std::erase_if(received().WarriorData, [id](const Warrior& warrior) { return warrior->Id == id; });
  received().warriorsListed();
}

// The lord's own pieces and the divine ones aren't kept with those of the generals.
bool UserDataManagerServer::IsForGenerals(const CLS_EquipInfo& piece) {
  return piece.EquipType >= int(EEquipType::武将武器) && piece.EquipType <= int(EEquipType::武将战靴);
}

void UserDataManagerServer::AddWarriorEquip(const OrderedMap<std::int64_t, CLS_EquipInfo>& unworn) {
  for (const auto& [id, piece] : unworn)
    if (IsForGenerals(piece)) received().WarriorEquip[id] = shared(piece);
}

// --- the fief -----------------------------------------------------------------------------------------------------------

static const news::Names<FiefChanged> fiefNews{DispatcherName::Build_RefreshBuildingData, "City_PushInfoSimple",
                                               DispatcherName::UI_G2C_Help_Fast_Refesh};

void UserDataManagerServer::SetFiefBuildingData(const OrderedMap<std::int32_t, CLS_BuildingPlayerInfo>& all) {
  received().FeifBuilding.clear();
  for (const auto& [id, building] : all) received().FeifBuilding[id] = shared(building);
  changed<FiefChanged>();
}

void UserDataManagerServer::SetFiefBuildingItemData(const CLS_BuildingPlayerInfo& building) {
  received().FeifBuilding[building.Id] = shared(building);
  changed<FiefChanged>();
}

void UserDataManagerServer::SetFiefBuildingItemRecruitInfo(const CLS_RecruitInfo& recruiting) {
  if (const auto* building = received().FeifBuilding.find(recruiting.Id)) (*building)->RecruitInfo = recruiting;
  changed<FiefChanged>();
}

void UserDataManagerServer::SetFiefScienceInfoData(const CLS_ScienceInfo& science) {
  received().ScienceInfo[science.ScienceType] = science;
  if (const auto* building = received().FeifBuilding.find(academy)) (*building)->ScienceInfo = science;
  changed<FiefChanged>();
}

void UserDataManagerServer::RefreshFiefBuildingItemData(const OrderedMap<std::int32_t, CLS_BuildingPlayerInfoSimple>& stocks) {
  for (const auto& [id, stock] : stocks)
    if (const auto* building = received().FeifBuilding.find(stock.Id)) (*building)->Stock = stock.Stock;
  changed<FiefChanged>();
}
