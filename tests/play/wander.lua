-- A lord comes back, and touches whatever there is. FRAMES says for how long, SEED in which order, MEGABYTES how much memory
-- the client may take.
local function megabytes()
  local status = io.open("/proc/self/status")
  local kilobytes = status:read("a"):match("RssAnon:%s*(%d+)")
  status:close()
  return kilobytes // 1024
end

local frames, seed = tonumber(os.getenv("FRAMES")) or 1500, tonumber(os.getenv("SEED"))
comeBack()
for third = 1, 3 do
  wander(frames // 3, seed)
  wait(26)  -- by then the client has let go of what isn't shown any more
  step(("has wandered for %d frames, and takes %d MB"):format(third * (frames // 3), megabytes()))
end
local most = tonumber(os.getenv("MEGABYTES"))
assert(not most or megabytes() <= most, ("the client takes more than %s MB"):format(most))
