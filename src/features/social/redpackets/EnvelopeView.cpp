/*
 * Displays one red envelope: its sender and greeting, the viewer's share, the progress of the
 * shares, the time left and who took how much. The members are copied into the view, and bestIndex
 * is a position in that copy, so both are updated together before the rows are drawn.
 */
#include "features/social/redpackets/EnvelopeView.h"

#include <algorithm>

#include "data/LanguageManager.h"
#include "data/countries.h"

using LanguageManager::GetTextByKey;

void EnvelopeView::show(const CLS_RedPacket& packet, std::optional<std::int32_t> gained, std::string_view whyNothing) {
  Img_PlayerThisIcon.show(UIDataManager::GetHeadIconName(packet.Owner.HeadId));
  Txt_PlayerThisName->setPlain(packet.Owner.Name);
  Txt_RedEnvelopeInst->setPlain(packet.Txt);
  // No value means that the viewer got nothing, which hides the money icon. A value of 0 keeps it
  // visible.
  Tran_ImgMoneyIcon.setActive(gained.has_value());
  Txt_ThisGetMoneyNum.show(gained.value_or(0));
  Txt_Nothing.say(whyNothing);
  // The packet holds what is left, so the part already taken is the difference: 10 shares with 4
  // left show 6/10.
  Txt_MoneyGetSurplus.show(fmt::format("{}<color=#FFF559>{}/{}</color>，{}<color=#FFF559>{}/{}</color>",
                                       GetTextByKey("city_packetlabel_AlreadyGet"), packet.TotalNumber - packet.SurplusNumber,
                                       packet.TotalNumber, GetTextByKey("city_packet_all"),
                                       packet.TotalSugar - packet.SurplusSugar, packet.TotalSugar));
  showTime(packet.TimeEnd);

  AlreadyGetDataList = packet.ListMember;
  const auto best = std::ranges::max_element(AlreadyGetDataList, {}, &CLS_RedPacketMember::Bonus);
  // Marks the largest share, but only after all shares are taken.
  bestIndex = packet.SurplusNumber == 0 ? int(best - AlreadyGetDataList.begin()) : -1;
  rows.show(
      AlreadyGetDataList,
      [this](SolAlreadyGetItem& row, const auto& entry, int index) { row.SetAlreadyGetItem(entry, index == bestIndex); },
      rows.switchTo(packet.RedPacketsID));
}

void EnvelopeView::showTime(int seconds) {
  const auto over = [this] { Txt_SurplusTimeTiming.say("领取时间已到"); };
  // If no time is left, shows the text at once and starts no timer.
  if (seconds < 1) return over();
  if (!_comTime) _comTime = MainManager::UI().createUI<Com_Time>(*this);
  _comTime->SetOuterText(*Txt_SurplusTimeTiming);
  _comTime->SetTime(seconds, {.rFunc = over});
}
