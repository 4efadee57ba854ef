-- Each row is a battle of the Jingzhou event.
-- Id: SectionID * 100 + Station. 203 is the third battle of section 2. Battle 1 is the fight against the boss, the saint of
--   war.
-- ItemCost: item that the player pays for a battle. 0 = the battle uses one of his attempts instead.
-- DungeonPic, DungeonPic2: sprite on the map, and picture of the place.
-- Position and the columns for stars: see ConfigStation.
-- AwardShow: possible awards, as usual. In battle 1: award for the first victory over the boss.
ConfigJingzhouStation = {
  ["1"] = {Id = 1, SectionID = 0, OpenLevel = 15, StageId = 2520, DungeonName = "大战武圣", NecessaryAward = "300_0_200", AwardShow = "21_62003102_10"},
}
local names = {{"新野", "樊城", "襄阳", "当阳", "江夏"}, {"公安", "江陵", "烽火台", "临沮", "麦城"}}
local places = {"220|300", "620|240", "1040|300", "860|490", "340|500"}
for section = 1, #names do
  for number = 1, #names[section] do
    local id = section * 100 + number
    ConfigJingzhouStation[id .. ""] = {
      Id = id, SectionID = section, Station = number, OpenLevel = 10 + 5 * section, ItemCost = section == 2 and 63002911 or 0, StageId = id,
      DungeonPic = number == 5 and "station_big" or "station_small", DungeonPic2 = "station_view_" .. section, DungeonName = names[section][number],
      Position = places[number],
      IntroStar1 = "Station_star_win", IntroStar2 = "Station_star_time", IntroStar3 = "Station_star_loss", ConditionType1 = 1, ConditionType2 = 2, ConditionType3 = 3,
      ConditionStar1 = 1, ConditionStar2 = 120000, ConditionStar3 = 1,
      NecessaryAward = "300_0_" .. 20 * section + 5 * number .. "|21_6500000" .. section .. "_1|21_64000101_1",
    }
  end
end
