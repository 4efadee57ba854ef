-- Builds a message for the servers:
--
--   local message = NetBitStreamLua()
--   message:WriteUShort(id)  -- first the header: the fields of MessageHeader (protocol/message.h)
--   ...
--   NetWrapper.SendByLua(message)
--
-- Handlers registered with NetWrapper.RegisterMsgHandler receive the bytes of a message, and can read its fields one by one:
--
--   local message = NetBitStreamLua()
--   message:BeginRead(body)
--   local id = message:ReadUshort()
--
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

local readers = {
  ReadBool = "<B", ReadByte = "<B", ReadShort = "<i2", ReadUshort = "<I2", ReadInt = "<i4", ReadUint = "<I4", ReadLong = "<i8",
  ReadFloat = "<f", ReadString = "<s2", ReadDateTime = "<i8", ReadTimeSpan = "<i8",
}
for name, format in pairs(readers) do
  Stream[name] = function(self)
    local value
    value, self.offset = string.unpack(format, self.body, self.offset)
    if name == "ReadBool" then return value == 1 end
    return value
  end
end
function Stream:BeginRead(body) self.body, self.offset = body .. string.rep("\0", 1024), 1 end  -- missing fields are 0 or empty

function NetBitStreamLua() return setmetatable({}, Stream) end
