"""Single objects: for the app's states (cut out) and for offers, points and news (in a studio)."""
from places import *
from table import lathe

SCENES = {}
CREAM = '#F6F0E2'


def cut_out(build):
    """A square picture without a ground."""

    def framed():
        backdrop('#8F8A80', '#FFFFFF', 0.55)
        lamp((-3.6, -3.2, 5.5), (0, 0, 1.2), 620, 2.6, '#FFF4DE')
        lamp((4.5, 1.5, 3.5), (0, 0, 1.2), 420, 1.6, '#FFE08A')
        lamp((2.5, -5, 1.5), (0, 0, 1), 120, 4, '#DDE8FF')
        catcher = ground(CREAM, 40)
        catcher.is_shadow_catcher = True
        build()
        camera((-1.5, -8.6, 3.5), (0.2, 0, 1.2), 58)

    SCENES[build.__name__.replace('_', '-')] = (framed, 600, 600, 40, {'transparent': True})
    return build


def studio(color=YELLOW, width=800, height=500):
    def add(build):
        def framed():
            backdrop('#8F8A80', '#FFFFFF', 0.5 if color != INK else 0.28)
            m = mat(color if color != INK else '#23211E', 0.75)
            sheet(
                60,
                40,
                4,
                60,
                lambda x, y: 0 if y < 4 else (12 - math.sqrt(max(0, 144 - min(12, y - 4) ** 2))),
                m,
                (0, 5, 0),
            )
            lamp((-4, -3, 6), (0, 0, 1), 900, 3, '#FFF4DE')
            lamp((5, 2, 4), (0, 0, 1), 420, 2, '#FFE7A8')
            build()
            if not bpy.context.scene.camera:
                camera((-1.2, -8.6, 3.1), (0, 0, 1.25), 47)

        SCENES[build.__name__.replace('_', '-')] = (framed, width, height, 40, {})
        return build

    return add


def group(parts, at=(0, 0, 0), turn=(0, 0, 0), size=1.0):
    root = bpy.data.objects.new('g', None)
    bpy.context.collection.objects.link(root)
    for part in parts:
        if part.parent is None:
            part.parent = root
    root.location, root.rotation_euler, root.scale = (
        at,
        [math.radians(a) for a in turn],
        (size,) * 3,
    )
    return root


def panel(w, h, t, r, m, at=(0, 0, 0), edge=0.03):
    """An upright rounded plate: w along x, h along z, its front at -y; `at` is the middle of its back."""
    pts = []
    for cx, cy, a0 in (
        (w / 2 - r, h / 2 - r, 0),
        (-w / 2 + r, h / 2 - r, 90),
        (-w / 2 + r, -h / 2 + r, 180),
        (w / 2 - r, -h / 2 + r, 270),
    ):
        pts += [
            (
                cx + r * math.cos(math.radians(a0 + i * 15)),
                cy + r * math.sin(math.radians(a0 + i * 15)),
            )
            for i in range(7)
        ]
    o = slab(pts, 0, t, m, min(edge, t * 0.45))
    o.rotation_euler, o.location = (math.radians(90), 0, 0), at
    for f in o.data.polygons:
        f.use_smooth = True
    o.data.use_auto_smooth, o.data.auto_smooth_angle = True, math.radians(40)
    return o


def rod(a, b, r, m):
    return limbs([(a, b, r, r)], m, r * 0.2, 2)


def sign(kind, at, size=0.5, plate=YELLOW, color=INK):
    """A round badge with its front at -y."""
    x, y, z = at
    parts = [
        tube((x, y, z), (x, y - 0.2 * size, z), size, mat(plate, 0.3, clear=0.5), segments=56),
        ring(
            (x, y - 0.2 * size, z), size * 0.93, size * 0.07, mat(plate, 0.3, clear=0.5), (90, 0, 0)
        ),
    ]
    front = y - 0.25 * size
    strokes = {
        'tick': [(-0.42, 0.02, -0.1, -0.3), (-0.1, -0.3, 0.45, 0.32)],
        'cross': [(-0.32, -0.32, 0.32, 0.32), (-0.32, 0.32, 0.32, -0.32)],
        'plus': [(-0.42, 0, 0.42, 0), (0, -0.42, 0, 0.42)],
        'clock': [(0, 0.45, 0, -0.03), (0, -0.03, 0.3, -0.2)],
        'alert': [(0, 0.45, 0, -0.08), (0, -0.4, 0, -0.41)],
    }[kind]
    for a, b, c, d in strokes:
        parts.append(
            rod(
                (x + a * size, front, z + b * size),
                (x + c * size, front, z + d * size + 0.001),
                0.1 * size,
                mat(color, 0.4),
            )
        )
    return parts


