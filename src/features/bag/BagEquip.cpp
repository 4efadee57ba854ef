#include "features/bag/BagEquip.h"

#include "app/DispatcherName.h"
#include "app/Util.h"
#include "data/tables/items.h"
#include "engine/script/hook.h"
#include "features/bag/Page_BatchResolve.h"
#include "handlers/Equip.h"
#include "ui/OpenUIManager.h"
#include "ui/TextColorManager.h"
#include "ui/equip_texts.h"
#include "ui/item_looks.h"

namespace {

void ask(const char* question, std::function<void()> sure) {
  MainManager::UI().ShowPopUp(question, ePopUpType::TypeCancelOK, std::move(sure));
}

}  // namespace

void BagEquip::OnLoadedUIObj() {
  Tran_EquipList->chosen = [this](const WorkShopEquipInfo* piece) { ShowIntensifyInfoUI(piece); };
  Drop_down_Equip->changed.add(scope(), [this](int order) { Tran_EquipList->sortBy(EquipList::Order(order)); });

  const auto withChosen = [this](const char* question, auto& send) {
    return [this, question, &send] {
      if (const auto* piece = Tran_EquipList->selected())
        ask(question, [&send, id = piece->mInfo->Id] { send(std::vector{id}); });
    };
  };
  setOnClick(withChosen("tips_equip_buy", GameMsgHandler::Send_C2G_Equip_WarriorSell), Btn_SellEquip);
  setOnClick(withChosen("tips_equip_decompose", GameMsgHandler::Send_C2G_Equip_WarriorResolve), Btn_ResolveEquip);
  setOnClick([this] { OnBatchResolveEquipBtnClick(); }, Btn_BatchResolve);

  const auto gained = [this]<class Answer>(std::string_view event, const Answer&) {
    listen(event, [this](const Payload& data) {
      if (const auto* answer = data.get<Answer>()) {
        Tran_EquipList->refresh();
        MainManager::OpenUI().OpenGeneralAward(answer->ListAward);
      }
    });
  };
  gained(DispatcherName::UI_General_EquipWarriorSell, G2C_Equip_Sell());
  gained(DispatcherName::UI_General_EquipWarriorResolve, G2C_Equip_Resolve());
  gained(DispatcherName::UI_General_EquipWarriorResolveQuality, G2C_Equip_ResolveQuality());
}

void BagEquip::LoadEquipInfo() { Tran_EquipList->open(EquipList::Arms); }

void BagEquip::ShowIntensifyInfoUI(const WorkShopEquipInfo* piece) {
  HOTFIX(this);
  Img_NotHave.setActive(!piece);
  Tran_EquipDetail.setActive(piece != nullptr);
  if (!piece) return;
  const auto& equip = *piece->mInfo;
  const auto& row = *piece->row;
  const auto quality = TextColorManager::GetColorByQuality(row.Quality);
  mCloneIcon->SetIcon(row.Id, EAwardType::装备, Com_PropIcon::ClickType::None);
  mCloneIcon->ShowBound(piece->Isbound);
  mCloneIcon->SetEquiped(piece->mEquiped);
  mCloneIcon->SetEquipedName(piece->EquipedWarriorNameAndItsyLv);
  Txt_ItemName->setText(fmt::format("{}+{}", LanguageManager::GetTextByKey(row.Name), equip.Intensify));
  Txt_ItemName->setColor(quality);
  Txt_EquipRate->setText(Util::StringFormat("LangIns_0225_30", equip.Score));
  Txt_EquipRate->setColor(quality);
  const auto labelled = [](const char* label, const std::string& value) {
    return fmt::format("{}:{}", getTextColorString(LanguageManager::GetTextByKey(label), "969696"), value);
  };
  Txt_ItemType->setText(labelled("smith_type", LanguageManager::GetTextByKey(equipTexts::kind(row.EquipType))));
  Txt_ItemLv->setText(labelled("smith_level", std::to_string(row.Level)));
  EquipEle1->AddText("Equipinfo_base", equipTexts::withoutLastBreak(equipTexts::baseLines(equip)));
  EquipEle2->AddText("Equipinfo_high", equipTexts::withoutLastBreak(equipTexts::affixLines(equip)));
  Tran_IntensifyDes->setVerticalPosition(1);
  Txt_EquipSellPrice->setText(std::to_string(row.GoldPrice));
  for (const auto* button : {&Btn_SellEquip, &Btn_ResolveEquip}) UIDataManager::setButtonEnable(**button, !piece->mEquiped);
}

void BagEquip::OnBatchResolveEquipBtnClick() {
  Page_BatchResolve::open([](const std::vector<std::int32_t>& qualities) {
    ask("tips_equip_decompose", [qualities] { GameMsgHandler::Send_C2G_Equip_WarriorResolveQuality(qualities); });
  });
}
