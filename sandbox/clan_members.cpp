// Requests about clans: joining and leaving, members, the clan's settings and alliances.
#include "answers.h"
#include "clans.h"
#include "clanwar.h"
#include "constants.h"
#include "crowd.h"
#include "engine/utf8.h"
#include "ids.h"
#include "protocol/core/player_flags.h"
#include "simulated_players.h"
#include "tables.h"

namespace {

using enum EProtocolResult;

// Answers the requests with which lords join, lead and leave clans and form alliances. Most of
// them work on lists of ids in the clan: applicants, invited players, suitors, allies and
// supporters of an impeachment. A request adds an id, and later a leader's request takes it off
// again, or simulatedReplies does so for simulated leaders once the waiting times have passed.
// Handlers obtain the clan from clans::of if membership is enough, or from clans::ledBy if the
// player must lead it. Joining, leaving and a change of leader go through clans::admit,
// clans::dismiss and clans::handOver.
struct WarNews {
  // Time when the player last opened the list of wars.
  DateTime Read{0};
};

// Returns the entries about wars in the clan's log, the latest first.
std::vector<CLS_GameLog> warsOf(Player& player) {
  using enum EGameLogType;
  auto log = clans::logOf(clans::of(player), {城池战斗集结, 正在进攻, 正在被进攻, 城池攻破, 城池被攻破});
  // tellUnreadWars looks only at the first entry, so it depends on this order.
  std::ranges::reverse(log);
  return log;
}

// What a single player has asked for. simulatedReplies measures its delays from these times, and a
// time of zero means that he hasn't asked yet.
struct ClanCourting {
  bool Invited{};          // true after clans with a simulated leader have invited the player
  // recruitsFor turns this into the place where the next list starts.
  std::int32_t Batches{};  // how often the player has requested another list of players to invite
  DateTime Applied{0};
  DateTime AskedForAlliance{0};  // time of the player's last request for an alliance
};

// The first delay applies to applications and alliances, the second one to the support for an
// impeachment.
constexpr double secondsToApprove = 20, secondsToSecond = 10;
constexpr std::size_t recruitsShown = 4;

// Leaves out the player's own clan, whatever the test says. For a player without a clan, every
// clan is tested.
template <class Test>
std::vector<CLS_GuildInfoBase> clansWhere(Player& player, Test test) {
  std::vector<CLS_GuildInfoBase> found;
  for (const auto& clan : clans::all(player.world))
    if (clan.Uid != player.base.GuildUid && test(clan)) found.push_back(clans::summary(player.world, clan, player));
  return found;
}

constexpr auto any = [](const Clan&) { return true; };

// --- joining and leaving

TimeSpan waitToJoin(Player& player) {
  const auto free = player.of<Contributions>().Left.AddSeconds(3600.0 * number(EGlobalId::势力加入CD));
  // Never negative: zero means that the player can join at once.
  return std::max(free - DateTime::Now(), TimeSpan{});
}

// Founding a clan, joining one and accepting an invitation share this check, so the waiting time
// applies to all three.
void checkCanJoin(Player& player) {
  if (player.base.GuildUid) refuse(你已加入势力了);
  if (waitToJoin(player).Ticks > 0) refuse(您刚退出势力不久不能加入新势力);
}

bool hasRoom(World& world, const Clan& clan) {
  const auto count = clans::details(world, clan).CountMember;
  return count.Value < count.Limit;
}

void admitIfRoom(Player& player, Clan& clan) {
  if (!hasRoom(player.world, clan)) refuse(势力人数已满);
  clans::admit(player, clan);
}

G2C_Guild_ListApply applicants(World& world, const Clan& clan) {
  G2C_Guild_ListApply all;
  // Ids of players who can't be found stay in the clan's list, but aren't shown.
  for (const auto id : clan.Applicants)
    if (const auto* lord = world.find(id)) all.ListApply.push_back(clans::publicOf(*lord));
  return all;
}

void apply(Player& player, Clan& clan) {
  // Must be read before the id is added, or it would always be true. A repeated application sends
  // the leader the list again, but no second mail.
  const bool again = has(clan.Applicants, player.id());
  add(clan.Applicants, player.id());
  auto* leader = player.world.find(clan.Leader);
  // Without a leader, the application is still recorded, but nobody is told.
  if (!leader) return;
  leader->tell(applicants(player.world, clan));
  // mail to the leader: the player asks to join
  if (!again) clans::write(*leader, clan, "入盟申请", player.base.Name + "申请加入本势力，请主公定夺。");
}

// If the clan is full, the request is refused before the mail is written, so nobody gets a false
// acceptance.
void approve(Player& player, Clan& clan) {
  admitIfRoom(player, clan);
  clans::write(player, clan, "入盟申请", "本势力已接纳主公。");  // mail: the clan has accepted you
}

void checkName(World& world, const std::string& name) {
  // Counts characters and not bytes: a name of four Chinese characters has 12 bytes in UTF-8, but
  // a length of 4.
  const auto length = std::int32_t(utf8::decode(name).size());
  if (length < number(EGlobalId::势力名称长度限制最短) || utf8::isBlank(name)) refuse(名字长度太短);
  if (length > number(EGlobalId::势力名称长度限制最长)) refuse(名字长度太长);
  // The player's own clan is included, so renaming it to its present name is refused too.
  if (std::ranges::count(clans::all(world), name, &Clan::Name) > 0) refuse(名字已经被使用);
}

// Two lords without a clan both have the GuildUid 0 and would pass as fellows. The callers
// therefore also demand that the player leads a clan.
Player& fellow(Player& player, std::int64_t id) {
  auto* other = player.world.find(id);
  if (!other || other->base.GuildUid != player.base.GuildUid) refuse(对方不是势力成员);
  return *other;
}

// --- invitations

void flagInvitations(Player& player) {
  const auto invites = [&](const Clan& clan) { return has(clan.Invited, player.id()); };
  // Worked out afresh from the lists of all clans, so the button disappears only when the last
  // invitation is gone.
  player.misc.set(EFlagBool::是否显示势力邀请按钮, std::ranges::any_of(clans::all(player.world), invites));
  player.tellChanges();
}

void inviteOnce(Player& player) {
  // Sets the mark before the search, so the player gets no second round even if no clan was
  // suitable.
  if (std::exchange(player.of<ClanCourting>().Invited, true)) return;
  // Wraps the player's state in a temporary clan, so that the same function determines the country
  // on both sides of the comparison.
  const auto home = clans::country({.StateId = player.base.StateId});
  for (auto& clan : clans::all(player.world))
    if (clans::hasSimulatedLeader(player.world, clan) && clan.JoinMode == EGuildJoinMode::审核加入 &&
        clans::country(clan) == home)
      add(clan.Invited, player.id());
  flagInvitations(player);
}

std::vector<CLS_GuildRecruitInfo> recruitsFor(Player& leader) {
  const auto& clan = clans::ledBy(leader);
  std::vector<CLS_GuildRecruitInfo> free;
  for (const auto& [id, lord] : leader.world.players)
    if (!lord->base.GuildUid && !lord->base.Name.empty()) free.push_back({clans::publicOf(*lord), has(clan.Invited, id)});
  // Also keeps an empty list away from the division by its size below.
  if (free.size() <= recruitsShown) return free;
  // Moves on by four lords per batch and wraps around. With 10 free lords, batch 1 starts at index
  // 4, and batch 2 shows the indexes 8, 9, 0 and 1.
  std::ranges::rotate(free, free.begin() + leader.of<ClanCourting>().Batches * std::ptrdiff_t(recruitsShown) % std::ssize(free));
  free.resize(recruitsShown);
  return free;
}

// --- impeachment; only simulated leaders can be impeached

// Returns true if the clan has no leader, or a simulated leader who has been offline for some days.
bool canImpeach(World& world, const Clan& clan) {
  const auto* leader = world.find(clan.Leader);
  if (!leader) return true;
  // The table gives days, but hoursAway gives hours: 3 days become 72.
  const int hours = 24 * number(EGlobalId::势力诸侯未上线弹劾时间);
  return isSimulated(*leader) && SimulatedProfile(leader->id()).hoursAway >= hours;
}

CLS_GuildImpeachInfo impeachmentOf(Player& player) {
  using enum EGuildImpeachState;
  const auto& clan = clans::of(player);
  // A copy, so the fields filled in below go to the client without changing the stored
  // impeachment.
  auto info = clan.Impeachment;
  info.LeaderPuid = clan.Leader;
  const auto others = std::int32_t(clans::members(player.world, clan).size()) - 1;
  // The cap lets small clans succeed: with 4 members and a setting of 5, 3 supporters are enough.
  // The initiator counts as one of them.
  info.ImpeachCountNeed = std::min(others, number(EGlobalId::弹劾响应人数));
  // A running impeachment comes first, even if the leader could be impeached again.
  info.ImpeachState = info.ImpeachPuid ? 弹劾中 : canImpeach(player.world, clan) ? 可弹劾 : 不可弹劾;
  return info;
}

// --- alliances

void writeToLeader(World& world, const Clan& of, const Clan& from, std::string words) {
  if (auto* leader = world.find(of.Leader)) clans::write(*leader, from, "同盟", std::move(words));  // title: alliance
}

void setAllied(World& world, Clan& one, Clan& other, bool allied) {
  // Handles both directions, so requests that the two clans have sent each other vanish together.
  // Erasing the ally before adding it prevents duplicates. With `allied` false, the same steps
  // serve to refuse a request and to end an alliance.
  for (const auto& [clan, with] : {std::pair{&one, other.Uid}, std::pair{&other, one.Uid}}) {
    std::erase(clan->Suitors, with);
    std::erase(clan->Allies, with);
    if (allied) clan->Allies.push_back(with);
    clans::tellMembers(world, *clan);
  }
}

// Takes the suitor off the list in both cases, so don't call it while iterating over the suitors
// of the asked clan.
void answerSuitor(World& world, Clan& asked, Clan& suitor, bool agrees) {
  setAllied(world, asked, suitor, agrees);
  writeToLeader(world, suitor, asked, agrees ? "本势力同意结盟。" : "本势力无意结盟。");  // mail: alliance accepted or refused
}

// --- simulated players: after some seconds they accept applicants and alliances, and support an impeachment

const EverySecond simulatedReplies{[](Player& player) {
  const auto since = [](DateTime then) { return (DateTime::Now() - then).TotalSeconds(); };
  auto& world = player.world;
  // A lord without a clan can only be waiting for an answer to his application, so the rest is
  // skipped.
  if (!player.base.GuildUid) {
    const auto applied = player.of<ClanCourting>().Applied;
    if (applied.Ticks == 0 || since(applied) < secondsToApprove) return;
    // Full clans are passed over here, because approve would refuse, and there is no request to
    // refuse. The application stays on the list and is tried again later.
    for (auto& clan : clans::all(world))
      if (has(clan.Applicants, player.id()) && clans::hasSimulatedLeader(world, clan) && hasRoom(world, clan))
        approve(player, clan);
    return;
  }
  auto* clan = clans::find(world, player.base.GuildUid);
  if (!clan) return;
  const auto asked = player.of<ClanCourting>().AskedForAlliance;
  // The delay runs from this player's last request, but then all simulated leaders whom his clan
  // has asked agree.
  if (asked.Ticks != 0 && since(asked) > secondsToApprove)
    for (auto& other : clans::all(world))
      if (has(other.Suitors, clan->Uid) && clans::hasSimulatedLeader(world, other)) answerSuitor(world, other, *clan, true);
  // Only the initiator's turn advances the impeachment, because he is the one who becomes the
  // leader.
  if (clan->Impeachment.ImpeachPuid != player.id()) return;
  if (since(DateTime(clan->Impeachment.ImpeachTicks)) < secondsToSecond) return;
  // All simulated members except the leader give their support at once. Real members add theirs
  // with C2G_Guild_ImpeachEchoes.
  for (const auto* lord : simulatedPlayers(world))
    if (lord->base.GuildUid == clan->Uid && lord->id() != clan->Leader) add(clan->Impeachment.ListImpeachPuid, lord->id());
  if (std::ssize(clan->Impeachment.ListImpeachPuid) >= impeachmentOf(player).ImpeachCountNeed)
    clans::handOver(*clan, player, EGameLogType::诸侯弹劾);
}};

// Two lords without a clan: one joins the player's clan and leaves it again, the other one applies and withdraws.
const Crowd members("members", 10, [](Player& player, int count) {
  auto* clan = clans::find(player.world, player.base.GuildUid);
  if (!clan) return;
  // Odd counts bring the two lords in, even ones take them out again.
  const bool comes = count % 2;
  // Needs at least two simulated players in the world.
  Player &guest = *simulatedPlayers(player.world)[0], &applicant = *simulatedPlayers(player.world)[1];
  if (comes && !guest.base.GuildUid && hasRoom(player.world, *clan)) clans::admit(guest, *clan);
  // Checks the clan again, because the guest may have joined another one and must not be dismissed
  // from there.
  if (!comes && guest.base.GuildUid == clan->Uid) clans::dismiss(guest, EGameLogType::脱离势力);
  if (applicant.base.GuildUid) return;
  if (comes) return apply(applicant, *clan);
  // The leader gets the shortened list, so the application also disappears on his screen.
  std::erase(clan->Applicants, applicant.id());
  if (auto* leader = player.world.find(clan->Leader)) leader->tell(applicants(player.world, *clan));
});

const Answers joining{
    answer([](Player& player, const C2G_Guild_List&) {
      // Opening the list of clans is what brings a new player his invitations.
      if (!player.base.GuildUid) inviteOnce(player);
      return G2C_Guild_List{clansWhere(player, any), waitToJoin(player)};
    }),
    answer([](Player& player, const C2G_Guild_SearchName& request) {
      return G2C_Guild_SearchName{
          clansWhere(player, [&](const Clan& clan) { return clan.Name.find(request.Key) != clan.Name.npos; })};
    }),
    answer([](Player& player, const C2G_Guild_ListDetails& request) {
      if (player.base.GuildUid) clanwar::ensureGoddess(player);
      G2C_Guild_ListDetails reply{clans::details(player.world, clans::withId(player.world, request.Uid))};
      // These marks concern the player's own clan, even if he looks at another one. Testing
      // GuildUid first keeps players without a clan away from functions that look up their clan.
      reply.bBox = player.base.GuildUid && clans::hasChests(player);
      reply.bBoss = player.base.GuildUid && clanwar::hasOpenBoss(player);
      reply.bActive = player.base.GuildUid && clans::hasLivenessAward(player);
      return reply;
    }),
    answer([](Player& player, const C2G_Guild_Create& request) {
      checkCanJoin(player);
      checkName(player.world, request.Name);
      // Comes after the checks, so a forbidden name or a waiting time costs nothing.
      player.pay({{.Type = EAwardType::元宝, .Count = number(EGlobalId::创建势力消耗元宝)}});
      Clan& clan = clans::found(player, request.Name);
      // Gives the founder some applicants right away: the simulated lords of his country who have
      // no clan.
      for (auto* lord : simulatedPlayers(player.world))
        if (!lord->base.GuildUid && clans::country({.StateId = lord->base.StateId}) == clans::country(clan)) apply(*lord, clan);
      return G2C_Guild_Create{};
    }),
    answer([](Player& player, const C2G_Guild_TryJoin& request) {
      checkCanJoin(player);
      Clan& clan = clans::withId(player.world, request.Uid);
      if (clan.JoinMode == EGuildJoinMode::自由加入) admitIfRoom(player, clan);
      else apply(player, clan);
      // Starts the delay before a simulated leader answers. Another attempt to join starts it
      // afresh.
      player.of<ClanCourting>().Applied = DateTime::Now();
      return G2C_Guild_TryJoin{};
    }),
    answer([](Player& player, const C2G_Guild_TryLeave&) {
      // A leader has to hand the clan over first, so leaving never takes the leader away from a
      // clan.
      if (clans::of(player).Leader == player.id()) refuse(势力诸侯不能脱离势力);
      clans::dismiss(player, EGameLogType::脱离势力);
      // Starts the waiting time that waitToJoin measures.
      player.of<Contributions>().Left = DateTime::Now();
      return G2C_Guild_TryLeave{};
    }),

    answer([](Player& player, const C2G_Guild_ListInvite&) {
      G2C_Guild_ListInvite reply;
      for (const auto& clan : clans::all(player.world)) {
        if (!has(clan.Invited, player.id())) continue;
        const auto power = clans::combatPower(player.world, clan);
        // The rank is the number of stronger clans plus one, so clans of equal power share a rank.
        // Two stronger clans make rank 3.
        const auto stronger =
            clansWhere(player, [&](const Clan& other) { return clans::combatPower(player.world, other) > power; });
        reply.ListInvite.push_back({clan.Uid, clan.Name, std::int32_t(stronger.size()) + 1, power});
      }
      return reply;
    }),
    answer([](Player& player, const C2G_Guild_InviteAccept& request) {
      checkCanJoin(player);
      Clan& clan = clans::withId(player.world, request.GuildUid);
      // An invitation replaces the approval: the player is admitted whatever the clan's JoinMode
      // is, provided there is room.
      if (!has(clan.Invited, player.id())) refuse(失败);
      admitIfRoom(player, clan);
      return G2C_Guild_InviteAccept{clan.Uid};
    }),
    answer([](Player& player, const C2G_Guild_InviteReject& request) {
      for (const auto id : request.ListReject) std::erase(clans::withId(player.world, id).Invited, player.id());
      // Runs after the loop, when the rejected invitations are gone from the lists.
      flagInvitations(player);
      return G2C_Guild_InviteReject{request.ListReject};
    }),
};

const Answers membership{
    answer([](Player& player, const C2G_Guild_ListMbs&) { return clans::memberList(player.world, clans::of(player)); }),
    answer([](Player& player, const C2G_Guild_TryKick& request) {
      // Only the leader gets past ledBy, so comparing the target with the leader tells whether he
      // is trying to expel himself.
      if (clans::ledBy(player).Leader == request.TargetPuid) refuse(您不能逐出自己);
      clans::dismiss(fellow(player, request.TargetPuid), EGameLogType::被踢出势力);
      return G2C_Guild_TryKick{};
    }),
    answer([](Player& player, const C2G_Guild_Abdicate& request) {
      clans::handOver(clans::ledBy(player), fellow(player, request.TargetPuid), EGameLogType::诸侯禅让);
      return G2C_Guild_Abdicate{};
    }),

    answer([](Player& player, const C2G_Guild_ListApply&) { return applicants(player.world, clans::of(player)); }),
    answer([](Player& player, const C2G_Guild_ApplyAction& request) {
      Clan& clan = clans::of(player);
      // The offices are compared as numbers, so those above 太守 pass as well.
      if (player.base.GuildOffice < std::int32_t(EGuildOffice::太守)) refuse(只有诸侯和太守才能同意申请);
      const auto action = EHandleAction(request.HandleAction);
      // The conditional expression yields a copy of the list, so the loop can erase applicants
      // from the original. If the clan becomes full on the way, approve refuses and the loop ends
      // there.
      for (const auto id : action == EHandleAction::同意全部 ? clan.Applicants : std::vector{request.TargetPuid}) {
        if (!has(clan.Applicants, id)) refuse(对方不在申请列表);
        if (auto* lord = player.world.find(id); lord && action != EHandleAction::拒绝) approve(*lord, clan);
        else if (lord) clans::write(*lord, clan, "入盟申请", "本势力未能接纳主公。");  // mail: the clan has rejected you
        // Comes after approve, so a lord who couldn't be admitted stays on the list. Lords who
        // can't be found are removed without a mail.
        std::erase(clan.Applicants, id);
      }
      return G2C_Guild_ApplyAction{request.TargetPuid, request.HandleAction, clans::details(player.world, clan).CountMember};
    }),

    answer([](Player& player, const C2G_Guild_ListRecruit&) { return G2C_Guild_ListRecruit{recruitsFor(player)}; }),
    answer([](Player& player, const C2G_Guild_ListRecruitChange&) {
      ++player.of<ClanCourting>().Batches;
      return G2C_Guild_ListRecruitChange{recruitsFor(player)};
    }),
    answer([](Player& player, const C2G_Guild_Recruit& request) {
      Clan& clan = clans::ledBy(player);
      for (const auto id : request.ListInvite) {
        auto* lord = player.world.find(id);
        // Lords who have found a clan in the meantime are passed over, so that the others still
        // get their invitations.
        if (!lord || lord->base.GuildUid) continue;
        add(clan.Invited, id);
        flagInvitations(*lord);
        // Simulated lords respond with an application, so they still need an approval.
        if (isSimulated(*lord)) apply(*lord, clan);
      }
      return G2C_Guild_Recruit{request.ListInvite};
    }),

    answer([](Player& player, const C2G_Guild_ImpeachInfo&) { return G2C_Guild_ImpeachInfo{impeachmentOf(player)}; }),
    answer([](Player& player, const C2G_Guild_ImpeachStart&) {
      const auto state = impeachmentOf(player).ImpeachState;
      if (state != EGuildImpeachState::可弹劾) refuse(state == EGuildImpeachState::弹劾中 ? 势力弹劾已发起 : 不能发起势力弹劾);
      // Replaces the whole record, so no supporters of an earlier attempt remain. The initiator is
      // the first supporter.
      clans::of(player).Impeachment = {.ImpeachPuid = player.id(),
                                       .ImpeachName = player.base.Name,
                                       .ImpeachTicks = DateTime::Now().Ticks,
                                       .ListImpeachPuid = {player.id()}};
      return G2C_Guild_ImpeachStart{impeachmentOf(player)};
    }),
    answer([](Player& player, const C2G_Guild_ImpeachEchoes&) {
      auto& running = clans::of(player).Impeachment;
      if (!running.ImpeachPuid) refuse(没有发起势力弹劾);
      if (has(running.ListImpeachPuid, player.id())) refuse(你已参与势力弹劾);
      // Doesn't change the leader even if the number is now sufficient. simulatedReplies counts
      // the supporters on the initiator's next turn.
      running.ListImpeachPuid.push_back(player.id());
      return G2C_Guild_ImpeachEchoes{impeachmentOf(player)};
    }),
};

const Answers settings{
    answer([](Player& player, const C2G_Guild_Rename& request) {
      Clan& clan = clans::ledBy(player);
      // Must precede the payment, so an unsuitable name costs nothing.
      checkName(player.world, request.Name);
      player.pay({{.Type = EAwardType::元宝, .Count = number(EGlobalId::势力改名元宝消耗)}});
      clan.Name = request.Name;
      clans::tellMembers(player.world, clan);
      return G2C_Guild_Rename{};
    }),
    answer([](Player& player, const C2G_Guild_JoinMode& request) {
      clans::ledBy(player).JoinMode = request.JoinMode ? EGuildJoinMode::审核加入 : EGuildJoinMode::自由加入;
      return G2C_Guild_JoinMode{};
    }),
    answer([](Player& player, const C2G_Guild_Manifesto& request) {
      clans::ledBy(player).Manifesto = request.Manifesto;
      return G2C_Guild_Manifesto{};
    }),
    answer([](Player& player, const C2G_Guild_Notice& request) {
      clans::ledBy(player).Notice = request.Notice;
      return G2C_Guild_Notice{};
    }),

    answer([](Player& player, const C2G_Guild_ListLogRecord&) {
      using enum EGameLogType;
      auto log = clans::logOf(clans::of(player), {加入势力, 脱离势力, 被踢出势力, 任命太守, 撤销太守, 诸侯禅让, 诸侯弹劾});
      std::ranges::reverse(log);
      return G2C_Guild_ListLogRecord{log};
    }),
    answer([](Player& player, const C2G_Guild_ListLogSituation&) {
      // From now on, tellUnreadWars reports only wars that are later than this.
      player.of<WarNews>().Read = DateTime::Now();
      return G2C_Guild_ListLogSituation{warsOf(player)};
    }),
};

const Answers diplomacy{
    answer([](Player& player, const C2G_Guild_ListDiplomacy&) { return G2C_Guild_ListDiplomacy{clansWhere(player, any)}; }),
    answer([](Player& player, const C2G_Guild_ListAllianceApply&) {
      const auto& suitors = clans::of(player).Suitors;
      return G2C_Guild_ListAllianceApply{clansWhere(player, [&](const Clan& clan) { return has(suitors, clan.Uid); })};
    }),
    answer([](Player& player, const C2G_Guild_AllianceApply& request) {
      Clan &own = clans::ledBy(player), &other = clans::withId(player.world, request.Uid);
      // The player's own clan is refused in the same way. Comparing addresses works because both
      // references point to the stored clan.
      if (&own == &other || clans::allied(own, other.Uid)) refuse(对象势力已经是同盟了);
      // A repeated request neither sends a second mail nor restarts the delay of a simulated
      // leader.
      if (!has(other.Suitors, own.Uid)) {
        add(other.Suitors, own.Uid);
        writeToLeader(player.world, other, own, "本势力愿与贵方结盟，请主公定夺。");  // mail: we offer an alliance
        player.of<ClanCourting>().AskedForAlliance = DateTime::Now();
      }
      return G2C_Guild_AllianceApply{};
    }),
    answer([](Player& player, const C2G_Guild_AllianceRemove& request) {
      Clan& own = clans::ledBy(player);
      if (!clans::allied(own, request.Uid)) refuse(对象势力不是同盟);
      Clan& other = clans::withId(player.world, request.Uid);
      // Takes effect for both clans at once, without the consent of the other leader.
      setAllied(player.world, own, other, false);
      writeToLeader(player.world, other, own, "本势力已解除与贵方的同盟。");  // mail: we end the alliance
      return G2C_Guild_AllianceRemove{};
    }),
    answer([](Player& player, const C2G_Guild_AllianceApplyAction& request) {
      Clan& own = clans::ledBy(player);
      if (!has(own.Suitors, request.Uid)) refuse(对方不在申请列表);
      // Everything except 拒绝 counts as consent, but only for the one clan named in the request.
      const bool agreed = EHandleAction(request.HandleAction) != EHandleAction::拒绝;
      answerSuitor(player.world, own, clans::withId(player.world, request.Uid), agreed);
      return G2C_Guild_AllianceApplyAction{};
    }),
};

}  // namespace

void clans::tellUnreadWars(Player& player) {
  if (!player.base.GuildUid) return;
  const auto wars = warsOf(player);
  // The time of joining counts too, so a new member isn't told about wars from before he came.
  const auto known = std::max(player.of<WarNews>().Read, player.of<Contributions>().Joined);
  if (!wars.empty() && wars.front().GameLogTime > known) player.tell(G2C_Guild_NotifySituation{});
}
