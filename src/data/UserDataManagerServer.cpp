/*
 * Stores what the server sends in UserDataManager and then announces the change. The functions for
 * the lord, the bag, the generals and the fief first write and then call notifyChanged() with the
 * kind of data, so listeners already find the new values. The `news` objects list the event names
 * for each kind. Changes of generals also send the store's own signals. The plain login setters
 * and the Lua setters in `writes` announce nothing.
 */
#include "data/UserDataManagerServer.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "app/MainManager.h"
#include "data/UserDataManagerClient.h"
#include "data/building_types.h"
#include "data/player_news.h"
#include "engine/script/table.h"
#include "protocol/core/player_flags.h"
#include "sdk/IMManager.h"

namespace {

using enum EInfoUpdateMode;

UserDataManager& playerData() { return UserDataManager::Instance(); }

// Copies the record into a new object, so holders of an older pointer keep the old values.
template <class T>
std::shared_ptr<T> shared(const T& record) {
  return std::make_shared<T>(record);
}

// Lets Lua scripts change a field of the player's data.
template <auto Field>
void set(std::remove_reference_t<decltype(playerData().*Field)> value) {
  // The parameter has the field's type without the reference, so the value arrives as a separate
  // object that can be moved into the store.
  playerData().*Field = std::move(value);
}

// Returns true for equipment that generals can wear. UserDataManager stores no other equipment.
bool IsForGenerals(const CLS_EquipInfo& piece) {
  // Relies on the types for generals having consecutive numbers in EEquipType; both ends belong to
  // the range.
  return piece.EquipType >= int(EEquipType::武将武器) && piece.EquipType <= int(EEquipType::武将战靴);
}

using Store = UserDataManager;

const script::Table<void> writes{"UserDataManagerServer",
                                 {{"SetBankStatus",
                                   +[](std::int32_t status) {
                                     // Until the player's data has arrived, there is nowhere to
                                     // store the status, and it is dropped.
                                     if (playerData().UserInfoMisc)
                                       playerData().UserInfoMisc->set(EFlagInt::长安夺宝活动状态, status);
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

void UserDataManagerServer::SetNotice(std::string notice) { playerData().Notice = std::move(notice); }
void UserDataManagerServer::SetUserUUID(std::int64_t uuid) { playerData().UUID = uuid; }
void UserDataManagerServer::SetUserCode(std::int64_t code) { playerData().Code = code; }
void UserDataManagerServer::SetUserAccounts(std::string account) { playerData().Open_id = std::move(account); }
void UserDataManagerServer::SetUserPassword(std::string password) { playerData().password = std::move(password); }

// --- the lord -----------------------------------------------------------------------------------------------------------

static const news::Names<LordChanged> lordNews{typeName<BelongingsChanged>(), "UI_PAY_BACK", "RefreshPageCityUiPlayerData"};

// Stores both parts before the single announcement, so listeners never see new base data beside
// old misc data from this message. Unlike SetUserInfoBase(), it doesn't touch the clan's chat
// room.
void UserDataManagerServer::SetUserInfoGetAll(const G2C_Info_GetAll& all) {
  playerData().UserInfoBase = all.InfoBase;
  playerData().UserInfoMisc = all.InfoMisc;
  notifyChanged<LordChanged>();
}

void UserDataManagerServer::SetUserInfoBase(const CLS_Info_Base& info) {
  // 0 stands both for no clan and for no data yet. A change from 0 to 7 therefore just joins a
  // room, 7 to 9 leaves one and joins another, and 7 to 0 just leaves.
  const auto before = playerData().UserInfoBase ? playerData().UserInfoBase->GuildUid : 0;
  // The name of the chat room is made from the stored clan id. So the client must leave the old room before it stores the new
  // id, and join the new room afterwards.
  const bool moves = before != info.GuildUid;
  if (moves && before != 0) MainManager::Im().LeaveGuildeChat();
  playerData().UserInfoBase = info;
  notifyChanged<LordChanged>();
  if (moves && info.GuildUid != 0) MainManager::Im().JoinGuildeChat();
}

void UserDataManagerServer::SetUserInfoMisc(const CLS_Info_Misc& info) {
  playerData().UserInfoMisc = info;
  notifyChanged<LordChanged>();
}

// Adds the flag if the key is new. Before the player's data has arrived, the value is dropped, but
// the announcement still goes out. The setters for level, experience and name below treat early
// calls in the same way.
void UserDataManagerServer::ModifyMiscValue(std::int32_t key, std::int32_t value) {
  if (playerData().UserInfoMisc) playerData().UserInfoMisc->DictFlagClient[key] = value;
  notifyChanged<LordChanged>();
}

void UserDataManagerServer::SetUserLive(std::int32_t level) {
  if (playerData().UserInfoBase) playerData().UserInfoBase->Level = level;
  notifyChanged<LordChanged>();
}

void UserDataManagerServer::SetUserExp(std::int32_t exp) {
  if (playerData().UserInfoBase) playerData().UserInfoBase->Exp = exp;
  notifyChanged<LordChanged>();
}

void UserDataManagerServer::ModifyUserName(std::string name) {
  if (playerData().UserInfoBase) playerData().UserInfoBase->Name = std::move(name);
  notifyChanged<LordChanged>();
}

// --- the bag ------------------------------------------------------------------------------------------------------------

static const news::Names<BagChanged> bagNews{typeName<BelongingsChanged>(), "Bag_GetBagMessge"};

void UserDataManagerServer::SetUserBagData(std::vector<CLS_ItemInfo> bag) {
  playerData().UserBagClsItemInfos = std::move(bag);
  notifyChanged<BagChanged>();
}

void UserDataManagerServer::UpdateBagItem(const CLS_UpdateInfoItem& change) {
  auto& bag = playerData().UserBagClsItemInfos;
  const auto mode = EInfoUpdateMode(change.Mode);
  const auto at = std::ranges::find(bag, change.ItemInfo.Id, &CLS_ItemInfo::Id);
  // An item that isn't in the bag is added even if the mode is Update; a Remove for it changes
  // nothing.
  if (at == bag.end()) {
    if (mode != Remove) bag.push_back(change.ItemInfo);
  } else {
    // For Remove, the count in the message is the amount to take away: 5 in the bag and 3 in the
    // message leave 2. For Update, the message holds the whole new stack.
    if (mode == Remove) at->Count -= change.ItemInfo.Count;
    else if (mode == Update) *at = change.ItemInfo;
    // A stack that has been used up leaves the bag, so stackOf() finds nothing and the count reads
    // as 0.
    if (at->Count < 1) bag.erase(at);
  }
  notifyChanged<BagChanged>();
}

// Replaces the whole list. AddWarriorEquip() sends the announcement, even if the new list is
// empty.
void UserDataManagerServer::SetWarriorEquip(const OrderedMap<std::int64_t, CLS_EquipInfo>& unworn) {
  playerData().WarriorEquip.clear();
  AddWarriorEquip(unworn);
}

// Ignores pieces that generals can't wear. A piece whose id is already stored gets a new record.
void UserDataManagerServer::AddWarriorEquip(const OrderedMap<std::int64_t, CLS_EquipInfo>& unworn) {
  for (const auto& [id, piece] : unworn)
    if (IsForGenerals(piece)) playerData().WarriorEquip[id] = shared(piece);
  notifyChanged<BagChanged>();
}

void UserDataManagerServer::UpdateWarriorEquip(const CLS_UpdateInfoEquip& change) {
  const auto& piece = change.EquipInfo;
  if (!IsForGenerals(piece)) return;
  // A general carries his own copies of the pieces he wears, so a changed piece must be replaced
  // there too. The change is made in a copy of the general and stored after the loops:
  // UpdateWarriorData() replaces his record, which the loops are still reading.
  std::optional<CLS_WarriorInfo> wearer;
  for (const auto& [id, general] : playerData().warriors)
    for (const auto& [slot, worn] : general->DictEquiped)
      if (worn.Id == piece.Id) wearer.emplace(*general).DictEquiped[slot] = piece;
  if (wearer) UpdateWarriorData(*wearer);

  auto& all = playerData().WarriorEquip;
  const auto mode = EInfoUpdateMode(change.Mode);
  // Update applies just to a piece that is stored here, and Add just to one that isn't. So an
  // Update for a piece that a general wears doesn't also put it among the unworn ones.
  if (mode == Remove) all.erase(piece.Id);
  else if (mode == (all.contains(piece.Id) ? Update : Add)) all[piece.Id] = shared(piece);
  notifyChanged<BagChanged>();
}

// --- generals -----------------------------------------------------------------------------------------------------------

static const news::Names<GeneralsChanged> generalsNews{typeName<BelongingsChanged>(), "UI_RefreshWarPack",
                                                       "UI_General_DataCallback", "UI_RefreshCombatPower"};

void UserDataManagerServer::SetCombatPower(std::int32_t combatPower) {
  playerData().CombatPower = combatPower;
  notifyChanged<GeneralsChanged>();
}

void UserDataManagerServer::SetWarriorData(const std::vector<CLS_WarriorInfo>& all) {
  playerData().WarriorData.clear();
  playerData().warriors.clear();
  // insert() refuses an id that is already there, so a general sent twice is listed once, with his
  // first record. Both containers share one record for each general.
  for (const auto& warrior : all)
    if (const auto kept = shared(warrior); playerData().warriors.insert(warrior.Id, kept))
      playerData().WarriorData.push_back(kept);
  playerData().warriorsListed();
  notifyChanged<GeneralsChanged>();
}

void UserDataManagerServer::AddWarriorData(const CLS_WarriorInfo& warrior) {
  // A general who is already known is updated instead, because adding him again would list him
  // twice in WarriorData.
  if (playerData().warriors.contains(warrior.Id)) return UpdateWarriorData(warrior);
  playerData().WarriorData.push_back(playerData().warriors[warrior.Id] = shared(warrior));
  playerData().warriorsListed();
  notifyChanged<GeneralsChanged>();
}

void UserDataManagerServer::UpdateWarriorData(const CLS_WarriorInfo& warrior) {
  // Stores a new record instead of changing the old one, so both containers must be given the new
  // pointer. Otherwise WarriorData would go on showing the old values.
  const auto kept = playerData().warriors[warrior.Id] = shared(warrior);
  // Replaces a general just where he is listed. One who was taken out of WarriorData, for example
  // for a sale, stays out, and so warriorsListed isn't sent.
  for (auto& listed : playerData().WarriorData)
    if (listed->Id == warrior.Id) listed = kept;
  playerData().warriorUpdated(kept);
  notifyChanged<GeneralsChanged>();
}

// Takes the general out of both containers. An id that isn't there changes nothing, but the signal
// and the announcement are still sent.
void UserDataManagerServer::RemoveWarriorData(std::int64_t id) {
  playerData().warriors.erase(id);
  std::erase_if(playerData().WarriorData, [id](const Warrior& warrior) { return warrior->Id == id; });
  playerData().warriorsListed();
  notifyChanged<GeneralsChanged>();
}

// --- the fief -----------------------------------------------------------------------------------------------------------

static const news::Names<FiefChanged> fiefNews{DispatcherName::Build_RefreshBuildingData, "City_PushInfoSimple",
                                               "UI_G2C_Help_Fast_Refesh"};

// Updates the remaining times of buildings and research; GetFiefBuildingData() does this at each call. Call settleWork() before
// new data is stored, so that the time that has already passed isn't subtracted from the new data.
static void settleWork() { UserDataManagerClient::GetFiefBuildingData(); }

void UserDataManagerServer::SetFiefBuildingData(const OrderedMap<std::int32_t, CLS_BuildingPlayerInfo>& all) {
  // If the last update was 10 seconds ago, a new countdown of 60000 would otherwise drop to 50000
  // at the next read.
  settleWork();
  playerData().FeifBuilding.clear();
  for (const auto& [id, building] : all) playerData().FeifBuilding[id] = shared(building);
  notifyChanged<FiefChanged>();
}

// Replaces or adds one building and leaves the others alone.
void UserDataManagerServer::SetFiefBuildingItemData(const CLS_BuildingPlayerInfo& building) {
  settleWork();
  playerData().FeifBuilding[building.Id] = shared(building);
  notifyChanged<FiefChanged>();
}

void UserDataManagerServer::SetFiefBuildingItemRecruitInfo(const CLS_RecruitInfo& recruiting) {
  // Changes the shared record in place, so older pointers show the new recruiting data too. No
  // settleWork() is needed, because updateBuildTime() doesn't touch RecruitInfo. An unknown
  // building is skipped.
  if (const auto* building = playerData().FeifBuilding.find(recruiting.Id)) (*building)->RecruitInfo = recruiting;
  notifyChanged<FiefChanged>();
}

void UserDataManagerServer::SetFiefScienceInfoData(const CLS_ScienceInfo& science) {
  settleWork();
  playerData().ScienceInfo[science.ScienceType] = science;
  // The academy's record holds a second copy of the research, which is counted down separately.
  // Both copies must be written, or screens that read the building would show other times than
  // those that read ScienceInfo.
  if (const auto academy = UserDataManagerClient::GetBuildingInfo(EBuildingType::计策府)) academy->ScienceInfo = science;
  notifyChanged<FiefChanged>();
}

void UserDataManagerServer::RefreshFiefBuildingItemData(const OrderedMap<std::int32_t, CLS_BuildingPlayerInfoSimple>& stocks) {
  // Changes nothing but the stock, so running countdowns go on undisturbed. The building is found
  // by the Id inside the record, not by the key of the map, and unknown ones are skipped.
  for (const auto& [id, stock] : stocks)
    if (const auto* building = playerData().FeifBuilding.find(stock.Id)) (*building)->Stock = stock.Stock;
  notifyChanged<FiefChanged>();
}
