// Red envelopes: a player gives ingots, and the fastest members of his clan get random shares.
#include <algorithm>
#include <numeric>

#include "answers.h"
#include "chance.h"
#include "clans.h"
#include "constants.h"
#include "crowd.h"
#include "mails.h"
#include "midnight.h"
#include "protocol/social/RedPacket.h"
#include "simulated_players.h"
#include "tables.h"

namespace {

// Splits ingots into random shares, hands these out to clan members, and refunds what is left when
// an envelope expires. give() adds an envelope to a list that the whole world shares, and
// announce() tells the clan. Players and simulated members both take shares through grab(). Most
// access goes through envelopesOf(), which first removes expired envelopes. Shares and the surplus
// fields in Packet describe the same remainder, so they must change together.
struct Envelope {
  CLS_RedPacket Packet;
  std::int64_t Guild{};
  DateTime End;
  std::vector<std::int32_t> Shares;  // ingots in each share that nobody has taken yet
};
// LastId is stored beside the list, so an id isn't used again after its envelope is removed. The
// first id is 1.
struct Envelopes {
  std::vector<Envelope> All;  // the oldest first
  std::int64_t LastId{};
};

struct EnvelopesToday {
  DateTime Day{0};
  std::int32_t Given{}, Grabbed{};
};

// Read the counters through this function, since it sets both to zero on a new day.
EnvelopesToday& today(Player& player) {
  auto& counts = player.of<EnvelopesToday>();
  if (isNewDay(counts.Day)) counts = {counts.Day};
  return counts;
}
bool canTakeShare(Player& player) { return today(player).Grabbed < number(EGlobalId::每日最大领红包数); }

CLS_RedPacketMember member(const Player& player, std::int32_t bonus = 0) {
  return {.PlayerID = player.id(), .HeadId = player.base.HeadIndex, .Name = player.base.Name, .Bonus = bonus};
}

// Takes no payment, so a caller that wants one must charge the player first. Needs at least one
// share and at least one ingot per share. The returned reference is valid only until the list
// changes.
Envelope& give(Player& player, std::int32_t sugar, std::int32_t shares, std::string text, std::int64_t guild) {
  auto& envelopes = player.world.of<Envelopes>();
  Envelope envelope{.Packet = {.RedPacketsID = ++envelopes.LastId,
                               .TotalSugar = sugar,
                               .TotalNumber = shares,
                               .SurplusSugar = sugar,
                               .SurplusNumber = shares,
                               .Owner = member(player),
                               .Txt = std::move(text)},
                    .Guild = guild,
                    .End = DateTime::Now().AddSeconds(3600.0 * number(EGlobalId::红包有效时间))};
  // Draws each share from 1 up to about twice the average of what is left, but leaves at least one
  // ingot for each later share. For 50 ingots in 5 shares, the first is between 1 and 19, which
  // averages 10. If it is 15, the next is between 1 and 16, from 35 ingots in 4 shares. The last
  // share takes the rest, so the shares add up to the full amount.
  for (std::int32_t left = sugar; shares > 0; --shares) {
    const std::int32_t most = std::max(1, 2 * left / shares - 1),
                       share = shares == 1 ? left : chance().between(1, std::min(most, left - shares + 1) + 1);
    envelope.Shares.push_back(share);
    left -= share;
  }
  return envelopes.All.emplace_back(std::move(envelope));
}

// The list of takers is what limits each player to one share per envelope.
bool hasGrabbed(const Player& player, const Envelope& envelope) {
  return std::ranges::find(envelope.Packet.ListMember, player.id(), &CLS_RedPacketMember::PlayerID) !=
         envelope.Packet.ListMember.end();
}

CLS_RedPacketsInfo entry(const Player& player, const Envelope& envelope) {
  using enum ERedPacketState;
  // Having taken a share comes first, so a player who got one still sees that after the envelope
  // is empty.
  const auto state = hasGrabbed(player, envelope) ? 已领取 : envelope.Shares.empty() ? 已抢完 : 可领取;
  return {.RedPacketsID = envelope.Packet.RedPacketsID,
          .Owner = envelope.Packet.Owner,
          .State = int(state),
          .TimeEnd = int((envelope.End - DateTime::Now()).TotalSeconds())};
}

// Each recipient gets his own entry, because the state depends on who is looking.
void announce(const World& world, const Envelope& envelope) {
  for (const auto& [id, player] : world.players)
    if (player->base.GuildUid == envelope.Guild) player->tell(G2C_Red_Packet_Receive{.Info = entry(*player, envelope)});
}

// If the envelope has expired, mails the remaining ingots to the player who gave it, and returns true.
bool refundIfExpired(const World& world, const Envelope& envelope) {
  if (DateTime::Now() <= envelope.End) return false;
  Player* owner = world.find(envelope.Packet.Owner.PlayerID);
  // An envelope whose owner can't be found, or that has nothing left, still counts as expired, but
  // no mail is sent.
  if (owner && envelope.Packet.SurplusSugar > 0)
    post(*owner, {.MailInfo = {.Title = "红包退还"},
                  .Body = "红包已过期，无人领取的元宝已退还。",  // text: envelope expired, here are the remaining ingots
                  .listAward = {{.Type = EAwardType::元宝, .Count = envelope.Packet.SurplusSugar}}});
  return true;
}

// Compares only clan ids. Players without a clan share the id 0 and would match each other, so
// callers must make sure that the player has a clan.
std::vector<Player*> fellowsOf(const Player& player) {
  auto lords = simulatedPlayers(player.world);
  std::erase_if(lords, [&](const Player* lord) { return lord->base.GuildUid != player.base.GuildUid; });
  return lords;
}

// The test itself sends the refund. std::erase_if calls it exactly once for each envelope, so
// nobody is refunded twice.
void removeExpired(World& world) {
  std::erase_if(world.of<Envelopes>().All, [&](const Envelope& envelope) { return refundIfExpired(world, envelope); });
}

// Returns all envelopes on the server. If the player's clan has simulated members but no envelope, one of these members first
// gives an envelope, with a share for the player and for each simulated member.
std::vector<Envelope>& envelopesOf(Player& player) {
  clans::of(player);
  auto& all = player.world.of<Envelopes>().All;
  removeExpired(player.world);
  const auto fellows = fellowsOf(player);
  const auto given = [&](const Envelope& envelope) { return envelope.Guild == player.base.GuildUid; };
  // An empty envelope still counts until it expires, so a new gift doesn't follow at once. With 4
  // simulated members, the 500 ingots are split into 5 shares. The reference `all` stays valid
  // when give() appends, because it refers to the list and not to an element.
  if (!fellows.empty() && std::ranges::none_of(all, given))
    announce(player.world, give(*fellows.front(), 500, int(fellows.size()) + 1, "恭喜发财，大吉大利！", player.base.GuildUid));
  return all;
}

// The caller must check that a share is left and that the player hasn't taken one yet. The daily
// limit is also the caller's task, so simulated members aren't held to it.
std::int32_t grab(Player& player, Envelope& envelope) {
  const auto bonus = envelope.Shares.back();
  envelope.Shares.pop_back();
  auto& packet = envelope.Packet;
  // Keeps the surplus equal to the sum of the remaining shares. The refund pays out this number.
  packet.SurplusSugar -= bonus;
  --packet.SurplusNumber;
  packet.ListMember.push_back(member(player, bonus));
  player.gain({.Type = EAwardType::元宝, .Count = bonus});
  return bonus;
}

// Simulated members of the player's clan also take shares: from each envelope, about one share every 30 seconds.
const EverySecond generosity{[](Player& player) {
  if (!player.base.GuildUid) return removeExpired(player.world);  // he may have left his clan after giving an envelope
  // The loop refers to elements of the list, so its body must not add or remove envelopes.
  for (auto& envelope : envelopesOf(player)) {
    if (envelope.Guild != player.base.GuildUid || envelope.Shares.empty() || chance().between(0, 30) != 0) continue;
    // Only the first member without a share takes one, then the loop ends. This spreads the
    // members' shares over time.
    for (auto* lord : fellowsOf(player))
      if (!hasGrabbed(*lord, envelope)) {
        grab(*lord, envelope);
        break;
      }
  }
}};

// These envelopes cost the giver nothing and don't count toward a daily limit. The checks come
// first because entryFor() needs somebody to choose from.
const Crowd givers("envelopes", 50, [](Player& player, int count) {
  const auto fellows = fellowsOf(player);
  if (!player.base.GuildUid || fellows.empty()) return;
  announce(player.world, give(*entryFor(count, fellows), 50, 5, "恭喜发财！", player.base.GuildUid));
});

// Sets the remaining seconds in a copy, so the stored packet doesn't change. The untaken shares
// aren't part of Packet, so the client doesn't learn their sizes.
CLS_RedPacket describe(const Envelope& envelope) {
  auto packet = envelope.Packet;
  packet.TimeEnd = int((envelope.End - DateTime::Now()).TotalSeconds());
  return packet;
}

// An envelope of another clan is treated as missing. The pointer is valid only until the list
// changes, so don't call envelopesOf() while using it.
Envelope* find(Player& player, std::int64_t id) {
  for (auto& envelope : envelopesOf(player))
    if (envelope.Packet.RedPacketsID == id && envelope.Guild == player.base.GuildUid) return &envelope;
  return nullptr;
}

const Answers redPackets{
    answer([](Player& player, const C2G_Red_Packet_List&) {
      G2C_Red_Packet_List reply{.GetMax = !canTakeShare(player)};
      for (const auto& envelope : envelopesOf(player))
        if (envelope.Guild == player.base.GuildUid) reply.Info.push_back(entry(player, envelope));
      return reply;
    }),
    answer([](Player& player, const C2G_Red_Packet_Info& request) {
      const auto* envelope = find(player, request.RedPacketsID);
      return envelope ? G2C_Red_Packet_Info{.Info = describe(*envelope)} : G2C_Red_Packet_Info{.Error = RedPacketError::gone};
    }),
    answer([](Player& player, const C2G_Give_Red_Packet& request) {
      clans::of(player);
      // Ensures at least one ingot for each share, as give() requires.
      if (request.Number < 1 || request.Sugar < request.Number) refuse(EProtocolResult::失败);
      if (today(player).Given >= number(EGlobalId::每日最大发红包数)) refuse(EProtocolResult::今日发红包达到上限);
      player.pay({{.Type = EAwardType::元宝, .Count = request.Sugar}});
      // Counted after payment, so a failed payment doesn't use up one of the day's envelopes.
      ++today(player).Given;
      announce(player.world, give(player, request.Sugar, request.Number, request.Txt, player.base.GuildUid));
      return G2C_Give_Red_Packet{};
    }),
    answer([](Player& player, const C2G_Get_Red_Packet& request) {
      auto* envelope = find(player, request.RedPacketsID);
      if (!envelope) return G2C_Get_Red_Packet{.Error = RedPacketError::gone};
      if (hasGrabbed(player, *envelope)) refuse(EProtocolResult::已经抢过该红包);
      // The reply still describes the envelope, including the members who took its shares.
      if (envelope->Shares.empty()) return G2C_Get_Red_Packet{.Error = RedPacketError::noShareLeft, .Info = describe(*envelope)};
      if (!canTakeShare(player)) refuse(EProtocolResult::今日领红包达到上限);
      const auto bonus = grab(player, *envelope);
      // Must come before the reply, whose GetMax reads the new count. With a limit of 10, the
      // tenth share already reports that the limit is reached.
      ++today(player).Grabbed;
      return G2C_Get_Red_Packet{.Bonus = bonus, .GetMax = !canTakeShare(player), .Info = describe(*envelope)};
    }),
};

}  // namespace
