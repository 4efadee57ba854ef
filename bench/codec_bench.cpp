// Measures how long it takes to encode and decode the messages that contain a player's items, generals, equipment and buildings.
// For comparison, also measures how long it takes to copy the same bytes.
#include <benchmark/benchmark.h>

#include "protocol/NetBitStream.h"
#include "protocol/core/Info.h"
#include "protocol/economy/BuildingPlayer.h"

namespace {

// Only the id differs between pieces of equipment. The same four attributes fill three maps, so
// each piece encodes twelve pairs of code and value, plus two suffixes.
CLS_EquipInfo equip(std::int64_t id) {
  const OrderedMap<std::int32_t, float> attributes{{100, 120.5f}, {101, 8}, {102, 9}, {103, 10.25f}};
  return {.Id = id,
          .ConfigId = 23'000'101,
          .EquipType = 11,
          .CombatPropertyBase = attributes,
          .CombatPropertyIntensify = attributes,
          .CombatProperty = attributes,
          .MarkName = "Equip_Name_101",
          .ListSuffix = {{1, 101, 3}, {2, 102, 4}}};
}

// Fills nested parts as well as plain fields: DictWarriorCollect is a map whose single value
// contains another map. The first loop adds nine attributes, with the codes 100 to 108.
CLS_WarriorInfo warrior(std::int64_t id) {
  CLS_WarriorInfo general{.Id = id, .ConfigId = 22'000'101, .Level = 50, .MarkName = "Warrior_Name_101"};
  general.ListSkill = {{101, 5, 0}, {202, 3, 40}, {303, 1, 0}};
  for (std::int32_t code = 100; code < 109; ++code) general.CombatProperty[code] = float(code);
  for (std::int32_t row = 1; row < 5; ++row) general.DictStremgthen[row] = 2.5f;
  general.DictWarriorCollect = {{7, {.CollectId = 7, .Valid = true, .DictHas = {{1, true}, {2, true}, {3, false}}}}};
  return general;
}

// Holds the unencoded messages with fixed contents, so that each run works on the same data: 1000
// items, 300 generals, 300 pieces of equipment and 60 buildings.
struct Snapshot {
  G2C_Info_GetAll all;
  G2C_Info_PushWarrior warriors;
  G2C_Info_PushEquip equips;
  G2C_BuildingPlayer_List buildings;

  Snapshot() {
    for (std::int32_t i = 0; i < 1000; ++i) all.ListItem.push_back({i, 10});
    for (std::int64_t i = 0; i < 300; ++i) warriors.ListWarrior.push_back(warrior(i));
    for (std::int64_t i = 0; i < 300; ++i) equips.DictEquip[i] = equip(i);
    for (std::int32_t i = 0; i < 60; ++i) buildings.DictBuilding[i] = {.Id = i, .BuildingType = 1305, .Level = 3};
  }

  // Encodes the messages one after the other and hands each result to `take`. The order matters:
  // readSnapshot decodes the streams by their position, 0 to 3, so a change here needs the same
  // change there.
  template <class Take>
  void write(Take take) const {
    take(Codec<G2C_Info_GetAll>::encode(all));
    take(Codec<G2C_Info_PushWarrior>::encode(warriors));
    take(Codec<G2C_Info_PushEquip>::encode(equips));
    take(Codec<G2C_BuildingPlayer_List>::encode(buildings));
  }
};

// Encodes a snapshot once, before any timing starts. The Snapshot itself is a temporary that is
// gone after the constructor; only the encoded streams and the sum of their body lengths remain.
struct Frames {
  std::vector<NetBitStream> streams;
  std::size_t bytes = 0;

  Frames() {
    Snapshot().write([this](NetBitStream stream) {
      bytes += stream.BodyLength();
      streams.push_back(std::move(stream));
    });
  }
};

// Expects the bytes of a single iteration and multiplies them by the number of iterations, so call
// it after the timed loop.
void report(benchmark::State& state, std::size_t bytes) {
  state.SetBytesProcessed(std::int64_t(state.iterations() * bytes));
  state.SetLabel(std::to_string(bytes) + " bytes");
}

void readSnapshot(benchmark::State& state) {
  const Frames frames;
  for (auto _ : state) {
    // DoNotOptimize keeps the compiler from removing the decoding, because nothing else uses the
    // result.
    benchmark::DoNotOptimize(Codec<G2C_Info_GetAll>::decode(frames.streams[0].body()));
    benchmark::DoNotOptimize(Codec<G2C_Info_PushWarrior>::decode(frames.streams[1].body()));
    benchmark::DoNotOptimize(Codec<G2C_Info_PushEquip>::decode(frames.streams[2].body()));
    benchmark::DoNotOptimize(Codec<G2C_BuildingPlayer_List>::decode(frames.streams[3].body()));
  }
  report(state, frames.bytes);
}
BENCHMARK(readSnapshot)->Unit(benchmark::kMicrosecond);

void writeSnapshot(benchmark::State& state) {
  const Snapshot snapshot;
  std::size_t bytes = 0;
  for (auto _ : state) {
    // Starts again from zero in each iteration, so that after the loop `bytes` is the size of one
    // snapshot and not the sum of all iterations.
    bytes = 0;
    snapshot.write([&](const NetBitStream& stream) { bytes += stream.BodyLength(); });
  }
  report(state, bytes);
}
BENCHMARK(writeSnapshot)->Unit(benchmark::kMicrosecond);

void copySnapshot(benchmark::State& state) {
  // The copies go into new vectors, so the measured time includes one allocation for each stream,
  // not just the copying.
  const Frames frames;
  for (auto _ : state)
    for (const auto& stream : frames.streams)
      benchmark::DoNotOptimize(std::vector<std::byte>(stream.body().begin(), stream.body().end()));
  report(state, frames.bytes);
}
BENCHMARK(copySnapshot)->Unit(benchmark::kMicrosecond);

}  // namespace
