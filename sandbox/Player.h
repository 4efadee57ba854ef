#pragma once
// A player of the game server. The rules that answer requests change the player's data. The server sends these changes to the
// client before the answer.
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

std::vector<CLS_AwardItem> goods(std::string_view text);  // parses awards or prices, written as "type_id_count|..."
// Leaves out items, generals and equipment that designers have removed from the tables.
std::vector<CLS_AwardItem> existing(std::vector<CLS_AwardItem> awards);

class Player : public Records {
public:
  Player(World& world, std::filesystem::path file);

  World& world;
  Client* client = nullptr;  // null while the player is offline
  Client* fight = nullptr;   // connection to the fight server during a battle against another player; otherwise null
  std::int64_t session = 0;  // login code; the client sends the same code when it reconnects

  // A recent request and its successful answer. If the answer gets lost, the client repeats the request and receives the stored
  // answer.
  struct Answered {
    std::vector<std::byte> request, answer;
  };
  std::map<EProtocolId, std::deque<Answered>> answered;
  // The server writes this number into the header of answers (MessageHeader::Pin). If the number changes, the client knows that
  // the server was restarted and has lost `answered`.
  const std::int64_t runId = std::int64_t{repeatsAnswersMark} << 32 | (digest::randomId() & 0xFFFF'FFFF);

  // Refunds the cost of a battle. Called at the next login if the connection broke before the battle started. Must not refund
  // attempts that were already restored at midnight.
  std::function<void()> refundBattle;

  CLS_Info_Base& base = of<CLS_Info_Base>();
  CLS_Info_Misc& misc = of<CLS_Info_Misc>();
  std::vector<CLS_ItemInfo>& items = of<Belongings>().Items;
  std::vector<CLS_WarriorInfo>& warriors = of<Belongings>().Warriors;
  std::vector<CLS_EquipInfo>& equips = of<Belongings>().Equips;

  void start();  // sets the initial values of a new player
  std::int32_t combatPower() const;
  std::int64_t id() const { return base.Puid; }
  const ConfigVipPrivilege& privileges() const;  // returns the table row for the player's VIP level

  // gain() and give() accept all kinds of awards: money, resources, soldiers, items, generals, equipment...
  void gain(const CLS_AwardItem& what);
  // Gives the player those awards that still exist, and returns them.
  std::vector<CLS_AwardItem> give(std::vector<CLS_AwardItem> awards);
  std::vector<CLS_AwardItem> give(std::string_view awards) { return give(goods(awards)); }
  // Like give(), but refuses the request if none of the goods exists any more, because the player pays for them.
  std::vector<CLS_AwardItem> giveBought(const std::vector<CLS_AwardItem>& goods);
  void pay(const std::vector<CLS_AwardItem>& price);  // refuses the request if the player can't pay the whole price
  void payGold(std::int64_t price);                   // pays the rest in ingots if there isn't enough gold
  std::int64_t owned(const CLS_AwardItem& kind) const;
  std::int64_t room(EAwardType kind) const;  // amount that still fits into the storage

  template <class Message>
  void tell(const Message& message) {
    if (client) client->tell(message);
  }
  void tellAll();      // sends all generals, equipment and items to a client that has just entered the game
  void tellChanges();  // sends the data that has changed since the last call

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
  std::optional<Told> told_;  // data that was last sent to the client
};
