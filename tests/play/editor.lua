-- Plays skill scripts in the character editor.
waitFor("AimBtn:run", 60) tap("AimBtn:run")
for _, script in ipairs{"102", "103", "105", "106", "107", "109"} do
  tap("Input_name") for _ = 1, 3 do press("Backspace") end type(script)
  tap("atkBtn") waitFor("trans_item(Clone)") wait(0.3) screenshot("editor " .. script) gone("trans_item(Clone)")
end
tap("exSkillBtn") wait(2.4) screenshot("editor close-up")
tap("normalSkillBtn") wait(1)
assert(not logged(), logged())
