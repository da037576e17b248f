"""The club's grounds: buildings, the land around them, and its light in the three countries."""
from mathutils import noise

from kit import *

STONE, PLASTER, WOOD = '#D8CBB5', '#F1ECE2', '#9A6B42'


def clubhouse(x=0, y=0, width=26, depth=9, lit=0.5, sign=True, z=0, floors=2):
    """Long white slabs on thin columns, glass behind them; the front looks to -y."""
    plaster, dark = mat(PLASTER, 0.7), mat('#2B2A28', 0.4)
    pane = mat('#20343C', 0.03, clear=1)
    box((x, y, z), (width + 3, depth + 5, 0.35), mat(STONE, 0.8, vary=(2, 0.15)), r=0.04)
    for floor in range(floors):
        base, w = z + 0.35 + floor * 3.6, width - floor * 7
        left = x - (width - w) / 2 * (0.6 if floor else 0)
        front = y + 1.2 - (depth - 3) / 2
        box((left, y + 1.2, base), (w - 2, depth - 3, 3.2), pane, r=0.01)
        n = int(w / 2.2)
        bay = (w - 2) / n
        for i in range(n + 1):
            box((left - (w - 2) / 2 + bay * i, front - 0.05, base), (0.09, 0.12, 3.2), dark, r=0.01)
        for i in range(n):
            if lit > 1 or i % 2:
                shade = random.choice((0.45, 0.7, 1))
                box(
                    (left - (w - 2) / 2 + bay * (i + 0.5), front - 0.02, base + 0.08),
                    (bay - 0.1, 0.03, 3),
                    mat('#FFB860', glow=lit * shade),
                    r=0.005,
                )
                if lit > 1:
                    box(
                        (
                            left - (w - 2) / 2 + bay * (i + random.uniform(0.3, 0.7)),
                            front - 0.045,
                            base + 0.08,
                        ),
                        (random.uniform(0.3, 0.9), 0.02, random.uniform(0.7, 1.6)),
                        mat('#7A4A22', glow=0.25),
                        r=0.01,
                    )
        box((left, y, base + 3.2), (w + 1.6, depth + 1.6, 0.4), plaster, r=0.05)
        box(
            (left, y - (depth + 1.6) / 2 - 0.01, base + 3.26),
            (w + 1.5, 0.04, 0.1),
            mat(YELLOW, glow=0.6),
            r=0.01,
        )
        for i in range(5):
            tube(
                (left - w / 2 + 0.5 + i * (w - 1) / 4, y - depth / 2 - 0.2, base),
                (left - w / 2 + 0.5 + i * (w - 1) / 4, y - depth / 2 - 0.2, base + 3.2),
                0.11,
                plaster,
            )
    if sign:
        emblem(
            (x + width / 2 - 3.2, y - depth / 2 - 0.6, z + 5.6),
            2.6,
            mat(YELLOW, 0.35, glow=0.5),
            0.25,
        )


def pool(x, y, w, d, z=0, **look):
    """A pool with its stone rim; returns nothing, swimmers are the caller's."""
    rim = mat('#E9DFCD', 0.6, vary=(3, 0.1))
    for ax, ay, aw, ad in (
        (x - 0.35, y - 0.35, w + 0.7, 0.35),
        (x - 0.35, y + d, w + 0.7, 0.35),
        (x - 0.35, y, 0.35, d),
        (x + w, y, 0.35, d),
    ):
        box((ax + aw / 2, ay + ad / 2, z - 0.05), (aw, ad, 0.14), rim, r=0.03)
    water(x, y, w, d, z + 0.02, **look)


def paving(x, y, w, d, z=0.005, color='#CDBB9C', step=1.2):
    rect(x, y, w, d, z, mat(color, 0.8, vary=(1.2, 0.18)))
    joint = mat('#8F806A', 0.95)
    for i in range(1, int(w / step)):
        rect(x + i * step, y, 0.025, d, z + 0.003, joint)
    for i in range(1, int(d / step)):
        rect(x, y + i * step, w, 0.025, z + 0.003, joint)


def lawn(x, y, w, d, z=0.004, color='#6D9440', stripes=0):
    if not stripes:
        return rect(x, y, w, d, z, mat(color, 0.9, vary=(0.5, 0.28), bump=(40, 0.4)))
    light, dark = mat(color, 0.9, vary=(5, 0.12), bump=(60, 0.5)), mat(
        '#57803A', 0.9, vary=(5, 0.12), bump=(60, 0.5)
    )
    for i in range(stripes):
        rect(x, y + d * i / stripes, w, d / stripes, z, dark if i % 2 else light)


