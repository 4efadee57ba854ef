-- Builds a message for the servers:
--
--   local message = NetBitStreamLua()
--   message:WriteUShort(id)  -- first the header: the fields of MessageHeader (protocol/message.h)
--   ...
--   NetWrapper.SendByLua(message)
--
-- Handlers registered with NetWrapper.RegisterMsgHandler receive the bytes of a message, and can read them with string.unpack.
-- Each connection to a game server begins without handlers, so register yours after those of the game:
--
--   hotfix("GameMsgHandler.Init", function()
--     original()
--     NetWrapper.RegisterMsgHandler(id, function(body) ... end)
--   end)

local type = type  -- play scripts (tests/play) replace the global type()

local formats = {
  WriteBool = "<B", WriteByte = "<B", WriteShort = "<i2", WriteUShort = "<I2", WriteInt = "<i4", WriteUInt = "<I4",
  WriteLong = "<i8", WriteULong = "<i8", WriteFloat = "<f", WriteString = "<s2", WriteDateTime = "<i8", WriteTimeSpan = "<i8",
}

local Stream = {}
Stream.__index = Stream
for name, format in pairs(formats) do
  Stream[name] = function(self, value)
    if type(value) == "boolean" then value = value and 1 or 0 end
    table.insert(self, string.pack(format, value))
  end
end
function Stream:WriteEnd() return table.concat(self) end

function NetBitStreamLua() return setmetatable({}, Stream) end
