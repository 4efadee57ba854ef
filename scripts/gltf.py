"""Builds animated figures and writes them as .glb files (glTF 2.0): meshes with a skeleton, a texture and clips.

A figure faces +z, and its right hand is at -x. Rotations are in degrees around x, y and z; z is applied first, then x, then y.
"""
import json
import math
import struct
import zlib

# --- vectors and rotations (quaternions x, y, z, w) -----------------------------------------------------------------------------

def add(a, b): return tuple(x + y for x, y in zip(a, b))
def sub(a, b): return tuple(x - y for x, y in zip(a, b))
def times(a, factor): return tuple(x * factor for x in a)
def dot(a, b): return sum(x * y for x, y in zip(a, b))
def cross(a, b): return a[1] * b[2] - a[2] * b[1], a[2] * b[0] - a[0] * b[2], a[0] * b[1] - a[1] * b[0]
def length(a): return math.sqrt(dot(a, a))
def unit(a): return times(a, 1 / (length(a) or 1))
def mix(a, b, share): return tuple(x + (y - x) * share for x, y in zip(a, b))


def joined(a, b):
    """Returns the rotation that applies `b` first, then `a`."""
    (ax, ay, az, aw), (bx, by, bz, bw) = a, b
    return (aw * bx + ax * bw + ay * bz - az * by, aw * by - ax * bz + ay * bw + az * bx,
            aw * bz + ax * by - ay * bx + az * bw, aw * bw - ax * bx - ay * by - az * bz)


def inverse(q): return -q[0], -q[1], -q[2], q[3]


def rotated(v, q):
    t = times(cross(q[:3], v), 2)
    return add(add(v, times(t, q[3])), cross(q[:3], t))


def turn(degrees):
    x, y, z = (math.radians(angle) / 2 for angle in degrees)
    around_x, around_y, around_z = (math.sin(x), 0, 0, math.cos(x)), (0, math.sin(y), 0, math.cos(y)), (0, 0, math.sin(z), math.cos(z))
    return joined(around_y, joined(around_x, around_z))


def arc(a, b):
    """Returns the shortest rotation from direction `a` to direction `b`."""
    q = (*cross(a, b), 1 + dot(a, b))
    return unit(q) if q[3] > 1e-6 else (1, 0, 0, 0)


def aligned(axis, side, new_axis, new_side):
    """Returns the rotation that turns `axis` to `new_axis`, and `side` as near as possible to `new_side`."""
    new_axis = unit(new_axis)
    first = arc(unit(axis), new_axis)
    now = rotated(side, first)
    angle = math.atan2(dot(cross(now, new_side), new_axis), dot(now, new_side) - dot(now, new_axis) * dot(new_side, new_axis)) / 2
    return joined((*times(new_axis, math.sin(angle)), math.cos(angle)), first)


# --- colours and textures --------------------------------------------------------------------------------------------------------

def rgb(hexadecimal): return tuple(int(hexadecimal[i:i + 2], 16) / 255 for i in (1, 3, 5))
def linear(channel): return channel / 12.92 if channel <= 0.04045 else ((channel + 0.055) / 1.055) ** 2.4


