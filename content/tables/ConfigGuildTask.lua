-- Each row is a task for members of a clan. ConfigTask explains the other columns.
-- Columns that no row uses yet: Model, ModelName: the model that is shown with the task, and its name.
ConfigGuildTask = {}
local count = 0
local function tasks(name, icon, action, steps, unit, jump, award)
  for step = 1, #steps do
    count = count + 1
    ConfigGuildTask[count .. ""] = {
      Id = count, Name = name, Desc = name .. steps[step] .. unit, TaskAction = action, TaskTargets = {}, TaskArgs = steps[step], Jump = jump,
      Award = "31_0_" .. 50 * step .. "|" .. award .. step, Icon = icon,
    }
  end
end
tasks("势力捐献", "icon_contribution", 14, {1, 5, 15, 30, 60, 100}, "次", "Function_guild_donate", "21_64000501_")               -- donate to the clan
tasks("清剿匪寇", "icon_ticket_bandits", 11, {5, 20, 50, 100, 200, 400}, "支", "BigMap_banditslist", "21_65000002_")             -- defeat bandits
tasks("征募士兵", "icon_troops", 5, {2000, 10000, 30000, 80000, 200000}, "名", "FieldBuild_camp_saber_fuction", "21_66000002_")  -- recruit soldiers
