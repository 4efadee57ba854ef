#include "features/social/redpackets/EnvelopeView.h"

#include <algorithm>

#include "app/CommonTool.h"
#include "data/LanguageManager.h"
#include "data/countries.h"
#include "resources/LoadSpriteManager.h"

using LanguageManager::GetTextByKey;

void EnvelopeView::show(const CLS_RedPacket& packet, std::optional<std::int32_t> gained, std::string_view whyNothing) {
  MainManager::LoadSprite().setImageSprite(*Img_PlayerThisIcon, UIDataManager::GetHeadIconName(packet.Owner.HeadId));
  Txt_PlayerThisName->setPlain(packet.Owner.Name);
  Txt_RedEnvelopeInst->setPlain(packet.Txt);
  Tran_ImgMoneyIcon.setActive(gained.has_value());
  Txt_ThisGetMoneyNum->setText(std::to_string(gained.value_or(0)));
  CommonTool::SetString(*Txt_Nothing, whyNothing);
  Txt_MoneyGetSurplus->setText(fmt::format("{}<color=#FFF559>{}/{}</color>，{}<color=#FFF559>{}/{}</color>",
                                           GetTextByKey("city_packetlabel_AlreadyGet"), packet.TotalNumber - packet.SurplusNumber,
                                           packet.TotalNumber, GetTextByKey("city_packet_all"),
                                           packet.TotalSugar - packet.SurplusSugar, packet.TotalSugar));
  showTime(packet.TimeEnd);

  AlreadyGetDataList = packet.ListMember;
  const auto best = std::ranges::max_element(AlreadyGetDataList, {}, &CLS_RedPacketMember::Bonus);
  bestIndex = packet.SurplusNumber == 0 ? int(best - AlreadyGetDataList.begin()) : -1;  // not before all is gone
  rows.show(int(AlreadyGetDataList.size()), [this](SolAlreadyGetItem& row, int index) {
    row.SetAlreadyGetItem(AlreadyGetDataList[std::size_t(index)], index == bestIndex);
  });
}

void EnvelopeView::showTime(int seconds) {
  const auto over = [this] { Txt_SurplusTimeTiming->setText("领取时间已到"); };
  if (seconds < 1) return over();
  if (!_comTime) _comTime = MainManager::UI().createUI<Com_Time>("Com_Time", *this);
  _comTime->SetOuterText(*Txt_SurplusTimeTiming);
  _comTime->SetTime(seconds, {.rFunc = over});
}
