-- Each row is a title of nobility.
-- OpenChapter: chapter of tasks (ConfigBuilt) that the player must complete to get the title.
-- DailyReward, Award: daily award, and award for getting the title.
-- Atk, Def, Inte, Break, Army: bonus to attack, defence, strategy, siege power and soldiers of all generals.
ConfigNobility = {}
local titles = {"平民", "公士", "上造", "簪袅", "不更", "大夫", "公乘", "五大夫", "左庶长", "关内侯"}  -- from commoner to marquis
for id = 1, #titles do
  ConfigNobility[id .. ""] = {
    Id = id, Name = titles[id], Icon = "title_" .. id, OpenChapter = id - 1, DailyReward = "1_0_" .. 2000 * id, Award = "2_0_" .. 50 * id .. "|1_0_" .. 5000 * id,
    Atk = 5 * id - 5, Def = 5 * id - 5, Inte = 5 * id - 5, Break = 3 * id - 3, Army = 20 * id - 20,
  }
end
