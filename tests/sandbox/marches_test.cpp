// What a lord reads of his scouts and raids on the exile maps, and of those who pay him back.
#include "../sandbox/cheats.h"
#include "../sandbox/clans.h"
#include "../sandbox/exile.h"
#include "../sandbox/neighbours.h"
#include "guest.h"
#include "protocol/social/Mail.h"

namespace {

using enum EMailType;

TEST_F(WithWorld, MarchesAreReported) {
  Guest lord{world};
  auto& player = *lord.player;
  player.base.Level = 30;
  player.base.StateId = 1;
  player.of<Cheats>().WinsOnMap = true;
  clans::join(player, false);
  exile::giveFort(player);
  lord.ask<G2C_Exile_MapInfo>(C2G_Exile_MapInfo{.StateId = -1});  // whoever looks there finds others
  const auto reported = [&](EMailType kind) {
    for (int tries = 0; tries < 200; ++tries) {
      for (const auto call : EverySecond::all()) call(player);
      const auto mails = lord.ask<G2C_Mail_List>(C2G_Mail_List{})->ListMail;
      const bool home = exile::armiesOf(player).empty();
      if (home && std::ranges::count(mails, kind, &CLS_MailInfo::MailType) > 0) return true;
      lord.wait(5);
    }
    return false;
  };

  auto strangers = neighbours(world);
  std::erase_if(strangers, [&](const Player* other) { return other->base.GuildUid == player.base.GuildUid; });
  const auto beginner = strangers.front()->id(), champion = strangers.back()->id();
  ASSERT_TRUE(lord.ask<G2C_Exile_Scout>(C2G_Exile_Scout{.PuidOpp = beginner}));
  EXPECT_TRUE(reported(侦查邮件侦查成功));
  ASSERT_TRUE(lord.ask<G2C_Exile_Scout>(C2G_Exile_Scout{.PuidOpp = champion}));
  EXPECT_TRUE(reported(侦查邮件侦查失败));

  ASSERT_TRUE(
      lord.ask<G2C_Exile_Attack>(C2G_Exile_Attack{.DictWarriorUid = {{0, player.warriors.at(0).Id}}, .PuidOpp = beginner}));
  EXPECT_TRUE(reported(战报邮件流亡军进攻胜利));
  EXPECT_TRUE(reported(侦查邮件被侦查));
  EXPECT_TRUE(reported(战报邮件流亡军支援胜利) || reported(战报邮件流亡军支援失败));  // one of the clan has come in time
}

}  // namespace
