#pragma once
// A player of the game server. Modules change its fields; what has changed is told to the client before the answer goes out.
#include <deque>
#include <functional>
#include <map>
#include <optional>
#include <vector>

#include "Client.h"
#include "engine/digest.h"
#include "protocol/core/Info.h"
#include "records.h"

struct ConfigVipPrivilege;

std::vector<CLS_AwardItem> goods(std::string_view text);  // "21_1001_5|2_0_100", as the tables write awards and prices

class Player : public Records {
public:
  Player(World& world, std::filesystem::path file) : Records(std::move(file)), world(world) {}

  World& world;
  Client* client = nullptr;  // none while the player is away
  Client* fight = nullptr;   // the link of a battle against another player
  std::int64_t session = 0;  // the login code; a client that reconnects has the same

  // What went well, the latest of each kind. Whoever hasn't heard it asks the same again: a request has a number of its own.
  struct Answered {
    std::vector<std::byte> request, answer;
  };
  std::map<EProtocolId, std::deque<Answered>> answered;
  const std::int64_t memory = digest::randomId();  // signs the answers: who reads it again knows that they are still known

  // Undoes the charge for a battle that begins, if the link breaks before the client has heard that it does. A new day may have
  // brought as much meanwhile, or more.
  std::function<void()> giveBack;

  CLS_Info_Base& base = of<CLS_Info_Base>();
  CLS_Info_Misc& misc = of<CLS_Info_Misc>();
  std::vector<CLS_ItemInfo>& items = of<Belongings>().Items;
  std::vector<CLS_WarriorInfo>& warriors = of<Belongings>().Warriors;
  std::vector<CLS_EquipInfo>& equips = of<Belongings>().Equips;

  void start();  // for a new player
  std::int32_t combatPower() const;
  std::int64_t id() const { return base.Puid; }
  const ConfigVipPrivilege& privileges() const;  // of his VIP level

  // Money, resources, soldiers, items, generals and equipment, as awards name them.
  void gain(const CLS_AwardItem& what);
  std::vector<CLS_AwardItem> give(std::vector<CLS_AwardItem> awards);  // gains them all, and hands them on for the answer
  std::vector<CLS_AwardItem> give(std::string_view awards) { return give(goods(awards)); }
  void pay(const std::vector<CLS_AwardItem>& price);  // refuses, and takes nothing, where something is lacking
  void payGold(std::int64_t price);                   // ingots make up for what is lacking
  std::int64_t owned(const CLS_AwardItem& kind) const;
  std::int64_t room(EAwardType kind) const;  // until the storage is full

  template <class Message>
  void tell(const Message& message) {
    if (client) client->tell(message);
  }
  void tellAll();      // to a client that knows nothing yet
  void tellChanges();  // since the last time

private:
  struct Belongings {
    std::vector<CLS_ItemInfo> Items;
    std::vector<CLS_WarriorInfo> Warriors;
    std::vector<CLS_EquipInfo> Equips;
  };
  struct Told {
    CLS_Info_Base base;
    CLS_Info_Misc misc;
    Belongings belongings;
    std::int32_t combatPower;
  };
  std::optional<Told> told_;  // what the client knows
};
