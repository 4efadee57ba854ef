-- Taps controls at random while the connection breaks and requests are refused. The player must never get stuck. At the end, the
-- city screen must show the server's data. Environment variables:
--   FRAMES     duration of the test in frames
--   SEED       seed of the random numbers
--   LEVEL      the player's level
--   MEGABYTES  the test fails if the client uses more memory
local function megabytes()
  local status = io.open("/proc/self/status")
  local kilobytes = status:read("a"):match("RssAnon:%s*(%d+)")
  status:close()
  return kilobytes // 1024
end

local frames, seed = tonumber(os.getenv("FRAMES")) or 1500, tonumber(os.getenv("SEED")) or 1
math.randomseed(seed)

local function playWithFaults(frames)
  while frames > 0 do
    local calm = math.random(50, 900)
    wander(calm, seed)
    local away, what = 0, math.random()
    if what < 0.3 then fault("refuse x" .. math.random(3))
    elseif what < 0.5 then fault("half")  -- the connection breaks in the middle of a message
    else
      away = math.floor(3 * 200 ^ math.random())  -- frames without a connection: 0.1 to 20 seconds
      fault("away") wander(away, seed) fault("back")
    end
    frames = frames - calm - away
  end
end

comeBack()
local level = os.getenv("LEVEL")
if level then gm(1, level) gm(11) gm(12) gm(14) gm(900) end  -- also gives soldiers, resources and a clan
for third = 1, 3 do
  playWithFaults(frames // 3)
  wait(46)  -- gives the client time to free unused memory
  step(("has wandered for %d frames, and takes %d MB"):format(third * (frames // 3), megabytes()))
end
local most = tonumber(os.getenv("MEGABYTES"))
assert(not most or megabytes() <= most, ("the client takes more than %s MB"):format(most))

step("sees what the server knows")
repeat
  while cover("Page_CityUI/Btn_head") do wander(1, seed) end
  wait(5)  -- the last touch may open another screen
until not cover("Page_CityUI/Btn_head")
seesWhatIs()
