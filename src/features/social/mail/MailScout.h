#pragma once
// A scouting report: how much it tells depends on the scouts' level.
#include "protocol/social/Mail.h"
#include "ui/AwardIcons.h"
#include "ui/Com_HeroHeadIcon.h"

class MailScout : public UIBase {
public:
  void show(EMailType type, const CLS_MailInfoScout& report);

private:
  Image Img_InvestigationResult{this, "Tran_MailParent/Tran_BasicInformation/Img_City/Img_InvestigationResult"};
  Image Img_City{this, "Tran_MailParent/Tran_BasicInformation/Img_City"};
  Image Img_HeadIcon{this, "Tran_MailParent/Tran_BasicInformation/Img_HeadIcon"};
  Image Img_Head{this, "Tran_MailParent/Tran_BasicInformation/Img_HeadIcon/Img_Head"};
  Text Txt_Clan{this, "Tran_MailParent/Tran_BasicInformation/Txt_Clan"},
      Txt_Name{this, "Tran_MailParent/Tran_BasicInformation/Txt_Name"};
  Text Txt_Position2{this, "Tran_MailParent/Tran_BasicInformation/Txt_Position2"};
  Text Txt_PositionClick{this, "Tran_MailParent/Tran_BasicInformation/Txt_PositionClick"};
  Text Txt_Troops1{this, "Tran_MailParent/Tran_BasicInformation/Txt_Troops1"},
      Txt_Troops2{this, "Tran_MailParent/Tran_BasicInformation/Txt_Troops2"};
  Text Txt_Power1{this, "Tran_MailParent/Tran_BasicInformation/Txt_Power1"},
      Txt_Power2{this, "Tran_MailParent/Tran_BasicInformation/Txt_Power2"};
  Tran Tran_PlunderableResources{this, "Tran_MailParent/Tran_PlunderableResources"};
  AwardIcons Tran_PlunderableResourcesList{this, "Tran_MailParent/Tran_PlunderableResources/Tran_PlunderableResourcesList",
                                           "Sol_Resource"};
  Text Txt_InsufficientLvTip1{this, "Tran_MailParent/Tran_PlunderableResources/Txt_InsufficientLvTip1"};
  Tran Tran_StationedGeneral{this, "Tran_MailParent/Tran_StationedGeneral"};
  Tran Tran_StationedGeneralList{this, "Tran_MailParent/Tran_StationedGeneral/Tran_StationedGeneralList"};
  Text Txt_InsufficientLvTip2{this, "Tran_MailParent/Tran_StationedGeneral/Txt_InsufficientLvTip2"};
  Text Txt_DeceteFailTip{this, "Tran_MailParent/Txt_DeceteFailTip"};

  std::vector<Ref<Com_HeroHeadIcon>> generals;
  CLS_ExileIndex _exileIndex;

  void OnLoadedUIObj() override;
  void showResources(const CLS_MailInfoScout& report);
  void showGenerals(const CLS_MailInfoScout& report);
  void PositionClick();
};
