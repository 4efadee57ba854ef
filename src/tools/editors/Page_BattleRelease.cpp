// Shows developers the record of the current battle. After the battle, a button saves the record to a file.
#include "layouts/Page_BattleRelease.h"

#include <fmt/ranges.h>

#include "app/prompt.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleRecord.h"
#include "engine/files.h"
#include "ui/ScrollList.h"

class SolBattleRelease : public layout::SolBattleRelease<> {};

// Reads the sentences anew every second, so the list grows while the battle runs.
class Page_BattleRelease : public layout::Page_BattleRelease<> {
  ScrollList<SolBattleRelease> scroll{*this, Tran_Release, Sol_BattleRelease};

  void OnLoadedUIObj() override {
    // Covers a page opened after the battle's end. If it opens earlier, the message below shows
    // the button later.
    Btn_Save.setActive(BattleManager::Instance && BattleManager::Instance->mBattleEnd);
    setOnClick([this] { OnSaveClick(); }, Btn_Save);
    setOnClick(closer(), Btn_close);
    listen("保存战斗记录", [this] { Btn_Save.setActive(true); });
    everySecond([this] { showLines(); });
  }

  void showLines() {
    const auto& rel = BattleRecord::sentences();
    // The list asks for a row by its line number, which is the index of the sentence.
    const auto write = [&rel](SolBattleRelease& row, int line) { row.Txt_msg.show(rel[std::size_t(line)]); };
    scroll.show(int(rel.size()), write, false);
  }

  void OnSaveClick() const {
    constexpr char file[] = "battle_record.txt";
    // Puts a line break between the sentences and one at the end, so "a" and "b" become two
    // complete lines.
    files::write(file, fmt::format("{}\n", fmt::join(BattleRecord::sentences(), "\n")));
    // Shows the developer the full path of the file.
    prompt(files::at(file).string());
  }
};

static const Screen<Page_BattleRelease> screen{EUIOderType::TopUI};
