/*
 * Fills one item tip that switches between three panels: description, sources and recipe.
 * CreatDecTip() and LoadInfo() set `lacking`, load the item with showItem() and open their first
 * panel through show(Side), which also updates the button that leads to the next one. BtnLaiyuan()
 * picks that panel from `side` and `lacking`. LoadCompoundInfo() stores `materialId` and `needed`,
 * which OnCompoundBtnClick() compares with the player's stock before it sends a request.
 */
#include "ui/Com_DecTipItem.h"

#include "app/prompt.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/awards.h"
#include "data/row_name.h"
#include "data/tables/items.h"
#include "handlers/Item.h"

using LanguageManager::GetTextByKey;

namespace {

constexpr Color enough{127, 188, 59}, tooFew{255, 0, 0};

}  // namespace

void Com_DecTipItem::OnLoadedUIObj() {
  ItemTip::OnLoadedUIObj();
  setOnClick([this] { BtnLaiyuan(); }, Btn_Laiyuan);
  setOnClick([this] { OnCompoundBtnClick(); }, Btn_Compound);
}

void Com_DecTipItem::CreatDecTip(std::int32_t itemId) {
  lacking = false;
  if (!showItem(itemId)) return CloseDecpTip();
  Txt_ObjType.show(GetTextByKey("LangBag_12") + " " + GetTextByKey(ItemSheet->ItemType));
  Txt_Dec.say(ItemSheet->Desc);
  show(Side::Info);
}

void Com_DecTipItem::LoadInfo(std::int32_t itemId) {
  lacking = true;
  if (!showItem(itemId)) return CloseDecpTip();
  Txt_ObjType.show("");
  show(Side::Source);
}

void Com_DecTipItem::show(Side shown) {
  side = shown;
  Tran_tongyong.setActive(side == Side::Info);
  Tran_tujing.setActive(side == Side::Source);
  Tran_Compound.setActive(side == Side::Compound);
  // A missing item keeps the button even without sources, because the recipe panel lies behind it.
  // Otherwise an empty AllLinkList leaves nothing to switch to.
  Btn_Laiyuan.setActive(lacking || !AllLinkList.empty());
  Btn_Laiyuan.node().name = lacking ? "Btn_Source" : "Btn_Laiyuan";
  Txt_Laiyuan.say(!lacking               ? side == Side::Info ? "LangWorkshop_01" : "LangIns20190521_129"
                  : side == Side::Source ? "LangIns_231"
                                         : "LangIns_232");
  keepOnScreen();
}

// From Info or Compound a tap leads to Source. From Source it leads to Compound if `lacking`, else
// back to Info.
void Com_DecTipItem::BtnLaiyuan() { show(side != Side::Source ? Side::Source : lacking ? Side::Compound : Side::Info); }

// --- recipe: one material and the required amount -----------------------------------------------------------------------

void Com_DecTipItem::RefreshItemNumText() {
  ItemTip::RefreshItemNumText();
  // LoadCompoundInfo() dereferences ItemSheet without a check, so it may run only when an item is
  // loaded.
  if (ItemSheet) LoadCompoundInfo();
}

void Com_DecTipItem::LoadCompoundInfo() {
  const auto recipe = parseAwards(ItemSheet->MaterialCompound);
  Tran_CanCompound.setActive(!recipe.empty());
  Txt_NoCompoundMaterial.setActive(recipe.empty());
  if (recipe.empty()) return;
  // Only the first entry of the recipe counts. With 3 owned and 5 needed the text is a red "3/5";
  // from "5/5" on it is green.
  materialId = recipe.front().ConfigId;
  needed = std::int32_t(recipe.front().Count);
  const auto owned = UserDataManagerClient::GetItemNumer(materialId);
  // A tap on the material reloads this same tip for the material, starting at its sources. The
  // amount 0 makes the icon hide its number.
  material->SetIcon(materialId, EAwardType::道具, Com_PropIcon::ClickType::click, 0,
                    [this](const auto&, Node&) { LoadInfo(std::int32_t(materialId)); });
  Txt_name_from.show(nameOf(ConfigUtil::mConfigItemData[materialId]));
  Txt_num.show(fmt::format("{}/{}", owned, needed));
  Txt_num->setColor(owned < needed ? tooFew : enough);
  product->SetIcon(ItemSheet->Id, EAwardType::道具, Com_PropIcon::ClickType::None);
  Txt_name_target.say(ItemSheet->Name);
}

void Com_DecTipItem::OnCompoundBtnClick() {
  if (UserDataManagerClient::GetItemNumer(materialId) < needed) prompt("Ins_20190829_018");
  else GameMsgHandler::Send_Compound_Item(ItemSheet->Id);
}
