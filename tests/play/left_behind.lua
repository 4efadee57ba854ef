-- Two clients run this script. The second client uses the servers that the first client has started. The servers must continue
-- when the first client ends.
local here, there = os.getenv("OWN_DATA"), os.getenv("OTHER_DATA")
local function await(done) local last = os.time() + 60 while not done() do assert(os.time() < last, "the other client doesn't come") wait(0.1) end end

if os.getenv("LORD") == "second" then await(function() return io.open(there .. "/started") end) end
comeBack()
if os.getenv("LORD") == "first" then
  assert(io.open(here .. "/started", "w")):close()
  return await(function() return io.open(there .. "/joined") end)
end
assert(io.open(here .. "/joined", "w")):close()
wait(60)
local _, answer = pcall(fault, "nonsense") assert(answer:find("isn't a fault"), answer)
tap("Btn_Clan") waitFor("Btn_ClanJoin")
