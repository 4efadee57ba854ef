// For developers: the lines of a battle's record. Once the battle is over they can be saved among the client's data.
// Nothing opens it yet.
#include "layouts/Page_BattleRelease.h"

#include <fmt/format.h>

#include "battle/control/BattleManager.h"
#include "engine/files.h"
#include "ui/ScrollList.h"

class SolBattleRelease : public layout::SolBattleRelease<> {};

class Page_BattleRelease : public layout::Page_BattleRelease<UIRefreshed<std::vector<std::string>>> {
  ScrollList<SolBattleRelease> scroll{*this, Tran_Release, Sol_BattleRelease};
  std::vector<std::string> rel;

  void OnLoadedUIObj() override {
    Btn_Save.setActive(false);
    setOnClick([this] { OnSaveClick(); }, Btn_Save);
    listen("保存战斗记录", [this] { Btn_Save.setActive(true); });
  }

  void refresh(const std::vector<std::string>& lines) override {
    if (lines.empty()) return;
    rel = lines;
    Btn_Save.setActive(BattleManager::Instance && BattleManager::Instance->mBattleEnd);
    scroll.show(
        int(rel.size()), [this](SolBattleRelease& row, int line) { row.Txt_msg.show(rel[std::size_t(line)]); }, false);
  }

  void OnSaveClick() const {
    constexpr char file[] = "battle_record.txt";
    files::write(file, fmt::format("{}\n", fmt::join(rel, "\n")));
    MainManager::UI().setHurryPrompt(files::at(file).string());
  }
};

static const Screen<Page_BattleRelease> screen;
