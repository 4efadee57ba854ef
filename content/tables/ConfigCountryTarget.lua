-- Each row is a goal of a country. When it is reached, all players of the country can claim the awards.
-- Id: country * 100 + number. 203 is the third goal of Shu.
-- TargetArgs: number of cities that the country's clans must hold.
ConfigCountryTarget = {}

local stages = {{"立足一方", 1}, {"开疆拓土", 12}, {"雄踞数州", 22}, {"问鼎中原", 35}, {"一统天下", 55}}  -- name and number of cities
for country = 1, 3 do
  for stage = 1, #stages do
    local id, cities = country * 100 + stage, stages[stage][2]
    ConfigCountryTarget[id .. ""] = {
      Id = id, Country = country, Name = stages[stage][1], TargetArgs = cities,
      Des = "本国势力合计占领" .. cities .. "座城池。",  -- "The clans of the country hold ... cities."
      Award = "37_0_" .. 500 * stage .. "|2_0_" .. 50 * stage .. "|21_63000101_" .. stage,
    }
  end
end
