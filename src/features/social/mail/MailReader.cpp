/*
 * Shows an opened mail and chooses its parts by type: a battle, a scouting report or plain text,
 * then awards or losses. ReadMail() first works out whether the player was plundered, because that
 * decides which list showAwards() gets and whether anything can be claimed. The tips and the
 * caption above the awards come after that, since they depend on whether showAwards() left the
 * list visible.
 */
#include "features/social/mail/MailReader.h"

#include "data/LanguageManager.h"
#include "data/award_look.h"
#include "features/social/mail/mail_kinds.h"
#include "ui/item_looks.h"

using LanguageManager::GetTextByKey;

namespace {

std::vector<CLS_AwardItem> plundered(const CLS_MailInfoBattleRole& defender) {
  // Losses become negative counts, so they can use the same rows as awards. A loss of 0 stays 0
  // and is removed by showAwards().
  return {{EAwardType::木材, 0, -defender.LostWood},
          {EAwardType::粮草, 0, -defender.LostFood},
          {EAwardType::铁矿, 0, -defender.LostIron}};
}

const char* titleOfAwards(EMailType type) {
  return !isBattleReport(type) ? "Mail_Gifts" : isOfBandits(type) ? "Mail_1" : "LiuWangJun_20";
}

}  // namespace

void MailReader::ReadMail(const CLS_MailInfoDetails& content, bool got) {
  const auto type = content.MailInfo.MailType;
  // Points into `content`, so it is valid only during this call. It stays null for other types and
  // for a report without battle data, and the battle part is then hidden.
  const auto* battle = isBattleReport(type) && !content.ListBattle.empty() ? &content.ListBattle.front() : nullptr;
  const auto* scouted = isScoutReport(type) && !content.ListScout.empty() ? &content.ListScout.front() : nullptr;
  const bool lost = battle && MailBattle::wasPlundered(type, *battle);
  node().setActive(true);
  Mail_Delete_Id = content.MailInfo.Id;
  Txt_MailName.show(content.MailInfo.Title);
  Txt_HairMan->setPlain(content.MailInfo.SenderName);
  Txt_Mainbody.say(content.Body);
  // Scrolls back to the top, because the position of the mail read before would otherwise remain.
  Tran_Body->setVerticalPosition(1);
  Tran_Body.setActive(!scouted);

  Tran_WarInfo.setActive(battle);
  if (battle) Tran_WarInfo->show(type, *battle);
  Tran_Detect.setActive(scouted);
  if (scouted) Tran_Detect->show(type, *scouted);

  Txt_Award.say(titleOfAwards(type));
  // A report about successful scouting has nothing to claim, so its list of awards is ignored.
  const bool takes = !lost && type != EMailType::侦查邮件侦查成功;
  showAwards(lost ? plundered(battle->RoleDef) : takes ? content.listAward : std::vector<CLS_AwardItem>{}, lost, got);
  // Reads the state that showAwards() has just set, so it must stay below that call. For example,
  // a plundered defender who lost 0 of all three resources has no rows left and gets the tip
  // instead.
  const bool nothingWon = battle && !isOfBandits(type) && !Tran_Awards->activeSelf() && (lost || MailBattle::isAttacker(*battle));
  Txt_Tips.setActive(nothingWon);
  Txt_Award.setActive(nothingWon || Tran_Awards->activeSelf());
  Txt_Tips.say(lost ? "LiuWangJun_mail_def" : "LiuWangJun_mail_atk");

  Btn_DelMail.node().name = content.listAward.empty() ? "Btn_DelMailTo" : "Btn_DelMail";
  // Plundered defenders and successful scouts get no button, even if the mail is marked as having
  // attachments.
  Btn_GetAword.setActive(content.MailInfo.HasAttachments && takes);
  Txt_GetAwardname.say(got ? "LangMail_07" : "LangMail_08");
  UIDataManager::SetButtonToGrey(*Btn_GetAword, ButtonType::green6, !got);
}

void MailReader::showAwards(std::vector<CLS_AwardItem> awards, bool lost, bool got) {
  // Must run before the visibility is set, so that a list with only unusable entries counts as
  // empty.
  std::erase_if(awards, [](const CLS_AwardItem& award) {
    return award.Count == 0 || !awardLook(award.Type, award.ConfigId);  // designers can have removed an award
  });
  Tran_Awards.setActive(!awards.empty());
  Icon_Item.show(awards, [&](SolAwordItem& row, const auto& entry) {
    row.setItem(entry);
    row.setCountColor(lost ? Color{254, 47, 47, 255} : Color::white);
    // Claimed awards stay visible but grey.
    ChangeSpriteToGray(row.node(), got);
  });
}
