#include "features/social/rankings/RankBoard.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "data/UserDataManagerClient.h"
#include "engine/script/hook.h"
#include "features/social/RankMgr.h"
#include "features/social/rankings/own_entry.h"
#include "handlers/Friend.h"
#include "handlers/Top.h"
#include "ui/Com_DecTip.h"

namespace {

bool ranksPlayers(ETopType type) { return type == ETopType::玩家等级 || type == ETopType::玩家战力; }

}  // namespace

void RankBoard::OnLoadedUIObj() {
  setOnClick([this] { clicked(*Tran_Self); }, Tran_Self->Img_Icon);
  listen(DispatcherName::UI_G2C_Top_WarriorInfo, [this](const Payload&) { OpenWarriorDetailWindow(); });
  listen(DispatcherName::UI_G2C_Top_EquipInfo, [this](const Payload&) { OpenEquipDetailWindow(); });
}

void RankBoard::show(ETopType type, const std::vector<CLS_TopData>& list) {
  HOTFIX(this, type);
  type_ = type;
  list_ = list;
  const auto* lord = UserDataManagerClient::GetUserInfoBase();
  const auto own = std::ranges::find(list_, lord ? lord->Puid : 0, &CLS_TopData::Puid);
  if (own != list_.end()) Tran_Self->LoadSelfItemInfo(type, *own, int(own - list_.begin()) + 1);
  else if (const auto entry = ownEntry(type)) Tran_Self->LoadSelfItemInfo(type, *entry, 0);
  else Tran_Self->SetEmptyInfo();

  rows.show(int(list_.size()), [this](SolRankItem& row, int index) {
    row.LoadItemInfo(type_, list_[std::size_t(index)], index + 1);
    setOnClick([this, &row] { clicked(row); }, row.Img_Icon);
  });
}

void RankBoard::clicked(const SolRankItem& row) {
  HOTFIX(this);
  asked_ = row.mTopData.Uid;
  const auto& known = RankMgr::Instance();
  if (ranksPlayers(type_)) return GameMsgHandler::GetPlayerData(asked_);
  if (type_ == ETopType::武将战力) known.WarriorDataDic.contains(asked_) ? OpenWarriorDetailWindow() : GameMsgHandler::RequestWarriorInfo(asked_);
  else known.EquipDataDic.contains(asked_) ? OpenEquipDetailWindow() : GameMsgHandler::RequestEquipInfo(asked_);
}

void RankBoard::OpenWarriorDetailWindow() {
  const auto& known = RankMgr::Instance().WarriorDataDic;
  if (!known.contains(asked_)) return;
  if (!_warriorAttributeShow) _warriorAttributeShow = MainManager::UI().createUI<Com_WarriorAttributeShow>("Com_WarriorAttributeShow", *this);
  _warriorAttributeShow->SetWarriorInUi(known.at(asked_).InfoWarrior, *Tran_WarriorDetail);
}

void RankBoard::OpenEquipDetailWindow() {
  const auto& known = RankMgr::Instance().EquipDataDic;
  if (known.contains(asked_)) FloatingTip::open<Com_DecTip>(*this, *Tran_WarriorDetail).CreatDecTip(known.at(asked_).InfoEquip);
}
