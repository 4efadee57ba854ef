#pragma once
// Scouting report in the mailbox. The higher the level of the player's fortress, the more details the report contains.
#include "layouts/MailReader.h"
#include "protocol/social/Mail.h"
#include "ui/AwardIcons.h"
#include "ui/Com_HeroHeadIcon.h"

class MailScout : public layout::MailScout<> {
public:
  void show(EMailType type, const CLS_MailInfoScout& report);

private:
  AwardIcons Tran_PlunderableResourcesList{this, "Tran_MailParent/Tran_PlunderableResources/Tran_PlunderableResourcesList",
                                           "Sol_Resource"};

  std::vector<Ref<Com_HeroHeadIcon>> generals;
  CLS_ExileIndex _exileIndex;

  void OnLoadedUIObj() override;
  void showResources(const CLS_MailInfoScout& report);
  void showGenerals(const CLS_MailInfoScout& report);
  void PositionClick();
};
