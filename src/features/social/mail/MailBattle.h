#pragma once
// Part of a battle report in the mailbox: both sides and the result. The player's side is on the left.
#include "layouts/MailReader.h"
#include "protocol/social/Mail.h"
#include "ui/UIBase.h"

class MailBattle : public layout::MailBattle<> {
public:
  void show(EMailType type, const CLS_MailInfoBattle& battle);

  static bool isAttacker(const CLS_MailInfoBattle& battle);                    // true if the player was the attacker
  static bool wasPlundered(EMailType type, const CLS_MailInfoBattle& battle);  // true if the player has lost as a defender

private:
  struct Side {
    Side(UIBase* owner, std::string_view icon, std::string_view name, std::string_view clan, std::string_view bar,
         std::string_view troops, std::string_view power, std::string_view forces)
        : icon(owner, icon),
          name(owner, name),
          clan(owner, clan),
          bar(owner, bar),
          troops(owner, troops),
          power(owner, power),
          forces(owner, forces) {}
    Image icon;
    Text name, clan;
    Image bar;
    Text troops, power, forces;

    void show(const CLS_MailInfoBattleRole& role, const std::string& country, const std::string& clanName) const;
  };
  Side own{this,
           "Tran_Sides/Img_LeftIcon",
           "Tran_Sides/Img_LeftIcon/Txt_LeftName",
           "Tran_Sides/Img_LeftIcon/Txt_LeftClan",
           "Tran_Sides/Img_LeftPowerIcon/Img_Left",
           "Tran_Sides/Img_LeftPowerIcon/Txt_Left",
           "Tran_PowerAndForces/Txt_MyPower",
           "Tran_PowerAndForces/Txt_MyForces"};
  Side enemy{this,
             "Tran_Sides/Img_RightIcon",
             "Tran_Sides/Img_RightIcon/Txt_RightName",
             "Tran_Sides/Img_RightIcon/Txt_RightClan",
             "Tran_Sides/Img_RightPowerIcon/Img_Right",
             "Tran_Sides/Img_RightPowerIcon/Txt_Right",
             "Tran_PowerAndForces/Txt_EnemyPower",
             "Tran_PowerAndForces/Txt_EnemyForces"};
};
