// Executes the commands of testers. src/tools/gm/UserDataManagerGM.h lists most of these commands; the others are for the
// automatic tests in tests/play.
#include <algorithm>

#include "answers.h"
#include "changan.h"
#include "cheats.h"
#include "clans.h"
#include "clanwar.h"
#include "data/tables/countries.h"
#include "data/tables/items.h"
#include "data/tables/lord.h"
#include "data/tables/warriors.h"
#include "data/tables/wars.h"
#include "deeds.h"
#include "engine/format.h"
#include "events.h"
#include "exile.h"
#include "fief.h"
#include "generals.h"
#include "mails.h"
#include "protocol/core/Debug.h"
#include "protocol/world/Thunt.h"
#include "royal_city.h"
#include "tables.h"

namespace {

// Refuses the command if the argument is missing, isn't a number or is below `least`. The default
// of 1 rules out zero, so commands for which 0 is meaningful pass 0 as `least`.
std::int32_t numberIn(const C2G_Debug_Cmd& command, std::size_t index, std::int32_t least = 1) {
  const auto number = index < command.ListArgs.size() ? parseInt(command.ListArgs[index]) : std::nullopt;
  if (!number || *number < least) refuse(EProtocolResult::失败);
  return *number;
}

// The first argument is the general's id. It is compared as text because ids have 64 bits, more
// than numberIn returns.
CLS_WarriorInfo& generalIn(const C2G_Debug_Cmd& command, Player& player) {
  const auto general = std::ranges::find_if(player.warriors, [&](const auto& each) {
    return !command.ListArgs.empty() && std::to_string(each.Id) == command.ListArgs[0];
  });
  if (general == player.warriors.end()) refuse(EProtocolResult::失败);
  return *general;
}

// Gives the player a rank. Values of `office`: 0 and 1: sets his merit points to 0; 2 to 7: ranks in his country; 8: member of a
// clan; 9 to 11: governor of a city; 12: king.
void appoint(Player& player, std::int32_t office) {
  constexpr std::int32_t firstRank = 2, member = 8, governor = 9, king = 12;
  if (office > king) refuse(EProtocolResult::失败);
  if (office < member) {
    // Offices 2 to 7 become rows 1 to 6. Offices 0 and 1 give -1 and 0; without such a row, the
    // merit is 0.
    const auto* rank = row<ConfigCountryOfficial>(office - firstRank + 1);
    player.misc.InfoMerit.MeritTotal = rank ? rank->MeritTotal : 0;
    // Raises the level to what the rank requires, but never lowers it.
    if (rank) player.base.Level = std::max(player.base.Level, rank->PlayerLevel);
    return;
  }
  // Joining comes first, because the following steps need the player's clan.
  clans::join(player, office == king);
  auto& clan = clans::of(player);
  // Offices 9 to 11 have the same effect: the player governs the first city in the clan's list. A
  // king gets it too, since 12 is also at least `governor`. Without cities, this step is skipped.
  if (office >= governor && !clan.Cities.empty()) clan.Cities.begin()->second = player.id();
  if (office == king) royal_city::crown(player);
  clans::tellMembers(player.world, clan);
}

// Changes the player's home state (a region of the world map). If the new state isn't in his clan's country, he leaves the clan.
// If he would have to leave a clan that he leads, the command is refused.
void move(Player& player, const ConfigState& state) {
  if (player.base.GuildUid && clans::country(clans::of(player)) != state.Country) {
    // Checked before anything is changed, so a refused leader keeps both his clan and his home
    // state.
    if (clans::of(player).Leader == player.id()) refuse(EProtocolResult::势力诸侯不能脱离势力);
    clans::dismiss(player, EGameLogType::脱离势力);
  }
  player.base.StateIdPersonal = state.Id;
  // GuildUid is read again here because the player may have just left his clan above.
  if (!player.base.GuildUid) player.base.StateId = state.Id;  // otherwise, it remains his clan's state
}

const Answers commands{
    answer([](Player& player, const C2G_Debug_Cmd& command) {
      using enum EAwardType;
      constexpr std::int64_t plenty = 1'000'000;
      constexpr std::int32_t mostAdvances = 6;
      auto& cheats = player.of<Cheats>();
      // These cheats are switches: sending the same command again turns them off.
      const auto turn = [](bool& cheat) { cheat = !cheat; };
      switch (command.Cmd) {
        case 1: {
          player.base.Level = numberIn(command, 0);
          // The experience is taken from the row of the level below, so level 10 gets the value of
          // row 9. Level 1 gets 0 if there is no row 0.
          const auto* before = row<ConfigRoleLevel>(player.base.Level - 1);
          player.base.Exp = before ? before->Exp : 0;
          break;
        }
        case 2: player.misc.TitleId = known<ConfigNobility>(numberIn(command, 0)).Id; break;
        case 3:
          // Brings skills up to the level that belongs to the general's advancement; higher ones
          // keep theirs.
          for (auto& general : player.warriors)
            for (auto& skill : general.ListSkill)
              skill.Level = std::max(skill.Level, known<ConfigWarriorAdvance>(general.ConfigId).skillLevels(general.AdvanceLv));
          break;
        case 4:  // the highest advancement level unlocks all talents of a general
          for (auto& general : player.warriors) general.AdvanceLv = mostAdvances;
          break;
        case 6: generalIn(command, player).Level = numberIn(command, 1); break;
        case 7: generalIn(command, player).AdvanceLv = mostAdvances; break;
        case 8: generalIn(command, player).Satr = known<ConfigWarriorStar>(generalIn(command, player).ConfigId).StarLvMax; break;
        case 9: {
          auto& general = generalIn(command, player);
          // Fills up to the calculated number of soldiers, which includes bonuses, rather than to
          // BaseHp.
          general.CurrentHp = std::int32_t(general.CombatProperty.get(int(EPassiveType::兵力)));
          break;
        }
        case 10: {
          // Arguments: the general's id, then the equipment's. The new piece replaces whatever is
          // in its slot, without returning the old one to the player.
          const auto piece = generals::makeEquip(known<ConfigEquip>(numberIn(command, 1)).Id);
          generalIn(command, player).DictEquiped[piece.EquipType] = piece;
          break;
        }
        case 290: seasons::turnTo(player, numberIn(command, 0)); break;
        case 11: player.gain({.Type = 全兵种兵力, .Count = 10'000}); break;
        case 950: player.gain({.Type = 经验, .Count = numberIn(command, 0)}); break;
        case 12: player.gain({.Type = 元宝, .Count = plenty}); break;
        case 14:
          for (const auto kind : {银两, 粮草, 木材, 铁矿}) player.gain({.Type = kind, .Count = plenty});
          break;
        case 15: player.gain({.Type = 道具, .ConfigId = numberIn(command, 0), .Count = numberIn(command, 1)}); break;
        case 5:
        case 16: player.gain({.Type = 装备, .ConfigId = numberIn(command, 0), .Count = 1}); break;
        case 17: player.gain({.Type = 武将, .ConfigId = numberIn(command, 0), .Count = 1}); break;
        case 18:
          // Each pass makes an upgrade due now and completes it through the normal path, until no
          // higher level exists. The loop ends only because finishUpgradeIfDue raises the level.
          for (auto& building : fief::buildingsOf(player))
            while (fief::canRise(fief::configOf(building))) {
              building.Growth = {true, DateTime::Now(), DateTime::Now()};
              fief::finishUpgradeIfDue(player, building);
            }
          player.tell(fief::all(player));
          break;
        case 19:
          // Only moves the end of the upgrades to now; they are completed when finishUpgradeIfDue
          // next runs. Training of soldiers isn't affected.
          for (auto& building : fief::buildingsOf(player)) building.Growth.Done = DateTime::Now();
          break;
        case 20: turn(cheats.FreeFief); break;
        case 21: completeCapital(player); break;
        case 22: turn(cheats.TirelessGuards); break;
        case 23: turn(cheats.FreeCity); break;
        case 24: turn(cheats.WinsOnMap); break;
        case 25: turn(cheats.SwiftSkills); break;
        // Here and in the next case, 0 is a permitted value.
        case 26: cheats.HarmTaken = numberIn(command, 0, 0); break;
        case 27: cheats.HarmDealt = numberIn(command, 0, 0); break;
        case 31: appoint(player, numberIn(command, 0, 0)); break;
        case 32: move(player, known<ConfigState>(numberIn(command, 0))); break;
        case 29: achieve(player, ETaskType::每日任务); break;
        case 30: achieve(player, ETaskType::主线任务, numberIn(command, 0)); break;
        case 33: player.gain({.Type = 武神令, .Count = numberIn(command, 0)}); break;
        case 900: clans::join(player, false); break;
        case 901: clans::join(player, true); break;  // adds the player to a clan if he has none; makes him the leader
        case 902:
          // Does nothing if the player already has a clan, but still reports success.
          if (!player.base.GuildUid) clans::found(player, player.base.Name);
          break;
        case 903:
          // Any argument, whatever its content, selects the preliminary stage; none selects the
          // final.
          royal_city::set(player, command.ListArgs.empty() ? royal_city::Stage::Final : royal_city::Stage::Preliminary);
          break;
        // The city goes to the tester's own clan, so he should be in one before using this.
        case 904: clans::seize(player.world, known<ConfigCity>(numberIn(command, 0)).Id, &clans::of(player)); break;
        case 905: royal_city::close(player.world); break;
        case 906: changan::turnTo(player.world, EBankState(numberIn(command, 0, 0))); break;
        case 910: exile::giveFort(player); break;
        case 911: clanwar::captureGoddess(player); break;
        case 912:  // adds an attack on a city to the clan's log
          clans::recordWar(clans::of(player), EGameLogType::正在进攻, player, numberIn(command, 0));
          player.tell(G2C_Guild_NotifySituation{});
          break;
        case 913:
          turn(cheats.NoHunt);
          hunt::keepOpen(player);
          player.tell(G2C_Thunt_InfoNotify{player.misc.InfoThunt.InfoTime});
          break;
        case 914: {  // sends the player a mail: title, text, and awards such as "1_0_2000"
          auto arguments = command.ListArgs;
          arguments.resize(3);  // a tester can leave out the last ones
          post(player, {.MailInfo = {.Title = arguments[0]}, .Body = arguments[1], .listAward = goods(arguments[2])});
          break;
        }
        case 920: achieve(player, ETaskType::章节任务); break;
        // Unknown numbers are refused, so the recalculation below is reached only after a command
        // that was carried out.
        default: refuse(EProtocolResult::失败);
      }
      // Many cases write levels, stars or equipment directly into the generals. Recalculating all
      // of them here saves each case from doing it, so a new case needn't call refresh for such
      // changes.
      for (auto& general : player.warriors) generals::refresh(player, general);
      return G2C_Debug_Cmd{};
    }),
};

}  // namespace
