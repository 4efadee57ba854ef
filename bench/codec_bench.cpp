#include "protocol/social/Friend.h"
#include <benchmark/benchmark.h>
#include "protocol/NetBitStream.h"
static void readFriends(benchmark::State& state) {
  G2C_Friend_List list;
  for (int i = 0; i < 500; ++i) list.ListItem.push_back({.Uid = i, .Name = "some friend", .Signature = "hello"});
  const auto stream = Codec<G2C_Friend_List>::encode(list);
  for (auto _ : state) benchmark::DoNotOptimize(Codec<G2C_Friend_List>::decode(stream.body()));
  state.SetBytesProcessed(std::int64_t(state.iterations() * stream.BodyLength()));
}
BENCHMARK(readFriends);
