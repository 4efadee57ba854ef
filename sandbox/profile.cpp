// What players change of themselves, and what the server announces.
#include "answers.h"
#include "engine/ui/plain.h"
#include "news.h"
#include "protocol/core/Notice.h"
#include "tables.h"

static const Answers profile{
    answer([](Player& player, const C2G_Info_ChangeName& request) {
      for (const auto& [id, other] : player.world.players)
        if (other->base.Name == request.Name) refuse(EProtocolResult::名字已经被使用);
      player.pay({{.Type = EAwardType(number(EGlobalId::玩家改名花费货币类型)), .Count = number(EGlobalId::玩家改名花费货币值)}});
      player.base.Name = request.Name;
      return G2C_Info_ChangeName{request.Name};
    }),
    answer([](Player& player, const C2G_Info_ChangeSignature& request) {
      player.misc.Signature = request.Signature;
      return G2C_Info_ChangeSignature{request.Signature};
    }),
    answer([](Player& player, const C2G_Info_SubmitBug& request) {
      logs::info("{} writes: {}", player.base.Name, request.Text);
      return G2C_Info_SubmitBug{};
    }),

    answer([](Player&, const C2G_Notice_System&) { return G2C_Notice_System{.Text = "欢迎回来！\\n祝您武运昌隆。"}; }),
    answer([](Player& player, const C2G_Notice_Activity&) {
      return G2C_Notice_Activity{.ListText = {ui::plain(player.base.Name) + "，欢迎来到三国。",    // the city repeats them
                                              "步兵克骑兵，骑兵克弓兵，弓兵克步兵。",              // which arm beats which
                                              "三星通关的关卡可以扫荡，省时省力。",                // raids
                                              "在线礼物、每日签到与日常任务，别忘了领取奖励。"}};  // gifts
    }),
};

void congratulate(const Player& lord, const std::string& achievement) {
  const G2C_Notice_Rolling news{{{.Text = fmt::format("恭喜{}{}！", ui::plain(lord.base.Name), achievement), .Count = 1}}};
  for (const auto& [id, player] : lord.world.players) player->tell(news);
}
