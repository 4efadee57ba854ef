#include "features/smithy/ForgePanel.h"

#include "app/DispatcherName.h"
#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "data/UserDataManagerClient.h"
#include "data/award_look.h"
#include "data/building_types.h"
#include "data/tables/items.h"
#include "engine/script/hook.h"
#include "handlers/Equip.h"
#include "ui/Com_DecTip.h"
#include "ui/Com_DecTipItem.h"
#include "ui/TextColorManager.h"

// --- what has been made -------------------------------------------------------------------------------------------------

void SolListItem::name(EAwardType kind, std::int32_t id) {
  const auto look = awardLook(kind, id);
  Txt_ListName->setText(look ? LanguageManager::GetTextByKey(look->Name) : "");
  Txt_ListName->setColor(TextColorManager::GetColorByQuality(look ? look->Quality : 1));
  mIcon->ShowBound(look && !look->CanTrade);
}

void SolListItem::SetData(const CLS_AwardItem& item) {
  mIcon->SetIcon(item.ConfigId, item.Type, Com_PropIcon::ClickType::click, item.Count,
                 [this, id = item.ConfigId](const auto&, Node& tapped) {
                   FloatingTip::open<Com_DecTipItem>(*this, tapped).CreatDecTip(id);
                 });
  name(item.Type, item.ConfigId);
  Txt_ListNum->setText(Util::StringFormat("build_smithy_text_have", UserDataManagerClient::GetItemNumer(item.ConfigId)));
}

void SolListItem::SetData(const CLS_EquipInfo& piece) {
  mIcon->SetIcon(piece.ConfigId, EAwardType::装备, Com_PropIcon::ClickType::click, 0,
                 [this, piece](const auto&, Node& tapped) { FloatingTip::open<Com_DecTip>(*this, tapped).CreatDecTip(piece); });
  name(EAwardType::装备, piece.ConfigId);
  Txt_ListNum->setText(Util::StringFormat("LangIns_0225_30", piece.Score));
}

void ForgePanel::showMade(const G2C_Smith_Do& made) {
  HOTFIX(this, made);
  Tran_GoodsList.setActive(true);
  const bool items = !made.Items.empty();
  mListItemList.show(int(items ? made.Items.size() : made.EquipInfo.size()), [&](SolListItem& row, int index) {
    if (items) row.SetData(made.Items[std::size_t(index)]);
    else row.SetData(made.EquipInfo[std::size_t(index)]);
  });
}

// --- what can be made ---------------------------------------------------------------------------------------------------

void ForgePanel::OnLoadedUIObj() {
  Tran_GoodsList.setActive(false);
  setOnClick([this] { Tran_GoodsList.setActive(false); }, Img_EvenPointClose);
  listen(DispatcherName::UI_SmithStart_Event, [this](const Payload& data) {
    const bool first = told_.empty();
    told_ = data.get(Recipes());
    showRecipes(first);
  });
  listen(DispatcherName::UI_SmithDo_Event, [this](const Payload& data) {
    if (const auto* made = data.get<G2C_Smith_Do>()) showMade(*made);
    GameMsgHandler::SendSmithStartToServer();  // there is less of the materials now
  });
}

void ForgePanel::show(std::vector<Kind> kinds, std::size_t chosen) {
  kinds_ = std::move(kinds);
  GameMsgHandler::SendSmithStartToServer();  // the smithy may have risen
  TitleTagOnClickCallBack(chosen);
}

void ForgePanel::TitleTagOnClickCallBack(std::size_t kind) {
  HOTFIX(this, kind);
  chosen_ = kind;
  mTitleTagList.show(int(kinds_.size()), [this](SolKind& row, int index) {
    setOnClick([this, index] { TitleTagOnClickCallBack(std::size_t(index)); }, row.Tog_kind);
    row.Txt_kind->setText(LanguageManager::GetTextByKey(kinds_[std::size_t(index)].title));
    row.Tog_kind->setOn(std::size_t(index) == chosen_);
  });
  showRecipes(true);
}

void ForgePanel::showRecipes(bool fromStart) {
  if (kinds_.empty()) return;
  const auto recipes =
      GetMakeGoodsListByGoodsType(told_, kinds_[chosen_].goods, UserDataManagerClient::GetBuildingLevel(EBuildingType::工坊));
  Txt_NoRecipe.setActive(recipes.empty());
  mScrollList.show(
      int(recipes.size()),
      [recipes](SolScrollItem& row, int index) {
        const auto& recipe = recipes[std::size_t(index)];
        row.SetFaceByInfo(recipe, [id = recipe.row->Id](int count) { GameMsgHandler::SendSmithDoToServer(id, count); });
      },
      fromStart);
}
