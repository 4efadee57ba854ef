// The daily sign-in gives an award for each day. The player can pay to make up for missed days.
#include "answers.h"
#include "constants.h"
#include "data/tables/events.h"
#include "events.h"
#include "protocol/activity/Sign.h"
#include "rules/prices.h"
#include "tables.h"

namespace {

// A player's progress in the current series. Days counts the awards taken, including those for
// made-up days. MadeUp counts only the latter and sets the price of the next one.
struct Signs {
  DateTime Begin{0}, Last{0};  // first day of the current series of sign-in awards; day of the last sign-in
  std::int32_t Days{}, MadeUp{};
};

Signs& signsOf(Player& player) {
  auto& signs = player.of<Signs>();
  const auto today = DateTime::Now().Date();
  // With 30 rows, a series begun on June 1 ends when July 1 comes. The initial Begin of 0 is so
  // old that the first call starts a series.
  if ((today - signs.Begin).TotalDays() >= double(table<ConfigSign>().size())) signs = {.Begin = today};
  return signs;
}

CLS_SignInfo describe(const Signs& signs) {
  const auto length = double(table<ConfigSign>().size()) * 24 * 3600;
  return {.IsSigned = signs.Last == DateTime::Now().Date(),
          .SignDays = signs.Days,
          .ReSignDays = signs.MadeUp,
          .SignIndex = std::int32_t((DateTime::Now().Date() - signs.Begin).TotalDays()) + 1,
          .AliveTime = std::int64_t(length - (DateTime::Now() - signs.Begin).TotalSeconds()),
          .TotalTime = std::int64_t(length)};
}

template <class Reply>
Reply sign(Player& player, Signs& signs) {
  // Awards are taken in the order of the rows, whatever days were missed: the third sign-in gets
  // row 3 even on day 5.
  const auto& day = known<ConfigSign>(++signs.Days);
  auto awards = goods(day.Award);
  if (day.NeedVip && player.base.VipLevel >= day.NeedVip)
    for (auto& award : awards) award.Count *= day.VipMultiple;
  return {.SignInfo = describe(signs), .ListAward = player.give(awards)};
}

const Answers signing{
    answer([](Player& player, const C2G_Sign_Info&) { return G2C_Sign_Info{.SignInfo = describe(signsOf(player))}; }),
    answer([](Player& player, const C2G_Sign_Sign&) {
      auto& signs = signsOf(player);
      if (signs.Last == DateTime::Now().Date()) refuse(EProtocolResult::今天已签到);
      signs.Last = DateTime::Now().Date();
      return sign<G2C_Sign_Sign>(player, signs);
    }),
    answer([](Player& player, const C2G_Sign_ReSign&) {
      auto& signs = signsOf(player);
      if (signs.Last != DateTime::Now().Date()) refuse(EProtocolResult::今天未签到);
      // On day 5 with 3 awards taken, two more can be made up.
      if (signs.Days >= describe(signs).SignIndex) refuse(EProtocolResult::已经没有补签次数);
      using enum EGlobalId;
      const auto price = rules::missedDayPrice(decimal(补签初始消耗分糖), decimal(补签次数计算系数),
                                               decimal(补签单次最大消耗分糖), signs.MadeUp);
      // The player doesn't pay for a day whose award designers have removed.
      if (!existing(goods(known<ConfigSign>(signs.Days + 1).Award)).empty())
        player.pay({{.Type = EAwardType::元宝, .Count = std::int64_t(price)}});
      // Raised after the price is computed, so the first made-up day is priced with 0.
      ++signs.MadeUp;
      return sign<G2C_Sign_ReSign>(player, signs);
    }),
};

}  // namespace

// Reads the state without signsOf, so asking never starts a new series.
bool events::canSign(Player& player) { return player.of<Signs>().Last != DateTime::Now().Date(); }
