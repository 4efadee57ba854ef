// Dialogs to create and to rename a bookmark of a player's base.
#include "app/prompt.h"
#include "data/global_constants.h"
#include "engine/utf8.h"
#include "features/exile/share_place.h"
#include "handlers/Exile.h"
#include "layouts/Page_AddCityCollect.h"
#include "layouts/Page_ChangeMarkName.h"
#include "stores/ExileArmyData.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

// Shared part of both dialogs. `Base` is the record passed to the page and must have Puid and
// ExileIndex. A derived page calls bind() once with its confirm button, and show() on each refresh
// with the name to start from.
template <class Base>
class MarkDialog : public UIRefreshed<Base> {
protected:
  // Set by show() and read when a button is clicked.
  Base base_;

  void close() { MainManager::UI().CloseUI(*this); }

  void bind(const Button& confirm) {
    // `this->` is needed because the base class depends on the template parameter.
    this->setOnClick([this] { close(); }, Btn_Close);
    this->setOnClick(
        [this] {
          if (utf8::isBlank(Ipt_Name->text())) return prompt("Exile_NameMark");
          const auto& marks = ExileArmyData::Instance().mDictExileCollect;
          // The limit applies only to a new bookmark. With a limit of 20 and 20 bookmarks,
          // renaming one of them still works, but adding another is refused.
          if (!marks.contains(base_.Puid) && std::ssize(marks) >= UIDataManager::constant(EGlobalId::流亡军收藏玩家上限))
            return prompt("Exile_MarksFull");
          GameMsgHandler::SendExile_Mark(base_.Puid, Ipt_Name->text());
          // Closes without waiting for the server's answer.
          close();
        },
        confirm);
  }

  void show(const Base& base, const std::string& name) {
    base_ = base;
    Ipt_Name->setText(name);
    Txt_Pos.show(ExileArmyTool::mapName(base.ExileIndex));
  }

private:
  Button Btn_Close{this, "bg/Btn_Close"};
  Text Txt_Pos{this, "bg/Txt_Pos"};
  Input Ipt_Name{this, "bg/Ipt_Name"};
};

// Suggests the player's own name for the bookmark. The shared link also uses that name, not the
// text typed in.
class Page_AddCityCollect : public layout::Page_AddCityCollect<MarkDialog<CLS_ExileInfoSimple>> {
  void OnLoadedUIObj() override {
    bind(Btn_Collect);
    setOnClick([this] { shareWithClan(scope(), baseLink(base_.Name, base_.ExileIndex)); }, Btn_Share);
  }
  void refresh(const CLS_ExileInfoSimple& base) override { show(base, base.Name); }
};

// Starts from the current name of the bookmark, so the player can edit it.
class Page_ChangeMarkName : public layout::Page_ChangeMarkName<MarkDialog<CLS_ExileInfoMark>> {
  void OnLoadedUIObj() override {
    bind(Btn_Sure);
    setOnClick([this] { close(); }, Btn_Cancel);
  }
  void refresh(const CLS_ExileInfoMark& mark) override { show(mark, mark.MarkName); }
};

static const Screen<Page_AddCityCollect> adding{EUIOderType::SupUI};
static const Screen<Page_ChangeMarkName> renaming{EUIOderType::SupUI};
