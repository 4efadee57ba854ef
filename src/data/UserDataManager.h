#pragma once
// The logged-in player as the game server tells it. The handlers of its messages write here, through UserDataManagerServer
// or into the records; everyone else reads through UserDataManagerClient.
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "data/GeneralAwardData.h"
#include "engine/signal.h"
#include "protocol/core/PlayerRecords.h"
#include "protocol/economy/BuildingRecords.h"
#include "protocol/social/Guild.h"

// Each general, building and piece of equipment exists once. Whoever keeps one keeps it as it was: news of it come as a new
// record under the same id.
using Warrior = std::shared_ptr<CLS_WarriorInfo>;
using WarriorList = std::vector<Warrior>;
using Building = std::shared_ptr<CLS_BuildingPlayerInfo>;
using Equip = std::shared_ptr<CLS_EquipInfo>;

class UserDataManager {
public:
  static UserDataManager& Instance();  // of the present login

  std::string Notice;  // of the system
  std::int64_t UUID = 0;
  std::int64_t Code = 0;  // the login server's ticket for the game server

  std::optional<CLS_Info_Base> UserInfoBase;  // both come with the snapshot
  std::optional<CLS_Info_Misc> UserInfoMisc;
  std::vector<CLS_ItemInfo> UserBagClsItemInfos;

  WarriorList WarriorData;                     // what the rosters list: without those that stand in a line-up or on a market
  OrderedMap<std::int64_t, Warrior> warriors;  // all that are owned
  Signal<> warriorsListed;                     // some came or went
  Signal<Warrior> warriorUpdated;
  std::int32_t CombatPower = 0;

  OrderedMap<std::int32_t, Building> FeifBuilding;
  OrderedMap<std::int32_t, CLS_ScienceInfo> ScienceInfo;  // by type
  OrderedMap<std::int64_t, Equip> WarriorEquip;

  G2C_Guild_ListDetails ClanDetails;  // received last

  bool isNewRole = false;        // made during this login
  bool isJueweiUp = false;       // a promotion in nobility waits to be shown
  GeneralAwardData UpAwardData;  // waits until the level-up screen closes

  // Secrets of the login. Never log them.
  std::string Open_id;  // the account's name, or its id at the platform
  std::string password;
  std::string Access_token, Client_id, UserId;
  std::string client_id, client_token, refresh_token, token_type, expires_in;
  std::string localuseraccount, localuserpassword;
};
