/*
 * Lists the recipes of one kind at a time and sends the player's orders to the server. show() sets
 * the kinds and requests fresh recipes; the answer is kept in recipes_, and showRecipes() filters
 * it by the chosen kind and the smithy's level. A row's make callback notes the owned number and
 * sends the order, whose answer opens the list of products. Closing that list requests the recipes
 * again.
 */
#include "features/smithy/ForgePanel.h"

#include "data/UserDataManagerClient.h"
#include "data/building_types.h"
#include "data/tables/items.h"
#include "handlers/Equip.h"
#include "ui/chosen_tab.h"

// --- finished products --------------------------------------------------------------------------------------------------

void ForgePanel::showMade(const G2C_Smith_Do& made) {
  Tran_GoodsList.setActive(true);
  // An answer is shown either as items or as equipment; items win if both are filled.
  const bool items = !made.Items.empty();
  mListItemList.show(int(items ? made.Items.size() : made.EquipInfo.size()), [&](SolListItem& row, int index) {
    // A single piece of equipment gets a total: with 2 owned before the order, it shows 3. Several
    // pieces get none.
    if (items) row.SetData(made.Items[std::size_t(index)]);
    else row.SetData(made.EquipInfo[std::size_t(index)], made.EquipInfo.size() == 1 ? std::optional(mNowNum + 1) : std::nullopt);
  });
}

void ForgePanel::SureBtnOnClick() {
  Tran_GoodsList.setActive(false);
  GameMsgHandler::SendSmithStartToServer();  // asks the server how many of each product the player owns now
}

// --- recipes ------------------------------------------------------------------------------------------------------------

void ForgePanel::OnLoadedUIObj() {
  Tran_GoodsList.setActive(false);
  Txt_NoRecipe.setActive(false);
  setOnClick([this] { SureBtnOnClick(); }, Img_EvenPointClose);
  listen([this](const G2C_Smith_Start& answer) {
    recipes_ = answer.DicSmithInfo;
    showRecipes();
  });
  listen([this](const G2C_Smith_Do& made) { showMade(made); });
}

void ForgePanel::show(std::vector<Kind> kinds, std::size_t chosen) {
  kinds_ = std::move(kinds);
  Tran_GoodsDes->hide();
  Tran_GoodsList.setActive(false);
  GameMsgHandler::SendSmithStartToServer();  // updates the recipes, because the smithy's level may have changed
  // Shows the recipes from the previous answer, if there is one, until the new answer replaces
  // them.
  TitleTagOnClickCallBack(chosen);
}

void ForgePanel::TitleTagOnClickCallBack(std::size_t kind) {
  chosen_ = chosenTab<std::size_t>(*this) = kind;
  mTitleTagList.show(kinds_, [this](SolKind& row, const auto& entry, int index) {
    setOnClick([this, index] { TitleTagOnClickCallBack(std::size_t(index)); }, row.Tog_kind);
    row.Txt_kind.say(entry.title);
    row.Tog_kind->setOn(std::size_t(index) == chosen_);
  });
  showRecipes();
}

void ForgePanel::showRecipes() {
  // Runs both when a kind is selected and when an answer arrives, in either order, so one of the
  // two may still be missing. `chosen_` must be a valid index into kinds_.
  if (kinds_.empty() || !recipes_) return;
  const auto recipes =
      GetMakeGoodsListByGoodsType(*recipes_, kinds_[chosen_].goods, UserDataManagerClient::GetBuildingLevel(EBuildingType::工坊));
  Txt_NoRecipe.setActive(recipes.empty());
  mScrollList.show(
      int(recipes.size()),
      [this, recipes](SolScrollItem& row, int index) {
        const auto& recipe = recipes[std::size_t(index)];
        row.SetFaceByInfo(recipe);
        row.describe = [this](const ConfigEquip& product) { Tran_GoodsDes->show(product); };
        // Copies the id and the number, so the callback doesn't depend on the recipe list. mNowNum
        // is set before the request, because showMade() reads it when the answer arrives.
        row.make = [this, id = recipe.row->Id, owned = recipe.state.num](int count) {
          mNowNum = owned;
          GameMsgHandler::SendSmithDoToServer(id, count);
        };
      },
      mScrollList.switchTo(kinds_[chosen_].goods));
}