def star(size, thick, m, at, turn=(90, 0, 0)):
    pts = [
        (
            (size if i % 2 == 0 else size * 0.46) * math.sin(i * math.pi / 5),
            (size if i % 2 == 0 else size * 0.46) * math.cos(i * math.pi / 5),
        )
        for i in range(10)
    ]
    o = slab(pts, 0, thick, m, thick * 0.3)
    o.rotation_euler, o.location = [math.radians(a) for a in turn], at
    return o


def coin(at, r=0.6, turn=(0, 0, 0), m=None, mark=None):
    gold = m or mat('#F7B92A', 0.25, 0.75, clear=0.4)
    parts = [
        tube((0, 0.07, 0), (0, -0.07, 0), r, gold, segments=64),
        ring((0, -0.07, 0), r * 0.9, r * 0.08, gold, (90, 0, 0)),
        ring((0, 0.07, 0), r * 0.9, r * 0.08, gold, (90, 0, 0)),
        star(r * 0.56, 0.08, mark or gold, (0, -0.05, 0)),
    ]
    return group(parts, at, turn)


def member_card(at=(0, 0, 1.3), turn=(0, 0, 0), size=1.0, color='#201E1B'):
    parts = [
        panel(3.2, 2.0, 0.09, 0.22, mat(color, 0.3, clear=0.8)),
        panel(3.2 * 0.985, 0.22, 0.02, 0.03, mat(YELLOW, 0.4), (0, -0.083, -0.74), 0.005),
        emblem((-1.1, -0.115, 0.5), 0.62, mat(YELLOW, 0.35), 0.04),
        panel(1.1, 0.1, 0.02, 0.04, mat(CREAM, 0.5), (-0.85, -0.09, -0.14), 0.005),
        panel(0.7, 0.08, 0.02, 0.035, mat('#8F887A', 0.5), (-1.05, -0.09, -0.36), 0.005),
        panel(0.5, 0.38, 0.03, 0.08, mat('#D9B354', 0.25, 0.9), (1.05, -0.085, 0.48), 0.01),
    ]
    return group(parts, at, turn, size)


def phone(at=(0, 0, 1.5), turn=(0, 0, 0), screen='#26241F'):
    return group(
        [
            panel(1.5, 2.9, 0.16, 0.26, mat('#1A1917', 0.25, 0.5, clear=0.5)),
            panel(
                1.38, 2.76, 0.02, 0.2, mat(screen, 0.15, clear=0.8, glow=0.15), (0, -0.15, 0), 0.005
            ),
            panel(0.4, 0.07, 0.01, 0.03, mat('#000000', 0.4), (0, -0.17, 1.24), 0.002),
        ],
        at,
        turn,
    )


def parcel(at=(0, 0, 0), size=1.0, turn=0):
    card = mat('#C99560', 0.7, vary=(2, 0.12))
    return group(
        [
            box((0, 0, 0), (2, 1.7, 1.45), card, r=0.05),
            box((0, 0, 0), (0.34, 1.72, 1.47), mat(YELLOW, 0.5), r=0.04),
            box((-0.62, -0.86, 0.2), (0.45, 0.02, 0.3), mat(CREAM, 0.7), r=0.005),
        ],
        at,
        (0, 0, turn),
        size,
    )


def gift_box(at=(0, 0, 0), size=1.0, turn=0, color=YELLOW, ribbon=INK):
    paint, band = mat(color, 0.4, clear=0.3), mat(ribbon, 0.45, sheen=0.3)
    parts = [
        box((0, 0, 0), (1.9, 1.9, 1.35), paint, r=0.06),
        box((0, 0, 1.3), (2.1, 2.1, 0.42), paint, r=0.07),
        box((0, 0, 0), (0.36, 1.94, 1.4), band, r=0.03),
        box((0, 0, 0), (1.94, 0.36, 1.4), band, r=0.03),
        box((0, 0, 1.3), (0.38, 2.14, 0.45), band, r=0.03),
        box((0, 0, 1.3), (2.14, 0.38, 0.45), band, r=0.03),
    ]
    for s in (-1, 1):
        parts.append(ring((s * 0.38, 0, 2.02), 0.3, 0.1, band, (90, s * 28, 0), (1.25, 0.8, 1.4)))
    parts.append(ball((0, 0, 1.9), 0.18, band, (1, 1, 0.8)))
    return group(parts, at, (0, 0, turn), size)


