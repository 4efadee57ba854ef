// The player's name and signature, and the server's announcements.
#include <algorithm>

#include "answers.h"
#include "constants.h"
#include "crowd.h"
#include "data/tables/functions.h"
#include "deeds.h"
#include "engine/ui/plain.h"
#include "events.h"
#include "fief.h"
#include "names.h"
#include "news.h"
#include "protocol/core/Notice.h"
#include "protocol/core/player_flags.h"
#include "protocol/social/Chat.h"
#include "tables.h"

namespace {

// Returns a greeting that lists what the player can do now.
std::string greeting(Player& player) {
  for (const auto call : EverySecond::all()) call(player);  // updates the flags in player.misc, which are read below
  using enum EFlagBool;
  constexpr int signing = 23, season = 31, meals = 46;
  // The sign-in and meal reminders need both the flag and a feature that is open to this player.
  // The flag alone isn't enough.
  const auto waits = [&](EFlagBool flag) { return player.misc[flag]; };
  const auto isOpen = [&](int feature) { return events::isOpenTo(player, feature); };
  const auto unread = player.misc[EFlagInt::未读邮件数目];
  const auto& buildings = fief::buildingsOf(player);
  const auto builds = std::ranges::any_of(buildings, [](const Building& each) { return each.Growth.Running; });
  // One building that can rise is enough. The reminder also requires that no building is under
  // construction, so a single running upgrade silences it.
  const auto canBuild = std::ranges::any_of(buildings, [&](const Building& each) {
    const auto& config = fief::configOf(each);
    return fief::canRise(config) && player.base.Level >= config.RoleLevel;
  });
  const auto task = nextTask(player);
  // The order here is the order on the screen. Each text is built even when its condition is
  // false, so the expressions must also work for zero unread mails or an empty task.
  const std::pair<bool, std::string> reminders[]{
      {waits(可以签到) && isOpen(signing), "日常玩法：今日还未签到"},
      {waits(体力领取标识) && isOpen(meals), "福利：膳食已备好，可领体力"},
      {unread > 0, fmt::format("邮件：{}封未读", unread)},
      {waits(七日试炼可领), "开服：七日试炼有奖励可领"},
      {!task.empty(), "章节任务：" + task},
      {!builds && canBuild, "工匠都闲着：选一座建筑升级吧"},
      {events::isOn(events::twicePoints) && isOpen(season), "周末赛季积分双倍：出征正当时"},
  };
  // The text contains a backslash followed by the letter n, not a real line break.
  std::string text = ui::plain(player.base.Name) + "，欢迎回来！";
  for (const auto& [due, reminder] : reminders)
    if (due) text += "\\n· " + reminder;

  // Finds the lowest opening level above the player's own. At level 12, with systems that open at
  // 20, 15 and 15, the first one with 15 wins and the text says 3 more levels. If nothing is left
  // to open, the pointer stays null and the closing line is omitted.
  const ConfigSyOpen* next = nullptr;
  for (const auto& system : table<ConfigSyOpen>())
    if (system.OpeningHints && system.OpenLevel > player.base.Level && (!next || system.OpenLevel < next->OpenLevel))
      next = &system;
  if (next) text += fmt::format("\\n\\n再升{}级，开启“{}”。", next->OpenLevel - player.base.Level, next->ShowName);
  return text;
}

const Answers profile{
    answer([](Player& player, const C2G_Info_ChangeName& request) {
      // The order matters: a rejected name must not cost anything, and the name must not change if
      // the payment fails.
      checkName(player.world, request.Name);
      player.pay({{.Type = EAwardType(number(EGlobalId::玩家改名花费货币类型)), .Count = number(EGlobalId::玩家改名花费货币值)}});
      player.base.Name = request.Name;
      return G2C_Info_ChangeName{request.Name};
    }),
    answer([](Player& player, const C2G_Info_ChangeSignature& request) {
      player.misc.Signature = request.Signature;
      return G2C_Info_ChangeSignature{request.Signature};
    }),
    answer([](Player& player, const C2G_Info_SubmitBug& request) {
      // The report goes to the log and is not stored with the player's data.
      logs::info("{} writes: {}", player.base.Name, request.Text);
      return G2C_Info_SubmitBug{};
    }),

    answer([](Player& player, const C2G_Notice_System&) { return G2C_Notice_System{greeting(player)}; }),
    answer([](Player& player, const C2G_Notice_Activity&) {
      // Texts that move across the screen: a welcome, and hints about troop types, quick repetition of battles, and gifts.
      return G2C_Notice_Activity{.ListText = {ui::plain(player.base.Name) + "，欢迎来到三国。",
                                              "步兵克骑兵，骑兵克弓兵，弓兵克步兵。", "三星通关的关卡可以扫荡，省时省力。",
                                              "在线礼物、每日签到与日常任务，别忘了领取奖励。"}};
    }),
};

// Builds a message with a single line of news. Both the simulated achievements and congratulate()
// use it, so the two look alike to the client.
G2C_Notice_Rolling newsAbout(std::string_view lord, std::string_view achievement) {
  return {{{.Text = fmt::format("恭喜{}{}！", ui::plain(lord), achievement), .Count = 1}}};
}

const Crowd achievements("news", 30, [](Player& player, int) { player.tell(newsAbout("陆逊", "获得神将")); });
// The sender is made up here and not looked up among the world's players. The count becomes part
// of the text, so lines with different counts can be told apart.
const Crowd chat("chat", 5, [](Player& player, int count) {  // the line asks whether somebody wants to join an army
  const CLS_ChatPlayerBase sender{.Puid = 7, .Name = "严白虎", .HeadIndex = 1};
  player.tell(G2C_Chat_Receive{{{DateTime::Now(), 0, sender, fmt::format("有人组队吗？{}", count)}}});
});

}  // namespace

// Goes to every player in the world, with no exception for the lord who is being congratulated.
void congratulate(const Player& lord, const std::string& achievement) {
  for (const auto& [id, player] : lord.world.players) player->tell(newsAbout(lord.base.Name, achievement));
}
