/*
 * Keeps a list of stations and the id of the chosen one. The owner supplies `look`, `canChoose`
 * and `changed` before it calls open(). Both open() and a permitted tap end in changed(), which
 * answers with show() to fill the details.
 */
#include "features/challenges/StationPanel.h"

#include "data/LanguageManager.h"
#include "data/awards.h"
#include "engine/split.h"
#include "features/challenges/station_chain.h"
#include "ui/Com_LittleRedDot.h"

using LanguageManager::GetTextByKey;

void SolAutumnItem::SetData(const Look& look, bool chosen) {
  Txt_Name.show(look.name);
  Txt_locklevel.show(look.lack);
  Img_Sock.show(look.open ? "ui_guta_baoxiang" : "ui_common_icon_suo");
  Img_Select.setActive(chosen);
  Com_LittleRedDot::Show(*this, Img_Attack.node(), look.hasAward, 0, {84, 28});
}

void StationPanel::open(std::string_view stationIds, bool keepsChoice) {
  const auto ids = splitInts(stationIds, '|');
  // A kept choice that isn't in the new list falls back to the default: with "1|2|3" and only 1
  // and 2 open, that is 2.
  if (!keepsChoice || std::ranges::count(ids, chosen_) == 0)
    chosen_ = stationChain::defaultStation(ids, [this](std::int32_t id) { return look(id).open; });
  _LeftScroll.show(
      int(ids.size()),
      [this, ids](SolAutumnItem& row, int index) {
        const int id = ids[std::size_t(index)];
        row.SetData(look(id), id == chosen_);
        row.tapped = [this, id] {
          if (!canChoose(id)) return;
          chosen_ = id;
          // The refill moves the selection mark, because each row compares its id with `chosen_`
          // when it is filled.
          _LeftScroll.refill();
          changed();
        };
      },
      _LeftScroll.switchTo(ids));
  // Hidden first, so that old details don't remain if changed() shows none.
  Tran_Middle.setActive(false);
  changed();
}

void StationPanel::show(const Details& details) {
  Tran_Middle.setActive(true);
  Txt_AtkName.say(details.section);
  Txt_Difficulty.say(details.station);
  Txt_DefInfo.say(details.enemy);
  Txt_Heroname.say(details.advice);
  Txt_helpinfo.say(details.notice);
  Img_Heropos.show(details.figure);
  Scrr_Reward->show(parseAwards(details.awards), parseAwards(details.guaranteed));
}
