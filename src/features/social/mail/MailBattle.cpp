/*
 * Fills the two halves of a battle report and the result between them. show() finds out which role
 * is the player's, passes each role to Side::show(), and then adjusts the enemy's half and hides
 * what does not apply to bandits. The result comes from the mail type, not from the troop numbers.
 * MailReader uses the static tests as well, to choose between losses and awards.
 */
#include "features/social/mail/MailBattle.h"

#include <algorithm>

#include "data/LanguageManager.h"
#include "data/countries.h"
#include "data/lord.h"
#include "features/social/mail/mail_kinds.h"
#include "resources/LoadSpriteManager.h"

using LanguageManager::GetTextByKey;

namespace {

void setSprite(const Image& image, const std::string& name) { LoadSpriteManager::Instance().setImageSprite(&*image, name); }

}  // namespace

bool MailBattle::isAttacker(const CLS_MailInfoBattle& battle) { return battle.RoleAtt.Uid == lord().Puid; }

bool MailBattle::wasPlundered(EMailType type, const CLS_MailInfoBattle& battle) {
  // The type tells whether the player won, so only the role has to be looked up in the battle
  // data.
  return !isOfBandits(type) && !isWon(type) && !isAttacker(battle);
}

void MailBattle::Side::show(const CLS_MailInfoBattleRole& role, const std::string& country, const std::string& clanName) const {
  setSprite(icon, country);
  name->setPlain(role.Name);
  clan->setPlain("(" + (clanName.empty() ? GetTextByKey("Friend_info2") : clanName) + ")");
  // The test for 0 avoids a division by zero and leaves the bar empty. 30 of 120 soldiers alive
  // fill it to 0.25.
  bar->setFill(role.Soldier > 0 ? std::clamp(float(role.SoldierAlive) / float(role.Soldier), 0.f, 1.f) : 0);
  troops->setText(fmt::format("<color=#FE2F2F>{}</color>/{}", role.SoldierAlive, role.Soldier));
  power->setText(std::to_string(role.CombatPower));
  forces->setText(std::to_string(role.Soldier));
}

void MailBattle::show(EMailType type, const CLS_MailInfoBattle& battle) {
  // Only the attacker's id is compared, so in all other cases the defender's data goes to the
  // left.
  const bool bandits = isOfBandits(type), attacks = isAttacker(battle);
  const auto& self = attacks ? battle.RoleAtt : battle.RoleDef;
  const auto& other = attacks ? battle.RoleDef : battle.RoleAtt;
  own.show(self, UIDataManager::GetCountryIconName(), lord().GuildName);
  enemy.show(other, bandits ? "ui_common_icon_shili_qun" : UIDataManager::GetCountryIconNameByStateId(other.StateId),
             other.GuildName);
  // Must come after enemy.show(), which has just set the name without a lookup.
  enemy.name->setPlain(GetTextByKey(other.Name));  // for bandits, the name is a text key
  enemy.clan.setActive(!bandits);
  setSprite(Img_Win, isWon(type) ? "ui_yj_zb_sheng" : "ui_yj_zb_bai");
  Img_LeftPowerIcon.setActive(!bandits);
  Img_RightPowerIcon.setActive(!bandits);
  Tran_PowerAndForces.setActive(!bandits);
  // Both the won and the lost type count, so the icon does not depend on the result.
  Img_LeftSupport.setActive(type == EMailType::战报邮件流亡军支援胜利 || type == EMailType::战报邮件流亡军支援失败);
  Img_RightSupport.setActive(type == EMailType::战报邮件流亡军进攻支援胜利 || type == EMailType::战报邮件流亡军进攻支援失败);
}