def pin(at, size=1.0, color=YELLOW):
    x, y, z = at
    return group(
        [
            lathe(
                [
                    (0, 0),
                    (0.1, 0.12),
                    (0.42, 0.78),
                    (0.62, 1.25),
                    (0.66, 1.6),
                    (0.56, 1.95),
                    (0.32, 2.18),
                    (0, 2.26),
                ],
                mat(color, 0.3, clear=0.6),
            ),
            ball((0, -0.5, 1.55), 0.27, mat(CREAM, 0.4), (1, 0.7, 1)),
        ],
        at,
        (0, 0, 0),
        size,
    )


def padlock(at, size=1.0, turn=0):
    steel = mat('#B9BEC4', 0.2, 1)
    parts = [
        panel(1.9, 1.55, 0.7, 0.3, mat(YELLOW, 0.3, clear=0.6), (0, 0.35, 0.78), 0.1),
        tube((0, -0.37, 0.85), (0, -0.42, 0.85), 0.2, INK),
        panel(0.13, 0.5, 0.04, 0.05, INK, (0, -0.35, 0.62), 0.01),
    ]
    for s in (-1, 1):
        parts.append(tube((s * 0.58, 0, 1.4), (s * 0.58, 0, 2.05), 0.13, steel))
    n = 18
    pts = [
        (0.58 * math.cos(math.pi * i / n), 0, 2.05 + 0.58 * math.sin(math.pi * i / n))
        for i in range(n + 1)
    ]
    parts.append(limbs([(a, b, 0.13, 0.13) for a, b in zip(pts, pts[1:])], steel, 0.022, 3))
    return group(parts, at, (0, 0, turn), size)


def ticket(at, turn=(0, 0, 0), size=1.0, color=YELLOW):
    w, h, r = 1.7, 0.85, 0.24

    def notch(cx, start, end):
        return [
            (cx + r * math.cos(math.radians(a)), r * math.sin(math.radians(a)))
            for a in np.linspace(start, end, 14)
        ]

    pts = [(-w, -h), (w, -h)] + notch(w, 270, 90) + [(w, h), (-w, h)] + notch(-w, 90, -90)
    body = slab(pts, 0, 0.1, mat(color, 0.4, clear=0.3), 0.02)
    body.rotation_euler = (math.radians(90), 0, 0)
    parts = [body, emblem((-0.55, -0.13, 0), 1.0, mat(INK, 0.5), 0.03)]
    parts += [
        panel(0.05, 0.12, 0.01, 0.02, mat(INK, 0.5), (0.62, -0.1, -0.66 + i * 0.22), 0.002)
        for i in range(7)
    ]
    parts += [
        panel(0.5, 0.1, 0.01, 0.04, mat(INK, 0.5), (1.1, -0.1, 0.25 - i * 0.24), 0.002)
        for i in range(3)
    ]
    return group(parts, at, turn, size)