def ridge(distance, height, rough, color, width=900, seed=0, peak=None, base=0):
    """A far chain of hills; `peak` = (x, height, spread) lifts one mountain out of it."""

    def at(px, py):
        n = (
            noise.fractal(Vector((px * rough / 100 + seed, py * rough / 100, seed)), 1, 2, 6) * 0.5
            + 0.5
        )
        h = height * max(0, n) * min(1, max(0, (py - distance) / 60 + 0.25))
        if peak:
            d = math.hypot(px - peak[0], (py - distance - 150) * 0.8)
            cone = max(0, 1 - d / peak[2]) ** 1.25
            h += (
                peak[1]
                * cone
                * (0.85 + 0.3 * noise.fractal(Vector((px * 0.03, py * 0.03, 3)), 1, 2, 5))
            )
        return h + base

    return sheet(
        width,
        330,
        240,
        84,
        at,
        color if not isinstance(color, str) else mat(color, 0.95, vary=(0.02, 0.3)),
        (0, distance + 150, 0),
    )


def pyramid(x, y, size, color='#C9A36B'):
    h = size * 0.64
    s = size / 2
    return put(
        mesh_of(
            [(-s, -s, 0), (s, -s, 0), (s, s, 0), (-s, s, 0), (0, 0, h)],
            [(0, 1, 4), (1, 2, 4), (2, 3, 4), (3, 0, 4)],
        ),
        mat(color, 0.95, vary=(0.08, 0.25), bump=(1.5, 0.8)),
        (x, y, 0),
    )


def sea(y, near='#3FD0C9', far='#0B6E93', width=1200, depth=900, z=-0.2, wave=0.35):
    """Water to the horizon, pale over the shallows."""
    m = bpy.data.materials.new('sea')
    m.use_nodes = True
    nodes, links = m.node_tree.nodes, m.node_tree.links
    p = nodes['Principled BSDF'].inputs
    where = nodes.new('ShaderNodeTexCoord').outputs['Object']
    split = nodes.new('ShaderNodeSeparateXYZ')
    links.new(where, split.inputs[0])
    mottle = nodes.new('ShaderNodeTexNoise')
    mottle.inputs['Scale'].default_value = 0.035
    mottle.inputs['Detail'].default_value = 4
    links.new(where, mottle.inputs['Vector'])
    sum_ = nodes.new('ShaderNodeMath')
    sum_.operation = 'MULTIPLY_ADD'
    sum_.inputs[1].default_value = 130
    links.new(mottle.outputs['Fac'], sum_.inputs[0])
    links.new(split.outputs['Y'], sum_.inputs[2])
    reach = nodes.new('ShaderNodeMapRange')
    reach.inputs['From Min'].default_value, reach.inputs['From Max'].default_value = y + 62, y + 240
    links.new(sum_.outputs[0], reach.inputs['Value'])
    ramp = nodes.new('ShaderNodeValToRGB')
    ramp.color_ramp.elements[0].color, ramp.color_ramp.elements[1].color = (*rgb(near), 1), (
        *rgb(far),
        1,
    )
    links.new(reach.outputs[0], ramp.inputs['Fac'])
    links.new(ramp.outputs['Color'], p['Base Color'])
    p['Roughness'].default_value = 0.12
    n = nodes.new('ShaderNodeTexNoise')
    n.inputs['Scale'].default_value = wave
    n.inputs['Detail'].default_value = 8
    links.new(where, n.inputs['Vector'])
    b = nodes.new('ShaderNodeBump')
    b.inputs['Strength'].default_value = 0.35
    links.new(n.outputs['Fac'], b.inputs['Height'])
    links.new(b.outputs['Normal'], p['Normal'])
    return rect(-width / 2, y, width, depth, z, m)


def egypt_air(elevation=13, turn=-62, exposure=0):
    sky(elevation, turn, 0.2, dust=1.6, exposure=exposure)
    haze('#D9B98C', 40, 900, 0.8)


def kenya_air(elevation=24, turn=-50, exposure=-0.75):
    sky(elevation, turn, 0.2, dust=0.7, exposure=exposure)
    haze('#B9CBD0', 50, 900, 0.75)


def island_air(elevation=32, turn=-60, exposure=-1.15):
    sky(elevation, turn, 0.2, dust=0.4, exposure=exposure)
    haze('#B5D6E4', 90, 1500, 0.7)
