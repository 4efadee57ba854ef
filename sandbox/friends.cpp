// Friends, who give each other stamina. Simulated players accept every friend request, at once if they are online. They also
// send stamina every day.
#include "friends.h"

#include <algorithm>
#include <utility>

#include "answers.h"
#include "chance.h"
#include "constants.h"
#include "crowd.h"
#include "deeds.h"
#include "ids.h"
#include "midnight.h"
#include "protocol/core/player_flags.h"
#include "protocol/social/Friend.h"
#include "simulated_players.h"
#include "tables.h"

namespace {

using Ids = std::vector<std::int64_t>;

// One such record exists per player, and friendsOf is the usual way to reach it. Friendship is
// stored on both sides, so a change to one player's `All` must be mirrored in the other's.
// `Asking` holds the ids of those who want to befriend the owner of the record, not of those he
// has asked.
struct Friends {
  Ids All, Asking, Blocked;
  DateTime Day;
  Ids GivenTo, TakenFrom;  // friends who got stamina from the player on `Day`, and friends whose gift of stamina he took
  bool HasLooked{};
  DateTime LastSeen;
};

// Tidies the record on each access, so no timer has to reset the daily lists: the first access on
// a new day empties them. Because the purge can erase from `All` and `Asking`, call this before
// walking one of them; later calls during the walk then find nothing left to erase.
Friends& friendsOf(Player& player) {
  auto& friends = player.of<Friends>();
  if (isNewDay(friends.Day)) {
    friends.GivenTo.clear();
    friends.TakenFrom.clear();
  }
  for (auto* ids : {&friends.All, &friends.Asking})  // removes players who have deleted their characters
    std::erase_if(*ids, [&](std::int64_t id) { return !player.world.find(id); });
  return friends;
}

// Refuses if `more` new friends would exceed the limit. With a limit of 50 and 49 friends, one
// more passes (50 > 50 is false), but two are refused.
void checkRoom(Player& player, std::size_t more = 1) {
  if (friendsOf(player).All.size() + more > std::size_t(number(EGlobalId::好友上限))) refuse(EProtocolResult::好友数量达到上限);
}

// Writes both sides of the friendship, but clears only the request that `one` has received. Pass
// the player who was asked as `one`.
void befriend(Player& one, Player& other) {
  add(friendsOf(one).All, other.id());
  add(friendsOf(other).All, one.id());
  std::erase(friendsOf(one).Asking, other.id());
}

int gift() { return number(EGlobalId::单次赠送体力值); }
// Counts the next gift too, hence the + 1. With gifts of 5 and a daily limit of 50, nine gifts
// taken give 5 * 10 = 50, which is allowed; ten give 55, which isn't.
bool canTakeStamina(Player& player) {  // true if the player can take more stamina today
  return gift() * (std::ssize(friendsOf(player).TakenFrom) + 1) <= number(EGlobalId::每日领取好友体力上限);
}
// A simulated friend counts as having given today without any entry in his GivenTo; a real one
// must have the player in that list. Once the daily limit is reached, no gift waits from anybody.
bool giftWaits(Player& player, Player& from) {
  return canTakeStamina(player) && !has(friendsOf(player).TakenFrom, from.id()) &&
         (isSimulated(from) || has(friendsOf(from).GivenTo, player.id()));
}

// A connected player is seen now. A simulated one gets a time computed from his profile: 3 hours
// away means 10800 seconds ago. For other players it is the time that redDots recorded.
DateTime lastSeen(Player& lord) {
  if (lord.client) return DateTime::Now();
  return isSimulated(lord) ? DateTime::Now().AddSeconds(-3600 * SimulatedProfile(lord.id()).hoursAway)
                           : lord.of<Friends>().LastSeen;
}
bool isOnline(Player& lord) { return lord.client || (isSimulated(lord) && !SimulatedProfile(lord.id()).hoursAway); }

// Ids without a player are skipped, so the result can be shorter than `ids`. In GiveState, 1 means
// that a gift can be taken, 3 that the player has already given today, and 2 neither; 1 wins if
// both apply. `bRecom` tells whether the player's own request is waiting with the other one.
std::vector<CLS_FriendInfo> describe(Player& player, const Ids& ids) {
  std::vector<CLS_FriendInfo> all;
  for (const auto id : ids)
    if (Player* other = player.world.find(id))
      all.push_back({.Uid = id,
                     .HeadIndex = other->base.HeadIndex,
                     .Name = other->base.Name,
                     .Level = other->base.Level,
                     .VipLevel = other->base.VipLevel,
                     .Signature = other->misc.Signature,
                     .GiveState = giftWaits(player, *other)            ? 1
                                  : has(friendsOf(player).GivenTo, id) ? 3
                                                                       : 2,
                     .bOnline = isOnline(*other),
                     .bRecom = has(friendsOf(*other).Asking, player.id()),
                     .LastTime = lastSeen(*other)});
  return all;
}

G2C_Friend_List listFriends(Player& player) { return {.ListItem = describe(player, friendsOf(player).All)}; }
G2C_Friend_ListApply listAsking(Player& player) { return {.ListItem = describe(player, friendsOf(player).Asking)}; }

// Sends the player his lists of friends and of friend requests. Call it when another player has changed them.
void tellLists(Player& player) {
  player.tell(listFriends(player));
  player.tell(listAsking(player));
}

// Also refuses the player's own id, so nobody can befriend himself. Callers need no null check,
// since refuse doesn't return.
Player& find(Player& player, std::int64_t id) {
  Player* other = player.world.find(id);
  if (!other || other == &player) refuse(EProtocolResult::玩家不存在);
  return *other;
}

const EverySecond redDots{[](Player& player) {
  auto& mine = friendsOf(player);
  // Written only when the old value is more than a minute behind, so LastSeen can lag by about 60
  // seconds.
  if (const auto now = DateTime::Now(); mine.LastSeen.AddSeconds(60) < now) mine.LastSeen = now;
  player.misc.set(EFlagBool::好友提示, !mine.Asking.empty());
  // giftWaits calls friendsOf again while `All` is being walked. This works because the call above
  // has already purged the list.
  player.misc.set(EFlagBool::好友体力提示, std::ranges::any_of(mine.All, [&](std::int64_t id) {
                    Player* other = player.world.find(id);
                    return other && giftWaits(player, *other);
                  }));
}};

// Offline simulated players accept friend requests after about a minute.
const EverySecond answering{[](Player& player) {
  // The upper bound is excluded, so one run in 60 gets through. That run accepts all the player's
  // waiting requests to simulated players, not just one.
  if (chance().between(0, 60) != 0) return;
  for (const auto& [id, other] : player.world.players)
    if (isSimulated(*other) && has(friendsOf(*other).Asking, player.id())) {
      befriend(*other, player);
      tellLists(player);
    }
}};

const Crowd strangers("friends", 10, [](Player& player, int count) {
  // Two successive counts concern the same stranger: 6 and 7 both give 3. The odd count adds his
  // request and the even one takes it back. If he is already a friend, the odd count also just
  // removes any request.
  const auto stranger = entryFor(count / 2, simulatedPlayers(player.world))->id();
  auto& mine = friendsOf(player);
  if (count % 2 && !has(mine.All, stranger)) add(mine.Asking, stranger);
  else std::erase(mine.Asking, stranger);
  tellLists(player);
});

const Answers friends{
    answer([](Player&, const C2G_Friend_Open&) { return G2C_Friend_Open{}; }),
    answer([](Player& player, const C2G_Friend_List&) { return listFriends(player); }),
    // When the player opens his friend requests for the first time, adds one from a simulated player.
    answer([](Player& player, const C2G_Friend_ListApply&) {
      auto& mine = friendsOf(player);
      const auto sender = simulatedPlayers(player.world).back()->id();
      // The exchange stands first so that the flag is set on the first visit even if the sender is
      // already a friend and no request is added.
      if (!std::exchange(mine.HasLooked, true) && !has(mine.All, sender)) add(mine.Asking, sender);
      return listAsking(player);
    }),
    answer([](Player& player, const C2G_Friend_ListRecommend&) {
      simulatedPlayers(player.world);
      Ids strangers;
      for (const auto& [id, other] : player.world.players)
        if (id != player.id() && !has(friendsOf(player).All, id) && std::ssize(strangers) < number(EGlobalId::推荐好友上限))
          strangers.push_back(id);
      return G2C_Friend_ListRecommend{.ListItem = describe(player, strangers)};
    }),

    answer([](Player& player, const C2G_Friend_Apply& request) {
      auto& other = find(player, request.Uid);
      if (has(friendsOf(player).All, other.id())) refuse(EProtocolResult::对方已经是好友);
      if (has(friendsOf(other).Asking, player.id())) refuse(EProtocolResult::已经申请过好友);
      checkRoom(player);
      // If the other player has already asked, applying to him counts as accepting. befriend then
      // removes his request, so no request is left between two friends.
      const bool agreed = (isSimulated(other) && isOnline(other)) || has(friendsOf(player).Asking, other.id());
      if (agreed) befriend(player, other);
      else add(friendsOf(other).Asking, player.id());
      tellLists(other);
      return G2C_Friend_Apply{.Uid = other.id(), .bFriend = agreed};
    }),
    answer([](Player& player, const C2G_Friend_Add& request) {
      auto& asking = friendsOf(player).Asking;
      // The conditional yields a copy in both cases. The loop needs it, because it erases from
      // `asking` as it goes.
      const auto answered = request.bAll ? asking : Ids{request.Uid};
      // Accepting all is refused as a whole if not everyone fits: with a limit of 50, 48 friends
      // and 3 requests, nobody is added.
      if (request.bAgree) checkRoom(player, answered.size());
      for (const auto id : answered) {
        // An id that never asked is not befriended, whatever the client sends.
        if (request.bAgree && has(asking, id)) {
          befriend(player, find(player, id));
          tellLists(find(player, id));
        }
        std::erase(asking, id);
      }
      return G2C_Friend_Add{};
    }),
    answer([](Player& player, const C2G_Friend_Remove& request) {
      std::erase(friendsOf(player).All, request.Uid);
      auto& other = find(player, request.Uid);
      std::erase(friendsOf(other).All, player.id());
      tellLists(other);
      return G2C_Friend_Remove{};
    }),
    answer([](Player& player, const C2G_Friend_Screen& request) {
      auto& blocked = friendsOf(player).Blocked;
      // Erasing first serves both directions: it unblocks, and it prevents a second entry when a
      // blocked player is blocked again.
      std::erase(blocked, request.Uid);
      if (request.bScreen) blocked.push_back(request.Uid);
      return G2C_Friend_Screen{.Uid = request.Uid, .bScreen = request.bScreen};
    }),

    answer([](Player& player, const C2G_Friend_Give& request) {
      auto& mine = friendsOf(player);
      const auto before = mine.GivenTo.size();
      for (const auto id : request.bAll ? mine.All : Ids{request.Uid}) {
        // Friends who already got stamina today are passed over, so repeating the request gives 0.
        if (!has(mine.All, id) || has(mine.GivenTo, id)) continue;
        mine.GivenTo.push_back(id);
        tellLists(find(player, id));
      }
      // The number of friends served, not an amount of stamina, unlike `total` in the reply to
      // C2G_Friend_Receive.
      const auto given = mine.GivenTo.size() - before;
      did(player, Deed::StaminaGiven, std::int64_t(given));
      return G2C_Friend_Give{.total = std::int32_t(given)};
    }),
    answer([](Player& player, const C2G_Friend_Receive& request) {
      auto& mine = friendsOf(player);
      if (!canTakeStamina(player)) refuse(EProtocolResult::今日体力领取达到上限);
      G2C_Friend_Receive reply;
      for (const auto id : request.bAll ? mine.All : Ids{request.Uid}) {
        // giftWaits checks the daily limit anew for each friend, and TakenFrom grows below. With
        // gifts of 5, a limit of 50 and eight gifts taken, two more are accepted and the rest are
        // left.
        if (!has(mine.All, id) || !giftWaits(player, find(player, id))) continue;
        mine.TakenFrom.push_back(id);
        reply.total += gift();
      }
      player.gain({.Type = EAwardType::体力, .Count = reply.total});
      return reply;
    }),

    answer([](Player& player, const C2G_Info_PlayerData& request) {
      // Searches the world directly instead of calling the local find, which would refuse a player
      // who looks at his own card.
      Player* other = player.world.find(request.Id);
      if (!other) refuse(EProtocolResult::玩家不存在);
      return G2C_Info_PlayerData{.PlayerInfo = cardOf(*other),
                                 .bFriend = has(friendsOf(player).All, request.Id),
                                 .bScreen = has(friendsOf(player).Blocked, request.Id)};
    }),
};

}  // namespace

// `player` can't be const, because friendsOf may tidy his record.
bool isFriend(Player& player, const Player& other) { return has(friendsOf(player).All, other.id()); }
