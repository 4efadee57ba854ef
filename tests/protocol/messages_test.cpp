#include <gtest/gtest.h>

#include "protocol/NetBitStream.h"
#include "protocol/battle/Battle.h"
#include "protocol/world/Bank.h"

namespace {

std::vector<int> written(const auto& value) {
  NetBitStream stream;
  stream.Write(value);
  std::vector<int> numbers;
  for (const auto byte : stream.body()) numbers.push_back(int(byte));
  return numbers;
}

// Peers read these records by their bytes: both maps are there even when empty, and codes take two bytes.
TEST(Messages, RelayBattleEventsInTheFormThatPeersRead) {
  EXPECT_EQ(written(CLS_ForwardData{.Status = std::int16_t(PlayerState::Fail)}),
            (std::vector<int>{7, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0}));
  EXPECT_EQ(written(CLS_ForwardData{.Action = std::int16_t(InputType::MovePos), .DictActionData = {{"pos", "0.5"}}}),
            (std::vector<int>{0, 0, 0, 0, 0, 0, 7, 0, 1, 0, 0, 0, 3, 0, 'p', 'o', 's', 3, 0, '0', '.', '5'}));
}

TEST(Messages, CarryAListOfFlagsAsOneByteEach) {
  const G2C_Bank_WarZoneAward award{.ListWelfareState = {true, false, true}};
  EXPECT_EQ(written(award), (std::vector<int>{0, 0, 0, 0, 3, 0, 0, 0, 1, 0, 1}));

  NetBitStream stream;
  stream.Write(award);
  EXPECT_EQ(NetBitReader(stream.body()).Read<G2C_Bank_WarZoneAward>().ListWelfareState, award.ListWelfareState);
}

}  // namespace