def calendar_block(at=(0, 0, 1.35), turn=(0, 0, 0), marked=9):
    parts = [
        panel(2.5, 2.4, 0.3, 0.28, mat(CREAM, 0.5)),
        panel(2.5, 0.72, 0.32, 0.26, mat(YELLOW, 0.4, clear=0.3), (0, 0.01, 0.86), 0.04),
    ]
    for x in (-0.6, 0.6):
        parts.append(rod((x, -0.2, 1.05), (x, -0.2, 1.42), 0.08, mat(INK, 0.4)))
    for i in range(12):
        on = i == marked
        parts.append(
            panel(
                0.34,
                0.3,
                0.04,
                0.08,
                mat(YELLOW if on else '#CFC6B2', 0.5),
                (-0.78 + (i % 4) * 0.52, -0.28, 0.22 - (i // 4) * 0.46),
                0.01,
            )
        )
    return group(parts, at, turn)


# The app's states


@cut_out
def order_sent():
    parcel((-0.15, 0.2, 0), 1.0, 18)
    group(sign('tick', (0.85, -1.1, 0.78), 0.62, '#4FB477', '#FFFFFF'))


@cut_out
def done():
    group(
        [
            tube((0, 0.25, 1.35), (0, -0.05, 1.35), 1.22, mat(YELLOW, 0.3, clear=0.6), segments=72),
            ring((0, -0.05, 1.35), 1.1, 0.13, mat(YELLOW, 0.3, clear=0.6), (90, 0, 0)),
            rod((-0.52, -0.2, 1.36), (-0.14, -0.2, 0.96), 0.14, mat(INK, 0.4)),
            rod((-0.14, -0.2, 0.96), (0.58, -0.2, 1.78), 0.14, mat(INK, 0.4)),
        ],
        (0, 0, 0.05),
        (0, 0, 12),
    )
    for x, z, s in ((-1.6, 2.35, 0.16), (1.55, 2.5, 0.2), (1.75, 0.8, 0.12), (-1.75, 0.7, 0.13)):
        star(s, 0.08, mat('#F7B92A', 0.3, 0.6), (x, 0, z))


@cut_out
def gift():
    gift_box((0, 0, 0), 0.98, 24)
    coin((1.55, -0.75, 0.42), 0.42, (0, 0, -18))
    coin((-1.6, -0.6, 0.36), 0.36, (0, 0, 30))


@cut_out
def account_suspended():
    member_card((0.1, 0.55, 1.55), (0, -8, 8), 0.98)
    padlock((0.35, -0.75, 0), 0.72, 14)


@cut_out
def number_changed():
    phone((-0.2, 0.2, 1.5), (0, -6, 16))
    group(
        [
            panel(0.95, 0.72, 0.07, 0.1, mat(YELLOW, 0.4), (0, 0, 0)),
            panel(0.5, 0.36, 0.03, 0.06, mat('#D9B354', 0.25, 0.9), (0.05, -0.06, -0.02)),
        ],
        (1.25, -0.7, 0.8),
        (0, 12, -14),
    )
    group([ring((0, 0, 0), 0.4, 0.07, mat(INK, 0.4), (90, 0, 0))], (-1.45, -0.5, 0.9))
    for end in ((-1.45, -0.55, 1.12), (-1.3, -0.55, 0.84)):
        rod((-1.45, -0.55, 0.9), end, 0.05, mat(INK, 0.4))


@cut_out
def card_renewal():
    member_card((-0.05, 0.2, 1.35), (0, -10, 12), 1.0)
    group(sign('clock', (1.05, -0.75, 0.72), 0.62))


@cut_out
def card_delivered():
    group([box((0, 0, 0), (2.9, 0.5, 1.75), mat(CREAM, 0.6), r=0.06)], (0, 0.1, 0), (0, 0, 8))
    member_card((0.02, 0.14, 1.78), (0, -4, 8), 0.82)
    group(
        [
            panel(2.9, 1.5, 0.06, 0.1, mat('#E9DFC8', 0.6), (0, -0.28, 0.76), 0.02),
            emblem((0, -0.37, 0.75), 0.62, mat('#C9BC9C', 0.6), 0.03),
        ],
        (0, 0.1, 0),
        (0, 0, 8),
    )
    group(sign('tick', (1.3, -0.95, 0.6), 0.52, '#4FB477', '#FFFFFF'))


@cut_out
def card_on_its_way():
    yellow, dark = mat(YELLOW, 0.3, clear=0.6), mat(INK, 0.5)
    parts = [
        box((-0.35, 0, 0.42), (2.1, 1.3, 1.55), yellow, r=0.12),
        box((1.12, 0, 0.42), (1.0, 1.26, 1.1), yellow, r=0.16),
        box((1.22, 0, 0.95), (0.86, 1.29, 0.48), mat('#1C2A30', 0.08), r=0.08),
        emblem((-0.4, -0.68, 1.22), 0.8, dark, 0.03),
        box((1.6, 0, 0.46), (0.12, 1.1, 0.16), mat(CREAM, 0.4), r=0.03),
    ]
    for x in (-0.95, 1.05):
        for y in (-0.6, 0.6):
            parts += [
                tube((x, y - 0.12, 0.38), (x, y + 0.12, 0.38), 0.36, dark, segments=32),
                tube((x, y - 0.13, 0.38), (x, y + 0.13, 0.38), 0.16, '#C9CCD0'),
            ]
    group(parts, (-0.1, 0, 0), (0, 0, 18), 0.98)
    pin((1.55, 0.5, 1.5), 0.42, '#E8552E')


@cut_out
def no_addresses():
    group(
        [
            box((0, 0, 0), (3, 2.2, 0.1), mat(CREAM, 0.7), r=0.04),
            box((-0.5, 0, 0.1), (0.16, 2.16, 0.015), mat('#D9CFB8', 0.8), r=0),
            box((0, 0.25, 0.1), (2.96, 0.14, 0.015), mat('#D9CFB8', 0.8), r=0),
            box((0.8, -0.55, 0.1), (1.0, 0.7, 0.02), mat('#9CC27A', 0.8), r=0.005),
            box((-1.05, 0.7, 0.1), (0.7, 0.5, 0.02), mat('#8EC9DA', 0.8), r=0.005),
        ],
        (0, 0, 0),
        (0, 0, 18),
    )
    pin((0, 0, 0.12), 1.05)


@cut_out
def waiting():
    wood, glass_ = mat(INK, 0.4), mat('#F3FAFB', 0.03, alpha=0.22)
    for z in (0.05, 2.45):
        tube((0, 0, z), (0, 0, z + 0.16), 0.95, mat(YELLOW, 0.35, clear=0.5), segments=56)
    for i in range(3):
        a = i * 2.09 + 0.5
        tube(
            (0.76 * math.cos(a), 0.76 * math.sin(a), 0.2),
            (0.76 * math.cos(a), 0.76 * math.sin(a), 2.45),
            0.055,
            wood,
        )
    lathe(
        [
            (0.62, 0.21),
            (0.64, 0.5),
            (0.4, 0.98),
            (0.08, 1.3),
            (0.08, 1.36),
            (0.4, 1.68),
            (0.64, 2.16),
            (0.62, 2.45),
        ],
        glass_,
    )
    sand = mat('#F7B92A', 0.8)
    lathe([(0, 0.22), (0.58, 0.22), (0.56, 0.42), (0.2, 0.72), (0, 0.8)], sand)
    lathe([(0, 1.36), (0.06, 1.38), (0.36, 1.7), (0.46, 1.86), (0, 1.82)], sand)
    tube((0, 0, 0.7), (0, 0, 1.4), 0.02, sand)


@cut_out
def paid_by_phone():
    phone((-0.15, 0.3, 1.5), (0, -6, 14), '#2F8F5B')
    group(sign('tick', (-0.15, 0, 1.72), 0.46, '#FFFFFF', '#2F8F5B'), (0, 0, 0), (0, 0, 8))
    for i in range(4):
        tube(
            (1.3, -0.7, i * 0.16),
            (1.3, -0.7, i * 0.16 + 0.13),
            0.48,
            mat('#F7B92A', 0.25, 0.75, clear=0.4),
            segments=48,
        )
    coin((-1.55, -0.6, 0.42), 0.42, (0, 0, 25))


@cut_out
def points_card():
    member_card((0, 0.4, 1.55), (0, -9, 10))
    for i in range(5):
        tube(
            (-1.15, -0.6, i * 0.15),
            (-1.15, -0.6, i * 0.15 + 0.12),
            0.46,
            mat('#F7B92A', 0.25, 0.75, clear=0.4),
            segments=48,
        )
    for i in range(3):
        tube(
            (0.0, -0.95, i * 0.15),
            (0.0, -0.95, i * 0.15 + 0.12),
            0.46,
            mat('#F7B92A', 0.25, 0.75, clear=0.4),
            segments=48,
        )
    coin((1.2, -0.8, 0.46), 0.46, (0, 0, -16))


@cut_out
def points_cup():
    lathe(
        [
            (0, 0),
            (0.62, 0),
            (0.62, 0.16),
            (0.2, 0.34),
            (0.16, 0.7),
            (0.5, 0.95),
            (0.95, 1.5),
            (1.02, 2.3),
            (0.96, 2.3),
            (0.88, 1.52),
            (0, 1.2),
        ],
        mat('#F7B92A', 0.22, 0.85, clear=0.5),
    )
    for s in (-1, 1):
        ring((s * 1.05, 0, 1.75), 0.36, 0.07, mat('#F7B92A', 0.22, 0.85), (90, 0, 0))
    star(0.4, 0.12, mat(INK, 0.4), (0, -0.99, 1.9), (83, 0, 0))
    for i in range(9):
        a = i * 2.4
        coin(
            (0.55 * math.cos(a), 0.5 * math.sin(a), 2.32 + 0.06 * (i % 3)),
            0.34,
            (60 + i * 7, i * 20, i * 40),
        )


@cut_out
def friends():
    for x, y, c, s in ((-1.05, 0.25, INK, 0.95), (1.05, 0.25, CREAM, 0.95), (0, -0.3, YELLOW, 1.1)):
        m = mat(c, 0.45, clear=0.3)
        lathe(
            [(0, 0), (0.72, 0), (0.75, 0.3), (0.66, 0.72), (0.4, 1.02), (0, 1.1)],
            m,
            (x, y, 0),
            scale=s,
        )
        ball((x, y, 1.55 * s), 0.42 * s, m)


@cut_out
def pay_in_parts():
    calendar_block((-0.35, 0.25, 1.3), (0, 0, 14))
    for i in range(3):
        for k in range(i + 1):
            tube(
                (0.45 + i * 0.72, -1.0 + 0.14 * i, k * 0.17),
                (0.45 + i * 0.72, -1.0 + 0.14 * i, k * 0.17 + 0.14),
                0.33,
                mat('#F7B92A', 0.25, 0.75, clear=0.4),
                segments=44,
            )


@cut_out
def shop_now():
    bag = mat(YELLOW, 0.5, sheen=0.2)
    group(
        [
            box((0, 0, 0), (1.7, 0.95, 1.9), bag, r=0.05),
            emblem((0, -0.5, 0.95), 0.95, mat(INK, 0.5), 0.03),
            ring((0, -0.3, 1.9), 0.42, 0.04, INK, (90, 0, 0), (1, 1.2, 1)),
            ring((0, 0.3, 1.9), 0.42, 0.04, INK, (90, 0, 0), (1, 1.2, 1)),
        ],
        (-0.45, 0.1, 0),
        (0, 0, 16),
    )
    group(
        [
            box((0, 0, 0), (1.15, 0.7, 1.25), mat('#23211E', 0.5), r=0.04),
            ring((0, -0.2, 1.25), 0.27, 0.03, YELLOW, (90, 0, 0), (1, 1.2, 1)),
        ],
        (1.15, -0.5, 0),
        (0, 0, -14),
    )


@cut_out
def tickets():
    ticket((-0.05, 0.25, 1.75), (0, 14, 12), 0.95, CREAM)
    ticket((0.05, -0.3, 1.05), (0, -9, 12), 1.0)


@cut_out
def reserve():
    calendar_block((-0.05, 0.2, 1.35), (0, 0, 12))
    group(sign('plus', (1.15, -0.75, 0.7), 0.58, INK, YELLOW))


@cut_out
def no_points():
    grey = mat('#8E8878', 0.35, 0.5)
    coin((0, 0, 1.3), 1.15, (0, 0, 14), grey, mat(INK, 0.4))
    coin((1.35, -0.7, 0.4), 0.4, (0, 0, -20))


# Offers, points and news


@studio()
def member_points():
    member_card((0.2, 0.5, 1.7), (0, -12, 8), 1.15)
    for i, (x, y, n) in enumerate(((-2.3, 0.3, 7), (-1.45, -0.6, 4), (2.6, -0.4, 5))):
        for k in range(n):
            tube(
                (x, y, k * 0.17),
                (x, y, k * 0.17 + 0.14),
                0.52,
                mat('#F7B92A', 0.25, 0.75, clear=0.4),
                segments=48,
            )
    coin((0.4, -1.3, 0.5), 0.5, (0, 0, -16))
    coin((-3.4, -0.6, 0.42), 0.42, (0, 0, 30))


@studio(INK)
def wheel_of_fortune():
    n, R = 12, 1.7
    parts = [tube((0, 0.15, 0), (0, 0, 0), R * 1.08, mat('#F7B92A', 0.25, 0.8), segments=96)]
    for i in range(n):
        a0, a1 = 2 * math.pi * i / n, 2 * math.pi * (i + 1) / n
        pts = [(0, 0)] + [
            (R * math.cos(a), R * math.sin(a)) for a in np.linspace(a0 + 0.012, a1 - 0.012, 9)
        ]
        s = slab(pts, 0, 0.1, mat((YELLOW, '#23211E', CREAM)[i % 3], 0.35, clear=0.5), 0.01)
        s.rotation_euler = (math.radians(90), 0, 0)
        parts.append(s)
        mid = (a0 + a1) / 2
        parts.append(
            star(
                0.2,
                0.05,
                mat((INK, YELLOW, '#E8552E')[i % 3], 0.4),
                (1.15 * math.cos(mid), -0.1, 1.15 * math.sin(mid)),
                (90, 0, 0),
            )
        )
    for i in range(24):
        a = 2 * math.pi * i / 24
        parts.append(
            ball(
                (R * 1.045 * math.cos(a), -0.02, R * 1.045 * math.sin(a)),
                0.055,
                mat('#FFF0C4', glow=7),
            )
        )
    parts += [
        tube((0, -0.05, 0), (0, -0.32, 0), 0.34, mat('#F7B92A', 0.25, 0.8), segments=48),
        emblem((0, -0.36, 0), 0.36, mat(INK, 0.4), 0.03),
    ]
    group(parts, (0, 0.2, 2.15), (0, 9, 14))
    group(
        [
            lathe(
                [(0, 0), (0.1, 0.1), (0.26, 0.5), (0.2, 0.66), (0, 0.7)],
                mat('#E8552E', 0.3, clear=0.6),
            )
        ],
        (0.0, -0.12, 3.55),
    )
    tube((0, 0.5, 0), (0, 0.5, 2.2), 0.16, INK)
    tube((0, 0.5, 0), (0, 0.5, 0.12), 1, '#23211E', segments=56)
    gift_box((2.7, -0.3, 0), 0.55, 20)
    gift_box((-2.75, -0.2, 0), 0.48, -16, '#E8552E', CREAM)
    coin((1.75, -1.2, 0.33), 0.33, (0, 0, -20))
    coin((-1.7, -1.2, 0.3), 0.3, (0, 0, 25))
    camera((-0.6, -8.6, 2.5), (0, 0, 2.0), 41)


@studio()
def news():
    white, dark = mat(CREAM, 0.5, clear=0.3), mat(INK, 0.4)
    parts = [
        lathe(
            [
                (0.32, 0),
                (0.4, 0.5),
                (0.62, 1.1),
                (1.15, 1.75),
                (1.2, 1.8),
                (1.1, 1.76),
                (0.55, 1.08),
                (0, 0.9),
            ],
            white,
        ),
        lathe([(0, -0.75), (0.36, -0.75), (0.4, -0.7), (0.4, 0.02), (0, 0.04)], dark),
        ring((0, 0, 1.78), 1.16, 0.06, mat('#E8552E', 0.4)),
        box((0, -0.62, -0.55), (0.22, 0.5, 0.3), dark, r=0.06),
    ]
    group(parts, (-1.2, 0.2, 1.25), (8, 68, 12), 0.95)
    for i, (x, z, s) in enumerate(((2.35, 2.3, 0.5), (2.75, 1.45, 0.42), (2.3, 0.65, 0.34))):
        rod((x - s, -0.3, z), (x + s * 0.4, -0.3, z + (0.24, 0, -0.2)[i]), 0.09, dark)


@studio(INK)
def gifts():
    gift_box((0, 0.2, 0), 1.05, 22)
    gift_box((-2.3, 0.1, 0), 0.75, -14, CREAM, '#E8552E')
    gift_box((2.2, -0.1, 0), 0.7, 32, '#E8552E', CREAM)
    coin((1.1, -1.4, 0.4), 0.4, (0, 0, -20))
    coin((-1.2, -1.4, 0.34), 0.34, (0, 0, 24))
    for i in range(40):
        box(
            (random.uniform(-4, 4), random.uniform(-2.6, 2), 0),
            (0.14, 0.08, 0.012),
            mat(random.choice((YELLOW, '#E8552E', CREAM)), 0.5),
            (0, 0, random.uniform(0, 180)),
            0,
        )


@studio('#E9DFCB')
def offer_shopping():
    for x, y, w, h, c, t, e in (
        (-1.9, 0.3, 1.35, 1.75, '#23211E', 12, YELLOW),
        (0, 0, 1.7, 2.15, YELLOW, -8, INK),
        (1.95, 0.2, 1.3, 1.6, '#E8552E', 16, CREAM),
    ):
        group(
            [
                box((0, 0, 0), (w, w * 0.55, h), mat(c, 0.5), r=0.04),
                emblem((0, -w * 0.285, h * 0.5), w * 0.55, mat(e, 0.5), 0.02),
                ring((0, -0.2, h), w * 0.24, 0.03, e, (90, 0, 0), (1, 1.25, 1)),
                ring((0, 0.2, h), w * 0.24, 0.03, e, (90, 0, 0), (1, 1.25, 1)),
            ],
            (x, y, 0),
            (0, 0, t),
        )


@studio('#8FC7D2')
def offer_travel():
    body = mat(YELLOW, 0.35, clear=0.4)
    parts = [box((0, 0, 0.22), (1.75, 0.85, 2.3), body, r=0.2)] + [
        box((-0.6 + i * 0.3, -0.43, 0.5), (0.1, 0.05, 1.75), body, r=0.02) for i in range(5)
    ]
    parts += [
        tube((s * 0.42, 0.1, 2.4), (s * 0.42, 0.1, 3.1), 0.035, '#C9CCD0') for s in (-1, 1)
    ] + [box((0, 0.1, 3.06), (1, 0.12, 0.12), INK, r=0.05)]
    parts += [ball((x, y, 0.12), 0.13, INK) for x in (-0.65, 0.65) for y in (-0.28, 0.28)]
    group(parts, (-0.7, 0.2, 0), (0, 0, 18))
    # a straw hat and sunglasses
    lathe(
        [(0, 0.62), (0.45, 0.6), (0.6, 0.45), (0.64, 0.1), (1.2, 0.03), (1.24, 0), (0.6, 0.04)],
        mat('#E3C58E', 0.8, bump=(40, 0.5)),
        (1.55, -0.5, 0),
    )
    lathe([(0.655, 0.1), (0.645, 0.26)], mat(INK, 0.6), (1.55, -0.5, 0))
    ball((-2.7, -0.3, 0.55), 0.55, mat('#FFFFFF', 0.35, clear=0.5))
    for i in range(3):
        ring((-2.7, -0.3, 0.55), 0.55, 0.02, mat('#E8552E', 0.4), (90, 0, i * 60))


@studio('#D5E3D0')
def offer_health():
    rubber, steel = mat('#23211E', 0.5), mat('#C9CCD0', 0.2, 1)
    for x, y, t, c in ((-1.2, 0.1, 20, YELLOW), (-0.9, -1.0, -14, '#23211E')):
        parts = [tube((-0.55, 0, 0.36), (0.55, 0, 0.36), 0.09, steel)]
        for s in (-1, 1):
            parts += [
                tube((s * 0.45, 0, 0.36), (s * 0.72, 0, 0.36), 0.36, mat(c, 0.5), segments=6),
                tube((s * 0.72, 0, 0.36), (s * 0.82, 0, 0.36), 0.24, mat(c, 0.5), segments=6),
            ]
        group(parts, (x, y, 0), (0, 0, t))
    lathe(
        [(0, 0), (0.42, 0), (0.45, 0.06), (0.45, 1.55), (0.3, 1.85), (0.3, 2.0), (0, 2.0)],
        mat(YELLOW, 0.35, clear=0.5),
        (1.0, 0.2, 0),
    )
    lathe([(0, 2), (0.33, 2), (0.33, 2.3), (0, 2.32)], rubber, (1.0, 0.2, 0))
    lathe([(0.456, 0.45), (0.456, 0.95)], rubber, (1.0, 0.2, 0))
    ball((2.3, -0.5, 0.46), 0.48, mat('#D8342C', 0.3, clear=0.6), (1, 1, 0.92))
    tube((2.3, -0.5, 0.85), (2.36, -0.5, 1.12), 0.03, '#5A3A20')
    tube((-2.9, 0.3, 0.34), (-2.9, 1.9, 0.34), 0.34, mat('#5E9AA8', 0.8), segments=40)


@studio(INK)
def champions_cup():
    gold = mat('#F7B92A', 0.2, 0.9, clear=0.4)
    lathe(
        [
            (0, 0),
            (0.75, 0),
            (0.75, 0.45),
            (0.5, 0.5),
            (0.2, 0.72),
            (0.16, 1.15),
            (0.5, 1.38),
            (1.0, 1.95),
            (1.1, 2.95),
            (1.04, 2.95),
            (0.93, 1.98),
            (0, 1.6),
        ],
        gold,
        (0, 0, 0.0),
    )
    lathe([(0, 0), (0.76, 0), (0.76, 0.4), (0, 0.42)], mat(INK, 0.3, clear=0.7), (0, 0, 0))
    for s in (-1, 1):
        ring((s * 1.18, 0, 2.3), 0.44, 0.075, gold, (90, 0, 0))
    emblem((0, -1.02, 2.28), 0.85, mat(INK, 0.4), 0.05, (84, 0, 0))
    ball((1.9, -0.4, 0.45), 0.45, mat('#FFFFFF', 0.4, clear=0.4))
    ball((-1.8, -0.5, 0.22), 0.22, mat('#DFFF4F', 0.8, bump=(50, 0.4)))
    ball((-2.5, 0.2, 0.5), 0.5, mat('#D8672A', 0.6, bump=(50, 0.3)))
    for i in range(70):
        box(
            (
                random.uniform(-5, 5),
                random.uniform(-3, 3),
                random.choice((0, 0, random.uniform(0.5, 4.4))),
            ),
            (0.15, 0.09, 0.012),
            mat(random.choice((YELLOW, '#E8552E', CREAM, '#5EB4C9')), 0.5),
            (random.uniform(0, 90), random.uniform(0, 90), random.uniform(0, 180)),
            0,
        )
    camera((-1.0, -8.8, 2.1), (0, 0, 1.55), 52)