class Picture:
    """A texture. Forms are painted over each other, with smooth edges; (0, 0) is the top left."""

    def __init__(self, size):
        self.size = size
        self.pixels = [(1.0, 1.0, 1.0)] * (size * size)

    def paint(self, color, distance, box, alpha=1.0, soft=1.0):
        """Paints the points with a negative `distance(x, y)`, within the box (left, top, right, bottom)."""
        color = rgb(color)
        for y in range(max(0, int(box[1])), min(self.size, math.ceil(box[3]))):
            for x in range(max(0, int(box[0])), min(self.size, math.ceil(box[2]))):
                cover = min(1, max(0, 0.5 - distance(x + 0.5, y + 0.5) / soft)) * alpha
                if cover: self.pixels[y * self.size + x] = mix(self.pixels[y * self.size + x], color, cover)

    def oval(self, color, x, y, rx, ry, **how):
        r = min(rx, ry)
        self.paint(color, lambda a, b: (math.hypot((a - x) / rx, (b - y) / ry) - 1) * r,
                   (x - rx - 9, y - ry - 9, x + rx + 9, y + ry + 9), **how)

    def box(self, color, left, top, right, bottom, **how):
        self.paint(color, lambda a, b: max(left - a, a - right, top - b, b - bottom), (left - 1, top - 1, right + 1, bottom + 1), **how)

    def line(self, color, width, *points, **how):
        """Paints a line through the points (x, y), which is thin at both ends if `width` is a pair (end, middle)."""
        thin, thick = width if isinstance(width, tuple) else (width, width)
        parts = len(points) - 1

        def distance(a, b):
            nearest = 1e9
            for i, ((x1, y1), (x2, y2)) in enumerate(zip(points, points[1:])):
                along = min(1, max(0, ((a - x1) * (x2 - x1) + (b - y1) * (y2 - y1)) / (((x2 - x1) ** 2 + (y2 - y1) ** 2) or 1)))
                wide = thin + (thick - thin) * math.sin(math.pi * (i + along) / parts)
                nearest = min(nearest, math.hypot(a - x1 - along * (x2 - x1), b - y1 - along * (y2 - y1)) - wide / 2)
            return nearest
        xs, ys = zip(*points)
        self.paint(color, distance, (min(xs) - thick - 2, min(ys) - thick - 2, max(xs) + thick + 2, max(ys) + thick + 2), **how)

    def png(self):
        def chunk(kind, data): return struct.pack(">I", len(data)) + kind + data + struct.pack(">I", zlib.crc32(kind + data))
        rows = b"".join(b"\0" + bytes(round(c * 255) for pixel in self.pixels[y * self.size:(y + 1) * self.size] for c in pixel)
                        for y in range(self.size))
        return (b"\x89PNG\r\n\x1a\n" + chunk(b"IHDR", struct.pack(">2I5B", self.size, self.size, 8, 2, 0, 0, 0)) +
                chunk(b"IDAT", zlib.compress(rows, 9)) + chunk(b"IEND", b""))


# --- meshes ----------------------------------------------------------------------------------------------------------------------

class Part:
    """A surface that will belong to one material: points, colours and weights, without normals."""

    def __init__(self):
        self.points, self.colors, self.weights, self.texture, self.triangles = [], [], [], [], []
        self.darkness = 1.0  # multiplies the figure's darkness; None after Figure.shade()

    def corner(self, at, color, weights, texture=None):
        self.points.append(at), self.colors.append(rgb(color)), self.texture.append(texture)
        self.weights.append(weights(at) if callable(weights) else weights)
        return len(self.points) - 1

    def quad(self, a, b, c, d): self.triangles += [(a, b, c), (a, c, d)]


