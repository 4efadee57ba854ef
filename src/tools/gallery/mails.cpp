// Widget gallery (./run --gallery): sample mails, such as battle reports and scouting reports.
#include "data/UserDataManagerClient.h"
#include "data/tables/warriors.h"
#include "features/social/mail/MailReader.h"
#include "tools/GalleryPage.h"

namespace {

// The survivors are what varies between armies: 9,500 of 12,000 soldiers means 2,500 lost, and 0 a
// destroyed army.
CLS_MailInfoBattleRole side(std::int64_t uid, const char* name, int alive) {
  return {.Uid = uid,
          .Name = name,
          .StateId = 5,
          .Soldier = 12'000,
          .SoldierAlive = alive,
          .CombatPower = 25'600,
          .LostWood = 1200,
          .LostFood = 800};
}

// Builds a complete sample for a type. Battles and the scouting report are filled in for all
// types; awards and the order of the sides depend on the type.
CLS_MailInfoDetails mail(EMailType type) {
  const auto* player = UserDataManagerClient::GetUserInfoBase();
  CLS_MailInfoDetails mail{
      .MailInfo = {.MailType = type, .Title = "来信", .HasAttachments = type == EMailType::系统邮件, .SenderName = "荀彧"},
      .Body = "乱世之中，主公初立基业。特备薄礼，助主公早日统一天下。"};
  // Relies on the order of the values in EMailType: the types before this one get awards.
  if (type < EMailType::侦查邮件被侦查) mail.listAward = {{EAwardType::银两, 0, 5000}, {EAwardType::木材, 0, 800}};
  // Without a user's data, 1 stands in for the player's id, which keeps it apart from the enemy's
  // 2.
  mail.ListBattle = {{side(player ? player->Puid : 1, "关银屏", 9'500), side(2, "韩遂", 0)}};
  // Exchanges attacker and defender whole, so the player's side keeps its 9,500 survivors but
  // takes the other role.
  if (type == EMailType::战报邮件流亡军防守失败) std::swap(mail.ListBattle[0].RoleAtt, mail.ListBattle[0].RoleDef);
  CLS_MailInfoScout report{.Name = "韩遂",
                           .GuildName = "西凉",
                           .ExileIndex = {1, 45},
                           .ScoutLevel = 4,
                           .Soldier = 9000,
                           .CombatPower = 18'000,
                           .UnsafeWood = 3000,
                           .UnsafeIron = 120};
  // Takes the first three generals that aren't material; a shorter table gives a shorter report.
  for (const auto& row : ConfigUtil::mConfigWarriorData)
    if (row.IsMaterial == 0 && report.DictWarrior.size() < 3) report.DictWarrior[row.Id] = {.ConfigId = row.Id, .Level = 12};
  mail.ListScout = {report};
  return mail;
}

void show(GalleryPage& page, std::initializer_list<std::pair<const char*, EMailType>> mails) {
  for (const auto& [caption, type] : mails) page.show<MailReader>(caption, {612, 624}).ReadMail(mail(type), false);
}

const GalleryItem letters{"Mail", [](GalleryPage& page) { show(page, {{"from the system", EMailType::系统邮件}}); }};
const GalleryItem battles{"Mail, battles", [](GalleryPage& page) { show(page, {{"bandits", EMailType::战报邮件征讨匪寇胜利}}); }};
const GalleryItem exile{"Mail, exile", [](GalleryPage& page) { show(page, {{"lost", EMailType::战报邮件流亡军防守失败}}); }};
const GalleryItem scouts{"Mail, scouts", [](GalleryPage& page) { show(page, {{"succeeded", EMailType::侦查邮件侦查成功}}); }};
const GalleryItem scouted{"Mail, scouted", [](GalleryPage& page) { show(page, {{"by another", EMailType::侦查邮件被侦查}}); }};

}  // namespace
