#pragma once
// Data of the logged-in player. Message handlers write it, directly or through UserDataManagerServer. Most other code reads it
// through UserDataManagerClient.
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "data/GeneralAwardData.h"
#include "engine/signal.h"
#include "protocol/core/PlayerRecords.h"
#include "protocol/economy/BuildingRecords.h"
#include "protocol/social/Guild.h"

// Generals, buildings and equipment are shared records. A change usually creates a new record, so an older pointer still shows
// the old values.
using Warrior = std::shared_ptr<CLS_WarriorInfo>;
using WarriorList = std::vector<Warrior>;
using Building = std::shared_ptr<CLS_BuildingPlayerInfo>;
using Equip = std::shared_ptr<CLS_EquipInfo>;

class UserDataManager {
public:
  static UserDataManager& Instance();  // creates the object at its first use; logout deletes it

  std::string Notice;  // the latest system notice
  std::int64_t UUID = 0;
  std::int64_t Code = 0;  // sent by the login server; the game server requires this code at login

  // UserInfoBase and UserInfoMisc are empty until the game server has sent the player's data.
  std::optional<CLS_Info_Base> UserInfoBase;
  std::optional<CLS_Info_Misc> UserInfoMisc;
  std::vector<CLS_ItemInfo> UserBagClsItemInfos;

  WarriorList WarriorData;                     // the player's generals, except those already chosen, for example for a sale
  OrderedMap<std::int64_t, Warrior> warriors;  // all generals of the player
  Signal<> warriorsListed;                     // sent when a general was added to or removed from WarriorData
  Signal<Warrior> warriorUpdated;
  std::int32_t CombatPower = 0;

  OrderedMap<std::int32_t, Building> FeifBuilding;
  OrderedMap<std::int32_t, CLS_ScienceInfo> ScienceInfo;  // the player's progress in the sciences, keyed by ScienceType
  OrderedMap<std::int64_t, Equip> WarriorEquip;

  G2C_Guild_ListDetails ClanDetails;  // latest details of the player's clan

  bool isNewRole = false;        // true if the player creates his lord during this login
  bool isJueweiUp = false;       // true: the new title of nobility must be shown before a level-up or a task's awards
  GeneralAwardData UpAwardData;  // awards to show when the level-up screen closes

  // Secrets of the login. Never log them.
  std::string Open_id;  // the account's name, or the account's id on the platform
  std::string password;
  std::string Access_token, Client_id, UserId;
  std::string client_id, client_token, refresh_token, token_type, expires_in;
  std::string localuseraccount, localuserpassword;
};