class Figure:
    """A skeleton, meshes for its materials, and clips. `scale` multiplies all sizes when the file is written."""

    def __init__(self, name, scale=1.0, picture=None):
        self.name, self.scale, self.picture = name, scale, picture
        self.bones, self.springs, self.clips = {}, {}, []  # bones: name → (parent, joint)
        self.darkness = 0.45  # how much darker corners get that no light reaches
        self.free, self.weapon = set(), None                # free bones: see pose()
        self.apart = set()                                  # bones that the file stores without their parents
        self.materials = {}  # name → list of (Part, whether it is smooth, whether it shades)
        self.colors = {}     # colours that the game can change; white for the other materials

    def bone(self, name, parent, at): self.bones[name] = (parent, at)

    # -- forms

    def put(self, material, part, smooth=True, shades=True):
        """Adds a part to a material. `shades`: false if the part moves too much to darken what is near it."""
        self.materials.setdefault(material, []).append((part, smooth, shades))
        return part

    def tube(self, material, weights, rings, sides=8, square=0.0, smooth=True, ends=(False, False), level=True, flip=1, shades=True,
             change=None, texture=None, front=0.5):
        """Joins rings to a tube. A ring is (middle, radius in x, radius in z) and can have a colour and weights of its own.

        A middle at x=0, z=0 is only its height. Unless `level`, the rings are at right angles to the tube's direction. `square` makes
        round rings more angular, `flip` multiplies the middles' x, and `change` moves each corner.

        `texture` returns a corner's place on the texture. Its arguments are 0 at the front to 1 at the back, and 0 at the first ring to
        1 at the last. With front=0, a corner is exactly at the front.
        """
        part, loops, passed = Part(), [], [0]
        rings = [(ring[0] if isinstance(ring[0], tuple) else (0, ring[0], 0), ring[1], ring[2], *ring[3:],
                  *("#FFFFFF", weights)[len(ring) - 3:]) for ring in rings]
        rings = [((x * flip, y, z), *ring) for (x, y, z), *ring in rings]
        for (a, wide, *_), (b, next_wide, *_) in zip(rings, rings[1:]): passed.append(passed[-1] + length(sub(b,
                a)) + abs(next_wide - wide))
        upwards = rings[-1 if level else 1][0][1] >= rings[0][0][1]
        way, slope = (0, 1 if upwards else -1, 0), (0, 0, 0, 1)
        for i, (middle, wide, deep, color, own) in enumerate(rings):
            if not level:
                before, way = way, unit(sub(rings[min(i + 1, len(rings) - 1)][0], rings[max(i - 1, 0)][0]))
                slope = joined(arc(before, way), slope)
            loop = []
            for side in range(sides):
                angle = 2 * math.pi * (side + front) / sides
                x, z = math.sin(angle), math.cos(angle)
                stretch = 1 + square * (min(1 / max(abs(x), abs(z)), 1.42) - 1)
                point = add(middle, rotated((x * wide * stretch, 0, z * deep * stretch), slope))
                if change: point = change(point)
                around = 2 * (side + front) / sides
                loop.append(part.corner(point, color, own, texture and texture(min(around, 2 - around), passed[i] / passed[-1])))
            loops.append(loop)
        for low, high in zip(loops, loops[1:]) if upwards else zip(loops[1:], loops):
            for side in range(sides):
                part.quad(low[side], low[(side + 1) % sides], high[(side + 1) % sides], high[side])
        for closed, loop, (middle, _, _, color, own), above in zip(ends, (loops[0], loops[-1]), (rings[0], rings[-1]),
                (not upwards, upwards)):
            if not closed: continue
            middle = part.corner(change(middle) if change else middle, color, own, texture and texture(0.5,
                0 if loop is loops[0] else 1))
            for side in range(sides):
                edge = (loop[side], loop[(side + 1) % sides])
                part.triangles.append((middle, *edge) if above else (middle, *edge[::-1]))
        return self.put(material, part, smooth, shades)

    def box(self, material, weights, at, size, color, rotation=(0, 0, 0), top=(1, 1), shades=True):
        """Adds a box; `at` is the middle of its base, and `top` the size of its upper side in relation to the base."""
        part, q = Part(), turn(rotation)
        for y, (wide, deep) in ((0, (1, 1)), (1, top)):
            for x, z in ((-1, -1), (1, -1), (1, 1), (-1, 1)):
                part.corner(add(at, rotated((x * wide * size[0] / 2, y * size[1], z * deep * size[2] / 2), q)), color, weights)
        for a, b, c, d in ((0, 1, 2, 3), (7, 6, 5, 4), (0, 4, 5, 1), (1, 5, 6, 2), (2, 6, 7, 3), (3, 7, 4, 0)): part.quad(a, b, c, d)
        return self.put(material, part, False, shades)

    def face(self, material, weights, points, color, texture=None):
        """Adds a flat face with any number of corners, in counterclockwise order."""
        part = Part()
        corners = [part.corner(at, color, weights, texture and texture[i]) for i, at in enumerate(points)]
        part.triangles = [(corners[0], b, c) for b, c in zip(corners[1:], corners[2:])]
        part.darkness = 0
        return self.put(material, part, True, False)

    def sheet(self, material, rows, shades=False, back=None):
        """Joins rows of corners to a cloth or plate. A corner is (point, colour, weights) and can have a place on the texture.

        The rows begin at the top, and go from left to right as seen from the outside. `back` is the colour of the inside; without it,
        the inside can't be seen.
        """
        for inside in (False, True) if back else (False,):
            part = Part()
            loops = [[part.corner(at, back if inside else color, *more) for at, color, *more in row] for row in rows]
            for high, low in zip(loops, loops[1:]):
                for i in range(len(high) - 1):
                    face = (low[i], low[i + 1], high[i + 1], high[i])
                    part.quad(*(face[::-1] if inside else face))
            self.put(material, part, True, shades)

    def grow(self, bone, factor):
        """Makes everything larger that moves with a bone."""
        joint = self.bones[bone][1]
        for parts in self.materials.values():
            for part, _, _ in parts:
                for i, (point, weights) in enumerate(zip(part.points, part.weights)):
                    part.points[i] = add(point, times(sub(point, joint), (factor - 1) * weights.get(bone, 0) / sum(weights.values())))

    def merge(self, names, into):
        """Makes one material of several, so that the figure is drawn faster. Their colours can't be changed any more."""
        for name in names:
            tint = rgb(self.colors.pop(name, "#FFFFFF"))
            for part, *how in self.materials.pop(name):
                part.colors = [tuple(a * b for a, b in zip(color, tint)) for color in part.colors]
                self.materials.setdefault(into, []).append((part, *how))

    # -- movement

    def pose(self, channels):
        """Returns the place and rotation of each bone in the model: name → (joint, rotation).

        `channels` has a rotation for each bone that is turned. For a free bone, such as a weapon, this is its rotation in the model
        instead of in relation to its parent. "hips.at" moves the hips. "foot_left.at" moves a foot, and the leg bends as needed.
        "hand_left.at" is the hand's place in the model; then the arm bends as needed. With "hold_left" (h, share, 0), the hand is at
        the height h on the weapon instead, or between both places.
        """
        placed, lower = {}, {}
        stands = not any(name.startswith("leg_") for name in channels)
        for name, (parent, rest) in self.bones.items():
            joint, rotation = ((0, 0, 0), (0, 0, 0, 1)) if parent is None else placed[parent]
            start = add(joint, rotated(sub(rest, self.bones[parent][1] if parent else (0, 0, 0)), rotation))
            kind, _, side = name.partition("_")
            if name + ".at" in channels and kind not in ("foot", "hand"): start = add(start, rotated(channels[name + ".at"], rotation))
            out = 1 if side == "left" else -1
            if name in lower:
                rotation = lower[name]
            elif kind == "leg" and stands:
                foot = "foot_" + side
                goal = add(self.bones[foot][1], channels.get(foot + ".at", (0, 0, 0)))
                knee = rotated((0.12 * out, 0, 1), turn((0, channels.get(foot, (0, 0, 0))[1], 0)))
                rotation, lower["shin_" + side] = self.bent(start, goal, (name, "shin_" + side, foot), (0, 0, 1), knee)
                lower[foot] = turn(channels.get(foot, (0, 0, 0)))
            elif kind == "arm" and f"hand_{side}.at" in channels:
                goal = channels[f"hand_{side}.at"]
                height, share, _ = channels.get("hold_" + side, (0, 0, 0))
                if share: goal = mix(goal, add(placed[self.weapon][0], rotated((0, height, 0), placed[self.weapon][1])), share)
                elbow = rotated((0.7 * out, -0.8, -0.4), rotation)
                rotation, lower["forearm_" + side] = self.bent(start, goal, (name, "forearm_" + side, "hand_" + side), (0, 0, -1),
                                                               elbow)
            else:
                own = turn(channels.get(name, (0, 0, 0)))
                rotation = own if name in self.free else joined(rotation, own)
            placed[name] = (start, rotation)
        return placed

    def bent(self, start, goal, limb, side, new_side):
        """Returns the rotations of a limb's two bones so that its end is at the goal. `new_side` is where its joint points."""
        first, middle, last = (self.bones[name][1] for name in limb)
        upper, lower = length(sub(middle, first)), length(sub(last, middle))
        way = sub(goal, start)
        far = max(min(length(way), (upper + lower) * 0.999), abs(upper - lower) * 1.01)
        way = unit(way)
        along = (upper ** 2 - lower ** 2 + far ** 2) / (2 * far)
        out = unit(sub(new_side, times(way, dot(new_side, way))))
        joint = add(start, add(times(way, along), times(out, math.sqrt(max(0, upper ** 2 - along ** 2)))))
        return (aligned(sub(middle, first), side, sub(joint, start), out),
                aligned(sub(last, middle), side, sub(add(start, times(way, far)), joint), out))

    def spring(self, name, tip, stiff=0.10, loose=0.86, limit=None):
        """Lets a bone swing freely, such as a part of a cape; `tip` is the end of the bone at rest."""
        self.springs[name] = (sub(tip, self.bones[name][1]), stiff, loose)

    def clip(self, name, seconds, keys, repeat=True, rate=15, wind=(0, 0, 0)):
        """Adds a clip. `keys` maps times to the channels of pose(); between them, each channel moves smoothly.

        Springs follow the movement. `wind` pushes them; it can be a function of the time.
        """
        channels = {}
        for time, values in sorted(keys.items()):
            for channel, value in values.items(): channels.setdefault(channel, []).append((time, value))
        for track in channels.values():
            if repeat: track[:] = [(time + turn * seconds, value) for turn in (-1, 0, 1) for time, value in track if time < seconds]
        steps = max(1, round(seconds * 60))
        count = max(2, round(seconds * rate))
        tips, frames = {}, []
        for step in range(-60 if not repeat else -2 * steps, steps + 1):
            now = max(0, step / steps * seconds) if not repeat else (step % steps) / steps * seconds if step < steps else seconds
            placed = self.pose({channel: eased(track, now) for channel, track in channels.items()})
            self.swing(placed, tips, wind(now) if callable(wind) else wind)
            if step >= 0: frames.append(placed)
        if repeat: frames[-1] = frames[0]
        picked = [round(i * steps / count) for i in range(count + 1)]
        self.clips.append((name, [step / steps * seconds for step in picked], [self.local(frames[step]) for step in picked]))

    def swing(self, placed, tips, wind):
        for name, (arm, stiff, loose) in self.springs.items():
            parent, rest = self.bones[name]
            joint, rotation = placed[parent]
            start = add(joint, rotated(sub(rest, self.bones[parent][1]), rotation))
            goal = add(start, rotated(arm, rotation))
            tip, speed = tips.get(name, (goal, (0, 0, 0)))
            speed = times(add(speed, add(times(sub(goal, tip), stiff), times(wind, 0.01 * length(arm)))), loose)
            tip = add(start, times(unit(sub(add(tip, speed), start)), length(arm)))
            tips[name] = (tip, speed)
            placed[name] = (start, joined(rotation, arc(unit(arm), unit(rotated(sub(tip, start), inverse(rotation))))))

    def local(self, placed):
        result = {}
        for name, (parent, rest) in self.bones.items():
            at, rotation = placed[name]
            if self.above(name):
                joint, turned = placed[parent]
                at, rotation = rotated(sub(at, joint), inverse(turned)), joined(inverse(turned), rotation)
            result[name] = (at, rotation)
        return result

    # -- the file

    def above(self, bone): return None if bone in self.apart else self.bones[bone][0]

    def rest(self, bone):
        parent = self.above(bone)
        return sub(self.bones[bone][1], self.bones[parent][1] if parent else (0, 0, 0))

    def shade(self, size=40):
        """Darkens corners that little light reaches, such as under the arms. Only looks at the parts since the last call."""
        fresh = {name: [entry for entry in parts if entry[0].darkness is not None] for name, parts in self.materials.items()}
        everything = [part for parts in fresh.values() for part, _, _ in parts]
        if not everything: return
        height = max(point[1] for part in everything for point in part.points)
        cell = height / size
        full = set()
        for parts in fresh.values():
            for part, _, shades in parts:
                if not shades: continue
                for a, b, c in part.triangles:
                    a, b, c = part.points[a], part.points[b], part.points[c]
                    n = max(2, int(max(length(sub(a, b)), length(sub(b, c)), length(sub(c, a))) / cell * 1.5))
                    for i in range(n + 1):
                        for j in range(n + 1 - i):
                            p = add(a, add(times(sub(b, a), i / n), times(sub(c, a), j / n)))
                            full.add(tuple(int(v // cell) for v in p))
        rays = []
        for i in range(48):
            y = 1 - 2 * (i + 0.5) / 48
            rays.append((math.sqrt(1 - y * y) * math.cos(i * 2.39996), y, math.sqrt(1 - y * y) * math.sin(i * 2.39996)))
        for parts in fresh.values():
            for part, smooth, _ in parts:
                for i, normal in enumerate(normals(part)):
                    start, hidden, all_rays = add(part.points[i], times(normal, cell * 1.6)), 0, 0
                    for ray in rays:
                        facing = dot(ray, normal)
                        if facing < 0.15: continue
                        all_rays += facing
                        for far in range(0, 8):
                            if tuple(int(v // cell) for v in add(start, times(ray, far * cell))) in full:
                                hidden += facing * (1 - far / 8)
                                break
                    light = 1 - self.darkness * part.darkness * hidden / (all_rays or 1)
                    part.colors[i] = times(part.colors[i], light)
                part.darkness = None

    def write(self, path):
        data, views, accessors = bytearray(), [], []

        def accessor(values, kind, code, format, bounds=False, target=None, normalized=False):
            while len(data) % 4: data.append(0)
            start = len(data)
            for value in values: data.extend(struct.pack("<" + format, *value))
            view = {"buffer": 0, "byteOffset": start, "byteLength": len(data) - start}
            if target: view["target"] = target
            views.append(view)
            entry = {"bufferView": len(views) - 1, "componentType": code, "count": len(values), "type": kind}
            if normalized: entry["normalized"] = True
            if bounds:
                exact = [struct.unpack("<" + format, struct.pack("<" + format, *value)) for value in values]
                entry["min"], entry["max"] = [min(column) for column in zip(*exact)], [max(column) for column in zip(*exact)]
            accessors.append(entry)
            return len(accessors) - 1

        names = list(self.bones)
        nodes = []
        for name in names:
            node = {"name": name, "translation": [round(v * self.scale, 5) for v in self.rest(name)]}
            children = [names.index(child) for child in names if self.above(child) == name]
            if children: node["children"] = children
            nodes.append(node)
        binds = accessor([(1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, *times(at, -self.scale), 1) for _, at in self.bones.values()], "MAT4",
                         5126, "16f")
        self.shade()
        primitives, materials, triangles = [], [], 0
        for material, parts in self.materials.items():
            corners = []
            indices = []
            for part, smooth, _ in parts:
                corners_of_part(part, smooth, names, corners, indices, self.scale)
            triangles += len(indices) // 3
            at, normal, shade, joints, weights, texture = zip(*corners)
            attributes = {
                "POSITION": accessor(at, "VEC3", 5126, "3f", True, 34962), "NORMAL": accessor(normal, "VEC3", 5126, "3f", False, 34962),
                "COLOR_0": accessor([tuple(round(linear(c) * 65535) for c in value) + (65535,) for value in shade], "VEC4", 5123, "4H",
                                    False, 34962, True),
                "JOINTS_0": accessor(joints, "VEC4", 5121, "4B", False, 34962), "WEIGHTS_0": accessor(weights, "VEC4", 5121, "4B",
                    False, 34962, True)}
            color = [round(linear(c), 4) for c in rgb(self.colors.get(material, "#FFFFFF"))]
            surface = {"baseColorFactor": [*color, 1], "metallicFactor": 0, "roughnessFactor": 1}
            if any(texture):
                attributes["TEXCOORD_0"] = accessor([place or (0.998, 0.998) for place in texture], "VEC2", 5126, "2f", False, 34962)
                surface["baseColorTexture"] = {"index": 0}
            primitives.append({"attributes": attributes, "material": len(materials), "indices": accessor([(i,) for i in indices],
                "SCALAR", 5123, "H", False, 34963)})
            materials.append({"name": material, "pbrMetallicRoughness": surface})
        nodes.append({"name": self.name, "mesh": 0, "skin": 0})

        animations = []
        for name, at, frames in self.clips:
            samplers, channels = [], []
            clock = accessor([(time,) for time in at], "SCALAR", 5126, "f", True)
            for bone in names:
                rest = self.rest(bone)
                places, rotations = [frame[bone][0] for frame in frames], [frame[bone][1] for frame in frames]
                for i in range(1, len(rotations)):
                    if dot(rotations[i - 1], rotations[i]) < 0: rotations[i] = times(rotations[i], -1)
                if any(length(sub(rotation, (0, 0, 0, 1))) > 1e-4 for rotation in rotations):
                    samplers.append({"input": clock, "output": accessor([unit(rotation) for rotation in rotations], "VEC4", 5126,
                        "4f")})
                    channels.append({"sampler": len(samplers) - 1, "target": {"node": names.index(bone), "path": "rotation"}})
                if any(length(sub(place, rest)) > 1e-4 for place in places):
                    samplers.append({"input": clock, "output": accessor([times(place, self.scale) for place in places], "VEC3", 5126,
                        "3f")})
                    channels.append({"sampler": len(samplers) - 1, "target": {"node": names.index(bone), "path": "translation"}})
            animations.append({"name": name, "samplers": samplers, "channels": channels})

        roots = [i for i, name in enumerate(names) if not self.above(name)] + list(range(len(names), len(nodes)))
        content = {"asset": {"version": "2.0", "generator": "scripts/figures.py"}, "scene": 0,
                   "scenes": [{"name": self.name, "nodes": roots}], "nodes": nodes,
                   "meshes": [{"name": self.name, "primitives": primitives}], "materials": materials,
                   "skins": [{"joints": list(range(len(names))), "inverseBindMatrices": binds}],
                   "accessors": accessors, "bufferViews": views}
        if animations: content["animations"] = animations
        if self.picture:
            png = self.picture.png()
            while len(data) % 4: data.append(0)
            views.append({"buffer": 0, "byteOffset": len(data), "byteLength": len(png)})
            data.extend(png)
            content |= {"images": [{"name": self.name, "mimeType": "image/png", "bufferView": len(views) - 1}],
                        "textures": [{"source": 0, "sampler": 0}],
                        "samplers": [{"magFilter": 9729, "minFilter": 9987, "wrapS": 33071, "wrapT": 33071}]}
        while len(data) % 4: data.append(0)
        content["buffers"] = [{"byteLength": len(data)}]
        text = json.dumps(content, separators=(",", ":")).encode()
        text += b" " * (-len(text) % 4)
        path.write_bytes(struct.pack("<4sII", b"glTF", 2, 28 + len(text) + len(data)) + struct.pack("<I4s", len(text), b"JSON") + text +
                         struct.pack("<I4s", len(data), b"BIN\0") + data)
        print(f"{path.name}: {triangles} triangles, {len(names)} bones, {path.stat().st_size // 1024} KB")


def eased(track, now):
    """Returns the value of a track at a time. The movement slows down at each turning point."""
    if now <= track[0][0]: return track[0][1]
    if now >= track[-1][0]: return track[-1][1]
    i = next(i for i, (time, _) in enumerate(track) if time > now) - 1
    (t1, v1), (t2, v2) = track[i], track[i + 1]

    def slope(k, channel):
        if not 0 < k < len(track) - 1: return 0
        (ta, a), (tb, b), (tc, c) = track[k - 1], track[k], track[k + 1]
        before, after = (b[channel] - a[channel]) / (tb - ta), (c[channel] - b[channel]) / (tc - tb)
        return 0 if before * after <= 0 else 2 * before * after / (before + after)
    span, s = t2 - t1, (now - t1) / (t2 - t1)
    return tuple((2 * s ** 3 - 3 * s ** 2 + 1) * v1[c] + (s ** 3 - 2 * s ** 2 + s) * span * slope(i, c) +
                 (3 * s ** 2 - 2 * s ** 3) * v2[c] + (s ** 3 - s ** 2) * span * slope(i + 1, c) for c in range(len(v1)))


def normals(part):
    """Returns a smooth normal for each point."""
    sums = [(0, 0, 0)] * len(part.points)
    for face in part.triangles:
        a, b, c = (part.points[i] for i in face)
        across = cross(sub(b, a), sub(c, a))
        for i in face: sums[i] = add(sums[i], across)
    return [unit(total) for total in sums]


def corners_of_part(part, smooth, bones, corners, indices, scale):
    """Appends a part's corners and triangles. Flat parts get corners of their own for each triangle."""
    def corner(i, normal):
        shares = sorted(part.weights[i].items(), key=lambda entry: -entry[1])[:4]
        total = sum(share for _, share in shares)
        numbers = [round(share / total * 255) for _, share in shares]
        numbers[0] += 255 - sum(numbers)
        fill = (0,) * (4 - len(shares))
        return (times(part.points[i], scale), normal, part.colors[i], tuple(bones.index(bone) if number else 0 for (bone, _),
            number in zip(shares, numbers)) + fill,
                tuple(numbers) + fill, part.texture[i])
    start = len(corners)
    if smooth:
        corners.extend(corner(i, normal) for i, normal in enumerate(normals(part)))
        indices.extend(start + i for face in part.triangles for i in face)
        return
    for face in part.triangles:
        a, b, c = (part.points[i] for i in face)
        normal = unit(cross(sub(b, a), sub(c, a)))
        indices.extend(range(len(corners), len(corners) + 3))
        corners.extend(corner(i, normal) for i in face)
