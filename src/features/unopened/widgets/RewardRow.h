#pragma once
// List row for an award. Shows an icon and the amount. A tap opens a description of the award. No screen uses it yet.
#include "protocol/core/ItemRecords.h"
#include "ui/UIBase.h"

class Com_PropIcon;

class RewardRow : public UIBase {
public:
  void SetItemInfo(EAwardType type, std::int32_t rewardId, std::int64_t count, std::int32_t lv, UIBase& screen);

protected:
  RewardRow(std::string_view icon, std::string_view number) : iconParent(this, icon), numberText(this, number) {}

private:
  Tran iconParent;
  Text numberText;
  Ref<Com_PropIcon> icon_;
};

class SolRewardItem : public RewardRow {
public:
  SolRewardItem() : RewardRow("Tran_IconParent", "Txt_IconNumber") {}
};

class SolRewarList : public RewardRow {
public:
  SolRewarList() : RewardRow("Tran_ImgParent", "Txt_RewardNum") {}
};
