// Window that lists the bonuses that the clan gets from its goddess, at her current level and at her next level.
#include "layouts/Page_GoddessBuff.h"

#include "data/tables/buffs.h"
#include "engine/split.h"
#include "features/clanwar/goddess_levels.h"
#include "resources/LoadSpriteManager.h"
#include "ui/Com_DecTip.h"
#include "ui/Rows.h"

// One bonus, used in the lists of both levels. It keeps the id of its buff so that a tap on the
// icon can open the matching tip.
class SolGoddessBuf : public UIBase {
public:
  void SetData(std::int32_t id) {
    // The tap handler is set once at loading and reads this id when the player taps, so a row that
    // is filled again opens the tip for its new buff.
    buffId = id;
    const auto* buff = ConfigUtil::mConfigOutsideBuffData[id];
    if (!buff) return;
    MainManager::LoadSprite().setImageSprite(*Img_Icon, buff->Icon);
    Txt_Des.say(buff->Des);
  }

private:
  Image Img_Icon{this, "Img_Icon"};
  Text Txt_Des{this, "Txt_Des"};
  std::int32_t buffId = 0;

  void OnLoadedUIObj() override {
    setOnClick([this] { FloatingTip::open<Com_DecTip>(*this, node()).CreatBuffTip(buffId); }, Img_Icon);
  }
};

// Fills both lists again from the goddess's state at each refresh; it keeps no level of its own.
class Page_GoddessBuff : public layout::Page_GoddessBuff<UIRefreshed<CLS_GoddessInfo>> {
  RowTemplate<SolGoddessBuf> now_{this, "Window/Now/Tran_GoddessBuf/Sol_GoddessBuf"};
  RowTemplate<SolGoddessBuf> next_{this, "Window/Next/Tran_GoddessBufEx/Sol_GoddessBuf"};
  Rows<SolGoddessBuf> BuffList{now_}, NextBuffList{next_};

  void OnLoadedUIObj() override { setOnClick(closer(), Btn_Close); }

  static void show(Rows<SolGoddessBuf>& rows, const ConfigGoddess* level) {
    // Buff holds ids separated by a bar: "12|15" gives two rows. A null level is allowed, which
    // happens for the next level when there is none.
    const auto buffs = splitInts(level ? std::string_view(level->Buff) : "", '|');
    rows.show(buffs, &SolGoddessBuf::SetData);
  }

  void refresh(const CLS_GoddessInfo& goddess) override {
    const auto *level = levelRowOf(goddess), *next = nextLevelRowOf(goddess);
    if (level) Img_Title.show(level->ClassName);
    Txt_NowLv.say("LangIns_227", goddess.Level);
    show(BuffList, level);
    show(NextBuffList, next);
    // No next row means that the goddess has reached the highest level, so this picture goes with
    // a next list that has no level behind it.
    Img_Max.setActive(!next);
  }
};

static const Screen<Page_GoddessBuff> screen{EUIOderType::SupUI};
